/*
 * Turns a slug and a language into a 400 x 400 SVG border, with a slogan that the slug names or,
 * failing that, one picked by the choice made from it.
 */
import type { Language } from "../core/Devices";
import { chooseBy, longestIn } from "./choose";
import { box, path, picture, write } from "./drawing";
import { colourSets } from "./vendorBrands";

const slogans: Record<string, Record<Language, string>> = {
  fresh: { vi: "Tươi mỗi ngày", en: "Fresh every day" },
  member: { vi: "Giá thành viên", en: "Member prices" },
  new: { vi: "Hàng mới về", en: "New in" },
  sale: { vi: "Giá sốc", en: "Hot price" },
};

/** A frame that lies over a product's picture: open in the middle, with a slogan below. */
export function drawFrame(slug: string, language: Language) {
  const choice = chooseBy(slug);
  const { main, accent } = choice.pick(colourSets);
  const slogan = slogans[longestIn(slug, Object.keys(slogans))] ?? choice.pick(Object.values(slogans));
  // The stroke lies half on each side of the box's edge: set 6 in and 12 wide, it covers 0 to 12
  // and stays whole inside the picture.
  return picture(
    400,
    400,
    box(6, 6, 388, 388, 22, "none", `stroke="${main}" stroke-width="12"`) +
      path("M0 344q200-34 400 0v34q0 22-22 22H22q-22 0-22-22z", main) +
      write(slogan[language], 200, 382, 34, { fill: accent }),
  );
}
