import type { Context } from "hono";
import { Hono } from "hono";
import { failure, success } from "../core/envelopes";
import { membersOnly } from "../core/membersOnly";
import { readBody } from "../core/readBody";
import type { SandboxState, SignedRequest } from "../core/SandboxState";
import { describeCardHolder, describeCustomer } from "../member/describeMember";

/** The shop's own sign-in by phone and one-time code, and its sign-out. */
export function shopLoginRoutes({ members, codes, devices }: SandboxState) {
  const routes = new Hono<SignedRequest>();

  routes.post("/api/login/phone-validation", async c => {
    const { phone, type } = await readBody(c, { phone: "text", type: "text" });
    if (type === "phone_validation") {
      if (members.isRemoved(phone)) return success(c, { account_removed: 1 });
      codes.send(phone);
      return success(c, { success: true });
    }
    if (type !== "otp_validation" && type !== "otp_validation_delete") return failure(c, "type_invalid");
    return checkCode(c, phone, type === "otp_validation_delete");
  });

  const checkCode = async (c: Context<SignedRequest>, phone: string, removes: boolean) => {
    const { otp } = await readBody(c, { otp: "text" });
    const check = codes.check(phone, otp);
    if (check === "expired") return failure(c, "otp_expired");
    if (check !== "right") return failure(c, "wrong_otp");
    const member = members.byPhone(phone) ?? members.add(phone);
    if (removes) {
      members.remove(member);
      devices.signOut(member);
      return success(c, { success: true, account_removed: 2 });
    }
    const access_token = devices.issueToken(c.var.session.device, member);
    return success(c, { success: true, data: { ...describeCustomer(member), access_token } });
  };

  routes.post("/api/login/getInformation", membersOnly, async c => {
    const { phone } = await readBody(c, { phone: "text?" });
    if (phone !== c.var.member.phone) return failure(c, "phone_invalid");
    return success(c, describeCardHolder(c.var.member));
  });

  routes.post("/api/user/add-consent", membersOnly, async c => {
    const { status } = await readBody(c, { version: "text?", status: "number", type: "number" });
    c.var.member.hasConsented = status === 1;
    return success(c, "add_successfully");
  });

  routes.get("/api/logout/index", membersOnly, c => {
    const { session } = c.var;
    session.member = undefined;
    return success(c, "logout_successfully", { token: devices.issueToken(session.device) });
  });

  return routes;
}
