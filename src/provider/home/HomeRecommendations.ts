import { ECMLoadMoreProduct } from "../product/ECMLoadMoreProduct";
import { onOtherStore } from "../store/onOtherStore";

/** The products with which the home tab goes on for as long as the shopper does. */
export class HomeRecommendations {
  readonly loadMoreController = new ECMLoadMoreProduct({ filterBy: "best_seller" });

  constructor() {
    onOtherStore(() => this.loadMoreController.empty());
  }
}
