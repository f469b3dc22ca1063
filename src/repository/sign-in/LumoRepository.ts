import { type Answer, wordsOf } from "~/core/Answer";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { currentStore } from "~/core/currentStore";
import { GlobalConfig } from "~/core/GlobalConfig";
import type { JsonReader } from "~/core/JsonReader";
import { mainApi } from "~/core/mainApi";
import { readShopCodeAnswer, type ShopCodeAnswer } from "~/model/sign-in/ShopCodeAnswer";
import { TaggedError } from "~/platform/crash";

const PATH = "/login/phone-validation";
const REQUEST_PATIENCE = 30_000;
const CHECK_PATIENCE = 60_000;

/** The shop's own login, by phone number and one-time code. No request fails its caller. */
export const LumoRepository = {
  /** Has a code sent to a phone. None goes to one whose account was removed. */
  async requestOTP(phone: string): Promise<Answer<"sent" | "removed", string>> {
    const body = { storeID: `${GlobalConfig.storeId}`, phone, type: "phone_validation" };
    const read = (answer: JsonReader) => {
      // A code that was sent is one in whatever words.
      const { account_removed = null } = Object(answer.value("message"));
      return account_removed === null ? "sent" : "removed";
    };
    const refused = (answer: JsonReader) => {
      const message = answer.value("message");
      return answer.text("status") && typeof message === "string" ? message : undefined;
    };
    const answer = await mainApi.change(PATH, body, read, { as: "json", refused, timeout: REQUEST_PATIENCE });
    if (!("data" in answer)) {
      appAnalytics.logAccountStatus(" otp_fail");
      reportError(new TaggedError(`no code was sent: ${wordsOf(answer)}`, { verify_otp: phone }));
    } else if (answer.data === "sent") appAnalytics.logAccountStatus("otp_success");
    return answer;
  },

  /** Checks a code. With a right one the customer signs in, or removes the account. */
  validateOTP(
    otp: string,
    phone: string,
    removesAccount = false,
  ): Promise<Answer<ShopCodeAnswer | null, string>> {
    const type = removesAccount ? "otp_validation_delete" : "otp_validation";
    const read = (answer: JsonReader) => {
      const message = answer.object("message", undefined);
      return message ? readShopCodeAnswer(message) : null;
    };
    const refused = (answer: JsonReader) => {
      const reason = answer.text("message", "");
      return ["wrong_otp", "otp_expired"].find(word => reason.includes(word)) ?? reason;
    };
    return mainApi.change(PATH, { phone, type, otp }, read, { as: "json", refused, timeout: CHECK_PATIENCE });
  },

  /** Has a member who has just got a card given the vouchers for new customers. */
  async checkMappingVoucherIfNewAccount(): Promise<boolean> {
    const body = () => ({ sitecode: currentStore.getCurrentStore().siteCode });
    const request = { as: "json", ofMember: true } as const;
    return (
      (await mainApi.post("/voucher/check-new-customer-add-voucher", body, () => true, request)) ?? false
    );
  },
};
