import { MissingPage } from "../MissingPage";

interface Props {
  firstPIN: string;
  /** Sets a forgotten PIN anew. */
  isResetPIN: boolean;
  pinResetRequestCode: string;
  username?: string;
}

/** The chosen PIN is typed a second time. */
export function SetupConfirmPINView(_: Props) {
  return <MissingPage name="/setup_confirm_pin" />;
}
