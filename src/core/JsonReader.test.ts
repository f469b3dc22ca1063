import { expect, test } from "vitest";
import { JsonReader } from "./JsonReader";

const json = new JsonReader({ whole: 2, half: 1.5, text: "3", empty: null, list: [{ n: 1 }], map: { n: 1 } });

test("a value is what it must be, or the reading fails", () => {
  expect(json.int("whole")).toBe(2);
  expect(json.list("list", item => item.int("n"))).toEqual([1]);
  expect(json.object("map").int("n")).toBe(1);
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
  expect(json.int("missing", undefined)).toBeUndefined();
  expect(() => json.int("text", 0)).toThrow();
});

test("a loose integer may come as a text, and a loose text as a number", () => {
  expect([json.looseInt("whole"), json.looseInt("text"), json.looseInt("missing", 7)]).toEqual([2, 3, 7]);
  const texts = [json.looseText("whole", ""), json.looseText("text", ""), json.looseText("missing", "0")];
  expect(texts).toEqual(["2", "3", "0"]);
});
