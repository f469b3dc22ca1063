/*
 * Lets the holder complete name, birthday and gender, and saves them with the login that was
 * passed in. A refusal is shown and leaves the page with its input, so the customer can try again;
 * a success moves on to the closing notice.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { text } from "~/locale/AppTranslations";
import type { LoginInfo } from "~/model/member/LoginInfo";
import { CardHolderForm, knownOf } from "~/provider/member/CardHolderForm";
import { saveHolder } from "~/provider/member/saveHolder";
import { AppBar } from "~/ui/AppBar";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { Form } from "~/ui/form/Form";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { LumoSkip } from "../LumoSkip";
import { openFinish } from "./FinishCreateLumo";
import { PersonFields } from "./PersonFields";

/** The holder of a points card fills in who they are, after the e-mail address. */
export const Information = observer(function Information({ loginInfo }: { loginInfo: LoginInfo }) {
  const { user, cardChoice } = loginInfo;
  // 0 becomes "female" and anything else, a missing gender included, becomes "male", so the form
  // starts with one of the two.
  const gender = user.gender === 0 ? "female" : "male";
  // The later keys win over those of knownOf: the address is the one in user, which the e-mail
  // step has put there, and the gender is the one worked out above.
  const [form] = useState(() => new CardHolderForm({ ...knownOf(user), email: user.email, gender }));
  useEffect(
    () => appAnalytics.logAccountRegister(`input_information_${cardChoice === 1 ? "no_card" : "card_hoder"}`),
    [cardChoice],
  );
  const submit = async () => {
    const refusal = await behindLoading(() => saveHolder(form, loginInfo));
    if (refusal === undefined) openFinish(loginInfo);
    else AppSnackBar.showFlushbar(text(refusal));
  };
  return (
    <>
      <AppBar title={text("lx_information")} actions={<LumoSkip />} />
      <Form button={text("lx_next")} onSubmit={submit}>
        <p>{text("lx_information_body")}</p>
        {user.firstName && <p>{text("lx_name_hint")}</p>}
        <PersonFields form={form} />
      </Form>
    </>
  );
});
