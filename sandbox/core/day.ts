const DAY = 24 * 60 * 60 * 1000;

/** The date so many days from now, such as "2026-05-01". */
export function day(offset: number): string {
  return new Date(Date.now() + offset * DAY).toISOString().slice(0, 10);
}
