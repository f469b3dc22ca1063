/*
 * Lets a member trade the code of a paper receipt for a voucher and look back on the receipts
 * scanned so far. A scan passes a row of checks, from whether the receipt exists to whether it was
 * used before, and then both the history and the member's wallet change. The history lives in
 * memory beside the routes.
 */
import { Hono } from "hono";
import { membersOnly } from "../core/membersOnly";
import { readBody } from "../core/readBody";
import type { SandboxState, SignedRequest } from "../core/SandboxState";
import { say } from "../core/say";
import type { Member } from "../member/Member";
import { receipts } from "./receipts";

const PAGE_SIZE = 10;
const LEAST = 100_000;
/** The stores of the other brand take no part. */
const STORES = /^1/;
/** A purchase voucher for 100,000đ. */
const VOUCHER = 10;

const CODE = {
  lretailstoreID: "text",
  lworkstationmbr: "text",
  ltanmbr: "text",
  szdate: "text",
  sztime: "text",
  store_site_code: "number",
} as const;

/** The promotion for paper receipts whose code a member scans. Its answers are no envelopes. */
export function scanReceiptRoutes({ wallets }: SandboxState) {
  const routes = new Hono<SignedRequest>();
  // Newest first for each member. It serves both as the history and as the record of used
  // receipts.
  const scanned = new Map<Member, Record<string, unknown>[]>();

  routes.get("/api/qrcode/billcheck", c => c.json({ status: 1 }));

  routes.post("/api/qrcode/bill", membersOnly, async c => {
    const { ltanmbr, szdate, sztime } = await readBody(c, CODE);
    const refuse = (message: string, data?: object) => c.json({ status: "error", message, data });
    // Searches the receipts of all cards, so the member who scans need not own the card shown at
    // the till.
    const receipt = Object.values(receipts)
      .flat()
      .find(({ receipt_no }) => receipt_no === ltanmbr);
    if (!receipt) return refuse("unexpected_error_no_order");
    const { store_code, store_name: storeName } = receipt;
    if (!STORES.test(store_code)) return refuse("unexpected_error_no_store", { storeName });
    const price = receipt.lines.reduce((sum, { paid }) => sum + paid, 0);
    if (price < LEAST) return refuse("unexpected_error_min_price_bill");
    // Looks through the scans of all members, so a receipt counts once for everybody. No await
    // stands between this check and the entry below, which keeps two requests at the same time
    // from both passing.
    if ([...scanned.values()].flat().some(({ billId }) => billId === ltanmbr)) {
      return refuse("unexpected_error_bill_exits");
    }
    // Date and time are taken from the request, the rest from the receipt found. The ticket ends
    // in the last six digits of the number: 110100384512 gives Z384512.
    const bill = {
      billId: ltanmbr,
      bill_createdAt: `${szdate}T${sztime}`,
      store: storeName,
      price,
      ticket: `Z${ltanmbr.slice(-6)}`,
      campaign: say(c, { vi: "Quét hóa đơn, nhận ưu đãi", en: "Scan a receipt, get a voucher" }),
    };
    scanned.set(c.var.member, [bill, ...(scanned.get(c.var.member) ?? [])]);
    wallets.of(c.var.member).saved.add(VOUCHER);
    const voucher = {
      idVoucher: VOUCHER,
      thumbnail: "/pictures/voucher/100000d",
      description: say(c, {
        vi: "<p>Quý khách nhận được <b>phiếu mua hàng 100,000đ</b>.</p>",
        en: "<p>You have received <b>a shopping voucher of 100,000đ</b>.</p>",
      }),
    };
    return c.json({ status: "success", message: "", data: { ...bill, ...voucher } });
  });

  routes.post("/api/qrcode/billhistory", membersOnly, async c => {
    const { page } = await readBody(c, { page: "number" });
    const found = scanned.get(c.var.member) ?? [];
    // With no scans there are 0 pages and an empty list.
    const pagination = { current_page: page, total_pages: Math.ceil(found.length / PAGE_SIZE) };
    const list = found.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE);
    return c.json({ status: "success", list, pagination });
  });

  return routes;
}
