/*
 * Checks which vouchers go together, starting from a cart that holds one delivery voucher. The
 * provider reads the cart's vouchers until the first `selectCoupon`, and from then on its own
 * list, until `takeFromCart` drops that. The last test goes through loading too, with a cart that
 * gets its vouchers late.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { JsonReader } from "~/core/JsonReader";
import { provide } from "~/core/read";
import { readVoucherLoyalty, type VoucherLoyalty, type VouchersType } from "~/model/voucher/VoucherLoyalty";
import { startApp } from "~/testing/startApp";
import { ECMProvider } from "../cart/ECMProvider";
import { VoucherSelectableProvider } from "./VoucherSelectableProvider";

const types: VouchersType[] = ["Delivery", "Voucher", "PMH", "FunderZuLoyalty", "Loyalty"];
const voucherOf = (type: VouchersType, id = 1) =>
  readVoucherLoyalty(new JsonReader({ id, campaignId: id }), type);

let provider: VoucherSelectableProvider;

beforeEach(() => {
  provide(ECMProvider, { vouchers: [voucherOf("Delivery")] } as unknown as ECMProvider);
  provider = new VoucherSelectableProvider();
});

test.each<[chosen: VouchersType[], free: VouchersType[]]>([
  [[], ["Delivery", "Voucher", "PMH", "FunderZuLoyalty", "Loyalty"]],
  [["Delivery"], ["Voucher", "PMH", "FunderZuLoyalty", "Loyalty"]],
  [["Voucher"], ["Delivery", "FunderZuLoyalty", "Loyalty"]],
  [["PMH"], ["Delivery", "Loyalty"]],
  [["FunderZuLoyalty"], ["Delivery", "Voucher", "Loyalty"]],
  [
    ["Voucher", "FunderZuLoyalty"],
    ["Delivery", "Loyalty"],
  ],
])("with %s there is room for %s", (chosen, free) => {
  // Leaving out the cart's voucher makes the choice an empty list, which counts as a choice, so
  // the provider doesn't fall back on the cart and each row starts from nothing.
  provider.selectCoupon(voucherOf("Delivery"), false);
  for (const type of chosen) provider.selectCoupon(voucherOf(type), true);
  // The candidates have id 2 and the chosen ones id 1. With the same id they would count as
  // chosen, and `isSelectable` would be true without looking at exclusions.
  expect(types.filter(type => provider.isSelectable(voucherOf(type, 2)))).toEqual(free);
  for (const type of chosen) expect(provider.isSelectable(voucherOf(type))).toBe(true);
});

test("the choice begins with the cart's vouchers, also with one that isn't offered any more", () => {
  expect(provider.isSelected(voucherOf("Delivery"))).toBe(true);
  // Nothing has been loaded, so this one can only come from the cart.
  expect(provider.listOf("delivery")).toHaveLength(1);
  provider.selectCoupon(voucherOf("Loyalty"), true);
  expect(provider.selected).toHaveLength(2);
  provider.takeFromCart();
  expect(provider.selected).toHaveLength(1);
});

test("a voucher that came by its code takes the place of what doesn't go with it only", () => {
  // Without a choice of its own the provider would ignore `addFromCart` and go on showing the
  // cart.
  provider.selectCoupon(voucherOf("PMH"), true);
  provider.addFromCart(voucherOf("Voucher", 2));
  expect(provider.selected.map(({ vouchersType }) => vouchersType)).toEqual(["Delivery", "Voucher"]);
});

test("there is nothing to choose from before the cart's own vouchers are known", async () => {
  await startApp({ member: "0912345678" });
  // The cart has no `viewStatus`, so `seeCart` takes it for not yet known and asks for it.
  const cart = { vouchers: [] as VoucherLoyalty[], viewCartOnlineBaseStore: vi.fn() };
  cart.viewCartOnlineBaseStore.mockImplementation(async () => {
    // The offers alone mustn't end the loading: both requests are awaited together.
    expect(provider.vouchers.status).toBe("loading");
    cart.vouchers = [voucherOf("Delivery")];
  });
  provide(ECMProvider, cart as unknown as ECMProvider);
  await provider.fetchSelectableVoucherList();
  expect(provider.vouchers.status).toBe("success");
  expect(cart.viewCartOnlineBaseStore).toHaveBeenCalledOnce();
  expect(provider.selected).toHaveLength(1);
});
