import { wholeNumber } from "~/core/utility";

/** An id that an action may add to its own; 0 where it doesn't. An action with a garbled one can't be carried out. */
export function readExtraId(text = ""): number {
  const id = text.trim() === "" ? 0 : wholeNumber(text);
  if (id === undefined) throw new TypeError("the action adds an id that is no number");
  return id;
}
