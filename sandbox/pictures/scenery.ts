/*
 * Supplies the layers of wide pictures as SVG strings: a patterned background, scattered paper,
 * sparks and a stand with products. Positions in the backgrounds are shares of the given width and
 * height, so the same patterns fit different formats. A background starts with an opaque rectangle
 * over the whole area, so it has to come before the other layers.
 */
import type { Choice } from "./choose";
import { at, box, circle, d, ellipse, line, path } from "./drawing";
import { drawProductBody } from "./product/products";
import type { Colours } from "./vendorBrands";

/** What the wide pictures are staged with. */

export const spark = (x: number, y: number, size: number, colour: string) =>
  at(x, y, path("M0-10Q2-2 10 0 2 2 0 10-2 2-10 0-2-2 0-10z", colour), size / 10);

/** Paper snippets over the upper part of a picture. */
export function confetti(choice: Choice, width: number, height: number, colours: string[], count = 18) {
  // Each snippet takes four values from choice in this order: x, y, colour and turn. The box is
  // centred on its point, so a snippet near the border may stick out.
  return Array.from({ length: count }, () =>
    at(
      choice.between(0, width),
      choice.between(0, height),
      box(-5, -12, 10, 24, 4, choice.pick(colours)),
      1,
      choice.between(-70, 70),
    ),
  ).join("");
}

/**
 * Patterns to lay over the main colour. The second one draws twelve rays from a point right of the
 * middle, each filling half of its 30 degree step: ray 1 covers 30 to 45 degrees. The rays are as
 * long as the picture is wide, so they reach the left edge.
 */
const grounds: ((colours: Colours, width: number, height: number) => string)[] = [
  ({ deep, accent }, width, height) =>
    circle(width * 0.76, height * 0.56, height * 0.66, deep, 'opacity=".45"') +
    circle(width * 0.76, height * 0.56, height * 0.48, accent, 'opacity=".3"') +
    circle(0, height, height * 0.4, deep, 'opacity=".35"'),
  ({ deep }, width, height) =>
    Array.from({ length: 12 }, (_, i) =>
      path(
        d`M${width * 0.74} ${height * 0.6}L${width * 0.74 + width * Math.cos((i * Math.PI) / 6)} ${height * 0.6 + width * Math.sin((i * Math.PI) / 6)}L${width * 0.74 + width * Math.cos(((i + 0.5) * Math.PI) / 6)} ${height * 0.6 + width * Math.sin(((i + 0.5) * Math.PI) / 6)}z`,
        deep,
        'opacity=".28"',
      ),
    ).join(""),
  ({ deep, pale }, width, height) =>
    path(
      d`M${width * 0.46} 0H${width}V${height}H${width * 0.62}C${width * 0.4} ${height * 0.7} ${width * 0.64} ${height * 0.4} ${width * 0.46} 0z`,
      deep,
      'opacity=".5"',
    ) +
    path(
      d`M${width * 0.56} 0H${width}V${height}H${width * 0.7}C${width * 0.5} ${height * 0.7} ${width * 0.74} ${height * 0.4} ${width * 0.56} 0z`,
      pale,
      'opacity=".35"',
    ),
  ({ deep, accent }, width, height) =>
    line(
      d`M${-height * 0.2} ${height * 0.9}L${height * 0.9} ${-height * 0.2}M${width * 0.5} ${height * 1.2}L${width} ${height * 0.1}`,
      deep,
      height * 0.16,
      'opacity=".35"',
    ) + circle(width * 0.74, height * 0.5, height * 0.42, accent, 'opacity=".35"'),
];

export const ground = (choice: Choice, colours: Colours, width: number, height: number) =>
  box(0, 0, width, height, 0, colours.main) + choice.pick(grounds)(colours, width, height);

/** Products side by side on a stand, the middle one in front; `x` is the stand's middle and `y` its top. */
export function stand(products: string[], x: number, y: number, size: number, colours: Colours) {
  const scale = size / 400;
  const step = size * 0.5;
  // The place counts from the middle: -1, 0, 1 for three products, but -0.5 and 0.5 for two. It is
  // stored before sorting, so the painting order doesn't move anything sideways.
  const order = products.map((slug, index) => ({ slug, place: index - (products.length - 1) / 2 }));
  // The outermost come first and the middle one last, which puts it in front where neighbours
  // overlap.
  order.sort((a, b) => Math.abs(b.place) - Math.abs(a.place));
  const width = step * (products.length + 0.7);
  return (
    ellipse(x, y + size * 0.06, width / 2, size * 0.13, colours.deep, 'opacity=".55"') +
    ellipse(x, y, width / 2, size * 0.13, colours.pale) +
    order
      .map(({ slug, place }) => {
        // Only an odd number of products has a place of exactly 0. With size 200 the middle one is
        // 224 wide and ends at y + 36.4, its neighbours at y + 20, so it seems to stand closer.
        const nearer = place === 0 ? 1.12 : 1;
        return at(
          x + place * step - size * 0.5 * nearer,
          y - size * 0.9 * nearer + (place === 0 ? size * 0.07 : 0),
          drawProductBody(slug),
          scale * nearer,
        );
      })
      .join("")
  );
}
