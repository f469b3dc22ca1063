/*
 * Builds vegetable pictures as strings of SVG markup. The drawings without a Choice return one
 * vegetable laid out around the origin, with later strings painted over earlier ones. The record
 * at the end is the way in by slug: its functions take a Choice, make the single drawing first,
 * and hand the finished string to heap with a list of numbers and sometimes a size. The greens
 * entry skips heap and composes its own scene, with floor shadow and band, in absolute
 * coordinates.
 */
import type { Choice } from "../choose";
import { at, box, circle, ellipse, floorShadow, line, path, solid } from "../drawing";
import { heap } from "./fruit";

/**
 * The leaves share one foot at (-2, -30) and fan out by turning around it. They come before the
 * root in the string, so the root covers the place where they meet.
 */
export const carrot = () =>
  at(
    0,
    0,
    [-40, -14, 12, 36]
      .map(turn =>
        at(
          -2,
          -30,
          path("M0 0C-10-10-8-26 0-36 8-26 10-10 0 0z", turn % 24 ? "#4f9a35" : "#69b14a"),
          1,
          turn,
        ),
      )
      .join("") +
      solid(
        "M-20-30q20-8 40 0 4 20-6 44L5 46q-5 8-10 0L-14 14q-10-24-6-44z",
        "#f47b20",
        "round",
        line("M-20-14h16M6-2h10M-12 14h10", "#c9570f", 3),
      ),
  );

/**
 * The leafy star comes last because it has to lie on top of the fruit; its points start from the
 * dip at (0, -30).
 */
export const tomato = () =>
  solid("M0-32c22-8 50 2 50 32S26 46 0 46-50 30-50 0s28-40 50-32z", "#dd3326", "ball") +
  path("M0-30l-22-8 16-2-8-14 12 8 4-14 4 14 14-8-10 13 18 3z", "#3f8a2e");

/**
 * The long veins all start at (0, 44), the foot of the head, and spread upwards; the short ones
 * branch off sideways.
 */
export const cabbage = () =>
  solid("M0-44c36-6 54 20 50 48S24 46 0 46s-48-14-50-42 14-54 50-48z", "#a9cf6b", "ball") +
  line(
    "M0 44C-4 10-8-14-26-34M0 44C4 10 10-16 30-32M0 44V-42M-16-6q-14-2-26 4M14-8q16-4 28 4M-8 18q-14 0-28 6M8 18q14 0 28 6",
    "#dff0bd",
    4.5,
  );

/**
 * The stalk is painted first, then five overlapping florets, then the light dots. Each floret is a
 * circle written as two half arcs, because solid is given path data: [0, -4, 24] starts at (24,
 * -4), runs to (-24, -4) and comes back.
 */
export const broccoli = () =>
  solid("M-14 4h28l8 40q-22 10-44 0z", "#a8c96a", "round") +
  [
    [-30, -6, 20],
    [30, -6, 20],
    [-14, -24, 22],
    [16, -24, 22],
    [0, -4, 24],
  ]
    .map(([x, y, r]) =>
      solid(`M${x + r} ${y}a${r} ${r} 0 1 1-${2 * r} 0 ${r} ${r} 0 1 1 ${2 * r} 0z`, "#3f8a37", "ball"),
    )
    .join("") +
  [
    [-34, -12],
    [-18, -32],
    [-8, -12],
    [10, -34],
    [22, -20],
    [34, -8],
    [4, 4],
    [-22, 0],
  ]
    .map(([x, y]) => circle(x, y, 3, "#6bb256"))
    .join("");

export const potato = () =>
  solid("M-44-8c4-26 34-38 60-26s40 34 26 54-42 26-66 16S-48 14-44-8z", "#d2a25e", "ball") +
  [
    [-18, -10],
    [12, -18],
    [24, 10],
    [-8, 18],
  ]
    .map(([x, y]) => ellipse(x, y, 4, 2, "#9c6f35"))
    .join("");

/**
 * The skin is a parameter so that one shape serves several kinds of onion. The pale lines are
 * passed into solid with the body, while the roots are added after it because they hang below the
 * outline.
 */
export const onion = (skin = "#b4472f") =>
  solid(
    "M0-46c4 14 46 16 46 50 0 26-22 40-46 40S-46 30-46 4c0-34 42-36 46-50z",
    skin,
    "ball",
    line("M0-40C-30-10-30 20-6 42M0-40C30-10 30 20 6 42M0-40V42", "#fff", 1.6, 'opacity=".4"'),
  ) + line("M-8 44l-4 8M0 45v8M8 44l4 8", "#b59a6a", 2.4);

export const garlic = () =>
  solid(
    "M0-48c2 22 44 22 44 54 0 22-22 34-44 34S-44 28-44 6c0-32 42-32 44-54z",
    "#f1e9df",
    "ball",
    line("M0-36C-26-4-24 22-8 40M0-36C26-4 24 22 8 40", "#c9b3b8", 2.6),
  ) + path("M-8 40h16l-3 8H-5z", "#b9a184");

/**
 * The cucumber is drawn upright, which keeps its coordinates symmetrical, and the outer at then
 * turns the whole of it by 66 degrees, stripes included.
 */
export const cucumber = () =>
  at(
    0,
    0,
    solid(
      "M-8-62h16q10 4 10 18v88q0 16-10 18H-8q-10-2-10-18v-88q0-14 10-18z",
      "#3f8b3a",
      "round",
      line("M-9-52V54M0-56V58M9-52V54", "#7dbb5d", 2, 'stroke-dasharray="12 5"'),
    ),
    1,
    66,
  );

