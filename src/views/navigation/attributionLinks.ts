import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { currentStore } from "~/core/currentStore";
import { JsonReader } from "~/core/JsonReader";
import { appOneSignal } from "~/core/push/AppOneSignal";
import { oncePerRun, read, untilRunEnds } from "~/core/read";
import { StorageManager } from "~/core/storage/StorageManager";
import { withTexts } from "~/locale/AppTranslations";
import { onResume } from "~/platform/app";
import { attribution, type DeepLink } from "~/platform/attribution";
import { AppsflyerProvider } from "~/provider/utility/AppsflyerProvider";
import { ProcessNavigation } from "./ProcessNavigation";

/** What the link of a campaign or an invitation tells. */
interface Link {
  value?: string;
  navigateTo?: string;
  extra?: string;
  isDeferred: boolean;
  mediaSource: string;
  campaign: string;
}

const REGISTER_AT_STORE = "register_base_store";
const INVITATIONS = ["User_invite", "af_app_invites"];

interface Visit {
  /** The last link, until it has opened its screen. */
  pending?: Link;
  /** Whether a link has opened its screen since the shopper last came to the app. */
  deeplinkConsumed: boolean;
}

const visit = oncePerRun((): Visit => ({ deeplinkConsumed: false }));

/** Starts the attribution service, and takes shoppers where its links lead. Each page that may be the first calls it. */
export function followAttributionLinks(): void {
  read(AppsflyerProvider);
  appAnalytics.initForSetCustomerId();
  attribution.enableFacebookDeferredApplinks();
  attribution.updateServerUninstallToken(appOneSignal.pushToken);
  listen();
  attribution.start();
}

const listen = oncePerRun(() => {
  const comeBack = () => {
    visit().deeplinkConsumed = false;
    // The service may have told of the link before the phone told that the app is back.
    void openPending();
  };
  untilRunEnds(
    attribution.onInstallConversionData(openPending),
    attribution.onDeepLinking(take),
    onResume(comeBack),
  );
});

async function take({ status, deepLink }: DeepLink): Promise<void> {
  if (status === "NOT_FOUND" || !deepLink) return;
  const link = readLink(new JsonReader(deepLink));
  await keepOrigin(link);
  const game = invitedGame(link);
  visit().pending = game || link.navigateTo === REGISTER_AT_STORE ? undefined : link;
  if (game) await ProcessNavigation.onHandleAction("linktogame", `${game}`);
  else await openPending();
}

function readLink(json: JsonReader): Link {
  const textOf = (...keys: string[]) => {
    const value = keys.map(key => json.value(key)).find(value => value !== undefined);
    return value === undefined ? undefined : `${value}`;
  };
  return {
    value: textOf("deep_link_value"),
    navigateTo: textOf("deep_link_sub1", "af_sub1"),
    extra: textOf("deep_link_sub2", "af_sub2"),
    isDeferred: json.value("is_deferred") === true,
    mediaSource: textOf("media_source") ?? "",
    campaign: textOf("campaign") ?? "",
  };
}

/** Keeps where the shopper came from, for the registration and its events. */
async function keepOrigin({ value, navigateTo, isDeferred, mediaSource }: Link): Promise<void> {
  await StorageManager.setStorage("media_source", mediaSource);
  // The value becomes a header of the registration, which takes no other characters.
  if (!value || !/^[\w-]+$/.test(value)) return;
  const isRegistration = navigateTo === REGISTER_AT_STORE;
  const isStore = currentStore.storeList.data?.some(({ siteCode }) => `${siteCode}` === value);
  if (isRegistration || isStore) await StorageManager.setStorage("storeIdRegister", value);
  if (isRegistration && isDeferred) await StorageManager.setStorage("af_site_code", value);
}

/** The game to which a member invites with a campaign such as "GAME_7". */
function invitedGame({ mediaSource, campaign }: Link): number {
  const [, id] = campaign.match(/^[^_]*GAME_(\d+)$/) ?? [];
  return INVITATIONS.includes(mediaSource) ? Number(id ?? 0) : 0;
}

/** Opens the screen of the pending link. Until the shopper has left the app and come back, only one link does so. */
async function openPending(): Promise<void> {
  const { pending, deeplinkConsumed } = visit();
  const { value, navigateTo, extra } = pending ?? {};
  if (!value || !navigateTo || deeplinkConsumed) return;
  Object.assign(visit(), { pending: undefined, deeplinkConsumed: true });
  const { openLink } = await withTexts(import("./openLink"));
  await openLink(navigateTo, value, extra);
}
