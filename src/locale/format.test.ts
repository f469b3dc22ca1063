/*
 * Checks the written forms of prices, phone numbers, dates, distances and remaining time. Unit
 * words follow GlobalConfig.languageCode, which speak sets before the call.
 */
import { runInAction } from "mobx";
import { afterEach, expect, test, vi } from "vitest";
import { GlobalConfig } from "~/core/GlobalConfig";
import * as format from "./format";
import { formatDate, formatDateTime, formatTime, timeLeft } from "./formatTime";

const speak = (language: string) => runInAction(() => (GlobalConfig.languageCode = language));

afterEach(() => vi.useRealTimers());

// The actual values are computed while the table is built, before any test runs, so no row may
// depend on speak. The +07:00 is cut off before parsing, which keeps midnight at 00:00 in whatever
// zone the test runs.
test.each<[string, unknown, unknown]>([
  ["a price", format.formatPrice(1234567), "1,234,567"],
  ["a price as text", format.formatPrice("999"), "999"],
  ["no price", format.formatPrice(""), ""],
  ["a hidden price", format.generateQuestionPrice(149000), "1xx,xxxđ"],
  ["a phone number", format.formatPhone("0912345678"), "0912 345 678"],
  ["a foreign phone number", format.formatPhone("+84912345678"), undefined],
  ["a day", formatDate("2026-12-31"), "31/12/2026"],
  ["midnight in the stores", formatDateTime("2027-12-31T00:00:00+07:00"), "00:00 31/12/2027"],
  ["an afternoon", formatDateTime(new Date(2026, 0, 5, 16, 0)), "16:00 05/01/2026"],
  ["midnight", formatTime("2026-12-31T00:05:00"), "00:05"],
])("%s", (_, actual, expected) => expect(actual).toEqual(expected));

test("numbers are written alike in both languages", () => {
  for (const language of ["vi", "en"]) {
    speak(language);
    const distances = [5.74, 10, 0.25, 1150.92].map(distance => format.formatDistance(distance));
    expect(distances).toEqual(["5.7 km", "10 km", "0.3 km", "1,150.9 km"]);
    expect(format.dong(69_000)).toBe("69,000đ");
  }
  // The loop ended with "en", so English units are expected here.
  expect([1, 18_000].map(format.pointsOf)).toEqual(["1 point", "18,000 points"]);
  speak("vi");
  expect(format.pointsOf(18_000)).toBe("18,000 điểm");
});

test("the remaining time is told in its largest unit", () => {
  // With the clock at 0, an instant equals the seconds left: 90 * 60 is 1.5 hours, cut to 1, and
  // -5 is raised to 1 second.
  vi.useFakeTimers({ now: 0 });
  speak("en");
  expect([45, 1, -5, 90 * 60, 26 * 3600, 51 * 3600].map(timeLeft)).toEqual([
    "45 seconds left",
    "1 second left",
    "1 second left",
    "1 hour left",
    "1 day left",
    "2 days left",
  ]);
  speak("vi");
  expect(timeLeft(51 * 3600)).toBe("Còn 2 ngày");
});
