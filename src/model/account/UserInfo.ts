import { JsonError, type JsonReader } from "~/core/JsonReader";

/** The customer of the shop's phone login, whom the main back end knows apart from the loyalty member. */
export type UserInfo = ReturnType<typeof readUserInfo>;
export const readUserInfo = (json: JsonReader) => {
  const virtualCard = json.text("virtual_card", undefined);
  const physicalCard = json.text("physical_card", undefined);
  const finishedMobileLoginFlow = json.int("finished_mobile_login_flow", 0);
  return {
    customerId: json.int("customerID", json.int("customerIdApp", undefined)),
    trackerId: json.text("trackerId", undefined),
    firstName: json.text("firstname", ""),
    middleName: json.text("middlename", ""),
    lastName: json.text("lastname", ""),
    /** 0 for a woman. */
    gender: json.int("gender", 1),
    birthAt: birthday(json.text("birth_at", "1970-01-01")),
    email: json.text("email", ""),
    phone: json.text("phone", ""),
    identityNumber: json.text("identity_number", undefined),
    address: json.text("address", undefined),
    address1: json.text("address1", ""),
    province: json.int("province", undefined),
    district: json.int("district", undefined),
    ward: json.int("ward", undefined),
    store: json.int("store", undefined),
    accessToken: json.text("access_token", ""),
    userStatus: json.int("user_status", undefined),
    virtualCard,
    physicalCard,
    pendingCardCount: json.int("pending_card_count", undefined),
    /** 1 once the login's own steps are done. */
    finishedMobileLoginFlow,
    hasCardNumber: finishedMobileLoginFlow === 1 && Boolean(physicalCard ?? virtualCard),
  };
};

/** The day of a moment, as it is written: "1990-05-07" of "1990-05-07 00:00:00". */
function birthday(moment: string): string {
  const [day] = moment.match(/^\d{4}-\d{2}-\d{2}(?![^ T])/) ?? [];
  if (day === undefined || Number.isNaN(Date.parse(day))) throw new JsonError('"birth_at" is not a day');
  return day;
}
