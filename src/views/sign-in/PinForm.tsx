import { observer } from "mobx-react-lite";
import { type FormEvent, type MouseEvent, type ReactNode, useState } from "react";
import { text } from "~/locale/AppTranslations";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import type { CodeController } from "~/ui/pin_code/CodeController";
import { PinCodeView } from "~/ui/pin_code/PinCodeView";
import form from "./signInForm.module.css";

interface Props {
  guide: string;
  code: CodeController;
  onChanged?: (pin: string) => void;
  /** Why the last PIN wasn't taken. */
  error?: string;
  /** Whether the member may read the digits. */
  canShowPin?: boolean;
  /** Stands between the PIN and the button. */
  children?: ReactNode;
  button: string;
  /** What else the button waits for, once the PIN is complete. */
  isReady?: boolean;
  onSubmit: () => void;
}

/** Asks for a PIN. Its six digits alone send nothing; the button does. */
export const PinForm = observer(function PinForm(props: Props) {
  const { code, error, canShowPin = true, isReady = true, onSubmit } = props;
  const [showPin, setShowPin] = useState(false);
  const submit = (event: FormEvent) => {
    event.preventDefault();
    onSubmit();
  };
  return (
    <form className={form.form} onSubmit={submit}>
      <h2 className={form.guide}>{props.guide}</h2>
      <PinCodeView controller={code} showPin={showPin} onChanged={props.onChanged} />
      {error && (
        <p className={form.refusal} role="alert">
          {error}
        </p>
      )}
      {canShowPin && (
        <button
          type="button"
          className={form.link}
          onMouseDown={keepFocus}
          onClick={() => setShowPin(!showPin)}
        >
          {text(showPin ? "hide_pin" : "show_pin")}
        </button>
      )}
      {props.children}
      <PrimaryButton disabled={!isReady || code.text.length < 6}>{props.button}</PrimaryButton>
    </form>
  );
});

/** The keyboard stays open for the digits that are still to come. */
function keepFocus(event: MouseEvent): void {
  event.preventDefault();
}
