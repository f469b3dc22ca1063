/*
 * Draws fresh goods as bodies centred on x = 200, ready to be placed in a larger picture. Each
 * entry takes a look, which supplies the colours, the brand and the choice behind small
 * differences in tone and tilt. Pieces such as a fish or a leg are made around 0, 0 and then set
 * down several times. The gradients are only referred to here, so a body needs `picture` around it
 * to get its light and shade.
 */
import type { Choice } from "../choose";
import { at, box, circle, d, ellipse, floorShadow, line, path, solid, write } from "../drawing";
import { type Look, tray } from "./packages";

/** The fresh counter: meat and fish on trays, eggs, tofu. */

const slices = (choice: Choice, meat: string, fat: string, marbling: string) =>
  [0, 1, 2, 3]
    .map(i =>
      at(
        104 + i * 62,
        228 + choice.between(-6, 6),
        solid("M-36-36C-10-52 34-46 40-14 46 24 24 50-8 48-42 46-54-14-36-36z", fat, "flat") +
          solid("M-30-28C-8-42 28-36 33-10 38 20 18 40-8 39-34 36-46-12-30-28z", meat, "flat") +
          line("M-22-12q14-10 26 0t24 4M-18 14q12-8 22 2t20 2", marbling, 3.4),
        0.98,
        choice.between(-14, 14) + 6,
      ),
    )
    .join("");

/**
 * The head points left. Belly, fin and eye are laid over the finished body, so its shading doesn't
 * touch them.
 */
const fish = (back: string, belly: string) =>
  solid("M-96 0C-66-40 20-44 72-8L104-34q8 34 0 66L72 8C20 40-66 38-96 0z", back, "flat") +
  path("M-94 4C-66 34 20 36 72 8 30 14-50 14-94 4z", belly) +
  path("M-20-32q26-22 52-4l-10 12z", back) +
  circle(-70, -7, 7, "#fff") +
  circle(-71, -7, 4, "#222") +
  line("M-50-20q10 20 0 38", "#0003", 3) +
  line(
    "M-30-14q6 6 0 12M-10-16q6 6 0 12M10-14q6 6 0 12M30-12q6 6 0 12M-20 0q6 6 0 12M0 0q6 6 0 12M20 0q6 6 0 12",
    "#fff",
    2,
    'opacity=".35"',
  );

/**
 * A constant, since its colours never change; variety comes from the turn given to each copy.
 */
const shrimp =
  solid(
    "M-30-26C4-44 44-22 40 12 38 36 10 44-6 34l4-12C10 26 20 18 18 4 14-12-10-12-30-10z",
    "#f2865f",
    "flat",
  ) +
  line("M-6-32l4 20M14-26l-4 18M30-10l-14 8M36 10l-16 0M26 30l-8-12", "#c9552f", 2.6) +
  path("M-6 34l-18 8 2-14-12-4 20-10 12 8z", "#e0643c") +
  line("M-30-22q-10-8-12-20M-30-18q-12 0-18-8", "#c9552f", 2) +
  circle(-24, -20, 3, "#222");

const leg = (skin: string) =>
  solid(
    "M-46-6C-40-40 4-48 26-22 36-8 50 6 70 14q10-6 14 4 8 2 4 10-2 8-12 4-6 8-14 0C40 30 20 40-4 40-34 40-50 22-46-6z",
    skin,
    "flat",
  ) + line("M-28-12q10-14 26-12", "#fff", 5, 'opacity=".5"');

