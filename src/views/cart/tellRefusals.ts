import { events } from "~/core/events";
import { read } from "~/core/read";
import { text, textFormat } from "~/locale/AppTranslations";
import { formatPrice } from "~/locale/format";
import { serverText } from "~/locale/serverText";
import type { VoucherNotes } from "~/model/cart/ResponseCart";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { ask } from "~/ui/dialog/ask";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { openCart } from "./openCart";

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
  if (message.includes("_pmh_") || message.includes("_voucher_"))
    void showCartErrorDialog(message, voucherNotes);
  else AppSnackBar.showFlushbar(serverText(message));
}

let isTold = false;

/** Says why a voucher doesn't fit the cart, and leads there. One such dialog is open at a time. */
async function showCartErrorDialog(message: string, notes?: VoucherNotes): Promise<void> {
  if (isTold) return;
  isTold = true;
  const answers = { close: text("close"), check: text("check_again_txt") };
  const answer = await ask({ title: text("error_pm_title"), message: explain(message, notes), answers });
  isTold = false;
  if (answer === "check") openCart();
}

/** Where the back end tells how much of the cart a voucher counts, the shopper can see what is missing. */
function explain(message: string, notes?: VoucherNotes): string {
  if (!message.endsWith("_product_outside") || !notes?.totalCheck || !notes.minOrderValueValid)
    return text(message);
  const sums = [notes.totalCheck, notes.minOrderValueValid].map(sum => `${formatPrice(sum)}đ`);
  return textFormat(`${message}_ext`, sums);
}
