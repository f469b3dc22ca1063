import { Circle, CircleDot } from "lucide-react";
import styles from "./SelectButton.module.css";

interface Props {
  label: string;
  onPress: () => void;
  selected: boolean;
}

/** One of several choices. */
export function SelectButton({ label, onPress, selected }: Props) {
  const Icon = selected ? CircleDot : Circle;
  return (
    <button type="button" className={styles.button} aria-pressed={selected} onClick={onPress}>
      <span>{label}</span>
      <Icon size={20} />
    </button>
  );
}
