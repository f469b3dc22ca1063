import { DeliveryType, type ECMDeliveryProvider } from "~/model/checkout/BookingTimes";

/** What decides how an order can come. */
export interface Situation {
  providers: readonly ECMDeliveryProvider[];
  /** What the store wants to be chosen; see `wishes`. */
  statusAutoSelectDelivery?: number;
  /** Whether the order can come within the hour; nothing while that isn't known. */
  canBeInstant?: boolean;
  /** Whether it holds something that comes in no other way. */
  mustBeInstant: boolean;
  /** Whether the store's own people don't go to the address; nothing while that isn't known. */
  isOutOfRange?: boolean;
}

/** Chooses how an order comes for a shopper who hasn't. Often nothing can be chosen. */
export function chooseDelivery(situation: Situation): ECMDeliveryProvider | undefined {
  const { providers, canBeInstant = false, mustBeInstant, isOutOfRange } = situation;
  const { instant, standard, pickUp } = ways(situation);
  if (providers.length === 1) {
    const [only] = providers;
    return (only.type === DeliveryType.instant ? canBeInstant : !mustBeInstant) ? only : undefined;
  }
  if (mustBeInstant) return canBeInstant ? instant : undefined;

  if (isOutOfRange !== undefined) {
    const possible = [canBeInstant && instant, !isOutOfRange && standard, pickUp].filter(Boolean);
    if (possible.length < 2) return possible[0] || undefined;
  }
  return wishes[situation.statusAutoSelectDelivery ?? 0]?.(situation);
}

/** What each of the store's numbers asks for. */
const wishes: Record<number, ((situation: Situation) => ECMDeliveryProvider | undefined) | undefined> = {
  // The fastest way that there is.
  2(situation) {
    const { instant, standard, pickUp } = ways(situation);
    if (instant && situation.canBeInstant === undefined) return undefined;
    return instant && situation.canBeInstant ? instant : (standard ?? pickUp);
  },
  3: situation => (situation.canBeInstant ? ways(situation).instant : undefined),
  4: situation => (situation.isOutOfRange === false ? ways(situation).standard : undefined),
  5: situation => ways(situation).pickUp,
};

function ways({ providers }: Situation) {
  const first = (wanted: number) => providers.find(({ type }) => type === wanted);
  return {
    instant: first(DeliveryType.instant),
    standard: first(DeliveryType.standard),
    pickUp: first(DeliveryType.pickUp),
  };
}
