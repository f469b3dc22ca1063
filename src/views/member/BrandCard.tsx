/*
 * Draws a card with a picture, a line of text and a button that opens the web site in the app's
 * own web view page.
 */
import { ArrowUpRight } from "lucide-react";
import { observer } from "mobx-react-lite";
import { webSite } from "~/core/webSite";
import { text } from "~/locale/AppTranslations";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./BrandCard.module.css";

/** What the shop's own brand gives members, and the way to its web site. */
export const BrandCard = observer(function BrandCard() {
  // webSite() is called on the press, not on rendering, so the address is the one it gives at that
  // moment.
  const visit = () => navigator.push("/show-web-view", { title: "Zu!", url: webSite() });
  return (
    <div className={styles.card}>
      <img src="/assets/images/about-quillone/brand_picture_zu_hyper.svg" alt="" />
      <div className={styles.words}>
        <p>{text("zu_hyper_perk")}</p>
        <button type="button" className={styles.visit} onClick={visit}>
          {text("visit_websit")} <ArrowUpRight size={12} />
        </button>
      </div>
    </div>
  );
});
