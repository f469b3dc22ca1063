import { encryptAes256 } from "~/core/cipher";
import { JsonReader } from "~/core/JsonReader";
import { LoyaltyBaseResponse } from "~/core/LoyaltyBaseResponse";
import { StorageManager } from "~/core/storage/StorageManager";
import { SignInRequests, showRefusal } from "./SignInRequests";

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
  /** Checks the registration's code. Never fails: a failure on the way comes as an envelope too. */
  otpVerification(phone: string, otp: string): Promise<LoyaltyBaseResponse> {
    return this.envelope("registration/otp-verification", () => ({ phone: encryptAes256(phone), otp }));
  }

  reActiveAccountVerify(username: string, otp: string): Promise<LoyaltyBaseResponse> {
    return this.envelope("registration/otp-re-active-account", () => ({ username, otp }));
  }

  /** Sends a code that wakes up a dormant account. */
  async reActiveAccount(username: string): Promise<{ otpRefText?: string } | false> {
    const message = await this.ask("registration/re-active-account", { username });
    if (message?.succeeded) return { otpRefText: message.data?.text("otpRefText", undefined) };
    if (message) showRefusal(message);
    return false;
  }

  async reSendOTP(phone: string): Promise<Resend> {
    const message = await this.ask("registration/resend-otp", {
      phone: encryptAes256(phone),
      storeID: this.storeIDOrDefault,
    });
    const data = message?.data;
    if (message?.succeeded) {
      if (data?.value("accountLockOut") === true) return { success: false, isLocked: true };
      return { success: true, otpRefText: data?.text("otpRefText", undefined) };
    }
    if (message) showRefusal(message);
    return { success: false, isLocked: data?.value("isLocked") === true };
  }

  /** Opens the account. Gives its user name. */
  async registrationComplete(answers: SecurityAnswer & { phoneNumber: string }): Promise<string | undefined> {
    const storeId = await StorageManager.getObjectByKey("storeIdRegister");
    const message = await this.ask(
      "registration/complete",
      { phoneNumber: encryptAes256(answers.phoneNumber), ...encrypted(answers) },
      typeof storeId === "string" && storeId ? { storeId } : {},
    );
    if (message?.succeeded) return this.read(() => message.data?.text("username"));
    if (message) showRefusal(message);
    return undefined;
  }

  /** Completes an account that was opened at the till. */
  async userComplete(answers: SecurityAnswer): Promise<boolean> {
    const message = await this.ask("user-profile/complete", encrypted(answers));
    if (message && !message.succeeded) showRefusal(message);
    return message?.succeeded ?? false;
  }

  private async envelope(path: string, body: () => object): Promise<LoyaltyBaseResponse> {
    try {
      return new LoyaltyBaseResponse(JsonReader.parse((await this.post(path, body())).body));
    } catch (error) {
      return LoyaltyBaseResponse.fromException(error);
    }
  }
}

function encrypted(answers: SecurityAnswer): SecurityAnswer {
  return {
    pin: encryptAes256(answers.pin),
    securityQuestion1: encryptAes256(answers.securityQuestion1),
    securityAnswer1: encryptAes256(answers.securityAnswer1),
    isAcceptTC: answers.isAcceptTC,
    IsAcceptConsent: answers.IsAcceptConsent,
    linkConsent: answers.linkConsent,
    versionConSent: answers.versionConSent,
  };
}
