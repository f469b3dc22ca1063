/*
 * Pins down how strictly JSON values are read: each test reads from small literal objects and
 * checks the result or the throw. One shared reader serves the first two tests and most of the
 * third, which is harmless because reading changes nothing in it. The last test replaces the
 * global `reportError` with a mock, since unreadable records surface there and not in the returned
 * list.
 */
import { expect, test, vi } from "vitest";
import { JsonReader } from "./JsonReader";

const json = new JsonReader({ whole: 2, half: 1.5, text: "3", empty: null, list: [{ n: 1 }], map: { n: 1 } });

test("a value is what it must be, or the reading fails", () => {
  expect(json.int("whole")).toBe(2);
  expect(json.list("list", item => item.int("n"))).toEqual([1]);
  expect(json.object("map").int("n")).toBe(1);
  // A fallback doesn't rescue a wrong type: `looseText("list", "")` finds an array, which is no
  // number, hands it on to `text`, and fails there.
  for (const read of [
    () => json.int("half"),
    () => json.int("text"),
    () => json.text("whole"),
    () => json.text("empty"),
    () => json.object("list"),
    () => json.list("map", item => item),
    () => json.looseInt("half"),
    () => json.looseText("list", ""),
    () => new JsonReader([]),
  ]) {
    expect(read).toThrow();
  }
});

test("a fallback stands in for a missing value, never for a wrong one", () => {
  expect(json.text("empty", "none")).toBe("none");
  // An explicit `undefined` counts as a fallback, because the rest parameter then has length 1;
  // leaving it out would throw.
  expect(json.int("missing", undefined)).toBeUndefined();
  expect(json.list("missing", item => item, undefined)).toBeUndefined();
  expect(() => json.int("text", 0)).toThrow();
});

test("a loose integer may come as a text, and a loose text as a number", () => {
  expect([json.looseInt("whole"), json.looseInt("text"), json.looseInt("missing", 7)]).toEqual([2, 3, 7]);
  const texts = [json.looseText("whole", ""), json.looseText("text", ""), json.looseText("missing", "0")];
  expect(texts).toEqual(["2", "3", "0"]);
  const prices = new JsonReader({ blank: " ", text: "1.5", wrong: "x" });
  expect([prices.decimal("text"), prices.decimal("blank", 7), prices.decimal("missing", 7)]).toEqual([
    1.5, 7, 7,
  ]);
  expect(() => prices.decimal("blank")).toThrow();
  expect(() => prices.decimal("wrong", 7)).toThrow();
});

test("one record that can't be read costs no other, and is reported once without what it holds", () => {
  const reportError = vi.fn();
  vi.stubGlobal("reportError", reportError);
  const members = [{ n: 1 }, { n: "0912345678" }, null, { n: 4 }];
  // The slice keeps only the text `n` and the null, so "strangers" has no readable record.
  const half = new JsonReader({ members, strangers: members.slice(1, 3) });
  const read = (item: JsonReader) => item.int("n");

  // Read twice on purpose: both reads meet the same two faults, yet the mock below must have been
  // called only twice, not four times.
  expect([half.list("members", read), half.list("members", read)]).toEqual([
    [1, 4],
    [1, 4],
  ]);
  expect(reportError.mock.calls.map(([error]) => error.message)).toEqual([
    'left out of "members": "n" is not an integer',
    'left out of "members": not an object',
  ]);
  // Nothing readable is no empty list, and a cart without one of its lines is another cart.
  expect(() => half.list("strangers", read)).toThrow();
  expect(() => half.wholeList("members", read)).toThrow();
});
