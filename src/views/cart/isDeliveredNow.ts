import { read } from "~/core/read";
import { text, textFormat } from "~/locale/AppTranslations";
import { serviceHours } from "~/model/checkout/HourDeliveryInf";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { ECMTimeProvider } from "~/provider/checkout/ECMTimeProvider";
import { ask } from "~/ui/dialog/ask";

/** False for what comes within the hour, at a time when nothing does. The shopper is told when it can be had. */
export function isDeliveredNow({ forceInstantDelivery }: ECMProduct): boolean {
  const time = read(ECMTimeProvider);
  if (!forceInstantDelivery || !time.isOutOfTimeDelivery) return true;
  const message = textFormat("warning_has_1h_product_expired", serviceHours(time.hourDeliveryInf.data));
  void ask({ title: text("attention"), message, answers: { ok: text("ok") } });
  return false;
}
