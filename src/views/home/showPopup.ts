import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { text } from "~/locale/AppTranslations";
import type { PopupSpam } from "~/model/home/PopupSpam";
import { ask } from "~/ui/dialog/ask";
import { ProcessNavigation } from "../navigation/ProcessNavigation";
import { popUpAtHome } from "./shopperIsHome";

/** Shows a promotion over the home tab: a picture, or a title with a text. Resolves when it is closed. */
export async function showPopup(popup: PopupSpam): Promise<void> {
  const { id, name, title, description, image, cancelText, visitText } = popup;
  /** The events of games know only this spelling. */
  const isGame = popup.action === "linkToGame";
  const beforeOpen = async () => {
    await popUpAtHome();
    appAnalytics.logPopupSpam("show", id);
    if (isGame) appAnalytics.logNewEventGame("load popup", `${name}.001`, id, "popup");
  };
  const answer = await ask({
    ...(title ? { title, message: description } : { picture: { image, alt: description || text("visit") } }),
    answers: { close: cancelText || text("close"), visit: visitText || text("visit") },
    beforeOpen,
    tapOutside: true,
  });
  if (answer !== "visit") return;
  appAnalytics.logPopupSpam("visit", id);
  if (isGame) appAnalytics.logNewEventGame("click popup", `${name}.002`, id, "popup");
  void ProcessNavigation.onHandleAction(popup.action, popup.value, { extraValue: popup.extraValue });
}
