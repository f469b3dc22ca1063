import { application } from "~/locale/application";
import { StoreRepository } from "~/repository/store/StoreRepository";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { InitAPIBloc, storedRegistration } from "./InitAPIBloc";

/**
 * Registers the device anew for who goes on as a guest, where a member's session has taken the registration along. Who
 * signs in needs the one before: a token counts only with the registration that asked for it. False when the back end
 * gives none: as a guest nobody could fill a cart then.
 */
export async function registerGuest(): Promise<boolean> {
  if (await storedRegistration()) return true;
  if (!(await behindLoading(() => new InitAPIBloc().init()))) return false;
  void application.syncLanguage();
  void StoreRepository.saveStoreToCustomer();
  return true;
}
