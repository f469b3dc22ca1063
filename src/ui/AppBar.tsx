import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { textOn } from "~/core/utility";
import styles from "./AppBar.module.css";
import { BackButton } from "./BackButton";
import { PageTitle } from "./PageTitle";

interface Props {
  title: string;
  /** False for a page that must not be left by an arrow. */
  back?: boolean;
  /** What the arrow does where that is something else than going back. */
  onBack?: () => void;
  /** What stands in the arrow's place. */
  start?: ReactNode;
  /** Buttons at the end of the bar. */
  actions?: ReactNode;
  /** What takes the title's place. */
  children?: ReactNode;
  /** Another colour than the app's. */
  colour?: string;
}

/** The bar on top of a page. Its arrow shows where there is a page to go back to. */
export const AppBar = observer(function AppBar(props: Props) {
  const { title, back = true, onBack, actions, children, colour } = props;
  const { start = back && <BackButton onPress={onBack} /> } = props;
  return (
    <header
      className={children ? styles.wide : styles.bar}
      style={{ background: colour, color: textOn(colour) }}
    >
      <div className={styles.start}>{start}</div>
      <PageTitle className={children ? undefined : styles.title}>{title}</PageTitle>
      {children}
      <div className={styles.actions}>{actions}</div>
    </header>
  );
});
