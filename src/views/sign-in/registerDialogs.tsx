import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { wakeUpAccount } from "~/provider/sign-in/wakeUpAccount";
import { useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./registerDialogs.module.css";

/** The member has an account already: it can only get a new PIN. */
export function cannotRegister(username: string | undefined): void {
  void navigator.open(
    <Question
      titleKey="sign_in_cannot_register"
      messageKey="sign_in_cannot_register_subtitle"
      closeKey="sign_in_close"
      confirmKey="sign_in_recover_pin"
      onConfirm={() => void navigator.push("/recovery_account", { username })}
    />,
    { label: text("sign_in_cannot_register") },
  );
}

/** The member has an account of the till: the code that was just sent leads to its first PIN. */
export function createFirstPin(): void {
  void navigator.open(
    <Question
      titleKey="sign_in_first_pin"
      messageKey="sign_in_first_pin_subtitle"
      confirmKey="sign_in_enter_code"
      onConfirm={close => close()}
    />,
    { label: text("sign_in_first_pin") },
  );
}

/** No account has the e-mail address. With a phone number there will be one. */
export function emailNotRegistered(): void {
  void navigator.open(
    <Question
      messageKey="email_not_registered"
      closeKey="close"
      confirmKey="register"
      onConfirm={() => void navigator.push("/sign_in")}
    />,
    { label: text("email_not_registered") },
  );
}

/** The account slept for a year: a code wakes it up. A refusal is shown over the question, which stays. */
export function continueRegister(member: { username: string; phoneNumber: string }): void {
  const wakeUp = async (close: () => void) => {
    const otpRefText = await wakeUpAccount(member.username);
    if (!otpRefText) return;
    close();
    void navigator.push("/register_by_otp", { ...member, otpRefText, accountOver365: true });
  };
  void navigator.open(
    <Question
      titleKey="sign_in_continue_register"
      messageKey="continue_register"
      closeKey="close"
      confirmKey="confirm"
      onConfirm={wakeUp}
    />,
    { label: text("sign_in_continue_register") },
  );
}

/** The profile can wait: the member may fill it in later. */
export function confirmSkip(onConfirm: () => void): void {
  void navigator.open(
    <Question
      titleKey="confirm_skip"
      messageKey="content_confirm_skip"
      closeKey="close"
      confirmKey="confirm"
      onConfirm={onConfirm}
    />,
    { label: text("confirm_skip") },
  );
}

interface Props {
  titleKey?: string;
  messageKey: string;
  closeKey?: string;
  confirmKey: string;
  /** Decides itself whether the dialog closes. */
  onConfirm: (close: () => void) => void;
}

const Question = observer(function Question(props: Props) {
  const close = useClose();
  return (
    <div className={styles.card}>
      {props.titleKey && <h2 className={styles.title}>{text(props.titleKey)}</h2>}
      <p>{text(props.messageKey)}</p>
      <div className={styles.buttons}>
        {props.closeKey && (
          <button type="button" onClick={() => close()}>
            {text(props.closeKey)}
          </button>
        )}
        <button type="button" className={styles.confirm} onClick={() => props.onConfirm(close)}>
          {text(props.confirmKey)}
        </button>
      </div>
    </div>
  );
});
