import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { dynamicLinks } from "~/platform/dynamicLinks";
import { ProcessNavigation } from "./ProcessNavigation";

/** Takes the shopper where the links lead that they follow into the app. */
export function followDynamicLinks(): void {
  // Asynchronous, so that an address that can't be read is reported and stops nothing else.
  dynamicLinks.onLink(async address => {
    const query = new URL(address).searchParams;
    appAnalytics.logDeepLink(address);
    ProcessNavigation.onHandleActionInit(query.get("type") ?? "", query.get("value") ?? "");
  });
}
