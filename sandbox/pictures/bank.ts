/*
 * Draws a bank's sign, 300 x 200. The slug alone settles the colours, so a bank looks the same
 * every time; the petals are one shape in four quarter turns about the coin's centre.
 */
import { chooseBy } from "./choose";
import { box, circle, path, picture, write } from "./drawing";
import { colourSets } from "./vendorBrands";

/** A bank's sign: a coin in its colours, with its code below. */
export function drawBank(slug: string) {
  const choice = chooseBy(slug);
  const { main, accent } = choice.pick(colourSets);
  const petals = [0, 90, 180, 270].map(turn =>
    path("M0-6q16-20 0-36q-16 16 0 36z", accent, `transform="translate(150 78) rotate(${turn})"`),
  );
  return picture(
    300,
    200,
    box(0, 0, 300, 200, 0, "#fff") +
      circle(150, 78, 56, main) +
      petals.join("") +
      write(slug, 150, 178, 36, { fill: main, width: 270 }),
  );
}
