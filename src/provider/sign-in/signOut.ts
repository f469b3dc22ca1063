import { AccountRepository } from "~/repository/account/AccountRepository";
import { onLogoutFinish } from "./onLogoutFinish";

/** Signs out because the shopper wants to. False when the back end didn't answer: then nothing has changed. */
export async function signOut(): Promise<boolean> {
  const guest = await AccountRepository.logout();
  if (guest) onLogoutFinish(guest.token);
  return guest !== undefined;
}
