/** The words of a text that may be HTML. Those of two lines or paragraphs stay apart. */
export function plainText(html: string): string {
  const apart = html.replace(/<(br|p|div|li|h\d)\b/gi, " $&");
  const { body } = new DOMParser().parseFromString(apart, "text/html");
  for (const code of body.querySelectorAll("style, script")) code.remove();
  return body.textContent.trim();
}
