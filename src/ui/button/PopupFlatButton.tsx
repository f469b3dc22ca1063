import { useClose } from "~/ui/navigator/entryContext";
import styles from "./PopupFlatButton.module.css";

interface Props {
  label: string;
  onPress?: () => void;
}

/** A button of a small dialog. It closes the dialog before it does anything else. */
export function PopupFlatButton({ label, onPress }: Props) {
  const close = useClose();
  const press = () => {
    close();
    onPress?.();
  };
  return (
    <button type="button" className={styles.button} onClick={press}>
      {label}
    </button>
  );
}
