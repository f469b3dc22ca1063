import { text } from "~/locale/AppTranslations";
import { dayOf } from "~/locale/formatTime";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { expiryOf } from "~/model/voucher/voucherFacts";

/** Until when a voucher can be used, with the words for it. */
export function expiryLine(voucher: VoucherLoyalty): string {
  const day = dayOf(expiryOf(voucher));
  return day && text("expire") + day;
}
