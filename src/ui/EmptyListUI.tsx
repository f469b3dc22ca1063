import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { text } from "~/locale/AppTranslations";
import styles from "./EmptyListUI.module.css";

interface Props {
  /** A picture among the app's own. */
  image?: string;
  titleKey: string;
  descriptionKey?: string;
  /** Stands in for the description where the words aren't the app's own. */
  children?: ReactNode;
  /** A `PrimaryButton` with a way on. */
  button?: ReactNode;
}

/** Stands in for what there is nothing of yet, or what can't be had here. */
export const EmptyListUI = observer(function EmptyListUI(props: Props) {
  const { image = "ui/list-empty", titleKey, descriptionKey, children, button } = props;
  return (
    <div className={styles.box}>
      <img src={`/assets/images/${image}.svg`} width={112} height={112} alt="" />
      <h2 className={styles.title}>{text(titleKey)}</h2>
      {descriptionKey && <p className={styles.description}>{text(descriptionKey)}</p>}
      {children && <div className={styles.description}>{children}</div>}
      {button && <div className={styles.button}>{button}</div>}
    </div>
  );
});
