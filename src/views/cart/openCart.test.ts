import { expect, test, vi } from "vitest";
import { JsonReader } from "~/core/JsonReader";
import { provide, read } from "~/core/read";
import { ProductType, readECMProduct } from "~/model/product/ECMProduct";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { navigator } from "~/ui/navigator/Navigator";
import { openCart } from "./openCart";

test.each([
  ["on flash sale, which may be over by now, is looked at again", ProductType.flashSale, 1],
  ["at its usual price shows at once", ProductType.normal, 0],
])("a cart with a product %s", (_, type, looks) => {
  vi.spyOn(navigator, "push").mockResolvedValue(undefined);
  const look = vi.spyOn(ECMProvider.prototype, "viewCartOnlineBaseStore").mockResolvedValue(true);
  look.mockClear();
  provide(ECMProvider, new ECMProvider());
  read(ECMProvider).addNewProduct(
    readECMProduct(new JsonReader({ id: 1, barcode: "1", price: 1000, type })),
    1,
  );
  openCart();
  expect(look).toHaveBeenCalledTimes(looks);
});
