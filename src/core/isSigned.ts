import { signText } from "./signature";

const STRING_OR_NUMBER = /"(?:[^"\\]|\\.)*"|-?\d[\d.eE+-]*/g;
const MARKED = /"([~#])((?:[^"\\]|\\.)*)"/g;

/**
 * Whether the message of an answer bears the back end's signature over the rest of it. That was written as it came:
 * parsing alone would make 1.0 a 1 and bring keys that are numbers to the front, so "~" marks what is a text and "#"
 * what is a number.
 */
export function isSigned(body: string): boolean {
  const marked = body.replace(STRING_OR_NUMBER, it => (it[0] === '"' ? `"~${it.slice(1)}` : `"#${it}"`));
  const { "~signature": signature, ...rest } = JSON.parse(marked)["~message"];
  const text = JSON.stringify(rest).replace(MARKED, (_, mark, it) => (mark === "~" ? `"${it}"` : it));
  return signature === `~${signText(text)}`;
}
