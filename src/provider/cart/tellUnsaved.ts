import { events } from "~/core/events";
import type { Cart, CartAnswer, CartRefusal, ResponseCart } from "~/model/cart/ResponseCart";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { showBuyLimitDialog } from "./showBuyLimitDialog";

/** Tells why a cart couldn't be saved. Resolves when the shopper has read what needs an answer. */
export async function tellUnsaved(answer: ResponseCart): Promise<void> {
  if ("failure" in answer && answer.failure) void events.cartRefused.announce({ message: answer.failure });
  if (!("refusal" in answer)) return;
  const { limits, reasons, voucherNotes } = answer.refusal;
  const message = wordsOf(answer.refusal);
  if (limits.length > 0) await showBuyLimitDialog(limits);
  else void events.cartRefused.announce({ message: reasons.join("\n") || message, voucherNotes });
}

/** One word of the back end's means that a gift has run out, and that there are more than a product comes with. */
function wordsOf({ message, wrongGift }: CartRefusal): string {
  if (message !== "unexpected_error_gift_count" || !wrongGift) return message;
  const { count, stock } = wrongGift;
  return stock === 0 || stock < count ? "e_error_enough_gift" : "e_error_max_gift";
}

/** The back end may take a cart, but not its vouchers, and say nothing of that. */
export const missingVouchers = ({ vouchers }: Cart, answer: CartAnswer) =>
  vouchers.filter(({ vouchersType }) => !answer.vouchers.some(other => other.vouchersType === vouchersType));

export function tellMissing([first]: VoucherLoyalty[]): void {
  if (!first) return;
  const message = first.vouchersType === "PMH" ? "unexpected_error_pmh_total_price" : "vc_cart_not_valid";
  void events.cartRefused.announce({ message });
}
