import type { Language } from "../core/Devices";
import { describeProduct } from "../product/describeProduct";
import type { Product } from "../product/products";

/** A product while its time slot runs. Members pay what everybody pays then, which is less than their own price. */
export function describeOnSale(product: Product, language: Language) {
  const price = Math.round((product.price * 0.8) / 1000) * 1000;
  return { ...describeProduct(product, language), price, member_price: 0, is_existed_member_price: 0 };
}
