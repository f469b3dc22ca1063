import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { text } from "~/locale/AppTranslations";
import type { UserInfo } from "~/model/account/UserInfo";
import type { LoginInfo } from "~/model/member/LoginInfo";
import { CardHolderForm } from "~/provider/member/CardHolderForm";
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
  const [form] = useState(() => new CardHolderForm(knownOf(user)));
  useEffect(
    () => appAnalytics.logAccountRegister(`input_information_${cardChoice === 1 ? "no_card" : "card_hoder"}`),
    [cardChoice],
  );
  const submit = async () => {
    const refusal = await behindLoading(() => saveHolder(form, loginInfo));
    if (refusal) AppSnackBar.showFlushbar(text(refusal));
    else openFinish(loginInfo);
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

/** Stands in for a birthday that nobody has told. */
const NO_BIRTHDAY = "1970-01-01";

/** What the shop has made up for a new customer is left out. */
function knownOf({ firstName, lastName, birthAt, gender, email, phone, userStatus }: UserInfo) {
  const nameOf = (name: string) => (name === `User_${phone}` ? "" : name);
  return {
    firstname: nameOf(firstName),
    lastname: nameOf(lastName),
    dob: userStatus === 3 || birthAt === NO_BIRTHDAY ? "" : birthAt,
    gender: gender === 0 ? "female" : "male",
    email,
  };
}
