/*
 * Draws the small pictures that lead to something: category tiles, round shortcuts and the
 * floating button. A slug is matched against the known names with longestIn, and the result
 * decides between a sign and a group of products. The tile shows products only, the circle prefers
 * a sign, and the button shows signs only.
 */
import { chooseBy, longestIn } from "./choose";
import { at, box, circle, picture, solid } from "./drawing";
import { icons } from "./icons";
import { drawProductBody, productDrawings } from "./product/products";
import { colourSets } from "./vendorBrands";

/**
 * The order within a list matters: group paints from left to right, so a later product overlaps
 * the one before it.
 */
const categories: Record<string, string[]> = {
  fruit: ["orange-1", "apple", "grapes"],
  vegetables: ["greens", "tomato", "carrot"],
  meat: ["beef"],
  seafood: ["fish", "lime"],
  dairy: ["milk", "yogurt"],
  drinks: ["juice", "soda-1"],
  beer: ["beer", "wine"],
  grains: ["rice", "rice-noodles"],
  "instant-food": ["noodles-1", "noodle-cup"],
  sauces: ["fish-sauce", "chili-sauce", "soy-sauce"],
  snacks: ["chips", "candy"],
  bakery: ["bread", "cake"],
  frozen: ["frozen-food", "ice-cream"],
  laundry: ["laundry-detergent", "washing-powder"],
  cleaning: ["floor-cleaner", "dish-soap"],
  paper: ["toilet-paper", "tissues"],
  care: ["shampoo", "face-wash"],
  baby: ["diapers", "baby-formula"],
  kitchen: ["pot", "pan"],
  appliances: ["fan", "rice-cooker"],
  pets: ["pet-food"],
  textiles: ["towel", "pillow"],
  toys: ["toy"],
};

/**
 * A category wins over a single product. A slug that names neither still gets a picture, picked
 * from all the products listed above, so the result has at least one entry.
 */
const productsOf = (slug: string) =>
  categories[longestIn(slug, Object.keys(categories))] ?? [
    longestIn(slug, productDrawings) ? slug : chooseBy(slug).pick(Object.values(categories).flat()),
  ];

/**
 * Products shrink as their number grows, to 0.82 of the size for two and 0.7 for more. Three at
 * size 210 are 147 wide with centres 61.74 apart, and the second sits 8.4 lower. Dividing by 400
 * turns that width into a scale for the product drawing.
 */
const group = (products: string[], x: number, y: number, size: number) => {
  const each = products.length === 1 ? size : size * (products.length === 2 ? 0.82 : 0.7);
  const step = each * (products.length === 2 ? 0.46 : 0.42);
  return products
    .map((slug, index) =>
      at(
        x - each / 2 + (index - (products.length - 1) / 2) * step,
        y - each * 0.5 + (index % 2) * size * 0.04,
        drawProductBody(slug),
        each / 400,
      ),
    )
    .join("");
};

/** What a category sells, on a soft tile. */
export function drawCategory(slug: string) {
  const { pale } = chooseBy(slug).pick(colourSets);
  return picture(
    240,
    240,
    box(0, 0, 240, 240, 44, pale) +
      circle(120, 126, 92, "#fff", 'opacity=".6"') +
      group(productsOf(slug), 120, 120, 210),
  );
}

/** A round shortcut: a sign where there is one for it, else a product. */
export function drawCircle(slug: string) {
  const choice = chooseBy(slug);
  const { main, deep, pale } = choice.pick(colourSets);
  // Without a matching sign this is undefined, and the circle falls back to products on a pale
  // disc.
  const icon = icons[longestIn(slug, Object.keys(icons))];
  return picture(
    160,
    160,
    icon
      ? solid(
          "M158 80a78 78 0 1 1-156 0 78 78 0 1 1 156 0z",
          main,
          "flat",
          circle(126, 132, 62, deep, 'opacity=".3"'),
        ) + at(80, 80, icon("#fff"), 0.98)
      : circle(80, 80, 78, pale) + group(productsOf(slug), 80, 80, 138),
  );
}

/** The button that floats over the home page. */
export function drawFloating(slug: string) {
  // The gift stands in for a slug without a sign of its own, since this button has no product to
  // fall back on.
  const icon = icons[longestIn(slug, Object.keys(icons))] ?? icons.gift;
  return picture(
    160,
    160,
    circle(80, 84, 70, "#000", 'opacity=".12"') +
      circle(80, 78, 70, "#ffd34d") +
      circle(80, 78, 58, "#ed1c24") +
      circle(80, 78, 58, "url(#ball)") +
      at(80, 80, icon("#fff"), 0.9),
  );
}
