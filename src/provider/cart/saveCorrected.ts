import { read } from "~/core/read";
import { memberStorage } from "~/core/storage/memberStorage";
import type { Cart, ResponseCart } from "~/model/cart/ResponseCart";
import { OPEN_ORDER } from "~/model/checkout/SentOrder";
import { BackEndCarts, type SaveOptions } from "./BackEndCarts";
import { Corrections, correctSeenCart, type LastSeenCart } from "./correctCart";
import { tellUnsaved } from "./tellUnsaved";

const USED_UP = "unexpected_error_voucher_customer_max_used";

/** Saves a cart that nobody looks at. What is wrong with it and can be mended is mended, and the rest sent again. */
export function saveCorrected(wanted: Cart, kept: Cart, options?: SaveOptions): Promise<ResponseCart> {
  const corrections = new Corrections(kept);
  const save = async (sent: Cart): Promise<ResponseCart> => {
    const answer = await read(BackEndCarts).save(sent, options);
    const corrected = "refusal" in answer && corrections.correct(sent, answer.refusal);
    return corrected ? save(corrected) : answer;
  };
  return save(wanted);
}

/**
 * Looks at the current store's cart. One that the back end no longer wants as it is can only be seen once it is mended,
 * with what the phone then knows of it.
 */
export async function lookCorrected(findLastSeen: () => LastSeenCart): Promise<ResponseCart> {
  const answer = await read(BackEndCarts).look();
  const refusal = "refusal" in answer ? answer.refusal : undefined;
  // What an open order has used up goes with it, though the app may not know yet that it is paid.
  const isOrdered = refusal?.message === USED_UP && (await memberStorage.find(OPEN_ORDER)) !== undefined;
  const lastSeen = isOrdered ? { ...findLastSeen(), vouchers: [] } : findLastSeen();
  const corrected = refusal && correctSeenCart(refusal, lastSeen);
  if (!corrected) return answer;
  const { seen, levelId, message, wrongOffer, wrongVouchers } = refusal;
  // It is only refused for what it has no more.
  if (seen?.listProduct.length === corrected.lines.length) return { data: seen };
  // Nobody hears of one that went with an order.
  if (wrongVouchers.length > 0 && lastSeen.vouchers.length > 0) void tellUnsaved(answer);
  const isWithoutOffers = message.includes("_pwp") && wrongOffer === "";
  return saveCorrected(corrected, corrected, { pwpLevelId: isWithoutOffers ? 0 : levelId });
}
