/*
 * Changes a member's phone number or e-mail address, or deletes the account, in two requests each:
 * the first sends a one-time code, the second checks it and acts. The refuse helpers return a
 * response, or undefined when there is nothing against it, so they chain with `??` and the first
 * refusal becomes the answer. The second request repeats the checks on the new address, because
 * somebody else may have taken it since the code was sent.
 */
import type { Context } from "hono";
import { Hono } from "hono";
import { loyaltyFailure, loyaltySuccess } from "../core/envelopes";
import { membersOnly } from "../core/membersOnly";
import { readBody } from "../core/readBody";
import type { SandboxState, SignedRequest } from "../core/SandboxState";
import { describeWrongCode, refuseSignIn } from "../sign-in/refusals";
import { sendCode } from "../sign-in/sendCode";
import { PHONE } from "../sign-in/signInRoutes";
import type { Member } from "./Member";

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

/**
 * A context that has `member` set, which holds for handlers behind membersOnly.
 */
type MemberCall = Context<{ Variables: SignedRequest["Variables"] & { member: Member } }>;

/** A member takes another phone number or e-mail address, or leaves the chain. Each takes a one-time code. */
export function identityRoutes({ keys, members, codes, devices }: SandboxState) {
  const routes = new Hono<SignedRequest>();

  /** Answers for a code that isn't right. */
  const refuseCode = (c: MemberCall, to: string, code: string) => {
    // The code is checked together with the address it was sent to, so callers pass the same
    // address that sendCode got.
    const check = codes.check(to, code);
    return check === "right" ? undefined : loyaltyFailure(c, describeWrongCode(c, check));
  };

  const refusePhone = (c: MemberCall, phone: string) => {
    if (!PHONE.test(phone)) return refuseSignIn(c, "invalidPhone");
    // The number of a removed account counts as taken too. Unlike refuseEmail, this makes no
    // exception for the caller's own number.
    const isTaken = members.byPhone(phone) !== undefined || members.isRemoved(phone);
    return isTaken ? refuseSignIn(c, "phoneTaken") : undefined;
  };

  routes.post("/api/loyalty/user-profile/change-phone-request", membersOnly, async c => {
    const { newPhone } = await readBody(c, { newPhone: "encrypted" }, keys);
    return refusePhone(c, newPhone) ?? sendCode(c, codes, newPhone);
  });

  routes.post("/api/loyalty/user-profile/change-phone-verification", membersOnly, async c => {
    const { newPhone, otp } = await readBody(c, { newPhone: "encrypted", otp: "text" }, keys);
    // Nothing is written until both checks pass, and the code is only looked at once the number is
    // acceptable.
    const refusal = refusePhone(c, newPhone) ?? refuseCode(c, newPhone, otp);
    if (refusal) return refusal;
    c.var.member.phone = newPhone;
    return loyaltySuccess(c);
  });

  /** A member's own address may get a code, too: that confirms it. */
  const refuseEmail = (c: MemberCall, email: string) => {
    if (!EMAIL.test(email)) return refuseSignIn(c, "invalidEmail");
    const owner = members.byEmail(email);
    // Compares objects, not ids: byEmail has to return the very member that the context holds.
    return owner && owner !== c.var.member ? refuseSignIn(c, "emailTaken") : undefined;
  };

  const sendToEmail = (c: MemberCall, email: string) => refuseEmail(c, email) ?? sendCode(c, codes, email);

  const takeEmail = (c: MemberCall, email: string, otp: string) => {
    const refusal = refuseEmail(c, email) ?? refuseCode(c, email, otp);
    if (refusal) return refusal;
    // Stored in lower case, while the code was checked against the address as typed. Clearing the
    // flag undoes what a profile update sets when it changes the address.
    c.var.member.email = email.toLowerCase();
    c.var.member.isEmailUnconfirmed = false;
    return loyaltySuccess(c);
  };

  // The two requests of a change name the address differently.
  routes.post("/api/loyalty/user-profile/change-email-request", membersOnly, async c => {
    const { newMail } = await readBody(c, { newMail: "encrypted" }, keys);
    return sendToEmail(c, newMail);
  });

  routes.post("/api/loyalty/user-profile/change-email-verification", membersOnly, async c => {
    const { newEmail, otp } = await readBody(c, { newEmail: "encrypted", otp: "text" }, keys);
    return takeEmail(c, newEmail, otp);
  });

  routes.post("/api/loyalty/user-profile/add-email", membersOnly, async c => {
    const { email } = await readBody(c, { email: "encrypted" }, keys);
    return sendToEmail(c, email);
  });

  routes.post("/api/loyalty/user-profile/add-email-verification", membersOnly, async c => {
    const { email, otp } = await readBody(c, { email: "encrypted", otp: "text" }, keys);
    return takeEmail(c, email, otp);
  });

  // The code goes to the number on file; the request can't name another.
  routes.get("/api/loyalty/user-profile/request-to-delete-account", membersOnly, c =>
    sendCode(c, codes, c.var.member.phone),
  );

  routes.post("/api/loyalty/user-profile/confirm-otp-to-delete-account", membersOnly, async c => {
    const { otp } = await readBody(c, { otp: "text" });
    const { member } = c.var;
    // Has to be the same number that the request above sent the code to.
    const refusal = refuseCode(c, member.phone, otp);
    if (refusal) return refusal;
    // Signing out follows the removal, so that no device goes on with a session of a member who is
    // gone.
    members.remove(member);
    devices.signOut(member);
    return loyaltySuccess(c);
  });

  return routes;
}
