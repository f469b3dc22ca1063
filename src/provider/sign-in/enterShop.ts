import { navigator } from "~/ui/navigator/Navigator";
import { leaveSignIn } from "~/ui/openSignIn";
import type { HomeProps } from "~/views/home/HomePage";
import { loadBehindHome } from "../home/loadBehindHome";
import { startEach } from "./startEach";

/**
 * Leads who has just signed in back to where they were as a guest, and on to what they wanted. Who comes from nowhere,
 * or is new, enters the shop.
 */
export function enterShop(home?: HomeProps): void {
  const { wanted } = navigator.stack.findLast(entry => entry.wanted) ?? {};
  // The shell that they come back to began without a member.
  if (!home && leaveSignIn()) void loadBehindHome();
  else void navigator.replaceAll("/home", home);
  if (wanted) startEach([wanted]);
}
