import { useEffect, useEffectEvent, useMemo } from "react";
import type { FlashSaleScheme } from "~/model/flash-sale/FlashSaleScheme";
import { useSecondsLeft } from "~/ui/useSecondsLeft";

/** The back end has a moment to change over, and not all phones ask it at once. In milliseconds. */
const DELAY = 1000;
const SPREAD = 2000;

interface Props {
  slots: FlashSaleScheme[];
  onChange: () => void;
}

/** Tells when the first of the count-downs of some time slots has ended: others run from then on. It draws nothing. */
export function SlotWatch({ slots, onChange }: Props) {
  const change = useMemo(() => {
    // What was over when it came tells nothing new.
    const ends = slots.map(({ end }) => end).filter(end => end > Date.now());
    return Math.min(...ends) + DELAY + Math.random() * SPREAD;
  }, [slots]);
  const hasChanged = useSecondsLeft(change) === 0;
  const tell = useEffectEvent(onChange);
  useEffect(() => {
    if (hasChanged) tell();
  }, [hasChanged]);
  return null;
}
