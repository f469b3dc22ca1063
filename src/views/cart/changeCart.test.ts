/*
 * Checks what a change to the cart reports to the analytics and tells the shopper when saves
 * overlap, another phone interferes or a line is removed and put back. The functions are called
 * without opening a page, while the sandbox answers the saves. Messages and reports are read from
 * mocks, so a test that counts them clears or sets those up first.
 */
import { expect, onTestFinished, test, vi } from "vitest";
import { dataOf } from "~/core/Answer";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { JsonReader } from "~/core/JsonReader";
import { read } from "~/core/read";
import { appTranslations, textFormat } from "~/locale/AppTranslations";
import { readECMProduct } from "~/model/product/ECMProduct";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { describeProduct, findProduct } from "../../../sandbox/product/describeProduct";
import type { Product } from "../../../sandbox/product/products";
import { putIntoCart, stepInCart } from "./changeCart";
import { removeLine } from "./removeLine";

const SAVE = "/api/loyalty/cart/save";
const productOf = (id: number) =>
  readECMProduct(new JsonReader(describeProduct(findProduct(id) as Product, "vi")));

test.each([
  { of: "which there are three", id: 1302, added: [], told: ["1302: 3, 02873001310"] },
  { of: "which there are plenty", id: 1101, added: [5], told: [] },
])("five of a product of $of are told of though the save before was late", async ({ id, added, told }) => {
  await startApp();
  // With the id as its name and a template of bare slots, the whole message can be foretold: name,
  // stock, and the hotline without its spaces.
  const product = { ...productOf(id), name: `${id}` };
  const { localisedValues } = appTranslations;
  appTranslations.localisedValues = { e_max_stock_can_order: "{0}: {1}, {2}" };
  onTestFinished(() => {
    appTranslations.localisedValues = localisedValues;
  });
  const log = vi.spyOn(appAnalytics, "logOrderOnlineAddToCart").mockClear();
  vi.mocked(AppSnackBar.showFlushbar).mockClear();
  await sandbox.fail({ path: SAVE, delay: 1500 });
  const first = stepInCart(product, 1);
  // The second step may only come once the first save is on its way, or both would go out as one.
  await expect.poll(() => sandbox.requests(SAVE), { timeout: 5000 }).toHaveLength(1);
  // The second step takes over the count from before the first, which is 0, so five are reported
  // and not four. The first finds that it is no longer the latest step and reports nothing.
  await Promise.all([first, stepInCart(product, 5)]);
  expect(log.mock.calls.map(([, count]) => count)).toEqual(added);
  expect(vi.mocked(AppSnackBar.showFlushbar).mock.calls.map(([message]) => message)).toEqual(told);
});

test.each([
  { from: "the cart", change: stepInCart },
  { from: "its page", change: putIntoCart },
])("one more from $from of what another phone has ordered meanwhile leaves the cart as it is", async how => {
  await startApp({ member: "0912345678" });
  const [apples, oranges] = [1101, 1102].map(productOf);
  const cart = read(ECMProvider);
  cart.addNewProduct(apples, 2);
  cart.addNewProduct(oranges, 1);
  await cart.saveTemporaryCart();
  // Goes past the provider, so the back end's cart is empty while this phone still believes in its
  // two lines.
  await ECMRepository.saveTempCartOnline({ lines: [], vouchers: [] });
  // Only the date jumps ahead. Timers stay real, so that delayed saves still run.
  vi.useFakeTimers({ toFake: ["Date"], now: Date.now() + 90_000 });
  onTestFinished(() => void vi.useRealTimers());
  await how.change(apples, 3);
  expect(cart.cartProducts).toEqual([]);
  expect(dataOf(await ECMRepository.loadCartOnlineBaseStore())?.listProduct).toEqual([]);
  // There were two before the change, so the shopper hears that the line is gone and not that the
  // store doesn't sell it.
  expect(AppSnackBar.showFlushbar).toHaveBeenCalledExactlyOnceWith(textFormat("e_line_gone", [apples.name]));
});

test("the reports count a line once when it goes, and again when it is put back", async () => {
  await startApp();
  await stepInCart(productOf(1101), 1);
  const reports: unknown[] = [];
  vi.spyOn(appAnalytics, "logOrderOnlineAddToCart").mockImplementation(async (_, count) => {
    reports.push(count);
  });
  vi.spyOn(appAnalytics, "logOrderOnlineRemoveFromCart").mockImplementation(async () => {
    reports.push("removed");
  });
  // This step is still waiting for its save when the line goes, so it must not report an addition
  // afterwards.
  const late = stepInCart(productOf(1101), 2);
  await removeLine(read(ECMProvider).cartProducts[0]);
  await late;
  expect(reports).toEqual(["removed"]);
  // Presses the action of the last message, which puts the line back with both pieces.
  await vi.mocked(AppSnackBar.showFlushbar).mock.lastCall?.[1]?.action?.onPress();
  expect(reports).toEqual(["removed", 2]);
});
