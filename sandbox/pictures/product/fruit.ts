/*
 * Builds SVG markup for pictures of fruit as plain strings, keeping no state between calls. The
 * piece functions each draw one fruit, bunch or slice around 0, 0, and the table at the end maps a
 * product name to a function that takes a Choice. Entries other than watermelon draw their piece
 * once, in one colour, and hand the string to heap, which picks a count, fits the group to the
 * picture and repeats the piece. Later markup paints over earlier markup, so the order of
 * concatenation is the stacking order throughout.
 */
import type { Choice } from "../choose";
import { at, circle, d, ellipse, floorShadow, line, path, solid } from "../drawing";

// One piece of each, about 100 wide around 0, 0.

const leaf = (x: number, y: number, turn: number, scale = 1) =>
  at(
    x,
    y,
    path("M0 0C8-16 30-18 40-8 28 6 12 8 0 0z", "#4f9a35") + line("M3-1q16-6 30-6", "#3a7a24", 1.8),
    scale,
    turn,
  );

/**
 * The dimple, stem and leaf follow the body because they must lie on top of it; moved in front of
 * it, their lower parts would vanish behind the skin.
 */
export const apple = (skin = "#d62f2c") =>
  solid(
    "M0-34C-12-46-50-44-50-6-50 26-26 48-12 48-5 48-4 45 0 45s5 3 12 3c14 0 38-22 38-54 0-38-38-40-50-28z",
    skin,
    "ball",
  ) +
  ellipse(0, -33, 13, 5, "#5b1a10", 'opacity=".35"') +
  line("M0-32q0-13 7-21", "#6b4a2b", 5) +
  leaf(4, -42, -8, 0.8);

export const orange = (skin = "#f58a1f") =>
  solid("M48 2a48 46 0 1 1-96 0 48 46 0 1 1 96 0z", skin, "ball") +
  circle(4, -38, 5, "#5d7a2a") +
  leaf(4, -40, -14, 0.85);

export const lime = () =>
  solid(
    "M-46 2c2-26 24-38 46-38 24 0 40 14 46 34 3 3 3 8 0 10-8 18-26 28-46 28-22 0-42-12-46-34z",
    "#7db733",
    "ball",
  ) + circle(44, 2, 4, "#5a8c1e");

export const mango = (skin = "#f6b21b") =>
  solid("M-38-28C-22-50 14-46 34-24 54 0 50 32 26 44-4 56-44 40-50 8-52-8-48-18-38-28z", skin, "ball") +
  path("M-38-28C-22-50 14-46 34-24 24-30-14-34-46 0c0-12 2-20 8-28z", "#e2602a", 'opacity=".35"') +
  line("M-32-32l-6-10", "#6b4a2b", 5);

/**
 * One banana drawn four times from the same point, -38, -44, fanned out by its turn. The 14 taken
 * off each turn tilts the whole bunch, so 34, 12, -10 and -32 become 20, -2, -24 and -46 degrees.
 * The brown-green patch comes last to hide where the four tops meet.
 */
export const banana = () =>
  [34, 12, -10, -32]
    .map(turn =>
      at(
        -38,
        -44,
        solid("M-7 0C-16 44 12 92 70 92c7 0 8-8 2-11C36 72 20 44 12 0z", "#f7cf2e", "flat") +
          line("M3 2C4 48 34 82 70 87", "#d9a514", 2) +
          path("M66 80l10 1q3 8-3 11l-8 0z", "#6b5a1e"),
        1,
        turn - 14,
      ),
    )
    .join("") + path("M-48-52l16-4 8 18-20 6z", "#8a8a2a");

const stripes = "M-30-30q-10 30 0 62M-14-42q-6 42 0 86M4-46q4 46 0 92M22-40q10 40 2 78M38-24q8 24 2 46";
export const watermelon = () =>
  solid(
    "M50 0a50 47 0 1 1-100 0 50 47 0 1 1 100 0z",
    "#3f8f3a",
    "ball",
    line(stripes, "#1f5d27", 6, 'stroke-dasharray="9 3"'),
  );

