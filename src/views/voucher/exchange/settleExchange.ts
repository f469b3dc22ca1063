import { when } from "mobx";
import { ConnectivityService } from "~/core/ConnectivityService";
import { inThisRun, oncePerRun, read } from "~/core/read";
import { wait } from "~/core/wait";
import { text } from "~/locale/AppTranslations";
import { isInFront } from "~/platform/app";
import { GetPointProvider } from "~/provider/member/GetPointProvider";
import { findExchanged, OpenExchange } from "~/provider/voucher/OpenExchange";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";

/** Milliseconds until the back end is asked again. */
const PAUSE = 5000;
/** The member may have put the phone aside since. */
const LONG = 20_000;

/** Settles the exchange whose answer got lost, so that the next one is the only one. Gives whether there may be one. */
export async function settleExchange(): Promise<boolean> {
  const open = read(OpenExchange);
  await open.load();
  if (!open.exchange) return true;
  const isMade = await behindLoading(findAndTell);
  if (isMade === undefined) AppSnackBar.showFlushbar(text("exchange_unknown"));
  return isMade === false;
}

/** From now on, finds out what has come of a lost exchange as soon as the back end can be asked. */
export const followExchange = oncePerRun(async () => {
  while (true) {
    await inThisRun(when(isOpen));
    if (!isInFront() || (await findAndTell()) === undefined) await inThisRun(wait(PAUSE));
  }
});

const isOpen = () => read(OpenExchange).exchange !== undefined && !read(ConnectivityService).isOffline;

/** Whether the lost exchange was done, of which the member is told. Nothing while nobody can know. */
async function findAndTell(): Promise<boolean | undefined> {
  const open = read(OpenExchange);
  const sent = open.exchange;
  if (!sent) return undefined;
  const voucher = await findExchanged(sent);
  if (voucher === undefined) return undefined;
  const isMade = voucher !== false;
  // Who asks at the same time tells it once.
  if (open.exchange !== sent) return isMade;
  open.settle();
  void read(GetPointProvider).pointResponse.load();
  const openWallet = { label: text("my_wallet"), onPress: () => void navigator.push("/loyalty_my_wallet") };
  const action = isMade ? openWallet : undefined;
  AppSnackBar.showFlushbar(text(isMade ? "exchange_found" : "exchange_not_done"), { duration: LONG, action });
  return isMade;
}
