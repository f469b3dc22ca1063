import { GlobalConfig } from "~/core/GlobalConfig";

/** How the app writes days, times, and how long something still takes. */

/** A day: 31/12/2026. One of the back end counts as it is written, wherever the phone is. */
export function formatDate(date: Date | string): string {
  return asDate(date).toLocaleDateString("en-GB");
}

/** A day of the back end; nothing where that is none. */
export function dayOf(date: string): string {
  return Number.isNaN(Date.parse(date)) ? "" : formatDate(date);
}

/** A time of the day: 16:00. */
export function formatTime(date: Date | string): string {
  return asDate(date).toLocaleTimeString("en-GB", { hour: "2-digit", minute: "2-digit" });
}

/** A moment: 16:00 31/12/2026. */
export function formatDateTime(date: Date | string): string {
  return `${formatTime(date)} ${formatDate(date)}`;
}

/** When a fast delivery comes: "10:40-10:55_31.12.2026" is 10:40-10:55 - 31/12/2026. */
export function formatWindow(window: string, between = " - "): string {
  return window.replaceAll("_", between).replaceAll(".", "/");
}

/** A moment of the back end; nothing where that is none. */
export function momentOf(date: string): string {
  return Number.isNaN(Date.parse(date)) ? "" : formatDateTime(date);
}

/** A day without a time would otherwise begin in London, and one with the stores' zone be another one elsewhere. */
function asDate(date: Date | string): Date {
  if (typeof date !== "string") return date;
  return new Date(/^\d{4}-\d{2}-\d{2}$/.test(date) ? `${date}T00:00` : date.replace("+07:00", ""));
}

const DAYS = {
  vi: ["Thứ 2", "Thứ 3", "Thứ 4", "Thứ 5", "Thứ 6", "Thứ 7", "Chủ nhật"],
  en: ["Monday", "Tuesday", "Wednesday", "Thursday", "Friday", "Saturday", "Sunday"],
};

/** The name of a weekday, 1 (Monday) to 7 (Sunday). */
export function getDayOfWeek(weekday: number, language: string): string {
  return DAYS[language === "vi" ? "vi" : "en"][weekday - 1] ?? "";
}

const UNITS = {
  vi: { day: "ngày", hour: "giờ", minute: "phút", second: "giây" },
  en: { day: "day", hour: "hour", minute: "minute", second: "second" },
};

/** How long it is until an instant (in seconds since 1970), in the largest unit that fits. */
export function timeLeft(instant: number): string {
  const seconds = instant - Date.now() / 1000;
  const counts = { day: seconds / 86_400, hour: seconds / 3600, minute: seconds / 60 };
  const [unit, count] = (Object.entries(counts) as [keyof typeof counts, number][]).find(
    ([, count]) => count >= 1,
  ) ?? ["second" as const, Math.max(1, Math.round(seconds))];
  const whole = Math.trunc(count);
  if (GlobalConfig.languageCode === "vi") return `Còn ${whole} ${UNITS.vi[unit]}`;
  return `${whole} ${UNITS.en[unit]}${whole > 1 ? "s" : ""} left`;
}
