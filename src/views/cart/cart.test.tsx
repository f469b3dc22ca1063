/*
 * Drives the cart page in a browser against the sandbox back end and checks three things: what the
 * page shows, what the cart store holds and what the save requests carry. Before each test the app
 * starts with the same member, and openCart then fills the cart, saves it once and forgets that
 * request. Counts of saves in a test therefore begin at zero when the page opens. The product list
 * is shared between openCart and the tests, and openCart fetches it anew each time.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { JsonReader } from "~/core/JsonReader";
import { read } from "~/core/read";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { readVoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { ListStore } from "~/provider/store/ListStore";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { swipe } from "~/testing/swipe";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";
import { describeVoucher, vouchers } from "../../../sandbox/voucher/vouchers";
import { tellRefusals } from "./tellRefusals";
// The first test would load it, which takes its time on a busy machine.
import "./CartViewLoyalty";

tellRefusals();
// What a message offers can be tapped, however busy the machine is.
const { showFlushbar } = AppSnackBar;
// The real function is taken off the object before the spy replaces it, since a call through
// AppSnackBar in here would run into the mock again without end. The duration comes after the
// spread so that it wins over one the caller gives, such as the 4000 in changeCart.ts.
vi.spyOn(AppSnackBar, "showFlushbar").mockImplementation((message, options) =>
  showFlushbar(message, { ...options, duration: 60_000 }),
);

const THU_HA = "0912345678";
const lineOf = (name: string) => page.getByRole("article").filter({ hasText: name });
/**
 * Reads the lines in the order of the page, by the label of the button that opens the product.
 * That button has to stay the first child of its article, or the line drops out of this list.
 */
const names = () => [...document.querySelectorAll("article > button[aria-label]:first-child")].map(nameOf);
const nameOf = (element: Element) => element.getAttribute("aria-label")?.split(" ")[0];
const saves = async () =>
  (await sandbox.requests("/api/loyalty/cart/save")).map(({ body }) => body as Record<string, unknown[]>);

let products: ECMProduct[];

/** Opens the cart with so many of the shop's first products. */
async function openCart(...counts: number[]): Promise<void> {
  products = (await ECMCategoryRepository.fetchProductList({}, 1))?.products ?? [];
  // The counts go to the products by position: openCart(2, 1, 3) puts in two of the first, one of
  // the second and three of the third. They are all set before the one save that follows.
  counts.forEach((count, i) => void read(ECMProvider).addNewProduct(products[i], count));
  await read(ECMProvider).saveTemporaryCart();
  // Without this the save above would count in every test that expects a certain number of them.
  await sandbox.forgetRequests();
  await openPage("/cart");
}

beforeEach(() => startApp({ member: THU_HA }));

test("a line that was taken out comes back to its place", async () => {
  await openCart(2, 1, 3);
  await lineOf("Cam").getByRole("button", { name: "Xóa" }).click();
  await expect.element(lineOf("Cam")).not.toBeInTheDocument();
  await page.getByRole("button", { name: "Hoàn tác" }).click();
  await expect.element(lineOf("Cam")).toBeVisible();
  // The page shows the latest line first, so the order is the reverse of that in which openCart
  // added them. Cam has to come back between the other two, not on top as a newly added line
  // would.
  expect(names().slice(0, 3)).toEqual(["Chuối", "Cam", "Táo"]);
  // One save for taking the line out and one for putting it back.
  await expect.poll(saves).toHaveLength(2);
  await expect.element(page.getByRole("button", { name: "Thanh toán" })).toBeEnabled();
});

test("a double tap takes out one line, and each that is out can come back", async () => {
  await openCart(1, 1, 3);
  // This is the order of the store, oldest first, and so the reverse of what the page shows.
  const linesOf = () => read(ECMProvider).cartProducts.map(({ name }) => name.split(" ")[0]);
  await lineOf("Chuối").getByRole("button", { name: "Xóa" }).dblClick();
  await expect.poll(saves).toHaveLength(1);
  expect(linesOf()).toEqual(["Táo", "Cam"]);

  // There is only one of Cam, so a single step down already takes the line out. The second tap
  // must neither send another save nor touch Táo, which is left.
  await lineOf("Cam").getByRole("button", { name: "Bớt" }).dblClick();
  await expect.poll(saves).toHaveLength(2);
  expect(linesOf()).toEqual(["Táo"]);

  const undo = page.getByRole("button", { name: "Hoàn tác" });
  await expect.poll(() => undo.elements()).toHaveLength(2);
  for (const name of ["Chuối", "Cam"])
    await expect.element(page.getByText(new RegExp(`^Đã xóa ${name} .* khỏi giỏ hàng`))).toBeVisible();
  // Two buttons match here, so one has to be picked. The next click uses the bare locator, as only
  // one message is left by then.
  await undo.first().click();
  await undo.click();
  await expect.poll(() => linesOf().sort()).toEqual(["Cam", "Chuối", "Táo"]);
  await read(ECMProvider).settled();
});

test("what was swept out of one store's cart can't be put into another one's", async () => {
  await openCart(1, 1);
  await expect.element(lineOf("Cam")).toBeVisible();
  // Moves the line far enough to the left to pass half its width, which is where ECMProductCart
  // takes it out.
  await swipe(lineOf("Cam").element(), -380);
  const undo = page.getByRole("button", { name: "Hoàn tác" });
  await expect.element(undo).toBeVisible();
  await read(ListStore).saveStoreID(20);
  await expect.element(undo).not.toBeInTheDocument();
});

