/*
 * Draws the sign-out button and runs what follows a press: the question, the analytics event, then
 * signOut behind a loading cover.
 */
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { text } from "~/locale/AppTranslations";
import { signOut } from "~/provider/sign-in/signOut";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { ask } from "~/ui/dialog/ask";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { AppSnackBar } from "~/ui/message/AppSnackBar";

/** Signs the member out, once they have confirmed it. The page stays. */
export const SignOutButton = observer(function SignOutButton() {
  const leave = async () => {
    const answers = { stay: text("lx_exit_no"), leave: text("lx_exit_yes") };
    const question = { title: text("ac_logout_title"), message: text("ac_logout_content"), answers };
    // Any outcome other than the "leave" answer ends here, with nothing logged and the member
    // still signed in.
    if ((await ask(question)) !== "leave") return;
    // Logged before the sign-out runs, so the event is also sent for one that then fails and ends
    // in the snack bar.
    appAnalytics.logAccountRegister("log_out");
    if (!(await behindLoading(signOut))) AppSnackBar.showFlushbar(text("lx_cant_log_out"));
  };
  return (
    <PrimaryButton isPale onPress={leave}>
      {text("acc_logout")}
    </PrimaryButton>
  );
});
