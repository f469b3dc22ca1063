import { oncePerRun, read } from "~/core/read";
import { PermissionRepository } from "~/provider/permission/PermissionRepository";
import { ChooseStoreProvider } from "~/provider/store/ChooseStoreProvider";

/** The phone's settings are offered once a run. */
const settingsOffer = oncePerRun(() => ({ isShown: false, isOpen: false }));

/**
 * Puts the stores in the order of their distances, if the shopper lets the app know where they are. Resolves to
 * whether it knows.
 */
export async function requestLocation(options: { askGPS: boolean }): Promise<boolean> {
  const offer = settingsOffer();
  if (offer.isOpen) return false;
  const position = await PermissionRepository.getLocation(options);
  if (position) {
    read(ChooseStoreProvider).updateDistanceMatrix(position.latitude, position.longitude);
    return true;
  }
  if (!offer.isShown) {
    offer.isShown = true;
    offer.isOpen = true;
    await PermissionRepository.showPopupOpenSetting();
    offer.isOpen = false;
  }
  return false;
}
