import type { Entry } from "./navigator/Entry";
import { navigator } from "./navigator/Navigator";

/** Takes a guest to the sign-in, and then back and on to what they wanted. Who is there already stays. */
export function openSignIn(wanted?: () => unknown): void {
  const { page } = navigator;
  if (page && isSignIn(page)) {
    page.wanted = wanted ?? page.wanted;
    return;
  }
  void navigator.push("/sign_in");
  const signIn = navigator.page;
  if (signIn) signIn.wanted = wanted;
}

/** Whether a page is the sign-in, be it in the place of one for members. */
export function isSignIn({ name, wanted }: Entry): boolean {
  return name === "/sign_in" || wanted !== undefined;
}

/** Leads who won't sign in now back to where they were. False when they come from nowhere. */
export function leaveSignIn(): boolean {
  const { stack } = navigator;
  const before = stack[stack.findIndex(isSignIn) - 1];
  if (before) navigator.closeAbove(before);
  return before !== undefined;
}
