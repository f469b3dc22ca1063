import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { allowLocation, currentPosition, locationServiceOn, type Position } from "~/platform/location";
import { hasAppSettings } from "~/platform/settingsPage";
import { offerSettings } from "~/ui/dialog/offerSettings";
import { firstPageShown } from "../start/firstPageShown";

/** How long the phone may look for its position, and for an exact one. */
const PATIENCE = 5000;
const EXACT_PATIENCE = 15_000;

/** What the shopper lets the app use of the phone. */
export const PermissionRepository = {
  /** Where the shopper is; nothing when that isn't allowed or not known in time. */
  async getLocation({ askGPS = false, isExact = false } = {}): Promise<Position | undefined> {
    try {
      const isOn = await locationServiceOn();
      if (!isOn && !askGPS) return undefined;
      // Where the service is off, reading the position asks for the permission and for the service.
      if (isOn && !(await allowLocation())) return undefined;
      const position = await currentPosition(isExact ? EXACT_PATIENCE : PATIENCE, { isExact });
      void report(position);
      return position;
    } catch {
      return undefined;
    }
  },

  /** Whether a page may open that looks through the camera. In a browser, that page asks, and says what is missing. */
  async checkCameraPermission(): Promise<boolean> {
    if (!hasAppSettings()) return true;
    const { allowCamera } = await import("~/platform/camera");
    const permission = await allowCamera().catch(() => "refused");
    if (permission === "blocked") await PermissionRepository.showRequestOpenSetting();
    return permission === "granted";
  },

  /** Offers the phone's settings to who refused the location. */
  showPopupOpenSetting(): Promise<void> {
    return offer("permission_location_title", "permission_location_desc");
  },

  /** Offers the phone's settings to who refused the camera. */
  showRequestOpenSetting(): Promise<void> {
    return offer("ask_permission_setting_title", "ask_permission_setting");
  },
};

/** Hands the position to the analytics, whose code the start-up doesn't wait for. */
async function report(position: Position): Promise<void> {
  await firstPageShown();
  const { LogNearestStore } = await import("../store/LogNearestStore");
  await read(LogNearestStore).logLocationTrack(position);
}

async function offer(titleKey: string, messageKey: string): Promise<void> {
  const answers = { cancel: text("cancel"), open: text("open_setting") };
  await offerSettings({ title: text(titleKey), message: text(messageKey), ...answers });
}
