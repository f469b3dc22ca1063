import { type KeyboardEvent, type MouseEvent, memo, useLayoutEffect, useRef } from "react";
import styles from "./WheelColumn.module.css";

/** The height of a number, as the styles have it. */
const ROW = 40;

/** How far each key turns the wheel. */
const KEYS: Record<string, number | undefined> = {
  ArrowUp: 1,
  ArrowDown: -1,
  PageUp: 10,
  PageDown: -10,
  Home: Number.NEGATIVE_INFINITY,
  End: Number.POSITIVE_INFINITY,
};

interface Props {
  label: string;
  first: number;
  /** When it becomes lower than the number in the middle, the wheel goes back to it. */
  last: number;
  /** The number in the middle. Later on, only the shopper changes it. */
  value: number;
  onTurn: (value: number) => void;
  /** Runs when the wheel stands still. */
  onRest: () => void;
}

/** A wheel of numbers to turn with a finger, with keys, or by a tap on one of them. */
export function WheelColumn({ label, first, last, value, onTurn, onRest }: Props) {
  const frame = useRef<HTMLDivElement>(null);
  const start = useRef((value - first) * ROW);
  useLayoutEffect(() => {
    frame.current?.scrollTo({ top: start.current });
  }, []);

  const turnByKey = (event: KeyboardEvent) => {
    const steps = KEYS[event.key];
    if (steps === undefined) return;
    event.preventDefault();
    const wheel = event.currentTarget;
    const row = Math.round(wheel.scrollTop / ROW) + steps;
    wheel.scrollTo({ top: Math.min(last - first, Math.max(0, row)) * ROW });
  };
  const turnToTapped = ({ clientY, currentTarget }: MouseEvent) => {
    const { top, height } = currentTarget.getBoundingClientRect();
    const rows = Math.round((clientY - top - height / 2) / ROW);
    currentTarget.scrollBy({ top: rows * ROW, behavior: "smooth" });
  };

  return (
    <div
      ref={frame}
      className={styles.wheel}
      role="spinbutton"
      tabIndex={0}
      aria-label={label}
      aria-valuemin={first}
      aria-valuemax={last}
      aria-valuenow={value}
      onScroll={event => onTurn(first + Math.round(event.currentTarget.scrollTop / ROW))}
      onScrollEnd={onRest}
      onKeyDown={turnByKey}
      onClick={turnToTapped}
    >
      <Numbers first={first} last={last} />
    </div>
  );
}

const Numbers = memo(function Numbers({ first, last }: { first: number; last: number }) {
  return Array.from({ length: last - first + 1 }, (_, i) => (
    <div key={first + i} aria-hidden>
      {first + i}
    </div>
  ));
});
