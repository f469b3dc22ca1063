import type { Answer } from "~/core/Answer";
import { isObject, JsonError, JsonReader } from "~/core/JsonReader";
import { type ECMProduct, readCartLine } from "../product/ECMProduct";
import { readVoucherLoyalty, type VouchersType } from "../voucher/VoucherLoyalty";
import { voucherLists, vouchersTypes } from "./cartVouchers";
import { readPWPItem } from "./PWPItem";

/** What comes of a cart that was saved or asked for. */
export type ResponseCart = Answer<CartAnswer, CartRefusal>;

/** The cart as the back end has priced it. */
export type CartAnswer = ReturnType<typeof readCartAnswer>;
export const readCartAnswer = (json: JsonReader) => ({
  listProduct: json.wholeList("listProduct", readCartLine, []),
  vouchers: vouchersTypes.flatMap(type =>
    json.list(voucherLists[type].answered, voucher => readVoucherLoyalty(voucher, type), []),
  ),
  /** What the vouchers take off, in dong. */
  voucherDiscountTotal: json.int("totalPriceVoucher", 0),
  pwpItems: json.list("listPwp", readPWPItem, []),
  /** What counts towards their levels, in dong. */
  totalPricePwp: json.int("totalPricePwp", 0),
  /** Whether a level was lost, and with it what was bought at its prices. */
  clearPwp: json.int("clearPwp", 0) === 1,
});

/** What a save has made of the cart. Without its products the answer says nothing of it. */
export function readSavedCart(json: JsonReader): CartAnswer {
  if (json.value("listProduct") === undefined) throw new JsonError("the cart is missing");
  return readCartAnswer(json);
}

/** Reads why the back end doesn't want a cart. Any other failure tells nothing of that: it may have come through. */
export function readCartRefusal(json: JsonReader): CartRefusal | undefined {
  const message = json.value("message");
  const key = Array.isArray(message) ? LOYALTY_VOUCHERS : `${message}`;
  const isAboutCart =
    key === LOYALTY_VOUCHERS || /^(unexpected_error|error_quick_ecommerce)_|error_pwp/.test(key);
  return isAboutCart ? readRefusal(json, key) : undefined;
}

export type CartRefusal = ReturnType<typeof readRefusal>;
const readRefusal = (json: JsonReader, key: string) => {
  const message = json.value("message");
  const isOfSomeLines = key.includes("_pwp") || key.startsWith("error_quick_ecommerce_");
  return {
    /** The key of why not. */
    message: key,
    /** The whole cart, where only some of its lines can't be had any more. */
    seen: isOfSomeLines && json.value("listProduct") !== undefined ? readCartAnswer(json) : undefined,
    /** The back end's cart, where that is what it doesn't want any more. */
    lines: readLines(json.value("cart")),
    /** The level of the offers that holds for it. */
    levelId: json.int("idLevelActive", 0) || undefined,
    /** Those of products that a shopper may buy only so often. */
    limits: key === "unexpected_error_si_le" ? json.wholeList("data", readErrorProduct) : [],
    /** Why each of the programme's vouchers can't be used. */
    reasons: Array.isArray(message) ? json.list("message", readReason).filter(Boolean) : [],
    wrongVouchers: readWrongVouchers(json, key),
    /** The offer that can't be had any more, by its barcode. */
    wrongOffer: key.includes("_pwp") ? json.looseText("data", "") : "",
    wrongGift:
      key.startsWith("unexpected_error_gift_") && isObject(json.value("items"))
        ? readGiftError(json.object("items"))
        : undefined,
    /** What comes within the hour, by barcode, and has run out. */
    soldOut: key.startsWith("error_quick_ecommerce_")
      ? (json.object("data", undefined)?.values("barcode").map(String) ?? [])
      : [],
    voucherNotes: readVoucherNotes(json),
  };
};

