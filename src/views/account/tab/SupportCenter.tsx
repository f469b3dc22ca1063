/*
 * Lays out the help page as an app bar over three rows. The rows come from helpRows and hold their
 * own behaviour, so the page passes them nothing.
 */
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { AppBar } from "~/ui/AppBar";
import { ScrollView } from "~/ui/list/ScrollView";
import { CallRow, ContactRow, QuestionsRow } from "./helpRows";

/** The ways to somebody who helps. */
export const SupportCenter = observer(function SupportCenter() {
  return (
    <>
      <AppBar title={text("acc_setting_support_center")} />
      <ScrollView>
        <CallRow />
        <QuestionsRow />
        <ContactRow />
      </ScrollView>
    </>
  );
});
