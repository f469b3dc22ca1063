import { chooseBy, longestIn } from "./choose";
import { box, path, picture, write } from "./drawing";
import { colourSets } from "./vendorBrands";

const slogans: Record<string, string> = {
  fresh: "Tươi mỗi ngày",
  member: "Giá thành viên",
  new: "Hàng mới về",
  sale: "Giá sốc",
};

/** A frame that lies over a product's picture: open in the middle, with a slogan below. */
export function drawFrame(slug: string) {
  const choice = chooseBy(slug);
  const { main, accent } = choice.pick(colourSets);
  const slogan = slogans[longestIn(slug, Object.keys(slogans))] ?? choice.pick(Object.values(slogans));
  return picture(
    400,
    400,
    box(6, 6, 388, 388, 22, "none", `stroke="${main}" stroke-width="12"`) +
      path("M0 344q200-34 400 0v34q0 22-22 22H22q-22 0-22-22z", main) +
      write(slogan, 200, 382, 34, { fill: accent, weight: 800 }),
  );
}
