import { read } from "~/core/read";
import { navigator } from "~/ui/navigator/Navigator";
import type { HomeProps } from "~/views/home/HomePage";
import { NavigationProvider } from "../home/NavigationProvider";
import { startEach } from "./startEach";

/** Opens the shop for who has just signed in, and over it what they wanted as a guest. */
export function enterShop(home: HomeProps = {}): void {
  const { wanted } = navigator.stack.findLast(entry => entry.wanted) ?? {};
  const tab = wanted && read(NavigationProvider).tabIndex;
  void navigator.replaceAll("/home", { tab, ...home });
  if (wanted) startEach([wanted]);
}
