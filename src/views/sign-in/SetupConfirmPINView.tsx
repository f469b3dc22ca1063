import { observer } from "mobx-react-lite";
import { useState } from "react";
import { wait } from "~/core/wait";
import { text } from "~/locale/AppTranslations";
import { resetPin, returnToSignIn } from "~/provider/sign-in/resetPin";
import { AppBar } from "~/ui/AppBar";
import { successDialog } from "~/ui/dialog/messageDialogs";
import { useClose } from "~/ui/navigator/entryContext";
import { CodeController } from "~/ui/pin_code/CodeController";
import { PinForm } from "./PinForm";

/** What the page closes with. The back button closes it without any. */
export interface Repetition {
  isConfirmSucess?: true;
  /** The PIN was mistyped too often, and is chosen anew. */
  isClearPin?: true;
}

const TRIES = 3;

export interface ConfirmPINProps {
  firstPIN: string;
  /** That of the page before, where the member has had a PIN. */
  title?: string;
  /** Sets a forgotten PIN anew. */
  isResetPIN?: boolean;
  pinResetRequestCode?: string;
  username?: string;
}

/** The chosen PIN is typed a second time. */
export const SetupConfirmPINView = observer(function SetupConfirmPINView(props: ConfirmPINProps) {
  const { firstPIN, isResetPIN = false, pinResetRequestCode = "", username } = props;
  const { title = text(isResetPIN ? "reset_pin" : "setup_pin") } = props;
  const [code] = useState(() => new CodeController());
  const [triesLeft, setTriesLeft] = useState(TRIES);
  const [isReset, setReset] = useState(false);
  const close = useClose();
  const finish = (result: Repetition) => close(result);

  const submit = () => {
    if (code.text === firstPIN) {
      setTriesLeft(TRIES);
      if (isResetPIN) void reset();
      else finish({ isConfirmSucess: true });
      return;
    }
    code.clear();
    if (triesLeft === 1) finish({ isClearPin: true });
    else setTriesLeft(triesLeft - 1);
  };
  const reset = async () => {
    if (!(await resetPin({ pin: firstPIN, code: pinResetRequestCode, username }))) return;
    setReset(true);
    await wait(200);
    successDialog({
      title: text("reset_pin_successfully"),
      message: text("reset_pin_successfully_content"),
      button: text("go_to_sign_in"),
      onClose: returnToSignIn,
    });
  };
  const mismatch = [undefined, text("retry_pin_attempt_1"), text("retry_pin_attempt_2")][triesLeft];
  return (
    <>
      <AppBar title={title} />
      <PinForm
        guide={text("please_re_enter_pin")}
        code={code}
        error={mismatch}
        button={text("continue")}
        isReady={!isReset}
        onSubmit={submit}
      />
    </>
  );
});
