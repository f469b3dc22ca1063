import { when } from "mobx";
import { whenAllLoaded } from "~/core/ApiResponse";
import { inThisRun } from "~/core/read";
import { whenPainted } from "~/platform/idle";
import { navigator } from "~/ui/navigator/Navigator";

/** Resolves once the start-up has shown the first page that the shopper can use. What can wait is loaded after it. */
export async function firstPageShown(): Promise<void> {
  const isShown = () => navigator.entries.some(entry => entry.name !== "/" && entry.state === "settled");
  await inThisRun(when(isShown));
  await whenPainted();
}

/** Resolves once that page has all that it shows. What only the back ends or other pages want is asked for after it. */
export async function firstPageFilled(): Promise<void> {
  await firstPageShown();
  await whenAllLoaded();
}
