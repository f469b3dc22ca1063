import { read } from "~/core/read";
import { PermissionRepository } from "~/provider/permission/PermissionRepository";
import { ChooseStoreProvider } from "~/provider/store/ChooseStoreProvider";

/** The phone's settings are offered once a run. */
let locationPopupShown = false;
let locationPopupOpen = false;

/**
 * Puts the stores in the order of their distances, if the shopper lets the app know where they are. Resolves to
 * whether it knows.
 */
export async function requestLocation(options: { askGPS: boolean }): Promise<boolean> {
  if (locationPopupOpen) return false;
  const position = await PermissionRepository.getLocation(options);
  if (position) {
    read(ChooseStoreProvider).updateDistanceMatrix(position.latitude, position.longitude);
    return true;
  }
  if (!locationPopupShown) {
    locationPopupShown = true;
    locationPopupOpen = true;
    await PermissionRepository.showPopupOpenSetting();
    locationPopupOpen = false;
  }
  return false;
}
