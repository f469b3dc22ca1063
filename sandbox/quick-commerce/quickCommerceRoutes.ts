import { Hono } from "hono";
import { fast } from "../checkout/delivery";
import { failure, success } from "../core/envelopes";
import { readBody } from "../core/readBody";
import type { SignedRequest } from "../core/SandboxState";
import { categories } from "../product/categories";
import { productsAt } from "../product/products";
import { answerWithStalls } from "../stall/answerWithStalls";
import { counters } from "./counters";

/** The fast delivery's own shop. Its categories are the departments of the store. */
export function quickCommerceRoutes() {
  const routes = new Hono<SignedRequest>();

  routes.get("/api/quick-ecommerce/listQuickEcommerce", c =>
    answerWithStalls(c, counters, "quickEcommerceId"),
  );

  // Here the status is the answer itself.
  routes.post("/api/quick-ecommerce/checkDistanceAvailable", async c => {
    const { store, distance } = await readBody(c, { store: "number", distance: "number" });
    const isInside = productsAt(store).length > 0 && distance < fast.max_distance * 1000;
    return success(c, "", { status: isInside });
  });

  routes.post("/api/order2/list-product-quick-ecommerce", async c => {
    const { category: id, store } = await readBody(c, { category: "number", store: "number" });
    const category = categories.find(category => category.id === id);
    if (!category || productsAt(store).length === 0) return failure(c, "category_not_found");
    const { name, picture } = category;
    return success(c, "success", {
      category_detail: {
        id,
        internal_id: id,
        title: name.vi,
        title_en: name.en,
        banner: `/pictures/category/${picture}`,
        description: "",
      },
      metadata: { category: id, store },
    });
  });

  return routes;
}
