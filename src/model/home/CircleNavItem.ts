import type { JsonReader } from "~/core/JsonReader";

/** A round shortcut of the home tab. */
export class CircleNavItem {
  readonly id: number;
  readonly nameVi: string;
  readonly nameEn: string;
  readonly image: string;
  readonly backgroundColor: string;
  readonly textColor: string;
  readonly priority: number;
  /** The action that a tap sets off, with its two values. */
  readonly linkto: string;
  readonly value: string;
  readonly extraValue: string;
  readonly trackingId: string;
  readonly status: number;

  constructor(json: JsonReader) {
    this.id = json.int("id");
    this.nameVi = json.text("name_button_vi", "");
    this.nameEn = json.text("name_button_en", "");
    this.image = json.text("image_button", "");
    this.backgroundColor = json.text("bg_color_button", "");
    this.textColor = json.text("color_text", "");
    this.priority = json.int("priority", 0);
    this.linkto = json.text("linkto", "");
    this.value = json.text("value", "");
    this.extraValue = json.text("extra_value", "");
    this.trackingId = json.text("tracking_id", "");
    this.status = json.int("status", 0);
  }
}
