import { dataOf, isLost, TOLD } from "~/core/Answer";
import { GlobalConfig } from "~/core/GlobalConfig";
import type { JsonReader } from "~/core/JsonReader";
import { isDone, loyaltyApi } from "~/core/loyaltyApi";
import { text } from "~/locale/AppTranslations";
import { type CashCampaign, readCashCampaign } from "~/model/member/CashCampaign";
import { type PointResponse, readPointResponse } from "~/model/member/PointResponse";
import { readUserInfoLoyalty, type UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import { savedMember } from "./savedMember";

/** Milliseconds for which a start keeps the member out. */
const PATIENCE = 10_000;

/** What the loyalty back end knows of the signed-in member. A failure gives nothing and shows nothing. */
export const MemberRepository = {
  /** The profile. It is kept for the next start. */
  getUserProfile(): Promise<UserInfoLoyalty | undefined> {
    return load("user-profile/info", data => {
      const profile = readUserInfoLoyalty(data);
      void savedMember.saveUserInfo(data.all, GlobalConfig.userStatus?.token ?? "");
      return profile;
    });
  },

  /** Whether the back end says that the token is no member's any more. No answer says nothing. */
  async isSignInOver(): Promise<boolean> {
    const answer = await loyaltyApi.get("user-profile/info", () => true, { timeout: PATIENCE });
    return !("data" in answer || isLost(answer) || answer === TOLD);
  },

  /** Whether the member is verified for earning and spending points. */
  getUserState(): Promise<boolean | undefined> {
    return load("user-profile/get-earn-burn-state", data => data.bool("is_verified", undefined));
  },

  /** The points balance, and whether the programme takes the member in the current store. */
  getPoint(): Promise<PointResponse | undefined> {
    return load("get-point/balance", readPointResponse, { withSideCode: true });
  },

  getCardNumber(): Promise<string | undefined> {
    return load("user-profile/get-card-member", data => data.text("cardMember", undefined));
  },

  /** Records whether the member agrees to the use of personal data. False when the back end didn't take the answer. */
  async updateConsentLoyalty(isAcceptConsent: boolean): Promise<boolean> {
    const linkConsent = text("acc_account_terms_service_link");
    const body = { linkConsent, versionConsent: "1.0", isAcceptConsent };
    return dataOf(await loyaltyApi.post("user-profile/consent", body, isDone)) ?? false;
  },

  /** The campaign that turns points into cash vouchers. */
  getCashCampaign(): Promise<CashCampaign | undefined> {
    return load("cash-campaign/search", readCashCampaign);
  },
};

async function load<T>(
  path: string,
  read: (data: JsonReader) => T,
  options?: { withSideCode: boolean },
): Promise<T | undefined> {
  return dataOf(await loyaltyApi.get(path, read, options));
}
