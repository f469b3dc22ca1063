/*
 * Splits the seconds left until a moment into two-digit parts and calls back when none are left.
 */
import { useEffect, useEffectEvent } from "react";
import { useSecondsLeft } from "~/ui/useSecondsLeft";
import styles from "./AppCountDownTimer.module.css";

interface Props {
  /** In milliseconds since 1970. */
  end: number;
  onEnd?: () => void;
}

/** Counts the days, hours, minutes and seconds that are left. */
export function AppCountDownTimer({ end, onEnd }: Props) {
  const seconds = useSecondsLeft(end);
  const finish = useEffectEvent(() => onEnd?.());
  const isOver = seconds === 0;
  // Hangs on isOver alone, so neither a render at zero nor a new onEnd calls back again.
  useEffect(() => {
    if (isOver) finish();
  }, [isOver]);
  const days = Math.floor(seconds / 86_400);
  // The remainders keep each part in its range: 90,061 seconds are one day and 1, 1, 1, drawn as
  // 01 01 01 01.
  const parts = [Math.floor(seconds / 3600) % 24, Math.floor(seconds / 60) % 60, seconds % 60];
  return (
    <span className={styles.timer} role="timer">
      {(days > 0 ? [days, ...parts] : parts).map((part, i) => (
        <b key={i}>{`${part}`.padStart(2, "0")}</b>
      ))}
    </span>
  );
}
