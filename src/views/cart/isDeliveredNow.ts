import { read } from "~/core/read";
import { text, textFormat } from "~/locale/AppTranslations";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { ECMTimeProvider } from "~/provider/checkout/ECMTimeProvider";
import { ask } from "~/ui/dialog/ask";

const HOURS = ["8:00", "19:00"];

/** False for what comes within the hour, at a time when nothing does. The shopper is told when it can be had. */
export function isDeliveredNow({ forceInstantDelivery }: ECMProduct): boolean {
  const time = read(ECMTimeProvider);
  if (!forceInstantDelivery || !time.isOutOfTimeDelivery) return true;
  const hours = time.hourDeliveryInf.data?.timeApply.split("-") ?? [];
  const message = textFormat("warning_has_1h_product_expired", hours.length === 2 ? hours : HOURS);
  void ask({ title: text("nav_noti"), message, answers: { ok: text("ok") } });
  return false;
}
