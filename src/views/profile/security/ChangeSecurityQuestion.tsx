import { observer } from "mobx-react-lite";
import { useState } from "react";
import { isLost } from "~/core/Answer";
import { text } from "~/locale/AppTranslations";
import { SecurityQuestionChoice } from "~/provider/sign-in/SecurityQuestionChoice";
import { PinRepository } from "~/repository/sign-in/PinRepository";
import { AppBar } from "~/ui/AppBar";
import { dataOrTell } from "~/ui/dataOrTell";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { successDialog, warningDialog } from "~/ui/dialog/messageDialogs";
import { useLoaded } from "~/ui/Loaded";
import { useClose } from "~/ui/navigator/entryContext";
import { SetupQuestion } from "~/views/sign-in/SetupQuestion";
import { VerifyPinBeforeActionView } from "~/views/sign-in/VerifyPinBeforeActionView";

/** A member gives the PIN, and chooses another security question. */
export const ChangeSecurityQuestion = observer(function ChangeSecurityQuestion() {
  /** Stands for the PIN. It is good for one change. */
  const [code, setCode] = useState<string>();
  const [choice] = useState(() => new SecurityQuestionChoice());
  // They come while the PIN is typed.
  useLoaded(choice.questions);
  const close = useClose();
  const change = async (securityQuestion1: string, securityAnswer1: string) => {
    if (code === undefined) return;
    const request = { code, securityQuestion1, securityAnswer1 };
    const answer = await behindLoading(() => PinRepository.changeSecurityQuestion(request));
    if (isLost(answer)) {
      // The code may be used up, and to look whether the new answer is right could cost a try.
      close();
      return warningDialog({ title: text("recovery_question"), message: text("change_qa_unknown") });
    }
    const isChanged = dataOrTell(answer);
    // After a refusal the member begins anew, with the PIN.
    if (isChanged || "refusal" in answer) close();
    if (isChanged) successDialog({ title: text("successfully_changed"), message: text("change_qa_success") });
  };
  return (
    <>
      <AppBar title={text(code === undefined ? "confirm_pin" : "recovery_question")} />
      {code === undefined ? (
        <VerifyPinBeforeActionView title={text("change_qa_guide")} resetQuestionMode onResetCode={setCode} />
      ) : (
        <SetupQuestion
          choice={choice}
          guide={text("change_qa_guide_2")}
          button={text("save")}
          onSubmit={change}
        />
      )}
    </>
  );
});
