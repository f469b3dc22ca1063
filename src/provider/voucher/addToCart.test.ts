/*
 * Adds vouchers to a saved cart and compares what it holds before and after. The vouchers come
 * from what the store offers at checkout, and the sandbox judges each choice, so the rules of
 * exclusion and the refusals of the back end are tested together. Whatever is refused or silently
 * dropped has to leave the earlier vouchers where they were.
 */
import { beforeEach, expect, onTestFinished, test } from "vitest";
import { events } from "~/core/events";
import { JsonReader } from "~/core/JsonReader";
import { provide, read } from "~/core/read";
import { readVoucherLoyalty, type VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { LoyaltyVoucherRepository } from "~/repository/voucher/LoyaltyVoucherRepository";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { ECMProvider } from "../cart/ECMProvider";
import { addToCart } from "./addToCart";

let offered: VoucherLoyalty[];
/**
 * Some vouchers are known by a token, others by their code; an empty token falls back to the code
 * too.
 */
const nameOf = ({ code, tokenInfo }: VoucherLoyalty) => tokenInfo?.token || code;
/**
 * Sorted, since the order in the cart doesn't matter here.
 */
const inCart = () => read(ECMProvider).vouchers.map(nameOf).sort();

function voucherOf(name: string): VoucherLoyalty {
  const voucher = offered.find(voucher => nameOf(voucher) === name);
  // What the store doesn't offer the back end doesn't know either.
  return voucher ?? readVoucherLoyalty(new JsonReader({ code: name }), "PMH");
}

// Vouchers are chosen for a cart that the back end already knows, so four pieces of the first
// product are saved before each test.
beforeEach(async () => {
  await startApp({ member: "0912345678" });
  const answer = await LoyaltyVoucherRepository.couponCheckout();
  offered = "data" in answer ? Object.values(answer.data).flat() : [];
  const [apples] = (await ECMCategoryRepository.fetchProductList({}, 1))?.products ?? [];
  read(ECMProvider).addNewProduct(apples, 4);
  await read(ECMProvider).saveTemporaryCart();
});

const [DELIVERY, BRAND, OF_CHAIN, OF_PARTNER] = ["GIAO15", "COLANH20", "ZU-7F3K-20", "SN-91QD-30"];

const IN_ALL = [DELIVERY, BRAND, OF_CHAIN];

// A row with a refusal names no `after`, which then defaults to `before`: the cart must stay as it
// was. CHAO50 drives out two of three, so only the delivery voucher remains beside it.
test.each([
  { what: "fits", before: [DELIVERY, BRAND], added: OF_CHAIN, after: IN_ALL },
  { what: "excludes one", before: [DELIVERY, BRAND], added: "BEPMAY12", after: [DELIVERY, "BEPMAY12"] },
  { what: "excludes two", before: IN_ALL, added: "CHAO50", after: [DELIVERY, "CHAO50"] },
  { what: "is gone", before: IN_ALL, added: "GONE", refusal: "unexpected_error_pmh_id" },
  { what: "needs more", before: IN_ALL, added: "QUATANG100", refusal: "unexpected_error_pmh_total_price" },
  { what: "is refused beside its like", before: IN_ALL, added: OF_PARTNER, refusal: "chưa đủ giá trị" },
])("a voucher that $what", async ({ before, added, after = before, refusal }) => {
  await read(ECMProvider).chooseVouchers(before.map(voucherOf));
  expect(inCart()).toEqual(before.toSorted());
  // A new run doesn't know yet what the cart holds.
  provide(ECMProvider, new ECMProvider());
  const told: string[] = [];
  onTestFinished(events.cartRefused.listen(({ message }) => told.push(message)));
  // The fresh provider has to fetch the cart first. Otherwise the new voucher would be sent
  // without the earlier ones, and these would be lost.
  await addToCart(voucherOf(added));
  expect(inCart()).toEqual(after.toSorted());
  // A refusal is told exactly once, and a success tells nothing.
  expect(told).toEqual(refusal ? [expect.stringContaining(refusal)] : []);
});

test("a voucher that the back end leaves out without a word takes nobody's place", async () => {
  const before = [DELIVERY, BRAND];
  await read(ECMProvider).chooseVouchers(before.map(voucherOf));
  // Kept from before the answer below, to compare the totals at the end.
  const { cartResponse } = read(ECMProvider);
  // The answer reports success but names the delivery voucher alone. CHAO50 would have pushed out
  // COLANH20, so taking this answer as it is would cost the member a voucher and give none.
  const body = { status: "success", listProduct: [], listVoucherDelivery: [{ code: DELIVERY }] };
  await sandbox.fail({ path: "/api/loyalty/cart/save", status: 200, body });
  await addToCart(voucherOf("CHAO50"));
  expect(inCart()).toEqual(before.toSorted());
  expect(read(ECMProvider).cartResponse.voucherDiscountTotal).toBe(cartResponse.voucherDiscountTotal);
});

test("the lines tell what a refused voucher has against them, though others are still there", async () => {
  await read(ECMProvider).chooseVouchers([voucherOf(DELIVERY)]);
  await addToCart(voucherOf("TRAICAY20"));
  expect(inCart()).toEqual([DELIVERY]);
  const [{ barcode }] = read(ECMProvider).cartProducts;
  // The cart has four pieces on this line, and the note gives 3 as the limit for its barcode.
  expect(read(ECMProvider).voucherNotes?.limits).toEqual({ [barcode]: 3 });
  // A choice that succeeds clears the notes of the refused one.
  await addToCart(voucherOf(BRAND));
  expect(read(ECMProvider).voucherNotes).toBeUndefined();
});
