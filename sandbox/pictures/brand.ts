/*
 * Draws a brand's tile. A slug in ownBrands gets a fixed square of 200 x 200; for any other, the
 * slug settles the colours, the mark and, if the maker is unknown, the name, on a tile of 300 x
 * 200.
 */
import { chooseBy } from "./choose";
import { box, circle, line, path, picture, solid, write } from "./drawing";
import { type Colours, colourSets, vendorNames } from "./vendorBrands";
import { vemoWordmark, zuWordmark } from "./wordmark";

/**
 * Drawn around x = 150 and above the name, whose baseline is at 168. Adding a mark can change the
 * one that a maker gets.
 */
const marks: ((colours: Colours) => string)[] = [
  ({ accent }) =>
    path("M150 40c20 26 31 38 31 51a31 31 0 0 1-62 0c0-13 11-25 31-51z", accent) +
    line("M134 94q2 13 15 14", "#fff", 6),
  ({ accent }) =>
    path("M150 132c-34-18-34-52 0-74 34 22 34 56 0 74z", accent) + line("M150 122V82", "#fff", 5),
  ({ accent }) => path("M106 128l30-56 16 28 12-18 30 46z", accent) + circle(186, 66, 10, "#fff"),
  ({ accent }) =>
    [0, 72, 144, 216, 288]
      .map(
        turn =>
          `<ellipse cx="150" cy="76" rx="12" ry="19" fill="${accent}" transform="rotate(${turn} 150 96)"/>`,
      )
      .join("") + circle(150, 96, 10, "#fff"),
  ({ accent }) => line("M108 84q21-20 42 0t42 0M108 106q21-20 42 0t42 0", accent, 11),
  ({ accent }) =>
    box(118, 62, 64, 64, 18, accent, 'transform="rotate(45 150 94)"') + circle(150, 94, 15, "#fff"),
];

const ownBrands: Record<string, () => string> = {
  zu: () => picture(200, 200, box(0, 0, 200, 200, 0, "#ed1c24") + zuWordmark(32, 67, 136)),
  vemo: () => picture(200, 200, box(0, 0, 200, 200, 0, "#79be29") + vemoWordmark(28, 72, 144)),
};

/** The tile of a maker, with its mark and its name, or of one of the chain's own brands. */
export function drawBrand(slug: string) {
  // Object.hasOwn keeps a slug such as "constructor" from finding what every object inherits.
  if (Object.hasOwn(ownBrands, slug)) return ownBrands[slug]();

  const choice = chooseBy(slug);
  const colours = choice.pick(colourSets);
  // A known maker skips this pick, so its mark comes from the second number of the sequence, an
  // unknown one's from the third.
  const name = vendorNames[slug] ?? choice.pick(Object.values(vendorNames));
  const tile = "M12 24a12 12 0 0 1 12-12h252a12 12 0 0 1 12 12v152a12 12 0 0 1-12 12H24a12 12 0 0 1-12-12z";
  return picture(
    300,
    200,
    box(0, 0, 300, 200, 0, "#fff") +
      solid(
        tile,
        colours.main,
        "flat",
        choice.pick(marks)(colours) + write(name, 150, 168, 34, { width: 230 }),
      ),
  );
}
