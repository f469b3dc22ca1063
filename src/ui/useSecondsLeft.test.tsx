/*
 * Checks the countdown on a fake clock, which also moves Date.now.
 */
import { afterEach, expect, test, vi } from "vitest";
import { renderHook } from "vitest-browser-react";
import { useSecondsLeft } from "./useSecondsLeft";

afterEach(() => void vi.useRealTimers());

test("counts every second once down to 0, and anew for another moment", async () => {
  vi.useFakeTimers();
  const seen: number[] = [];
  const start = Date.now();
  const { act, rerender } = await renderHook((end: number = start + 3000) => {
    const seconds = useSecondsLeft(end);
    if (seconds !== seen.at(-1)) seen.push(seconds);
  });
  // Eight half seconds make 4 s, one more than the countdown, so a timer that went on after 0
  // would show in the count below.
  for (let i = 0; i < 8; i++) await act(() => vi.advanceTimersByTime(500));
  expect(seen).toEqual([3, 2, 1, 0]);
  expect(vi.getTimerCount()).toBe(0);
  await rerender(Date.now() + 60_000);
  expect(seen.at(-1)).toBe(60);
});
