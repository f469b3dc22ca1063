import type { JsonReader } from "~/core/JsonReader";

/** The customer of the shop's phone login, whom the main back end knows apart from the loyalty member. */
export class UserInfo {
  readonly customerId?: number;
  readonly phone: string;
  readonly virtualCard?: string;
  readonly physicalCard?: string;
  readonly accessToken: string;
  /** 1 once the login's own steps are done. */
  readonly finishedMobileLoginFlow: number;

  constructor(json: JsonReader) {
    this.customerId = json.int("customerID", json.int("customerIdApp", undefined));
    this.phone = json.text("phone", "");
    this.virtualCard = json.text("virtual_card", undefined);
    this.physicalCard = json.text("physical_card", undefined);
    this.accessToken = json.text("access_token", "");
    this.finishedMobileLoginFlow = json.int("finished_mobile_login_flow", 0);
  }

  get hasCardNumber(): boolean {
    return this.finishedMobileLoginFlow === 1 && Boolean(this.physicalCard ?? this.virtualCard);
  }
}
