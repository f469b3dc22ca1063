import { observer } from "mobx-react-lite";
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
}

/** A field for a text of several lines. */
export const TextArea = observer(function TextArea({ control, label, rows, longest }: Props) {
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
          />
        </label>
      )}
    </Field>
  );
});
