import { type Choice, chooseBy, longestIn } from "../choose";
import { at } from "../drawing";
import { colourSets, type Department, vendorBrands, vendorNames } from "../vendorBrands";
import { counter } from "./counter";
import { drinks } from "./drinks";
import { fruit } from "./fruit";
import { home } from "./home";
import { household } from "./household";
import type { Look } from "./packages";
import { pantry } from "./pantry";
import { spell } from "./spell";
import { treats } from "./treats";
import { vegetables } from "./vegetables";

const grown: Record<string, (choice: Choice) => string> = { ...fruit, ...vegetables };

const made: Record<Department, Record<string, (look: Look) => string>> = {
  fresh: counter,
  food: { ...pantry, ...treats },
  drinks,
  care: household,
  home,
};

const departments = Object.keys(made) as Department[];

/** The kinds of product that have a drawing of their own. */
export const productDrawings = [
  ...Object.keys(grown),
  ...departments.flatMap(department => Object.keys(made[department])),
];

/** The width and height of drawings that lie low on their ground, so that the camera can go closer. */
const low: Record<string, [width: number, height: number]> = {
  "baby-formula": [160, 268],
  "beer-case": [312, 188],
  "canned-fish": [240, 140],
  "canned-food": [146, 198],
  "face-cream": [204, 187],
  "milk-pack": [324, 206],
  "noodle-cup": [202, 235],
  "sanitary-pads": [260, 167],
  "toilet-paper": [272, 226],
  "trash-bags": [268, 187],
  "wet-wipes": [292, 148],
  battery: [180, 224],
  biscuits: [276, 194],
  bowls: [224, 160],
  butter: [270, 138],
  cake: [312, 214],
  cheese: [270, 190],
  jam: [196, 242],
  noodles: [238, 226],
  pan: [350, 176],
  salt: [168, 220],
  sugar: [182, 240],
  tissues: [280, 218],
  towel: [280, 180],
  yogurt: [256, 167],
};

function photograph(drawing: string, kind: string, choice: Choice) {
  const [width, height] = low[kind] ?? [330, 290];
  const scale = Math.min(330 / width, 290 / height, 1.35) * choice.between(0.93, 1.01);
  const floor = kind in low ? Math.min(352, 205 + (height * scale) / 2) : 352;
  return at(200 - 200 * scale, floor - 352 * scale, drawing, scale);
}

/** A colour that is close to this one. */
const near = (colour: string, choice: Choice) =>
  colour.replace(/[\da-f]{2}/g, part => {
    const value = Number.parseInt(part, 16) + choice.between(-16, 16);
    return Math.round(Math.min(255, Math.max(0, value)))
      .toString(16)
      .padStart(2, "0");
  });

/**
 * A product without its ground, 400 x 400. The slug's words say what it is: "soy-sauce-dau-hao-bep-may-2" is a
 * "soy-sauce" of the variety "Dầu hào" by the maker "bep-may". What they leave open, and the colours and proportions,
 * differ from slug to slug.
 */
export function drawProductBody(slug: string) {
  const choice = chooseBy(slug);
  const packed = departments.slice(1).flatMap(department => Object.keys(made[department]));
  const kind = longestIn(slug, productDrawings) ?? choice.pick(packed);
  if (kind in grown) return photograph(grown[kind](choice), kind, choice);

  const department = departments.find(department => kind in made[department]) ?? "food";
  const makers = vendorBrands[department];
  const colours = choice.pick(colourSets);
  const drawing = made[department][kind]({
    ...colours,
    main: near(colours.main, choice),
    brand: vendorNames[longestIn(slug, Object.keys(vendorNames))] ?? choice.pick(Object.values(makers)),
    choice,
    name: names => longestIn(slug, names, spell) ?? choice.pick(names),
  });
  return photograph(drawing, kind, choice);
}
