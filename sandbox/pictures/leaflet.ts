import { chooseBy } from "./choose";
import { at, box, circle, picture, write } from "./drawing";
import { drawProductBody, productDrawings } from "./product/products";
import { ground, stand } from "./scenery";
import { colourSets } from "./vendorBrands";
import { zuWordmark } from "./wordmark";

const titles = ["Cẩm nang mua sắm", "Giá tốt tuần này", "Ưu đãi cuối tuần", "Bếp nhà trọn vị"];

/** A page of a printed catalogue, 700 x 1000: the cover where the slug ends in "cover", else a page of offers. */
export function drawLeaflet(slug: string) {
  const choice = chooseBy(slug);
  const colours = choice.pick(colourSets);
  const products = Array.from({ length: 6 }, (_, index) => `${choice.pick(productDrawings)}-${index}`);

  if (slug.endsWith("cover"))
    return picture(
      700,
      1000,
      ground(choice, colours, 700, 1000) +
        zuWordmark(215, 70, 270) +
        write(choice.pick(titles), 350, 300, 66, { width: 600, weight: 800 }) +
        box(190, 340, 320, 66, 33, colours.accent) +
        write("Giảm đến 50%", 350, 385, 34, { fill: colours.deep, weight: 800 }) +
        stand(products.slice(0, 3), 350, 840, 340, colours),
    );

  const offer = (product: string, index: number) => {
    const price = `${Math.round(choice.between(9, 199))}.000đ`;
    return at(
      24 + (index % 2) * 332,
      130 + Math.floor(index / 2) * 286,
      box(0, 0, 320, 272, 16, "#fff") +
        at(44, 6, drawProductBody(product), 0.56) +
        circle(264, 58, 44, colours.accent) +
        write(`-${Math.round(choice.between(2, 9)) * 5}%`, 264, 69, 30, { fill: colours.deep, weight: 800 }) +
        write(price, 160, 254, 38, { fill: "#ed1c24", weight: 800 }),
    );
  };
  return picture(
    700,
    1000,
    box(0, 0, 700, 1000, 0, colours.pale) +
      box(0, 0, 700, 108, 0, colours.main) +
      zuWordmark(30, 26, 112) +
      write(choice.pick(titles), 670, 70, 42, { anchor: "end", width: 480, weight: 800 }) +
      products.map(offer).join(""),
  );
}
