import type { JsonReader } from "~/core/JsonReader";

/** Questions about one thing, with their answers. */
export type FAQGroup = ReturnType<typeof readFAQGroup>;
export const readFAQGroup = (json: JsonReader) => ({
  title: json.text("title"),
  questions: json.list("question", readQuestionFAQ),
});

export type QuestionFAQ = ReturnType<typeof readQuestionFAQ>;
const readQuestionFAQ = (json: JsonReader) => ({
  /** A text, or the key of one. */
  question: json.text("question"),
  /** HTML, or the key of it. */
  answer: json.text("answer"),
  extensions: json.list("extensions", readExtensionsFAQ),
});

/** What stands below an answer. */
export type ExtensionsFAQ = ReturnType<typeof readExtensionsFAQ>;
const readExtensionsFAQ = (json: JsonReader) => ({
  /** "text", "button" for a page of the app, "link" for one outside it, or "image". */
  type: json.text("type"),
  title: json.text("title"),
  url: json.text("url", ""),
});
