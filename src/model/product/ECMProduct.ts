import type { JsonReader } from "~/core/JsonReader";
import { wholeNumber } from "~/core/utility";

type CategoryKey = "category_id" | "category";

/** A product, and a line of the cart. */
export type ECMProduct = ReturnType<typeof readECMProduct>;
/** The back end's cart gives the categories under a key of its own. */
export const readECMProduct = (json: JsonReader, categoryKey: CategoryKey = "category_id") => {
  const categories = `${json.value(categoryKey) ?? ""}`.split(",").map(wholeNumber);
  return {
    id: json.int("id"),
    barcode: json.text("barcode"),
    name: json.text("name", undefined) ?? json.text("itemName", "product"),
    /** In dong. */
    price: Number(json.value("price")) || 0,
    count: json.int("count", 1),
    /** 0 normal, 1 flash sale, 2 purchase with purchase, 3 quick commerce, 6 member price. */
    type: json.int("type", 0),
    /** Its flash sale. */
    schemeId: json.int("schemeId", 0),
    /** The first category, or the only one. */
    category: categories[0],
    /** All categories, where there are several. */
    listCategory: categories.length > 1 ? categories : [],
    /** The address to share. */
    dynamicLink: json.text("dynamic_link", ""),
  };
};

/** A product as `readECMProduct` reads it back. */
export function writeECMProduct({ category, listCategory, dynamicLink, ...product }: ECMProduct): object {
  const category_id = (listCategory.length > 0 ? listCategory : [category]).join(",");
  return { ...product, category_id, dynamic_link: dynamicLink };
}
