import { X } from "lucide-react";
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import styles from "./ButtonClose.module.css";

/** A white disc with a cross, for what lies over a picture. */
export const ButtonClose = observer(function ButtonClose({ onPress }: { onPress: () => void }) {
  return (
    <button type="button" className={styles.button} aria-label={text("close")} onClick={onPress}>
      <X size={20} />
    </button>
  );
});
