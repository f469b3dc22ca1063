import { vi } from "vitest";

/** For tests: the shopper looks at another app and returns. */
export function leaveAndComeBack(): void {
  const hidden = vi.spyOn(document, "hidden", "get");
  for (const isHidden of [true, false]) {
    hidden.mockReturnValue(isHidden);
    document.dispatchEvent(new Event("visibilitychange"));
  }
}
