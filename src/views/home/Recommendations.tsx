import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { HomeRecommendations } from "~/provider/home/HomeRecommendations";
import { EndlessProducts } from "../product/list/EndlessProducts";

/** What the shopper may like too: the end of the home tab. */
export const Recommendations = observer(function Recommendations() {
  const { loadMoreController } = read(HomeRecommendations);
  return (
    <EndlessProducts title={text("recommendation_product_title")} source={loadMoreController} screen="home" />
  );
});
