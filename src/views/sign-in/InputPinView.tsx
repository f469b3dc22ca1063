import { observer } from "mobx-react-lite";
import { type FormEvent, useState } from "react";
import { text } from "~/locale/AppTranslations";
import { signInWithPin } from "~/provider/sign-in/signInWithPin";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { errorDialog } from "~/ui/dialog/messageDialogs";
import { useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import { CodeController } from "~/ui/pin_code/CodeController";
import { CodeField } from "~/ui/pin_code/CodeField";
import styles from "./InputPinView.module.css";
import { cannotRegister, continueRegister } from "./registerDialogs";
import form from "./signInForm.module.css";

interface Props {
  username?: string;
  /** From the phone sign-in; the e-mail sign-in gives an address instead. */
  phoneNumber?: string;
  email?: string;
  /** The account wasn't used for over a year. */
  accountOver365: boolean;
}

/** Signs an existing member in with its PIN. */
export const InputPinView = observer(function InputPinView(props: Props) {
  const { username, phoneNumber, email, accountOver365 } = props;
  const [code] = useState(() => new CodeController());
  const [refusal, setRefusal] = useState("");
  /** Counts the refused tries: after each the field is a new one and takes the focus. */
  const [tries, setTries] = useState(0);
  const close = useClose();
  const isComplete = code.text.length === 6;

  const signIn = async () => {
    if (!username) return errorDialog("", text("some_thing_wrong"));
    const refused = await signInWithPin(username, code.text);
    if (!refused) return;
    code.clear();
    const reason = refused.errorMsg || text("some_thing_wrong");
    setRefusal(refused.isLocked ? "" : reason);
    if (!refused.isLocked) return setTries(tries + 1);
    await new Promise(resolve => setTimeout(resolve, 300));
    const title = refused.errorTitle || text("temporarily_locked");
    errorDialog(title, reason, { isHtml: true, onClose: close });
  };
  const submit = (event: FormEvent) => {
    event.preventDefault();
    if (isComplete) void signIn();
  };
  const register = () => {
    if (username && phoneNumber && accountOver365) continueRegister({ username, phoneNumber });
    else if (phoneNumber || email) cannotRegister(username);
  };

  return (
    <>
      <AppBar title={text("sign_in_screen_name")} />
      <form className={form.form} onSubmit={submit}>
        <h2 className={styles.title}>{text("sign_in_title")}</h2>
        <CodeField
          key={tries}
          controller={code}
          label={text("sign_in_title")}
          masked
          className={styles.cells}
        />
        {code.text === "" && refusal && (
          <p className={styles.error} role="alert">
            {refusal}
          </p>
        )}
        <button
          type="button"
          className={form.link}
          onClick={() => navigator.push("/recovery_account", { username })}
        >
          {text("sign_in_forgot_pin")}
        </button>
        <p className={styles.register}>
          {text("sign_in_click_register")}{" "}
          <button type="button" onClick={register}>
            {text("sign_in_register_here")}
          </button>
        </p>
        <PrimaryButton disabled={!isComplete} onPress={signIn}>
          {text("sign_in")}
        </PrimaryButton>
      </form>
    </>
  );
});
