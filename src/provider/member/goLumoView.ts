import { navigator } from "~/ui/navigator/Navigator";

/** Opens the points card right above the home shell. Resolves when it is closed. */
export function goLumoView(): Promise<unknown> {
  navigator.popUntil("/home");
  return navigator.push("/lumo");
}
