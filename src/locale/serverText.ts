import { text } from "./AppTranslations";

/** What the shopper reads for the key or the words of a back end. It has keys that the app has no words for. */
export function serverText(message: string): string {
  const words = text(message);
  return words === message && !message.includes(" ") ? text("some_thing_wrong") : words;
}
