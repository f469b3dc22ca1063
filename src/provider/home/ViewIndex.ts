/** The tabs of the home shell, by their place in the bottom bar. */
export const ViewIndex = { Home: 0, Category: 1, Stall: 2, Notification: 3, Account: 4 };

/** The tabs as the analytics service knows them. */
const NAMES = ["Home", "Category", "Stall", "Notication", "Account"];

export function getName(index: number): string {
  return NAMES[index] ?? `${index}`;
}
