const MINUTE = 60_000;

/**
 * The window in which a one-hour delivery arrives, by the way in metres: six minutes a kilometre and twenty to pack.
 * For example "10:40-10:55_31.12.2026".
 */
export function getTimeShippingByDistance(metres: number): string {
  const minutes = Math.round((metres / 1000 / 10) * 60);
  const arrival = new Date(Date.now() + (minutes + 20) * MINUTE);
  // Minutes past the hour and hours past the day carry over.
  const start = new Date(arrival);
  start.setMinutes(Math.floor((arrival.getMinutes() + 2) / 5) * 5, 0, 0);
  const end = new Date(start.getTime() + 15 * MINUTE);
  const date = [end.getDate(), end.getMonth() + 1, end.getFullYear()].map(twoDigits).join(".");
  return `${time(start)}-${time(end)}_${date}`;
}

const twoDigits = (number: number) => `${number}`.padStart(2, "0");
const time = (date: Date) => `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;
