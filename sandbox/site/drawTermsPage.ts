/*
 * Turns a title and its sections into one complete HTML document, with its styles and font rules
 * written inline so that no stylesheet has to be served. The language goes into the `lang`
 * attribute, by which the site test tells the two versions apart.
 */
import type { Language } from "../core/Devices";
import { WEB_FONT } from "./webFont";

export interface Terms {
  title: string;
  /** Each a heading and its text. */
  sections: [string, string][];
}

const STYLE =
  "body{margin:0;padding:8px 16px 32px;color:#323232;font:16px/1.55 system-ui,sans-serif}h1{font-size:22px}h2{margin:24px 0 4px;font-size:17px}p{margin:0}";

/** Terms as the chain's website shows them. */
export function drawTermsPage(language: Language, { title, sections }: Terms): string {
  const body = sections.map(([heading, text]) => `<h2>${heading}</h2><p>${text}</p>`).join("\n");
  return `<!doctype html>
<html lang="${language}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>${STYLE}${WEB_FONT}</style>
<h1>${title}</h1>
${body}
</html>`;
}
