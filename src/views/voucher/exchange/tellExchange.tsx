import type { Answer, Refusal } from "~/core/Answer";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { text } from "~/locale/AppTranslations";
import { formatDateTime } from "~/locale/formatTime";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { expiryOf, isForShops, toTrackingJson } from "~/model/voucher/voucherFacts";
import { dataOrTell } from "~/ui/dataOrTell";
import { ask } from "~/ui/dialog/ask";
import { customGeneralDialog, dialogIcons } from "~/ui/dialog/customGeneralDialog";
import { navigator } from "~/ui/navigator/Navigator";

/** Tells what has come of an exchange, whatever that is. */
export async function tellExchange(
  answer: Answer<VoucherLoyalty | null>,
  event: "032.005" | "049.001",
  success = text("successfully_redeem"),
): Promise<void> {
  if ("refusal" in answer) return tellRefusal(answer.refusal);
  const voucher = dataOrTell(answer);
  if (voucher !== undefined) await tellSuccess(success, voucher, event);
}

/** Shows that the member has a voucher now, and leads to it. One that can't be read is in the wallet. */
export async function tellSuccess(
  title: string,
  voucher: VoucherLoyalty | null,
  event: "032.005" | "049.001" = "032.005",
): Promise<void> {
  const expiry = voucher && expiryOf(voucher);
  const isKnown = Boolean(expiry) && !Number.isNaN(Date.parse(`${expiry}`));
  const answer = await ask({
    icon: <img src="/assets/images/loyalty/success_redeem.svg" width={140} height={140} alt="" />,
    title,
    message: isKnown && `${text("valid_until")} ${formatDateTime(`${expiry}`).replace(/^00:00/, "24:00")}`,
    answers: {
      close: isKnown ? undefined : text("close"),
      wallet: text("my_wallet"),
      voucher: voucher && isKnown ? text(isForShops(voucher) ? "view_qr" : "view_detail") : undefined,
    },
    tapOutside: true,
  });
  if (answer === "wallet") void navigator.push("/loyalty_my_wallet");
  if (answer !== "voucher" || !voucher) return;
  if (event === "049.001") appAnalytics.logLoyaltyNewEventSystem(event, "show_qr", toTrackingJson(voucher));
  else appAnalytics.logLoyaltyNewEventSystem(event, "exchange_voucher_show_qr", toTrackingJson(voucher));
  void navigator.push("/loyalty_voucher_info", { voucher, showqr: isForShops(voucher) });
}

/** The back end has no voucher left, for which there is nothing to do, or the member may have one already. */
async function tellRefusal({ code, errorTitle, errorMsg }: Refusal): Promise<void> {
  const [title, message] = [text(errorTitle), text(errorMsg)];
  if (code === 406)
    await customGeneralDialog({
      type: "error",
      title,
      message,
      button: text("ok"),
      barrierDismissible: false,
    });
  else await tellWithWallet(title, message);
}

/** Tells the member why there is no exchange, with the way to the vouchers that they have. */
export async function tellWithWallet(title: string, message: string): Promise<void> {
  const answers = { cancel: text("cancel"), wallet: text("my_wallet") };
  const answer = await ask({ icon: dialogIcons.warning, title, message, answers });
  if (answer === "wallet") void navigator.push("/loyalty_my_wallet");
}
