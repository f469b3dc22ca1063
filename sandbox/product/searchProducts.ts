import type { Language } from "../core/Devices";
import type { Product } from "./products";

/** "Sữa tươi" and "sua tuoi" are the same. */
const plain = (text: string) =>
  text.normalize("NFD").replace(/\p{M}/gu, "").replace(/đ/gi, "d").toLowerCase().trim();

const names = new WeakMap<Product, string>();

function nameOf(product: Product): string {
  const known = names.get(product) ?? ` ${plain(`${product.name.vi} ${product.name.en}`)}`;
  names.set(product, known);
  return known;
}

/** The products in whose names each word begins one. A barcode finds its product. */
export function searchProducts(products: Product[], search: string): Product[] {
  const words = plain(search).split(/\s+/);
  return products.filter(
    product => product.barcode === search.trim() || words.every(word => nameOf(product).includes(` ${word}`)),
  );
}

/** What somebody who has typed so much may go on with: names without their maker and size. */
export function suggest(products: Product[], search: string, language: Language): string[] {
  const found = searchProducts(products, search).map(({ name }) => name[language]);
  return [...new Set(found)].slice(0, 8);
}
