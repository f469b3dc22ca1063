import { observer } from "mobx-react-lite";
import type { InputHTMLAttributes } from "react";
import type { FormControl } from "~/form/FormControl";
import styles from "./ProfileTextField.module.css";

interface Props extends InputHTMLAttributes<HTMLInputElement> {
  control: FormControl;
  /** Stands in the empty field, and on its frame while there is something in it. */
  label: string;
}

export const ProfileTextField = observer(function ProfileTextField({ control, label, ...input }: Props) {
  return (
    <label className={styles.field}>
      <input {...control.field} {...input} placeholder=" " />
      <span>{label}</span>
    </label>
  );
});
