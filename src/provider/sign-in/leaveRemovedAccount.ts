import { savedPhone } from "~/repository/sign-in/savedPhone";
import { registerGuest } from "../start/registerGuest";
import { onLogoutFinish } from "./onLogoutFinish";
import { endSignIn } from "./signOut";

/** Makes the app a guest's once the account is gone, also where the back end doesn't answer the sign-out any more. */
export async function leaveRemovedAccount(): Promise<void> {
  await savedPhone.forget();
  if (await endSignIn()) return;
  onLogoutFinish();
  await registerGuest();
}
