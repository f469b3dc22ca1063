const STEP = 1000;

/** The key of why so many points can't be exchanged; nothing where they can, or there are none yet. */
export function faultOf(points: number, balance: number, minimum: number): string | undefined {
  if (points > balance) return "balance_isnot_enough";
  if (points > 0 && points < minimum) return "minimum_point_multiple_alert";
  return points % STEP === 0 ? undefined : "point_should_multiple_1000";
}

/** The most that can be exchanged at once. */
export const allOf = (balance: number) => Math.floor(balance / STEP) * STEP;

/** What somebody may want who has typed a few digits. */
export function suggestionsFor(typed: number, balance: number): number[] {
  const amounts = [typed * 1000, typed * 10_000, typed * 100_000];
  return amounts.filter((amount, i) => amount > 0 && amount <= balance && (i > 0 || amount >= 10_000));
}