/**
 * Three half discs share the flat top at y = -14 with radii 56, 50 and 45, which leaves a green
 * rind 6 wide and a white one 5 wide around the red. Change one radius and the bands change with
 * it.
 */
export const watermelonSlice = () =>
  path("M-56-14h112a56 56 0 0 1-112 0z", "#2f7d33") +
  path("M-50-14H50a50 50 0 0 1-100 0z", "#eaf5d3") +
  solid("M-45-14h90a45 45 0 0 1-90 0z", "#ea3d46", "flat") +
  [
    [-24, 0],
    [-6, 8],
    [12, 0],
    [28, -4],
    [2, 22],
  ]
    .map(([x, y]) => ellipse(x, y, 2.6, 4, "#3a1a1a"))
    .join("");

export const dragonFruit = () =>
  solid("M0-48C30-48 46-22 46 4S26 48 0 48-46 30-46 4-30-48 0-48z", "#dc2f72", "ball") +
  [
    [-30, -6, -30],
    [-8, -20, -8],
    [18, -16, 14],
    [34, 8, 30],
    [-20, 20, -22],
    [6, 14, 4],
    [24, 32, 24],
  ]
    .map(([x, y, turn]) => at(x, y, path("M-7 6Q-6-14 2-26 8-10 7 6z", "#8cc152"), 1, turn))
    .join("") +
  path("M-10-44q2-16-6-24 12 4 14 16 4-14 16-18-6 12-8 26z", "#6aa63a");

/**
 * Stem and leaf are painted before the berries, so the top row covers their lower ends.
 */
export const grapes = (skin = "#6b2f7d") => {
  // Centres of the berries, row by row from the top. The order matters: a lower berry overlaps the
  // ones above it.
  const rows = [
    [-34, -24],
    [-11, -27],
    [12, -27],
    [35, -23],
    [-23, -6],
    [0, -8],
    [23, -5],
    [-13, 14],
    [11, 14],
    [0, 33],
  ];
  // Each berry is a circle of radius 14 that starts at its rightmost point, x + 14, and is made of
  // two half arcs, since a single arc that ends where it starts draws nothing.
  return (
    line("M0-32q-2-14 6-22", "#7a5b33", 5) +
    leaf(4, -40, -20, 1.1) +
    rows.map(([x, y]) => solid(d`M${x + 14} ${y}a14 14 0 1 1-28 0 14 14 0 1 1 28 0z`, skin, "ball")).join("")
  );
};

/**
 * The remainder of turn by 50 is zero for -50, 0 and 50, which gives those leaves the dark green,
 * while -28 and 28 get the light one. The body is drawn last and covers the feet of the leaves.
 */
export const pineapple = () =>
  [-50, -28, 0, 28, 50]
    .map(turn => at(0, -16, path("M-8 0Q-9-24 0-42 9-24 8 0z", turn % 50 ? "#5a9e3c" : "#3f7f2a"), 1, turn))
    .join("") +
  solid(
    "M0-24c24 0 34 18 34 38S22 50 0 50s-34-16-34-36 10-38 34-38z",
    "#e2a024",
    "round",
    line("M-30 0l42 46M-26-12l50 52M-10-20l42 42M30 0l-42 46M26-12l-50 52M10-20l-42 42", "#a96a12", 2.6),
  );

/**
 * A whole fruit behind and a cut half before it, both from the same outline, so a new shape has to
 * go into both. In the half, the flesh path is also drawn twice: once pale, once as a green tint
 * at 35 percent.
 */
