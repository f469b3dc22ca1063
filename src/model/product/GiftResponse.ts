import type { JsonReader } from "~/core/JsonReader";

/** The gifts that come with a product. */
export type GiftResponse = ReturnType<typeof readGiftResponse>;
export const readGiftResponse = (json: JsonReader, productId: number) => ({
  /** The product that offers them. */
  id: productId,
  /** HTML. */
  title: json.text("title", ""),
  list: json.list("list", gift => readGift(gift, productId), []),
  giftUserMax: json.int("giftUserMax", 0),
  /** How many gifts a member may take. */
  numGif: json.int("numGif", 0),
  giftUserMaxCart: json.int("giftUserMaxCart", 0),
});

export type Gift = ReturnType<typeof readGift>;
const readGift = (json: JsonReader, productId: number) => ({
  id: json.int("id", -1),
  productId,
  itemName: json.text("itemName", ""),
  /** Several addresses may stand there, separated by ",". */
  thumbnail: json.text("thumbnail", "").split(",")[0],
  /** In dong. */
  price: json.int("price", 0),
  normalPrice: json.int("normal_price", 0),
  percent: json.looseText("percent", ""),
  /** How many the back end's cart holds. */
  count: json.int("count", 0),
  stock: json.int("stock", 0),
});
