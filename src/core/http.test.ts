/*
 * Checks that `http` gives up by its own timer when `fetch` never settles.
 */
import { expect, test, vi } from "vitest";
import { http, TimeoutError } from "./http";

test("a request that can't be called off isn't waited for any longer than others", async () => {
  // Ignores the abort signal, so only the race in `send` ends the wait.
  vi.stubGlobal("fetch", () => new Promise(() => {}));
  await expect(http.post("https://zu.test/api/x?token=t", { timeout: 10 })).rejects.toThrow(
    new TimeoutError("POST https://zu.test/api/x"),
  );
});