export const chili = () =>
  solid("M-30-36q10-10 20 0c6 36 18 56 48 72 4 3 2 9-4 8C-8 40-32 8-30-36z", "#d92525", "flat") +
  path("M-34-34q2-12 14-12t16 10q-14 6-30 2z", "#3f8a2e") +
  line("M-20-46q0-8-8-12", "#3f8a2e", 5);

export const eggplant = () =>
  solid("M-20-28c14-14 34-10 38 6 6 28 30 32 28 52-2 18-30 22-48 10-24-16-32-52-18-68z", "#56285f", "ball") +
  path("M-26-20c-6-12 2-26 16-26 14-2 28 6 28 22-8-6-14 2-20-4-6 8-14 2-24 8z", "#4f8a35") +
  line("M-12-44l-6-12", "#3f7429", 6);

/**
 * Dashes of 6 with gaps of 3 break the four lines into rows of kernels. The husk follows the cob
 * in the string, so it wraps over the lower part.
 */
export const corn = () =>
  at(
    0,
    0,
    solid(
      "M0-50c16 0 22 22 22 46S12 46 0 46s-22-26-22-50 6-46 22-46z",
      "#f6c52c",
      "round",
      line("M-14-40V40M-5-46V44M5-46V44M14-40V40", "#d99b12", 2, 'stroke-dasharray="6 3"'),
    ) +
      path("M0 50C-28 46-34 10-26-20c4 26 12 44 26 52 14-8 22-26 26-52 8 30 2 66-26 70z", "#77b043") +
      line("M0 48C-12 36-20 20-24 0M0 48C12 36 20 20 24 0", "#558c2b", 2),
  );

export const pumpkin = () =>
  solid(
    "M0-30c22-10 50 2 50 34S26 44 0 44-50 36-50 4s28-44 50-34z",
    "#e88a22",
    "ball",
    line(
      "M0-30C-14-6-14 22 0 44M0-30C14-6 14 22 0 44M-14-32C-40-14-38 22-18 42M14-32C40-14 38 22 18 42",
      "#b8620f",
      3,
    ),
  ) + path("M-6-28q-2-14-10-18l10-4q10 6 12 22z", "#5c7a2d");

/**
 * The stem starts at y = 0 and the cap's lower edge sags to y = 12 in the middle, so painting the
 * cap second hides the stem's top edge.
 */
export const mushroom = () =>
  solid("M-14 0h28q2 26 8 44-22 8-44 0 6-18 8-44z", "#eadfce", "round") +
  solid("M-46 4C-46-28-24-44 0-44S46-28 46 4q-46 16-92 0z", "#a9764a", "ball");

/** Leaves tied into a bunch: spinach, herbs, mustard greens. */
function greens(choice: Choice) {
  // Picked once, before the loop, so all nine leaves of a bunch have the same green.
  const leaf = choice.pick(["#3f8f36", "#5aa63f", "#2f7a3b", "#7ab648"]);
  // Stretches only the width of the leaf blade. The stalk stands outside the scaled group and
  // keeps its stroke of 8.
  const slim = choice.between(0.7, 1.2);
  // Multiplied by 0.8 below, so the fan runs from -36.8 to 36.8 degrees. The leaves turn around
  // (200, 300), just under the red band, which is painted last to cover the crossing stalks.
  const turns = [-46, -34, -22, -11, 0, 11, 22, 34, 46];
  return (
    floorShadow(250) +
    turns
      .map(turn =>
        at(
          200,
          300,
          line("M0 50Q0-60 0-120", "#bcd98a", 8) +
            `<g transform="scale(${slim.toFixed(2)} 1)">${solid("M0-90C-34-110-40-160 0-210 40-160 34-110 0-90z", leaf, "flat") + line("M0-92V-190M0-120l-14-16M0-120l14-16M0-146l-12-14M0-146l12-14", "#cfe6a2", 2.6)}</g>`,
          1,
          turn * 0.8,
        ),
      )
      .join("") +
    box(158, 268, 84, 20, 9, "#e8443a") +
    box(158, 268, 84, 7, 4, "#fff", 'opacity=".35"')
  );
}

export const vegetables: Record<string, (choice: Choice) => string> = {
  greens,
  // The fourth argument is given only for carrot, chili and corn; the other entries leave it to
  // the default in heap.
  carrot: choice => heap(choice, carrot(), [2, 3, 5], 0.5),
  tomato: choice => heap(choice, tomato(), [1, 3, 4, 5]),
  cabbage: choice => heap(choice, cabbage(), [1]),
  broccoli: choice => heap(choice, broccoli(), [1, 2]),
  potato: choice => heap(choice, potato(), [3, 4, 5]),
  // The colour is drawn from choice before heap runs, since arguments are evaluated first. One
  // finished string goes in, so a heap has one skin colour.
  onion: choice => heap(choice, onion(choice.pick(["#b4472f", "#8e3154", "#d9a04c", "#efe4d2"])), [2, 3, 5]),
  garlic: choice => heap(choice, garlic(), [2, 3, 4]),
  cucumber: choice => heap(choice, cucumber(), [3, 4]),
  chili: choice => heap(choice, chili(), [3, 4, 5], 0.55),
  eggplant: choice => heap(choice, eggplant(), [1, 2, 3]),
  corn: choice => heap(choice, corn(), [2, 3], 0.56),
  pumpkin: choice => heap(choice, pumpkin(), [1]),
  mushroom: choice => heap(choice, mushroom(), [3, 5]),
};
