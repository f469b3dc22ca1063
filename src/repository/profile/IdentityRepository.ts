import type { Answer } from "~/core/Answer";
import { JsonError, type JsonReader } from "~/core/JsonReader";
import { isDone, loyaltyApi } from "~/core/loyaltyApi";

/** The member waits for a code behind a loading dialog. */
const PATIENCE = 20_000;

/**
 * The requests by which a member changes the phone number or the e-mail address, or leaves the chain. The first of each
 * two sends a code, and gives the reference that names it; the second takes the code.
 */
export const IdentityRepository = {
  changePhoneRequest(newPhone: string): Promise<Answer<string>> {
    const request = { secret: ["newPhone"], timeout: PATIENCE };
    return loyaltyApi.post("user-profile/change-phone-request", { newPhone }, readReference, request);
  },

  changePhoneVerification(newPhone: string, otp: string): Promise<Answer<true>> {
    const request = { secret: ["newPhone"] };
    return loyaltyApi.post("user-profile/change-phone-verification", { newPhone, otp }, isDone, request);
  },

  changeEmailRequest(newMail: string): Promise<Answer<string>> {
    const request = { secret: ["newMail"] };
    return loyaltyApi.post("user-profile/change-email-request", { newMail }, readReference, request);
  },

  changeEmailVerification(newEmail: string, otp: string): Promise<Answer<true>> {
    const request = { secret: ["newEmail"] };
    return loyaltyApi.post("user-profile/change-email-verification", { newEmail, otp }, isDone, request);
  },

  /** For the first address of a member, and for one that isn't confirmed yet. */
  addEmail(email: string): Promise<Answer<string>> {
    return loyaltyApi.post("user-profile/add-email", { email }, readReference, { secret: ["email"] });
  },

  addEmailVerification(email: string, otp: string): Promise<Answer<true>> {
    const request = { secret: ["email"] };
    return loyaltyApi.post("user-profile/add-email-verification", { email, otp }, isDone, request);
  },

  removeAccountRequest(): Promise<Answer<string>> {
    return loyaltyApi.get("user-profile/request-to-delete-account", readReference, { timeout: PATIENCE });
  },

  removeAccountVerification(otp: string): Promise<Answer<true>> {
    return loyaltyApi.post("user-profile/confirm-otp-to-delete-account", { otp }, isDone);
  },
};

/** A code can be typed without its reference too. */
function readReference(data: JsonReader): string {
  if (data.value("otpSent") === false) throw new JsonError("no code was sent");
  return data.text("otpRefText", "");
}