export const avocado = () =>
  at(
    -14,
    -4,
    solid("M0-50c18 0 20 26 30 46S26 48 0 48s-40-32-30-52 12-46 30-46z", "#3d5e2b", "ball"),
    0.94,
    -12,
  ) +
  at(
    18,
    6,
    path("M0-50c18 0 20 26 30 46S26 48 0 48s-40-32-30-52 12-46 30-46z", "#3d5e2b") +
      path("M0-44c14 0 16 24 25 42S22 42 0 42s-34-26-25-44 11-42 25-42z", "#dfe59a") +
      path("M0-44c14 0 16 24 25 42S22 42 0 42s-34-26-25-44 11-42 25-42z", "#9dbb4a", 'opacity=".35"') +
      solid("M17 14a17 17 0 1 1-34 0 17 17 0 1 1 34 0z", "#8a5428", "ball"),
    0.86,
    14,
  );

export const papaya = () =>
  at(
    0,
    0,
    path("M-20-46C8-58 34-30 42 4 48 34 30 50 8 48-22 44-44-30-20-46z", "#f0a02e") +
      solid("M-17-40C8-50 28-26 36 6 40 30 26 43 8 42-16 38-36-28-17-40z", "#ff7d3a", "flat") +
      path("M-8-26C6-30 18-10 22 8 24 22 16 28 8 27-6 24-20-20-8-26z", "#c4481c") +
      [
        [-4, -18],
        [3, -10],
        [0, 0],
        [9, 2],
        [6, 13],
        [14, 13],
      ]
        .map(([x, y]) => circle(x, y, 4, "#2c2420"))
        .join(""),
  );

export const coconut = () =>
  solid("M48 4a48 44 0 1 1-96 0 48 44 0 1 1 96 0z", "#79ab42", "ball") +
  path("M-22-34l10-10h26l10 12-8 14h-28z", "#f4f0dc") +
  ellipse(2, -32, 13, 6, "#d8e6e8");

export const pomelo = () =>
  solid(
    "M0-50c14 0 16 10 26 20 14 12 22 22 22 38 0 26-20 40-48 40S-48 34-48 8c0-16 8-26 22-38 10-10 12-20 26-20z",
    "#b9c740",
    "ball",
  ) + leaf(2, -48, -20);

export const strawberry = () =>
  solid("M0-26c26-14 44 2 40 24C36 22 14 46 0 50-14 46-36 22-40-2-44-24-26-40 0-26z", "#e02d3c", "ball") +
  [
    [-22, -6],
    [0, -6],
    [22, -6],
    [-12, 12],
    [12, 12],
    [0, 28],
  ]
    .map(([x, y]) => ellipse(x, y, 2, 3.4, "#ffdf80"))
    .join("") +
  path("M0-22c-12 6-22 2-28-8 10 0 16-4 20-10 4-4 12-4 16 0 4 6 10 10 20 10-6 10-16 14-28 8z", "#4f9a35");

/**
 * The 14 seeds are one ellipse, 18 above the middle, turned about the centre in steps of 360 / 14,
 * about 25.7 degrees. That ring lies between the pale core, 12 by 10, and the edge of the flesh,
 * 39 by 35.
 */
export const kiwi = () =>
  solid("M46 0a46 42 0 1 1-92 0 46 42 0 1 1 92 0z", "#8a6a3a", "ball") +
  ellipse(0, 0, 39, 35, "#9cc83c") +
  ellipse(0, 0, 12, 10, "#eef3c4") +
  Array.from({ length: 14 }, (_, i) =>
    at(0, 0, ellipse(0, -18, 1.6, 3.4, "#2f3a16"), 1, (i * 360) / 14),
  ).join("");

/** Where the pieces of a heap lie, in widths of a piece from the middle of the front row. */
const places: Record<number, [x: number, y: number, turn: number][]> = {
  1: [[0, 0, 0]],
  2: [
    [-0.42, -0.12, -6],
    [0.42, 0.04, 10],
  ],
  3: [
    [0, -0.66, 2],
    [-0.48, 0, -12],
    [0.5, 0.02, 10],
  ],
  4: [
    [-0.46, -0.62, -6],
    [0.46, -0.6, 8],
    [-0.52, 0.02, -12],
    [0.5, 0.04, 12],
  ],
  5: [
    [-0.44, -0.66, -8],
    [0.46, -0.64, 10],
    [-0.88, 0, -14],
    [0.9, 0, 14],
    [0, 0.08, 2],
  ],
};

