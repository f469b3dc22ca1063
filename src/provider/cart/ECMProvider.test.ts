import { runInAction } from "mobx";
import { beforeEach, expect, test, vi } from "vitest";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { ListStore } from "../store/ListStore";
import { ECMProvider } from "./ECMProvider";
import { showBuyLimitDialog } from "./showBuyLimitDialog";

vi.mock("./showBuyLimitDialog", () => ({ showBuyLimitDialog: vi.fn() }));

const CART = "/api/loyalty/cart";
/** A busy machine is late. */
const LATE = { timeout: 4000 };
const countsIn = (lines: { id: number; count: number }[]) =>
  Object.fromEntries(lines.map(({ id, count }) => [id, count]));

let products: ECMProduct[];
let cart: ECMProvider;

beforeEach(async () => {
  await startApp();
  products = (await ECMCategoryRepository.fetchProductList({}, 1)) ?? [];
  cart = new ECMProvider();
});

/** What the back end's cart holds, asked behind the app's back. */
async function confirmed() {
  const other = new ECMProvider();
  await other.viewCartOnlineBaseStore();
  return countsIn(other.cartProducts);
}

// This one is first: the carts that the others leave behind look at the back end whenever the store changes.
test("the lines of a guest's cart reach the back end before its cart is looked at", async () => {
  const [apples] = products;
  cart.addNewProduct(apples, 2);
  await sandbox.fail({ path: `${CART}/save`, delay: 30 });
  await sandbox.forgetRequests();

  void cart.syncLocalProductsWhenLogin({ skipReload: true });
  await cart.viewCartOnlineBaseStore();
  expect(countsIn(cart.cartProducts)).toEqual({ [apples.id]: 2 });
  const asked = (await sandbox.requests(CART)).map(({ path }) => path.split("/").at(-1));
  expect(asked).toEqual(["save", "view"]);
});

test("what changes while a save is on its way is kept, and goes out as one", async () => {
  const [apples, oranges] = products;
  await sandbox.fail({ path: CART, delay: 30 });
  cart.addNewProduct(apples, 2);
  const first = cart.saveTemporaryCart();
  await vi.waitFor(async () => expect(await sandbox.requests(`${CART}/save`)).toHaveLength(1), LATE);
  cart.addNewProduct(apples, 3);
  cart.addNewProduct(oranges, 1);
  void cart.saveTemporaryCart();
  const second = cart.saveTemporaryCart();
  await first;
  expect(countsIn(cart.cartProducts)).toEqual({ [apples.id]: 3, [oranges.id]: 1 });
  await second;
  expect(await sandbox.requests(`${CART}/save`)).toHaveLength(2);
  expect(cart.isSettled).toBe(true);
  expect(await confirmed()).toEqual({ [apples.id]: 3, [oranges.id]: 1 });
});

test("a refusal takes back what it refuses, and nothing else", async () => {
  const [apples, oranges, bananas] = products;
  cart.addNewProduct(apples, 2);
  await cart.saveTemporaryCart();
  await sandbox.fail({ path: CART, delay: 30, status: 500, body: { message: "unexpected_error_product" } });
  cart.addNewProduct(apples, 5);
  cart.addNewProduct(oranges, 1);
  const refused = cart.saveTemporaryCart();
  await vi.waitFor(async () => expect(await sandbox.requests(`${CART}/save`)).toHaveLength(2), LATE);
  cart.addNewProduct(bananas, 4);
  expect(await refused).toMatchObject({ status: "failed", message: "unexpected_error_product" });
  expect(countsIn(cart.cartProducts)).toEqual({ [apples.id]: 2, [bananas.id]: 4 });
});

test("what may be bought only so often is bought as often as that", async () => {
  const found = await ECMCategoryRepository.fetchProductList({ search: "sữa bột" }, 1);
  const formula = found?.[0] as ECMProduct;
  cart.addNewProduct(products[0], 1);
  cart.addNewProduct(formula, 5);
  await cart.saveTemporaryCart();
  expect(showBuyLimitDialog).toHaveBeenCalledExactlyOnceWith([
    expect.objectContaining({ allowed: 2, days: 7 }),
  ]);
  expect(await confirmed()).toEqual({ [products[0].id]: 1, [formula.id]: 2 });
});

/** The same numbers for the same seed. */
function randomBy(seed: number) {
  let state = seed;
  return (below: number) => {
    state = (state * 1103515245 + 12345) % 2 ** 31;
    return Math.floor((state / 2 ** 31) * below);
  };
}

const stores = [10, 12, 14];
const seeds = process.env.CART_SEED ? [Number(process.env.CART_SEED)] : [1, 2, 3, 4, 5, 6];

test.each(seeds)("screen, phone and back end agree after 200 steps with the seed %i", async seed => {
  const random = randomBy(seed);
  // A back end that is only slow loses nothing of what the shopper has chosen.
  const isOnlySlow = seed % 2 === 0;
  const faults = isOnlySlow
    ? [{ delay: 3 }, { delay: 9 }]
    : [{ delay: 5 }, { drop: true }, { delay: 10, status: 500, body: { message: "busy" } }];
  const chosen = new Map(stores.map(store => [store, new Map<number, number>()]));

  for (let step = 0; step < 200; step++) {
    const action = random(10);
    if (action < 5) {
      const [product, count] = [products[random(6)], random(4)];
      cart.addNewProduct(product, count);
      chosen.get(GlobalConfig.storeId)?.set(product.id, count);
    } else if (action < 7) void cart.saveTemporaryCart();
    else if (action === 7) void cart.viewCartOnlineBaseStore();
    else if (action === 8) await sandbox.fail({ path: CART, ...faults[random(faults.length)] });
    else {
      await cart.saveTemporaryCart();
      await read(ListStore).saveStoreID(stores[random(stores.length)]);
      await cart.viewCartOnlineBaseStore();
    }
  }
  await sandbox.heal();
  await cart.viewCartOnlineBaseStore();

  for (const store of stores) {
    await read(ListStore).saveStoreID(store);
    await cart.viewCartOnlineBaseStore();
    const seen = countsIn(cart.cartProducts);
    expect(await confirmed()).toEqual(seen);
    const last = [...(chosen.get(store) ?? [])].filter(([, count]) => count > 0);
    if (isOnlySlow) expect(seen).toEqual(Object.fromEntries(last));
  }
});

test("a restart shows the store's own cart, and sends what the run before could not", async () => {
  const [apples, oranges] = products;
  cart.addNewProduct(apples, 2);
  await cart.saveTemporaryCart();
  cart.addNewProduct(oranges, 1);

  const next = new ECMProvider();
  await next.viewCartOnlineBaseStore();
  expect(countsIn(next.cartProducts)).toEqual({ [apples.id]: 2, [oranges.id]: 1 });
  expect(await confirmed()).toEqual({ [apples.id]: 2, [oranges.id]: 1 });

  runInAction(() => (GlobalConfig.storeId = 12));
  const elsewhere = new ECMProvider();
  await elsewhere.viewCartOnlineBaseStore();
  expect(elsewhere.cartProducts).toEqual([]);
});
