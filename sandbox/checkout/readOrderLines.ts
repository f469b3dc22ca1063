/*
 * Joins the parallel maps of an order's body into one list of lines. Each group of lines has a map
 * of counts and one of prices under the same product ids, and is given its type here. One bad
 * entry refuses the whole order.
 */
import { FLASH_SALE, type Line, OFFER } from "../cart/Cart";
import { BadRequest } from "../core/refuse";
import { findProduct } from "../product/describeProduct";
import { gifts } from "../product/traits";

type Numbers = Record<string, unknown>;

/** The maps of an order's body, each by the ids of the products. */
export interface OrderMaps {
  items: Numbers;
  items_price: Numbers;
  items_gift: Numbers;
  itemsFs_quanlity: Numbers;
  itemsFs_price: Numbers;
  itemsFs_schemeId: Numbers;
  itemsFs_gift: Numbers;
  itemsPwp: Numbers;
  itemsPwp_price: Numbers;
  itemsMp_quanlity: Numbers;
  itemsMp_price: Numbers;
}

const MEMBER_PRICE = 6;

/** A line as the order names it, with the price that the shopper has seen. */
export interface OrderedLine extends Line {
  price: number;
}

/**
 * A product may stand in several groups and then gets a line in each. Empty maps give an empty
 * list, which isn't refused here.
 */
export function readOrderLines(maps: OrderMaps): OrderedLine[] {
  return [
    ...read(maps.items, maps.items_price, 0, maps.items_gift),
    ...read(maps.itemsFs_quanlity, maps.itemsFs_price, FLASH_SALE, maps.itemsFs_gift, maps.itemsFs_schemeId),
    ...read(maps.itemsPwp, maps.itemsPwp_price, OFFER, {}),
    ...read(maps.itemsMp_quanlity, maps.itemsMp_price, MEMBER_PRICE, maps.items_gift),
  ];
}

function read(counts: Numbers, prices: Numbers, type: number, chosen: Numbers, schemes: Numbers = {}) {
  return Object.entries(counts).map(([id, count]): OrderedLine => {
    const product = findProduct(Number(id));
    const price = prices[id];
    // Rules out zero, negative numbers, fractions and numbers sent as text.
    const isCount = typeof count === "number" && Number.isInteger(count) && count > 0;
    if (!product || !isCount || typeof price !== "number") throw new BadRequest("items_invalid");
    // Starts from the gifts that the product offers, so a chosen id which isn't among them is
    // ignored.
    const offered = gifts[product.id]?.gifts.map(gift => gift.product) ?? [];
    const taken = offered.flatMap((gift): [number, number][] =>
      typeof chosen[gift] === "number" ? [[gift, chosen[gift] as number]] : [],
    );
    return { product, count, price, type, schemeId: Number(schemes[id] ?? 0), gifts: new Map(taken) };
  });
}
