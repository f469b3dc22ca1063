/*
 * Leads a member through the removal of the account in two steps on one page. First come the
 * conditions with a checkbox; once a code has been sent, its reference is set and VerifyOTPView
 * takes their place. When that view reports the code as verified, the member is signed out locally
 * and the whole stack of pages gives way to the closing one.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { sendIdentityCode } from "~/provider/profile/identityCodes";
import { leaveRemovedAccount } from "~/provider/sign-in/leaveRemovedAccount";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { CheckRow } from "~/ui/CheckRow";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { ScrollView } from "~/ui/list/ScrollView";
import { errorToast } from "~/ui/message/toasts";
import { useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import { PageFoot } from "~/ui/PageFoot";
import { VerifyOTPView } from "~/views/profile/contact/VerifyOTPView";
import styles from "./AccountRemove.module.css";

/**
 * The first condition isn't here because it serves as the heading above the others.
 */
const CONDITIONS = [
  "acc_delete_account_condition_2",
  "acc_delete_account_condition_3",
  "acc_delete_account_condition_4",
  "acc_delete_account_condition_5",
  "acc_delete_account_condition_6",
  "acc_delete_account_condition_7",
];

/** A member agrees to what goes with the account, and has it removed with a code that is sent to the phone. */
export const AccountRemove = observer(function AccountRemove() {
  /** Still shows when the member is gone. */
  const [phone] = useState(GlobalConfig.userInfoLoyalty?.phone ?? "");
  const [isAccepted, setAccepted] = useState(false);
  // Tells the two steps apart: undefined shows the conditions, and a string, even an empty one,
  // shows the entry of the code.
  const [otpRefText, setReference] = useState<string>();
  const close = useClose();

  const sendCode = async () => {
    // The button can be pressed without consent, and it is this check that keeps a code from being
    // sent then. The member is told what is missing instead.
    if (!isAccepted) return errorToast(text("m_policy_not_yet"));
    // If the sending throws, no reference is set, and the conditions stay with the box still
    // ticked.
    setReference(await sendIdentityCode("removeAccount", phone));
  };
  // Runs after the code was verified. The member's data is left behind first, and only then does
  // the page change, so the closing page opens when that work is over.
  const leave = async () => {
    await behindLoading(leaveRemovedAccount);
    // The pages below were the member's.
    void navigator.replaceAll("/remove-account-done");
  };

  if (otpRefText !== undefined) {
    return (
      <VerifyOTPView
        type="removeAccount"
        guideText={text("remove_account_otp_guide")}
        target={phone}
        otpRefText={otpRefText}
        onVerified={leave}
      />
    );
  }
  return (
    <>
      <AppBar title={text("acc_delete_account")} />
      <ScrollView className={styles.conditions}>
        <h2>{text("acc_delete_account_condition_1")}</h2>
        {CONDITIONS.map(key => (
          <p key={key}>{text(key)}</p>
        ))}
      </ScrollView>
      <PageFoot>
        <CheckRow checked={isAccepted} onChange={setAccepted}>
          {text("acc_accept_to_delete_account")}
        </CheckRow>
        <div className={styles.buttons}>
          <PrimaryButton isPale onPress={close}>
            {text("cancel")}
          </PrimaryButton>
          <PrimaryButton onPress={sendCode}>{text("continue")}</PrimaryButton>
        </div>
      </PageFoot>
    </>
  );
});
