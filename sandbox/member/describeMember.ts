/*
 * Turns a member into three answer shapes that carry much the same facts under different field
 * names. The functions only read the member, so any of them can be called at any time and in any
 * order. They differ in how they write what is missing: as null, as an empty text or as a stand-by
 * date.
 */
import type { Member } from "./Member";

/** The member as the loyalty back end tells it. */
export function describeProfile(member: Member) {
  // The store id is compared with undefined and not tested for truth, so a 0 would still go out as
  // "0". Gender stays a word here, while the other two shapes send a number.
  return {
    customerIdApp: member.id,
    customerID: member.id,
    id: member.id,
    address1: member.street,
    street_name: member.street,
    status: "ACTIVE",
    store_id: member.storeId === undefined ? null : `${member.storeId}`,
    virtual_card_id: member.cardNumber,
    physical_card_id: member.physicalCardId ?? null,
    cardNumber: member.cardNumber,
    finished_mobile_login_flow: member.pin ? 1 : 0,
    phoneConfirmed: true,
    emailConfirmed: member.email !== "" && !member.isEmailUnconfirmed,
    province: member.province,
    district: member.district,
    ward: member.ward,
    firstName: member.firstName,
    lastName: member.lastName,
    gender: member.gender,
    email: member.email,
    phone: member.phone,
    birth_at: member.birthDate,
    is_verified: member.isVerified,
    isAcceptConsent: member.hasConsented,
    b2b: {
      b2bData: member.business?.type ?? null,
      b2bBusinessAddress: member.business?.address ?? null,
      b2bAuthorizer: member.business?.authorizer ?? null,
      b2bContactConsent: member.business !== undefined,
    },
  };
}

/** The member as the main back end tells it: a customer of the shop. */
export function describeCustomer(member: Member) {
  // An unknown birth date is an empty text, which `??` would let through; `||` replaces it.
  return {
    customerID: member.id,
    customerIdApp: member.id,
    firstname: member.firstName,
    middlename: "",
    lastname: member.lastName,
    email: member.email,
    phone: member.phone,
    virtual_card: member.cardNumber,
    physical_card: member.physicalCardId ?? null,
    gender: genderNumber(member),
    user_status: 1,
    finished_mobile_login_flow: member.pin ? 1 : 0,
    pending_card_count: 0,
    address1: member.street,
    store: member.storeId ?? null,
    birth_at: member.birthDate || "1970-01-01",
  };
}

/** What the shop has stored of the holder of a points card. */
export function describeCardHolder(member: Member) {
  // "1990-05-07" gives "1990", "05" and "07", leading zeros kept. An empty date splits into a
  // single empty text, so the defaults are what keep month and date from being undefined.
  const [year = "", month = "", date = ""] = member.birthDate.split("-");
  // One empty field among these four makes the record incomplete; e-mail, street, district and
  // ward don't count.
  const isFull = [member.firstName, member.lastName, member.birthDate, member.province].every(Boolean);
  return {
    customerId: member.id,
    firstname: member.firstName,
    middlename: "",
    lastname: member.lastName,
    email: member.email,
    phone: member.phone,
    gender: genderNumber(member),
    date,
    month,
    year,
    address: member.street,
    createdAt: "2023-03-01 09:00:00",
    isFullInfo: isFull ? 1 : 0,
  };
}

function genderNumber({ gender }: Member) {
  // Both "male" and "other" come out as 1.
  return gender === "female" ? 0 : 1;
}
