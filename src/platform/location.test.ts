/*
 * Checks that currentPosition gives up by its own timer when the plugin never answers.
 */
import { afterEach, expect, test, vi } from "vitest";

const { getCurrentPosition } = vi.hoisted(() => ({ getCurrentPosition: vi.fn() }));
vi.mock("@capacitor/geolocation", () => ({ Geolocation: { getCurrentPosition } }));

import { currentPosition } from "./location";

afterEach(() => vi.useRealTimers());

test("a browser's question that nobody answers doesn't hold the app up for ever", async () => {
  vi.useFakeTimers();
  getCurrentPosition.mockReturnValue(new Promise(() => {}));
  // The rejection is awaited before the clock moves, so it is handled when it comes.
  const position = expect(currentPosition(5000)).rejects.toThrow();
  // The 5000 goes only to the plugin; the app's own limit is 20 seconds.
  await vi.advanceTimersByTimeAsync(20_000);
  await position;
});
