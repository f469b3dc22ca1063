/*
 * Collects the personal data of a card holder and hands it to registerCardHolder together with the
 * road that led here. The form is filled from the holder of a linked card, or else from the
 * current user, and the fields write straight into its controls. Choosing a ward moves the focus
 * to the house number, which is found by the input name "address", so that name has to stay.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { CardHolderForm, knownOf } from "~/provider/member/CardHolderForm";
import { type Road, registerCardHolder } from "~/provider/member/registerCardHolder";
import { AppBar } from "~/ui/AppBar";
import { Form } from "~/ui/form/Form";
import { TextField } from "~/ui/form/TextField";
import { AppNetworkImage } from "~/ui/image/AppNetworkImage";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { useBack } from "~/ui/navigator/entryContext";
import { RegionFields } from "~/views/address/RegionFields";
import { LumoSkip } from "../LumoSkip";
import styles from "./AccountPersonal.module.css";
import { PersonFields } from "./PersonFields";

/** The holder of a points card fills in who they are. */
export const AccountPersonal = observer(function AccountPersonal(road: Road) {
  const { linked } = road;
  // Built once on the first render, so later changes of the user don't overwrite what was typed.
  // Without a customer the form gets undefined and starts with no known values.
  const [form] = useState(() => {
    const customer = linked ?? GlobalConfig.userInfo;
    return new CardHolderForm(customer && knownOf(customer));
  });
  useEffect(() => appAnalytics.logAccountRegister("fill_information"), []);
  useBack(() => !GlobalConfig.isLogin);
  const { linkInfoBanner, createInfoBanner } = GlobalConfig.appInfo ?? {};
  const banner = linked ? linkInfoBanner : createInfoBanner;
  const submit = async () => {
    // Undefined means there is nothing to complain of; anything else is the key of a text to show.
    // The page itself doesn't navigate after a success.
    const refusal = await registerCardHolder(form, road);
    if (refusal !== undefined) AppSnackBar.showFlushbar(text(refusal));
  };
  return (
    <>
      <AppBar title={text("acc_update_personal_title")} back={false} actions={<LumoSkip />} />
      <Form guide={text("acc_update_personal_desc")} button={text("continue")} onSubmit={submit}>
        {banner && (
          <div className={styles.banner}>
            <AppNetworkImage image={banner} />
          </div>
        )}
        <PersonFields form={form} hasMiddleName />
        <TextField control={form.control("email")} label="Email" />
        <RegionFields
          regions={form.regions}
          onWard={() => document.querySelector<HTMLInputElement>("input[name=address]")?.focus()}
        />
        <TextField
          control={form.control("address")}
          label={text("personal_account_house_number")}
          note={text("street_help")}
          autoComplete="street-address"
        />
      </Form>
    </>
  );
});
