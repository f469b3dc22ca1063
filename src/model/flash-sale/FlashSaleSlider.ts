import type { JsonReader } from "~/core/JsonReader";
import { readECMProduct } from "../product/ECMProduct";
import { readFlashSaleScheme } from "./FlashSaleScheme";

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
  ...readFlashSaleScheme(json),
  listProduct: json.list("listproduct", product => readECMProduct(product)),
});
