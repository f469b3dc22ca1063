import { when } from "mobx";
import { whenIdle } from "~/platform/idle";
import { navigator } from "~/ui/navigator/Navigator";

/** Resolves once the shopper can use the first page, and the phone is done with it. What can wait is loaded after it. */
export async function firstPageShown(): Promise<void> {
  await when(() => navigator.entries.some(entry => entry.name !== "/" && entry.state === "settled"));
  await whenIdle();
}
