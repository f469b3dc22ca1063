/*
 * Shows the news as a paged list that can be pulled to refresh. The source fetches the pages, and
 * draw decides for each item whether it becomes a block, the slide of catalogues or nothing.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { text } from "~/locale/AppTranslations";
import { NewsFeedCategory, NewsFeedLayout } from "~/model/newsfeed/NewsFeed";
import { type News, NewsFeedSource } from "~/provider/newsfeed/NewsFeedSource";
import { AppBar } from "~/ui/AppBar";
import { PagedList } from "~/ui/list/PagedList";
import { ScrollView } from "~/ui/list/ScrollView";
import { ECMIcon } from "~/views/cart/ECMIcon";
import { CatalogSlide } from "../leaflet/CatalogSlide";
import { NewsBlock } from "./NewsBlock";

/** The chain's news, and its printed catalogues among them. */
export const NewsfeedView = observer(function NewsfeedView() {
  // Made once and kept for as long as the page is open. A new source at each drawing would lose
  // the pages already fetched.
  const [source] = useState(() => new NewsFeedSource());
  return (
    <>
      <AppBar title={text("nav_newsfeed")} actions={<ECMIcon source="newsfeed" />} />
      <ScrollView onRefresh={source.refreshInPlace}>
        <PagedList source={source}>{draw}</PagedList>
      </ScrollView>
    </>
  );
});

/** Articles about games and the like are only reached by links. */
function draw({ item, unit }: News) {
  const { category, layout } = item;
  // Both must match: a promotion with another layout isn't drawn here.
  if (category === NewsFeedCategory.promotion && layout === NewsFeedLayout.catalogues)
    return <CatalogSlide />;
  // For any other category this gives false, which React draws as nothing.
  return category === NewsFeedCategory.news && <NewsBlock item={item} unit={unit} />;
}
