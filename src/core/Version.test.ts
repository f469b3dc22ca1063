/*
 * Checks parsing, ordering and printing of versions through their public methods.
 */
import { expect, test } from "vitest";
import { Version } from "./Version";

test("versions stand in their order, whatever their build", () => {
  const ordered = [
    "1.0.0-2",
    "1.0.0-10",
    "1.0.0-alpha",
    "1.0.0-alpha.1",
    "1.0.0-alpha.beta",
    "1.0.0",
    "2.3.6",
    "2.4.0",
    "10.0.0",
  ];
  // Dropping the first element shifts the index by one, so `ordered[i]` is the direct predecessor
  // of `text`: at i = 0 "1.0.0-2" meets "1.0.0-10".
  for (const [i, text] of ordered.slice(1).entries()) {
    expect(Version.parse(ordered[i]).isBelow(Version.parse(text)), `${ordered[i]} < ${text}`).toBe(true);
    expect(Version.parse(text).isBelow(Version.parse(ordered[i])), `${text} < ${ordered[i]}`).toBe(false);
  }
  expect(Version.parse("1.0.0+b1").compareTo(Version.parse("1.0.0"))).toBe(0);
});

test("a version prints as it was given, without what lies behind its patch", () => {
  expect(`${Version.parse("1.2.3-rc.1+b5")}`).toBe("1.2.3-rc.1+b5");
  expect(`${Version.parse("1.2.3.4")}`).toBe("1.2.3");
});

// "1.2.3-a..b" passes the pattern and fails only on its empty pre-release part; "0.0.0" fails
// because all its numbers are zero.
test.each(["", " ", "2", "2.3", "1..2", "a.b.c", "1.2.3-", "1.2.3-a..b", "0.0.0"])(
  "%j is no version",
  text => {
    expect(() => Version.parse(text)).toThrow();
  },
);
