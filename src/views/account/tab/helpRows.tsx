/*
 * Defines the help rows: one calls the hotline, the other two open pages of the app.
 */
import { CircleHelp, MessageCircle, Phone } from "lucide-react";
import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { remoteSwitches } from "~/core/remoteSwitches";
import { settings } from "~/core/settings";
import { callPhone } from "~/platform/app";
import { ListItemCommon } from "./ListItemCommon";
import { ListItemNavigation } from "./ListItemNavigation";

/** The rows that lead to somebody who helps. */

export function CallRow() {
  // The number is looked up at the press, so one that arrived after the row was drawn is still
  // used. An empty hotline falls back to the one in settings as well, because of "||".
  const call = () => callPhone(GlobalConfig.appInfo?.hotlineNumber || settings.hotline);
  return <ListItemCommon icon={<Phone />} titleKey="acc_setting_call" onPress={call} />;
}

export function QuestionsRow() {
  return <ListItemNavigation icon={<CircleHelp />} titleKey="acc_setting_faq" page="/account-faq" />;
}

/** Only while the chain takes letters. */
export const ContactRow = observer(function ContactRow() {
  // With the switch off the row gives null and leaves nothing in the list.
  if (!remoteSwitches.isOn("supportForm")) return null;
  return (
    <ListItemNavigation icon={<MessageCircle />} titleKey="acc_setting_contact" page="/account-contact" />
  );
});
