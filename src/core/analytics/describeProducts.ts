import type { ECMProduct } from "~/model/product/ECMProduct";
import { remoteSwitches } from "../remoteSwitches";
import { shopOfEvents } from "./shopOfEvents";

/** How each service wants products described. A category is what `categoriesOf` gives. */

export const currency = "VND";

/** The names of each product's categories, as one text. Empty where it has none or they can't be had. */
export async function categoriesOf(products: readonly ECMProduct[]): Promise<string[]> {
  const known = await shopOfEvents.categories().catch(() => []);
  return products.map(product =>
    categoryIdsOf(product)
      .flatMap(id => known.filter(({ referenceId }) => referenceId === id))
      .map(({ name }) => name)
      .join(","),
  );
}

/** The back end lists them only where there are several. */
function categoryIdsOf({ category, listCategory }: ECMProduct): (number | undefined)[] {
  return listCategory.length > 0 || category === undefined ? listCategory : [category];
}

/** For the analytics service's standard events. */
export function itemOf({ id, name, price }: ECMProduct, category: string, quantity?: number) {
  return { item_id: `${id}`, item_name: name, item_category: category, price, quantity };
}

/** The same for the lines of a cart, which are known by their barcodes. */
export function itemsOf(lines: readonly ECMProduct[], categories: string[] = []) {
  return lines.map((line, i) => ({ ...itemOf(line, categories[i], line.count), item_id: line.barcode }));
}

/** For the events that are older than the standard ones. */
export function oldItemOf({ id, name, price }: ECMProduct, category: string) {
  return { itemId: `${id}`, itemName: name, itemCategory: category, price };
}

export function oldLineOf(product: ECMProduct, category: string, quantity: number) {
  return { ...oldItemOf(product, category), quantity, value: product.price * quantity, currency };
}

/** What the advertisers' catalogue knows the products by. */
export function contentOf(lines: readonly ECMProduct[]) {
  return lines.map(({ barcode, count }) => ({ id: barcode, quantity: count }));
}

/** For the attribution service. */
export function contentValues({ id, barcode, price }: ECMProduct, category: string, content: object[]) {
  return {
    af_price: price,
    af_content: encode(content),
    af_content_id: remoteSwitches.isOn("afUsingBarcode") ? barcode : `${id}`,
    af_content_type: remoteSwitches.isOn("afContentType") ? category : "product",
    af_currency: currency,
  };
}

export function encode(content: object[]): object[] | string {
  return remoteSwitches.isOn("afEncode") ? JSON.stringify(content) : content;
}

/** For the engagement service. */
export function propertiesOf(product: ECMProduct, category: string) {
  return {
    product_name: product.name,
    product_id: product.id,
    category,
    category_id: categoryIdsOf(product),
    product_url: product.dynamicLink,
  };
}

/** The same for a whole cart. The service tells products without a link by what it is given for one. */
export function cartPropertiesOf(lines: readonly ECMProduct[], noLink: "" | null) {
  return {
    total_quantity: lines.reduce((sum, { count }) => sum + count, 0),
    product_name: lines.map(({ name }) => name),
    product_id: lines.map(({ id }) => id),
    product_url: lines.map(({ dynamicLink }) => dynamicLink || noLink),
  };
}
