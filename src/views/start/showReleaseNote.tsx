/*
 * Asks whether to update and, once the dialog lets an answer through, replaces the whole stack
 * with the first page.
 */
import { GlobalConfig } from "~/core/GlobalConfig";
import { settings } from "~/core/settings";
import { text } from "~/locale/AppTranslations";
import { exitApp, openOutside } from "~/platform/app";
import { ask } from "~/ui/dialog/ask";
import { navigator } from "~/ui/navigator/Navigator";
import { ServerHtml } from "~/ui/ServerHtml";
import styles from "./showReleaseNote.module.css";

/** Tells of a newer version, and lets the shopper past it unless it is required. */
export async function showReleaseNote(): Promise<void> {
  const { releaseNote, forceUpdate } = GlobalConfig.appInfo ?? {};
  // Without appInfo this is false too, so the update counts as optional.
  const isForced = forceUpdate === 1;
  const answer = await ask({
    title: text("popup_update_version_title"),
    message: (
      <>
        <p>{text("popup_update_version_message")}</p>
        <ServerHtml html={releaseNote || text("popup_update_version_note")} className={styles.note} />
      </>
    ),
    answers: { leave: text(isForced ? "exit" : "continue"), update: text("update") },
    // True lets the answer through, which happens just for leaving an optional update. Opening the
    // store page must not lead on into the app.
    onAnswer: answer => {
      if (answer === "update") openOutside(settings.storePage);
      else if (isForced) exitApp();
      else return true;
      return false;
    },
    back: false,
  });
  // Ids below 1 mean no store: -1 leads to the welcome page, 10 to the home page.
  if (answer) void navigator.replaceAll(GlobalConfig.storeId < 1 ? "/welcome" : "/home");
}
