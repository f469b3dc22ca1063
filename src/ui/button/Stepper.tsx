import { Minus, Plus } from "lucide-react";
import { text } from "~/locale/AppTranslations";
import styles from "./Stepper.module.css";

interface Props {
  value: number;
  onChange: (value: number) => void;
  isLarge?: boolean;
}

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
        <Minus size={18} />
      </button>
      <output>{value}</output>
      <button
        type="button"
        className={styles.step}
        aria-label={text("more")}
        onClick={() => onChange(value + 1)}
      >
        <Plus size={18} />
      </button>
    </div>
  );
}
