/*
 * Opens a promotion as a dialog and reports what the shopper does with it. `showPopup` logs the
 * showing, opens the view and waits until the dialog is closed. A visit is logged in the view,
 * which then closes itself and follows the action of the promotion. Games get an additional event
 * in both steps, ending in `.001` when shown and `.002` when visited.
 */
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { text } from "~/locale/AppTranslations";
import type { PopupSpam } from "~/model/home/PopupSpam";
import { PictureDialog } from "~/ui/dialog/PictureDialog";
import { useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import { ProcessNavigation } from "../navigation/ProcessNavigation";
import styles from "./PopupSpamView.module.css";

/** Shows a promotion. Resolves when it is closed. */
export async function showPopup(popup: PopupSpam): Promise<void> {
  appAnalytics.logPopupSpam("show", popup.id);
  if (isGame(popup)) appAnalytics.logNewEventGame("load popup", `${popup.name}.001`, popup.id, "popup");
  // The label names the dialog for assistive technology, also when it is only a picture.
  await navigator.open(<PopupSpamView popup={popup} />, { tapOutside: true, label: wordsOf(popup) });
}

/** A picture that is itself the way to the promotion, or a text with a button for it. */
const PopupSpamView = observer(function PopupSpamView({ popup }: { popup: PopupSpam }) {
  const close = useClose();
  const { title, description, image, cancelText, visitText } = popup;
  const visit = () => {
    appAnalytics.logPopupSpam("visit", popup.id);
    if (isGame(popup)) appAnalytics.logNewEventGame("click popup", `${popup.name}.002`, popup.id, "popup");
    // Closes before the action is followed, so that the page it leads to doesn't open on top of
    // the dialog.
    close();
    void ProcessNavigation.onHandleAction(popup.action, popup.value, { extraValue: popup.extraValue });
  };
  // The title alone decides the form. A promotion with only a description is shown as a picture,
  // with the description as its alternative text.
  if (!title) return <PictureDialog image={image} alt={wordsOf(popup)} onPress={visit} />;
  return (
    <div className={styles.card}>
      <h2 className={styles.title}>{title}</h2>
      {description && <p className={styles.description}>{description}</p>}
      <div className={styles.buttons}>
        <button type="button" className={styles.button} onClick={() => close()}>
          {cancelText || text("close").toUpperCase()}
        </button>
        <button type="button" className={styles.visit} onClick={visit}>
          {visitText || text("visit").toUpperCase()}
        </button>
      </div>
    </div>
  );
});

/** The events of games know only this spelling. */
const isGame = ({ action }: PopupSpam) => action === "linkToGame";

/**
 * `||` rather than `??`, so that an empty title gives way to the description too, and an empty
 * description to the general word.
 */
const wordsOf = ({ title, description }: PopupSpam) => title || description || text("visit");
