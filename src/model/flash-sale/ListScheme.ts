import type { JsonReader } from "~/core/JsonReader";

/** One time slot of a flash sale. */
export type ListScheme = ReturnType<typeof readListScheme>;
export const readListScheme = (json: JsonReader) => ({
  id: json.int("id", 0),
  /** 0 before it starts, 1 while it runs. */
  type: json.int("type", 0),
  /** "2026-12-31 08:00" */
  dateStart: json.text("date_start", ""),
});
