import { Check, ChevronDown } from "lucide-react";
import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useId, useRef, useState } from "react";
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

/** One of several values: a tap opens the list below, in which the chosen one is marked. */
export const DropDown = observer(function DropDown(props: Props) {
  const { label, choices, value, onChange, hint, disabled, look = "line" } = props;
  const [isOpen, setOpen] = useState(false);
  const box = useRef<HTMLDivElement>(null);
  const button = useRef<HTMLButtonElement>(null);
  const list = useId();
  const chosen = choices.find(choice => choice.value === value);

  useEffect(() => {
    if (!isOpen) return;
    const close = (event: Event) => {
      const isBeside = !box.current?.contains(event.target as Node);
      if (isBeside || (event as KeyboardEvent).key === "Escape") setOpen(false);
    };
    const ways = ["pointerdown", "focusin", "keydown"];
    for (const way of ways) addEventListener(way, close);
    return () => {
      for (const way of ways) removeEventListener(way, close);
    };
  }, [isOpen]);

  const choose = (next: string) => {
    setOpen(false);
    button.current?.focus({ preventScroll: true });
    onChange(next);
  };
  return (
    <div ref={box} className={`${styles.box} ${styles[look]}`}>
      <button
        ref={button}
        type="button"
        role="combobox"
        aria-label={label}
        aria-expanded={isOpen}
        aria-controls={list}
        className={styles.button}
        disabled={disabled}
        onClick={() => setOpen(!isOpen)}
      >
        <span data-empty={!chosen || undefined}>{chosen?.label ?? hint}</span>
        <ChevronDown size={20} />
      </button>
      {isOpen && (
        <div id={list} role="listbox" aria-label={label} className={styles.list}>
          {choices.map(choice => (
            <Row key={choice.value} {...choice} selected={choice === chosen} onPress={choose} />
          ))}
        </div>
      )}
    </div>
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
