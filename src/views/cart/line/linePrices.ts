import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { dong } from "~/locale/format";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { isPricedByQuantity, productTotal } from "~/model/product/productFacts";
import { findLine } from "~/provider/cart/cartLines";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { type Prices, tilePrices } from "~/views/product/prices";

/** What one of a line costs, or all of it where the price falls with the quantity. */
export function linePrices(line: ECMProduct): Prices {
  // What a changed number costs only the back end's next answer tells.
  const answered = findLine(read(ECMProvider).cartResponse.listProduct, line) ?? line;
  if (![line, answered].some(isPricedByQuantity)) return tilePrices(line);
  return { now: `${text("e_total")}: ${dong(productTotal(line))}` };
}
