/*
 * Gives a member a reference for a protected action after a right PIN or a signed biometric
 * request. Both ways end in confirmations.issue, which ties the reference to the member and the
 * action, so whoever checks it later must name the same action.
 */
import type { Context } from "hono";
import { Hono } from "hono";
import { accepted, loyaltyFailure, loyaltySuccess, refused } from "../core/envelopes";
import { membersOnly } from "../core/membersOnly";
import { readBody } from "../core/readBody";
import type { SandboxState, SignedRequest } from "../core/SandboxState";
import { signText } from "../core/signText";
import { checkPin } from "./checkPin";
import { describeWrongTry } from "./refusals";

/** A member proves by PIN or by biometrics to be the one who is signed in. */
export function confirmationRoutes({ keys, confirmations }: SandboxState) {
  const routes = new Hono<SignedRequest>();
  const seenNonces = new Set<string>();

  /** The app trusts the answer only when it is signed. */
  const answerSigned = (c: Context, status: string, message: Record<string, unknown>) =>
    c.json({
      APIVer: 2,
      status,
      message: { ...message, signature: signText(JSON.stringify(message), keys) },
    });

  routes.post("/api/loyalty/auth/verify-pin", membersOnly, async c => {
    const { pin, actionName } = await readBody(c, { pin: "encrypted", actionName: "text?" }, keys);
    const { member } = c.var;
    // Call it once per request: each wrong PIN counts towards the lock, and a locked account gets
    // false even for the right one.
    if (!checkPin(member, pin)) {
      return answerSigned(c, "error", refused(describeWrongTry(c, member.pinTries, "PIN")));
    }
    const ref = confirmations.issue(member, actionName);
    return answerSigned(c, "success", accepted({ verifyAt: new Date().toISOString(), ref }));
  });

  routes.post("/api/loyalty/auth/biometric", membersOnly, async c => {
    const body = await readBody(c, { actionName: "text", nonce: "text", signature: "text" });
    const { actionName, nonce, signature } = body;
    // The signed text is the JSON with actionName before nonce; another order would give another
    // text and not match.
    const isSigned = signature === signText(JSON.stringify({ actionName, nonce }), keys);
    if (!isSigned || seenNonces.has(nonce)) {
      return loyaltyFailure(c, { code: 1005, message: "signature_invalid" });
    }
    // Noted after the check, so a request with a wrong signature does not use up its nonce.
    seenNonces.add(nonce);
    return loyaltySuccess(c, { ref: confirmations.issue(c.var.member, actionName) });
  });

  return routes;
}
