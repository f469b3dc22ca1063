import type { CardAction } from "~/platform/engagementCards";
import { navigator } from "~/ui/navigator/Navigator";
import { ProcessNavigation } from "../navigation/ProcessNavigation";

/** Opens what the first action of a card leads to, over the home page. */
export function navigateFromMoEngage(actions: CardAction[] | undefined): void {
  const action = actions?.[0];
  if (!action) return;
  const { type = "", value = "", extraValue = "0" } = action;
  navigator.popUntil("/home");
  void ProcessNavigation.onHandleAction(type, value, { extraValue });
}
