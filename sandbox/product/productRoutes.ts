import { Hono } from "hono";
import type { Language } from "../core/Devices";
import { failure, success } from "../core/envelopes";
import { readBody } from "../core/readBody";
import type { SignedRequest } from "../core/SandboxState";
import { languageOf } from "../core/say";
import { type Category, categories } from "./categories";
import { describeProduct, productsAt } from "./products";

export function productRoutes() {
  const routes = new Hono<SignedRequest>();

  routes.post("/api/order2/product-detail", async c => {
    const { barcode, siteCode } = await readBody(c, { barcode: "text", siteCode: "number" });
    const product = productsAt(siteCode).find(product => product.barcode === barcode);
    return product
      ? success(c, describeProduct(product, languageOf(c)))
      : failure(c, "unexpected_error_product");
  });

  routes.post("/api/order2/ListCategoryNew", async c => {
    const { store } = await readBody(c, { store: "number" });
    const sold = productsAt(store).map(({ category }) => category);
    const described = categories
      .filter(({ children }) => children.some(({ id }) => sold.includes(id)))
      .map(category => describeCategory(category, languageOf(c)));
    return success(c, "success", { categories: described });
  });

  return routes;
}

/** The products name their categories by the reference id. */
function describeCategory({ id, picture, name, children }: Category, language: Language): object {
  return {
    id: 100 + id,
    reference_id: id,
    name: name[language],
    thumbnail: `/pictures/category/${picture}`,
    thumbnail_nalo: `/pictures/category/${picture}`,
    bag: "",
    children: children.map(child => describeCategory(child, language)),
  };
}
