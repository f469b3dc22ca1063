import { observer } from "mobx-react-lite";
import { useState } from "react";
import { text } from "~/locale/AppTranslations";
import type { SignInToken } from "~/model/sign-in/signInAnswers";
import { returnToSignIn } from "~/provider/sign-in/resetPin";
import { AppBar } from "~/ui/AppBar";
import { CheckRow } from "~/ui/CheckRow";
import { useBack } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import { ConsentRow } from "./ConsentRow";
import { NewPinForm } from "./NewPinForm";

export interface SetupPINProps {
  phoneNumber: string;
  posAccount?: boolean;
  /** Of an account that there is already. */
  username?: string;
  /** The token of one that was opened at the till. */
  dataToken?: SignInToken;
}

/** A new member chooses a PIN and accepts the terms. */
export const SetupPINView = observer(function SetupPINView(props: SetupPINProps) {
  const [checkedZuTC, setCheckedZuTC] = useState(false);
  const [checkedConsent, setCheckedConsent] = useState(false);
  // The code that led here is used up: there is no way back to its page.
  useBack(() => {
    void returnToSignIn();
    return true;
  });

  const openQuestion = (setupPINCode: string) => {
    const choices = { setupPINCode, checkedZuTC, checkedConsent };
    void navigator.push("/setup_security_question", { ...props, ...choices });
  };
  return (
    <>
      <AppBar title={text("setup_pin")} />
      <NewPinForm
        guide={text("setup_pin_guide")}
        isReady={checkedZuTC && checkedConsent}
        onRepeated={openQuestion}
      >
        <div>
          <CheckRow checked={checkedZuTC} onChange={setCheckedZuTC}>
            {text("check_zu_tc")}{" "}
            <button type="button" onClick={openTerms}>
              {text("zu_tc")}
            </button>
            {" & "}
            <button type="button" onClick={() => navigator.push("/quillone_terms")}>
              {text("quill_tc")}
            </button>
          </CheckRow>
          <ConsentRow checked={checkedConsent} onChange={setCheckedConsent} />
        </div>
      </NewPinForm>
    </>
  );
});

function openTerms(): void {
  const title = text("acc_support_terms_service_zu");
  void navigator.push("/show-web-view", { title, url: text("acc_account_terms_service_link") });
}
