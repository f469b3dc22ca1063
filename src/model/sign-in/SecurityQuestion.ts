import type { JsonReader } from "~/core/JsonReader";
import { titleOf } from "../start/appInfoParts";

/** A question whose answer proves who a member is. Requests name it by its id. */
export type SecurityQuestion = ReturnType<typeof readSecurityQuestion>;
export const readSecurityQuestion = (json: JsonReader) => ({
  id: json.text("id", ""),
  questionVi: json.text("questionVi", ""),
  questionEng: json.text("questionEng", ""),
});

/** In the app's language. */
export function wordingOf({ questionVi, questionEng }: SecurityQuestion): string {
  return titleOf({ vi: questionVi, en: questionEng });
}
