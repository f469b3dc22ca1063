/*
 * Puts the work behind the home shell into an order that leaves the first page undisturbed.
 * Nothing but the first-use report starts before that page is shown and the browser is idle. Some
 * followers then load side by side, while preloading, popups and consent wait until the page is
 * filled.
 */
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { loadCode } from "~/core/retry";
import { StorageManager } from "~/core/storage/StorageManager";
import { withTexts } from "~/locale/AppTranslations";
import { whenIdle } from "~/platform/idle";
import { firstPageFilled, firstPageShown } from "~/provider/start/firstPageShown";
import { navigator } from "~/ui/navigator/Navigator";

/** The pages that shoppers open first from home. */
const NEXT = ["/ecm-product-detail", "/cart", "/ecm-search-product", "/choose-store", "/sign_in"] as const;

/** What begins when the shopper reaches the home shell. */
export function startHome(fromView: string | undefined): void {
  // Not awaited, so reading the storage holds up nothing; without a previous view there is no
  // report.
  if (fromView) void reportFirstUse(fromView);
  // The tab that the shopper looks at comes first.
  void firstPageShown()
    .then(whenIdle)
    .then(async () => {
      // A chain of its own: followOpenOrder is loaded only after loadBehindHome has resolved, and
      // a failure there keeps it from starting.
      void loadCode(() => withTexts(import("~/provider/home/loadBehindHome")))
        .then(it => it.loadBehindHome())
        .then(() => loadCode(() => withTexts(import("../checkout/result/followOpenOrder"))))
        .then(it => it.followOpenOrder());
      void loadCode(() => withTexts(import("../cart/tellRefusals"))).then(it => it.tellRefusals());
      void loadCode(() => withTexts(import("../navigation/followOutside"))).then(it => it.followOutside());
      await firstPageFilled();
      for (const page of NEXT) navigator.preload(page);
      const exchange = loadCode(() => withTexts(import("../voucher/exchange/settleExchange")));
      void exchange.then(({ followExchange }) => followExchange());
      const { startPopups } = await loadCode(() => withTexts(import("../navigation/checkPopup")));
      // Awaited so that the consent is followed only after startPopups has resolved.
      await startPopups();
      const { followConsent } = await loadCode(() => withTexts(import("../account/consent/followConsent")));
      followConsent();
    });
}

async function reportFirstUse(fromView: string): Promise<void> {
  // A source that was not stored is reported as null rather than undefined.
  const mediaSource = (await StorageManager.getObjectByKey("media_source")) ?? null;
  appAnalytics.logLoyaltyNewEventSystem("021.000", "use_app_first_time", {
    previous_screen_name: fromView,
    media_source: mediaSource,
  });
}
