import { exitApp, onBackButton } from "~/platform/app";
import { navigator } from "./Navigator";

/**
 * Makes the phone's back button and the browser's close what is on top. The browser always has one step of history
 * in front of the app's first page to take back; it holds no address and no argument of any page.
 */
export function listenToBack(): void {
  onBackButton(() => navigator.back() || exitApp());

  const addStep = () => history.pushState(null, "");
  addEventListener("popstate", () => (navigator.back() ? addStep() : history.back()));
  addStep();
}
