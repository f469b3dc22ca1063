/*
 * Checks that signing out doesn't lose a cart change whose save is still under way. The cart is
 * filled and signOut called at once, then the app starts again for the same member and the cart is
 * read through the repository.
 */
import { expect, test } from "vitest";
import { dataOf } from "~/core/Answer";
import { JsonReader } from "~/core/JsonReader";
import { read } from "~/core/read";
import { readECMProduct } from "~/model/product/ECMProduct";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { startApp } from "~/testing/startApp";
import { describeProduct, findProduct } from "../../../sandbox/product/describeProduct";
import type { Product } from "../../../sandbox/product/products";
import { ECMProvider } from "../cart/ECMProvider";
import { ListStore } from "../store/ListStore";
import { signOut } from "./signOut";

test.each([
  ["the sign-out", []],
  ["a change of store and the sign-out", [12]],
])("what was put into a cart right before %s is there at the next sign-in", async (_, stores) => {
  await startApp({ member: "0912345678" });
  const cart = read(ECMProvider);
  await cart.viewCartOnlineBaseStore();
  cart.addNewProduct(readECMProduct(new JsonReader(describeProduct(findProduct(1101) as Product, "vi"))), 3);
  // Not awaited on purpose: it is signOut that has to wait for the cart to settle before it logs
  // out.
  void cart.saveSoon();
  for (const store of stores) await read(ListStore).saveStoreID(store);
  expect(await signOut()).toBe(true);

  await startApp({ member: "0912345678" });
  // Asks the repository rather than ECMProvider, so no cart held in memory can satisfy the test.
  const kept = dataOf(await ECMRepository.loadCartOnlineBaseStore());
  expect(kept?.listProduct.map(({ id, count }) => [id, count])).toEqual([[1101, 3]]);
});
