import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { currentStore } from "~/core/currentStore";
import { GlobalConfig } from "~/core/GlobalConfig";
import type { JsonReader } from "~/core/JsonReader";
import { mainApi } from "~/core/mainApi";
import { type OTPRequest, OTPReturn, readMessageOTP } from "~/model/sign-in/OTPReturn";
import { TaggedError } from "~/platform/crash";

const PATH = "/login/phone-validation";
const REQUEST_PATIENCE = 30_000;
const CHECK_PATIENCE = 60_000;

/** The shop's own login, by phone number and one-time code. No request fails its caller. */
export const LumoRepository = {
  /** Has a code sent to a phone. */
  async requestOTP(phone: string): Promise<OTPRequest> {
    const body = { storeID: `${GlobalConfig.storeId}`, phone, type: "phone_validation" };
    const read = (answer: JsonReader): OTPRequest => {
      // A code that was sent is one in whatever words.
      const { account_removed = null } = Object(answer.value("message"));
      return { status: account_removed === null ? "success" : "account_removed" };
    };
    const refused = (answer: JsonReader): OTPRequest => {
      const status = answer.text("status");
      const message = typeof answer.value("message") === "string" ? answer.text("message") : undefined;
      reportError(new TaggedError(`no code was sent: ${status}, ${message}`, { verify_otp: phone }));
      return { status: "refused", message };
    };
    const answer = await mainApi.post(PATH, body, read, { as: "json", refused, timeout: REQUEST_PATIENCE });
    if (!answer) reportError(new TaggedError("no code was sent: no answer", { verify_otp: phone }));
    const request = answer ?? { status: "refused" };
    if (request.status === "success") appAnalytics.logAccountStatus("otp_success");
    if (request.status === "refused") appAnalytics.logAccountStatus(" otp_fail");
    return request;
  },

  /** Checks a code. With a right one the customer signs in, or removes the account. */
  async validateOTP(otp: string, phone: string, removesAccount = false): Promise<OTPReturn> {
    const type = removesAccount ? "otp_validation_delete" : "otp_validation";
    const read = (answer: JsonReader) => {
      const message = answer.object("message", undefined);
      return new OTPReturn("success", message && readMessageOTP(message));
    };
    const refused = (answer: JsonReader) => {
      const reason = answer.text("message", "");
      if (reason.includes("wrong_otp")) return new OTPReturn("wrong_otp");
      return new OTPReturn(reason.includes("otp_expired") ? "otp_exprired" : reason);
    };
    const answer = await mainApi.post(PATH, { phone, type, otp }, read, {
      as: "json",
      refused,
      timeout: CHECK_PATIENCE,
    });
    return answer ?? new OTPReturn("exception");
  },

  /** Has a member who has just got a card given the vouchers for new customers. */
  async checkMappingVoucherIfNewAccount(): Promise<boolean> {
    const body = () => ({ sitecode: currentStore.getCurrentStore().siteCode });
    return (
      (await mainApi.post("/voucher/check-new-customer-add-voucher", body, () => true, { as: "json" })) ??
      false
    );
  },
};
