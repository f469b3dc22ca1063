import { runInAction } from "mobx";
import { expect, test } from "vitest";
import { GlobalConfig } from "~/core/GlobalConfig";
import { provide, read } from "~/core/read";
import type { PaymentType } from "~/model/checkout/payments";
import { ECMHistoryRepository } from "~/repository/order/ECMHistoryRepository";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { startApp } from "~/testing/startApp";
import { ECMProvider } from "../cart/ECMProvider";
import { orderSum } from "../order/orderSum";
import { findOrdersOf } from "./findLostOrder";
import { findOutcome } from "./findOutcome";
import { OpenOrder, type SentOrder } from "./OpenOrder";

interface Case {
  paymentType: PaymentType;
  /** Whether the list had the order before. */
  isOld?: boolean;
  finished: boolean;
  inCart: number;
  hasNumber: boolean;
}

test.each<Case>([
  { paymentType: "cod", finished: true, inCart: 0, hasNumber: false },
  { paymentType: "momo", finished: false, inCart: 1, hasNumber: true },
  { paymentType: "cod", isOld: true, finished: false, inCart: 1, hasNumber: false },
])("an order whose answer got lost is found after a sign-out and a restart: %j", async expected => {
  await startApp({ member: "0912345678", store: 1 });
  const cart = read(ECMProvider);
  const [apples] = (await ECMCategoryRepository.fetchProductList({}, 1))?.products ?? [];
  cart.addNewProduct(apples, 6);
  await cart.saveTemporaryCart();
  const [placed] = (await ECMHistoryRepository.loadHistory()) ?? [];
  const { paymentType, isOld, finished, inCart, hasNumber } = expected;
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
  provide(OpenOrder, new OpenOrder());
  runInAction(() => (GlobalConfig.userInfoLoyalty = member));
  await cart.viewCartOnlineBaseStore();

  expect(await findOutcome()).toBe(finished ? Number(placed.id) : undefined);
  expect(cart.cartProducts).toHaveLength(inCart);
  expect(read(OpenOrder).order?.id).toBe(hasNumber ? Number(placed.id) : undefined);
  expect(read(OpenOrder).order === undefined).toBe(finished);
});
