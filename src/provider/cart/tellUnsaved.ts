import { events } from "~/core/events";
import type { Cart, CartAnswer, ResponseCart } from "~/model/cart/ResponseCart";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { showBuyLimitDialog } from "./showBuyLimitDialog";

/** Tells why a cart couldn't be saved. Resolves when the shopper has read what needs an answer. */
export async function tellUnsaved(answer: ResponseCart): Promise<void> {
  if ("failure" in answer && answer.failure) void events.cartRefused.announce({ message: answer.failure });
  if (!("refusal" in answer)) return;
  const { message, limits, reasons, voucherNotes } = answer.refusal;
  if (limits.length > 0) await showBuyLimitDialog(limits);
  else void events.cartRefused.announce({ message: reasons.join("\n") || message, voucherNotes });
}

/** The back end may take a cart, but not its vouchers, and say nothing of that. */
export const missingVouchers = ({ vouchers }: Cart, answer: CartAnswer) =>
  vouchers.filter(({ vouchersType }) => !answer.vouchers.some(other => other.vouchersType === vouchersType));

export function tellMissing([first]: VoucherLoyalty[]): void {
  if (!first) return;
  const message = first.vouchersType === "PMH" ? "unexpected_error_pmh_total_price" : "vc_cart_not_valid";
  void events.cartRefused.announce({ message });
}
