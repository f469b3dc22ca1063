/*
 * Checks the cutting of texts by joining the parts with `|` and marking keywords with `*`.
 */
import { expect, test } from "vitest";
import { highlightKeywords } from "./highlightKeywords";

// In the last row "Confirm" stays plain, because it stands before "information", which is looked
// for first.
test.each([
  ["Tap Confirm.", ["information", "Confirm"], "Tap |*Confirm|."],
  ["qr CODE and QR code", ["QR code"], "*qr CODE| and |*QR code"],
  ["Confirm the information", ["information", "Confirm"], "Confirm the |*information"],
])("what stands out in %s", (text, keywords, expected) => {
  const parts = highlightKeywords(text, keywords);
  expect(parts.map(({ part, isKeyword }) => (isKeyword ? `*${part}` : part)).join("|")).toBe(expected);
});
