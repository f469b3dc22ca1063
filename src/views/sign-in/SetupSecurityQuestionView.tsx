import type { SignInToken } from "~/model/sign-in/signInAnswers";
import { MissingPage } from "../MissingPage";

interface Props {
  phoneNumber: string;
  setupPINCode: string;
  checkedZuTC: boolean;
  checkedConsent: boolean;
  posAccount: boolean;
  /** The sign-in of an account that was opened at the till. */
  dataToken?: SignInToken;
}

/** The last page of the registration: the question, the account, the profile. */
export function SetupSecurityQuestionView(_: Props) {
  return <MissingPage name="/setup_security_question" />;
}
