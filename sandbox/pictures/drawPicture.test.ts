/*
 * Checks drawPicture() by its paths and the SVG text that comes back: that pictures are complete,
 * differ by slug, repeat exactly, use the right words, and are missing for paths that name none.
 * The letters are loaded once before.
 */
import { beforeAll, expect, test } from "vitest";
import { drawPicture, productDrawings } from "./drawPicture";
import { loadLetters } from "./letters";

beforeAll(loadLetters);

test("draws every kind of product, and anything else that is asked of a group", () => {
  const others = [
    "banner",
    "brand",
    "campaign",
    "category",
    "circle",
    "floating",
    "frame",
    "game",
    "highlight",
    "landing",
    "leaflet",
    "newsfeed",
    "store",
    "voucher",
  ];
  const paths = [
    ...productDrawings.map(kind => `product/${kind}`),
    ...others.flatMap(group => [`${group}/1`, `${group}/spring`]),
  ];
  for (const path of paths) {
    const picture = drawPicture(path);
    expect(picture, path).toMatch(/^<svg .*<\/svg>$/s);
    // A failed sum or a missing table entry would end up in the SVG text as one of these words.
    expect(picture, path).not.toMatch(/NaN|undefined|Infinity/);
  }
});

test("five thousand products look different, each the same every time", () => {
  // The id at the end makes each slug unique, while the remainder goes through the kinds in turn.
  const paths = Array.from(
    { length: 5000 },
    (_, id) => `product/${productDrawings[id % productDrawings.length]}-${id}`,
  );
  const pictures = paths.map(drawPicture);
  expect(new Set(pictures).size).toBe(5000);
  // Drawing some again after all the others shows that no state is carried from one picture to the
  // next.
  expect(paths.slice(0, 200).map(drawPicture)).toEqual(pictures.slice(0, 200));
});

test("a banner speaks the language of its path", () => {
  expect(drawPicture("banner/fresh")).toContain("Tươi ngon");
  expect(drawPicture("en/banner/fresh")).toContain("every day");
});

test("the slug names the variety and the maker", () => {
  const picture = drawPicture("product/soy-sauce-dau-hao-bep-may-250ml");
  expect(picture).toContain("Bếp Mây");
  expect(picture).toContain("Dầu hào");
});

// "poster" and "constructor" have the form of a group but are none; the other paths don't fit the
// pattern.
test.each(["poster/1", "constructor/1", "product", "product/", "product/../store", "product/a<b"])(
  "has no picture for %s",
  path => {
    expect(drawPicture(path)).toBeUndefined();
  },
);
