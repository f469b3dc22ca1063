/*
 * Draws campaigns as an endless carousel of buttons, each with a picture, a name and its days. A
 * tap first gives a reduced record of the campaign to the caller's log and then hands the whole
 * campaign to viewMore. Which event is logged is up to the caller.
 */
import { dayOf } from "~/locale/formatTime";
import type { CampaignItem } from "~/model/campaign/CampaignItem";
import { Carousel } from "~/ui/Carousel";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { StripHead } from "~/ui/StripHead";
import { viewMore } from "~/views/product/slider/viewMore";
import styles from "./CampaignCarousel.module.css";

interface Props {
  title: string;
  campaigns: CampaignItem[];
  /**
   * Gets an index into campaigns from the carousel, for callers that follow the slide in sight.
   */
  onSelect?: (index: number) => void;
  /** Reports a tap, with what the reports tell of the campaign. */
  log: (campaign: ReturnType<typeof describe>) => void;
}

/** Campaigns under their title, one at a time and round and round. */
export function CampaignCarousel({ title, campaigns, onSelect, log }: Props) {
  const open = (campaign: CampaignItem) => {
    log(describe(campaign));
    viewMore(campaign);
  };
  return (
    <section>
      <StripHead title={title} />
      <Carousel label={title} className={styles.slides} isEndless onSelect={onSelect}>
        {campaigns.map((campaign, i) => (
          <button key={i} type="button" className={styles.slide} onClick={() => open(campaign)}>
            <span className={styles.picture}>
              <CustomNetworkImage image={campaign.image} />
            </span>
            <span className={styles.caption}>
              <b>{campaign.name}</b>
              <span>{daysOf(campaign)}</span>
            </span>
          </button>
        ))}
      </Carousel>
    </section>
  );
}

/**
 * A date for which dayOf gives nothing is dropped along with its dash: with only an end, that day
 * stands alone, and with neither the line is empty.
 */
function daysOf({ dateStart, dateEnd }: CampaignItem): string {
  return [dateStart, dateEnd].map(dayOf).filter(Boolean).join(" - ");
}

/**
 * The type of log is derived from this result, so a field changed here reaches the callers' events
 * too.
 */
const describe = ({ id, name, dateStart, dateEnd }: CampaignItem) => {
  return { id, name, start_date: dateStart, end_date: dateEnd };
};
