/*
 * Keeps each member's favourite products in memory and answers the requests to list, add and
 * remove them. Only barcodes are stored, in a map that belongs to one call of favoriteRoutes; the
 * products are looked up anew in the store named by each request. Adding and removing share one
 * function and differ just in how they rebuild the list.
 */
import { type Context, Hono } from "hono";
import { failure, success } from "../core/envelopes";
import { membersOnly } from "../core/membersOnly";
import { readBody } from "../core/readBody";
import type { SignedRequest } from "../core/SandboxState";
import { languageOf } from "../core/say";
import type { Member } from "../member/Member";
import { describeProduct } from "./describeProduct";
import { productsAt } from "./products";

const PAGE_SIZE = 10;

/** The products that each member marked with the heart, the last one first. */
export function favoriteRoutes() {
  const routes = new Hono<SignedRequest>();
  // Keyed by the member object itself, so an equal copy of a member would have no favourites.
  const barcodes = new Map<Member, string[]>();
  const of = (member: Member) => barcodes.get(member) ?? [];

  routes.post("/api/favorite-product/list-favorite-product", membersOnly, async c => {
    const { siteCode, page } = await readBody(c, { siteCode: "number", page: "number" });
    const sold = productsAt(siteCode);
    // Going through the barcodes, not the store's products, keeps the last marked first. What this
    // store does not sell is left out but stays marked.
    const marked = of(c.var.member).flatMap(
      barcode => sold.find(product => product.barcode === barcode) ?? [],
    );
    // Pages count from 1: page 2 takes the products at 10 to 19.
    const shown = marked.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE);
    return success(c, {
      favoriteProducts: shown.map(product => {
        const { id, barcode, name, promotion_price, ...tile } = describeProduct(product, languageOf(c));
        const { thumbnail, price, member_price, is_existed_member_price, hour_delivery, message_id } = tile;
        return {
          ...{ id, barcode, itemName: name, thumbnail, price, promotionPrice: promotion_price, message_id },
          ...{ member_price, is_existed_member_price, hour_delivery, status: 1 },
        };
      }),
      pagination: { total_pages: Math.max(1, Math.ceil(marked.length / PAGE_SIZE)) },
    });
  });

  const change = async (
    c: Context,
    member: Member,
    make: (others: string[], barcode: string) => string[],
  ) => {
    const { barcode, siteCode } = await readBody(c, { barcode: "text", siteCode: "number" });
    if (!productsAt(siteCode).some(product => product.barcode === barcode))
      return failure(c, "unexpected_error_product");
    // Taking the barcode out first prevents duplicates: adding B to A, B gives B, A. Removing one
    // that was not marked succeeds and changes nothing.
    const others = of(member).filter(other => other !== barcode);
    barcodes.set(member, make(others, barcode));
    return success(c, "success");
  };
  routes.post("/api/favorite-product/add", membersOnly, c =>
    change(c, c.var.member, (others, barcode) => [barcode, ...others]),
  );
  routes.post("/api/favorite-product/remove", membersOnly, c => change(c, c.var.member, others => others));

  return routes;
}
