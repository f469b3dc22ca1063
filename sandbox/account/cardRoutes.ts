/*
 * Checks a points card, links it to the signed-in member and lists its movements. Validation only
 * looks a card up and changes nothing; the link is made when one of the later forms reaches
 * register. Those forms write to the same member object that the other routes read, so a linked
 * card counts from the next request on. Each route here is for members only.
 */
import type { Context } from "hono";
import { Hono } from "hono";
import { districts, provinces, wards } from "../address/regions";
import { day } from "../core/day";
import { failure, success } from "../core/envelopes";
import { membersOnly } from "../core/membersOnly";
import { readBody } from "../core/readBody";
import type { SandboxState, SignedRequest } from "../core/SandboxState";
import { describeCustomer } from "../member/describeMember";
import type { Member } from "../member/Member";

/** The cards that a store has handed out and nobody has linked yet, with what the till wrote down of their holders. */
const cards: Record<string, object> = {
  "8800001000079": { firstname: "Bảo Châu", lastname: "Võ", gender: 0, birth_at: "1992-08-15" },
  "8800001000086": {},
};

/** What came to a card, and what went from it: how many days ago, how much, and where. */
const movements: Record<string, [daysAgo: number, points: number, store?: string][]> = {
  "8800001000017": [
    [41, 350, "Zu! Long Biên"],
    [38, 120, "Vemo Cầu Giấy"],
    [20, -500, "Zu! Long Biên"],
    [11, 176, "Zu! Long Biên"],
    [6, 50],
    [2, 405, "Zu! Long Biên"],
  ],
};

/**
 * The fields that the three forms for a holder have in common; each route adds its own.
 */
const HOLDER = {
  firstname: "text",
  lastname: "text",
  email: "text",
  phone: "text",
  store_id: "text",
  physicalCardId: "text?",
} as const;

/** Links points cards to customers, and registers their holders. */
export function cardRoutes({ members }: SandboxState) {
  const routes = new Hono<SignedRequest>();

  // Fields missing from the holder keep their value in the member. A card number among them is set
  // first, so the fallback below applies only where neither the form nor the member has one.
  const register = (member: Member, holder: Partial<Member>) => {
    Object.assign(member, holder);
    // Without a card in hand, the one in the app is shown at the till.
    member.physicalCardId ??= member.cardNumber;
  };
  // An address is free if nobody has it or if it is the member's own, so saving a form unchanged
  // is no conflict.
  const isUsed = (email: string, member: Member) => ![undefined, member].includes(members.byEmail(email));

  routes.post("/api/login/physical-card-validation", membersOnly, async c => {
    const { physicalCardId, customerId } = await readBody(c, {
      physicalCardId: "text",
      customerId: "number",
    });
    const { member } = c.var;
    if (customerId !== member.id) return failure(c, "your_information_does_not_match");
    const owner = members.byCard(physicalCardId);
    // The member's own card passes, which lets a validation be repeated.
    if (owner && owner !== member) return failure(c, "this_card_has_already_been_used");
    // A card already linked to this member brings no notes from the till. An unknown number gives
    // undefined and is refused, while 8800001000086 gives an empty object and is accepted without
    // a name.
    const holder = owner ? {} : cards[physicalCardId];
    if (!holder) return failure(c, "card_not_found");
    const data = { id: 1, customer_id: customerId, card_number: physicalCardId, status: 1, ...holder };
    return success(c, { success: true, data });
  });

  routes.post("/api/login/lumo-email-validation", membersOnly, async c => {
    const more = { province: "number?", district: "number?", ward: "number?", address: "text?" } as const;
    const born = { date: "number?", month: "number?", year: "number?", gender: "number?" } as const;
    const body = await readBody(c, { ...HOLDER, ...more, ...born });
    const { member } = c.var;
    if (body.phone !== member.phone) return failure(c, { telInput: "tel_customer_exist" });
    if (isUsed(body.email, member)) return failure(c, "the_email_already_used");
    // An unknown or missing id becomes an empty name.
    const nameOf = (regions: { id: number; name: string }[], id?: number) =>
      regions.find(region => region.id === id)?.name ?? "";
    // Only what was sent is changed. Gender is compared with undefined because 0 is a valid value
    // that a plain truth check would drop. The address is replaced as a whole, and only if a
    // province came with it.
    register(member, {
      ...identityOf(body),
      ...(body.year && { birthDate: dateOf(body.year, body.month, body.date) }),
      ...(body.gender !== undefined && { gender: genderOf(body.gender) }),
      ...(body.province && {
        province: nameOf(provinces, body.province),
        district: nameOf(districts, body.district),
        ward: nameOf(wards, body.ward),
        street: body.address,
      }),
    });
    return success(c, describeCustomer(member));
  });

  // Serves both registration and update, since each writes the same fields. Here gender comes as
  // text and the birth date in one piece.
  const saveHolder = async (c: Context<SignedRequest & { Variables: { member: Member } }>) => {
    const body = await readBody(c, { ...HOLDER, gender: "text", birth_at: "text" });
    const { member } = c.var;
    if (isUsed(body.email, member)) return failure(c, "email_exits");
    register(member, {
      ...identityOf(body),
      birthDate: body.birth_at,
      gender: genderOf(Number(body.gender)),
    });
    return success(c, describeCustomer(member));
  };
  routes.post("/api/login/lumo-registration", membersOnly, saveHolder);
  routes.post("/api/login/lumo-information-update", membersOnly, saveHolder);

  routes.post("/api/lumo/history", membersOnly, async c => {
    await readBody(c, { startDate: "text", endDate: "text" });
    // A member without a card, or with one that has no movements, gets an empty list.
    const list = movements[c.var.member.physicalCardId ?? ""] ?? [];
    return success(
      c,
      list.map(([daysAgo, points, store_name]) => ({
        date: Date.parse(`${day(-daysAgo)}T10:24:00+07:00`) / 1000,
        value: `${Math.abs(points)}`,
        type: points > 0 ? "1" : "2",
        store_name,
      })),
    );
  });

  return routes;
}

interface Identity {
  firstname: string;
  lastname: string;
  email: string;
  physicalCardId?: string;
}

/**
 * Turns the form's names into the member's. An empty or missing card number is left out, so that
 * it cannot overwrite a card already linked.
 */
const identityOf = ({ firstname, lastname, email, physicalCardId }: Identity) => ({
  firstName: firstname,
  lastName: lastname,
  email,
  ...(physicalCardId && { physicalCardId }),
});

const genderOf = (gender: number) => (gender === 0 ? "female" : "male");

/**
 * Takes year, month and day in this order: 1992, 8 and 5 give "1992-08-05".
 */
const dateOf = (...parts: (number | undefined)[]) => parts.map(part => `${part}`.padStart(2, "0")).join("-");
