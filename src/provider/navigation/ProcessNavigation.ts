import { navigator } from "~/ui/navigator/Navigator";

/** Turns an action that comes from outside the screens, such as a campaign's link, into a screen. */
export const ProcessNavigation = {
  /** Opens what an action leads to. Until the actions have their screens, all lead to the page for what is to come. */
  onHandleAction(type: string, value: string, { extraValue = "0" } = {}): void {
    void navigator.push("/action", { type, value, extraValue });
  },
};
