import { byStoreClocks } from "~/core/storeTime";

const MINUTE = 60_000;

/**
 * The window in which a one-hour delivery arrives, by the way in metres: six minutes a kilometre and twenty to pack.
 * For example "10:40-10:55_31.12.2026", by the stores' clocks.
 */
export function getTimeShippingByDistance(metres: number): string {
  const minutes = Math.round((metres / 1000 / 10) * 60);
  const start = byStoreClocks(Date.now() + (minutes + 20) * MINUTE);
  // Minutes past the hour and hours past the day carry over.
  start.setUTCMinutes(Math.floor((start.getUTCMinutes() + 2) / 5) * 5, 0, 0);
  const [date, end] = new Date(start.getTime() + 15 * MINUTE).toISOString().split("T");
  return `${time(start.toISOString().split("T")[1])}-${time(end)}_${date.split("-").reverse().join(".")}`;
}

const time = (clock: string) => clock.slice(0, 5);
