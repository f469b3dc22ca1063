/** Puts a text where the shopper can paste it from. */
export function copyText(text: string): Promise<void> {
  return navigator.clipboard.writeText(text);
}
