import type { SignInToken } from "~/model/sign-in/signInAnswers";
import { MissingPage } from "../MissingPage";

interface Props {
  phoneNumber: string;
  posAccount: boolean;
  /** The sign-in of an account that was opened at the till. */
  dataToken?: SignInToken;
}

/** A new member chooses a PIN and accepts the terms. */
export function SetupPINView(_: Props) {
  return <MissingPage name="/setup_pin" />;
}
