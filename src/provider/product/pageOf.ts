import type { ECMProduct } from "~/model/product/ECMProduct";
import type { ProductPage } from "~/model/product/ProductPage";
import type { Page } from "~/ui/list/PagedSource";

/** A page for a list whose full pages have so many products. Fails when it couldn't be had. */
export function pageOf(page: ProductPage | undefined, size: number): Page<ECMProduct> {
  if (!page) throw new Error("the products can't be had");
  return { items: page.products, hasMore: page.sent >= size };
}
