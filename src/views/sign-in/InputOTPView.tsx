import { observer } from "mobx-react-lite";
import { useState } from "react";
import { text } from "~/locale/AppTranslations";
import { resendCode } from "~/provider/sign-in/resendCode";
import { SentCode } from "~/provider/sign-in/SentCode";
import { verifyCode } from "~/provider/sign-in/verifyCode";
import { AppBar } from "~/ui/AppBar";
import styles from "./InputOTPView.module.css";
import { lockedDialog } from "./lockedDialog";
import { OneTimeCodeForm } from "./OneTimeCodeForm";
import { RegisterHere } from "./RegisterHere";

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
  const [sent] = useState(() => new SentCode(props.otpRefText));

  const signIn = async (code: string) => {
    const refused = await verifyCode(props, code);
    if (!refused?.isLocked) return sent.startAgain(refused && text(refused.errorMsg));
    sent.startAgain();
    sent.setLocked(!posAccount);
    lockedDialog(refused, posAccount ? 300 : 200);
  };
  const resend = async () => {
    const answer = await resendCode(phoneNumber);
    if (answer?.isLocked) sent.setLocked(true);
    else if (answer) sent.replace(answer.otpRefText ?? "");
  };

  return (
    <>
      <AppBar title={text("input_otp_screen_name")} />
      <OneTimeCodeForm
        sent={sent}
        guide={text(loginOTP ? "input_otp_login_title" : "input_otp_title")}
        target={phoneNumber}
        button={text("continue")}
        onSubmit={signIn}
        onResend={resend}
      >
        {loginOTP ? <RegisterHere {...props} /> : <p className={styles.guide}>{text("register_guide")}</p>}
      </OneTimeCodeForm>
    </>
  );
});
