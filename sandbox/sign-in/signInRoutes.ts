/*
 * Serves three requests that lead to a signed-in member: one says whether a phone number has an
 * account, one tells how an account signs in, and one exchanges a PIN or code for an access token.
 * The first two may send a code through the shared `codes`, and the token request later checks
 * what was typed against that same state. Member records are changed in place, so a new PIN or a
 * fresh `lastUsed` affects the requests that follow.
 */
import { Hono } from "hono";
import { accepted, loyaltyFailure, loyaltySuccess } from "../core/envelopes";
import { readBody } from "../core/readBody";
import { refuse } from "../core/refuse";
import type { SandboxState, SignedRequest } from "../core/SandboxState";
import { describeProfile } from "../member/describeMember";
import type { Member } from "../member/Member";
import { checkPin } from "./checkPin";
import { describeWrongCode, describeWrongTry, refuseSignIn } from "./refusals";

const DORMANT_DAYS = 365;
/**
 * Ten digits in all: a 0, one of 3, 5, 7, 8 or 9, then eight more. The anchors refuse spaces and a
 * leading +84.
 */
export const PHONE = /^0[35789]\d{8}$/;

/** Is there an account, how does it sign in, and the sign-in itself. */
export function signInRoutes({ keys, members, codes, devices, confirmations }: SandboxState) {
  const routes = new Hono<SignedRequest>();

  routes.post("/api/loyalty/registration/phone-verification", async c => {
    const { phone } = await readBody(c, { phone: "encrypted", storeID: "text" }, keys);
    if (!PHONE.test(phone)) return refuseSignIn(c, "invalidPhone");
    if (members.isRemoved(phone)) return refuseSignIn(c, "removedAccount");
    const member = members.byPhone(phone);
    // Null and undefined differ here: null means that a member exists and no code was sent, while
    // undefined from `send` ends in the "locked" reply below.
    const otpRefText = member ? null : codes.send(c, phone);
    if (otpRefText === undefined) return loyaltyFailure(c, describeWrongCode(c, "locked"));
    return loyaltySuccess(c, {
      accountIsExist: member !== undefined,
      accountOver365: member !== undefined && isDormant(member),
      otpRefText,
    });
  });

  routes.post("/api/loyalty/auth/login-checker", async c => {
    const { phone, email } = await readBody(c, { phone: "encrypted?", email: "encrypted?" }, keys);
    if (phone && members.isRemoved(phone)) return refuseSignIn(c, "removedAccount");
    const member = phone ? members.byPhone(phone) : members.byEmail(email ?? "");
    if (!member) return refuseSignIn(c, "unknownAccount");
    const loginWithPin = member.pin !== undefined;
    // A member with a PIN gets no code. The empty text keeps that case apart from undefined, which
    // the next line answers as locked.
    const otpRefText = loginWithPin ? "" : codes.send(c, member.phone);
    if (otpRefText === undefined) return loyaltyFailure(c, describeWrongCode(c, "locked"));
    return loyaltySuccess(c, {
      loginWithPin,
      otpSent: !loginWithPin,
      otpRefText,
      username: member.username,
    });
  });

  routes.post("/api/loyalty/auth/token", async c => {
    const body = await readBody(
      c,
      {
        username: "text",
        password: "encrypted",
        grant_type: "text",
        client_id: "text",
        client_secret: "text",
        isPosAccount: "boolean?",
        isFirstSignIn: "boolean?",
      },
      keys,
    );
    const isApp = body.client_id === "internal-client" && body.client_secret === keys.clientSecret;
    if (!isApp || body.grant_type !== "password") return refuse(c, 401, "invalid_client");
    const member = members.byUsername(body.username);
    if (!member) return refuseSignIn(c, "unknownAccount");

    if (body.isPosAccount) {
      if (member.pin) return refuseSignIn(c, "alreadyRegistered");
      // Here `password` carries the code sent to the member's phone, since an account without a
      // PIN has nothing else to compare.
      const check = codes.check(member.phone, body.password);
      if (check !== "right") return loyaltyFailure(c, describeWrongCode(c, check));
    } else if (member.pin !== body.password && codes.check(member.email, body.password) === "right") {
      // A right code sent to the email address becomes the new PIN, and earlier wrong tries are
      // cleared. The PIN is compared before the code, so the usual PIN never reaches
      // `codes.check`.
      member.pin = body.password;
      member.pinTries.reset();
    } else if (!checkPin(member, body.password)) {
      return loyaltyFailure(c, describeWrongTry(c, member.pinTries, "PIN"));
    }

    // Reached only after a successful check, so failed tries don't keep an account from becoming
    // dormant.
    member.lastUsed = new Date();
    const ref = confirmations.issue(member, "UPDATE_PROFILE");
    return c.json({
      APIVer: 2,
      status: "success",
      message: {
        ...accepted({}),
        access_token: devices.issueToken(c.var.session.device, member),
        user_profile: { ...describeProfile(member), ref },
      },
    });
  });

  return routes;
}

export function isDormant({ lastUsed }: Member): boolean {
  // The limit is 31,536,000,000 ms. Exactly 365 days is not yet dormant, one millisecond more is.
  return Date.now() - lastUsed.getTime() > DORMANT_DAYS * 24 * 60 * 60 * 1000;
}

/** Whether the account is in use: then nobody can register it anew, not even with a code. */
export function isRegistered(member: Member | undefined): boolean {
  // No member gives false, and so does a PIN last used 400 days ago.
  return member?.pin !== undefined && !isDormant(member);
}
