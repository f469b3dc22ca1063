import { JsonError, type JsonReader } from "~/core/JsonReader";

/** A promotion that the back end lets pop up over the app. */
export class PopupSpam {
  readonly id: number;
  readonly name: string;
  /** What a visit does: an action, its value and its extra value. */
  readonly action: string;
  readonly value: string;
  readonly extraValue: string;
  readonly image: string;
  /** Without one, the picture is all that there is. */
  readonly title: string;
  readonly description: string;
  readonly cancelText: string;
  readonly visitText: string;
  /** How often it may be shown on this device. */
  readonly repeat: number;

  constructor(json: JsonReader) {
    this.id = json.int("id", 1);
    this.name = json.text("name", "");
    this.action = json.text("action", "");
    this.value = json.text("value", "");
    this.extraValue = json.text("extra_value", "0");
    this.image = json.text("image", "");
    this.title = json.text("title", "");
    this.description = json.text("description", "");
    this.cancelText = json.text("cancel_text", "");
    this.visitText = json.text("visit_text", "");
    if (json.value("repeat") === undefined) throw new JsonError('"repeat" is missing');
    this.repeat = json.looseInt("repeat");
  }
}
