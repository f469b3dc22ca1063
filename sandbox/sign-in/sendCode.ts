/*
 * Answers a request for a one-time code: when codes.send gives no reference, the number is
 * reported as locked, otherwise the app gets the reference to show beside the message.
 */
import { type Answering, loyaltyFailure, loyaltySuccess } from "../core/envelopes";
import type { SignedCall } from "../core/say";
import type { OneTimeCodes } from "./OneTimeCodes";
import { describeWrongCode } from "./refusals";

/** Sends a one-time code, and answers with its reference. */
export function sendCode(c: Answering & SignedCall, codes: OneTimeCodes, to: string) {
  const otpRefText = codes.send(c, to);
  if (!otpRefText) return loyaltyFailure(c, describeWrongCode(c, "locked"));
  return loyaltySuccess(c, { otpSent: true, otpRefText });
}
