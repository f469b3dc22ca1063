/*
 * Draws news pictures by composing whole scenes from products, shop fronts and scenery. A table
 * maps names to functions that take the slug and return a body, and the body is then wrapped as an
 * SVG. Scenes are painted from back to front, so the order of the joined strings decides what
 * covers what.
 */
import { chooseBy, longestIn } from "./choose";
import { at, box, circle, d, line, path, picture } from "./drawing";
import { drawProductBody } from "./product/products";
import { confetti, ground, spark, stand } from "./scenery";
import { vemoFront, zuFront } from "./store";
import { type Colours, colourSets } from "./vendorBrands";

/**
 * The string comes first, so that its upper end is hidden behind the balloon. The shape is
 * repeated with a gradient for its light.
 */
const balloon = (x: number, y: number, colour: string) =>
  at(
    x,
    y,
    line("M0 60q-14 50 4 120", "#fff", 3) +
      path("M0 60C-40 30-46-50 0-50S40 30 0 60z", colour) +
      path("M0 60C-40 30-46-50 0-50S40 30 0 60z", "url(#ball)"),
  );

/**
 * Scaled by 1.5, 800 x 450 units of the front fill the picture. Balloons hang in pairs at either
 * side, by turns at 170 and 220.
 */
const opening = (slug: string, front: string) =>
  at(0, 0, front, 1.5) +
  [
    ["#ffd34d", 120],
    ["#ed1c24", 190],
    ["#fff", 1010],
    ["#79be29", 1090],
  ]
    .map(([colour, x], index) => balloon(+x, 170 + (index % 2) * 50, `${colour}`))
    .join("") +
  confetti(chooseBy(slug), 1200, 260, ["#ffd34d", "#ed1c24", "#fff", "#79be29"], 30);

/** Ingredients on the kitchen table. */
const kitchenTable = (products: string[], { pale, main, deep }: Colours) =>
  box(0, 0, 1200, 675, 0, pale) +
  Array.from({ length: 7 }, (_, i) => line(d`M${i * 200} 0v430M0 ${i * 86}h1200`, "#fff", 5)).join("") +
  box(820, 60, 280, 230, 12, "#cfe9f7") +
  line("M960 60v230M820 175h280", "#fff", 12) +
  box(80, 190, 420, 18, 6, deep, 'opacity=".5"') +
  [120, 200, 290, 380]
    .map((x, i) =>
      box(x, 190 - 70 - (i % 2) * 20, 54, 70 + (i % 2) * 20, 10, i % 2 ? main : deep, 'opacity=".55"'),
    )
    .join("") +
  box(0, 430, 1200, 245, 0, "#d9ad7c") +
  box(0, 430, 1200, 16, 0, "#e9c79f") +
  products
    .map((slug, index) => at(40 + index * 270, 240 + (index % 2) * 24, drawProductBody(slug), 0.84))
    .join("");

/**
 * The furrows give depth: each is 8 wide at the height of 372 and 110 wide at the bottom, while
 * their spacing grows from 14 to 300. Products are painted last and stand in front of the whole
 * field.
 */
const field = (products: string[]) =>
  box(0, 0, 1200, 675, 0, "#bfe3f7") +
  circle(980, 120, 62, "#fff3b8") +
  path("M0 330Q300 210 620 310T1200 270V675H0z", "#a9d17f") +
  path("M0 400Q500 320 1200 400V675H0z", "#7db754") +
  [0, 1, 2, 3, 4, 5, 6]
    .map(i => path(d`M${560 + i * 14} 372L${-300 + i * 300} 675h110L${568 + i * 14} 372z`, "#5f9a3a"))
    .join("") +
  products.map((slug, index) => at(60 + index * 350, 260, drawProductBody(slug), 0.98)).join("");

/**
 * Functions rather than finished strings, so that only the requested scene is drawn.
 */
const stories: Record<string, (slug: string) => string> = {
  "store-opening": slug => opening(slug, zuFront(slug)),
  "vemo-opening": slug => opening(slug, vemoFront(slug)),
  // The table has room for four products: the last starts at 850 and, 400 wide at a scale of 0.84,
  // ends at 1186 of 1200.
  recipe: slug => kitchenTable(["pot", "shrimp", "tomato-3", "fish-sauce"], chooseBy(slug).pick(colourSets)),
  breakfast: slug => kitchenTable(["milk", "bread", "eggs", "strawberry"], chooseBy(slug).pick(colourSets)),
  farm: () => field(["cabbage", "carrot-1", "corn"]),
  orchard: () => field(["orange-1", "mango", "dragon-fruit"]),
  gifts: slug =>
    ground(chooseBy(slug), colourSets[0], 1200, 675) +
    stand(["toy", "cake", "chocolate"], 600, 560, 440, colourSets[0]) +
    confetti(chooseBy(slug), 1200, 260, ["#fff", "#ffd34d", "#fbc4c6"], 36),
  home: slug =>
    ground(chooseBy(slug), colourSets[5], 1200, 675) +
    stand(["fan", "rice-cooker", "pillow"], 600, 560, 440, colourSets[5]) +
    spark(150, 130, 40, "#fff") +
    spark(1060, 190, 30, "#ffd34d"),
};

/** The picture of a news item, 1200 x 675. */
export function drawNewsfeed(slug: string) {
  // The slug is still handed to a fallback story, whose own choices then depend on it.
  const story = stories[longestIn(slug, Object.keys(stories))] ?? chooseBy(slug).pick(Object.values(stories));
  return picture(1200, 675, story(slug));
}
