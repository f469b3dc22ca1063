/*
 * Turns the back end's profile into one flat object, with the business details nested under `b2b`.
 * Most fields fall back to undefined, but names, email, phone and birthday fall back to empty
 * text, so forms and labels need no check for them. The ids and card numbers are read first
 * because other fields build on them.
 */
import type { JsonReader } from "~/core/JsonReader";

/** The business side of a member. */
export type B2Binfo = ReturnType<typeof readB2Binfo>;
/**
 * Called with the profile's `b2b` object, not with the profile itself. A detail that isn't given
 * stays undefined, so a consent never asked for can be told from one refused.
 */
export const readB2Binfo = (json: JsonReader) => ({
  b2bData: json.text("b2bData", undefined),
  b2bBusinessAddress: json.text("b2bBusinessAddress", undefined),
  b2bAuthorizer: json.text("b2bAuthorizer", undefined),
  b2bContactConsent: json.bool("b2bContactConsent", undefined),
});

/** The signed-in member's profile, as the loyalty back end gives it. */
export type UserInfoLoyalty = ReturnType<typeof readUserInfoLoyalty>;
export const readUserInfoLoyalty = (json: JsonReader) => {
  // Only the fallback for `customerIdApp`: with 9 there and 5 here the member is 9, and without
  // `customerIdApp` it is 5.
  const customerID = json.int("customerID", undefined);
  const virtualCardId = json.text("virtual_card_id", undefined);
  const physicalCardId = json.text("physical_card_id", undefined);
  // A virtual card stands in for a missing `cardNumber`, but a physical one doesn't. A member with
  // only a physical card therefore has no `cardNumber`, which is why `isCardHolder` looks at both.
  const cardNumber = json.text("cardNumber", virtualCardId);
  return {
    customerId: json.int("customerIdApp", customerID),
    id: json.int("id", undefined),
    address1: json.text("address1", undefined),
    address2: json.text("address2", undefined),
    thirdAdministrationCode: json.text("third_administration_code", undefined),
    secondAdministrationCode: json.text("second_administration_code", undefined),
    firstAdministrationCode: json.text("first_administration_code", undefined),
    streetName: json.text("street_name", undefined),
    homeNumber: json.text("home_number", undefined),
    activeAt: json.text("active_at", undefined),
    unactiveAt: json.text("unactive_at", undefined),
    identityNumber: json.text("identity_number", undefined),
    status: json.text("status", undefined),
    storeId: json.text("store_id", undefined),
    languageCode: json.text("language_code", undefined),
    createdAt: json.text("created_at", undefined),
    updatedAt: json.text("updated_at", undefined),
    finishedMobileLoginFlow: json.int("finished_mobile_login_flow", undefined),
    trackerId: json.text("tracker_id", undefined),
    virtualCard: json.text("virtual_card", undefined),
    phoneConfirmed: json.bool("phoneConfirmed", undefined),
    emailConfirmed: json.bool("emailConfirmed", undefined),
    ward: json.text("ward", undefined),
    district: json.text("district", undefined),
    province: json.text("province", undefined),
    firstName: json.text("firstName", ""),
    lastName: json.text("lastName", ""),
    gender: json.text("gender", undefined),
    email: json.text("email", ""),
    phone: json.text("phone", ""),
    birthAt: json.text("birth_at", ""),
    isVerified: json.bool("is_verified", undefined),
    isAcceptConsent: json.bool("isAcceptConsent", undefined),
    b2b: readB2Binfo(json.object("b2b")),
    physicalCardId,
    virtualCardId,
    cardNumber,
    /** Member prices are for those who hold a points card. */
    isCardHolder: cardNumber !== undefined || physicalCardId !== undefined,
  };
};
