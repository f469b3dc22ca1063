import { JsonReader } from "~/core/JsonReader";
import { withTexts } from "~/locale/AppTranslations";
import { type EngagementData, engagement } from "~/platform/engagement";
import { type Action, carryOut, ProcessNavigation } from "./ProcessNavigation";
import { tappedPush } from "./tappedPush";

/** Takes the shopper where the marketing pushes and in-app messages lead that they tap. */
export function followEngagementClicks(): void {
  engagement.onPushClick(async data => openAtHome(openPush, readAction(data)));
  engagement.onInAppClick(async data => openAtHome(openAction, readAction(data)));
}

/** The home tab is there: it shows what was tapped before. */
export function openPendingPush(): void {
  tappedPush().isHomeReady = true;
  const open = tappedPush().open;
  // Forgotten first, so that one that is refused isn't repeated.
  tappedPush().open = undefined;
  open?.();
}

function readAction(data: EngagementData): Action {
  const json = new JsonReader(data);
  return {
    type: json.looseText("type", ""),
    value: json.looseText("value", ""),
    extraValue: json.looseText("extraValue", "").trim() || "0",
  };
}

function openAtHome(open: (action: Action) => Promise<void>, action: Action): void {
  if (tappedPush().isHomeReady) void open(action);
  else tappedPush().open = () => open(action);
}

async function openPush(action: Action): Promise<void> {
  if (action.type !== "mapping_voucher") return openAction(action);
  await carryOut(async () => {
    const { mapVoucher } = await withTexts(import("../voucher/mapVoucher"));
    await mapVoucher(action.value, action.extraValue);
  });
}

const openAction = ({ type, value, extraValue }: Action) =>
  ProcessNavigation.onHandleAction(type, value, { extraValue });
