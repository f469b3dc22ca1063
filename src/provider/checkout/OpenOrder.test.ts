/*
 * Checks that an order sent earlier is found again from what memberStorage kept and what the back
 * end lists. The first test runs a table of outcomes down one path: the order is noted, the member
 * signs out, a new OpenOrder takes over, the member returns, and look hands its result to settle.
 * Cart length and remaining state then tell whether it was settled. The second changes the stored
 * order behind a running OpenOrder and expects look to follow.
 */
import { runInAction } from "mobx";
import { afterEach, expect, test, vi } from "vitest";
import { GlobalConfig } from "~/core/GlobalConfig";
import { provide, read } from "~/core/read";
import { memberStorage } from "~/core/storage/memberStorage";
import type { PaymentType } from "~/model/checkout/payments";
import type { SentOrder } from "~/model/checkout/SentOrder";
import type { TrackingDetail } from "~/model/order/TrackingDetail";
import { type AppInfo, getPaymentId } from "~/model/start/AppInfo";
import { ECMHistoryRepository } from "~/repository/order/ECMHistoryRepository";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { sentOrder } from "~/testing/sentOrder";
import { startApp } from "~/testing/startApp";
import { ECMProvider } from "../cart/ECMProvider";
import { orderSum } from "../order/orderSum";
import { OpenOrder } from "./OpenOrder";

// Without this the spied loadTrackingOrder would go on answering in the next test.
afterEach(() => void vi.restoreAllMocks());

interface Case {
  paymentType: PaymentType;
  /** How the order is paid that the list has. */
  listedAs: PaymentType;
  /** How far it is. */
  status?: number;
  /** Whether the list had the order before. */
  isOld?: boolean;
  /**
   * Lines left in the cart: 0 when settle took the order's out, 1 when the apples stay.
   */
  inCart: number;
  /** How the order stands then; nothing once it is settled. */
  state?: SentOrder["state"];
}

// Rows two and three differ in status alone: momo at the default 0 stays unpaid, at 4 it is
// settled.
test.each<Case>([
  { paymentType: "cod", listedAs: "cod", inCart: 0 },
  { paymentType: "momo", listedAs: "momo", inCart: 1, state: "unpaid" },
  { paymentType: "momo", listedAs: "momo", status: 4, inCart: 0 },
  { paymentType: "momo", listedAs: "cod", inCart: 1, state: "missing" },
  { paymentType: "cod", listedAs: "cod", isOld: true, inCart: 1, state: "missing" },
])("an order whose answer got lost is found after a sign-out and a restart: %j", async expected => {
  await startApp({ member: "0912345678", store: 1 });
  const cart = read(ECMProvider);
  const [apples] = (await ECMCategoryRepository.fetchProductList({}, 1))?.products ?? [];
  cart.addNewProduct(apples, 6);
  await cart.saveTemporaryCart();
  const listedOrders = (await ECMHistoryRepository.loadHistory()) ?? [];
  const [placed] = listedOrders;
  const { paymentType, listedAs, status = 0, isOld, inCart, state } = expected;
  const detail = (await ECMHistoryRepository.loadTrackingOrder(Number(placed.id))) as TrackingDetail;
  const orderType = getPaymentId(GlobalConfig.appInfo as AppInfo, listedAs);
  const listed = { ...detail, status, orderType };
  vi.spyOn(ECMHistoryRepository, "loadTrackingOrder").mockResolvedValue(listed);
  // An id that was listed before the sending can't be the sent order, so with isOld nothing
  // matches and the state becomes missing.
  const before = isOld ? listedOrders.map(({ id }) => id) : [];
  const sent = { ...sentOrder(paymentType, { state: "sent" }), lines: cart.cartProducts, before };
  // Needs no await: set takes down member and order before it first waits, so the sign-out may
  // follow at once.
  void read(OpenOrder).set({ ...sent, total: orderSum(placed) });
  const member = GlobalConfig.userInfoLoyalty;
  runInAction(() => (GlobalConfig.userInfoLoyalty = undefined));
  expect(read(OpenOrder).order).toBeUndefined();
  // Made while nobody is signed in, so the sign-in below has its reaction load the order.
  provide(OpenOrder, new OpenOrder());
  runInAction(() => (GlobalConfig.userInfoLoyalty = member));
  await cart.viewCartOnlineBaseStore();

  read(OpenOrder).settle(await read(OpenOrder).look());
  expect(cart.cartProducts).toHaveLength(inCart);
  expect(read(OpenOrder).order?.state).toBe(state);
});

test.each([
  ["has sent another order", 2],
  ["has settled the order", undefined],
])("where another window %s, this one goes by that", async (_, id) => {
  await startApp({ member: "0912345678" });
  const open = read(OpenOrder);
  await open.set(sentOrder("momo", { state: "unpaid", id: 1, total: 0 }));
  // An undefined id stores undefined, which is how a settled order looks to load.
  await memberStorage.keep("open_order", id && sentOrder("momo", { state: "unpaid", id, total: 0 }));
  vi.spyOn(ECMHistoryRepository, "loadTrackingOrder").mockResolvedValue(undefined);
  expect((await open.look())?.id).toBe(id);
});
