import type { Language } from "./Devices";
import type { SignedRequest } from "./SandboxState";

/** What the language of an answer depends on; the context of every signed request has it. */
export interface SignedCall {
  req: { header(name: string): string | undefined };
  var: SignedRequest["Variables"];
}

/** The language of an answer: the one that the request names, else the one that the device has set. */
export function languageOf(c: SignedCall): Language {
  const named = c.req.header("language");
  return named === "vi" || named === "en" ? named : c.var.session.device.language;
}

export function say(c: SignedCall, texts: Record<Language, string>): string {
  return texts[languageOf(c)];
}
