import { observer } from "mobx-react-lite";
import { type FormEvent, useEffect, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { Validators } from "~/form/Validators";
import { text } from "~/locale/AppTranslations";
import type { LoginFrom } from "~/model/sign-in/LoginFrom";
import { requestShopCode } from "~/provider/sign-in/requestShopCode";
import { savedPhone } from "~/repository/sign-in/savedPhone";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { CheckRow } from "~/ui/CheckRow";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";
import { LumoExit } from "../member/LumoExit";
import { ConsentRow } from "./ConsentRow";
import styles from "./shopLogin.module.css";
import form from "./signInForm.module.css";

export interface InputPhoneProps {
  from: LoginFrom;
}

/** The shop login asks for a phone number. */
export const InputPhone = observer(function InputPhone({ from }: InputPhoneProps) {
  const [phone, setPhone] = useState("");
  /** From the first wrong number on, each change is judged at once. */
  const [isJudged, setJudged] = useState(false);
  const [policyAccepted, setPolicyAccepted] = useState(false);
  const [consentAccepted, setConsentAccepted] = useState(false);
  const asksConsent = GlobalConfig.appInfo?.showConsent ?? false;
  const isAccepted = policyAccepted && (consentAccepted || !asksConsent);
  const fault = faultOf(phone);
  const shownFault = isJudged && fault;

  useEffect(() => {
    void savedPhone.read().then(saved => setPhone(typed => typed || saved));
    appAnalytics.logAccountRegister("input_phone");
    appAnalytics.logCommonEvent("regis_pageload");
  }, []);

  const next = async () => {
    if (fault) return setJudged(true);
    if (!isAccepted) return AppSnackBar.showFlushbar(text("m_policy_not_yet"));
    appAnalytics.logCommonEvent("regis_pressbutton");
    navigator.preload("/verified-phone");
    if (await requestShopCode(phone)) void navigator.replace("/verified-phone", { from });
  };
  const submit = (event: FormEvent) => {
    event.preventDefault();
    void next();
  };
  const consent = (isTicked: boolean) => {
    setConsentAccepted(isTicked);
    if (isTicked) appAnalytics.logCommonEvent("regis_tick");
  };

  return (
    <>
      <AppBar title={text("acc_login_form_label")} actions={<LumoExit />} />
      <form className={styles.form} onSubmit={submit}>
        <h2 className={styles.title}>{text("lx_verified_phone_number")}</h2>
        <p className={styles.guide}>
          {text(from === "ecommerce" ? "lx_verified_phone_number_body_ecm" : "lx_verified_phone_number_body")}
        </p>
        <label htmlFor="phone" className={styles.label}>
          {text("lx_input_phone_number")}
        </label>
        <div className={form.field} data-wrong={shownFault ? true : undefined}>
          <input
            id="phone"
            type="tel"
            inputMode="numeric"
            autoComplete="tel-national"
            aria-invalid={Boolean(shownFault)}
            value={phone}
            onChange={({ target }) => setPhone(digitsOf(target.value))}
          />
        </div>
        {shownFault && (
          <p className={form.error} role="alert">
            {text(shownFault)}
          </p>
        )}
        <div className={styles.foot}>
          {asksConsent && <ConsentRow checked={consentAccepted} onChange={consent} />}
          <CheckRow checked={policyAccepted} onChange={setPolicyAccepted}>
            {text("lx_confirm_policy_prefix")}
            <WebLink titleKey="acc_support_terms_service" urlKey="acc_account_terms_service_link" />
            {" & "}
            <WebLink titleKey="acc_support_privacy_policy" urlKey="acc_support_privacy_policy_link" />
            {text("lx_confirm_policy_suffix")}
          </CheckRow>
          <PrimaryButton disabled={!isAccepted} onPress={next}>
            {text("lx_next")}
          </PrimaryButton>
        </div>
      </form>
    </>
  );
});

const WebLink = observer(function WebLink({ titleKey, urlKey }: { titleKey: string; urlKey: string }) {
  const title = text(titleKey);
  const open = () => navigator.push("/show-web-view", { title, url: text(urlKey) });
  return (
    <button type="button" onClick={open}>
      {title}
    </button>
  );
});

/** The key of what is wrong with a number, if anything. */
function faultOf(phone: string): string | undefined {
  if (phone === "") return "lx_null_phone_number";
  return Validators.phone(phone) && "lx_wrong_phone_number";
}

/** The ten digits of a number, also of one that was copied with blanks or from abroad. */
function digitsOf(typed: string): string {
  return typed.replace(/^\+84/, "0").replace(/\D/g, "").slice(0, 10);
}
