import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { oneAtATime } from "~/core/oneAtATime";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import type { Game } from "~/model/game/Game";
import { ViewIndex } from "~/provider/home/ViewIndex";
import { AppsflyerProvider } from "~/provider/utility/AppsflyerProvider";
import { ask } from "~/ui/dialog/ask";
import { navigator } from "~/ui/navigator/Navigator";
import { share } from "~/ui/share";
import { openCart } from "../cart/openCart";
import { ProcessNavigation } from "../navigation/ProcessNavigation";
import { showTab } from "../navigation/simpleTargets";

/** What a game tells: "action=voucher_detail&data=123". */
interface Message {
  data: string;
  extraValue: string;
  eventId?: string;
  eventName?: string;
}

/** What the member wins leads them on, over the home tab. */
const targets: Record<string, (message: Message) => unknown> = {
  finish_score: openCart,
  voucher: () => navigator.push("/my-voucher"),
  voucher_detail: ({ data }) => ProcessNavigation.onHandleAction("linktovoucher", data, { extraValue: "1" }),
  vendorpage: openCallBack,
  category: () => ProcessNavigation.onHandleAction("linktoecmcategory", "0"),
  flashsale: ({ data, extraValue }) =>
    ProcessNavigation.onHandleAction("linktoflashsaledetail", data, { extraValue }),
};

/** Does what a game asks for. Where it leads nowhere, the game alone is closed. */
export function followGame(message: string, { id }: Game, close: () => void): void {
  const action = partOf(message, "action") ?? "";
  const { data, extraValue, eventId, eventName } = readMessage(message);
  if (action === "logging") {
    if (eventId && eventName) appAnalytics.logNewEventGame(eventName, eventId, id, "game");
  } else if (action === "share") void shareInvitation();
  else if (action === "quit") navigator.popUntil("/home");
  else if (Object.hasOwn(targets, action)) {
    if (data === "0") close();
    else {
      showTab(ViewIndex.Home);
      void targets[action]({ data, extraValue });
    }
  }
}

function readMessage(message: string): Message {
  // These count only behind something else.
  const later = (key: string) => (message.startsWith(`${key}=`) ? undefined : partOf(message, key));
  return {
    data: partOf(message.split("&extra_value=")[0], "data") ?? "",
    extraValue: later("extra_value") ?? "0",
    eventId: later("event_id"),
    eventName: later("event_name"),
  };
}

/** The value behind the first place where a key stands. */
function partOf(message: string, key: string): string | undefined {
  const [, ...rest] = message.split(`${key}=`);
  return rest[0]?.split("&")[0];
}

const CALL_BACKS: Record<string, string | undefined> = {
  vendor: "linktostalldetail",
  flashsale: "linktoflashsaledetail",
  category: "linktoecmcategory",
  campaign: "linktocampaign",
};

/** Opens what the remote configuration names for all games. */
function openCallBack(): void {
  const { linkTo = "", value = "0", extraValue } = GlobalConfig.appInfo?.gameCallBack ?? {};
  const action = CALL_BACKS[linkTo];
  if (action) void ProcessNavigation.onHandleAction(action, value, { extraValue });
}

/** Lets the member share the invite link. The phone would refuse to do so twice at a time. */
const shareInvitation = oneAtATime(async () => {
  const { inviteLink } = read(AppsflyerProvider);
  if (!inviteLink) return;
  const isShared = await share({ url: inviteLink });
  if (isShared) void read(AppsflyerProvider).validateClickedInviteLink();
  else await tellNotShared();
});

async function tellNotShared(): Promise<void> {
  const answers = { close: text("k_personalize_got_it") };
  await ask({ title: text("attention"), message: text("dismiss_share"), answers });
}
