import { observer } from "mobx-react-lite";
import { useState } from "react";
import type { Refusal } from "~/core/Answer";
import { text } from "~/locale/AppTranslations";
import { identityCodes, type VerifyOtpType } from "~/provider/profile/identityCodes";
import { SentCode } from "~/provider/sign-in/SentCode";
import { AppBar } from "~/ui/AppBar";
import { LinkButton } from "~/ui/button/LinkButton";
import { dataOrTell } from "~/ui/dataOrTell";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { useClose } from "~/ui/navigator/entryContext";
import { lockedDialog } from "~/views/sign-in/lockedDialog";
import { OneTimeCodeForm } from "~/views/sign-in/OneTimeCodeForm";

interface Props {
  type: VerifyOtpType;
  guideText: string;
  /** The phone number or the e-mail address that the code was sent to. */
  target: string;
  /** Names the code that was just sent. */
  otpRefText: string;
  /** Runs when the back end has taken the code. The host decides how it goes on. */
  onVerified: () => void;
  /** Given at all, it offers to take another address. */
  onUseAnotherEmail?: () => void;
}

/** The last step of a page on which a member changes how the chain knows them: the code that confirms it. */
export const VerifyOTPView = observer(function VerifyOTPView(props: Props) {
  const { type, guideText, target, otpRefText, onVerified, onUseAnotherEmail } = props;
  const [sent] = useState(() => new SentCode(otpRefText));
  const close = useClose();

  const refuse = (refusal: Refusal) => {
    const isFinal = refusal.isLocked || refusal.isShowPopup;
    sent.startAgain(isFinal ? "" : text(refusal.errorMsg));
    sent.setLocked(refusal.isLocked);
    if (isFinal) lockedDialog(refusal, 200, close);
  };
  const submit = async (code: string) => {
    const answer = await behindLoading(() => identityCodes[type].check(target, code));
    if ("refusal" in answer) refuse(answer.refusal);
    else if (dataOrTell(answer)) onVerified();
  };
  const resend = async () => {
    const answer = await behindLoading(() => identityCodes[type].send(target));
    if ("refusal" in answer) return refuse(answer.refusal);
    const reference = dataOrTell(answer);
    if (reference !== undefined) sent.replace(reference);
  };

  return (
    <>
      <AppBar title={text("input_otp_screen_name")} />
      <OneTimeCodeForm
        sent={sent}
        guide={guideText}
        target={target}
        button={text("button_continue")}
        onSubmit={submit}
        onResend={resend}
      >
        {onUseAnotherEmail && (
          <LinkButton onPress={onUseAnotherEmail}>{text("use_another_email")}</LinkButton>
        )}
      </OneTimeCodeForm>
    </>
  );
});
