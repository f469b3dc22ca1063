import { events } from "~/core/events";
import { oneAtATime } from "~/core/oneAtATime";
import { read } from "~/core/read";
import { text, textFormat } from "~/locale/AppTranslations";
import { dong } from "~/locale/format";
import { serverText } from "~/locale/serverText";
import type { VoucherNotes } from "~/model/cart/ResponseCart";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { ask } from "~/ui/dialog/ask";
import { dialogIcons } from "~/ui/dialog/customGeneralDialog";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";
import { openCart } from "./openCart";
import { CHECKOUT, openCheckout } from "./startCheckout";

/** The shopper's copy of these products no longer fits the store's. */
const CHANGED_IN_STORE = [
  "unexpected_error_status_option",
  "unexpected_error_status_parent",
  "unexpected_error_stock_parent",
];

/** Says why the back end refuses a change of the cart, whichever screen has made it. */
export function tellRefusals(): void {
  events.cartRefused.listen(tell);
}

type Notice = Parameters<Parameters<typeof events.cartRefused.listen>[0]>[0];

function tell({ message, voucherNotes }: Notice): void {
  // The phone's copy must be wrong.
  if (CHANGED_IN_STORE.includes(message) || message.startsWith("unexpected_error_pwp_"))
    void read(ECMProvider).viewCartOnlineBaseStore();
  if (message === "warning_pwp_level") void tellLostOffers(text(message));
  else if (message.includes("_pmh_") || message.includes("_voucher_"))
    void showCartErrorDialog(message, voucherNotes);
  else
    AppSnackBar.showFlushbar(needsProducts(message) ? text("voucher_needs_products") : serverText(message));
}

/** What was taken out of the cart the shopper should have read. */
async function tellLostOffers(message: string): Promise<void> {
  const answers = { understood: text("k_personalize_got_it") };
  await ask({ icon: dialogIcons.warning, message, answers });
}

/** Says why a voucher doesn't fit the cart, and leads there, or on without the voucher. */
const showCartErrorDialog = oneAtATime(async (message: string, notes?: VoucherNotes) => {
  const isAtCart = navigator.stack.some(({ name }) => name === "/cart" || name === CHECKOUT);
  const isOrdering = isAtCart && read(ECMProvider).cartProducts.length > 0;
  const goOn = text(isOrdering ? "continue_to_checkout_txt" : "error_pmh_continue_to_shopping");
  const answers = { goOn: `${goOn} ${text("do_not_apply_pmh_txt")}`, check: text("check_again_txt") };
  const answer = await ask({ title: text("error_pm_title"), message: explain(message, notes), answers });
  if (answer === "goOn") read(ECMProvider).dropVoucherNotes();
  if (answer === "check" && !isAtCart) openCart();
  if (answer === "goOn" && isOrdering) openCheckout();
});

/** Where the back end tells how much of the cart a voucher counts, the shopper can see what is missing. */
function explain(message: string, notes?: VoucherNotes): string {
  if (needsProducts(message)) return text("voucher_needs_products");
  if (!message.endsWith("_product_outside") || !notes?.totalCheck || !notes.minOrderValueValid)
    return text(message);
  const sums = [notes.totalCheck, notes.minOrderValueValid].map(sum => dong(sum));
  return textFormat(`${message}_ext`, sums);
}

/** Whether a voucher only doesn't fit because there is nothing in the cart yet. */
const needsProducts = (message: string) =>
  /_total_price$|_product_outside$|^vc_cart_not_valid$/.test(message) &&
  read(ECMProvider).cartProducts.length === 0;
