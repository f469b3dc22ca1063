import { observer } from "mobx-react-lite";
import { EntryView } from "./EntryView";
import { navigator } from "./Navigator";
import styles from "./NavigatorView.module.css";

/** Draws the stack. What an opaque page covers is kept, but neither drawn nor focused. */
export const NavigatorView = observer(function NavigatorView() {
  const { entries, stack, cover } = navigator;
  const top = stack.at(-1);
  const isUncovering = entries.some(
    ({ kind, state, wasCovered }) => kind !== "page" && state === "closing" && !wasCovered,
  );
  return (
    <>
      {entries.map((entry, i) => (
        <EntryView
          key={entry.id}
          entry={entry}
          isTop={entry === top}
          isHidden={i < cover || entry.wasCovered}
        />
      ))}
      {/* The second tap of a double one was meant for the dialog or sheet that the first has closed. */}
      {isUncovering && <div className={styles.shield} />}
    </>
  );
});