test("where the price falls with the quantity, a line only shows what all of it costs", async () => {
  await openCart(1, 3);
  // For such a line linePrices gives nothing but the total, so three of Cam read 117,900đ and the
  // other amount must not appear anywhere in the line.
  await expect.element(lineOf("Cam").getByText("117,900đ")).toBeVisible();
  expect(lineOf("Cam").getByText("40,500đ").elements()).toEqual([]);
});

test("a cart that the back end can't show keeps its lines, and can be looked at again", async () => {
  await openCart(1, 1);
  await sandbox.fail({ path: "/api/loyalty/cart/view", status: 500, body: { message: "busy" }, times: 0 });
  void read(ECMProvider).viewCartOnlineBaseStore();
  const again = page.getByRole("button", { name: /Chạm để thử lại/ });
  await expect.element(again).toBeVisible();
  // CartLines puts the way to try again above the lines as long as the cart has some, and in their
  // place only when it is empty.
  await expect.element(lineOf("Cam")).toBeVisible();
  await sandbox.heal();
  await again.click();
  await expect.element(again).not.toBeInTheDocument();
  await expect.element(lineOf("Cam")).toBeVisible();
});

test("a voucher lowers the total until the cart is too small for it", async () => {
  await openCart(3);
  const voucher = vouchers.find(({ code }) => code === "CHAO50");
  if (!voucher) throw new Error("The voucher is gone");
  const chosen = readVoucherLoyalty(new JsonReader(describeVoucher(voucher, "vi", true)));
  await read(ECMProvider).chooseVouchers([chosen]);
  await expect.element(page.getByText("-50,000đ")).toBeVisible();
  // Three of Táo at 69,000đ make 207,000đ, less 50,000đ for the voucher. With two of them below,
  // the total is the plain 138,000đ.
  await expect.element(page.getByText("157,000đ")).toBeVisible();

  await lineOf("Táo").getByRole("button", { name: "Bớt" }).click();
  await expect.element(page.getByText(/không còn đủ điều kiện áp dụng/)).toBeVisible();
  await expect.element(page.getByText("138,000đ")).toBeVisible();
  // The save after the step down must already go without the voucher, and there must be no further
  // one.
  expect((await saves()).map(({ listPmh }) => listPmh)).toEqual([["CHAO50"], []]);
});

test("who can't use a voucher goes on without it, or stays in the cart", async () => {
  await openCart(1);
  // An entry without a name appears as its kind, so a sheet or dialog that stays open would make
  // the comparison fail.
  const pages = () => navigator.stack.map(({ name, kind }) => name ?? kind);
  // The order matters: the first answer leaves the shopper in the cart, where the second round
  // starts, while the second answer leaves it.
  for (const [answer, expected] of [
    ["Kiểm tra lại", ["/cart"]],
    [/Tiếp tục thanh toán/, ["/cart", "/ecm-one-page-checkout-view"]],
  ] as const) {
    await sandbox.fail({
      path: "/api/loyalty/cart/save",
      status: 500,
      body: { message: "unexpected_error_pmh_id" },
    });
    read(ECMProvider).addNewProduct(products[0], read(ECMProvider).getCartItems() + 1);
    void read(ECMProvider).saveTemporaryCart();
    await page.getByRole("button", { name: answer }).click();
    await expect.poll(pages).toEqual(expected);
  }
});

test("who buys enough can have an offer, and loses it with the level", async () => {
  await openCart(3);
  const offer = page.getByRole("listitem").filter({ hasText: "Đường" });
  await offer.getByRole("button", { name: "Thêm vào giỏ" }).click();
  await page
    .getByRole("dialog")
    .getByRole("button", { name: /Thêm vào giỏ hàng/ })
    .click();
  // The heading counts lines and not pieces: three of Táo and one of the offer make two.
  await expect.element(page.getByRole("heading", { name: "Giỏ hàng (2)" })).toBeVisible();
  await expect.element(page.getByText("được mua thêm 0 sản phẩm")).toBeVisible();

  // One too many goes back, and the one before it stays.
  const sugar = lineOf("Đường").first();
  await sugar.getByRole("button", { name: "Thêm" }).click();
  await expect.element(page.getByText(/^Không thể mua thêm sản phẩm giá ưu đãi này/)).toBeVisible();
  await expect.element(sugar.getByText("1", { exact: true })).toBeVisible();

  await lineOf("Táo").getByRole("button", { name: "Bớt" }).click();
  await expect.element(page.getByText(/không còn đủ điều kiện mua/)).toBeVisible();
  await page.getByRole("button", { name: "Đã hiểu" }).click();
  await expect.element(page.getByRole("heading", { name: "Giỏ hàng (1)" })).toBeVisible();
  await expect.poll(saves).toHaveLength(4);
  // Only the level and the number of lines are compared. Once the offer is gone the body has no
  // level at all, which reads as undefined here.
  const sent = (await saves()).map(({ idLevel, listProduct }) => [idLevel, listProduct.length]);
  expect(sent).toEqual([
    [1, 2],
    [1, 2],
    [1, 2],
    [undefined, 1],
  ]);
});
