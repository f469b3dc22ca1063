import { Minus, Plus } from "lucide-react";
import { text } from "~/locale/AppTranslations";
import styles from "./Stepper.module.css";

interface Props {
  value: number;
  onChange: (value: number) => void;
  isLarge?: boolean;
}

// Made once, they aren't drawn again with each count.
const minus = <Minus size={18} />;
const plus = <Plus size={18} />;

/** Counts up and down, never below 0. */
export function Stepper({ value, onChange, isLarge }: Props) {
  return (
    <div className={isLarge ? styles.large : styles.stepper}>
      <button
        type="button"
        className={styles.step}
        aria-label={text("less")}
        onClick={() => value > 0 && onChange(value - 1)}
      >
        {minus}
      </button>
      <output>{value}</output>
      <button
        type="button"
        className={styles.step}
        aria-label={text("more")}
        onClick={() => onChange(value + 1)}
      >
        {plus}
      </button>
    </div>
  );
}
