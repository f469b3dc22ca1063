const MINUTE = 60 * 1000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** The chain's clocks, wherever the sandbox runs. */
export const timeZone = "Asia/Ho_Chi_Minh";
const AHEAD = 7 * HOUR;

/** The date so many days from now, such as "2026-05-01". */
export function day(offset: number): string {
  return new Date(Date.now() + AHEAD + offset * DAY).toISOString().slice(0, 10);
}

/** A moment so many minutes ago, such as "2026-05-01 16:08:00". */
export const moment = (minutesAgo = 0): string =>
  new Date(Date.now() + AHEAD - minutesAgo * MINUTE).toISOString().slice(0, 19).replace("T", " ");

/** The hour that it is now, from 0 to 23. */
export const hourNow = () => new Date(Date.now() + AHEAD).getUTCHours();
