import type { LoginFrom } from "~/model/sign-in/LoginFrom";
import { MissingPage } from "../MissingPage";

interface Props {
  from: LoginFrom;
}

/** The shop login takes the code, and leads back to where it was started. */
export function VerifiedPhone(_: Props) {
  return <MissingPage name="/verified-phone" />;
}
