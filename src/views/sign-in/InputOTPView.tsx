import { observer } from "mobx-react-lite";
import { useState } from "react";
import { text, textFormat } from "~/locale/AppTranslations";
import { resendCode } from "~/provider/sign-in/resendCode";
import { verifyCode } from "~/provider/sign-in/verifyCode";
import { AppBar } from "~/ui/AppBar";
import { LinkButton } from "~/ui/button/LinkButton";
import { errorDialog } from "~/ui/dialog/messageDialogs";
import { Form } from "~/ui/form/Form";
import { CodeController } from "~/ui/pin_code/CodeController";
import { CodeField } from "~/ui/pin_code/CodeField";
import { useSecondsLeft } from "~/ui/useSecondsLeft";
import styles from "./InputOTPView.module.css";
import { lockedDialog } from "./lockedDialog";
import { RegisterHere } from "./RegisterHere";

/** Milliseconds after which a code is too late, and another one may be asked for. */
const VALIDITY = 120_000;
const PATIENCE = 60_000;

export interface OTPProps {
  phoneNumber: string;
  /** Names the code that was just sent. */
  otpRefText: string;
  /** Of an account that there is already. */
  username?: string;
  /** The account was opened at the till. */
  posAccount?: boolean;
  /** The code signs an existing member in. */
  loginOTP?: boolean;
  /** The account slept for a year. */
  accountOver365?: boolean;
}

/** Takes the code that was sent to the phone. */
export const InputOTPView = observer(function InputOTPView(props: OTPProps) {
  const { phoneNumber, posAccount, loginOTP } = props;
  const [code] = useState(() => new CodeController());
  const [sent, setSent] = useState(() => ({ reference: props.otpRefText, at: Date.now() }));
  const [refusal, setRefusal] = useState("");
  const [isLocked, setLocked] = useState(false);
  const title = text(loginOTP ? "input_otp_login_title" : "input_otp_title");
  const error = isLocked ? text("temporarily_locked") : code.text === "" ? refusal : undefined;

  const startAgain = (refusal = "") => {
    code.clear();
    setRefusal(refusal);
  };
  const signIn = async () => {
    if (Date.now() >= sent.at + VALIDITY) {
      startAgain();
      return errorDialog({ title: text("otp_timeout"), message: text("otp_timeout_content") });
    }
    const refused = await verifyCode(props, code.text);
    if (!refused?.isLocked) return startAgain(refused && text(refused.errorMsg));
    startAgain();
    setLocked(!posAccount);
    lockedDialog(refused, posAccount ? 300 : 200);
  };
  const resend = async () => {
    const answer = await resendCode(phoneNumber);
    if (answer?.isLocked) setLocked(true);
    else if (answer) {
      setSent({ reference: answer.otpRefText ?? "", at: Date.now() });
      setLocked(false);
      startAgain();
    }
  };

  return (
    <>
      <AppBar title={text("input_otp_screen_name")} />
      <Form button={text("sign_in")} isReady={code.text.length === 6 && !isLocked} onSubmit={signIn}>
        <p className={styles.title}>
          {title} <b>{`${phoneNumber.slice(0, 2)}*****${phoneNumber.slice(-3)}`}</b>{" "}
          {sent.reference && textFormat("otp_reference", [sent.reference])}
        </p>
        <CodeField controller={code} label={title} oneTimeCode error={error} />
        <Resend due={isLocked ? 0 : sent.at + PATIENCE} onPress={resend} />
        {loginOTP ? <RegisterHere {...props} /> : <p className={styles.guide}>{text("register_guide")}</p>}
      </Form>
    </>
  );
});

/** Counts down until another code may be asked for. */
const Resend = observer(function Resend({ due, onPress }: { due: number; onPress: () => void }) {
  const seconds = useSecondsLeft(due);
  return (
    <p className={styles.resend}>
      {text("input_otp_get_code_grey")}{" "}
      {seconds > 0 ? (
        <b>{`${text("input_otp_get_code_black")} ${seconds}s`}</b>
      ) : (
        <LinkButton onPress={onPress}>{text("get_new_code")}</LinkButton>
      )}
    </p>
  );
});
