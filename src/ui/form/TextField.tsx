import { observer } from "mobx-react-lite";
import type { InputHTMLAttributes } from "react";
import type { FormControl } from "~/form/FormControl";
import { Field, FieldLabel } from "./Field";
import styles from "./Field.module.css";

interface Props
  extends Pick<
    InputHTMLAttributes<HTMLInputElement>,
    "autoCapitalize" | "autoComplete" | "autoFocus" | "inputMode" | "maxLength" | "onKeyDown"
  > {
  control: FormControl;
  label: string;
  /** Shown while nothing is typed. */
  hint?: string;
  /** What the shopper should know, below the field. */
  note?: string;
}

const KINDS = {
  text: {},
  email: { type: "email", autoComplete: "email" },
  phone: { type: "tel", inputMode: "numeric", autoComplete: "tel-national", placeholder: "08xxxxxxxx" },
} as const;

/** A field to type in. What kind of text its control takes decides the keyboard, and what the phone offers to fill in. */
export const TextField = observer(function TextField({ control, label, hint, note, ...input }: Props) {
  return (
    <Field control={control} note={note}>
      {state => (
        <label className={styles.frame}>
          <FieldLabel control={control}>{label}</FieldLabel>
          <span className={styles.row}>
            {control.kind === "phone" && <Country />}
            <input
              className={styles.value}
              placeholder={hint}
              {...KINDS[control.kind]}
              {...input}
              {...state}
              name={control.name}
              value={control.typed}
              onChange={event => control.type(event.target.value)}
            />
          </span>
        </label>
      )}
    </Field>
  );
});

function Country() {
  return (
    <span className={styles.country} aria-hidden>
      <img src="/assets/images/vn_flag.svg" width={24} height={24} alt="" />
    </span>
  );
}
