/*
 * Draws the button that clears a field; preventing the default of mousedown keeps a press from
 * moving the focus to it.
 */
import { CircleX } from "lucide-react";
import { observer } from "mobx-react-lite";
import type { RefObject } from "react";
import { text } from "~/locale/AppTranslations";

interface Props {
  field: RefObject<HTMLInputElement | null>;
  onPress: () => void;
}

/** Empties a field, which keeps the focus, and the phone its keyboard. */
export const ClearButton = observer(function ClearButton({ field, onPress }: Props) {
  const clear = () => {
    // Comes before onPress, which may take this button out of the page, as it does once an amount
    // is 0.
    field.current?.focus();
    onPress();
  };
  return (
    <button
      type="button"
      aria-label={text("delete")}
      onMouseDown={event => event.preventDefault()}
      onClick={clear}
    >
      <CircleX size={20} />
    </button>
  );
});
