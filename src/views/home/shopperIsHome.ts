import { when } from "mobx";
import { wait } from "~/core/wait";
import { navigator } from "~/ui/navigator/Navigator";

export const isHome = () => navigator.stack.at(-1)?.name === "/home";

/** What pops up by itself covers nothing but the home shell. Resolves when the shopper has been there for a second. */
export async function shopperIsHome(): Promise<void> {
  do {
    await when(isHome);
    await wait(1000);
  } while (!isHome());
}
