/*
 * Draws catalogue covers and pages from the products that have an earlier price. The number in
 * front of the slug sets the title, the colours and where in the list of offers to begin; the rest
 * selects the cover or moves on by whole pages.
 */
import type { Language } from "../core/Devices";
import { catalogs } from "../leaflet/catalogs";
import { type Product, products } from "../product/products";
import { chooseBy } from "./choose";
import { at, box, circle, picture, write } from "./drawing";
import { drawProductBody } from "./product/products";
import { ground, stand } from "./scenery";
import { colourSets } from "./vendorBrands";
import { zuWordmark } from "./wordmark";

const offers = products.filter(({ priceBefore }) => priceBefore);
const PER_PAGE = 6;

/**
 * A price of 80 that was 100 gives 20. Without an earlier price the result is 0.
 */
const discountOf = ({ price, priceBefore = price }: Product) => Math.round((1 - price / priceBefore) * 100);

/** A page of a printed catalogue, 700 x 1000: "12-cover", or the offers of "12-2". */
export function drawLeaflet(slug: string, language: Language) {
  // "12-2" gives 12 and 2; "12-cover" gives 12 and 0, since a part that is no number counts as 0.
  const [id, page] = slug.split("-").map(part => Number(part) || 0);
  const title =
    catalogs.find(catalog => catalog.id === id)?.name[language] ??
    { vi: "Cẩm nang mua sắm", en: "Catalogue" }[language];
  // Made from the catalogue's number alone, so that its cover and pages share their colours.
  const choice = chooseBy(`${id}`);
  const colours = choice.pick(colourSets);
  // With 20 offers, "12-2" starts at (12 + 12) % 20 = 4. A start of 18 runs on from the end to the
  // beginning because the list is doubled below.
  const first = (id + (page ?? 0) * PER_PAGE) % offers.length;
  const shown = [...offers, ...offers].slice(first, first + PER_PAGE);

  if (slug.endsWith("cover")) {
    // The best of all six offers, though the cover pictures just three.
    const best = Math.max(...shown.map(discountOf));
    const pictures = shown.slice(0, 3).map(product => product.picture);
    return picture(
      700,
      1000,
      ground(choice, colours, 700, 1000) +
        zuWordmark(215, 70, 270) +
        write(title, 350, 300, 66, { width: 600 }) +
        box(190, 340, 320, 66, 33, colours.accent) +
        write({ vi: `Giảm đến ${best}%`, en: `Up to ${best}% off` }[language], 350, 385, 34, {
          fill: colours.deep,
        }) +
        stand(pictures, 350, 840, 340, colours),
    );
  }

  const offer = (product: Product, index: number) =>
    at(
      24 + (index % 2) * 332,
      130 + Math.floor(index / 2) * 286,
      box(0, 0, 320, 272, 16, "#fff") +
        at(66, 4, drawProductBody(product.picture), 0.47) +
        circle(264, 58, 44, colours.accent) +
        write(`-${discountOf(product)}%`, 264, 69, 30, { fill: colours.deep }) +
        write(product.name[language], 160, 214, 24, { fill: "#444", width: 300 }) +
        write(`${product.price.toLocaleString("en-US")}đ`, 160, 254, 36, { fill: "#ed1c24" }),
    );
  return picture(
    700,
    1000,
    box(0, 0, 700, 1000, 0, colours.pale) +
      box(0, 0, 700, 108, 0, colours.main) +
      zuWordmark(30, 26, 112) +
      write(title, 670, 70, 42, { anchor: "end", width: 480 }) +
      shown.map(offer).join(""),
  );
}
