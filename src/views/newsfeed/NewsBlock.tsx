/*
 * Draws one item of the news as a card: a video or picture with the logo of its unit, and below it
 * the words, which are a button that opens the article. The video lies outside that button, so a
 * tap on it plays it and opens nothing.
 */
import { CalendarDays } from "lucide-react";
import { brandingDomain } from "~/core/webSite";
import { text } from "~/locale/AppTranslations";
import { NewsFeedLayout } from "~/model/newsfeed/NewsFeed";
import type { News } from "~/provider/newsfeed/NewsFeedSource";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./NewsBlock.module.css";
import { NewsFeedDetail } from "./NewsFeedDetail";
import { NewsVideo, stopVideo } from "./NewsVideo";

/** An item of the news. A tap opens its article. */
export function NewsBlock({ item, unit }: News) {
  const { banner, layout, title, description, publishedAt } = item;
  const open = () => {
    // The article is pushed over the list and doesn't replace it, so a video left playing would go
    // on beneath it.
    stopVideo();
    // An item may have no unit; the article then gets an empty name.
    void navigator.pushView(<NewsFeedDetail item={item} buName={unit?.title ?? ""} />);
  };
  // A media item without a banner has nothing to play and is drawn as a picture. Where the banner
  // is missing, the picture is the logo of the site, fitted in whole and not cropped.
  return (
    <article className={styles.card}>
      <div className={styles.media}>
        {layout === NewsFeedLayout.media && banner ? (
          <NewsVideo video={banner} />
        ) : (
          <CustomNetworkImage
            image={banner || `${brandingDomain()}/img/logo.png`}
            fit={banner ? "cover" : "contain"}
            height={banner ? "auto" : "100%"}
          />
        )}
        {unit?.thumbnail && (
          <span className={styles.logo}>
            <CustomNetworkImage image={unit.thumbnail} alt={unit.title} />
          </span>
        )}
      </div>
      <button type="button" className={styles.words} onClick={open}>
        <span className={styles.tag}>{text("newsfeed_tab_news")}</span>
        <b>{title}</b>
        {publishedAt && (
          <small>
            <CalendarDays size={14} /> {publishedAt}
          </small>
        )}
        <span>{description}</span>
      </button>
    </article>
  );
}
