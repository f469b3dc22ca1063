import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import styles from "./EmptyListIcon.module.css";

/** The small form of `EmptyListUI`, for a part of a page. */
export const EmptyListIcon = observer(function EmptyListIcon({ textKey }: { textKey: string }) {
  return (
    <div className={styles.box}>
      <img src="/assets/images/ui/list-empty.svg" width={48} height={48} alt="" />
      <p>{text(textKey)}</p>
    </div>
  );
});
