/*
 * Takes the PIN of the account named by `username` and passes it to signInWithPin, whose answer is
 * a refusal or nothing. A refusal empties the field and shows either a message beneath it or the
 * locked dialog. The same props go on to RegisterHere, which picks its dialog from them.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { text } from "~/locale/AppTranslations";
import { signInWithPin } from "~/provider/sign-in/signInWithPin";
import { AppBar } from "~/ui/AppBar";
import { LinkButton } from "~/ui/button/LinkButton";
import { errorDialog } from "~/ui/dialog/messageDialogs";
import { useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import { CodeController } from "~/ui/pin_code/CodeController";
import { lockedDialog } from "./lockedDialog";
import { PinForm } from "./PinForm";
import { RegisterHere } from "./RegisterHere";

export interface InputPinProps {
  username?: string;
  /** From the phone sign-in; the e-mail sign-in gives an address instead. */
  phoneNumber?: string;
  email?: string;
  /** The account wasn't used for over a year. */
  accountOver365?: boolean;
}

/** Signs an existing member in with its PIN. */
export const InputPinView = observer(function InputPinView(props: InputPinProps) {
  const { username } = props;
  const [code] = useState(() => new CodeController());
  const [refusal, setRefusal] = useState("");
  const close = useClose();

  const signIn = async () => {
    // Without a username no request goes out, and the typed PIN stays in the field.
    if (!username) return errorDialog({ message: text("some_thing_wrong") });
    const refused = await signInWithPin(username, code.text);
    if (!refused) return;
    // PinForm shows its error only while the code is empty, so without this clearing the refusal
    // would stay hidden behind the six typed digits.
    code.clear();
    // A lock is told by the dialog alone, so any earlier message under the field is blanked.
    setRefusal(refused.isLocked ? "" : text(refused.errorMsg));
    if (refused.isLocked) lockedDialog(refused, 300, close);
  };

  return (
    <>
      <AppBar title={text("sign_in_screen_name")} />
      <PinForm
        guide={text("sign_in_title")}
        code={code}
        error={refusal}
        canShowPin={false}
        button={text("sign_in")}
        onSubmit={signIn}
      >
        <LinkButton onPress={() => navigator.push("/recovery_account", { username })}>
          {text("sign_in_forgot_pin")}
        </LinkButton>
        <RegisterHere {...props} />
      </PinForm>
    </>
  );
});
