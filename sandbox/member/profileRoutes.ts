/*
 * Shows a member's profile and takes changes to it, the consent and the registration as a
 * business. Handlers check everything before they write to the member, so a refused request leaves
 * the profile as it was. Malformed fields throw BadRequest, while refusals that the user should
 * read come back as a failure with a title and a message in their language.
 */
import { Hono } from "hono";
import { isPlace } from "../address/regions";
import { accepted, loyaltyFailure, loyaltySuccess } from "../core/envelopes";
import { membersOnly } from "../core/membersOnly";
import { readBody } from "../core/readBody";
import { BadRequest } from "../core/refuse";
import type { SandboxState, SignedRequest } from "../core/SandboxState";
import { say } from "../core/say";
import { sayRefusal } from "../sign-in/refusals";
import { businessTypes } from "./businessTypes";
import { describeProfile } from "./describeMember";

/**
 * Takes "1990-05-07" as well as "1990-05-07T00:00:00.000"; the update keeps the first ten
 * characters, which cuts the time off.
 */
const BIRTH_DATE = /^\d{4}-\d\d-\d\d(T00:00:00\.000)?$/;
/**
 * Letters and digits of any script pass, which Vietnamese needs, along with a few punctuation
 * marks. The lookahead refuses two spaces in a row, and an empty text fails too. "12/3 Lê Lợi,
 * Q.1" passes, "#12 Lê Lợi" doesn't.
 */
const BUSINESS_ADDRESS = /^(?!.*\s\s)[\p{L}\p{N} .,\-/'()]+$/u;

export function profileRoutes({ confirmations, members }: SandboxState) {
  const routes = new Hono<SignedRequest>();

  routes.get("/api/loyalty/user-profile/info", membersOnly, c =>
    loyaltySuccess(c, describeProfile(c.var.member)),
  );

  routes.get("/api/loyalty/user-profile/get-earn-burn-state", membersOnly, c =>
    loyaltySuccess(c, { is_verified: c.var.member.isVerified }),
  );

  routes.get("/api/loyalty/user-profile/get-card-member", membersOnly, c =>
    loyaltySuccess(c, { cardMember: c.var.member.cardNumber }),
  );

  routes.post("/api/loyalty/user-profile/update-info", membersOnly, async c => {
    const body = await readBody(c, {
      firstname: "text",
      lastname: "text",
      gender: "text",
      dob: "text",
      province: "text",
      district: "text",
      ward: "text",
      email: "text?",
      ref: "text?",
    });
    // Also narrows the type, without which the assignment to member.gender below would not
    // compile.
    if (!isGender(body.gender)) throw new BadRequest("gender_invalid");
    if (!BIRTH_DATE.test(body.dob)) throw new BadRequest("dob_invalid");
    // Province, district and ward are checked together, as one place.
    if (!isPlace(body.province, body.district, body.ward)) throw new BadRequest("address_invalid");
    const { member } = c.var;
    // The reference has to be accepted for this member and this purpose. It is optional in the
    // body, so it may be undefined here.
    if (!confirmations.accepts(body.ref, member, "UPDATE_PROFILE")) {
      // The spread comes first so that the two fields after it win. The HTTP status stays 200; the
      // refusal shows only in the body.
      const message = { ...accepted({}), succeeded: false, statusCode: 403 };
      return c.json({ APIVer: 2, status: "error", message });
    }
    // A missing or empty address skips the lookup and leaves `owner` falsy.
    const owner = body.email && members.byEmail(body.email);
    if (owner && owner !== member) {
      const title = say(c, { vi: "Không thể lưu thông tin", en: "Could not save" });
      return loyaltyFailure(c, { code: 1007, title, message: sayRefusal(c, "emailTaken") });
    }
    // All checks are done; from here on nothing refuses.
    member.firstName = body.firstname;
    member.lastName = body.lastname;
    member.gender = body.gender;
    // A birth date can be given once.
    member.birthDate ||= body.dob.slice(0, "1990-05-07".length);
    member.province = body.province;
    member.district = body.district;
    member.ward = body.ward;
    // `||` keeps the old address for an empty text as well as for a missing one.
    const email = body.email?.toLowerCase() || member.email;
    // Has to run before the address is overwritten. A change of case alone doesn't count if the
    // stored address is in lower case.
    if (email !== member.email) member.isEmailUnconfirmed = true;
    member.email = email;
    member.isVerified = true;
    return loyaltySuccess(c);
  });

  // The app reads the outcome of this one call at the top.
  routes.post("/api/loyalty/user-profile/consent", membersOnly, async c => {
    const body = await readBody(c, {
      linkConsent: "text",
      versionConsent: "text",
      isAcceptConsent: "boolean",
    });
    // A false is stored too, so consent can be withdrawn.
    c.var.member.hasConsented = body.isAcceptConsent;
    return c.json({ APIVer: 2, status: "success", succeeded: true, message: accepted({}) });
  });

  // Without membersOnly: the list can be read before signing in.
  routes.get("/api/loyalty/registration/get-business-type", c =>
    loyaltySuccess(c, {
      banners: ["/pictures/banner/business"],
      masterData: businessTypes.map(({ value, name, description }) => ({
        value,
        name: say(c, name),
        description: say(c, description),
      })),
    }),
  );

  routes.post("/api/loyalty/registration/b-to-b", membersOnly, async c => {
    const body = await readBody(c, {
      value: "text",
      businessAddress: "text",
      b2bAuthorizer: "text",
      b2bConsent: "boolean",
    });
    const isKnown = businessTypes.some(({ value }) => value === body.value);
    // A member registers once: existing business details are refused with the same message as
    // wrong ones.
    if (
      !isKnown ||
      !BUSINESS_ADDRESS.test(body.businessAddress) ||
      !body.b2bConsent ||
      c.var.member.business
    ) {
      const title = say(c, { vi: "Không thể đăng ký", en: "Cannot register" });
      const message = say(c, {
        vi: "Thông tin doanh nghiệp chưa hợp lệ.",
        en: "The business details are not valid.",
      });
      return loyaltyFailure(c, { code: 1006, title, message });
    }
    // The presence of this object is what describeProfile reports as consent to contact, and what
    // blocks a second registration.
    c.var.member.business = {
      type: body.value,
      address: body.businessAddress,
      authorizer: body.b2bAuthorizer,
    };
    return loyaltySuccess(c);
  });

  return routes;
}

/**
 * Compares exactly, so "Female" is refused.
 */
const isGender = (text: string): text is "male" | "female" | "other" =>
  ["male", "female", "other"].includes(text);
