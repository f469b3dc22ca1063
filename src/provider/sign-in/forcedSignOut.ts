import { events } from "~/core/events";
import { GlobalConfig } from "~/core/GlobalConfig";
import { oncePerRun } from "~/core/read";
import { reloadApp } from "~/platform/app";
import { savedMember } from "~/repository/member/savedMember";
import { navigator } from "~/ui/navigator/Navigator";
import { leaving } from "./leaving";

const session = oncePerRun((): { end?: Promise<void> } => ({}));

/** Signs the member out when the back end no longer accepts its token. Refusals that come together are one. */
export function listenForSignOut(): void {
  events.unauthorised.listen(() => {
    const now = session();
    now.end ??= forcedSignOut().finally(() => (now.end = undefined));
    return now.end;
  });
}

/** Who signs out in one window of the browser has left the others too: they start anew. */
export function followOtherWindows(): void {
  void savedMember.onForgottenElsewhere(() => GlobalConfig.isLogin && reloadApp());
}

async function forcedSignOut(): Promise<void> {
  // What was asked for meanwhile may be refused before the sign-out's own answer is here.
  const { isSigningOut, phone } = leaving();
  if (isSigningOut) return;
  const { onLogoutFinish } = await import("./onLogoutFinish");
  onLogoutFinish();
  // The request that was refused waits for this, but not until the shopper leaves the page.
  if (phone && (await isAccountGone(phone))) void navigator.replaceAll("/remove-account-done");
  else void navigator.replaceAll("/sign_in", { isUnauthorization: true });
}

async function isAccountGone(phone: string): Promise<boolean> {
  const { SignInRepository } = await import("~/repository/sign-in/SignInRepository");
  return SignInRepository.isAccountGone(phone);
}
