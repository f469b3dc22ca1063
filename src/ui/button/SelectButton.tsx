/*
 * Draws a choice whose state the caller holds: `selected` drives both the mark and `aria-pressed`,
 * and a press changes nothing here.
 */
import { RadioMark } from "../RadioMark";
import styles from "./SelectButton.module.css";

interface Props {
  label: string;
  onPress: () => void;
  selected: boolean;
}

/** One of several choices. */
export function SelectButton({ label, onPress, selected }: Props) {
  return (
    <button type="button" className={styles.button} aria-pressed={selected} onClick={onPress}>
      <span>{label}</span>
      <RadioMark isChosen={selected} />
    </button>
  );
}
