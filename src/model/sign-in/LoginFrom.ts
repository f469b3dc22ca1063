/** Where the shop's phone login was started, and leads back to. */
export type LoginFrom =
  | "account"
  | "lumo"
  | "ecommerce"
  | "fastLogin"
  | "voucher"
  | "favoriteProduct"
  | "other"
  | "deleteAccount"
  | "productDetail";
