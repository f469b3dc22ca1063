import type { Answer } from "~/core/Answer";
import { JsonError, type JsonReader } from "~/core/JsonReader";
import { isDone, loyaltyApi } from "~/core/loyaltyApi";
import { hashBody } from "~/core/signature";
import type { PinCheck } from "~/model/sign-in/signInAnswers";

/** The requests by which a member confirms an action, or sets a forgotten PIN anew. */
export const PinRepository = {
  /** Checks the PIN before a protected action. */
  verifyPin(pin: string, actionName?: string): Promise<Answer<PinCheck>> {
    const request = { secret: ["pin"], signed: true };
    return loyaltyApi.post(
      "auth/verify-pin",
      { pin, actionName: actionName || undefined },
      readPinCheck,
      request,
    );
  },

  /**
   * Tells that the phone has made sure of its owner, before a protected action. Gives the reference that this action's
   * request carries.
   */
  verifyBiometric(actionName: string): Promise<Answer<string>> {
    const body = { actionName, nonce: makeNonce() };
    const signed = { ...body, signature: hashBody(body) };
    return loyaltyApi.post("auth/biometric", signed, data => data.text("ref"), { withSideCode: true });
  },

  /** The code with which the PIN can be set anew, for the right answer to the security question. */
  pinResetRequestBySecurityQuestion(proof: {
    username: string;
    securityQuestion: string;
    securityAnswer: string;
  }): Promise<Answer<string>> {
    const request = { secret: ["securityQuestion", "securityAnswer"] };
    return loyaltyApi.post("recovery/reset-pin-by-question", proof, readCode, request);
  },

  /** The code with which the security question can be changed. */
  requestResetQuestion(pin: string): Promise<Answer<string>> {
    return loyaltyApi.post("recovery/request-change-security-question", { pin }, readCode, {
      secret: ["pin"],
    });
  },

  /** Sets another question, with the code that stands for the PIN. */
  changeSecurityQuestion(change: {
    code: string;
    securityQuestion1: string;
    securityAnswer1: string;
  }): Promise<Answer<true>> {
    const request = { secret: ["securityQuestion1", "securityAnswer1"] };
    return loyaltyApi.post("recovery/change-security-question", change, isDone, request);
  },

  changePIN(change: { oldPin: string; newPin: string }): Promise<Answer<true>> {
    return loyaltyApi.post("user-profile/change-pin", change, isDone, { secret: ["oldPin", "newPin"] });
  },

  pinResetRequestByEmail(username: string): Promise<Answer<true>> {
    return loyaltyApi.post("recovery/reset-pin-by-email", { username }, isDone);
  },

  /** Sets the new PIN. */
  pinResetRequestByCode(reset: { username: string; pin: string; code: string }): Promise<Answer<true>> {
    return loyaltyApi.post("recovery/reset-pin-by-code", reset, isDone, { secret: ["pin"] });
  },
};

const KINDS = ["0123456789", "ABCDEFGHIJKLMNOPQRSTUVWXYZ", "abcdefghijklmnopqrstuvwxyz"];

/** 32 random characters, of each kind as many on average. */
function makeNonce(): string {
  const pick = <T>(choices: ArrayLike<T>) =>
    choices[crypto.getRandomValues(new Uint32Array(1))[0] % choices.length];
  return Array.from({ length: 32 }, () => pick(pick(KINDS))).join("");
}

function readPinCheck(data: JsonReader): PinCheck {
  const verifyAt = data.value("verifyAt");
  if (verifyAt === undefined) throw new JsonError("the answer doesn't say when the PIN was confirmed");
  return { verifyAt, ref: data.value("ref") };
}

function readCode(data: JsonReader): string {
  const code = data.text("code");
  if (code === "") throw new JsonError("the code is empty");
  return code;
}
