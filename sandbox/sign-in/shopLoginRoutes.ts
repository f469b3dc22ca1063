/*
 * Signs people in to the shop with a plain phone number and a one-time code, and signs them out.
 * One path serves three requests, told apart by type: the first sends a code, the other two check
 * it and then either hand out a token or remove the account. The remaining routes need a member
 * and work on the one that the session holds. Failures use the shop's own envelope, with short
 * keys where the app expects them and readable text elsewhere.
 */
import type { Context } from "hono";
import { Hono } from "hono";
import { failure, success } from "../core/envelopes";
import { membersOnly } from "../core/membersOnly";
import { readBody } from "../core/readBody";
import type { SandboxState, SignedRequest } from "../core/SandboxState";
import { say } from "../core/say";
import { describeCardHolder, describeCustomer } from "../member/describeMember";
import { sayRefusal } from "./refusals";
import { PHONE } from "./signInRoutes";

/**
 * Plain text, unlike the loyalty message for the same lock, which holds bold tags.
 */
const tooManyCodes = {
  vi: "Quý khách đã thử quá nhiều lần. Vui lòng thử lại sau 30 phút.",
  en: "You have tried too many times. Please try again in 30 minutes.",
};

/**
 * Keyed by the failing results of codes.check, so each result finds its answer.
 */
const refusals = { wrong: "wrong_otp", expired: "otp_expired", locked: "otp_locked" };

/** The shop's own sign-in by phone and one-time code, and its sign-out. */
export function shopLoginRoutes({ members, codes, devices }: SandboxState) {
  const routes = new Hono<SignedRequest>();

  routes.post("/api/login/phone-validation", async c => {
    const { phone, type } = await readBody(c, { phone: "text", type: "text" });
    if (type === "phone_validation") return sendCode(c, phone);
    // Refused before anything is checked, so an unknown type can't use up a code.
    if (type !== "otp_validation" && type !== "otp_validation_delete") return failure(c, "type_invalid");
    return checkCode(c, phone, type === "otp_validation_delete");
  });

  const sendCode = async (c: Context<SignedRequest>, phone: string) => {
    await readBody(c, { storeID: "text" });
    if (!PHONE.test(phone)) return failure(c, sayRefusal(c, "invalidPhone"));
    // Answered as a success that carries a flag, and no code is sent. The value 1 means removed
    // earlier; a removal done by this sign-in answers 2.
    if (members.isRemoved(phone)) return success(c, { account_removed: 1 });
    return codes.send(c, phone) ? success(c, { success: true }) : failure(c, say(c, tooManyCodes));
  };

  const checkCode = async (c: Context<SignedRequest>, phone: string, removes: boolean) => {
    const { otp } = await readBody(c, { otp: "text" });
    const check = codes.check(phone, otp);
    if (check !== "right") return failure(c, refusals[check]);
    // The first sign-in with an unknown number opens its account, as the code has just proved who
    // holds the phone.
    const member = members.byPhone(phone) ?? members.add(phone);
    if (removes) {
      members.remove(member);
      devices.signOut(member);
      return success(c, { success: true, account_removed: 2 });
    }
    // The token is tied to the device of the current session and to the member, and the app must
    // use it from now on.
    const access_token = devices.issueToken(c.var.session.device, member);
    return success(c, { success: true, data: { ...describeCustomer(member), access_token } });
  };

  routes.post("/api/login/getInformation", membersOnly, async c => {
    // Who has only signed in to the shop is known by the token alone.
    const { phone } = await readBody(c, { phone: "text?" });
    // A phone may be left out, but one that is sent must be the member's own.
    if (phone !== undefined && phone !== c.var.member.phone) return failure(c, "phone_invalid");
    return success(c, describeCardHolder(c.var.member));
  });

  routes.post("/api/user/add-consent", membersOnly, async c => {
    const { status } = await readBody(c, { version: "text?", status: "number", type: "number" });
    // Any status but 1 withdraws the consent.
    c.var.member.hasConsented = status === 1;
    return success(c, "add_successfully");
  });

  routes.get("/api/logout/index", membersOnly, c => {
    if (c.req.query("type") !== "logout") return failure(c, "type_invalid");
    const { session } = c.var;
    // The session stays but has no member any more, so the old token no longer opens members'
    // routes. The new token is issued without a member and lets the app go on as a visitor.
    session.member = undefined;
    return success(c, "logout_successfully", { token: devices.issueToken(session.device) });
  });

  return routes;
}
