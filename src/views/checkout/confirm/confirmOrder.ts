import { sameMember } from "~/core/currentMember";
import { oneAtATime } from "~/core/oneAtATime";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { connection } from "~/platform/network";
import { AddressProvider } from "~/provider/address/AddressProvider";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { DistanceFeeProvider } from "~/provider/checkout/DistanceFeeProvider";
import { ECMTimeProvider } from "~/provider/checkout/ECMTimeProvider";
import { OrderPrices } from "~/provider/checkout/OrderPrices";
import { PointPayment } from "~/provider/checkout/PointPayment";
import { ask } from "~/ui/dialog/ask";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { confirmMember } from "~/views/sign-in/confirmMember";
import { findMissing, findObstacle } from "./findMissing";
import { mayOrderAnother } from "./mayOrderAnother";
import { placeOrder } from "./placeOrder";
import { tellMissing } from "./tellMissing";

/** Orders what is on the page. A second tap adds nothing, whatever the first one is waiting for. */
export const confirmOrder = oneAtATime(async () => {
  // Why an earlier try was refused doesn't hold for this one.
  AppSnackBar.closeAll();
  const isSame = sameMember();
  const seen = sumsNow();
  await waitForPrices();
  // Whose session has ended has been told so.
  if (!isSame()) return;
  // What couldn't be had isn't missing: the shopper can't fill it in.
  const gap = await findGap();
  if (gap) return tellObstacle(gap);
  const missing = findMissing();
  if (missing.length > 0) return tellMissing(missing);
  // It may have been ordered meanwhile in another window, or on another phone.
  await behindLoading(async () => {
    await read(ECMProvider).viewCartOnlineBaseStore();
    // Where the cart has changed, the delivery may cost something else.
    await read(DistanceFeeProvider).settled();
  });
  if (!isSame()) return;
  const obstacle = findObstacle();
  if (obstacle) return tellObstacle(obstacle);
  if (isOtherThan(seen) || !(await mayOrderAnother()) || !isSame()) return;
  if (read(PointPayment).points === 0) return placeOrder();
  const prompt = text("confirm_pin_pay_point");
  const pointRef = await confirmMember({ actionName: "SPEND_POINT", prompt });
  // The points may have been given back meanwhile.
  if (pointRef && !isOtherThan(seen)) await placeOrder(pointRef);
});

/** The key of why the page can't say what the order needs. */
async function findGap(): Promise<string | undefined> {
  if ((await connection()) === "none") return "no_internet";
  const states = [read(ECMTimeProvider).bookingTimes.status, read(AddressProvider).listAddress.status];
  return states.includes("error") ? "opc_no_delivery_details" : undefined;
}

async function tellObstacle(key: string): Promise<void> {
  const answers = { ok: text("e_shipping_fee_info_button") };
  await ask({ title: text("attention"), message: text(key), answers });
}

const sumsNow = () => ({ total: read(OrderPrices).total, products: read(ECMProvider).productsTotal });

/** Nobody pays more than they have seen, or gets other products. */
function isOtherThan(seen: ReturnType<typeof sumsNow>): boolean {
  const { total, products } = sumsNow();
  const isOther = total > seen.total || products !== seen.products;
  if (isOther) AppSnackBar.showFlushbar(text("opc_total_changed"));
  return isOther;
}

/**
 * What is still being worked out decides whether the order can be placed, and for how much. What didn't come is asked
 * for once more.
 */
async function waitForPrices(): Promise<void> {
  const [cart, way, { bookingTimes }] = [read(ECMProvider), read(DistanceFeeProvider), read(ECMTimeProvider)];
  const { listAddress } = read(AddressProvider);
  const states = [cart.viewStatus, way.status, bookingTimes.status, listAddress.status];
  if (cart.isSettled && !states.includes("loading") && !states.includes("error")) return;
  await behindLoading(async () => {
    await Promise.all([bookingTimes.get(), listAddress.get()]);
    if (cart.viewStatus === "error") await cart.viewCartOnlineBaseStore();
    await cart.settled();
    if (way.status === "error") await way.getDistanceFee();
    else await way.settled();
  });
}
