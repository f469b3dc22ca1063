/*
 * Turns the calls to action of an article into at most two buttons, puts them in order and gives
 * each its label. A press on a sharing button opens the share dialog and is then logged; any other
 * press is handed to followCta together with the article.
 */
import { ArrowRight, Share2 } from "lucide-react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { brandingDomain } from "~/core/webSite";
import { text } from "~/locale/AppTranslations";
import { type Cta, CtaType, type NewsFeedItem } from "~/model/newsfeed/NewsFeed";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { share } from "~/ui/share";
import { followCta } from "./followCta";

interface Props {
  item: NewsFeedItem;
  buName: string;
}

/** The buttons below an article, two at most. To share it is never the first of two. */
export function CallToActionButtons({ item, buName }: Props) {
  const [one, other] = item.ctas;
  // Swaps the two where sharing comes first: [share, voucher] becomes [voucher, share]. The check
  // for a second one comes first, so an article without buttons never gets its missing first one
  // read.
  const ctas = other && one.type === CtaType.share ? [other, one] : [one, other];
  const press = async (cta: Cta) => {
    if (cta.type !== CtaType.share) return followCta(cta, item);
    await share({ text: cta.value ?? brandingDomain() });
    // Logged after the sharing has ended, so one that throws isn't counted.
    appAnalytics.logNewsFeed("share", item, buName);
  };
  // Drops the empty places that are left where there are fewer than two. The second button is the
  // pale one.
  return ctas.filter(Boolean).map((cta, i) => (
    <PrimaryButton key={i} isPale={i > 0} onPress={() => press(cta)}>
      {labelOf(cta)}
    </PrimaryButton>
  ));
}

/**
 * The title of a navigation button is a key and not words to show. One that isn't listed here gets
 * the general shopping label.
 */
const LABELS: Record<string, string | undefined> = {
  voucher: "e_newsfeed_button_voucher_text",
  list_voucher: "e_newsfeed_button_list_voucher_text",
};

function labelOf({ type, title }: Cta) {
  if (type === CtaType.share) {
    return (
      <>
        <Share2 size={20} /> {title || text("share")}
      </>
    );
  }
  if (type !== CtaType.navigation) return title || text("e_shopping_now_button");
  return (
    <>
      {text(LABELS[title] ?? "e_shopping_now_button")} <ArrowRight size={20} />
    </>
  );
}
