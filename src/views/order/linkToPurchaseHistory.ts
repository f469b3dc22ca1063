import { GlobalConfig } from "~/core/GlobalConfig";
import { wholeNumber } from "~/core/utility";
import { navigator } from "~/ui/navigator/Navigator";
import { openSignIn } from "~/ui/openSignIn";
import { openOrder } from "./history/openOrder";

/**
 * Opens an order, given as its id and status with "_" between them, or else the list of orders. An order shows only to
 * who has placed it: a guest signs in first.
 */
export function linkToPurchaseHistory(value: string): void {
  const parts = value.split("_");
  if (parts.length !== 2) return void navigator.push("/ecm-history");
  const [order, status = 0] = parts.map(wholeNumber);
  if (order === undefined) throw new TypeError("the order has no number");
  if (GlobalConfig.isGuest) return void openSignIn(() => linkToPurchaseHistory(value));
  void openOrder(order, status);
}
