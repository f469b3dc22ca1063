import { MissingPage } from "../MissingPage";

interface Props {
  username?: string;
}

/** A member who forgot the PIN proves to be one. */
export function RecoveryAccountView(_: Props) {
  return <MissingPage name="/recovery_account" />;
}
