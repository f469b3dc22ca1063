import { observer } from "mobx-react-lite";
import { type ReactNode, use, useId } from "react";
import type { FormControl } from "~/form/FormControl";
import { text } from "~/locale/AppTranslations";
import { Fault } from "./Fault";
import styles from "./Field.module.css";
import { IsSentContext } from "./Form";

interface Props {
  control: FormControl;
  /** What the shopper should know, below the field. */
  note?: string;
  /** Draws the field itself, with what assistive technology should know of it. */
  children: (state: FieldState) => ReactNode;
}

interface FieldState {
  disabled: boolean;
  "aria-invalid": boolean;
  "aria-required": boolean;
  "aria-describedby": string;
}

/** What all fields have in common: how their control stands, and below them the words about it. */
export const Field = observer(function Field({ control, note, children }: Props) {
  const faultKey = control.faultKey(use(IsSentContext));
  const id = useId();
  return (
    <div>
      {children({
        disabled: control.isFixed,
        "aria-invalid": faultKey !== undefined,
        "aria-required": control.isNeeded,
        "aria-describedby": id,
      })}
      <div id={id} className={styles.words}>
        {note && <p>{note}</p>}
        {faultKey && <Fault>{text(faultKey)}</Fault>}
      </div>
    </div>
  );
});

/** Stands in the field, above its value. A star marks what the form waits for. */
export function FieldLabel({ control, children }: { control: FormControl; children: string }) {
  return (
    <span className={styles.label} data-needed={(control.isNeeded && !control.isFixed) || undefined}>
      {children}
    </span>
  );
}
