/*
 * Answers both product lists of a voucher with one handler, which takes the store's products,
 * keeps those that isFor finds covered, narrows them by the search text if there is one, and
 * returns one page.
 */
import { type Context, Hono } from "hono";
import { success } from "../core/envelopes";
import { readBody } from "../core/readBody";
import type { SignedRequest } from "../core/SandboxState";
import { languageOf } from "../core/say";
import { describeProduct } from "../product/describeProduct";
import { type Product, productsAt } from "../product/products";
import { searchProducts } from "../product/searchProducts";
import { vouchers } from "./vouchers";

const PAGE_SIZE = 15;

/** The products for which a voucher can be used. Those of a gift voucher can be searched. */
export function voucherProductRoutes() {
  const routes = new Hono<SignedRequest>();

  const answer = async (c: Context<SignedRequest>) => {
    const { pmh_id, sitecode, page, search } = await readBody(c, {
      pmh_id: "number",
      sitecode: "number",
      page: "number",
      platform: "number",
      search: "text?",
    });
    const all = productsAt(sitecode).filter(product => isFor(pmh_id, product));
    const found = search ? searchProducts(all, search) : all;
    // Pages count from 1: page 2 holds products 16 to 30, and a page past the end is empty.
    const shown = found.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE);
    return success(c, "success", { products: shown.map(product => describeProduct(product, languageOf(c))) });
  };

  routes.post("/api/order2/getProductsVoucher", answer);
  routes.post("/api/order2/getProductsPmh", answer);
  return routes;
}

/**
 * Where a voucher has limits, their product ids alone decide. Otherwise its shelf must be the
 * product's category, and without a shelf it covers everything. An unknown voucher covers nothing.
 */
function isFor(voucherId: number, { id, category }: Product): boolean {
  const voucher = vouchers.find(voucher => voucher.id === voucherId);
  if (voucher?.limits) return id in voucher.limits;
  return voucher !== undefined && (!voucher.shelf || voucher.shelf === category);
}
