import { beforeEach, vi } from "vitest";
import { settings } from "~/core/settings";
import { createControls } from "../../sandbox/controls";

/** The back ends of this test, which no other one shares. */
export const sandbox = createControls((path, request) => fetch(settings.endpoint + path, request));

// The dev server plays them for a test in the browser. A plain test has them in its memory.
if (typeof document === "undefined") {
  const { createSandbox } = await import("../../sandbox/createSandbox");
  beforeEach(() => {
    const { fetch } = createSandbox(settings);
    vi.stubGlobal("fetch", (url: string, request?: RequestInit) => fetch(new Request(url, request)));
  });
}
