import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { LoyaltyBaseResponse } from "~/core/LoyaltyBaseResponse";
import { LoyaltyRepository } from "~/core/LoyaltyRepository";
import { currentMember } from "~/core/memberData";
import { CashCampaign } from "~/model/member/CashCampaign";
import { PointResponse } from "~/model/member/PointResponse";
import { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import { savedMember } from "./savedMember";

/** What the loyalty back end knows of the signed-in member. A failure gives nothing and shows nothing. */
export class MemberRepository extends LoyaltyRepository {
  /** The profile. It is kept for the next start. */
  getUserProfile(): Promise<UserInfoLoyalty | undefined> {
    const token = GlobalConfig.userStatus?.token ?? "";
    return this.load("user-profile/info", data => {
      const profile = new UserInfoLoyalty(data);
      void savedMember.saveUserInfo(data.all, token);
      return profile;
    });
  }

  /** Whether the member is verified for earning and spending points. */
  getUserState(): Promise<boolean | undefined> {
    return this.load("user-profile/get-earn-burn-state", data => data.bool("is_verified", undefined));
  }

  /** The points balance, and whether the programme takes the member in the current store. */
  getPoint(): Promise<PointResponse | undefined> {
    return this.load("get-point/balance", data => new PointResponse(data), { withSideCode: true });
  }

  getCardNumber(): Promise<string | undefined> {
    return this.load("user-profile/get-card-member", data => data.text("cardMember", undefined));
  }

  /** The campaign that turns points into cash vouchers. */
  getCashCampaign(): Promise<CashCampaign | undefined> {
    return this.load("cash-campaign/search", data => new CashCampaign(data));
  }

  /** An answer about a member who has signed out meanwhile is dropped. */
  private async load<T>(
    path: string,
    read: (data: JsonReader) => T,
    options?: { withSideCode: boolean },
  ): Promise<T | undefined> {
    const member = currentMember();
    try {
      const { status, body } = await this.get(path, options);
      if (status !== 200 || member !== currentMember()) return undefined;
      const data = new LoyaltyBaseResponse(JsonReader.parse(body)).message?.data;
      return data && read(data);
    } catch {
      return undefined;
    }
  }
}
