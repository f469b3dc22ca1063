const HOUR = 60 * 60 * 1000;
const DAY = 24 * HOUR;

/** The chain's clocks, wherever the sandbox runs. */
export const timeZone = "Asia/Ho_Chi_Minh";
const AHEAD = 7 * HOUR;

/** The date so many days from now, such as "2026-05-01". */
export function day(offset: number): string {
  return new Date(Date.now() + AHEAD + offset * DAY).toISOString().slice(0, 10);
}

/** The hour that it is now, from 0 to 23. */
export const hourNow = () => new Date(Date.now() + AHEAD).getUTCHours();
