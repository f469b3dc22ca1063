import { ChevronDown } from "lucide-react";
import { observer } from "mobx-react-lite";
import type { ButtonHTMLAttributes, ReactNode } from "react";
import type { FormControl } from "~/form/FormControl";
import { Field, FieldLabel } from "./Field";
import styles from "./Field.module.css";

interface Props extends ButtonHTMLAttributes<HTMLButtonElement> {
  control: FormControl;
  label: string;
  /** Shown while nothing is chosen. */
  hint: string;
  /** What the shopper reads in place of the control's value. */
  shown?: string;
  icon?: ReactNode;
  /** What the shopper should know, below the field. */
  note?: string;
}

/** A field that is not typed in: a tap opens what its value is chosen in. `DropDown` is one with a list of its own. */
export const PickField = observer(function PickField(props: Props) {
  const {
    control,
    label,
    hint,
    shown = control.value,
    icon = <ChevronDown size={20} />,
    note,
    ...button
  } = props;
  return (
    <Field control={control} note={note}>
      {state => (
        <button
          type="button"
          role="combobox"
          aria-label={label}
          aria-haspopup="dialog"
          aria-expanded={false}
          {...button}
          {...state}
          disabled={state.disabled || button.disabled}
          className={styles.frame}
        >
          <FieldLabel control={control}>{label}</FieldLabel>
          <span className={styles.row}>
            <span className={styles.value} data-empty={!shown || undefined}>
              {shown || hint}
            </span>
            {icon}
          </span>
        </button>
      )}
    </Field>
  );
});
