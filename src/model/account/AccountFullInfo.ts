import type { JsonReader } from "~/core/JsonReader";

/** What the shop has stored of the holder of a points card. */
export type AccountFullInfo = ReturnType<typeof readAccountFullInfo>;
export const readAccountFullInfo = (json: JsonReader) => ({
  customerId: json.int("customerId"),
  createdAt: json.text("createdAt"),
  /** Whether nothing of it is missing. */
  isFullInfo: json.int("isFullInfo") !== 0,
  firstName: json.text("firstname"),
  middleName: json.text("middlename", ""),
  lastName: json.text("lastname"),
  gender: json.int("gender"),
  /** The birthday, in its parts. */
  date: json.text("date"),
  month: json.text("month"),
  year: json.text("year"),
  phone: json.text("phone"),
  email: json.text("email"),
  address: json.text("address", ""),
  /** The regions are told by their ids. */
  province: json.int("province", undefined),
  district: json.int("district", undefined),
  ward: json.int("ward", undefined),
});
