/*
 * Leads the member through an exchange step by step: an earlier exchange is settled, the question
 * asked, the member confirmed, and only then are points sent off. A step that fails or is declined
 * ends it with false before anything is exchanged, and the stages passed are logged.
 */
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { storeOfEvent } from "~/core/analytics/storeOfEvent";
import { text } from "~/locale/AppTranslations";
import type { CashCampaign } from "~/model/member/CashCampaign";
import { toPointTrackingJson } from "~/model/voucher/voucherFacts";
import { exchangePoints } from "~/provider/voucher/exchangePoints";
import { ask } from "~/ui/dialog/ask";
import { confirmMember } from "~/views/sign-in/confirmMember";
import { settleExchange } from "../exchange/settleExchange";
import { tellExchange } from "../exchange/tellExchange";

/** Exchanges points for a cash voucher of the same value, once the member has confirmed it. True where that is done. */
export async function exchangeCash(campaign: CashCampaign, points: number): Promise<boolean> {
  const event = { ...storeOfEvent(), cash_point: points };
  appAnalytics.logLoyaltyNewEventSystem("043.001", "exchange_cash_voucher", event);
  if (!(await settleExchange())) return false;
  const answers = { cancel: text("cancel"), exchange: text("exchange") };
  const question = { title: text("exchange_now"), message: text("confirm_your_exchange"), answers };
  if ((await ask(question)) !== "exchange") return false;
  appAnalytics.logLoyaltyNewEventSystem("044.001", "exchange_cash_voucher_confirm,", event);
  const ref = await confirmMember({ actionName: "EXCHANGE", prompt: text("confirm_pin_exchange") });
  if (!ref) return false;
  appAnalytics.logLoyaltyNewEventSystem("045.001", "input_PIN_exchange_cash_voucher");
  // The spread comes first, so that point and discountAmount win over fields of the campaign with
  // the same names. For 50,000 points both are 50,000.
  const answer = await exchangePoints({ ...campaign, point: points, discountAmount: points, ref });
  if ("data" in answer) {
    const voucher = answer.data ? toPointTrackingJson(answer.data) : {};
    appAnalytics.logLoyaltyNewEventSystem("046.001", "exchange_successfully", voucher);
  } else if ("refusal" in answer) {
    appAnalytics.logLoyaltyNewEventSystem("048.001", "redeem_cash_voucher_cannot_exchange");
  }
  // Not awaited: the caller gets its true or false without waiting for what tellExchange shows.
  void tellExchange(answer, "049.001");
  return "data" in answer;
}
