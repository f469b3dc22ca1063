import type { ECMProduct } from "~/model/product/ECMProduct";

type Lines = readonly ECMProduct[];

/** Tells the lines of the back end's cart that can be ordered from those that the store can't deliver now. */
export function sortLines(lines: Lines, shown: Lines) {
  const offered = lines.filter(({ price, disable }) => price > 0 && disable !== 2);
  const sold = offered.filter(({ disable }) => disable !== 0);
  const isThere = ({ stock, skipStock }: ECMProduct) => stock >= 1 || skipStock === 1;
  return {
    lines: sold.filter(isThere),
    outOfStock: sold.filter(line => !isThere(line)),
    disabled: offered.filter(({ disable }) => disable === 0),
    /** The back end only names them. What was shown before tells more. */
    removed: lines
      .filter(({ disable }) => disable === 2)
      .flatMap(({ id }) => shown.find(line => line.id === id) ?? []),
  };
}
