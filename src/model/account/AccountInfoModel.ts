import type { JsonReader } from "~/core/JsonReader";

/** What the back end says to the data of a points card's holder: a success, or which of them stands in the way. */
export type AccountInfoModel = ReturnType<typeof readAccountInfoModel>;
export const readAccountInfoModel = (json: JsonReader) => {
  const message = json.object("message", undefined);
  return {
    status: json.text("status", undefined),
    message: message && readAccountInfoMessage(message),
  };
};

const readAccountInfoMessage = (json: JsonReader) => ({
  emailInput: json.text("emailInput", undefined),
  idInput: json.text("idInput", undefined),
  telInput: json.text("telInput", undefined),
  customerId: json.text("customerId", undefined),
  virtualCard: json.text("virtual_card", undefined),
});
