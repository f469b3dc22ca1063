import { observer } from "mobx-react-lite";
import { useState } from "react";
import type { Refusal } from "~/core/Answer";
import { text } from "~/locale/AppTranslations";
import type { PinCheck } from "~/model/sign-in/signInAnswers";
import { confirmPin, confirmQuestionChange } from "~/provider/sign-in/confirmPin";
import { AppBar } from "~/ui/AppBar";
import { LinkButton } from "~/ui/button/LinkButton";
import { dataOrTell } from "~/ui/dataOrTell";
import { navigator } from "~/ui/navigator/Navigator";
import { CodeController } from "~/ui/pin_code/CodeController";
import { lockedDialog } from "./lockedDialog";
import { PinForm } from "./PinForm";
import styles from "./VerifyPinBeforeActionView.module.css";

/** What proves to the back end that the member confirmed an action. */
export interface VerifiedPin {
  pin: string;
  /** Goes with the request of the protected action. */
  ref?: string;
  timeVerify?: string;
}

interface Props {
  /** Tells what the PIN is asked for. */
  title: string;
  /** Runs after each right PIN. The view stays: its host decides how it goes on. */
  onVerified?: (isVerified: true, pin: VerifiedPin) => void;
  /** Takes the code with which the security question can be changed. */
  onResetCode?: (code: string) => void;
  showAppBar?: boolean;
  backgroundColor?: string;
  /** For a step on the way to another one: it has no link for a forgotten PIN. */
  hideForgotPin?: boolean;
  /** Given at all, it offers to show the digits. */
  showPinToggle?: boolean;
  /** Given at all, it asks for the code of `onResetCode`. */
  resetQuestionMode?: boolean;
  /** The protected action, as the back end calls it. */
  actionName?: string;
}

/** Asks the signed-in member for the PIN before something that spends or changes. */
export const VerifyPinBeforeActionView = observer(function VerifyPinBeforeActionView(props: Props) {
  const { title, showAppBar = false, backgroundColor = "#fff", hideForgotPin = false } = props;
  const [code] = useState(() => new CodeController());
  const [refusal, setRefusal] = useState("");

  const submit = async () => {
    const pin = code.text;
    const isForQuestion = props.resetQuestionMode !== undefined;
    const answer = await (isForQuestion ? confirmQuestionChange(pin) : confirmPin(pin, props.actionName));
    if ("refusal" in answer) {
      code.clear();
      return refuse(answer.refusal);
    }
    const confirmed = dataOrTell<string | PinCheck>(answer);
    if (confirmed === undefined) return;
    code.clear();
    if (typeof confirmed === "string") return props.onResetCode?.(confirmed);
    const { ref, verifyAt } = confirmed;
    props.onVerified?.(true, { pin, ref: asText(ref), timeVerify: asText(verifyAt) });
  };
  const refuse = (refused: Refusal) => {
    setRefusal(refused.isLocked ? "" : text(refused.errorMsg));
    if (refused.isLocked) lockedDialog(refused, 0);
  };
  return (
    <>
      {showAppBar && <AppBar title={text("confirm_pin")} />}
      <div className={styles.view} style={{ background: backgroundColor }}>
        <PinForm
          guide={title}
          code={code}
          error={refusal}
          canShowPin={props.showPinToggle !== undefined}
          button={text(hideForgotPin ? "continue" : "confirm")}
          onSubmit={submit}
        >
          {!hideForgotPin && (
            <LinkButton onPress={() => navigator.push("/recovery_account")}>{text("forgot_pin")}</LinkButton>
          )}
        </PinForm>
      </div>
    </>
  );
});

const asText = (value: unknown) => (value === undefined ? undefined : `${value}`);
