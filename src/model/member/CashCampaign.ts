import type { JsonReader } from "~/core/JsonReader";

/** A campaign that turns points into cash vouchers. */
export class CashCampaign {
  readonly campaignId: number;
  readonly campaignName: string;
  /** HTML. */
  readonly conditionVoucher: string;

  constructor(json: JsonReader) {
    this.campaignId = json.int("campaignId");
    this.campaignName = json.text("campaignName");
    this.conditionVoucher = json.text("conditionVoucher");
  }
}
