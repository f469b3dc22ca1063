import type { JsonReader } from "~/core/JsonReader";

/** The holder of a points card, as the card service knows them. */
export type LumoData = ReturnType<typeof readLumoData>;
export const readLumoData = (json: JsonReader) => ({
  email: json.text("email", ""),
  firstName: json.text("firstname", undefined),
  lastName: json.text("lastname", undefined),
  birthAt: json.text("birth_at", undefined),
  gender: json.int("gender", undefined),
});
