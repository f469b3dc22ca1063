import { Circle, CircleDot } from "lucide-react";
import styles from "./RadioMark.module.css";

/** Tells whether a choice holds. What it stands in tells assistive technology. */
export function RadioMark({ isChosen }: { isChosen: boolean }) {
  return isChosen ? (
    <CircleDot size={20} className={styles.chosen} />
  ) : (
    <Circle size={20} className={styles.mark} />
  );
}
