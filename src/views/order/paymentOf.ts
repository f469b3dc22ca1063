import { GlobalConfig } from "~/core/GlobalConfig";
import { text, textFormat } from "~/locale/AppTranslations";
import { paymentBy, paymentTypes } from "~/model/checkout/payments";
import type { TrackingDetail } from "~/model/order/TrackingDetail";

/** How an order is paid; nothing where that is a way that this version doesn't know. */
export function paymentOf({ orderType, bankCode }: TrackingDetail): string {
  const { paymentTypes: numbered = [] } = GlobalConfig.appInfo ?? {};
  const name = numbered.find(({ id }) => id === orderType)?.name;
  const type = paymentTypes.find(type => type === name);
  if (!type) return "";
  const { orderedKey, withBankKey } = paymentBy(type);
  return bankCode && withBankKey ? textFormat(withBankKey, [bankCode]) : text(orderedKey);
}
