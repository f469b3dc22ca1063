import { when } from "mobx";
import { whenPainted } from "~/platform/idle";
import { navigator } from "~/ui/navigator/Navigator";

/** Resolves once the start-up has shown the first page that the shopper can use. What can wait is loaded after it. */
export async function firstPageShown(): Promise<void> {
  await when(() => navigator.entries.some(entry => entry.name !== "/" && entry.state === "settled"));
  await whenPainted();
}
