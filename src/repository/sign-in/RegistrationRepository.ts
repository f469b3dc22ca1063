import type { JsonReader } from "~/core/JsonReader";
import type { LoyaltyBaseResponse } from "~/core/LoyaltyBaseResponse";
import { StorageManager } from "~/core/storage/StorageManager";
import { SecurityQuestion } from "~/model/sign-in/SecurityQuestion";
import { SignInRequests, showRefusal } from "./SignInRequests";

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

export type Resend = { success: true; otpRefText?: string } | { success: false; isLocked: boolean };

/** The requests by which a shopper becomes a member, or a dormant account wakes up. */
export class RegistrationRepository extends SignInRequests {
  /** The questions of which a member answers one. */
  async getSecurityQuestionList(): Promise<SecurityQuestion[]> {
    const message = await this.lookUp("registration/security-question-list");
    const toQuestion = (json: JsonReader) => new SecurityQuestion(json);
    return (message && this.read(message.data, data => data.list("securityQuestions", toQuestion))) ?? [];
  }

  /** Checks the registration's code. */
  otpVerification(phone: string, otp: string): Promise<LoyaltyBaseResponse> {
    return this.envelope("registration/otp-verification", { phone, otp }, ["phone"]);
  }

  reActiveAccountVerify(username: string, otp: string): Promise<LoyaltyBaseResponse> {
    return this.envelope("registration/otp-re-active-account", { username, otp });
  }

  /** Sends a code that wakes up a dormant account. */
  async reActiveAccount(username: string): Promise<{ otpRefText?: string } | undefined> {
    const message = await this.ask("registration/re-active-account", { username });
    if (message?.succeeded) return this.read(message.data, codeOf);
    if (message) showRefusal(message);
    return undefined;
  }

  async reSendOTP(phone: string): Promise<Resend> {
    const body = { phone, storeID: this.storeIDOrDefault };
    const message = await this.ask("registration/resend-otp", body, ["phone"]);
    const data = message?.data;
    if (message?.succeeded) {
      if (data?.value("accountLockOut") === true) return { success: false, isLocked: true };
      const code = this.read(message.data, codeOf);
      return code ? { success: true, ...code } : { success: false, isLocked: false };
    }
    if (message) showRefusal(message);
    return { success: false, isLocked: data?.value("isLocked") === true };
  }

  /** Opens the account. Gives its user name. */
  async registrationComplete(answers: SecurityAnswer & { phoneNumber: string }): Promise<string | undefined> {
    const storeId = await StorageManager.getObjectByKey("storeIdRegister");
    const message = await this.ask(
      "registration/complete",
      { ...answers },
      ["phoneNumber", ...SECRET_ANSWERS],
      typeof storeId === "string" && storeId ? { storeId } : {},
    );
    if (message?.succeeded) return this.read(message.data, data => data.text("username"));
    if (message) showRefusal(message);
    return undefined;
  }

  /** Completes an account that was opened at the till. */
  async userComplete(answers: SecurityAnswer): Promise<boolean> {
    const message = await this.ask("user-profile/complete", { ...answers }, SECRET_ANSWERS);
    if (message && !message.succeeded) showRefusal(message);
    return message?.succeeded ?? false;
  }
}

/** The reference that names the code which was just sent. */
function codeOf(data: JsonReader) {
  return { otpRefText: data.text("otpRefText", undefined) };
}
