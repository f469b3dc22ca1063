import type { JsonReader } from "~/core/JsonReader";

/** A campaign that turns points into cash vouchers. */
export type CashCampaign = ReturnType<typeof readCashCampaign>;
export const readCashCampaign = (json: JsonReader) => ({
  campaignId: json.int("campaignId"),
  campaignName: json.text("campaignName"),
  /** HTML. */
  conditionVoucher: json.text("conditionVoucher"),
});
