/*
 * Leads a new member through three steps held in registerStep: the question, the profile and a
 * closing page. One Registration and one ProfileForm live through all of them, so the answer of
 * the first step fills the form of the second. A step advances only when its request succeeds.
 * Leaving from the later steps goes through goHome, while the question step returns to the
 * sign-in.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { text } from "~/locale/AppTranslations";
import { ProfileForm } from "~/provider/profile/ProfileForm";
import { completeProfile } from "~/provider/sign-in/completeProfile";
import { enterShop } from "~/provider/sign-in/enterShop";
import { type NewMember, Registration } from "~/provider/sign-in/Registration";
import { returnToSignIn } from "~/provider/sign-in/resetPin";
import { AppBar } from "~/ui/AppBar";
import { useLoaded } from "~/ui/Loaded";
import { useBack } from "~/ui/navigator/entryContext";
import { CompleteProfileView } from "../profile/CompleteProfileView";
import { confirmSkip } from "./registerDialogs";
import { SetupProfile } from "./SetupProfile";
import { SetupQuestion } from "./SetupQuestion";

type RegisterStep = "SetupQNA" | "SetupProfile" | "CompleteProfile";

/** The last page of the registration: the question, the account, the profile. */
export const SetupSecurityQuestionView = observer(function SetupSecurityQuestionView(props: NewMember) {
  const [registerStep, setRegisterStep] = useState<RegisterStep>("SetupQNA");
  const [registration] = useState(() => new Registration(props));
  const [form] = useState(() => new ProfileForm());
  // They come while the question is answered.
  useLoaded(form.businessData);

  // With the account made, there is no way back to its PIN.
  useBack(() => {
    // True tells the navigator that the back press is dealt with; false leaves it to go back as
    // usual. That happens only on the question step while the registration has no username.
    if (registerStep !== "SetupQNA") goHome("complete_profile_default");
    else if (registration.username !== undefined) void returnToSignIn();
    else return false;
    return true;
  });

  const openAccount = async (question: string, answer: string) => {
    const member = await registration.complete(question, answer);
    // A failed attempt stays on the question, and the same registration is used for the next one.
    // If it has a username by then, the fields are disabled and the button just submits the same
    // answer again.
    if (!member) return;
    form.fill(member);
    // Set after fill so that the member's address is what remains, and before fix(), which is
    // applied to till accounts only.
    form.control("email").setValue(member.email);
    if (props.posAccount) form.control("email").fix();
    appAnalytics.logLoyaltyNewEventSystem("014.000", "load_page_complete_profile");
    setRegisterStep("SetupProfile");
  };
  const saveProfile = async () => {
    if (await completeProfile(form, registration)) setRegisterStep("CompleteProfile");
  };
  const skip = async () => {
    appAnalytics.logLoyaltyNewEventSystem("014.002", "sign_up_skip");
    // Declining keeps the member on the profile with its input; only the first of the two skip
    // events is logged then.
    if (!(await confirmSkip())) return;
    goHome("complete_profile_default");
    appAnalytics.logLoyaltyNewEventSystem("014.003", "sign_up_skip_confirm");
  };

  switch (registerStep) {
    case "SetupQNA":
      return (
        <>
          <AppBar title={text("setup_recovery_question")} onBack={returnToSignIn} />
          <SetupQuestion isFixed={registration.username !== undefined} onSubmit={openAccount} />
        </>
      );
    case "SetupProfile":
      return (
        <>
          <AppBar
            title={text("profile_information")}
            actions={
              <button type="button" onClick={skip}>
                {text("skip")}
              </button>
            }
          />
          <SetupProfile form={form} onSubmit={saveProfile} />
        </>
      );
    case "CompleteProfile":
      return <CompleteProfileView onPress={() => goHome("start_shopping")} />;
  }
});

/**
 * Shared by back, skip and the closing button; fromView tells enterShop which of the ways was
 * taken, though back and skip give the same one.
 */
function goHome(fromView: string): void {
  enterShop({ fromView });
}
