import { events } from "~/core/events";
import { navigator } from "~/ui/navigator/Navigator";

let running: Promise<void> | undefined;

/** Signs the member out when the back end no longer accepts its token. Refusals that come together are one. */
export function listenForSignOut(): void {
  events.unauthorised.listen(() => {
    running ??= forcedSignOut().finally(() => (running = undefined));
    return running;
  });
}

async function forcedSignOut(): Promise<void> {
  const { onLogoutFinish } = await import("./onLogoutFinish");
  onLogoutFinish();
  // The request that was refused waits for this, but not until the shopper leaves the page.
  void navigator.replaceAll("/sign_in", { isUnauthorization: true });
}
