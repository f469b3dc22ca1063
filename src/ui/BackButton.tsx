import { ArrowLeft } from "lucide-react";
import { observer } from "mobx-react-lite";
import { use, useState } from "react";
import { text } from "~/locale/AppTranslations";
import styles from "./BackButton.module.css";
import { EntryContext } from "./navigator/entryContext";
import { navigator } from "./navigator/Navigator";

interface Props {
  /** What it does where that is something else than going back. */
  onPress?: () => void;
}

/** The arrow at the start of a page's bar. It shows where there is a page to go back to. */
export const BackButton = observer(function BackButton({ onPress = () => navigator.back() }: Props) {
  const entry = use(EntryContext);
  const [hasPageBelow] = useState(() => entry !== undefined && navigator.stack.indexOf(entry) > 0);
  if (!hasPageBelow) return null;
  return (
    <button type="button" className={styles.back} data-back aria-label={text("go_back")} onClick={onPress}>
      <ArrowLeft />
    </button>
  );
});
