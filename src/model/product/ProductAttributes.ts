import type { JsonReader } from "~/core/JsonReader";

/** One value of an attribute, such as a size. */
export type ProductOptions = ReturnType<typeof readOption>;
const readOption = (json: JsonReader) => ({
  id: json.int("id", 0),
  value: json.text("value", ""),
  /** 0 where it can't be chosen. */
  status: json.int("status", 0),
});

const readAttribute = (json: JsonReader) => ({
  id: json.int("id", 0),
  value: json.text("value", ""),
  /** 0 where it takes no part in the choice. */
  status: json.int("status", 0),
});

/** An attribute of a family of products, with all options that it has there. */
export type ProductAttributes = ReturnType<typeof readFamilyAttribute>;
export const readFamilyAttribute = (json: JsonReader) => ({
  ...readAttribute(json),
  options: json.list("option", entry => readOption(entry.object("option")), []),
});

/** An attribute of one product, with the option that it is. */
export type ProductAttribute = ReturnType<typeof readOwnAttribute>;
export const readOwnAttribute = (json: JsonReader) => {
  const option = json.object("option", undefined);
  return { ...readAttribute(json), option: option && readOption(option) };
};
