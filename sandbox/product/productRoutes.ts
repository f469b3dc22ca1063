/*
 * Answers questions about what a store sells: single products, categories, pages of products,
 * member prices and search. The paged product lists share answerPage: a route passes a function
 * that narrows the store's products, and answerPage reads page and store, applies the hour filter,
 * cuts the page and describes what is left. Some routes read fields of their own before that, so
 * readBody must be able to read the same request twice. Nothing is kept between requests.
 */
import { type Context, Hono } from "hono";
import { isExcepted } from "../cart/offers";
import type { Language } from "../core/Devices";
import { failure, success } from "../core/envelopes";
import { readBody } from "../core/readBody";
import { readQuery } from "../core/readQuery";
import { BadRequest } from "../core/refuse";
import type { SignedRequest } from "../core/SandboxState";
import { languageOf } from "../core/say";
import { type Category, categories } from "./categories";
import { describeProduct } from "./describeProduct";
import { type Product, productsAt } from "./products";
import { searchProducts, suggest } from "./searchProducts";
import { comesWithinTheHour, memberPriceOf, tiersOf } from "./traits";

const PAGE_SIZE = 15;
/** Added to the id of a category, by which the lists are asked. The products name them without it. */
const LISTED = 100;

type Call = Context<SignedRequest>;

export function productRoutes() {
  const routes = new Hono<SignedRequest>();

  routes.post("/api/order2/product-detail", async c => {
    const { barcode, siteCode } = await readBody(c, { barcode: "text", siteCode: "number" });
    // Looked up among the store's own products, so a barcode that only other stores sell fails
    // like an unknown one.
    const product = productsAt(siteCode).find(product => product.barcode === barcode);
    return product
      ? success(c, describeProduct(product, languageOf(c)))
      : failure(c, "unexpected_error_product");
  });

  routes.post("/api/order2/ListCategoryNew", async c => {
    const { store } = await readBody(c, { store: "number" });
    const sold = new Set(productsAt(store).map(({ category }) => category));
    // A department stays if at least one of its shelves has products here, and is then sent with
    // all its shelves.
    const described = categories
      .filter(({ children }) => children.some(({ id }) => sold.has(id)))
      .map(category => describeCategory(category, languageOf(c)));
    return success(c, "success", { categories: described });
  });

  routes.get("/api/order2/ListCategory", c => {
    const { page, store } = readQuery(c, "page", "store");
    const shelves = categories.flatMap(({ children }) => children);
    const sold = productsAt(store);
    // Here the shelves themselves are filtered, without their departments. If none is left,
    // total_pages is 0.
    const all = shelves.filter(({ id }) => sold.some(({ category }) => category === id));
    return success(c, "success", {
      products: all.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE).map(({ id, picture, name }) => ({
        id: LISTED + id,
        reference_id: id,
        name: name[languageOf(c)],
        thumbnail: `/category/${picture}`,
        bag: "",
      })),
      pagination: {
        total_pages: Math.ceil(all.length / PAGE_SIZE),
        page_size: PAGE_SIZE,
        current_page: page,
      },
    });
  });

  routes.post("/api/order2/listProduct", async c => {
    const { category, filter_by, search } = await readBody(c, {
      category: "number?",
      filter_by: "text?",
      search: "text?",
    });
    return answerPage(c, products => {
      const inCategory = category ? products.filter(product => isIn(product, category)) : products;
      // The order of the three steps does not cost results: category, filter and search each only
      // narrow the list, and without a value each lets everything through.
      return searched(filtered(inCategory, filter_by), search);
    });
  });

  routes.post("/api/order2/listProductByMemberPrice", c =>
    answerPage(c, products => products.filter(memberPriceOf)),
  );

  routes.post("/api/order2/getProductsPwp", c => answerPage(c, products => products.filter(isExcepted)));

  // Nobody can tell what they will be, but each page has others.
  routes.post("/api/order2/listProductRandom", c =>
    answerPage(c, products => products.filter(({ id }) => id % 7 === 3)),
  );

  routes.post("/api/order2/listCanLike", async c => {
    const { barcode } = await readBody(c, { barcode: "text", siteCode: "number" });
    return answerPage(c, products => {
      const looked = products.find(product => product.barcode === barcode);
      // For an unknown barcode looked is undefined, no category equals that, and the list is
      // empty; the && then never reaches looked.id.
      return products.filter(({ id, category }) => category === looked?.category && id !== looked.id);
    });
  });

  // These two answer without the envelope of the others.
  routes.post("/api/order2/listBuyTogether", async c => {
    const { barcode, siteCode } = await readBody(c, { barcode: "text", siteCode: "number", page: "number" });
    const products = productsAt(siteCode);
    // The index is -1 for an unknown barcode, and -1 % 3 is -1, so that case gives an empty list
    // too. A product at index 3 gets those at 4 to 9, and one near the end gets fewer than six.
    const start = products.findIndex(product => product.barcode === barcode);
    // Not everything is bought together with something.
    const together = start % 3 === 0 ? products.slice(start + 1, start + 7) : [];
    return c.json({ products: together.map(describeIn(languageOf(c))) });
  });

  routes.post("/api/order2/GetMemberPriceInfo", async c => {
    const { product } = await readProduct(c);
    // An unknown product gets an empty list here, not a failure.
    const tiers = product ? tiersOf(product) : [];
    return c.json({
      data: tiers.map(({ qty, price }, i) => ({ id: i + 1, tier: i + 1, qty, value: price * qty })),
    });
  });

  routes.post("/api/order2/calculate-member-price-info", async c => {
    const { product } = await readProduct(c);
    const { count } = await readBody(c, { count: "number", price: "number" });
    if (!product) return failure(c, "unexpected_error_product");
    // Takes the last tier that the count reaches, which relies on tiersOf listing them by rising
    // quantity. With tiers from 2 and from 5, a count of 4 gets the price of the first, for all 4
    // pieces. Below the first tier the member price counts, then the ordinary one.
    const tier = tiersOf(product).findLast(({ qty }) => count >= qty);
    const price = tier?.price ?? memberPriceOf(product) ?? product.price;
    return success(c, "success", { data: { total: price * count } });
  });

  routes.post("/api/search", async c => {
    const { search } = await c.req.parseBody();
    // A missing field is undefined and an uploaded file is an object, so both are refused, while
    // an empty text is answered with no names.
    if (typeof search !== "string") throw new BadRequest("search_invalid");
    const names = search ? suggest(productsAt(LARGEST), search, languageOf(c)) : [];
    return c.json({ data: names.map(name => ({ name })) });
  });

  return routes;
}

