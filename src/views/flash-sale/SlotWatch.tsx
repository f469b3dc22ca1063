import { useEffect, useEffectEvent, useMemo } from "react";
import { type FlashSaleScheme, isLate } from "~/model/flash-sale/FlashSaleScheme";
import { useSecondsLeft } from "~/ui/useSecondsLeft";

/** The back end has a moment to change over, and not all phones ask it at once. In milliseconds. */
const DELAY = 1000;
const SPREAD = 2000;
/** Between two tries. The first pause is the shortest, and none is as long as another phone's. */
const PAUSES = { shortest: 2000, longest: 60_000 };

interface Props {
  slots: FlashSaleScheme[];
  /** Asks for the time slots anew. False where they can't be had, or one is late. */
  onChange: () => Promise<boolean>;
}

/**
 * Tells when the first of the count-downs of some time slots has ended: others run from then on. It does so until they
 * are there, and draws nothing.
 */
export function SlotWatch({ slots, onChange }: Props) {
  const change = useMemo(() => {
    if (slots.some(isLate)) return 0;
    // What was over when it came tells nothing new.
    const ends = slots.map(({ end }) => end).filter(end => end > Date.now());
    return Math.min(...ends) + DELAY + Math.random() * SPREAD;
  }, [slots]);
  const hasChanged = useSecondsLeft(change) === 0;
  const tell = useEffectEvent(onChange);
  useEffect(() => {
    if (!hasChanged) return;
    let timer: ReturnType<typeof setTimeout>;
    let isOver = false;
    const ask = async (pause: number) => {
      if ((await tell()) || isOver) return;
      const next = Math.min(pause * 2, PAUSES.longest);
      timer = setTimeout(() => ask(next), pause * (0.75 + Math.random() / 2));
    };
    void ask(PAUSES.shortest);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [hasChanged]);
  return null;
}
