import { oncePerRun } from "../read";

/** How the store was chosen, for the registration's event: 1 by location, 2 without one, 0 not yet. */
export const storeSelection = oncePerRun(() => ({ source: 0 }));
