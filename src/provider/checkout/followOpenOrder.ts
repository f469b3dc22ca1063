import { reaction } from "mobx";
import { ConnectivityService } from "~/core/ConnectivityService";
import { read } from "~/core/read";
import { textFormat } from "~/locale/AppTranslations";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { findOutcome } from "./findOutcome";

let isFollowing = false;

/** Asks now, and whenever the connection is back, what has become of the order that was sent last. */
export function followOpenOrder(): void {
  void tellOutcome();
  if (isFollowing) return;
  isFollowing = true;
  reaction(
    () => read(ConnectivityService).isOffline,
    isOffline => isOffline || tellOutcome(),
  );
}

/** The cart loses what was ordered, and the shopper should know why. */
export async function tellOutcome(): Promise<void> {
  const order = await findOutcome();
  if (order !== undefined) AppSnackBar.showHighlightTopMessage(textFormat("opc_order_stands", [order]));
}
