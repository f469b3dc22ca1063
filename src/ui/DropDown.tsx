import { Check, ChevronDown } from "lucide-react";
import { observer } from "mobx-react-lite";
import { type ReactNode, useId, useRef, useState } from "react";
import styles from "./DropDown.module.css";

export interface Choice {
  value: string;
  label: string;
  /** Stands below the label in the open list. */
  description?: string;
}

interface Props {
  /** What assistive technology calls it. */
  label: string;
  choices: Choice[];
  value: string | undefined;
  onChange: (value: string) => void;
  /** Shown while nothing is chosen. */
  hint: string;
  disabled?: boolean;
  /** A line below it, or a frame around it. */
  look?: "line" | "frame";
}

/** One of several values: a tap opens the list of them, in which the chosen one is marked. */
export const DropDown = observer(function DropDown(props: Props) {
  const { label, choices, value, onChange, hint, disabled, look = "line" } = props;
  const [isOpen, setOpen] = useState(false);
  const list = useRef<HTMLDivElement>(null);
  const id = useId();
  const chosen = choices.find(choice => choice.value === value);
  const choose = (next: string) => {
    list.current?.hidePopover();
    onChange(next);
  };
  return (
    <>
      <button
        type="button"
        role="combobox"
        aria-label={label}
        aria-expanded={isOpen}
        aria-controls={id}
        popoverTarget={id}
        className={`${styles.button} ${styles[look]}`}
        disabled={disabled || choices.length === 0}
      >
        <span data-empty={!chosen || undefined}>{chosen?.label ?? hint}</span>
        <ChevronDown size={20} />
      </button>
      <div
        ref={list}
        id={id}
        popover="auto"
        role="listbox"
        aria-label={hint}
        className={styles.list}
        onToggle={({ newState }) => setOpen(newState === "open")}
      >
        {choices.map(choice => (
          <Row key={choice.value} {...choice} selected={choice === chosen} onPress={choose} />
        ))}
      </div>
    </>
  );
});

function Row(props: Choice & { selected: boolean; onPress: (value: string) => void }): ReactNode {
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
