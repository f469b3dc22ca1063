/*
 * Turns the back end's keys about instant delivery into words. Each entry is a function, so the
 * language and the loaded terms are read when the words are needed, not when the module loads.
 */
import { read } from "~/core/read";
import { text, textFormat } from "~/locale/AppTranslations";
import { dong } from "~/locale/format";
import { serviceHours } from "~/model/checkout/HourDeliveryInf";
import { ECMTimeProvider } from "~/provider/checkout/ECMTimeProvider";

/** Why an order can't come within the hour, by the back end's keys, and what the shopper reads. */
const texts: Record<string, () => string> = {
  // Before the terms are there, the minimum is shown as 0.
  total_amount_order_not_valid: () =>
    textFormat("total_amount_order_not_valid", [dong(information()?.terms?.totalMoneyApply ?? 0)]),
  max_order_hour_delivery: () => text("e_max_order_1h_delivery"),
  expried_hour_delivery: () => textFormat("expried_hour_delivery", serviceHours(information())),
  inactive_hour_delivery: () => text("inactive_hour_delivery"),
  max_distance_hour_delivery_not_valid: () => text("max_distance_hour_delivery_not_valid"),
  fee_delivery_wrong: () => text("fee_delivery_wrong"),
  fee1h_wrong: () => text("fee1h_wrong"),
  error_items_has_1_hour_delivery: () => text("error_items_has_1_hour_delivery"),
};

/**
 * Looks at own keys only, so that a name such as toString doesn't pass for one.
 */
export const isInstantError = (key: string) => Object.hasOwn(texts, key);

/**
 * An unknown key gets the general loading error instead of throwing.
 */
export const instantError = (key: string) =>
  isInstantError(key) ? texts[key]() : text("load_error_message");

const information = () => read(ECMTimeProvider).hourDeliveryInf.data;
