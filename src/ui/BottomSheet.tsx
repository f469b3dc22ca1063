import { X } from "lucide-react";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { text } from "~/locale/AppTranslations";
import styles from "./BottomSheet.module.css";
import { useClose } from "./navigator/entryContext";

interface Props {
  /** Stands on top, beside a button that closes the sheet. */
  title?: string;
  children: ReactNode;
}

/** The white panel of a sheet, which the navigator opens with the kind "sheet". Its content scrolls when it must. */
export const BottomSheet = observer(function BottomSheet({ title, children }: Props) {
  const close = useClose();
  return (
    <div className={styles.sheet}>
      {title && (
        <header className={styles.head}>
          <h2 className={styles.title}>{title}</h2>
          <button type="button" className={styles.close} aria-label={text("close")} onClick={() => close()}>
            <X />
          </button>
        </header>
      )}
      <div className={styles.content}>{children}</div>
    </div>
  );
});
