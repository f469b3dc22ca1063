import type { JsonReader } from "~/core/JsonReader";

/** The type of a time slot while it runs. */
export const RUNNING = 1;
/** And before it has begun. */
export const COMING = 0;

/** One time slot of a flash sale. */
export type FlashSaleScheme = ReturnType<typeof readFlashSaleScheme>;
export const readFlashSaleScheme = (json: JsonReader) => ({
  id: json.int("id"),
  /** The flash sale that it belongs to. */
  flashSaleId: json.int("flashsaleId", 0),
  /** `RUNNING`, `COMING` or another. */
  type: json.int("type"),
  /** The key of what it is called. */
  schemeName: json.text("scheme_name", "e_flash_sale_status_1"),
  /** The key of what a sold-out product says. */
  outOfStockLabel: json.text("out_of_stock_label", "e_flash_sale_product_status_3"),
  icon: json.text("activeIcon", ""),
  /** As "08:00 31/12/2026". */
  dateStart: json.text("dateStart", ""),
  /** When its count-down ends, in milliseconds since 1970. */
  end: Date.now() + json.int("countdow") * 1000,
});

/** The moment at which a time slot begins: "08:00 - 31/12/2026". */
export const startOf = ({ dateStart }: FlashSaleScheme) => dateStart.replace(" ", " - ");

/** Whether a time slot should have begun, which the back end doesn't know yet. */
export const isLate = ({ type, end }: FlashSaleScheme) => type === COMING && Date.now() >= end;

/** Whether a time slot has run out since it was asked for. */
export const hasRunOut = ({ type, end }: FlashSaleScheme) => type === RUNNING && Date.now() >= end;
