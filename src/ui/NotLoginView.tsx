import { GlobalConfig } from "~/core/GlobalConfig";
import { navigator } from "./navigator/Navigator";
import { SignInPrompt } from "./SignInPrompt";

/** Stands in for what belongs to a membership card. A member links one after the shop's own login. */
export function NotLoginView() {
  return (
    <SignInPrompt
      messageKey="receipt_not_connect"
      buttonKey="lumo_view_link_card"
      onPress={() =>
        GlobalConfig.isLogin ? navigator.push("/input-phone", { from: "lumo" }) : navigator.push("/lumo")
      }
    />
  );
}
