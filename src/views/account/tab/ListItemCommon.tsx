/*
 * Draws one pressable settings row: the given icon, the translated title and an arrow. It knows
 * nothing of pages or sign-in, which stay with the caller's onPress.
 */
import { ChevronRight } from "lucide-react";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { text } from "~/locale/AppTranslations";
import styles from "./ListItemCommon.module.css";

interface Props {
  icon: ReactNode;
  titleKey: string;
  /**
   * May return a promise; nothing here waits for it.
   */
  onPress: () => unknown;
}

/** A row of a settings page. */
export const ListItemCommon = observer(function ListItemCommon({ icon, titleKey, onPress }: Props) {
  return (
    <button type="button" className={styles.row} onClick={onPress}>
      {icon}
      <span>{text(titleKey)}</span>
      <ChevronRight size={20} />
    </button>
  );
});