export const counter: Record<string, (look: Look) => string> = {
  // Rim and marbling share one colour here, while beef has a redder tone for its marbling.
  pork: look =>
    tray(
      look,
      slices(look.choice, look.choice.pick(["#ec8d8f", "#e67a80", "#f09c99"]), "#fbe6de", "#fbe6de"),
    ),
  beef: look =>
    tray(
      look,
      slices(look.choice, look.choice.pick(["#b8262d", "#a81f2a", "#c53a36"]), "#f3ded2", "#f3c9bd"),
    ),
  // The skin is picked once, outside the legs, so that all three match.
  chicken: look => {
    const skin = look.choice.pick(["#eebd85", "#e9ad6c", "#f0c79a"]);
    return tray(
      look,
      at(126, 212, leg(skin), 0.92, 8) + at(232, 226, leg(skin), 0.92, -6) + at(160, 258, leg(skin), 0.86, 2),
    );
  },
  fish: look => {
    // Back and belly are picked as a pair, because picking them separately could mix two kinds of
    // fish.
    const [back, belly] = look.choice.pick([
      ["#7f93a3", "#e8edf0"],
      ["#d9604f", "#fbe3da"],
      ["#5f7d6b", "#e5ecdc"],
      ["#f0936b", "#fde6d8"],
    ]);
    // The second fish is painted later and lies over the lower part of the first.
    return (
      floorShadow(330, 200, 290) +
      at(196, 168, fish(back, belly), 1.5, look.choice.between(-12, -4)) +
      at(206, 248, fish(back, belly), 1.5, look.choice.between(-5, 4))
    );
  },
  // The back row is listed first, so the front row overlaps it. The turn is drawn anew for each
  // shrimp, between -20 and 20 degrees.
  shrimp: look =>
    tray(
      look,
      [
        [104, 210],
        [160, 204],
        [228, 208],
        [292, 204],
        [120, 256],
        [192, 252],
        [254, 246],
      ]
        .map(([x, y]) => at(x, y, shrimp, 0.92, look.choice.between(-20, 20)))
        .join(""),
    ),
  eggs: look => {
    const shell = look.choice.pick(["#e5b082", "#f6ece0", "#d99a68"]);
    const egg = solid(
      "M0-30C16-30 26-6 26 10 26 26 14 34 0 34S-26 26-26 10C-26-6-16-30 0-30z",
      shell,
      "ball",
    );
    // `inset` makes a row look further away: 12 starts it at 96 with steps of 55 and a scale of
    // 0.85, while 0 starts it at 84 with steps of 58 and a scale of 1.05.
    const row = (y: number, inset: number) =>
      [0, 1, 2, 3, 4].map(i => at(84 + inset + i * (58 - inset / 4), y, egg, 1.05 - inset / 60)).join("");
    // The order builds the depth: back of the carton, far eggs, ledge, near eggs, and then the
    // front, which starts at 240 and hides the bottoms of the near eggs.
    return (
      floorShadow(360, 200, 326) +
      path("M58 190h284l16 40H42z", "#8d9094") +
      row(180, 12) +
      path("M46 226h308l6 20H40z", "#a9acb0") +
      row(222, 0) +
      solid(
        "M36 240q13 14 28 2t28 0 28 2 28-2 28 2 28-2 28 2 28-2 28 2 28-2 34-2l-12 76q-2 12-14 12H62q-12 0-14-12z",
        "#b9bcc0",
        "flat",
      ) +
      box(132, 266, 136, 42, 6, look.main) +
      write(look.brand, 200, 294, 20, { width: 124 })
    );
  },
  tofu: look => {
    const block = d`M-64-22l30-22h98l-30 22z`;
    // Top, side and front share corners, such as 34, -22, so a change to one face must be carried
    // over to the others.
    const cube =
      path("M34-22l30-22v52L34 34z", "#d9cfb4") +
      path(block, "#fffdf3") +
      solid("M-64-22h98v56h-98z", "#f4eedb", "flat");
    // The two lower cubes come first, so that the third can rest on them, with the sprig on top.
    return (
      floorShadow(320, 200, 322) +
      ellipse(200, 312, 160, 24, "#dfe6ea") +
      ellipse(200, 306, 146, 18, "#f5f8fa") +
      at(146, 262, cube, 1.05, look.choice.between(-4, 4)) +
      at(252, 272, cube, 1.05) +
      at(200, 196, cube, 1.05, look.choice.between(-6, 6)) +
      at(
        206,
        148,
        path(
          "M0 0q-14-24 4-40 16 14-4 40zM2 0q10-26 32-28-2 24-32 28z",
          look.choice.pick(["#4f9a35", "#6fb04a"]),
        ),
      )
    );
  },
};
