/*
 * Loads the shopper's notification settings and shows them as two groups of switches. Flipping a
 * switch changes only a local copy; the button at the foot sends the whole copy to the repository
 * and reports the outcome in a snack bar.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ApiResponse } from "~/core/ApiResponse";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import type { NotificationSettings } from "~/model/account/NotificationSettings";
import { AccountRepository } from "~/repository/account/AccountRepository";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { Loaded } from "~/ui/Loaded";
import { ScrollView } from "~/ui/list/ScrollView";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { PageFoot } from "~/ui/PageFoot";
import { Section } from "~/ui/Section";
import { SwitchRow } from "~/ui/SwitchRow";
import { NotificationIcon } from "~/views/notification/NotificationIcon";

type Name = keyof NotificationSettings;

/**
 * Each pair is a field of the settings and the translation key of its row. The field also serves
 * as the React key, so it may stand only once in a list.
 */
const NEWS: [Name, string][] = [
  ["notiCoupon", "acc_setting_get_promotion"],
  ["notiGame", "acc_setting_get_game"],
  ["notiNews", "acc_setting_get_news"],
];
const WAYS: [Name, string][] = [
  ["emailMkt", "acc_setting_via_email"],
  ["SMSMkt", "acc_setting_via_sms"],
  ["notification", "acc_setting_via_app"],
];

/** Lets the shopper say which news may come, and by which ways. */
export const AccountNotifications = observer(function AccountNotifications() {
  // The initializer function makes one ApiResponse per mount; without it every render would build
  // another.
  const [settings] = useState(() => new ApiResponse(AccountRepository.getSettingNotifications));
  return (
    <>
      <AppBar title={text("acc_setting_notification")} actions={<NotificationIcon />} />
      <Loaded of={settings}>{stored => <Switches stored={stored} />}</Loaded>
    </>
  );
});

const Switches = observer(function Switches({ stored }: { stored: NotificationSettings }) {
  // The stored settings count only at mount. Later ones wouldn't replace what the shopper has
  // chosen here.
  const [chosen, setChosen] = useState(stored);
  const update = async () => {
    const { languageCode: language } = GlobalConfig;
    // The update takes numbers for the switches, and all fields go along, not just the changed
    // ones: { notiCoupon: true, SMSMkt: false } becomes { notiCoupon: 1, SMSMkt: 0 } beside the
    // language.
    const switches = Object.entries(chosen).map(([name, isOn]) => [name, isOn ? 1 : 0]);
    const setting = { language, ...Object.fromEntries(switches) };
    const isDone = await behindLoading(() => AccountRepository.updateSettingNotifications(setting));
    // After a failure the switches stay as chosen, so the shopper can press the button again.
    AppSnackBar.showFlushbar(text(isDone ? "acc_update_success" : "some_thing_wrong"));
  };
  const row = ([name, titleKey]: [Name, string]) => (
    <SwitchRow key={name} checked={chosen[name]} onChange={isOn => setChosen({ ...chosen, [name]: isOn })}>
      {text(titleKey)}
    </SwitchRow>
  );
  return (
    <>
      <ScrollView>
        <Section title={text("acc_setting_notification_title")}>{NEWS.map(row)}</Section>
        <Section title={text("acc_setting_via")}>{WAYS.map(row)}</Section>
      </ScrollView>
      <PageFoot>
        <PrimaryButton onPress={update}>{text("acc_setting_update")}</PrimaryButton>
      </PageFoot>
    </>
  );
});
