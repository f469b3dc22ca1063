import { when } from "mobx";
import { navigator } from "~/ui/navigator/Navigator";

/** Resolves once the start-up has drawn the first page that the shopper can use. What can wait is loaded after it. */
export function firstPageShown(): Promise<void> {
  return when(() => navigator.entries.some(entry => entry.name !== "/" && entry.state === "settled"));
}
