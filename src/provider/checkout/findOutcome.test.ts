/*
 * Plays through an order whose answer never came. A member's cart is filled, and an order without
 * a number is left open that has the sum of one in the history. After a sign-out and a new
 * `OpenOrder`, `findOutcome` has to recognise it, and each row says what then becomes of the order
 * and the cart.
 */
import { runInAction } from "mobx";
import { afterEach, expect, test, vi } from "vitest";
import { GlobalConfig } from "~/core/GlobalConfig";
import { provide, read } from "~/core/read";
import type { PaymentType } from "~/model/checkout/payments";
import type { TrackingDetail } from "~/model/order/TrackingDetail";
import { type AppInfo, getPaymentId } from "~/model/start/AppInfo";
import { ECMHistoryRepository } from "~/repository/order/ECMHistoryRepository";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { startApp } from "~/testing/startApp";
import { ECMProvider } from "../cart/ECMProvider";
import { orderSum } from "../order/orderSum";
import { findOrdersOf } from "./findLostOrder";
import { findOutcome } from "./findOutcome";
import { OpenOrder, type SentOrder } from "./OpenOrder";

// Each case reads the real detail before it mocks `loadTrackingOrder`; a spy left over would hand
// it the last case's.
afterEach(() => void vi.restoreAllMocks());

interface Case {
  paymentType: PaymentType;
  /** How the order is paid that the list has. */
  listedAs: PaymentType;
  /** How far it is. */
  status?: number;
  /** Whether the list had the order before. */
  isOld?: boolean;
  finished: boolean;
  /**
   * Counts lines, not pieces: six apples are one.
   */
  inCart: number;
  hasNumber: boolean;
}

// In the second row the number is found, but the payment is still open. The fourth is sent as momo
// and listed as cod, so the order passes for another phone's.
test.each<Case>([
  { paymentType: "cod", listedAs: "cod", finished: true, inCart: 0, hasNumber: false },
  { paymentType: "momo", listedAs: "momo", finished: false, inCart: 1, hasNumber: true },
  { paymentType: "momo", listedAs: "momo", status: 4, finished: true, inCart: 0, hasNumber: false },
  { paymentType: "momo", listedAs: "cod", finished: false, inCart: 1, hasNumber: false },
  { paymentType: "cod", listedAs: "cod", isOld: true, finished: false, inCart: 1, hasNumber: false },
])("an order whose answer got lost is found after a sign-out and a restart: %j", async expected => {
  await startApp({ member: "0912345678", store: 1 });
  const cart = read(ECMProvider);
  const [apples] = (await ECMCategoryRepository.fetchProductList({}, 1))?.products ?? [];
  cart.addNewProduct(apples, 6);
  await cart.saveTemporaryCart();
  const [placed] = (await ECMHistoryRepository.loadHistory()) ?? [];
  const { paymentType, listedAs, status = 0, isOld, finished, inCart, hasNumber } = expected;
  const detail = (await ECMHistoryRepository.loadTrackingOrder(Number(placed.id))) as TrackingDetail;
  const orderType = getPaymentId(GlobalConfig.appInfo as AppInfo, listedAs);
  const listed = { ...detail, status, orderType };
  vi.spyOn(ECMHistoryRepository, "loadTrackingOrder").mockResolvedValue(listed);
  // Without an `id`, `findOutcome` has to search. An empty `earlier` lets the listed order count
  // as new; with its number in there, as for `isOld`, nothing is left to look at.
  const sent: SentOrder = {
    total: orderSum(placed),
    earlier: isOld ? await findOrdersOf(orderSum(placed)) : [],
    paymentType,
    isInstantDelivery: false,
    storeId: 1,
    storeName: "",
    lines: cart.cartProducts,
  };
  read(OpenOrder).set(sent);
  const member = GlobalConfig.userInfoLoyalty;
  runInAction(() => (GlobalConfig.userInfoLoyalty = undefined));
  expect(read(OpenOrder).order).toBeUndefined();
  // The new instance was never given the order, so it has to come from what the first one kept.
  provide(OpenOrder, new OpenOrder());
  runInAction(() => (GlobalConfig.userInfoLoyalty = member));
  await cart.viewCartOnlineBaseStore();

  expect(await findOutcome()).toBe(finished ? Number(placed.id) : undefined);
  expect(cart.cartProducts).toHaveLength(inCart);
  expect(read(OpenOrder).order?.id).toBe(hasNumber ? Number(placed.id) : undefined);
  // The number is undefined for a finished order too, so this tells it from one that wasn't found.
  expect(read(OpenOrder).order === undefined).toBe(finished);
});
