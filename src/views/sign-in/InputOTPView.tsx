import { MissingPage } from "../MissingPage";

interface Props {
  phoneNumber: string;
  /** Names the code that was just sent. */
  otpRefText: string;
  /** Of an account that there is already. */
  username?: string;
  email?: string;
  /** The account was opened at the till. */
  posAccount: boolean;
  /** The code signs an existing member in. */
  loginOTP: boolean;
  /** The account slept for a year. */
  accountOver365: boolean;
}

/** Takes the code that was sent to the phone. */
export function InputOTPView(_: Props) {
  return <MissingPage name="/register_by_otp" />;
}
