import { observer } from "mobx-react-lite";
import { EntryView } from "./EntryView";
import { navigator } from "./Navigator";

/** Draws the stack. What an opaque page covers is kept, but neither drawn nor focused. */
export const NavigatorView = observer(function NavigatorView() {
  const { entries, stack, cover } = navigator;
  const top = stack.at(-1);
  return entries.map((entry, i) => (
    <EntryView key={entry.id} entry={entry} isTop={entry === top} isHidden={i < cover || entry.wasCovered} />
  ));
});
