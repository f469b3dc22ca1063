import { read } from "~/core/read";
import { thisRun } from "~/core/thisRun";
import { wait } from "~/core/wait";
import { AccountRepository } from "~/repository/account/AccountRepository";
import { ECMProvider } from "../cart/ECMProvider";
import { registerGuest } from "../start/registerGuest";
import { onLogoutFinish } from "./onLogoutFinish";

/** Milliseconds for which the sign-out waits for the cart. */
const PATIENCE = 10_000;

/** Signs out because the shopper wants to. False when the back end didn't answer: then nothing has changed. */
export async function signOut(): Promise<boolean> {
  // What has just been changed in a cart only its member can save.
  await Promise.race([read(ECMProvider).settled(), wait(PATIENCE)]);
  const isOut = await endSignIn();
  if (isOut) await registerGuest();
  return isOut;
}

/** The same for whom the back end doesn't know any more, and who has no cart to save. */
export function endSignIn(): Promise<boolean> {
  thisRun.signingOut = leave().finally(() => (thisRun.signingOut = undefined));
  return thisRun.signingOut;
}

async function leave(): Promise<boolean> {
  const guest = await AccountRepository.logout();
  if (guest) onLogoutFinish(guest.token);
  return guest !== undefined;
}