/** It comes as a list, or as the text of one. */
function readLines(cart: unknown): ECMProduct[] | undefined {
  const lines = typeof cart === "string" ? JSON.parse(cart) : cart;
  return Array.isArray(lines) ? lines.map(line => readRefusedLine(new JsonReader(line))) : undefined;
}

const readRefusedLine = (json: JsonReader): ECMProduct => ({
  ...readCartLine(json),
  idProduct: json.int("id_product", undefined),
});

/** A gift that can't be had as it was chosen. The back end spells it so. */
export type GiftError = ReturnType<typeof readGiftError>;
const readGiftError = (json: JsonReader) => ({
  id: json.int("id", -1),
  /** How many of it were chosen, and are left. */
  count: json.int("count", 0),
  stock: json.int("stock", 0),
  /** The product that it comes with, and how many of that may be bought. */
  productId: json.int("idParrent", -1),
  productCount: json.int("countParrent", 0),
});

/** What a refused voucher has to do with the products of the cart. */
export type VoucherNotes = ReturnType<typeof readVoucherNotes>;
const readVoucherNotes = (json: JsonReader) => {
  const sums = json.value("data") instanceof Object && !Array.isArray(json.value("data"));
  return {
    /** How many of a product it allows, by barcode. */
    limits: Object.fromEntries(json.list("barcode_limit", readLimit, [])),
    /** The barcodes of what it isn't for. */
    outside: json.list("barcode_external", readBarcode, []) as string[],
    /** The barcodes of what it is for. */
    inside: json.values("barcode_apply").map(String),
    /** What those cost, and must cost at least, in dong; 0 where the back end doesn't tell. */
    totalCheck: sums ? json.object("data").looseInt("totalCheck") : 0,
    minOrderValueValid: sums ? json.object("data").looseInt("minOrderValueValid") : 0,
  };
};

const readBarcode = (json: JsonReader) => json.looseText("barcode", "");
const readLimit = (json: JsonReader): [string, number] => [
  json.looseText("barcode", ""),
  json.int("limit", 0),
];

/** The back end then tells of each of the programme's vouchers what is wrong with it, if anything. */
const LOYALTY_VOUCHERS = "apply_voucher_error";

const readReason = (json: JsonReader) => (json.bool("isValid", true) ? "" : json.text("message", ""));

const ERRORS: Record<string, VouchersType> = {
  errorVoucher: "Voucher",
  errorPmh: "PMH",
  errorVoucherDelivery: "Delivery",
  errorVoucherZuLoyalty: "FunderZuLoyalty",
  errorVoucherLoyalty: "Loyalty",
};

/** The types of voucher that the cart can't have. */
function readWrongVouchers(json: JsonReader, key: string): VouchersType[] {
  if (key === LOYALTY_VOUCHERS) return ["FunderZuLoyalty", "Loyalty"];
  if (key === "unexpected_error_voucher_list") {
    const data = json.object("data");
    return Object.keys(ERRORS).flatMap(name => (data.values(name).length > 0 ? ERRORS[name] : []));
  }
  if (key.startsWith("unexpected_error_pmh_")) return ["PMH"];
  if (!key.startsWith("unexpected_error_voucher_")) return [];
  const data = json.value("data");
  const isForDelivery =
    typeof data === "object" && data !== null && "delivery" in data && data.delivery === 1;
  return [isForDelivery ? "Delivery" : "Voucher"];
}

/** A product of which the shopper wants more than may be bought within a time. */
export type ErrorProduct = ReturnType<typeof readErrorProduct>;
const readErrorProduct = (json: JsonReader) => ({
  name: json.text("name", ""),
  barcode: json.looseText("barcode", ""),
  /** How many may still be bought. */
  allowed: Math.max(json.int("limit", 0) - json.int("quantity_order", 0), 0),
  /** The length of that time. */
  days: json.int("day", 0),
});

/** What the shopper has put together: the products, and the vouchers that make them cheaper. */
export interface Cart {
  lines: ECMProduct[];
  vouchers: CartAnswer["vouchers"];
}
