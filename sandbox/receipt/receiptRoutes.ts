/*
 * Shows members the paper receipts of their physical card: as a list with totals, line by line,
 * and summed up by product over the receipts they pick. The three routes read through receiptsOf,
 * so a member reaches just the receipts of that card. The last two share describeLine, which turns
 * product numbers into names and barcodes.
 */
import { Hono } from "hono";
import type { Language } from "../core/Devices";
import { day } from "../core/day";
import { failure, success } from "../core/envelopes";
import { membersOnly } from "../core/membersOnly";
import { readBody } from "../core/readBody";
import type { SignedRequest } from "../core/SandboxState";
import { languageOf } from "../core/say";
import type { Member } from "../member/Member";
import { findProduct } from "../product/describeProduct";
import type { Product } from "../product/products";
import { type ReceiptLine, receipts } from "./receipts";

const MOST_PURCHASED = 10;

export function receiptRoutes() {
  const routes = new Hono<SignedRequest>();

  routes.get("/api/receipt/get-receipt", membersOnly, c => {
    // The totals are worked out here: lines of 179,000, 132,000, 76,000 and 18,900 make an amount
    // of 405,900, and with 21,000 saved the original price is 426,900.
    const receipt_list = receiptsOf(c.var.member).map(({ daysAgo, lines, saved, ...receipt }) => {
      const amount = lines.reduce((sum, { paid }) => sum + paid, 0);
      const quantity = lines.reduce((sum, line) => sum + line.quantity, 0);
      return {
        ...receipt,
        sale_date: saleDate(daysAgo),
        amount,
        original_price: amount + saved,
        quantity,
      };
    });
    return success(c, { receipt_list });
  });

  routes.post("/api/receipt/get-detail-receipt", membersOnly, async c => {
    const { receiptNo } = await readBody(c, { receiptNo: "text", storeCode: "text", saleDate: "text" });
    // The number alone decides; storeCode and saleDate play no part in the search.
    const receipt = receiptsOf(c.var.member).find(({ receipt_no }) => receipt_no === receiptNo);
    if (!receipt) return failure(c, "receipt_not_found");
    return success(c, { list_product: receipt.lines.map(line => describeLine(line, languageOf(c))) });
  });

  routes.post("/api/receipt/get-most-purchase", membersOnly, async c => {
    const { list_receipts } = await readBody(c, { list_receipts: "list" });
    const numbers = new Set(list_receipts.map(code => (code as { receiptNo?: string }).receiptNo));
    // Keyed by product, so that the same goods on several receipts add up: 4 milk for 132,000 and
    // 2 for 66,000 become 6 for 198,000.
    const products = new Map<number, ReceiptLine>();
    for (const { receipt_no, lines } of receiptsOf(c.var.member)) {
      if (!numbers.has(receipt_no)) continue;
      for (const line of lines) {
        const { quantity = 0, paid = 0 } = products.get(line.product) ?? {};
        products.set(line.product, { ...line, quantity: quantity + line.quantity, paid: paid + line.paid });
      }
    }
    // Equal quantities keep the order in which the products were first met.
    const byQuantity = [...products.values()].sort((one, other) => other.quantity - one.quantity);
    const most = byQuantity.slice(0, MOST_PURCHASED);
    return success(c, { list_product: most.map(line => describeLine(line, languageOf(c))) });
  });

  return routes;
}

function describeLine({ product, quantity, paid }: ReceiptLine, language: Language) {
  // Each product on a receipt must exist in the shop: the cast silences the type check, and taking
  // fields from undefined would throw.
  const { name, barcode } = findProduct(product) as Product;
  return { product_name: name[language], barcode, quantity, paid };
}

/**
 * No card, or a card without receipts, gives an empty list.
 */
const receiptsOf = ({ physicalCardId }: Member) => receipts[physicalCardId ?? ""] ?? [];

/** As "05/03/2024". */
const saleDate = (daysAgo: number) => day(-daysAgo).split("-").reverse().join("/");
