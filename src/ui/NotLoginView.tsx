import { navigator } from "./navigator/Navigator";
import { SignInPrompt } from "./SignInPrompt";

/** Stands in for what belongs to a membership card. */
export function NotLoginView() {
  return (
    <SignInPrompt
      messageKey="receipt_not_connect"
      buttonKey="lumo_view_link_card"
      onPress={() => navigator.push("/lumo")}
    />
  );
}
