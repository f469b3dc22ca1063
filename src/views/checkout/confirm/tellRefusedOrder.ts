import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { serverText } from "~/locale/serverText";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { DistanceFeeProvider } from "~/provider/checkout/DistanceFeeProvider";
import { ECMTimeProvider } from "~/provider/checkout/ECMTimeProvider";
import { ask } from "~/ui/dialog/ask";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { dialogIcons } from "~/ui/dialog/customGeneralDialog";
import { errorDialog } from "~/ui/dialog/messageDialogs";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { instantError, isInstantError } from "../delivery/instantError";

/** Milliseconds. These are longer than most messages. */
const LONG = 10_000;

/** What the back end calls a faulty voucher, price or total in its list of faults. */
const FAULTS: Record<string, string> = {
  "Outlet Not Allowed": "unexpected_error_checkout_lna",
  unexpected_error_wrong_min_total_price_required: "order_equal_than_1000",
  unexpected_error_wrong_price_calculation: "e_flash_sale_checkout_warning_desc",
};

/** What may have become of a flash sale. */
const SALE_FLAGS: Record<string, string> = {
  is_expired: "e_flash_sale_case_1",
  is_price_change: "e_flash_sale_case_2",
  is_overload: "e_flash_sale_case_3",
  is_out_of_stock: "e_flash_sale_case_4",
};

/** With these the order was right but for a sum: what comes within the hour stays in it. */
const WRONG_SUMS = ["total_amount_order_not_valid", "fee_delivery_wrong", "fee1h_wrong"];

/** Says why the back end doesn't take an order, and shows the cart as it is now. */
export async function tellRefusedOrder(message: unknown): Promise<void> {
  const time = read(ECMTimeProvider);
  // What the way costs may have changed too, and the hours at which it can come.
  void read(DistanceFeeProvider).getDistanceFee();
  void time.bookingTimes.load();
  if (typeof message === "string" && time.isInstantDelivery && isInstantError(message)) {
    await behindLoading(() => time.hourDeliveryInf.load());
    return tellInstantError(message);
  }
  void read(ECMProvider).viewCartOnlineBaseStore();
  if (message === "unexpected_error_voucher_list") tellFault(text("checkout_error"));
  else if (Array.isArray(message)) tellFault(message.map(wordsOfFault).filter(Boolean).join("<br>"));
  else AppSnackBar.showFlushbar(wordsOf(message), { duration: LONG });
}

function tellFault(message: string): void {
  errorDialog({ title: text("attention"), message: message || text("some_thing_wrong") });
}

function wordsOfFault({ isValid, message }: { isValid?: unknown; message?: unknown }): string {
  return isValid === false && typeof message === "string" ? serverText(FAULTS[message] ?? message) : "";
}

function wordsOf(message: unknown): string {
  if (typeof message === "string") {
    if (message === "unexpected_error_gift_price") return text("e_error_gift_price");
    return message.startsWith("unexpected_error_gift_") ? text("e_error_gift_commond") : serverText(message);
  }
  if (!message) return text("some_thing_wrong");
  const flags = Object.entries(message).flatMap(([flag, isSet]) => (isSet === true ? flag : []));
  const known = Object.keys(SALE_FLAGS).filter(flag => flags.includes(flag));
  return [...known.map(flag => SALE_FLAGS[flag]), "e_flash_sale_case_5"].map(key => text(key)).join("");
}

/** What comes only within the hour can't be ordered then, and leaves the cart. */
async function tellInstantError(key: string): Promise<void> {
  const answers = { accept: text("accept") };
  await ask({ icon: dialogIcons.warning, title: text("attention"), message: instantError(key), answers });
  const cart = read(ECMProvider);
  const lines = cart.cartProducts.filter(({ forceInstantDelivery }) => forceInstantDelivery);
  if (lines.length > 0 && !WRONG_SUMS.includes(key)) {
    for (const line of lines) cart.addNewProduct(line, 0);
    await behindLoading(() => cart.saveTemporaryCart());
  }
  void cart.viewCartOnlineBaseStore();
}
