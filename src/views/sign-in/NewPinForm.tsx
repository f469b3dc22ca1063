import { observer } from "mobx-react-lite";
import { type ReactNode, useState } from "react";
import { isConsecutiveOrRepeating } from "~/core/utility";
import { text } from "~/locale/AppTranslations";
import { navigator } from "~/ui/navigator/Navigator";
import { CodeController } from "~/ui/pin_code/CodeController";
import { PinForm } from "./PinForm";
import type { Repetition } from "./SetupConfirmPINView";

interface Props {
  guide: string;
  /** What the page that asks for the PIN again needs besides it. */
  repetition?: object;
  /** Stands between the PIN and the button. */
  children?: ReactNode;
  /** What else the button waits for, once the PIN is complete. */
  isReady?: boolean;
  /** The one that it must not be. */
  oldPin?: string;
  /** Runs when the member has typed the same PIN again. */
  onRepeated?: (pin: string) => void;
}

/** A member chooses a PIN, and repeats it on the next page. */
export const NewPinForm = observer(function NewPinForm(props: Props) {
  const { guide, repetition, children, isReady, oldPin, onRepeated } = props;
  const [code] = useState(() => new CodeController());
  const [refusalKey, setRefusalKey] = useState<string>();

  const check = (pin: string) => {
    // The reason stays with the emptied field until the next digit.
    if (pin === "") return;
    const refusalKey = pin.length === 6 ? refuse(pin, oldPin) : undefined;
    setRefusalKey(refusalKey);
    if (refusalKey) code.clear();
  };
  const repeat = async () => {
    const pin = code.text;
    const result = await navigator.push("/setup_confirm_pin", { ...repetition, firstPIN: pin });
    const { isClearPin, isConfirmSucess } = (result ?? {}) as Repetition;
    if (isClearPin) {
      code.clear();
      setRefusalKey("retry_pin_over");
    }
    if (isConfirmSucess) onRepeated?.(pin);
  };
  return (
    <PinForm
      guide={guide}
      code={code}
      onChanged={check}
      error={refusalKey && text(refusalKey)}
      button={text("continue")}
      isReady={isReady}
      onSubmit={repeat}
    >
      {children}
    </PinForm>
  );
});

/** The key of why a PIN isn't taken. */
function refuse(pin: string, oldPin: string | undefined): string | undefined {
  if (isConsecutiveOrRepeating(pin)) return "pin_repeating_consecutive";
  return pin === oldPin ? "pin_cannot_be_old_pin" : undefined;
}
