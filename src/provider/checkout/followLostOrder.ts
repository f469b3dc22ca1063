import { reaction } from "mobx";
import { read } from "~/core/read";
import { textFormat } from "~/locale/AppTranslations";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { ConnectivityService } from "../utility/ConnectivityService";
import { findOutcome } from "./findOutcome";

let isFollowing = false;

/** Looks now, and whenever the connection is back, whether an order was placed whose answer got lost. */
export function followLostOrder(): void {
  void tellLostOrder();
  if (isFollowing) return;
  isFollowing = true;
  reaction(
    () => read(ConnectivityService).isOffline,
    isOffline => isOffline || tellLostOrder(),
  );
}

/** The cart loses what was ordered, and the shopper should know why. */
export async function tellLostOrder(): Promise<void> {
  const order = await findOutcome();
  if (order !== undefined) AppSnackBar.showHighlightTopMessage(textFormat("opc_lost_order_found", [order]));
}
