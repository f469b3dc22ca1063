import type { JsonReader } from "~/core/JsonReader";
import { wholeNumber } from "~/core/utility";

/** A product, and a line of the cart. */
export class ECMProduct {
  readonly id: number;
  readonly barcode: string;
  readonly name: string;
  /** In dong. */
  readonly price: number;
  readonly count: number;
  /** 0 normal, 1 flash sale, 2 purchase with purchase, 3 quick commerce, 6 member price. */
  readonly type: number;
  /** Its flash sale. */
  readonly schemeId: number;
  /** The first category, or the only one. */
  readonly category?: number;
  /** All categories, where there are several. */
  readonly listCategory: (number | undefined)[];
  /** The address to share. */
  readonly dynamicLink: string;

  /** The back end's cart gives the categories under a key of its own. */
  constructor(json: JsonReader, categoryKey: "category_id" | "category" = "category_id") {
    this.id = json.int("id");
    this.barcode = json.text("barcode");
    this.name = json.text("name", undefined) ?? json.text("itemName", "product");
    this.price = Number(json.value("price")) || 0;
    this.count = json.int("count", 1);
    this.type = json.int("type", 0);
    this.schemeId = json.int("schemeId", 0);
    const categories = `${json.value(categoryKey) ?? ""}`.split(",").map(wholeNumber);
    this.category = categories[0];
    this.listCategory = categories.length > 1 ? categories : [];
    this.dynamicLink = json.text("dynamic_link", "");
  }
}
