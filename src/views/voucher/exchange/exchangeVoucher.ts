/*
 * Runs the exchange of a programme voucher from the check for an earlier one to the message about
 * the result. A voucher with a price passes through confirm, which gives a ref or nothing; a free
 * one skips it and goes on to exchangePoints.
 */
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { toPointTrackingJson } from "~/model/voucher/voucherFacts";
import { exchangePoints } from "~/provider/voucher/exchangePoints";
import { SavedVouchers } from "~/provider/voucher/SavedVouchers";
import { ask } from "~/ui/dialog/ask";
import { confirmMember } from "~/views/sign-in/confirmMember";
import { hasPointsFor } from "./hasPointsFor";
import { settleExchange } from "./settleExchange";
import { tellExchange } from "./tellExchange";

/** Has a voucher of the programme given to the member, for its price in points. Some cost nothing. */
export async function exchangeVoucher(voucher: VoucherLoyalty): Promise<void> {
  if (!(await settleExchange())) return;
  const ref = voucher.quillPoint > 0 ? await confirm(voucher) : undefined;
  // No ref stops only a voucher with a price: at 500 points it means that the member backed out or
  // couldn't pay, at 0 it is what is expected.
  if (voucher.quillPoint > 0 && !ref) return;
  appAnalytics.logLoyaltyNewEventSystem("032.003", "input_PIN_exchange_voucher");
  const { campaignId, name: campaignName, quillPoint: point } = voucher;
  const answer = await exchangePoints({ campaignId, campaignName, point, ref });
  if ("data" in answer) {
    // Added only once the exchange went through, so that a refused or lost one isn't taken for
    // saved.
    read(SavedVouchers).add(voucher);
    appAnalytics.logLoyaltyNewEventSystem(
      "032.004",
      "exchange_voucher_success",
      toPointTrackingJson(voucher),
    );
  }
  await tellExchange(answer, "032.005", point > 0 ? undefined : text("vc_success_save"));
}

async function confirm(voucher: VoucherLoyalty): Promise<string | undefined> {
  // Points come first, so that nobody is asked to confirm what they can't pay.
  if (!(await hasPointsFor(voucher))) return undefined;
  const answers = { back: text("cancel"), confirm: text("confirm") };
  const question = { title: text("exchange_confirm"), message: text("exchange_confirm_subtile"), answers };
  if ((await ask(question)) !== "confirm") return undefined;
  appAnalytics.logLoyaltyNewEventSystem("032.002", "exchange_voucher_confirm", toPointTrackingJson(voucher));
  return confirmMember({ actionName: "EXCHANGE", prompt: text("confirm_pin_exchange") });
}
