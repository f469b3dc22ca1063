import type { JsonReader } from "~/core/JsonReader";
import { readECMProduct } from "../product/ECMProduct";

/** What is on flash sale in a store, by the place that shows it. */
export type FlashSaleSlider = ReturnType<typeof readFlashSaleSlider>;
export const readFlashSaleSlider = (json: JsonReader) => {
  const places = json.object("list_slider");
  const entriesOf = (place: string) => places.list(place, readFlashSaleSliderEntry);
  return {
    home: entriesOf("home"),
    promotion: entriesOf("promotion"),
    orderOnline: entriesOf("order_online"),
  };
};

/** A time slot of a flash sale, with its products. */
export type FlashSaleSliderEntry = ReturnType<typeof readFlashSaleSliderEntry>;
export const readFlashSaleSliderEntry = (json: JsonReader) => ({
  id: json.int("id", 0),
  flashSaleId: json.int("flashsaleId", 0),
  listProduct: json.list("listproduct", product => readECMProduct(product)),
  /** The key of what it is called. */
  schemeName: json.text("scheme_name", "e_flash_sale_status_1"),
  outOfStockLabel: json.text("out_of_stock_label", "e_flash_sale_product_status_3"),
  /** When it is over, in milliseconds since 1970. */
  end: Date.now() + json.int("countdow", 0) * 1000,
});
