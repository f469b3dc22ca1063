/*
 * Collects a phone number and the shopper's agreement, then has a code requested for that number.
 * When the page mounts, the field is prefilled from the loyalty data or from storage, while local
 * state tracks the ticks that release the button. A granted request replaces this page with the
 * code page and hands `from` on to it; otherwise the shopper stays here with the input as it was.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { FormControl } from "~/form/FormControl";
import { text } from "~/locale/AppTranslations";
import type { LoginFrom } from "~/model/sign-in/LoginFrom";
import { requestShopCode } from "~/provider/sign-in/requestShopCode";
import { savedPhone } from "~/repository/sign-in/savedPhone";
import { AppBar } from "~/ui/AppBar";
import { CheckRow } from "~/ui/CheckRow";
import { Form } from "~/ui/form/Form";
import { TextField } from "~/ui/form/TextField";
import { navigator } from "~/ui/navigator/Navigator";
import { LumoExit } from "../member/LumoExit";
import { ConsentRow } from "./ConsentRow";
import styles from "./shopLogin.module.css";

export interface InputPhoneProps {
  from: LoginFrom;
}

/** The shop login asks for a phone number. */
export const InputPhone = observer(function InputPhone({ from }: InputPhoneProps) {
  // The initialiser function makes one control for the life of the page. The effect below depends
  // on that identity: a new control on each render would run the prefill and the page-load events
  // again.
  const [phone] = useState(
    () => new FormControl("phone", { kind: "phone", isNeeded: true, missingKey: "lx_null_phone_number" }),
  );
  const [policyAccepted, setPolicyAccepted] = useState(false);
  const [consentAccepted, setConsentAccepted] = useState(false);
  const asksConsent = GlobalConfig.appInfo?.showConsent ?? false;
  // Where no consent is asked, its half counts as met. With asksConsent false and only the policy
  // ticked, this is true && (false || true), so the button is released; with asksConsent true it
  // waits for both ticks.
  const isAccepted = policyAccepted && (consentAccepted || !asksConsent);

  useEffect(() => {
    const known = GlobalConfig.userInfoLoyalty?.phone ?? "";
    // The read is asynchronous, so the shopper may have begun typing before it ends; a truthy
    // `typed` then keeps the prefill out. An empty known number falls through to the saved one,
    // because || skips empty strings.
    void savedPhone.read().then(saved => phone.typed || phone.setValue(known || saved));
    appAnalytics.logAccountRegister("input_phone");
    appAnalytics.logCommonEvent("regis_pageload");
  }, [phone]);

  const next = async () => {
    appAnalytics.logCommonEvent("regis_pressbutton");
    navigator.preload("/verified-phone");
    if (await requestShopCode(phone.value)) void navigator.replace("/verified-phone", { from });
  };
  const consent = (isTicked: boolean) => {
    setConsentAccepted(isTicked);
    if (isTicked) appAnalytics.logCommonEvent("regis_tick");
  };

  return (
    <>
      <AppBar title={text("acc_login_form_label")} actions={<LumoExit />} />
      <Form button={text("lx_next")} isReady={isAccepted} onSubmit={next}>
        <h2 className={styles.title}>{text("lx_verified_phone_number")}</h2>
        <p className={styles.guide}>
          {text(from === "ecommerce" ? "lx_verified_phone_number_body_ecm" : "lx_verified_phone_number_body")}
        </p>
        <TextField control={phone} label={text("lx_input_phone_number")} />
        <div>
          {asksConsent && <ConsentRow checked={consentAccepted} onChange={consent} />}
          <CheckRow checked={policyAccepted} onChange={setPolicyAccepted}>
            {text("lx_confirm_policy_prefix")}
            <WebLink titleKey="acc_support_terms_service" urlKey="acc_account_terms_service_link" />
            {" & "}
            <WebLink titleKey="acc_support_privacy_policy" urlKey="acc_support_privacy_policy_link" />
            {text("lx_confirm_policy_suffix")}
          </CheckRow>
        </div>
      </Form>
    </>
  );
});

/**
 * Both props are translation keys, so the address as well as the title comes from the loaded
 * language.
 */
const WebLink = observer(function WebLink({ titleKey, urlKey }: { titleKey: string; urlKey: string }) {
  const title = text(titleKey);
  const open = () => navigator.push("/show-web-view", { title, url: text(urlKey) });
  return (
    <button type="button" onClick={open}>
      {title}
    </button>
  );
});
