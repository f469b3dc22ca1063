import { ECMLoadMoreProduct } from "../product/ECMLoadMoreProduct";

/** The products with which the home tab goes on for as long as the shopper does. */
export class HomeRecommendations {
  readonly loadMoreController = new ECMLoadMoreProduct({ filterBy: "best_seller" });
}
