import { exitApp, onBackButton } from "~/platform/app";
import { navigator } from "./Navigator";

/**
 * Makes the phone's back button and the browser's close what is on top. The browser always has one step of history
 * in front of the app's first page to take back; it holds no address and no argument of any page. Escape does the same,
 * but leaves no page.
 */
export function listenToBack(): void {
  const goBack = () => closeList() || navigator.back();
  onBackButton(() => goBack() || exitApp());

  const addStep = () => history.pushState(null, "");
  addEventListener("popstate", () => {
    if (goBack()) return addStep();
    history.back();
    // The app stays where nothing came before it in this tab.
    addEventListener("click", addStep, { capture: true, once: true });
  });
  addStep();

  addEventListener("keydown", ({ key }) => {
    if (key === "Escape" && !closeList() && navigator.stack.at(-1)?.kind !== "page") navigator.back();
  });
}

/** Closes the open list of a field, as a tap beside it does. */
function closeList(): boolean {
  const list = document.querySelector<HTMLElement>(":popover-open");
  list?.hidePopover();
  return list !== null;
}
