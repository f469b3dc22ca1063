/*
 * Answers the price checker's calls about a barcode. The detail and price routes share one lookup
 * and one answer, the promotion route uses the lookup alone, and the feedback route only checks
 * its form. Failures go out through failure, while a malformed feedback form throws.
 */
import { type Context, Hono } from "hono";
import type { Device } from "../core/Devices";
import { failure, success } from "../core/envelopes";
import { readBody } from "../core/readBody";
import { BadRequest } from "../core/refuse";
import type { SignedRequest } from "../core/SandboxState";
import { say } from "../core/say";
import { products } from "../product/products";
import { priceless } from "../product/traits";

/** How many prices may be checked with one phone. */
const MOST_CHECKS = 30;
/** The chain's own codes begin so. Others are of products that it doesn't sell. */
const OWN_CODES = "8936";

type Call = Context<SignedRequest>;

/** What the tills know of a barcode. */
export function priceCheckRoutes() {
  const routes = new Hono<SignedRequest>();
  // Counts by device object, not by an id, and lives as long as these routes; calling
  // priceCheckRoutes again starts new counts.
  const checks = new Map<Device, number>();

  routes.post("/api/product/get-status-checkprice", c => success(c, { on: 1, vip: 1, listCompetitor: [] }));

  routes.post("/api/product/get-product-detail", async c => {
    const { device } = c.var.session;
    const count = (checks.get(device) ?? 0) + 1;
    checks.set(device, count);
    // The count is raised before this test, so check 30 is still answered and 31 is refused.
    // Barcodes that aren't found count too.
    if (count > MOST_CHECKS) return failure(c, "get data limit count");
    return answer(c, "detail");
  });

  routes.post("/api/product/get-product-price", c => answer(c, "price"));

  routes.post("/api/product/get-product-promotion-price", async c => {
    const { product } = await findProduct(c);
    // An earlier price marks a promotion. Without one, or without a product, the answer is "0".
    const isCheaper = product?.priceBefore !== undefined;
    return success(c, { price: isCheaper ? `${product.price}` : "0" });
  });

  routes.post("/api/product/feedback-not-sell", async c => {
    const { barcode, photo } = await c.req.parseBody();
    if (typeof barcode !== "string" || !(photo instanceof File) || photo.type !== "image/jpeg")
      throw new BadRequest("feedback_invalid");
    return success(c, "success");
  });

  return routes;
}

async function findProduct(c: Call) {
  const { barCode } = await readBody(c, { storeId: "number", barCode: "text", inStoreId: "text" });
  return { barCode, product: products.find(({ barcode }) => barcode === barCode) };
}

async function answer(c: Call, asked: "detail" | "price") {
  const { barCode, product } = await findProduct(c);
  // An unknown code starting with 8936 gives "product not found", any other "barcode not found".
  if (!product) return failure(c, barCode.startsWith(OWN_CODES) ? "product not found" : "barcode not found");
  const { id, name, picture, price, priceBefore } = product;
  // The regular price is shown, not the reduced one: with 50000 before and 39000 now this is
  // "50000", and the promotion route says "39000". For priceless products only the detail answer
  // leaves it empty.
  const known = priceless.includes(id) ? "" : `${priceBefore ?? price}`;
  return success(c, {
    title: say(c, name),
    description: "",
    thumbnails: `/pictures/product/${picture}`,
    price: asked === "price" ? `${priceBefore ?? price}` : known,
    barcode: barCode,
  });
}
