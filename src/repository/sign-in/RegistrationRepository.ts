import type { Answer } from "~/core/Answer";
import type { JsonReader } from "~/core/JsonReader";
import { isDone, loyaltyApi } from "~/core/loyaltyApi";
import { StorageManager } from "~/core/storage/StorageManager";
import { readSecurityQuestion, type SecurityQuestion } from "~/model/sign-in/SecurityQuestion";
import { storeOrDefault } from "./storeOrDefault";

const SECRET_ANSWERS = ["pin", "securityQuestion1", "securityAnswer1"];

/** In the order in which it is sent. */
export interface SecurityAnswer {
  pin: string;
  securityQuestion1: string;
  securityAnswer1: string;
  isAcceptTC: boolean;
  IsAcceptConsent: boolean;
  linkConsent: string;
  versionConSent: string;
}

/** A code that was sent. The reference names it. */
interface SentCode {
  otpRefText?: string;
}

/** The requests by which a shopper becomes a member, or a dormant account wakes up. */
export const RegistrationRepository = {
  /** The questions of which a member answers one. */
  getSecurityQuestionList(): Promise<Answer<SecurityQuestion[]>> {
    const read = (data: JsonReader) => data.list("securityQuestions", readSecurityQuestion);
    return loyaltyApi.get("registration/security-question-list", read);
  },

  /** Checks the registration's code. */
  otpVerification(phone: string, otp: string): Promise<Answer<true>> {
    return loyaltyApi.post("registration/otp-verification", { phone, otp }, isDone, { secret: ["phone"] });
  },

  reActiveAccountVerify(username: string, otp: string): Promise<Answer<true>> {
    return loyaltyApi.post("registration/otp-re-active-account", { username, otp }, isDone);
  },

  /** Sends a code that wakes up a dormant account. */
  reActiveAccount(username: string): Promise<Answer<SentCode>> {
    return loyaltyApi.post("registration/re-active-account", { username }, readSentCode);
  },

  /** Sends another code, unless the account takes no more of them. */
  reSendOTP(phone: string): Promise<Answer<SentCode & { isLocked: boolean }>> {
    const body = { phone, storeID: storeOrDefault() };
    const read = (data: JsonReader) => ({
      ...readSentCode(data),
      isLocked: data.value("accountLockOut") === true,
    });
    return loyaltyApi.post("registration/resend-otp", body, read, { secret: ["phone"] });
  },

  /** Opens the account. Gives its user name. */
  async registrationComplete(answers: SecurityAnswer & { phoneNumber: string }): Promise<Answer<string>> {
    const storeId = await StorageManager.getObjectByKey("storeIdRegister");
    return loyaltyApi.post("registration/complete", answers, data => data.text("username"), {
      secret: ["phoneNumber", ...SECRET_ANSWERS],
      headers: typeof storeId === "string" && storeId ? { storeId } : {},
    });
  },

  /** Completes an account that was opened at the till, whose owner has got the token for a one-time code. */
  userComplete(answers: SecurityAnswer, token: string): Promise<Answer<true>> {
    return loyaltyApi.post("user-profile/complete", answers, isDone, { secret: SECRET_ANSWERS, token });
  },
};

function readSentCode(data: JsonReader): SentCode {
  return { otpRefText: data.text("otpRefText", undefined) };
}
