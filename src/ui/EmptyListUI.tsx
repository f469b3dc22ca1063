import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { text } from "~/locale/AppTranslations";
import styles from "./EmptyListUI.module.css";

interface Props {
  titleKey?: string;
  descriptionKey?: string;
  /** A `PrimaryButton` with a way on. */
  button?: ReactNode;
  /** Shows the large picture of a search without a result. */
  isLarge?: boolean;
}

/** Stands in for a list that has nothing to show. */
export const EmptyListUI = observer(function EmptyListUI(props: Props) {
  const { titleKey, descriptionKey, button, isLarge } = props;
  return (
    <div className={styles.box}>
      {isLarge ? (
        <img src="/assets/images/ui/result-empty.svg" width={170} alt="" className={styles.large} />
      ) : (
        <img src="/assets/images/ui/list-empty.svg" width={64} height={64} alt="" />
      )}
      {titleKey && <p className={styles.title}>{text(titleKey)}</p>}
      {descriptionKey && <p className={styles.description}>{text(descriptionKey)}</p>}
      {button && <div className={styles.button}>{button}</div>}
    </div>
  );
});
