import { GlobalConfig } from "~/core/GlobalConfig";
import { momentAtStore } from "~/core/storeTime";
import { text } from "~/locale/AppTranslations";

const UNITS = [
  ["year", 365 * 86_400],
  ["month", 30 * 86_400],
  ["day", 86_400],
  ["hour", 3600],
  ["minute", 60],
] as const;

/** How long something can still be used, in the largest unit that fits; nothing where its end is no date. */
export function remainingTime(endDate: string): string {
  const seconds = (momentAtStore(endDate) - Date.now()) / 1000;
  if (Number.isNaN(seconds)) return "";
  if (seconds < 0) return text("vc_expired");
  const [unit, length] = UNITS.find(([, length]) => seconds >= length) ?? ["minute", 60];
  const words = new Intl.RelativeTimeFormat(GlobalConfig.languageCode === "en" ? "en" : "vi");
  return text("vc_remainTime") + words.format(Math.max(1, Math.round(seconds / length)), unit);
}
