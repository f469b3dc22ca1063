import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { http } from "~/core/http";
import { JsonReader } from "~/core/JsonReader";
import { JSON_TYPE } from "~/core/mainApi";
import { MessageOTP, type OTPRequest, OTPReturn } from "~/model/sign-in/OTPReturn";
import { TaggedError } from "~/platform/crash";

const REQUEST_PATIENCE = 30_000;
const CHECK_PATIENCE = 60_000;

/** The shop's own login, by phone number and one-time code. No request fails its caller. */
export const LumoRepository = {
  /** Has a code sent to a phone. */
  async requestOTP(phone: string): Promise<OTPRequest> {
    const request = await sendCode(phone).catch((error): OTPRequest => {
      reportError(error);
      return { status: "refused" };
    });
    if (request.status === "success") appAnalytics.logAccountStatus("otp_success");
    if (request.status === "refused") appAnalytics.logAccountStatus(" otp_fail");
    return request;
  },

  /** Checks a code. With a right one the customer signs in, or removes the account. */
  async validateOTP(otp: string, phone: string, removesAccount = false): Promise<OTPReturn> {
    const type = removesAccount ? "otp_validation_delete" : "otp_validation";
    try {
      const answer = JsonReader.parse(await ask({ phone, type, otp }, CHECK_PATIENCE));
      if (answer.text("status") === "success") {
        const message = answer.object("message", undefined);
        return new OTPReturn("success", message && new MessageOTP(message));
      }
      const reason = answer.text("message", "");
      if (reason.includes("wrong_otp")) return new OTPReturn("wrong_otp");
      return new OTPReturn(reason.includes("otp_expired") ? "otp_exprired" : reason);
    } catch {
      return new OTPReturn("exception");
    }
  },
};

async function sendCode(phone: string): Promise<OTPRequest> {
  const body = { storeID: `${GlobalConfig.storeId}`, phone, type: "phone_validation" };
  const response = await ask(body, REQUEST_PATIENCE);
  const answer = JsonReader.parse(response);
  if (answer.text("status") === "success") {
    const isRemoved = answer.object("message", undefined)?.value("account_removed") !== undefined;
    return { status: isRemoved ? "account_removed" : "success" };
  }
  const sent = JSON.stringify(body);
  reportError(new TaggedError(`{data_send: ${sent}, response: ${response}}`, { verify_otp: phone }));
  const message = answer.value("message");
  return { status: "refused", message: typeof message === "string" ? message : undefined };
}

async function ask(body: Record<string, string>, timeout: number): Promise<string> {
  const url = GlobalConfig.getAPIUrl("/login/phone-validation");
  const answer = await http.post(url, { headers: JSON_TYPE, body: JSON.stringify(body), timeout });
  return answer.body;
}
