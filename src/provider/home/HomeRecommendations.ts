import { reaction } from "mobx";
import { GlobalConfig } from "~/core/GlobalConfig";
import { ECMLoadMoreProduct } from "../product/ECMLoadMoreProduct";

/** The products with which the home tab goes on for as long as the shopper does. */
export class HomeRecommendations {
  readonly loadMoreController = new ECMLoadMoreProduct({ filterBy: "best_seller" });

  constructor() {
    reaction(
      () => [GlobalConfig.storeId, GlobalConfig.languageCode].join("/"),
      () => this.loadMoreController.empty(),
    );
  }
}
