/*
 * Asks for the code sent to the phone number that `RegisterPhoneController` holds, and passes it
 * on with `from` as soon as the field is complete. Whatever `signInWithShopCode` returns becomes
 * the error under the field; `undefined` leaves none, and the next change of the digits clears it.
 * The link for another number and the back gesture both lead to the phone page.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { RegisterPhoneController } from "~/provider/sign-in/RegisterPhoneController";
import { requestShopCode } from "~/provider/sign-in/requestShopCode";
import { signInWithShopCode } from "~/provider/sign-in/signInWithShopCode";
import { AppBar } from "~/ui/AppBar";
import { LinkButton } from "~/ui/button/LinkButton";
import { useBack } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import { CodeController } from "~/ui/pin_code/CodeController";
import { CodeField } from "~/ui/pin_code/CodeField";
import { useSecondsLeft } from "~/ui/useSecondsLeft";
import { LumoExit } from "../member/LumoExit";
import type { InputPhoneProps } from "./InputPhone";
import styles from "./shopLogin.module.css";

/** The shop login takes the code, and leads back to where it was started. */
export const VerifiedPhone = observer(function VerifiedPhone({ from }: InputPhoneProps) {
  const { phone, nextRequest } = read(RegisterPhoneController);
  const [code] = useState(() => new CodeController());
  const [refusal, setRefusal] = useState<string>();
  // Above zero the seconds are shown in place of the resend link, padded to two digits: 9 appears
  // as 00:09. The link comes at zero.
  const seconds = useSecondsLeft(nextRequest, 60);
  // Hides the middle of the number: 0912345678 gives 0*****5678, because `slice(6)` keeps what
  // follows the sixth digit. The leading 0 is written out here and not taken from `phone`.
  const label = `${text("lx_otp_input_hint")} 0*****${phone.slice(6)}`;

  useEffect(() => appAnalytics.logAccountRegister("phone_OTP"), []);
  // Replaces this page, so the code page doesn't remain below the phone page. `from` has to travel
  // along, or the next round wouldn't know where the login was started.
  const changePhoneNumber = () => void navigator.replace("/input-phone", { from });
  useBack(() => {
    changePhoneNumber();
    return true;
  });

  // The typed digits are cleared only when a new code was really requested; after a failed request
  // they stay.
  const resend = async () => {
    appAnalytics.logAccountStatus("otp_request");
    if (await requestShopCode(phone)) code.clear();
  };

  return (
    <>
      <AppBar title={text("acc_login_form_label")} actions={<LumoExit />} />
      <div className={styles.page}>
        <h2 className={styles.title}>{text("lx_verifiedOTP")}</h2>
        <p className={styles.guide}>{text("lx_verifiedText")}</p>
        <p className={styles.codeLabel}>{label}</p>
        <CodeField
          controller={code}
          label={label}
          oneTimeCode
          error={refusal}
          onChanged={() => setRefusal(undefined)}
          onCompleted={async otp => setRefusal(await signInWithShopCode(otp, from))}
        />
        <p className={styles.resend}>
          {seconds > 0 ? (
            `00:${`${seconds}`.padStart(2, "0")}`
          ) : (
            <LinkButton onPress={resend}>{text("lx_resendotp")}</LinkButton>
          )}
        </p>
        <div className={styles.foot}>
          <LinkButton onPress={changePhoneNumber}>{text("lx_change_phone_number")}</LinkButton>
        </div>
      </div>
    </>
  );
});
