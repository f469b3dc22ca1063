import { reaction } from "mobx";
import { ConnectivityService } from "~/core/ConnectivityService";
import { currentMember } from "~/core/currentMember";
import { oncePerRun, read, untilRunEnds } from "~/core/read";
import { textFormat } from "~/locale/AppTranslations";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { findOutcome } from "./findOutcome";

/** Asks now, and whenever the connection or the member is back, what has become of the order that was sent last. */
export function followOpenOrder(): void {
  void tellOutcome();
  follow();
}

const follow = oncePerRun(() => {
  const whoCanAsk = () => (read(ConnectivityService).isOffline ? undefined : currentMember());
  untilRunEnds(reaction(whoCanAsk, member => member !== undefined && tellOutcome()));
});

/** The cart loses what was ordered, and the shopper should know why. */
export async function tellOutcome(): Promise<void> {
  const order = await findOutcome();
  if (order !== undefined) AppSnackBar.showHighlightTopMessage(textFormat("opc_order_stands", [order]));
}
