const places = [
  "account",
  "lumo",
  "ecommerce",
  "fastLogin",
  "voucher",
  "favoriteProduct",
  "other",
  "deleteAccount",
  "productDetail",
] as const;

/** Where the shop's phone login was started, and leads back to. */
export type LoginFrom = (typeof places)[number];

export const isLoginFrom = (value: unknown): value is LoginFrom => places.includes(value as LoginFrom);