/** The store whose names complete what is searched for. */
const LARGEST = 1101;

/**
 * Takes the language first so that the result fits map, which would otherwise pass the index as
 * the language.
 */
const describeIn = (language: Language) => (product: Product) => describeProduct(product, language);

/**
 * This pair of requests spells sitecode in lower case, unlike the siteCode of the others.
 */
async function readProduct(c: Call): Promise<{ product?: Product }> {
  const { barcode, sitecode } = await readBody(c, { barcode: "text", sitecode: "number" });
  return { product: productsAt(sitecode).find(product => product.barcode === barcode) };
}

/** A page of what is left of a store's products. */
async function answerPage(c: Call, choose: (products: Product[]) => Product[]) {
  const { page, store, hourDelivery } = await readBody(c, {
    page: "number",
    store: "number",
    sitecode: "number",
    platform: "number",
    hourDelivery: "boolean",
  });
  // slice counts negative positions from the end, so page -1 would otherwise show products from
  // the back of the list.
  if (page < 1) throw new BadRequest("page_invalid");
  const products = choose(productsAt(store)).filter(product => !hourDelivery || comesWithinTheHour(product));
  // Cut last, after all filters, so that each page but the final one is full. A page past the end
  // is empty.
  const shown = products.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE);
  return success(c, "success", { products: shown.map(describeIn(languageOf(c))) });
}

function isIn({ category }: Product, id: number): boolean {
  // Accepts ids with and without the added hundred: 121 and 21 both mean shelf 21. 102 becomes 2,
  // which no shelf equals, but it matches shelves 21 to 29 through their first digit.
  const named = id > LISTED ? id - LISTED : id;
  return category === named || Math.floor(category / 10) === named;
}

/**
 * An unknown filter changes nothing. Best sellers are a fixed choice by id: 1101 leaves 1 when
 * divided by 5 and is one, 1102 is not.
 */
function filtered(products: Product[], filter?: string): Product[] {
  if (filter === "promotion") return products.filter(({ priceBefore }) => priceBefore);
  if (filter === "best_seller") return products.filter(({ id }) => id % 5 === 1);
  return products;
}

const searched = (products: Product[], search?: string) =>
  search ? searchProducts(products, search) : products;

/** The products name their categories by the reference id. */
function describeCategory({ id, picture, name, children }: Category, language: Language): object {
  // Calls itself for the children, so departments and shelves get the same shape and both have
  // LISTED added; it ends where a category has no children.
  return {
    id: LISTED + id,
    reference_id: id,
    name: name[language],
    thumbnail: `/pictures/category/${picture}`,
    thumbnail_nalo: `/pictures/category/${picture}`,
    bag: "",
    children: children.map(child => describeCategory(child, language)),
  };
}
