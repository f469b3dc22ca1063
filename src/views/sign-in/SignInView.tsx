/*
 * Takes a phone number and hands it to `continueWithPhone`, whose module is loaded ahead of time
 * once the page has painted. The other ways out are the e-mail page and skipping, which registers
 * a guest before it leaves. With `isUnauthorization` the guide text changes, and going back counts
 * as skipping, so that nobody returns to pages of the ended session without having become a guest.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { storeOfEvent } from "~/core/analytics/storeOfEvent";
import { loadCode } from "~/core/retry";
import { StorageManager } from "~/core/storage/StorageManager";
import { FormControl } from "~/form/FormControl";
import { text, withTexts } from "~/locale/AppTranslations";
import { whenPainted } from "~/platform/idle";
import { registerGuest } from "~/provider/start/registerGuest";
import { AppBar } from "~/ui/AppBar";
import { LinkButton } from "~/ui/button/LinkButton";
import { Form } from "~/ui/form/Form";
import { TextField } from "~/ui/form/TextField";
import { LanguageButton } from "~/ui/LanguageButton";
import { showSomethingWrong } from "~/ui/message/showSomethingWrong";
import { useBack } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import { leaveSignIn } from "~/ui/openSignIn";
import { carryOut } from "../navigation/ProcessNavigation";
import styles from "./SignInView.module.css";

export interface SignInProps {
  /** The member was signed out because its token is no longer accepted. */
  isUnauthorization?: boolean;
}

/** The entry to the account: the phone number decides how it goes on. */
export const SignInView = observer(function SignInView({ isUnauthorization }: SignInProps) {
  const [phone] = useState(
    () => new FormControl("phone", { kind: "phone", isNeeded: true, wrongKey: "welcome_input_incorrect" }),
  );

  // Runs once, on mount. An error of the early load is swallowed because it is only a head start:
  // `submit` calls `loadNextStep` itself and waits for it there.
  useEffect(() => {
    whenPainted()
      .then(loadNextStep)
      .catch(() => {});
    void loadCode(() => withTexts(import("../navigation/attributionLinks"))).then(it =>
      it.followAttributionLinks(),
    );
    appAnalytics.logLoyaltyNewEventSystem("011.000", "load_page_getstart", storeOfEvent());
  }, []);

  // The guest registration comes first, and when it fails the view stays open with a message. If
  // `leaveSignIn` has dealt with the way out, neither the stored flag nor the home page is
  // touched.
  const skip = async () => {
    if (!(await registerGuest())) return showSomethingWrong();
    if (leaveSignIn()) return;
    // Awaited so that the flag is written before the home page replaces the stack. After an ended
    // session it is left as it was.
    if (!isUnauthorization) await StorageManager.setStorage("first_time_open", 1);
    void navigator.replaceAll("/home");
  };
  // The handler has to answer at once, so `skip` runs on without being awaited. Comparing with
  // `true` turns a missing prop into `false`.
  useBack(() => {
    if (isUnauthorization) void skip();
    return isUnauthorization === true;
  });

  // `phone.value` is read after the module has arrived, so the number sent is the one in the field
  // at that moment.
  const submit = () => carryOut(async () => (await loadNextStep()).continueWithPhone(phone.value));
  const signInWithEmail = () => {
    appAnalytics.logLoyaltyNewEventSystem("011.002", "sign_in_with_email");
    void navigator.push("/sign_in_email");
  };

  return (
    <>
      <AppBar
        title={text("welcome")}
        start={<LanguageButton />}
        actions={
          <button type="button" className={styles.skip} onClick={skip}>
            {text("skip")}
          </button>
        }
      />
      <Form
        guide={text(isUnauthorization ? "welcome_signed_out" : "welcome_input")}
        button={text("button_continue")}
        isReady={phone.isRight}
        onSubmit={submit}
      >
        <TextField control={phone} label={text("lx_phone")} autoFocus />
        <LinkButton onPress={signInWithEmail}>{text("welcome_sign_in_with_email")}</LinkButton>
      </Form>
      <img className={styles.shop} src="/assets/images/about-quillone/brand_picture_zu_hyper.svg" alt="" />
    </>
  );
});

/** Typing a number takes longer than loading what comes after it. */
const loadNextStep = () => withTexts(import("~/provider/sign-in/continueWithPhone"));
