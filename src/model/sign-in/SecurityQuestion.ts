import { GlobalConfig } from "~/core/GlobalConfig";
import type { JsonReader } from "~/core/JsonReader";

/** A question whose answer proves who a member is. Requests name it by its id. */
export class SecurityQuestion {
  readonly id: string;
  readonly questionVi: string;
  readonly questionEng: string;

  constructor(json: JsonReader) {
    this.id = json.text("id", "");
    this.questionVi = json.text("questionVi", "");
    this.questionEng = json.text("questionEng", "");
  }

  /** In the app's language. */
  get wording(): string {
    return GlobalConfig.languageCode === "en" ? this.questionEng : this.questionVi;
  }
}
