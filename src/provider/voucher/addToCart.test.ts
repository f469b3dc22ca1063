import { beforeEach, expect, test } from "vitest";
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
const nameOf = ({ code, tokenInfo }: VoucherLoyalty) => tokenInfo?.token || code;
const inCart = () => read(ECMProvider).vouchers.map(nameOf).sort();

function voucherOf(name: string): VoucherLoyalty {
  const voucher = offered.find(voucher => nameOf(voucher) === name);
  // What the store doesn't offer the back end doesn't know either.
  return voucher ?? readVoucherLoyalty(new JsonReader({ code: name }), "PMH");
}

beforeEach(async () => {
  await startApp({ member: "0912345678" });
  const answer = await LoyaltyVoucherRepository.couponCheckout();
  offered = "data" in answer ? Object.values(answer.data).flat() : [];
  const [apples] = (await ECMCategoryRepository.fetchProductList({}, 1))?.products ?? [];
  read(ECMProvider).addNewProduct(apples, 4);
  await read(ECMProvider).saveTemporaryCart();
});

const [DELIVERY, BRAND, OF_CHAIN, OF_PARTNER] = ["GIAO15", "COLANH20", "ZU-7F3K-20", "SN-91QD-30"];

test.each([
  { what: "fits", before: [DELIVERY, BRAND], added: OF_CHAIN, after: [DELIVERY, BRAND, OF_CHAIN] },
  { what: "excludes one", before: [DELIVERY, BRAND], added: "BEPMAY12", after: [DELIVERY, "BEPMAY12"] },
  { what: "excludes two", before: [DELIVERY, BRAND, OF_CHAIN], added: "CHAO50", after: [DELIVERY, "CHAO50"] },
  {
    what: "is refused",
    before: [DELIVERY, BRAND, OF_CHAIN],
    added: "GONE",
    after: [DELIVERY, BRAND, OF_CHAIN],
  },
  { what: "needs a dearer cart", before: [DELIVERY, BRAND], added: "QUATANG100", after: [DELIVERY, BRAND] },
  {
    what: "is refused beside its like",
    before: [DELIVERY, OF_CHAIN],
    added: OF_PARTNER,
    after: [DELIVERY, OF_CHAIN],
  },
])("a voucher that $what", async ({ before, added, after }) => {
  await read(ECMProvider).chooseVouchers(before.map(voucherOf));
  expect(inCart()).toEqual(before.toSorted());
  // A new run doesn't know yet what the cart holds.
  provide(ECMProvider, new ECMProvider());
  await addToCart(voucherOf(added));
  expect(inCart()).toEqual(after.toSorted());
});

test("a voucher that the back end leaves out without a word takes nobody's place", async () => {
  const before = [DELIVERY, BRAND];
  await read(ECMProvider).chooseVouchers(before.map(voucherOf));
  const { cartResponse } = read(ECMProvider);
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
  expect(read(ECMProvider).voucherNotes?.limits).toEqual({ [barcode]: 3 });
  await addToCart(voucherOf(BRAND));
  expect(read(ECMProvider).voucherNotes).toBeUndefined();
});
