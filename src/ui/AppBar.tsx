import { ArrowLeft } from "lucide-react";
import { observer } from "mobx-react-lite";
import { type ReactNode, use, useState } from "react";
import { text } from "~/locale/AppTranslations";
import styles from "./AppBar.module.css";
import { EntryContext } from "./navigator/entryContext";
import { navigator } from "./navigator/Navigator";
import { PageTitle } from "./PageTitle";

interface Props {
  title: string;
  /** False for a page that must not be left by an arrow. */
  back?: boolean;
  /** What the arrow does where that is something else than going back. */
  onBack?: () => void;
  /** Buttons at the end of the bar. */
  actions?: ReactNode;
  /** What takes the title's place. */
  children?: ReactNode;
  /** Another colour than the app's. */
  colour?: string;
}

/** The bar on top of a page. Its arrow shows where there is a page to go back to. */
export const AppBar = observer(function AppBar(props: Props) {
  const { title, back = true, onBack = () => navigator.back(), actions, children, colour } = props;
  const entry = use(EntryContext);
  const [hasPageBelow] = useState(() => entry !== undefined && navigator.stack.indexOf(entry) > 0);
  return (
    <header className={children ? styles.wide : styles.bar} style={{ background: colour }}>
      <div className={styles.start}>
        {back && hasPageBelow && (
          <button type="button" className={styles.back} aria-label={text("go_back")} onClick={onBack}>
            <ArrowLeft />
          </button>
        )}
      </div>
      <PageTitle className={children ? undefined : styles.title}>{title}</PageTitle>
      {children}
      <div className={styles.actions}>{actions}</div>
    </header>
  );
});
