import { openSignIn } from "./openSignIn";
import { SignInPrompt } from "./SignInPrompt";

/** Stands in for what belongs to a signed-in member. */
export function RequestLoginView() {
  return (
    <SignInPrompt
      messageKey="acc_request_login"
      buttonKey="acc_setting_not_register_btn"
      onPress={() => openSignIn()}
    />
  );
}
