import type { JsonReader } from "~/core/JsonReader";

/** How far an address is from the store, and what the way costs; or that the store doesn't go there. */
export type DistanceFee = Reached | OutOfReach;

type Reached = ReturnType<typeof readDistanceFee>;
export const readDistanceFee = (json: JsonReader) => ({
  isInReach: true as const,
  /** In metres. 1 stands for an address to which the distance doesn't matter. */
  distance: json.int("distance", undefined),
  /** In dong. */
  fee: json.int("fee", 0),
  /** Whether there is no time left on which it could come: then there is nothing to say of the way. */
  notFoundTime2: json.bool("notFoundTime2", false),
});

type OutOfReach = ReturnType<typeof readOutOfReach>;
export const readOutOfReach = (json: JsonReader) => ({
  isInReach: false as const,
  /** In metres, where the back end names it. */
  distance: json.int("distance", undefined),
});
