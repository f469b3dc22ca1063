/*
 * Takes an e-mail address, has it checked and passes the login on to the next page with the
 * address put in. A single control of a CardHolderForm is used, so the field is the same "email"
 * as in the full form. What the page says above the field depends on whether an address was known
 * already.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { text } from "~/locale/AppTranslations";
import type { LoginInfo } from "~/model/member/LoginInfo";
import { CardHolderForm } from "~/provider/member/CardHolderForm";
import { verifyHolderEmail } from "~/provider/member/verifyHolderEmail";
import { AppBar } from "~/ui/AppBar";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { Form } from "~/ui/form/Form";
import { TextField } from "~/ui/form/TextField";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";
import { LumoSkip } from "../LumoSkip";

/** Asks the holder of a points card for an e-mail address, before the rest. */
export const EmailVerify = observer(function EmailVerify({ loginInfo }: { loginInfo: LoginInfo }) {
  const { user, cardChoice } = loginInfo;
  // Who has given none is known by the phone number.
  const known = user.email === user.phone ? "" : user.email;
  // A user whose phone and email are both "0356789012" starts with an empty field and the text for
  // a new address. The control is built once, so typing survives re-renders.
  const [email] = useState(() => new CardHolderForm({ email: known }).control("email"));
  useEffect(
    () => appAnalytics.logAccountRegister(`email_verify_${cardChoice === 1 ? "no_card" : "card_hoder"}`),
    [cardChoice],
  );
  const submit = async () => {
    const refusal = await behindLoading(() => verifyHolderEmail(user, email.value), text("lx_verified"));
    if (refusal !== undefined) return AppSnackBar.showFlushbar(text(refusal));
    // A copy carries the new address, so the loginInfo given to this page keeps its old one. The
    // next page is pushed, which lets the customer come back and correct the address.
    const holder = { ...user, email: email.value };
    void navigator.push("/account-information", { loginInfo: { ...loginInfo, user: holder } });
  };
  return (
    <>
      <AppBar title={text("lx_update_email")} actions={<LumoSkip />} />
      <Form button={text("lx_next")} onSubmit={submit}>
        {known ? (
          <p>
            {text("lx_email_hint1")}
            <b>{text("lx_email_hint2")}</b>
            {text("lx_email_hint3")}
          </p>
        ) : (
          <p>{text("lx_email_on_create_new")}</p>
        )}
        <TextField control={email} label={text("lx_hint_lable_your_email")} />
      </Form>
    </>
  );
});
