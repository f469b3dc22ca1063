import { beforeEach, expect, test, vi } from "vitest";
import { JsonReader } from "~/core/JsonReader";
import { provide } from "~/core/read";
import type { AccountFullInfo } from "~/model/account/AccountFullInfo";
import { readUserInfo, type UserInfo } from "~/model/account/UserInfo";
import type { ECMProduct } from "~/model/product/ECMProduct";
import type { LoginFrom } from "~/model/sign-in/LoginFrom";
import { stored } from "~/platform/__mocks__/preferences";
import { AccountRepository } from "~/repository/account/AccountRepository";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { navigator } from "~/ui/navigator/Navigator";
import { FavoriteProvider } from "../product/FavoriteProvider";
import { VoucherUserProvider } from "../voucher/VoucherUserProvider";
import { finishShopLogin } from "./finishShopLogin";

/**
 * No product by default, so a login from "productDetail" falls through to the card or the connect
 * page.
 */
const fetchProductDetail = vi.spyOn(ECMRepository, "fetchProductDetail").mockResolvedValue(undefined);
/**
 * The word is a mark: it shows up again as the value that the closed page hands back.
 */
const favoriteProducts = { refresh: async () => "favourites" };
const information = vi.spyOn(AccountRepository, "getFullInformation");

/** What the last page was opened with. */
const argument = () => navigator.stack.at(-1)?.argument;

const customers = { withCard: customer({ physical_card: "88" }), withoutCard: customer({}) };
function customer(json: object): UserInfo {
  return readUserInfo(new JsonReader({ finished_mobile_login_flow: 1, ...json }));
}

/**
 * Kept without waiting, since the push settles only when its page is closed. The tests of the
 * lists read the value from here.
 */
let closedWith: Promise<unknown>;

/** The pages after a login that was started on "/welcome". */
async function pagesAfter(from: LoginFrom, who: UserInfo): Promise<string> {
  // Clears what an earlier call left, as one test calls this several times.
  void navigator.replaceAll("/home");
  void navigator.push("/welcome");
  closedWith = navigator.push("/verified-phone", { from });
  // The first call only picks the way, the second takes it. What the way returns isn't awaited, so
  // the stack must have changed by the time it returns.
  (await finishShopLogin(who, from))();
  return navigator.stack.map(({ name }) => name).join(" ");
}

/**
 * The card page leaves no "/welcome" beneath it, whereas the others below take the place of
 * "/verified-phone" alone.
 */
const CARD = "/home /lumo";
const CONNECT = "/home /welcome /account-connect";
const BACK = "/home /welcome";
const CHECKOUT = "/home /welcome /ecm-one-page-checkout-view";

beforeEach(() => {
  provide(FavoriteProvider, { favoriteProducts } as unknown as FavoriteProvider);
  provide(VoucherUserProvider, { refreshVoucher: async () => "vouchers" } as unknown as VoucherUserProvider);
  // No information counts as complete: just an explicit `isFullInfo: false` makes data missing.
  // This also undoes what the table's test sets halfway through.
  information.mockResolvedValue(undefined);
});

test.each<[LoginFrom, string, string]>([
  ["account", CARD, CONNECT],
  ["lumo", CARD, CONNECT],
  ["deleteAccount", CARD, CONNECT],
  ["productDetail", CARD, CONNECT],
  ["fastLogin", CARD, "/home"],
  ["ecommerce", CHECKOUT, CHECKOUT],
  ["voucher", BACK, BACK],
  ["favoriteProduct", BACK, BACK],
  ["other", BACK, BACK],
])("a login from %s leads on, and to the card when data is missing", async (from, withCard, withoutCard) => {
  expect(await pagesAfter(from, customers.withCard)).toBe(withCard);
  expect(await pagesAfter(from, customers.withoutCard)).toBe(withoutCard);
  if (withoutCard === CONNECT) expect(argument()).toMatchObject({ loginInfo: { cardChoice: 2 } });

  // With data missing, neither a way back nor "fastLogin" applies, so the card alone decides for
  // every row.
  information.mockResolvedValue({ isFullInfo: false } as AccountFullInfo);
  expect(await pagesAfter(from, customers.withCard)).toBe(CARD);
  expect(await pagesAfter(from, customers.withoutCard)).toBe(CONNECT);
  // The choice is 1 here and 2 above, where the data was complete.
  expect(argument()).toEqual({ loginInfo: { user: customers.withoutCard, cardChoice: 1, from } });
});

test("who came to link a card can do so with a digital one", async () => {
  // A virtual card counts as a card number, but "lumo" asks for a physical one as well, so it goes
  // on to connect.
  const digital = customer({ virtual_card: "99" });
  expect(await pagesAfter("lumo", digital)).toBe(CONNECT);
  expect(await pagesAfter("account", digital)).toBe(CARD);
});

test("who comes back to a list gets on once it is up to date", async () => {
  await pagesAfter("voucher", customers.withCard);
  expect(await closedWith).toBe("vouchers");
  await pagesAfter("favoriteProduct", customers.withCard);
  expect(await closedWith).toBe("favourites");
});

test("the product that the shopper was looking at opens again, if it can be had", async () => {
  stored.set("zuvemo_back_product_detail", "8936000010015");
  const product = { barcode: "8936000010015" } as ECMProduct;
  // Holds for one fetch. The second login below finds the same barcode stored but gets no product,
  // and ends at the card.
  fetchProductDetail.mockResolvedValueOnce(product);
  expect(await pagesAfter("productDetail", customers.withCard)).toBe("/home /welcome /ecm-product-detail");
  expect(fetchProductDetail).toHaveBeenCalledExactlyOnceWith(product.barcode);
  expect(argument()).toEqual({ product });
  expect(await pagesAfter("productDetail", customers.withCard)).toBe(CARD);
});
