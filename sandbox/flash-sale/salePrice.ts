import type { Product } from "../product/products";

/** What a product costs while its time slot runs. */
export const salePriceOf = ({ price }: Product) => Math.round((price * 0.8) / 1000) * 1000;
