/*
 * Places LanguageChoice on a page of its own, under a bar with the notification icon. The page
 * keeps no state, since the choice reads and changes the app's language itself.
 */
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { AppBar } from "~/ui/AppBar";
import { ScrollView } from "~/ui/list/ScrollView";
import { NotificationIcon } from "~/views/notification/NotificationIcon";
import { LanguageChoice } from "./LanguageChoice";

/** Lets the shopper choose the app's language. */
export const LanguageSelectorPage = observer(function LanguageSelectorPage() {
  return (
    <>
      <AppBar title={text("acc_setting_language")} actions={<NotificationIcon />} />
      <ScrollView>
        <LanguageChoice />
      </ScrollView>
    </>
  );
});
