import type { Missing } from "./confirm/findMissing";

/** Leads the shopper, and the focus, to a part of the checkout. */
export function showPart(place: Missing["place"]): void {
  const part = document.getElementById(place);
  part?.querySelector("button")?.focus({ preventScroll: true });
  part?.scrollIntoView({ behavior: "smooth", block: "start" });
}
