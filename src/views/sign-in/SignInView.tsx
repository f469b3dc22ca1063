import { observer } from "mobx-react-lite";
import { type FormEvent, useEffect, useId, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { currentStore } from "~/core/currentStore";
import { StorageManager } from "~/core/storage/StorageManager";
import { text } from "~/locale/AppTranslations";
import { continueWithPhone } from "~/provider/sign-in/continueWithPhone";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { useBack, useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./SignInView.module.css";
import form from "./signInForm.module.css";

const PHONE = /(0?)+(3|5|7|8|9)+([0-9]{8})$/;

export interface SignInProps {
  /** The member was signed out because its token is no longer accepted. */
  isUnauthorization?: boolean;
  canBack?: boolean;
}

/** The entry to the account: the phone number decides how it goes on. */
export const SignInView = observer(function SignInView({ isUnauthorization, canBack }: SignInProps) {
  const [phoneNumber, setPhoneNumber] = useState("");
  const id = useId();
  const close = useClose();
  const isPhone = PHONE.test(phoneNumber);
  const isWrong = !isPhone && phoneNumber.length >= 9;

  useEffect(() => {
    void import("../navigation/attributionLinks").then(links => links.followAttributionLinks());
    const store_id = currentStore.findCurrentStore()?.siteCode;
    appAnalytics.logLoyaltyNewEventSystem("011.000", "load_page_getstart", { store_id });
  }, []);

  const skip = async () => {
    if (canBack) return close();
    if (!isUnauthorization) await StorageManager.setStorage("first_time_open", 1);
    void navigator.replaceAll("/home");
  };
  useBack(() => {
    if (isUnauthorization) void skip();
    return isUnauthorization === true;
  });

  const submit = (event: FormEvent) => {
    event.preventDefault();
    void continueWithPhone(phoneNumber);
  };
  const signInWithEmail = () => {
    appAnalytics.logLoyaltyNewEventSystem("011.002", "sign_in_with_email");
    void navigator.push("/sign_in_email");
  };

  return (
    <>
      <AppBar
        title={text("welcome")}
        back={false}
        actions={
          <button type="button" className={styles.skip} onClick={skip}>
            {text("skip")}
          </button>
        }
      />
      <form className={form.form} onSubmit={submit}>
        <label htmlFor={id} className={form.label}>
          {text(isUnauthorization ? "welcome_signed_out" : "welcome_input")}
        </label>
        <div className={form.field} data-wrong={isWrong || undefined}>
          <img src="/assets/images/vn_flag.svg" width={24} height={24} alt="" />
          <span>+84</span>
          <input
            id={id}
            // biome-ignore lint/a11y/noAutofocus: the number is all that this page asks for.
            autoFocus
            type="tel"
            inputMode="numeric"
            autoComplete="tel-national"
            placeholder="08xxxxxxxx"
            aria-invalid={isWrong}
            value={phoneNumber}
            onChange={event => setPhoneNumber(digitsOf(event.target.value))}
          />
        </div>
        {isWrong && (
          <p className={form.error} role="alert">
            {text("welcome_input_incorrect")}
          </p>
        )}
        <button type="button" className={form.link} onClick={signInWithEmail}>
          {text("welcome_sign_in_with_email")}
        </button>
        <PrimaryButton disabled={!isPhone}>{text("button_continue")}</PrimaryButton>
      </form>
      <img className={styles.shop} src="/assets/images/about-quillone/brand_picture_zu_hyper.svg" alt="" />
    </>
  );
});

/** The ten digits of a number, also of one that was copied with blanks or with the +84 that stands before the field. */
function digitsOf(typed: string): string {
  return typed.replace(/^\+84|\D/g, "").slice(0, 10);
}
