import type { JsonReader } from "~/core/JsonReader";

/** The customer of the shop's phone login, whom the main back end knows apart from the loyalty member. */
export type UserInfo = ReturnType<typeof readUserInfo>;
export const readUserInfo = (json: JsonReader) => {
  const virtualCard = json.text("virtual_card", undefined);
  const physicalCard = json.text("physical_card", undefined);
  const finishedMobileLoginFlow = json.int("finished_mobile_login_flow", 0);
  return {
    customerId: json.int("customerID", json.int("customerIdApp", undefined)),
    firstName: json.text("firstname", ""),
    lastName: json.text("lastname", ""),
    phone: json.text("phone", ""),
    accessToken: json.text("access_token", ""),
    virtualCard,
    physicalCard,
    /** 1 once the login's own steps are done. */
    finishedMobileLoginFlow,
    hasCardNumber: finishedMobileLoginFlow === 1 && Boolean(physicalCard ?? virtualCard),
  };
};
