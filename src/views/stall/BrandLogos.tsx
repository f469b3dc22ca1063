/*
 * Shows the campaign's brand logos as a strip of buttons and leads a tap to the place the logo
 * names. The logos come from the home page's provider, and Loaded decides what is seen: a
 * placeholder during loading, nothing at all when there are none or the request failed. A tap is
 * logged first and then handed to ProcessNavigation.
 */
import type { CSSProperties } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import type { HighLightMessage } from "~/model/campaign/HighLightMessage";
import { HomePageV2Provider } from "~/provider/home/HomePageV2Provider";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { Loaded } from "~/ui/Loaded";
import { StripHead } from "~/ui/StripHead";
import { ProcessNavigation } from "../navigation/ProcessNavigation";
import styles from "./BrandLogos.module.css";

/** From this many on, a phone shows them in two rows. */
const MANY = 9;

/** The logos of the makers that the shop points out. */
export function BrandLogos() {
  // The stylesheet gets the number of rows through --rows: 8 logos give 1, 9 give 2. The heading
  // sits inside the loaded branch, so it vanishes together with the logos.
  return (
    <Loaded
      of={read(HomePageV2Provider).logoBrandCampaign}
      loading={<div className={styles.place} />}
      empty={null}
      failed={null}
    >
      {logos => (
        <section className={styles.brands}>
          <StripHead title={text("favorite_brand")} />
          <ul style={{ "--rows": logos.length < MANY ? 1 : 2 } as CSSProperties}>
            {logos.map(logo => (
              <li key={logo.id}>
                <button type="button" className={styles.logo} onClick={() => open(logo)}>
                  <CustomNetworkImage image={logo.image} alt={logo.title} />
                </button>
              </li>
            ))}
          </ul>
        </section>
      )}
    </Loaded>
  );
}

function open({ id, title, dateFrom, dateTo, sort, linkto, value, extraValue }: HighLightMessage): void {
  // The log has its own names for the fields: title goes out as name and sort as position.
  const values = { id, name: title, start_date: dateFrom, end_date: dateTo, position: sort };
  appAnalytics.logNewEventSystem("014", "click_brand_store_logo", "brand_store", values);
  void ProcessNavigation.onHandleAction(linkto, value, { extraValue });
}
