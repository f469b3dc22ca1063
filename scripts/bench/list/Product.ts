import { JsonReader } from "~/core/JsonReader";
import { read } from "~/core/read";
import { type ECMProduct, readECMProduct } from "~/model/product/ECMProduct";
import { ImageCache } from "~/ui/image/ImageCache";
import { imageAddress } from "~/ui/image/imageAddress";
import { drawPictures } from "./drawPictures";

const PICTURES = 150;
const addresses = await drawPictures(PICTURES);
// The shopper has seen them before.
for (const [i, address] of addresses.entries()) read(ImageCache).seen.set(imageAddress(`${i}`), address);

/** A product of the shop, some with an old price, a member price or a gift. */
export function productAt(i: number): ECMProduct {
  const price = 12_000 + (i % 90) * 1000;
  return readECMProduct(
    new JsonReader({
      id: i + 1,
      barcode: `${8_930_000_000_000 + i}`,
      category_id: "1,11",
      name: `Nước mắm cá cơm Phú Quốc ${i + 1}${i % 3 ? ", chai thủy tinh 500 ml" : ""}`,
      thumbnail: `${i % PICTURES}`,
      price,
      promotion_price: i % 2 ? price * 1.25 : undefined,
      is_existed_member_price: i % 3 ? 0 : 1,
      gift: i % 4 ? undefined : { title: "Tặng kèm", list: [{ id: 1, itemName: "Chén chấm" }] },
    }),
  );
}
