import { JsonError, type JsonReader } from "~/core/JsonReader";

/** A promotion that the back end lets pop up over the app. */
export type PopupSpam = ReturnType<typeof readPopupSpam>;
export const readPopupSpam = (json: JsonReader) => {
  if (json.value("repeat") === undefined) throw new JsonError('"repeat" is missing');
  return {
    id: json.int("id", 1),
    name: json.text("name", ""),
    /** What a visit does: an action, its value and its extra value. */
    action: json.text("action", ""),
    value: json.text("value", ""),
    extraValue: json.text("extra_value", "0"),
    image: json.text("image", ""),
    /** Without one, the picture is all that there is. */
    title: json.text("title", ""),
    description: json.text("description", ""),
    cancelText: json.text("cancel_text", ""),
    visitText: json.text("visit_text", ""),
    /** How often it may be shown on this device. */
    repeat: json.looseInt("repeat"),
  };
};
