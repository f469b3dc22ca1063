import type { LoginFrom } from "~/model/sign-in/LoginFrom";
import { MissingPage } from "../MissingPage";

interface Props {
  from: LoginFrom;
}

/** The shop login asks for a phone number. */
export function InputPhone(_: Props) {
  return <MissingPage name="/input-phone" />;
}
