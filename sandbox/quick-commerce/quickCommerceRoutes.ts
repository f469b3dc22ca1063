/*
 * Answers the app's requests about the fast delivery: its counters, whether a place is near
 * enough, the shelves with fast goods and the products on them. Most handlers start from the
 * products of the store named in the request and narrow them by speed, category or counter. The
 * shelves are gathered once when the module loads, and nothing is kept between requests.
 */
import { type Context, Hono } from "hono";
import { fast } from "../checkout/delivery";
import { failure, success } from "../core/envelopes";
import { readBody } from "../core/readBody";
import { readQuery } from "../core/readQuery";
import { BadRequest } from "../core/refuse";
import type { SignedRequest } from "../core/SandboxState";
import { languageOf } from "../core/say";
import { categories } from "../product/categories";
import { describeProduct } from "../product/describeProduct";
import { type Product, productsAt } from "../product/products";
import { comesWithinTheHour } from "../product/traits";
import { answerWithStalls } from "../stall/answerWithStalls";
import { counters } from "./counters";

type Call = Context<SignedRequest>;

/**
 * Drops the level of the departments, so that a shelf can be found by its own id.
 */
const shelves = categories.flatMap(({ children }) => children);

/** What `/pictures/landing/` draws for the shelves of each department. */
const banners = ["fresh", "drinks", "noodles", "breakfast", "cleaning", "beauty", "kitchen", "tet"];

/** The fast delivery's own shop. Its categories are the shelves of the store with something that comes so fast. */
export function quickCommerceRoutes() {
  const routes = new Hono<SignedRequest>();

  routes.get("/api/quick-ecommerce/listQuickEcommerce", c =>
    answerWithStalls(c, counters, "quickEcommerceId"),
  );

  // Here the status is the answer itself.
  routes.post("/api/quick-ecommerce/checkDistanceAvailable", async c => {
    const { store, distance } = await readBody(c, { store: "number", distance: "number" });
    // A store without products delivers nowhere. The distance is compared in thousandths of the
    // unit of max_distance, and exactly at the limit is already too far.
    const isInside = productsAt(store).length > 0 && distance < fast.max_distance * 1000;
    return success(c, "", { status: isInside });
  });

  routes.post("/api/order2/list-category-quick-ecommerce", async c => {
    const { store } = await readBody(c, { store: "number" });
    // Collects the categories with at least one fast product, so that the filter below leaves out
    // shelves that would open empty.
    const sold = new Set(fastProductsAt(store).map(({ category }) => category));
    return success(c, "success", {
      categories: shelves
        .filter(({ id }) => sold.has(id))
        .map(({ id, name, picture }) => ({
          id,
          name: name.vi,
          name_en: name.en,
          thumbnail: `/pictures/category/${picture}`,
          thumbnail_nalo: `/pictures/category/${picture}`,
          bag: "",
        })),
    });
  });

  // A page of products where one is named, else the category itself.
  routes.post("/api/order2/list-product-quick-ecommerce", async c => {
    const body = await readBody(c, { category: "number?", store: "number", page: "number?" });
    const { category, store } = body;
    // A page in the query string wins over one in the body. With neither, page stays undefined and
    // the category is described instead.
    const page = c.req.query("page") === undefined ? body.page : readQuery(c, "page").page;
    if (page === undefined) return answerWithCategory(c, category, store);
    // Without a category, or with 0, every fast product of the store stays in.
    const products = fastProductsAt(store).filter(product => !category || product.category === category);
    // The list of all has longer pages than that of a category.
    return success(c, "success", { products: describePage(c, products, page, category ? 10 : 15) });
  });

  routes.post("/api/quick-ecommerce/productDetail", async c => {
    const { store, quickEcommerceId } = await readBody(c, { store: "number", quickEcommerceId: "number" });
    const counter = counters.find(({ id }) => id === quickEcommerceId);
    if (!counter) throw new BadRequest("quickEcommerceId_invalid");
    const products = productsAt(store).filter(counter.sells);
    return success(c, "success", { list: describePage(c, products, readQuery(c, "page").page, 10) });
  });

  return routes;
}

const fastProductsAt = (store: number) => productsAt(store).filter(comesWithinTheHour);

/**
 * Pages count from 1: page 2 of size 10 is slice(10, 20). A page past the end gives an empty list,
 * not an error.
 */
const describePage = (c: Call, products: Product[], page: number, size: number) =>
  products.slice((page - 1) * size, page * size).map(product => describeProduct(product, languageOf(c)));

/**
 * A missing id, an id of no shelf and a store without products all give the same refusal.
 */
function answerWithCategory(c: Call, id: number | undefined, store: number) {
  const category = shelves.find(shelf => shelf.id === id);
  if (!category || productsAt(store).length === 0) return failure(c, "category_not_found");
  const { name } = category;
  // The tens of the shelf's id choose the banner: 21 / 10 rounds down to 2, less 1 is index 1,
  // "drinks". A new department needs its banner at the matching place.
  return success(c, "success", {
    category_detail: {
      id,
      internal_id: id,
      title: name.vi,
      title_en: name.en,
      banner: `/pictures/landing/${banners[Math.floor(category.id / 10) - 1]}`,
      description: "<p>Giao đến nhà trong vòng 1 giờ.</p>",
      description_en: "<p>At your door within the hour.</p>",
    },
    metadata: { category: id, store },
  });
}
