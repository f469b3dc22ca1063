import { Minus, Plus } from "lucide-react";
import { useRef, useState } from "react";
import { wait } from "~/core/wait";
import { text } from "~/locale/AppTranslations";
import { whenPainted } from "~/platform/idle";
import styles from "./Stepper.module.css";

interface Props {
  value: number;
  onChange: (value: number) => void;
  isLarge?: boolean;
  /** Whether what stands beside it acts on the count. A phone that is busy may have a tap there waiting already. */
  isAtOnce?: boolean;
}

// Made once, they aren't drawn again with each count.
const minus = <Minus size={18} />;
const plus = <Plus size={18} />;

/** Counts up and down, never below 0. A tap shows at once; what it changes elsewhere comes after that frame. */
export function Stepper({ value, onChange, isLarge, isAtOnce }: Props) {
  const [tapped, setTapped] = useState<number>();
  const taps = useRef(0);
  const shown = tapped ?? value;
  const step = async (next: number) => {
    if (isAtOnce) return onChange(next);
    const tap = ++taps.current;
    setTapped(next);
    await whenPainted();
    // The next tap may wait already.
    await wait(0);
    onChange(next);
    // Whoever counts may not have taken it.
    if (tap === taps.current) setTapped(undefined);
  };
  return (
    <div className={isLarge ? styles.large : styles.stepper}>
      <button
        type="button"
        className={styles.step}
        aria-label={text("less")}
        onClick={() => shown > 0 && step(shown - 1)}
      >
        {minus}
      </button>
      <output>{shown}</output>
      <button type="button" className={styles.step} aria-label={text("more")} onClick={() => step(shown + 1)}>
        {plus}
      </button>
    </div>
  );
}
