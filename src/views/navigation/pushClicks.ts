import { addTracking } from "~/core/analytics/addTracking";
import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { read, untilRunEnds } from "~/core/read";
import { type PushMessage, push } from "~/platform/push";
import { NotificationProvider } from "~/provider/notification/NotificationProvider";
import { ReceiveNotificationHandler } from "~/provider/notification/ReceiveNotificationHandler";
import { ProcessNavigation } from "./ProcessNavigation";

/** Takes the shopper where the push messages lead that they tap, and lets the open pages know of those that come. */
export function followPushes(): void {
  untilRunEnds(
    push.onClick(processNotificationReceived),
    push.onArrival(async ({ data }) => ReceiveNotificationHandler.notificationReceivedHandler(data)),
    ReceiveNotificationHandler.onNewNotification.listen(({ type }) =>
      read(NotificationProvider).refresh(type),
    ),
  );
}

async function processNotificationReceived({ data, launchUrl }: PushMessage): Promise<void> {
  const json = new JsonReader(data ?? {});
  const [firstKey] = json.keys;
  if (firstKey === undefined) {
    if (launchUrl) await ProcessNavigation.onHandleAction("linktowebbrowser", launchUrl);
    return;
  }

  const type = json.looseText("type", "");
  const value = json.looseText("value", "");
  const extraValue = json.looseText("extraValue", "0");
  const origin = json.looseText("noti_from", "");
  // A short message has only one key, which is the type.
  const action = type ? { type, value } : { type: firstKey, value: json.looseText(firstKey, "") };
  if (origin) reportOpening(origin, json.all);
  await ProcessNavigation.onHandleAction(action.type, action.value, { extraValue });
}

/** Lets the back end know that a campaign's message was opened. */
function reportOpening(origin: string, data: object): void {
  void addTracking({
    phone: GlobalConfig.userInfoLoyalty?.phone ?? null,
    tracking_type: 1,
    tracking_name: "open_noti",
    event_type: "open_noti",
    event_name: "open_noti",
    event_action: "open_noti",
    metadata: JSON.stringify(data),
    event_value: origin,
  });
}
