import type { JsonReader } from "~/core/JsonReader";

/** The levels of an address, from the top. */
export type AddressLevel = "province" | "district" | "wards";

/** A province, a district or a ward. */
export type Region = ReturnType<typeof readRegion>;
export const readRegion = (json: JsonReader) => {
  const name = json.text("name");
  const type = json.text("type");
  return {
    id: json.int("id"),
    /** Names the region as the parent of the next level. */
    code: json.text("code"),
    name,
    /** The word for its kind, such as the one for a ward. */
    type,
    label: `${type.trim()} ${name.trim()}`.trim(),
  };
};
