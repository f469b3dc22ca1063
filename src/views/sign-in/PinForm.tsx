import { observer } from "mobx-react-lite";
import { type ReactNode, useState } from "react";
import { text } from "~/locale/AppTranslations";
import { LinkButton } from "~/ui/button/LinkButton";
import { Form } from "~/ui/form/Form";
import type { CodeController } from "~/ui/pin_code/CodeController";
import { PinCodeView } from "~/ui/pin_code/PinCodeView";

interface Props {
  guide: string;
  code: CodeController;
  onChanged?: (pin: string) => void;
  /** Why the last PIN wasn't taken. It shows until the next one is typed. */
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
  const { guide, code, error, canShowPin = true, button, isReady = true, onSubmit } = props;
  const [showPin, setShowPin] = useState(false);
  return (
    <Form guide={guide} button={button} isReady={isReady && code.text.length === 6} onSubmit={onSubmit}>
      <PinCodeView
        controller={code}
        showPin={showPin}
        error={code.text === "" ? error : undefined}
        onChanged={props.onChanged}
      />
      {canShowPin && (
        <LinkButton keepsFocus onPress={() => setShowPin(!showPin)}>
          {text(showPin ? "hide_pin" : "show_pin")}
        </LinkButton>
      )}
      {props.children}
    </Form>
  );
});
