/*
 * Draws a field and, after it, a native popover with a row for each choice. The control holds the
 * value, and the chosen row is derived from it, so the two can't disagree. The browser opens and
 * closes the popover, and its toggle event sets the open state that the arrow keys and
 * aria-expanded go by.
 */
import { Check } from "lucide-react";
import { observer } from "mobx-react-lite";
import { type KeyboardEvent, useId, useRef, useState } from "react";
import type { FormControl } from "~/form/FormControl";
import { Indicator } from "~/ui/Indicator";
import styles from "./DropDown.module.css";
import { PickField } from "./PickField";

export interface Choice {
  value: string;
  label: string;
  /** Stands below the label in the open list. */
  description?: string;
}

interface Props {
  control: FormControl;
  label: string;
  /** Shown while nothing is chosen. */
  hint: string;
  /** None while they are on their way. */
  choices: Choice[] | undefined;
}

/** One of several values: a tap opens the list of them, in which the chosen one is marked. */
export const DropDown = observer(function DropDown({ control, choices, ...field }: Props) {
  const [isOpen, setOpen] = useState(false);
  const list = useRef<HTMLDivElement>(null);
  const id = useId();
  // Undefined while the choices are on their way, and for a value that none of them has; the field
  // then shows no label.
  const chosen = choices?.find(choice => choice.value === control.value);
  const choose = (value: string) => {
    // Hiding the list while one of its rows has the focus gives the focus back to the field.
    list.current?.hidePopover();
    control.setValue(value);
  };
  const moveFocus = (event: KeyboardEvent) => {
    const step = { ArrowDown: 1, ArrowUp: -1 }[event.key];
    // Other keys have no step, and while the list is closed the arrows keep their usual effect.
    if (!step || !isOpen) return;
    event.preventDefault();
    // The focus doesn't wrap round: of three rows, down from row 2 asks for row 3 and up from row
    // 0 for row -1. Neither exists, so it stays.
    const rows = [...(list.current?.querySelectorAll("button") ?? [])];
    // On the way from the field, the first one comes next.
    rows[rows.findIndex(row => row === document.activeElement) + step]?.focus();
  };
  return (
    <>
      <PickField
        {...field}
        control={control}
        shown={chosen?.label ?? ""}
        icon={choices ? undefined : <Indicator radius={10} />}
        disabled={!choices?.length}
        aria-haspopup="listbox"
        aria-expanded={isOpen}
        aria-controls={id}
        popoverTarget={id}
        onKeyDown={moveFocus}
      />
      <div
        ref={list}
        id={id}
        popover="auto"
        role="listbox"
        aria-label={field.hint}
        className={styles.list}
        onKeyDown={moveFocus}
        onToggle={({ newState }) => setOpen(newState === "open")}
      >
        {choices?.map(choice => (
          <Row key={choice.value} {...choice} selected={choice === chosen} onPress={choose} />
        ))}
      </div>
    </>
  );
});

function Row(props: Choice & { selected: boolean; onPress: (value: string) => void }) {
  const { value, label, description, selected, onPress } = props;
  return (
    <button type="button" role="option" aria-selected={selected} onClick={() => onPress(value)}>
      <span>
        {label}
        {description && <small>{description}</small>}
      </span>
      {selected && <Check size={20} />}
    </button>
  );
}
