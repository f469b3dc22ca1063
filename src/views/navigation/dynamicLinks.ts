import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { untilRunEnds } from "~/core/read";
import { withTexts } from "~/locale/AppTranslations";
import { dynamicLinks } from "~/platform/dynamicLinks";
import { ProcessNavigation } from "./ProcessNavigation";

/** Takes the shopper where the links lead that they follow into the app. */
export function followDynamicLinks(): void {
  // Asynchronous, so that an address that can't be read is reported and stops nothing else.
  const open = async (address: string) => {
    const query = new URL(address).searchParams;
    if (await isPayment(query)) return;
    appAnalytics.logDeepLink(address);
    ProcessNavigation.onHandleActionInit(query.get("type") ?? "", query.get("value") ?? "");
  };
  untilRunEnds(dynamicLinks.onLink(open));
}

/** A payment service leads back into the app with a link that tells what came of it. */
async function isPayment(query: URLSearchParams): Promise<boolean> {
  if (!query.has("resultCode") && !query.has("message")) return false;
  const { takePaymentLink } = await withTexts(import("../checkout/payment/paymentLinks"));
  return takePaymentLink(query);
}
