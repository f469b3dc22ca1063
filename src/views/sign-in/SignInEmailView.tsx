import { MissingPage } from "../MissingPage";

/** Signs a member in who knows the account by its e-mail address. */
export function SignInEmailView() {
  return <MissingPage name="/sign_in_email" />;
}
