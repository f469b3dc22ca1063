import { read } from "~/core/read";
import { wait } from "~/core/wait";
import { AccountRepository } from "~/repository/account/AccountRepository";
import { ECMProvider } from "../cart/ECMProvider";
import { registerGuest } from "../start/registerGuest";
import { leaving } from "./leaving";
import { onLogoutFinish } from "./onLogoutFinish";

/** Milliseconds for which the sign-out waits for the cart. */
const PATIENCE = 10_000;

/** Signs out because the shopper wants to. False when the back end didn't answer: then nothing has changed. */
export const signOut = () =>
  untilOut(async () => {
    // What has just been changed in a cart only its member can save.
    await Promise.race([read(ECMProvider).settled(), wait(PATIENCE)]);
    return leave();
  });

/** The same for whom the back end doesn't know any more, and who has no cart to save. */
export const endSignIn = () => untilOut(leave);

/** Nobody is told meanwhile that their session has ended. */
async function untilOut(task: () => Promise<boolean>): Promise<boolean> {
  leaving().isSigningOut = true;
  try {
    return await task();
  } finally {
    leaving().isSigningOut = false;
  }
}

async function leave(): Promise<boolean> {
  const guest = await AccountRepository.logout();
  if (!guest) return false;
  onLogoutFinish(guest.token);
  await registerGuest();
  return true;
}