/**
 * Some pieces beside and before each other, as a photographer would lay them: one of these numbers of them. `wide` is
 * how wide a slim piece is.
 */
export function heap(choice: Choice, piece: string, counts: number[], wide = 1) {
  // The numbers in counts must be from 1 to 5, the keys of places, because the lookup below is
  // used without a check.
  const count = choice.pick(counts);
  // Width of the whole group in pieces: the distance between the outermost places, plus one piece,
  // plus 0.02 to spare. For five that is 0.88 + 0.9 + 1 + 0.02 = 2.8. Moving a place means
  // updating this too.
  const across = { 1: 1, 2: 1.86, 3: 2, 4: 2.04, 5: 2.8 }[count] ?? 1;
  // The largest scale that keeps the group within 320 by 250. Two rows are 166 high (66 between
  // rows plus 100), one row 104. One piece gets min(3.2, 2.40) = 2.40, three get min(1.6, 1.51) =
  // 1.51, and five are bound by width at 1.14.
  const size = Math.min(320 / (across * 100 * wide), 250 / (count > 2 ? 166 : 104));
  // The middle of the front row, half a piece above y = 340, so that pieces of any size stand on
  // the same ground. With three pieces it is 340 - 75.3 = 264.7.
  const floor = 340 - 50 * size;
  return (
    floorShadow(across * 100 * wide * size * 1.15, 200, 338) +
    places[count]
      .map(([x, y, turn]) =>
        at(200 + x * 100 * wide * size, floor + y * 100 * size, piece, size, turn + choice.between(-7, 7)),
      )
      .join("")
  );
}

/**
 * The colour is picked while the arguments for heap are worked out, so it comes before the count
 * and the turns, and all pieces of one heap share it.
 */
export const fruit: Record<string, (choice: Choice) => string> = {
  apple: choice =>
    heap(choice, apple(choice.pick(["#d62f2c", "#c8202f", "#8dbb35", "#e2573a"])), [1, 2, 3, 5]),
  orange: choice => heap(choice, orange(choice.pick(["#f58a1f", "#f9a01b", "#ee7a1a"])), [1, 3, 4, 5]),
  lime: choice => heap(choice, lime(), [3, 4, 5]),
  mango: choice => heap(choice, mango(choice.pick(["#f6b21b", "#e9c22c", "#a7b43a"])), [1, 2, 3]),
  // The piece is already a bunch of four, hence a single one.
  banana: choice => heap(choice, banana(), [1]),
  // The whole melon, 250 wide at scale 2.5, stands behind, and the slice overlaps its lower right.
  // Only the melon gets a varying turn.
  watermelon: choice =>
    floorShadow(330, 200, 340) +
    at(172, 200, watermelon(), 2.5, choice.between(-12, 12)) +
    at(262, 290, watermelonSlice(), 1.5, -8),
  "dragon-fruit": choice => heap(choice, dragonFruit(), [1, 2, 3]),
  grapes: choice => heap(choice, grapes(choice.pick(["#6b2f7d", "#3d2a5e", "#9dbf45", "#a02f4d"])), [1]),
  // Being slim, two pineapples may move closer and grow: 320 / (186 * 0.8) = 2.15 instead of 1.72.
  pineapple: choice => heap(choice, pineapple(), [1, 2], 0.8),
  avocado: choice => heap(choice, avocado(), [1, 2]),
  papaya: choice => heap(choice, papaya(), [1, 2]),
  coconut: choice => heap(choice, coconut(), [1, 2, 3]),
  pomelo: choice => heap(choice, pomelo(), [1, 2]),
  strawberry: choice => heap(choice, strawberry(), [3, 4, 5], 0.86),
  kiwi: choice => heap(choice, kiwi(), [2, 3, 4], 0.94),
};
