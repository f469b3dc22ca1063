import type { JsonReader } from "~/core/JsonReader";
import { ECMProduct } from "../product/ECMProduct";

/** What is on flash sale in a store, by the place that shows it. */
export class FlashSaleSlider {
  readonly home: FlashSaleSliderEntry[];
  readonly promotion: FlashSaleSliderEntry[];
  readonly orderOnline: FlashSaleSliderEntry[];

  constructor(json: JsonReader) {
    const places = json.object("list_slider");
    const entriesOf = (place: string) => places.list(place, entry => new FlashSaleSliderEntry(entry));
    this.home = entriesOf("home");
    this.promotion = entriesOf("promotion");
    this.orderOnline = entriesOf("order_online");
  }
}

/** A time slot of a flash sale, with its products. */
export class FlashSaleSliderEntry {
  readonly listProduct: ECMProduct[];

  constructor(json: JsonReader) {
    this.listProduct = json.list("listproduct", product => new ECMProduct(product));
  }
}
