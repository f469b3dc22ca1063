import { observer } from "mobx-react-lite";
import type { KeyboardEvent } from "react";
import type { FormControl } from "~/form/FormControl";
import { Field, FieldLabel } from "./Field";
import styles from "./Field.module.css";

interface Props {
  control: FormControl;
  label: string;
  /** How many lines are in sight. */
  rows: number;
  /** How many characters it takes. */
  longest?: number;
  /** Whether the keyboard's last key closes it. In other fields it begins a new line. */
  hasDone?: boolean;
}

/** A field for a text of several lines. */
export const TextArea = observer(function TextArea({ control, label, rows, longest, hasDone }: Props) {
  const finish = (event: KeyboardEvent<HTMLTextAreaElement>) => {
    if (event.key !== "Enter") return;
    event.preventDefault();
    event.currentTarget.blur();
  };
  const count = longest === undefined ? undefined : `${control.typed.length}/${longest}`;
  return (
    <Field control={control} note={count}>
      {state => (
        <label className={styles.frame}>
          <FieldLabel control={control}>{label}</FieldLabel>
          <textarea
            className={styles.text}
            rows={rows}
            maxLength={longest}
            {...state}
            name={control.name}
            value={control.typed}
            onChange={event => control.type(event.target.value)}
            {...(hasDone && { enterKeyHint: "done", onKeyDown: finish })}
          />
        </label>
      )}
    </Field>
  );
});
