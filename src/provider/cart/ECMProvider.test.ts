/*
 * Drives the cart provider through whole shopping sequences against a sandbox back end, and
 * compares what the provider shows with what the back end holds. The tests change `cart`, and
 * reach past it through `ECMRepository` to play another phone or to check what was really saved.
 * `products` and `cart` are shared variables that the setup fills anew before each test, and
 * opening or restarting the app replaces `cart`. Order matters throughout: a fault is set just
 * before the request that it is to hit, and earlier saves are awaited first so that they don't use
 * it up.
 */
import { runInAction } from "mobx";
import { beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { dataOf } from "~/core/Answer";
import { events } from "~/core/events";
import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { endRun, read } from "~/core/read";
import { memberStorage } from "~/core/storage/memberStorage";
import type { CartAnswer } from "~/model/cart/ResponseCart";
import { OPEN_ORDER } from "~/model/checkout/SentOrder";
import { type ECMProduct, ProductType, readECMProduct } from "~/model/product/ECMProduct";
import { readVoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { localCart } from "~/repository/cart/localCart";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { sandbox } from "~/testing/sandbox";
import { signIn } from "~/testing/signIn";
import { startApp } from "~/testing/startApp";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { describeOnSale } from "../../../sandbox/flash-sale/describeOnSale";
import { timeSlots } from "../../../sandbox/flash-sale/timeSlots";
import { describeProduct, findProduct } from "../../../sandbox/product/describeProduct";
import type { Product } from "../../../sandbox/product/products";
import { stocks } from "../../../sandbox/product/traits";
import { describeVoucher, type Voucher, vouchers } from "../../../sandbox/voucher/vouchers";
import { ECMProvider } from "./ECMProvider";
import { showBuyLimitDialog } from "./showBuyLimitDialog";

// Vitest lifts this call above the imports, so the provider gets the mock as well. The test of the
// buying limit then reads the calls, and no dialog has to be answered.
vi.mock("./showBuyLimitDialog", () => ({ showBuyLimitDialog: vi.fn() }));

/**
 * A fault set for this path also meets the requests below it, `/view` and `/save`. Tests that must
 * hit just one of the two add the ending.
 */
const CART = "/api/loyalty/cart";
/**
 * Gives the count by product id, so the order of lines plays no part: 2 of 1101 and 1 of 1102
 * become `{ 1101: 2, 1102: 1 }`. Two lines with the same id fall together and the later count
 * wins, so tests that may meet a product twice also look at the number of lines or at their types.
 */
const countsIn = (lines: { id: number; count: number }[]) =>
  Object.fromEntries(lines.map(({ id, count }) => [id, count]));

/**
 * Goes through the same reader as a product from the network, so what the tests put into the cart
 * has the shape that the app works with. The cast holds only for ids that the sandbox has.
 */
const productOf = (id: number) =>
  readECMProduct(new JsonReader(describeProduct(findProduct(id) as Product, "vi")));

/**
 * Reads a sandbox voucher in the way the app reads one. The cast hides that `find` gives undefined
 * for a code that isn't in the list, so a new row needs a code from there.
 */
function voucherOf(code: string) {
  const voucher = vouchers.find(voucher => voucher.code === code) as Voucher;
  return readVoucherLoyalty(new JsonReader(describeVoucher(voucher, "vi", true)));
}

/**
 * The first page of products, in the back end's order. Tests take them by place, as apples,
 * oranges and bananas, so a page with fewer than three would leave some of these undefined.
 */
let products: ECMProduct[];
/**
 * Replaced with each `open` and `restart`. Helpers within tests must read it when they are called,
 * as a kept reference would show the run before.
 */
let cart: ECMProvider;

/** Opens the app, for a guest or a member. */
async function open(member?: string): Promise<void> {
  await startApp({ member });
  cart = read(ECMProvider);
}

/** The phone ends the app, and the shopper opens it again. */
function restart(): void {
  // Unlike `open`, this doesn't go through `startApp`: only the run ends. What lies on the phone
  // and in the back end stays, and that is what the tests of unsaved changes rely on.
  endRun();
  cart = read(ECMProvider);
}

// Each test begins as a guest. A test that needs a member opens the app again or signs in, and
// goes on using the products that were fetched here.
beforeEach(async () => {
  await open();
  products = (await ECMCategoryRepository.fetchProductList({}, 1))?.products ?? [];
});

/** What the back end's cart holds, asked behind the app's back. */
async function confirmed() {
  // Asks the repository and not the provider, so neither the shown cart nor the notes in
  // `BackEndCarts` change by looking. It is a request to `/view` all the same and would meet a
  // fault that still waits there. An empty cart gives `{}`, an answer without data gives
  // undefined, so the two can't be mistaken for each other.
  const cart = dataOf(await ECMRepository.loadCartOnlineBaseStore());
  return cart && countsIn(cart.listProduct);
}

/**
 * What tells one line from another. The same product can stand in the cart twice, once as it is
 * and once from a flash sale, and then only `type` and `schemeId` differ.
 */
const keyOf = ({ id, type, schemeId }: ECMProduct) => ({ id, type, schemeId });

/** The lines of the back end's cart, as another phone sees them. */
async function seenByOthers() {
  // Keeps the lines as a list in the back end's order, so that a second line of the same product
  // shows, which `countsIn` would swallow.
  const cart = dataOf(await ECMRepository.loadCartOnlineBaseStore());
  return cart?.listProduct.map(line => ({ ...keyOf(line), count: line.count }));
}

// Three sources have to come together: the guest's saved apples, the oranges in the member's cart,
// and bananas that are added after signing in but before the two are joined.
test("what a guest has chosen joins what the member's cart holds", async () => {
  const [apples, oranges, bananas] = products;
  await sandbox.forgetRequests();
  cart.addNewProduct(apples, 2);
  await cart.saveTemporaryCart();

  await signIn("0912345678");
  // Saved past the provider, which therefore has to learn of the oranges from the back end.
  await ECMRepository.saveTempCartOnline({ lines: [{ ...oranges, count: 3 }], vouchers: [] });
  cart.addNewProduct(bananas, 1);
  // A dead spot costs nobody a line.
  await sandbox.fail({ path: CART, drop: true, times: 2 });
  // Two requests are dropped, so one call may end without having joined anything. The second call
  // has to pick up where it stopped, and must not add the guest's lines twice: the apples stay at
  // 2.
  await cart.syncLocalProductsWhenLogin({ skipReload: true });
  await cart.syncLocalProductsWhenLogin({ skipReload: true });
  expect(countsIn(cart.cartProducts)).toMatchObject({ [apples.id]: 2, [oranges.id]: 3 });
  expect(await confirmed()).toEqual(countsIn(cart.cartProducts));
});

// Each row gives the codes chosen together, those that stay, and the one message told. Where two
// are refused at once, as SUA10 and TRAICAY20 in the last row, there is still a single message,
// and it is that of the list.
test.each([
  { codes: ["GIAO15"], left: ["GIAO15"], message: undefined },
  { codes: ["GIAO15", "HETLUOT"], left: ["GIAO15"], message: "unexpected_error_voucher_customer_max_used" },
  { codes: ["SUA10", "GIAO15"], left: ["GIAO15"], message: "unexpected_error_voucher_product_outside" },
  { codes: ["TRAICAY20"], left: [], message: "unexpected_error_pmh_list_import" },
  { codes: ["SUA10", "TRAICAY20", "GIAO15"], left: ["GIAO15"], message: "unexpected_error_voucher_list" },
])("of the vouchers $codes the cart keeps $left", async ({ codes, left, message }) => {
  const told: string[] = [];
  onTestFinished(events.cartRefused.listen(refusal => told.push(refusal.message)));
  cart.addNewProduct(products[0], 4);
  await cart.saveTemporaryCart();
  await cart.chooseVouchers(codes.map(voucherOf));
  expect(cart.vouchers.map(({ code }) => code)).toEqual(left);
  // A row without a message expects silence, not a list with undefined in it.
  expect(told).toEqual(message ? [message] : []);
});

/**
 * A save that succeeds and holds no lines. One test uses it whole, another takes `listProduct` out
 * to get an answer that says nothing of the cart.
 */
const SAVED = { status: "success", message: "success", listProduct: [] };

test("a voucher that the back end leaves out without a word is told", async () => {
  const told: string[] = [];
  onTestFinished(events.cartRefused.listen(refusal => told.push(refusal.message)));
  // Gets the first save out of the way. A fault without `times` strikes once, and would otherwise
  // be spent before the voucher goes out.
  await cart.saveTemporaryCart();
  await sandbox.fail({ path: `${CART}/save`, status: 200, body: SAVED });
  await cart.chooseVouchers([voucherOf("GIAO15")]);
  expect(told).toEqual(["vc_cart_not_valid"]);
});

// After the dropped save the voucher must be gone from the cart, as the back end doesn't have it.
// Choosing the same list again must then count as a change, or nothing would be sent the second
// time.
test("vouchers that didn't come through go out again with the next try", async () => {
  const chosen = [voucherOf("GIAO15")];
  cart.addNewProduct(products[0], 9);
  await cart.saveTemporaryCart();
  await sandbox.fail({ path: `${CART}/save`, drop: true });
  await cart.chooseVouchers(chosen);
  expect(cart.vouchers).toEqual([]);
  await cart.chooseVouchers(chosen);
  expect(cart.vouchers.map(({ code }) => code)).toEqual(["GIAO15"]);
});

test("what changes while a save is on its way is kept, and goes out as one", async () => {
  const [apples, oranges] = products;
  await sandbox.fail({ path: CART, delay: 30 });
  cart.addNewProduct(apples, 2);
  const first = cart.saveTemporaryCart();
  // Waits until the first save is really out. Changes made earlier would go along with it, and
  // there would be nothing left to keep apart.
  await expect.poll(() => sandbox.requests(`${CART}/save`)).toHaveLength(1);
  // The count given to `addNewProduct` is the new total of the line and not an addition: after 2
  // and then 3 the cart has 3 apples.
  cart.addNewProduct(apples, 3);
  cart.addNewProduct(oranges, 1);
  // Both calls come while the first save is on its way. `CartRequests` forgets `nextSave` when a
  // save begins, so the first of these calls queues a new one and the other gets the same promise.
  // Three calls thus make two requests.
  void cart.saveTemporaryCart();
  const second = cart.saveTemporaryCart();
  await first;
  // The answer to the first save tells of 2 apples and no oranges. It must not overwrite what was
  // changed after that save was sent.
  expect(countsIn(cart.cartProducts)).toEqual({ [apples.id]: 3, [oranges.id]: 1 });
  await second;
  expect(await sandbox.requests(`${CART}/save`)).toHaveLength(2);
  expect(cart.isSettled).toBe(true);
  expect(await confirmed()).toEqual({ [apples.id]: 3, [oranges.id]: 1 });
});

test("the cart takes a hundred products, and then only more of those", async () => {
  // Copies of one product under made-up ids, enough to fill the cart to its limit without saving
  // anything.
  const lines = Array.from({ length: 100 }, (_, i) => ({ ...products[0], id: 5000 + i }));
  for (const line of lines) expect(cart.addNewProduct(line, 1)).toBeUndefined();
  for (const among of [undefined, [products[1]]]) {
    expect(cart.addNewProduct(products[1], 1, among)).toBe("e_add_error_max_count");
    expect(AppSnackBar.showFlushbar).toHaveBeenLastCalledWith("e_add_error_max_count");
  }
  // The limit counts lines, not pieces. A second piece of a line that is there is accepted, which
  // makes 99 + 2 = 101 pieces in 100 lines.
  expect(cart.addNewProduct(lines[99], 2)).toBeUndefined();
  expect([cart.cartProducts.length, cart.getCartItems()]).toEqual([100, 101]);
});

test("a refusal takes back what it refuses, and nothing else", async () => {
  const [apples, oranges, bananas] = products;
  cart.addNewProduct(apples, 2);
  await cart.saveTemporaryCart();
  await sandbox.fail({ path: CART, delay: 30, status: 500, body: { message: "unexpected_error_product" } });
  cart.addNewProduct(apples, 5);
  cart.addNewProduct(oranges, 1);
  const refused = cart.saveTemporaryCart();
  // The second request is the one that will be refused. Bananas are added only once it is out, so
  // they aren't part of what the refusal is about.
  await expect.poll(() => sandbox.requests(`${CART}/save`)).toHaveLength(2);
  cart.addNewProduct(bananas, 4);
  expect(await refused).toMatchObject({ refusal: { message: "unexpected_error_product" } });
  // Apples go from 5 back to the confirmed 2, and the oranges go altogether, as both were in the
  // refused save. The bananas came later and stay at 4.
  expect(countsIn(cart.cartProducts)).toEqual({ [apples.id]: 2, [bananas.id]: 4 });
  await cart.saveTemporaryCart();
  expect(await confirmed()).toEqual({ [apples.id]: 2, [bananas.id]: 4 });
});

// Without `listProduct` the answer can't be told from a failure, so it counts as lost, though its
// status is 200. Taking the missing list for an empty one would wipe the shopper's cart. The count
// falls back to the 2 that were confirmed before.
test("an answer that doesn't tell of the cart empties none", async () => {
  cart.addNewProduct(products[0], 2);
  await cart.saveTemporaryCart();
  const { listProduct, ...rest } = SAVED;
  await sandbox.fail({ path: `${CART}/save`, status: 200, body: rest });
  cart.addNewProduct(products[0], 3);
  expect(await cart.saveTemporaryCart()).toMatchObject({ isLost: true });
  expect(countsIn(cart.cartProducts)).toEqual({ [products[0].id]: 2 });
});

// This refusal brings neither lines nor a hint of what is wrong, so there is nothing to correct.
// Looking may fail again and again, but a change must still find its way to the back end.
test("a cart that the back end refuses to show can be changed all the same", async () => {
  const refusal = { message: "unexpected_error_status_option" };
  await sandbox.fail({ path: `${CART}/view`, status: 500, body: refusal, times: 3 });
  await cart.viewCartOnlineBaseStore();
  await cart.viewCartOnlineBaseStore();
  cart.addNewProduct(products[0], 2);
  expect(await cart.saveTemporaryCart()).toHaveProperty("data");
  expect(await confirmed()).toEqual({ [products[0].id]: 2 });
});

// The refusal brings the cart along, and the provider sends that cart back corrected. With a
// `limit` of 3 and a `quantity_order` of 1, 2 of the 5 pieces remain. The barcode is a number in
// `data` and stands in the line as the product has it, so the match must not hang on the type.
test("a cart that the back end refuses to show goes back in its own words, with no more than may be bought", async () => {
  const { id, barcode } = products[0];
  const line = { id, id_product: id, barcode, type: 0, schemeId: 0 };
  const data = [{ barcode: Number(barcode), quantity_order: 1, limit: 3, quantity: 5, day: 7 }];
  const refusal = { message: "unexpected_error_si_le", data, cart: [{ ...line, count: 5 }] };
  await sandbox.fail({ path: `${CART}/view`, status: 500, body: refusal });
  await cart.viewCartOnlineBaseStore();
  const saved = (await sandbox.requests()).find(({ path }) => path === `${CART}/save`);
  expect(saved?.body).toMatchObject({ listProduct: [{ ...line, count: 2 }] });
  expect(await confirmed()).toEqual({ [id]: 2 });
});

test.each(["gift_stock", "gift_count", "gift_giftUserMax"])(
  "a cart that the back end refuses to show for its %s goes back without gifts, and can be changed again",
  async reason => {
    const [{ id, barcode }, oranges] = products;
    const cartLine = { id, id_product: id, barcode, count: 2, type: 0, schemeId: 0 };
    // Here the cart comes as JSON text, while the test before gives it as a list. Both forms have
    // to be understood, or the lines would be lost with the refusal.
    const refusal = { message: `unexpected_error_${reason}`, data: [], cart: JSON.stringify([cartLine]) };
    await sandbox.fail({ path: `${CART}/view`, status: 500, body: refusal });
    expect(await cart.viewCartOnlineBaseStore()).toBe(true);
    const [saved] = await sandbox.requests(`${CART}/save`);
    expect(saved.body).toMatchObject({ listProduct: [cartLine] });
    cart.addNewProduct(oranges, 1);
    await cart.saveTemporaryCart();
    expect(await confirmed()).toEqual({ [id]: 2, [oranges.id]: 1 });
  },
);

test("a voucher takes the place of another one, though the lines only count for that", async () => {
  const told: string[] = [];
  onTestFinished(events.cartRefused.listen(({ message }) => told.push(message)));
  const [apples, oranges] = products;
  cart.addNewProduct(apples, 4);
  cart.addNewProduct(oranges, 1);
  await cart.saveTemporaryCart();
  await cart.chooseVouchers([voucherOf("COLANH20")]);
  // Read before the spy is set, so this is the sandbox's own answer, which is then changed in one
  // field per line.
  const answer = dataOf(await ECMRepository.loadCartOnlineBaseStore()) as CartAnswer;
  const view = vi.spyOn(ECMRepository, "loadCartOnlineBaseStore");
  onTestFinished(() => view.mockRestore());
  const listProduct = answer.listProduct.map(line => ({
    ...line,
    priceVoucher: line.id === oranges.id ? 20_000 : 0,
  }));
  // Stays in force for each view until the test ends. The oranges now carry the whole discount of
  // the first voucher, and the choice of the second one has to succeed in spite of that and
  // without a message.
  view.mockResolvedValue({ data: { ...answer, listProduct } });
  await cart.viewCartOnlineBaseStore();
  await cart.chooseVouchers([voucherOf("MAYHONG30")]);
  expect(cart.vouchers.map(({ code }) => code)).toEqual(["MAYHONG30"]);
  expect(told).toEqual([]);
});

// A refusal can carry the cart's lines or leave them out, and can name what has run out or not.
// Only a product that is named leaves the cart, and only where the lines came along: in the last
// row 6103 is named, but without a list the cart must stay as it is.
test.each([
  { refusal: "names what has run out", hasList: true, named: [6103], left: [3101] },
  { refusal: "names nothing that has run out", hasList: true, named: undefined, left: [3101, 6103] },
  {
    refusal: "is about offers",
    key: "error_pwp_expired",
    hasList: true,
    named: undefined,
    left: [3101, 6103],
  },
  { refusal: "doesn't tell of the cart", hasList: false, named: [6103], left: [3101, 6103] },
])("a cart that the phone doesn't know is not lost to a refusal that $refusal", async row => {
  const types = { 3101: ProductType.normal, 6103: ProductType.quickCommerce };
  // `Object.entries` gives keys as text, hence the `Number`. Keys that are whole numbers come in
  // rising order, so 3101 stands before 6103, as the expected lists in the rows do.
  const lines = Object.entries(types).map(([id, type]) => ({ ...productOf(Number(id)), count: 4, type }));
  // Goes past the provider, so the phone has no copy of this cart. If the provider answered the
  // refusal with what it knows, it would save an empty cart over these lines.
  await ECMRepository.saveTempCartOnline({ lines, vouchers: [voucherOf("GIAO15")] });

  const listProduct = lines.map(({ id, count, type }) => {
    return { ...describeProduct(findProduct(id) as Product, "vi"), count, type };
  });
  const voucher = vouchers.find(({ code }) => code === "GIAO15") as Voucher;
  const seen = { listProduct, listVoucherDelivery: [describeVoucher(voucher, "vi", true)] };
  const data = row.named && { barcode: row.named.map(id => productOf(id).barcode) };
  const message = row.key ?? "error_quick_ecommerce_product_out_of_stock";
  const body = { message, data, ...(row.hasList ? seen : {}) };
  await sandbox.fail({ path: `${CART}/view`, status: 500, body });

  expect(await cart.viewCartOnlineBaseStore()).toBe(row.hasList);
  if (row.hasList) {
    expect(cart.cartProducts.map(({ id }) => id)).toEqual(row.left);
    expect(cart.vouchers.map(({ code }) => code)).toEqual(["GIAO15"]);
  }
  const confirmed = dataOf(await ECMRepository.loadCartOnlineBaseStore());
  expect(confirmed?.listProduct.map(({ id }) => id)).toEqual(row.left);
  expect(confirmed?.vouchers.map(({ code }) => code)).toEqual(["GIAO15"]);
});

// The refused view tells nothing of the oranges. Saving the guest's apples at that moment would
// replace them, so the view gives false and sends nothing that changes the cart. Only the next
// view, which shows the member's lines, lets both be joined.
test("what a guest has chosen doesn't take the place of a member's cart that is refused for its voucher", async () => {
  const [apples, oranges] = products;
  cart.addNewProduct(apples, 2);
  await cart.saveTemporaryCart();
  await signIn("0912345678");
  await ECMRepository.saveTempCartOnline({ lines: [{ ...oranges, count: 3 }], vouchers: [] });
  const refusal = { message: "unexpected_error_voucher_id", data: { id: 1 } };
  await sandbox.fail({ path: `${CART}/view`, status: 500, body: refusal });
  expect(await cart.viewCartOnlineBaseStore()).toBe(false);
  expect(await confirmed()).toEqual({ [oranges.id]: 3 });
  await cart.viewCartOnlineBaseStore();
  expect(await confirmed()).toEqual({ [apples.id]: 2, [oranges.id]: 3 });
});

/**
 * Builds a refusal about gifts, in which the relation of `count` to `stock` decides what the
 * shopper is told.
 */
const giftError = (items: object) => ({ message: "unexpected_error_gift_count", items });

// The message may be a text, an object or a list with one entry per voucher, and each must end in
// something readable. For gifts the stock decides: 3 wanted of 2 is too few in stock, while 3
// wanted of 9 can only be over the permitted number. An entry with a text of its own is told in
// that text.
test.each([
  { answer: { message: { statusCode: 401 } }, told: "some_thing_wrong" },
  { answer: { message: [{ isValid: false }] }, told: "apply_voucher_error" },
  { answer: { message: [{ isValid: false, message: "Hết hạn" }, { isValid: true }] }, told: "Hết hạn" },
  { answer: giftError({ count: 1, stock: 0 }), told: "e_error_enough_gift" },
  { answer: giftError({ count: 3, stock: 2 }), told: "e_error_enough_gift" },
  { answer: giftError({ count: 3, stock: 9 }), told: "e_error_max_gift" },
])("of the refusal $answer the shopper reads $told", async ({ answer, told }) => {
  // Hides the imported `read` within this test; here it is the list of messages that were told.
  const read: string[] = [];
  onTestFinished(events.cartRefused.listen(({ message }) => read.push(message)));
  await cart.saveTemporaryCart();
  await sandbox.fail({ path: `${CART}/save`, status: 500, body: answer });
  cart.addNewProduct(products[0], 2);
  await cart.saveTemporaryCart();
  await expect.poll(() => read).toEqual([told]);
});

test("a gift that has run out since keeps nothing else from changing", async () => {
  const found = await ECMCategoryRepository.fetchProductList({ search: "gạo st25" }, 1);
  const rice = found?.products[0] as ECMProduct;
  cart.addNewProduct(rice, 2);
  await cart.saveTemporaryCart();
  cart.changeGiftQuantity(rice, rice.gift?.list[0].id as number, 1);
  await cart.saveTemporaryCart();
  // Looks the line up each time, since the line found before a save needn't be the one in the cart
  // afterwards.
  const lineOfRice = () => cart.cartProducts.find(({ id }) => id === rice.id);
  const chosen = () => lineOfRice()?.gift?.list.map(({ count }) => count);
  expect(chosen()).toEqual([1, 0, 0]);

  // The fault strikes once. The save has to be tried again without the gift, and the change from 2
  // to 1 must come through with that second try.
  const items = { id: 1, idParrent: rice.id, countParrent: 1, count: 1, stock: 0 };
  const refusal = { message: "unexpected_error_gift_stock", items };
  await sandbox.fail({ path: `${CART}/save`, status: 500, body: refusal });
  cart.addNewProduct(rice, 1);
  await cart.saveTemporaryCart();
  expect(await confirmed()).toMatchObject({ [rice.id]: 1 });
  expect(chosen()).toEqual([0, 0, 0]);
});

test("gifts that are gone leave their lines, and the other gifts stay", async () => {
  const [rice, diapers, apples] = [3101, 6101, 1101].map(productOf);
  const giftsOf = ({ id }: ECMProduct) =>
    cart.cartProducts.find(line => line.id === id)?.gift?.list.map(({ count }) => count);
  cart.addNewProduct(rice, 2);
  cart.addNewProduct(diapers, 3);
  await cart.saveTemporaryCart();
  for (const [product, place] of [
    [rice, 0],
    [rice, 1],
    [diapers, 0],
  ] as const) {
    cart.changeGiftQuantity(product, product.gift?.list[place].id as number, 1);
  }
  await cart.saveTemporaryCart();
  expect([giftsOf(rice), giftsOf(diapers)]).toEqual([[1, 1, 0], [1]]);

  const gone = [rice, diapers].map(({ gift }) => gift?.list[0].id as number);
  // No fault is set here: the sandbox itself refuses because its stock is empty. Two lines are
  // concerned at once, and the added apples must still be saved in the same call.
  for (const id of gone) stocks[id] = 0;
  onTestFinished(() => {
    // `stocks` is shared by the tests of this module, so the entries are removed even where an
    // expectation fails.
    for (const id of gone) delete stocks[id];
  });
  cart.addNewProduct(apples, 1);
  expect(await cart.saveTemporaryCart()).toHaveProperty("data");
  // Just the first gift of each line goes. The second gift of the rice is still in stock and keeps
  // its count of 1.
  expect([giftsOf(rice), giftsOf(diapers)]).toEqual([[0, 1, 0], [0]]);
  expect(await confirmed()).toEqual({ [rice.id]: 2, [diapers.id]: 3, [apples.id]: 1 });
});

test.each(["giftUserMax", "count"])(
  "a line whose gifts are refused for their %s twice goes without",
  async reason => {
    const [rice, apples] = [3101, 1101].map(productOf);
    cart.addNewProduct(rice, 4);
    await cart.saveTemporaryCart();
    cart.addNewProduct(apples, 1);
    cart.changeGiftQuantity(rice, rice.gift?.list[0].id as number, 1);
    // The cart asks for 4, and the refusal names 3 as `countParrent`. The line ends up with 3, and
    // since the gift is refused a second time as well, it goes. The third save then passes.
    const items = { id: 1, idParrent: rice.id, countParrent: 3, count: 1, stock: 9 };
    const refusal = { message: `unexpected_error_gift_${reason}`, items };
    await sandbox.fail({ path: `${CART}/save`, status: 500, body: refusal, times: 2 });
    expect(await cart.saveTemporaryCart()).toHaveProperty("data");
    expect(await confirmed()).toEqual({ [rice.id]: 3, [apples.id]: 1 });
    expect(cart.cartProducts[0].gift?.list.map(({ count }) => count)).toEqual([0, 0, 0]);
  },
);

// Each row is a refusal for which the provider has a correction. As the back end here refuses
// whatever it gets, a correction that changes nothing would be sent for ever.
test.each([
  { message: "unexpected_error_gift_stock", items: { id: 3305, idParrent: 3101, countParrent: 1 } },
  { message: "unexpected_error_gift_count", items: { id: 3305, idParrent: 3101, countParrent: 1 } },
  { message: "unexpected_error_voucher_id" },
  { message: "unexpected_error_voucher_list", data: { errorVoucher: [1], errorVoucherDelivery: [1] } },
  { message: "unexpected_error_si_le", data: [{ barcode: Number(productOf(3101).barcode), limit: 1 }] },
  { message: "unexpected_error_pwp_detail", data: productOf(3305).barcode },
  { message: "unexpected_error_pwp_level" },
])("a cart that is refused whatever becomes of it goes out once in each form: $message", async refusal => {
  const rice = productOf(3101);
  cart.addNewProduct(rice, 4);
  await cart.saveTemporaryCart();
  cart.changeGiftQuantity(rice, rice.gift?.list[0].id as number, 1);
  await cart.saveTemporaryCart();
  const offer = cart.activePwpLevel?.listproduct[0] as ECMProduct;
  cart.addNewProduct(offer, 1);
  await cart.saveTemporaryCart();
  const before = cart.cartProducts;
  await sandbox.forgetRequests();

  // With `times: 0` the fault holds until it is healed, so no form of the cart gets through.
  await sandbox.fail({ path: `${CART}/save`, status: 500, body: refusal, times: 0 });
  cart.addNewProduct(offer, 2);
  const saved = await cart.chooseVouchers(["GIAO15", "SUA10"].map(voucherOf));
  expect(saved).toHaveProperty("refusal");
  const sent = (await sandbox.requests(`${CART}/save`)).map(({ body }) => JSON.stringify(body));
  // No two requests may have the same body: each try has to differ from those before it. That is
  // what brings the tries to an end, without a fixed number being written down here.
  expect(new Set(sent).size).toBe(sent.length);
  // When all forms are used up, the cart is again what it was before the change, and nothing is
  // left waiting to be sent.
  expect(cart.cartProducts).toEqual(before);
  expect(cart.isSettled).toBe(true);
});

test("one offer too many goes back, and leaves those before", async () => {
  cart.addNewProduct(productOf(3101), 4);
  await cart.saveTemporaryCart();
  const [sugar, other] = cart.activePwpLevel?.listproduct ?? [];
  cart.addNewProduct(sugar, 1);
  cart.addNewProduct(other, 2);
  await cart.saveTemporaryCart();
  const before = await confirmed();
  expect(before).toMatchObject({ [sugar.id]: 1, [other.id]: 2 });
  // The back end names the last offer, whichever was the one too many.
  cart.addNewProduct(sugar, 2);
  // Sugar goes from 1 to 2 and is the one too many. It must fall back to 1, and the other offer
  // keep its 2, although the refusal may name that one.
  expect(await cart.saveTemporaryCart()).toHaveProperty("refusal");
  expect(countsIn(cart.cartProducts)).toEqual(before);
  expect(await confirmed()).toEqual(before);
});

test.each([
  ["stands there as it is", 0],
  ["stands there from a time slot that is over", 1],
])("a product that %s costs what the flash sale shows once more is taken from that", async (_, type) => {
  const [apples, oranges] = products;
  const [slot] = timeSlots();
  // `type && …` gives scheme 0 for the plain product of the first row, and for the second a scheme
  // other than that of the running slot.
  cart.addNewProduct({ ...apples, type, schemeId: type && slot.id - 1 }, 1);
  cart.addNewProduct(oranges, 1);
  await cart.saveTemporaryCart();
  const { price } = describeOnSale(findProduct(apples.id) as Product, "vi");
  cart.addNewProduct({ ...apples, type: 1, schemeId: slot.id, price }, 3);
  // The line becomes one of the flash sale at once, with all 3 pieces at its price. The total has
  // to be the same before and after the save, or the shopper would see a price that the back end
  // corrects.
  expect(cart.productsTotal).toBe(3 * price + oranges.price);
  await cart.saveTemporaryCart();
  expect(cart.productsTotal).toBe(3 * price + oranges.price);
  expect(cart.cartProducts.map(({ id }) => id)).toEqual([apples.id, oranges.id]);
});

/** A product as the flash sale that runs now shows it. */
const onSale = (product: ECMProduct): ECMProduct => ({
  ...product,
  type: ProductType.flashSale,
  schemeId: timeSlots()[0].id,
  price: describeOnSale(findProduct(product.id) as Product, "vi").price,
});

// The member has 2 as they are and the guest took 1 from the sale. The result is one line with the
// guest's type, scheme and count, so 1 and not 3.
test("what a guest takes from a flash sale is one line with what the member has of it", async () => {
  const [apples] = products;
  await signIn("0912345678");
  await ECMRepository.saveTempCartOnline({ lines: [{ ...apples, count: 2 }], vouchers: [] });
  await open();
  cart.addNewProduct(onSale(apples), 1);
  await cart.saveTemporaryCart();
  await signIn("0912345678");
  await cart.syncLocalProductsWhenLogin({ skipReload: true });
  expect(cart.cartProducts).toMatchObject([{ ...keyOf(onSale(apples)), count: 1 }]);
  expect(await seenByOthers()).toEqual([{ ...keyOf(onSale(apples)), count: 1 }]);
});

test.each([
  { here: "as it is", there: "from a flash sale", swap: false },
  { here: "from a flash sale", there: "as it is", swap: true },
])("one more of what is in the cart $here, and on another phone $there, is one more", async ({ swap }) => {
  const [apples, oranges] = products;
  // The two lines differ in type and scheme but are the same product. Each row puts one form on
  // this phone and the other in the back end.
  const [here, there] = swap ? [onSale(apples), apples] : [apples, onSale(apples)];
  cart.addNewProduct(here, 2);
  cart.addNewProduct(oranges, 1);
  await cart.saveTemporaryCart();
  const lines = [there, oranges].map(line => ({ ...line, count: 2 }));
  await ECMRepository.saveTempCartOnline({ lines, vouchers: [] });
  // The change is made before this phone knows of the other form. Afterwards the apples have the 3
  // set here, while the oranges, unchanged here, take the 2 from the other phone.
  cart.addNewProduct(cart.cartProducts[0], 3);
  await cart.viewCartOnlineBaseStore();
  expect(cart.cartProducts.map(({ id, count }) => [id, count])).toEqual([
    [apples.id, 3],
    [oranges.id, 2],
  ]);
  expect(await seenByOthers()).toHaveLength(2);
});

test("a cart that has a product both as it is and from a flash sale keeps both, and loses either", async () => {
  const [apples, oranges] = products;
  const lines = [apples, onSale(apples)].map((line, i) => ({ ...line, count: i + 1 }));
  await ECMRepository.saveTempCartOnline({ lines, vouchers: [] });
  await cart.viewCartOnlineBaseStore();
  cart.addNewProduct(oranges, 1);
  // Types and not ids, as the first two lines have the same id.
  const countsOf = () => cart.cartProducts.map(({ type, count }) => [type, count]);
  await cart.saveTemporaryCart();
  expect(countsOf()).toEqual([
    [0, 1],
    [1, 2],
    [0, 1],
  ]);
  const before = cart.cartProducts;
  // A count of 0 takes out the line given, and only that one: the line from the sale stays with
  // its 2.
  cart.addNewProduct(before[0], 0);
  await cart.viewCartOnlineBaseStore();
  expect(countsOf()).toEqual([
    [1, 2],
    [0, 1],
  ]);
  // The earlier list shows where the line stood, so it returns to the first place and leaves the
  // sale's line alone. That differs from the next test, whose earlier list has the product only
  // once.
  cart.addNewProduct(before[0], 1, before);
  await cart.viewCartOnlineBaseStore();
  expect(await seenByOthers()).toMatchObject([
    { type: 0, count: 1 },
    { type: 1, count: 2 },
    { id: oranges.id },
  ]);
});

test("what is put back after it was taken from a flash sale is one line", async () => {
  const [apples, oranges] = products;
  cart.addNewProduct(apples, 2);
  cart.addNewProduct(oranges, 1);
  const before = cart.cartProducts;
  cart.addNewProduct(apples, 0);
  cart.addNewProduct(onSale(apples), 1);
  // The earlier list has a single line of apples, so the line taken from the sale in the meantime
  // must give way. Otherwise there would be two.
  cart.addNewProduct(apples, 2, before);
  expect(countsIn(cart.cartProducts)).toEqual({ [apples.id]: 2, [oranges.id]: 1 });
  // Needed beside the counts, which would hide a second line with the same id.
  expect(cart.cartProducts).toHaveLength(2);
});

test("a failed save of one product leaves another that came through without an answer", async () => {
  const [apples, oranges] = products;
  await cart.saveTemporaryCart();
  // The back end saves the apples, but the phone doesn't hear of it. The next save settles that,
  // and the apples count as confirmed from then on, so the failed oranges take nothing else back
  // with them.
  await sandbox.fail({ path: `${CART}/save`, drop: "answer" });
  cart.addNewProduct(apples, 2);
  await cart.saveTemporaryCart();
  cart.addNewProduct(apples, 2);
  await cart.saveTemporaryCart();
  await sandbox.fail({ path: `${CART}/save`, drop: true });
  cart.addNewProduct(oranges, 1);
  await cart.saveTemporaryCart();
  expect(countsIn(cart.cartProducts)).toEqual({ [apples.id]: 2 });
});

test("what members have a price of their own for goes back as it is, though it was taken from a flash sale", async () => {
  const lines = [{ ...products[0], type: ProductType.flashSale, schemeId: 1, count: 2 }];
  await ECMRepository.saveTempCartOnline({ lines, vouchers: [] });
  const answer = dataOf(await ECMRepository.loadCartOnlineBaseStore()) as CartAnswer;
  const listProduct = answer.listProduct.map(line => ({ ...line, activeMemberPrice: 1 }));
  const view = vi.spyOn(ECMRepository, "loadCartOnlineBaseStore");
  onTestFinished(() => view.mockRestore());
  // Answers one view only; later views go to the sandbox again. The changed answer gives the line
  // a member's price, which the stored cart doesn't have.
  view.mockResolvedValueOnce({ data: { ...answer, listProduct } });
  await cart.viewCartOnlineBaseStore();
  cart.addNewProduct(products[0], 3);
  await cart.saveTemporaryCart();
  // The type falls back to 0 while `schemeId` remains 1: only the type decides that the line isn't
  // bought from the sale.
  expect(await seenByOthers()).toEqual([{ id: products[0].id, type: 0, schemeId: 1, count: 3 }]);
  expect(cart.cartProducts).toMatchObject([{ type: 0, count: 3 }]);
});

// Shown at one less than the back end asks, either price has risen by the time of the save. The
// view afterwards brings the same price again and must not warn a second time.
test.each(["price", "memberPrice"])("a %s that has risen since it was shown is told once", async price => {
  await open("0912345678");
  const [apples, oranges] = products;
  cart.addNewProduct({ ...apples, [price]: apples.price - 1 }, 1);
  cart.addNewProduct(oranges, 1);
  await cart.saveTemporaryCart();
  await cart.viewCartOnlineBaseStore();
  expect(AppSnackBar.showFlushbar).toHaveBeenCalledExactlyOnceWith("e_flash_sale_checkout_warning_desc");
});

// Of the 5 wanted, 2 are allowed, and the cart is saved with those instead of being refused as a
// whole. The other product isn't touched, and the dialog opens once with a single entry.
test("what may be bought only so often is bought as often as that", async () => {
  const found = await ECMCategoryRepository.fetchProductList({ search: "sữa bột" }, 1);
  const formula = found?.products[0] as ECMProduct;
  cart.addNewProduct(products[0], 1);
  cart.addNewProduct(formula, 5);
  await cart.saveTemporaryCart();
  expect(showBuyLimitDialog).toHaveBeenCalledExactlyOnceWith([
    expect.objectContaining({ allowed: 2, days: 7 }),
  ]);
  expect(await confirmed()).toEqual({ [products[0].id]: 1, [formula.id]: 2 });
});

test("an order takes out what was ordered, and leaves what another phone has put in since", async () => {
  const [apples, oranges] = products;
  cart.addNewProduct(apples, 2);
  await cart.saveTemporaryCart();
  const lines = [apples, oranges].map(line => ({ ...line, count: 2 }));
  await ECMRepository.saveTempCartOnline({ lines, vouchers: [] });
  await sandbox.fail({ path: CART, drop: true });
  cart.onCheckOut();
  // The shown cart is empty at once, without waiting for the back end, whose next request is
  // dropped. When the cart is then viewed, the note in `BackEndCarts` takes out the 2 apples and
  // leaves the oranges.
  expect(cart.cartProducts).toEqual([]);
  await cart.viewCartOnlineBaseStore();
  expect(countsIn(cart.cartProducts)).toEqual({ [oranges.id]: 2 });
  expect(await confirmed()).toEqual({ [oranges.id]: 2 });
});

// The order notes 2 with `seen` 2. If the back end has 3, that isn't fewer than 2, so the note
// holds and 3 - 2 = 1 stays. If it has 1, the pieces have left already; `leaveOut` drops the note
// and the 1 stays untouched.
test.each([
  { there: 3, left: 1 },
  { there: 1, left: 1 },
])(
  "of $there that another phone has left in the cart, an order of two leaves $left",
  async ({ there, left }) => {
    const [apples] = products;
    cart.addNewProduct(apples, 2);
    await cart.saveTemporaryCart();
    await ECMRepository.saveTempCartOnline({ lines: [{ ...apples, count: there }], vouchers: [] });
    cart.onCheckOut();
    await cart.settled();
    expect(countsIn(cart.cartProducts)).toEqual({ [apples.id]: left });
    expect(await confirmed()).toEqual({ [apples.id]: left });
  },
);

test("an order of all that is there empties the back end's cart once, and takes nothing out later", async () => {
  const [apples] = products;
  cart.addNewProduct(apples, 2);
  await cart.saveTemporaryCart();
  await sandbox.forgetRequests();
  cart.onCheckOut();
  await cart.settled();
  const emptied = { listProduct: [], platform: 1, listVoucher: [], listPmh: [], listVoucherDelivery: [] };
  // With nothing left to send, `BackEndCarts.save` removes the cart instead of saving an empty
  // one. Exactly one request may go out for it.
  expect((await sandbox.requests(`${CART}/save`)).map(({ body }) => body)).toEqual([emptied]);
  // The same product in the same number as was ordered. A note that outlived the successful save
  // would swallow it.
  await ECMRepository.saveTempCartOnline({ lines: [{ ...apples, count: 2 }], vouchers: [] });
  await cart.viewCartOnlineBaseStore();
  expect(countsIn(cart.cartProducts)).toEqual({ [apples.id]: 2 });
});

// The order of 1 leaves 2 in the back end, but the phone doesn't learn that the save came through.
// Once the cart has been seen with 3, the 2 found later are fewer, so the note is dropped.
// Otherwise each view would take out one more.
test("what was put in after an order stays, though the answer got lost that the order is out", async () => {
  const [apples] = products;
  cart.addNewProduct(apples, 3);
  await cart.saveTemporaryCart();
  await sandbox.fail({ path: `${CART}/save`, drop: "answer" });
  cart.onCheckOut([{ ...apples, count: 1 }]);
  await cart.settled();
  for (let i = 0; i < 2; i++) await cart.viewCartOnlineBaseStore();
  expect(countsIn(cart.cartProducts)).toEqual({ [apples.id]: 2 });
  expect(await confirmed()).toEqual({ [apples.id]: 2 });
});

test("what was ordered stays out of the cart where the app is closed, and the member gone, before the back end knows", async () => {
  await open("0912345678");
  const [apples, oranges] = products;
  cart.addNewProduct(apples, 2);
  cart.addNewProduct(oranges, 1);
  await cart.saveTemporaryCart();
  await sandbox.fail({ path: CART, status: 500, times: 0 });
  cart.onCheckOut(cart.cartProducts.filter(({ id }) => id === apples.id));
  await cart.settled();
  expect(countsIn(cart.cartProducts)).not.toHaveProperty(`${apples.id}`);
  await sandbox.heal();

  // The notes are kept for each member. Another member's run in between must neither use them up
  // nor lose them.
  await open("0987654321");
  await cart.viewCartOnlineBaseStore();
  await open("0912345678");
  // As long as nothing can be saved, the back end still has it.
  await sandbox.fail({ path: `${CART}/save`, status: 500, times: 0 });
  // Looking often must not wear the note out. Each view finds the 2 apples again, which is no
  // fewer than before, and so hides them again. Only the successful save further down settles the
  // note.
  for (let i = 0; i < 5; i++) await cart.viewCartOnlineBaseStore();
  expect(countsIn(cart.cartProducts)).toEqual({ [oranges.id]: 1 });
  await sandbox.heal();
  cart.addNewProduct(oranges, 2);
  await cart.saveTemporaryCart();
  expect(await confirmed()).toEqual({ [oranges.id]: 2 });
});

test.each([
  { refusal: "its offers", message: "unexpected_error_pwp_level" },
  {
    refusal: "what has run out",
    message: "error_quick_ecommerce_product_out_of_stock",
    data: { barcode: [productOf(1101).barcode] },
  },
])("what was ordered leaves a cart that is then refused for $refusal", async ({ message, data }) => {
  await open("0912345678");
  const [apples, oranges] = products;
  cart.addNewProduct(apples, 2);
  await cart.saveTemporaryCart();
  await sandbox.fail({ path: CART, drop: true, times: 0 });
  cart.onCheckOut();
  await cart.settled();
  // Ends the run while the order is known on the phone alone, so the new run has to take the note
  // from storage before it judges the refusal.
  restart();
  await sandbox.heal();
  await sandbox.fail({ path: `${CART}/view`, status: 500, body: { message, data } });
  expect(await cart.viewCartOnlineBaseStore()).toBe(true);
  cart.addNewProduct(oranges, 1);
  await cart.saveTemporaryCart();
  expect(countsIn(cart.cartProducts)).toEqual({ [oranges.id]: 1 });
  expect(await confirmed()).toEqual({ [oranges.id]: 1 });
});

test("a cart that is refused for what an open order has used up loses it without a word, and then what was ordered", async () => {
  await open("0912345678");
  const told: string[] = [];
  onTestFinished(events.cartRefused.listen(({ message }) => told.push(message)));
  const [apples, oranges] = products;
  cart.addNewProduct(apples, 5);
  await cart.saveTemporaryCart();
  await cart.chooseVouchers([voucherOf("GIAO15")]);
  expect(cart.vouchers).toHaveLength(1);

  // The shopper is back from paying before the app knows that it is paid.
  await memberStorage.keep(OPEN_ORDER, { state: "unpaid" });
  const refusal = { message: "unexpected_error_voucher_customer_max_used", data: { id: 0, delivery: 1 } };
  await sandbox.fail({ path: `${CART}/view`, status: 500, body: refusal });
  expect(await cart.viewCartOnlineBaseStore()).toBe(true);
  // Only the voucher has gone so far. The 5 apples stay until the checkout is reported, because
  // the order isn't known to be paid yet.
  expect([countsIn(cart.cartProducts), cart.vouchers]).toEqual([{ [apples.id]: 5 }, []]);
  cart.onCheckOut();
  await cart.settled();
  cart.addNewProduct(oranges, 1);
  await cart.saveTemporaryCart();
  expect(await confirmed()).toEqual({ [oranges.id]: 1 });
  expect(told).toEqual([]);
});

test("a store that was left without a connection gets what had been changed there", async () => {
  const { storeId } = GlobalConfig;
  // Lets the requests of the start finish, so that the lost connection concerns only the change
  // made next.
  await cart.settled();
  cart.addNewProduct(products[0], 2);
  await sandbox.fail({ path: CART, drop: true, times: 0 });
  // The store changes while the apples are still unsaved. They belong to the first store: the new
  // one must show an empty cart, and the change has to wait until it can be sent to where it was
  // made.
  runInAction(() => (GlobalConfig.storeId = 12));
  expect(await cart.viewCartOnlineBaseStore()).toBe(false);
  await sandbox.heal();
  expect(await cart.viewCartOnlineBaseStore()).toBe(true);
  expect(cart.cartProducts).toEqual([]);
  runInAction(() => (GlobalConfig.storeId = storeId));
  await cart.viewCartOnlineBaseStore();
  expect(countsIn(cart.cartProducts)).toEqual({ [products[0].id]: 2 });
});

test("what was chosen after an order stays, also where the order couldn't leave the cart before", async () => {
  const { storeId } = GlobalConfig;
  const [apples] = products;
  cart.addNewProduct(apples, 2);
  await cart.saveTemporaryCart();
  await sandbox.fail({ path: CART, drop: true, times: 0 });
  cart.onCheckOut();
  await cart.settled();
  // Chosen while the order of 2 is still noted. This piece must not be taken for one of those
  // ordered, or the shopper would lose it when the order at last leaves the cart.
  cart.addNewProduct(apples, 1);
  await sandbox.heal();
  // Only the order's own try fails.
  await sandbox.fail({ path: CART, drop: true, times: 2 });
  runInAction(() => (GlobalConfig.storeId = 12));
  for (let i = 0; i < 2; i++) await cart.viewCartOnlineBaseStore();
  runInAction(() => (GlobalConfig.storeId = storeId));
  await cart.viewCartOnlineBaseStore();
  expect(countsIn(cart.cartProducts)).toEqual({ [apples.id]: 1 });
});

test("a store that never takes what had been changed there shows its cart all the same", async () => {
  const { storeId } = GlobalConfig;
  const [apples, oranges] = products;
  cart.addNewProduct(apples, 2);
  await cart.saveTemporaryCart();
  cart.addNewProduct(oranges, 1);
  await sandbox.fail({ path: `${CART}/save`, status: 500, times: 0 });
  runInAction(() => (GlobalConfig.storeId = 12));
  runInAction(() => (GlobalConfig.storeId = storeId));
  // Polled, as a view may give false while the change is still being tried. In the end the store's
  // confirmed cart is shown, and the oranges that couldn't be saved are given up.
  await expect.poll(() => cart.viewCartOnlineBaseStore()).toBe(true);
  expect(countsIn(cart.cartProducts)).toEqual({ [apples.id]: 2 });
});

test("a restart shows the store's own cart, and sends what the run before could not", async () => {
  const [apples, oranges] = products;
  cart.addNewProduct(apples, 2);
  await cart.saveTemporaryCart();
  cart.addNewProduct(oranges, 1);
  // No save is asked for here. The change reaches the phone's storage a little later, and the run
  // may end only after that, or there would be nothing to take up.
  await expect.poll(async () => (await localCart.load())?.lines).toHaveLength(2);

  restart();
  await cart.viewCartOnlineBaseStore();
  expect(countsIn(cart.cartProducts)).toEqual({ [apples.id]: 2, [oranges.id]: 1 });
  expect(await confirmed()).toEqual({ [apples.id]: 2, [oranges.id]: 1 });

  // The cart on the phone belongs to the store it was filled in. After a restart in another store
  // it must neither be shown nor sent there.
  runInAction(() => (GlobalConfig.storeId = 12));
  restart();
  await cart.viewCartOnlineBaseStore();
  expect(cart.cartProducts).toEqual([]);
});

test("what a run left unsaved, and may not be bought, isn't in the cart after the restart", async () => {
  const formula = productOf(6202);
  cart.addNewProduct(formula, 2);
  await cart.saveTemporaryCart();
  cart.addNewProduct(formula, 6);
  // Makes sure that the 6 lie on the phone while the back end still has 2. The next run sends
  // them, is refused, and has to return to the 2 that were confirmed.
  await expect.poll(async () => countsIn((await localCart.load())?.lines ?? [])).toEqual({ 6202: 6 });
  restart();
  await cart.viewCartOnlineBaseStore();
  expect(countsIn(cart.cartProducts)).toEqual({ 6202: 2 });
  expect(await confirmed()).toEqual({ 6202: 2 });
});

// With expired tokens the back end can't show the member's cart. The view has to fail and leave
// the 2 pieces standing, instead of taking a guest's cart for the answer.
test("a member whose sign-in has ended gets no guest's cart in the place of their own", async () => {
  await open("0912345678");
  cart.addNewProduct(products[0], 2);
  await cart.saveTemporaryCart();
  await sandbox.expireTokens();
  expect(await cart.viewCartOnlineBaseStore()).toBe(false);
  expect(countsIn(cart.cartProducts)).toEqual({ [products[0].id]: 2 });
});

// The change of the former member is lost, slow, or refused after the next one has signed in. In
// none of these cases may it, or its correction, reach the new member's cart.
test.each([
  { state: "not saved", fault: { path: CART, drop: true, times: 0 } },
  { state: "on its way", fault: { path: `${CART}/save`, delay: 5000 } },
  {
    state: "refused late",
    fault: {
      path: `${CART}/save`,
      delay: 300,
      status: 500,
      body: { message: "unexpected_error_si_le", data: [{ barcode: 8936000011017, limit: 1 }] },
    },
  },
])("a member finds nothing of the cart before, whose last change is $state", async ({ fault }) => {
  const [apples, oranges] = products;
  await open("0912345678");
  cart.addNewProduct(oranges, 1);
  await cart.saveTemporaryCart();
  await sandbox.forgetRequests();
  await sandbox.fail(fault);
  cart.addNewProduct(apples, 4);
  const late = cart.saveTemporaryCart();
  // The save must be out before the member changes, otherwise the rows would all test a change
  // that was still waiting.
  await expect.poll(() => sandbox.requests(fault.path)).not.toHaveLength(0);
  await sandbox.heal();
  runInAction(() => (GlobalConfig.userInfoLoyalty = undefined));
  await signIn("0987654321");
  const start = Date.now();
  await cart.syncLocalProductsWhenLogin({ skipReload: false });
  expect(cart.cartProducts).toEqual([]);
  // The second row delays the save by 5000 ms. Staying below 2000 shows that the new member
  // doesn't wait for a request of the one before.
  expect(Date.now() - start).toBeLessThan(2000);
  await late;
  // Asked again after the late answer has arrived, since only then could it bring the old lines
  // back.
  expect(cart.cartProducts).toEqual([]);
  expect(await confirmed()).toEqual({});
});

test("a start shows a member nothing that another one has left on the phone", async () => {
  await open("0912345678");
  await cart.settled();
  cart.addNewProduct(products[0], 2);
  // The change must have been written to the phone before the other member starts, or the test
  // would pass without anything having been left behind.
  await expect.poll(async () => (await localCart.load())?.lines).toHaveLength(1);
  await open("0987654321");
  await cart.viewCartOnlineBaseStore();
  expect(cart.cartProducts).toEqual([]);
  expect(await confirmed()).toEqual({});
});

test("what is no longer in the store's range leaves the cart, and can be named afterwards", async () => {
  const [apples, oranges] = products;
  cart.addNewProduct(apples, 2);
  cart.addNewProduct(oranges, 1);
  await cart.saveTemporaryCart();
  const answer = dataOf(await ECMRepository.loadCartOnlineBaseStore()) as CartAnswer;
  const [, second] = answer.listProduct;
  const view = vi.spyOn(ECMRepository, "loadCartOnlineBaseStore");
  onTestFinished(() => view.mockRestore());
  // Compares by identity, so just the one line is replaced by a copy. `second` itself keeps its
  // name, which is needed for the comparison below.
  const listProduct = answer.listProduct.map(line =>
    line === second ? { ...line, name: "", disable: 2 } : line,
  );
  view.mockResolvedValue({ data: { ...answer, listProduct } });
  // The second view brings the same answer. The removed product must then be neither listed twice
  // nor forgotten, and it keeps the name it had before it left the range.
  for (let i = 0; i < 2; i++) {
    await cart.viewCartOnlineBaseStore();
    expect(cart.cartProducts).toHaveLength(1);
    expect(cart.removedProducts).toMatchObject([{ id: second.id, name: second.name }]);
  }
});
