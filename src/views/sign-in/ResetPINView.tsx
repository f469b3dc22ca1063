import { MissingPage } from "../MissingPage";

interface Props {
  pinResetRequestCode: string;
  username?: string;
}

/** A member who forgot the PIN chooses a new one. */
export function ResetPINView(_: Props) {
  return <MissingPage name="/reset_pin" />;
}
