import { text } from "./AppTranslations";

/** How many there are of something, with its word: English tells one from several. */
export const itemsOf = (count: number) => `${count} ${text(count === 1 ? "one_item" : "items")}`;

export const vouchersOf = (count: number) => `${count} ${text(count === 1 ? "one_voucher" : "vouchers")}`;

/** Products at special prices. */
export const offersOf = (count: number) =>
  `${count} ${text(count === 1 ? "pwp_promotion_product_one" : "pwp_promotion_product")}`;
