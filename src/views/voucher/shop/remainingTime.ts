import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { momentOfEnd } from "~/model/voucher/voucherFacts";

const DAY = 86_400;

const UNITS = [
  ["year", 365 * DAY],
  ["month", 30 * DAY],
  ["day", DAY],
  ["hour", 3600],
  ["minute", 60],
] as const;

/** How long something can still be used, in the largest unit that fits; nothing where its end is no date. */
export function remainingTime(endDate: string): string {
  const seconds = (momentOfEnd(endDate) - Date.now()) / 1000;
  if (Number.isNaN(seconds)) return "";
  if (seconds < 0) return text("vc_expired");
  const [unit, length] = UNITS.find(([, length]) => seconds >= length) ?? ["minute", 60];
  const words = new Intl.RelativeTimeFormat(GlobalConfig.languageCode === "en" ? "en" : "vi");
  const count = seconds / length;
  // Less than two days, months or years are one.
  const isOne = length >= DAY && count < 2;
  return text("vc_remainTime") + words.format(isOne ? 1 : Math.max(1, Math.round(count)), unit);
}
