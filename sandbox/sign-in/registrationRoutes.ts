/*
 * Opens accounts and wakes dormant ones, in steps that must come in order: a one-time code is sent
 * to the phone, the code is checked, and then the sign-up is completed with a PIN and a security
 * question. A right code is remembered per phone number in verifiedUntil, and that is the link
 * between the second step and the third. A member who is signed in but has no PIN yet skips the
 * code and completes the profile directly. Both endings store their data through completeSignUp.
 */
import { Hono } from "hono";
import { loyaltyFailure, loyaltySuccess } from "../core/envelopes";
import { membersOnly } from "../core/membersOnly";
import { readBody } from "../core/readBody";
import type { SandboxState, SignedRequest } from "../core/SandboxState";
import type { Member } from "../member/Member";
import { isStrongPin } from "./checkPin";
import { describeWrongCode, refuseSignIn } from "./refusals";
import { securityQuestions } from "./securityQuestions";
import { sendCode } from "./sendCode";
import { isDormant, isRegistered } from "./signInRoutes";

/**
 * The time a person has to fill in the form after the code was right.
 */
const VERIFIED_MINUTES = 10;

/**
 * The fields that both ways of completing share. "as const" keeps each kind as a literal type,
 * which a plain object would widen to string.
 */
const NEW_PIN = {
  pin: "encrypted",
  securityQuestion1: "encrypted",
  securityAnswer1: "encrypted",
  isAcceptTC: "boolean",
  IsAcceptConsent: "boolean",
  linkConsent: "text",
  versionConSent: "text",
} as const;

/** A new account, an account that slept for a year, and one that was opened at the till. */
export function registrationRoutes({ keys, members, codes }: SandboxState) {
  const routes = new Hono<SignedRequest>();
  // The one-time code is spent once it was right, so the proof that the phone was checked has to
  // be kept apart from it. Verifying again replaces the earlier time.
  const verifiedUntil = new Map<string, number>();
  const setVerified = (phone: string) => verifiedUntil.set(phone, Date.now() + VERIFIED_MINUTES * 60_000);

  routes.get("/api/loyalty/registration/security-question-list", c =>
    loyaltySuccess(c, { securityQuestions }),
  );

  routes.post("/api/loyalty/registration/otp-verification", async c => {
    const { phone, otp } = await readBody(c, { phone: "encrypted", otp: "text" }, keys);
    // Asked before the code is checked, so a number in use is refused even with a right code.
    if (isRegistered(members.byPhone(phone))) return refuseSignIn(c, "alreadyRegistered");
    const check = codes.check(phone, otp);
    if (check !== "right") return loyaltyFailure(c, describeWrongCode(c, check));
    setVerified(phone);
    return loyaltySuccess(c, { isLocked: false });
  });

  routes.post("/api/loyalty/registration/resend-otp", async c => {
    const { phone } = await readBody(c, { phone: "encrypted", storeID: "text" }, keys);
    if (isRegistered(members.byPhone(phone))) return refuseSignIn(c, "alreadyRegistered");
    return sendCode(c, codes, phone);
  });

  routes.post("/api/loyalty/registration/re-active-account", async c => {
    const { username } = await readBody(c, { username: "text" });
    const member = members.byUsername(username);
    if (!member) return refuseSignIn(c, "unknownAccount");
    // Only a dormant account may go on; one in normal use gets no code from this route.
    if (!isDormant(member)) return refuseSignIn(c, "notDormant");
    return sendCode(c, codes, member.phone);
  });

  routes.post("/api/loyalty/registration/otp-re-active-account", async c => {
    const { username, otp } = await readBody(c, { username: "text", otp: "text" });
    const member = members.byUsername(username);
    if (!member) return refuseSignIn(c, "unknownAccount");
    if (!isDormant(member)) return refuseSignIn(c, "notDormant");
    const check = codes.check(member.phone, otp);
    if (check !== "right") return loyaltyFailure(c, describeWrongCode(c, check));
    // Noted under the member's phone, not the username, because the completing request looks it up
    // by phone number.
    setVerified(member.phone);
    return loyaltySuccess(c, { isLocked: false });
  });

  routes.post("/api/loyalty/registration/complete", async c => {
    const body = await readBody(c, { phoneNumber: "encrypted", ...NEW_PIN }, keys);
    // The form is checked before the verification is used up, so a weak PIN or unaccepted terms
    // can be corrected without a new code.
    if (!isStrongPin(body.pin)) return refuseSignIn(c, "weakPin");
    if (!body.isAcceptTC) return refuseSignIn(c, "termsNotAccepted");
    const known = members.byPhone(body.phoneNumber);
    if (isRegistered(known)) return refuseSignIn(c, "alreadyRegistered");
    // A number that was never verified counts as verified until 0, which is long past, so it is
    // refused like one whose ten minutes are over.
    if (Date.now() > (verifiedUntil.get(body.phoneNumber) ?? 0)) return refuseSignIn(c, "codeMissing");
    // One verification completes one sign-up.
    verifiedUntil.delete(body.phoneNumber);
    // An account that is known but doesn't count as registered is kept and filled in; only an
    // unknown number gets a new one.
    const member = known ?? members.add(body.phoneNumber);
    completeSignUp(member, body);
    return loyaltySuccess(c, { username: member.username });
  });

  routes.post("/api/loyalty/user-profile/complete", membersOnly, async c => {
    const body = await readBody(c, NEW_PIN, keys);
    if (!isStrongPin(body.pin)) return refuseSignIn(c, "weakPin");
    if (!body.isAcceptTC) return refuseSignIn(c, "termsNotAccepted");
    // This route only sets a first PIN. It asks for no old PIN, so it must not replace one that
    // exists.
    if (c.var.member.pin) return refuseSignIn(c, "alreadyRegistered");
    completeSignUp(c.var.member, body);
    return loyaltySuccess(c);
  });

  return routes;
}

/**
 * The part of the form that is stored. Accepting the terms is a condition checked by the routes
 * and isn't kept, whereas the consent may be refused and is recorded either way.
 */
interface SignUp {
  pin: string;
  securityQuestion1: string;
  securityAnswer1: string;
  IsAcceptConsent: boolean;
}

/**
 * Expects a PIN that was already found strong. Old wrong tries are cleared, so an account that was
 * locked can sign in with the new PIN.
 */
function completeSignUp(member: Member, signUp: SignUp) {
  member.pin = signUp.pin;
  member.pinTries.reset();
  member.securityQuestion = { id: signUp.securityQuestion1, answer: signUp.securityAnswer1 };
  member.hasConsented = signUp.IsAcceptConsent;
  // Marks the account as used just now.
  member.lastUsed = new Date();
}
