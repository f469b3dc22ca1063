import { Hono } from "hono";
import { failure, success } from "../core/envelopes";
import { membersOnly } from "../core/membersOnly";
import { readBody } from "../core/readBody";
import type { SignedRequest } from "../core/SandboxState";
import { PHONE } from "../sign-in/signInRoutes";

const LONGEST_MESSAGE = 500;

/** The points on the cards that members carry in their purse. */
const lumoPoints: Record<string, number> = { "8800001000017": 2_350, "8800001000024": 18_900 };

/** The shop's own record of a customer, the points card, and what customers write to the chain. */
export function accountRoutes() {
  const routes = new Hono<SignedRequest>();

  routes.post("/api/index/feedback", async c => {
    const fields = { type: "number", message: "text", phone: "text", email: "text", name: "text" } as const;
    const { type, message, phone } = await readBody(c, fields);
    if (![1, 2, 3, 4].includes(type)) return failure(c, "type_invalid");
    if (!message.trim() || message.length > LONGEST_MESSAGE) return failure(c, "message_invalid");
    return PHONE.test(phone) ? success(c, "send_successfully") : failure(c, "phone_invalid");
  });

  routes.post("/api/login/update-information", membersOnly, async c => {
    const { member } = c.var;
    const { firstname, lastname, date, month, year, email, address, phone } = await readBody(c, {
      firstname: "text",
      lastname: "text",
      date: "number",
      month: "number",
      year: "number",
      email: "text",
      address: "text",
      phone: "text",
    });
    if (phone !== member.phone) return failure(c, "phone_invalid");
    const birthDate = [year, month, date].map(part => `${part}`.padStart(2, "0")).join("-");
    Object.assign(member, { firstName: firstname, lastName: lastname, birthDate, email, street: address });
    return success(c, "update_successfully");
  });

  routes.post("/api/card/getLumoPoint", membersOnly, async c => {
    const { card } = await readBody(c, { card: "text?" });
    // Who has no card in the purse collects on the one in the app.
    if (card !== c.var.member.physicalCardId) return failure(c, "card_invalid");
    return success(c, { amount: lumoPoints[card ?? ""] ?? 0 });
  });

  return routes;
}
