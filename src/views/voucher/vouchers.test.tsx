/*
 * Drives the voucher pages in a browser against the sandbox, from exchanging points to applying
 * vouchers in the cart. Each test starts the app as a member, a newcomer or a guest, opens a page,
 * and compares what is shown with the requests that the sandbox has logged. Checks with
 * expect.element wait for the screen, but the log is read just once, so a visible result is
 * usually awaited before the log is looked at. Failures are set up right before the step that
 * should meet them.
 */
import { expect, test } from "vitest";
import { page, userEvent } from "vitest/browser";
import { JsonReader } from "~/core/JsonReader";
import { read } from "~/core/read";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { readVoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { GetPointProvider } from "~/provider/member/GetPointProvider";
import { ReceiveNotificationHandler } from "~/provider/notification/ReceiveNotificationHandler";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { VoucherRepository } from "~/repository/voucher/VoucherRepository";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";
import { tellRefusals } from "~/views/cart/tellRefusals";
import { tellExchange } from "./exchange/tellExchange";

const MEMBER = "0912345678";
/** Signed in, but without a complete profile. */
const NEWCOMER = "0356789012";
/**
 * With a string, exact demands the whole name in the same case, so "Đổi điểm" doesn't match a
 * longer name that contains it. A pattern follows its own rules.
 */
const button = (name: string | RegExp) => page.getByRole("button", { name, exact: true });
/**
 * Gives the bodies of all requests of this kind logged so far, so a later call in the same test
 * includes the earlier ones.
 */
const created = async () =>
  (await sandbox.requests("/api/loyalty/exchange-voucher/create-coupon")).map(({ body }) => body);

async function enterPin() {
  await page.getByLabelText("Mã PIN").click();
  await userEvent.keyboard("258013");
  // The last match is taken, as an earlier step can have a button with the same name.
  await button("Xác nhận").last().click();
}

test("a member has a voucher for points, and sees its code", async () => {
  await startApp({ member: MEMBER });
  await openPage("/voucher_listing", { tab: "points" });
  await button("Đổi điểm").first().click();
  await expect.element(page.getByText("Điều kiện sử dụng")).toBeVisible();
  await button("Đổi điểm").last().click();
  await button("Xác nhận").click();
  await enterPin();
  await button("Xem mã QR").last().click();
  await expect.element(page.getByRole("img", { name: /^ZU/ }).first()).toBeVisible();
  // An exchange for points carries a non-empty ref, unlike the free voucher further down, whose
  // ref is null.
  expect(await created()).toMatchObject([{ campaignId: "708", point: "500", ref: /.+/ }]);
  // The balance is polled because it may change after the code is shown. With 500 points spent,
  // 124,900 means that it stood at 125,400.
  await expect.poll(() => read(GetPointProvider).point).toBe(124_900);
});

test("who has too few points learns it before anything is asked", async () => {
  await startApp({ member: MEMBER });
  await openPage("/voucher_listing", { tab: "points" });
  // The card is chosen by its price, which is above what this member has.
  const dear = page.getByRole("article").filter({ hasText: "150,000 điểm" });
  await dear.getByRole("button", { name: "Đổi điểm" }).click();
  await expect.element(page.getByText("Không đủ điểm")).toBeVisible();
});

test("a free voucher is saved at once; without a balance there is no exchange", async () => {
  await startApp({ member: MEMBER });
  await openPage("/voucher_listing");
  const gift = page.getByRole("article").filter({ hasText: "Sông Trăng tặng" });
  await gift.getByRole("button", { name: "Lưu" }).click();
  await expect.element(page.getByText("Đã lưu phiếu ưu đãi.")).toBeVisible();
  // A free voucher goes through the same request, with 0 points and no ref, and no PIN is entered
  // on the way.
  expect(await created()).toMatchObject([{ point: "0", ref: null }]);

  await page.getByRole("tab", { name: "Đổi bằng điểm" }).click();
  // The balance is made unavailable only now, after the free voucher has been saved.
  await sandbox.fail({ path: "/api/loyalty/get-point/balance", status: 500, times: 0 });
  await button("Đổi điểm").first().click();
  await expect.element(page.getByText("Đã có lỗi xảy ra")).toBeVisible();
  // The one request is that of the free voucher. Had the exchange gone on without a balance, there
  // would be two.
  expect(await created()).toHaveLength(1);
});

test("without a complete profile there is no exchange, but the way to the profile", async () => {
  await startApp({ member: NEWCOMER });
  await openPage("/voucher_listing", { tab: "points" });
  await expect.element(page.getByText("Thông tin cá nhân chưa đầy đủ")).toBeVisible();
  // The button stays visible but disabled, so the newcomer sees the offer along with the reason.
  await expect.element(button("Đổi điểm").first()).toBeDisabled();
});

test("a guest is asked to sign in before a voucher is saved", async () => {
  await startApp();
  await openPage("/voucher_listing");
  await button("Lưu").first().click();
  await expect.element(page.getByText("Vui lòng đăng nhập")).toBeVisible();
  // The question alone would not prove it: the empty log shows that nothing was sent ahead of the
  // sign-in.
  expect(await sandbox.requests("/api/voucher/add-voucher")).toEqual([]);
});

test("a cash voucher costs what it is worth", async () => {
  await startApp({ member: MEMBER });
  await openPage("/home");
  // Set once home is open, so that the failure meets the page of the cash voucher when it is
  // opened.
  await sandbox.fail({ path: "/api/loyalty/cash-campaign/search", status: 500, times: 0 });
  await button(/^Điểm Quill/).click();
  const tryAgain = page.getByText("Không tải được dữ liệu");
  await expect.element(tryAgain).toBeVisible();
  // The failure has to be lifted before the retry, which then loads the page in place.
  await sandbox.heal();
  await tryAgain.click();
  const points = page.getByLabelText("Điểm Quill", { exact: true });
  // 1,500 lies below the minimum of 10,000, so the field answers with the rule.
  await points.fill("1500");
  await expect.element(page.getByText("Cần ít nhất 10,000 điểm.")).toBeVisible();
  await button("Dùng tất cả").click();
  await expect.element(points).toHaveValue("125,000");
  await button("Đổi điểm").click();
  await button("Đổi điểm").last().click();
  await enterPin();
  await expect.element(page.getByText("Đổi điểm thành công")).toBeVisible();
  // One point is worth one đồng here: the 125,000 points filled in go out as a discount of the
  // same number. The points are sent as text and the discount as a number.
  expect(await created()).toMatchObject([{ point: "125000", discountAmount: 125_000 }]);

  await button("Ví phiếu ưu đãi").last().click();
  await page.getByRole("button", { name: "Phiếu tiền mặt 125,000đ" }).click();
  await button("Mở mã QR").click();
  await expect.element(page.getByRole("img", { name: /^ZU/ }).first()).toBeVisible();
});

test("the till takes the code of a gift voucher, which then goes", async () => {
  await startApp({ member: MEMBER });
  const vouchers = await VoucherRepository.fetchAllVoucher(false);
  const voucher = vouchers?.find(({ id }) => id === 10);
  if (!voucher) throw new Error("no such voucher");
  await openPage("/voucher_details", { voucher });
  await button("Dùng tại cửa hàng").click();
  const code = page.getByRole("img", { name: voucher.vllCode });
  await expect.element(code).toBeVisible();
  // Called directly, in place of a real push. The 10 in the value is the id of the voucher opened
  // above.
  ReceiveNotificationHandler.notificationReceivedHandler({ type: "O2O", value: "10_1_2" });
  // The barcode has to go without a reload or another press, as it would otherwise be offered a
  // second time.
  await expect.element(code).not.toBeInTheDocument();
  await expect.element(page.getByText("Phiếu ưu đãi đã được sử dụng tại cửa hàng.")).toBeVisible();
});

test("a voucher of another store can't be saved, and the member learns why", async () => {
  await startApp({ member: MEMBER });
  const voucher = (await VoucherRepository.fetchAllVoucher(false))?.find(({ id }) => id === 16);
  if (!voucher) throw new Error("no such voucher");
  // Opened by its route with the voucher handed over, the same way that a card opens it.
  await openPage("/loyalty_voucher_detail", { voucher, fromCollect: true });
  await button("Lưu").click();
  await expect.element(page.getByText("Chưa thể lưu phiếu ưu đãi")).toBeVisible();
  // The dialog has to pass on the particular reason, not just its general title.
  await expect.element(page.getByText("Phiếu ưu đãi không áp dụng tại cửa hàng này.")).toBeVisible();
});

test("the back button only closes the news of an exchange whose voucher can't be read", async () => {
  await startApp({ member: MEMBER });
  await openPage("/home");
  // Not awaited, so that the test can go on while the news is still open. The null data stands for
  // a voucher that couldn't be read.
  void tellExchange({ data: null }, "032.005");
  await expect.element(page.getByText("Đổi điểm thành công")).toBeVisible();
  navigator.back();
  await expect.element(page.getByText("Đổi điểm thành công")).not.toBeInTheDocument();
  // Back was used up by the dialog: the page beneath it is still the same one.
  expect(navigator.pageName).toBe("/home");
});

// An end at 00:00 on 5 March is shown as 24:00 of that day, so the whole day still counts. An end
// at 12:00 is shown as it stands.
test.each([
  ["midnight", "2027-03-05T00:00:00+07:00", "24:00 05/03/2027"],
  ["noon", "2027-03-05T12:00:00+07:00", "12:00 05/03/2027"],
])("the news of an exchange say that a voucher counts until %s of its last day", async (_, endDate, end) => {
  await startApp({ member: MEMBER });
  await openPage("/home");
  // The voucher is read from nothing but its end date, so the expected text depends on that field
  // alone.
  void tellExchange({ data: readVoucherLoyalty(new JsonReader({ endDate })) }, "032.005");
  await expect.element(page.getByText(`Phiếu có giá trị đến ${end}`)).toBeVisible();
});

test("who saves a voucher that is used up reads that, and not to try again", async () => {
  await startApp({ member: MEMBER });
  const voucher = (await VoucherRepository.fetchAllVoucher(false))?.find(({ id }) => id === 5);
  if (!voucher) throw new Error("no such voucher");
  await openPage("/loyalty_voucher_detail", { voucher, fromCollect: true });
  await button("Lưu").click();
  await expect.element(page.getByText("Phiếu ưu đãi đã hết lượt sử dụng.")).toBeVisible();
  // query looks once without waiting, which is enough because the message awaited above is already
  // there. The general title would suggest another try.
  expect(page.getByText("Chưa thể lưu phiếu ưu đãi").query()).toBeNull();
});

test("a new card holder saves the welcome voucher, and can't go back before", async () => {
  await startApp({ member: MEMBER });
  await openPage("/home");
  void navigator.push("/landing_page_voucher");
  await expect.element(button("Lưu").last()).toBeVisible();
  // This press must have no effect: the steps after it need the welcome page to be still open.
  navigator.back();
  await button("Lưu").last().click();
  await button("Đồng ý").click();
  // Both dialogs of the welcome page close with the same button text. Only after a success does
  // another page follow, so its tab tells that the save worked.
  await expect.element(page.getByRole("tab", { name: "Miễn phí" })).toBeVisible();
  const [{ body }] = await sandbox.requests("/api/voucher/add-voucher");
  // The type goes out as a code, "2" for a PMH voucher, and the coupon's value as a number.
  expect(body).toMatchObject({ voucher: 2, type: "2" });
});

test("the welcome voucher can be saved before the picture of its button is there", async () => {
  // No other test has left it in the browser's cache.
  const picture = "/pictures/voucher/welcome-button?late";
  await sandbox.configure({ ldp_voucher: JSON.stringify({ coupon: "", button: picture, disable: 0 }) });
  await startApp({ member: MEMBER });
  // The picture comes a second late, which leaves time to see the plain button before it.
  await sandbox.fail({ path: "/pictures/voucher/welcome-button", delay: 1000 });
  await openPage("/landing_page_voucher");
  const words = page.getByText("Lưu", { exact: true });
  await expect.element(words).toBeVisible();
  await expect.element(page.getByRole("img", { name: "Lưu" })).toBeVisible();
  // The picture carries the same word only as its alt text, which a search by text doesn't find.
  // An empty result therefore proves that the plain button is gone.
  expect(words.elements()).toEqual([]);
});

test("a guest whom a link has brought to the welcome voucher signs in for it, or goes home", async () => {
  await startApp();
  await openPage("/home");
  void navigator.push("/landing_page_voucher");
  await button("Lưu").last().click();
  // First way out: the question is dismissed without going to the sign-in.
  await button("Đóng").click();
  await expect.poll(() => navigator.pageName).toBe("/home");
  void navigator.push("/landing_page_voucher");
  await button("Lưu").last().click();
  await button("Đăng nhập").last().click();
  // Second way out: the sign-in is opened but skipped, and the guest is still taken home.
  await button("Bỏ qua").click();
  await expect.poll(() => navigator.pageName).toBe("/home");
  void navigator.push("/landing_page_voucher");
  await button("Lưu").last().click();
  await button("Đăng nhập").last().click();
  // The one that was left may still be on its way out.
  await page.getByLabelText("Số điện thoại").last().fill(MEMBER);
  await button("Tiếp tục").last().click();
  await page.getByLabelText("Mã PIN").click();
  await userEvent.keyboard("258013");
  await button("Đăng nhập").last().click();
  await expect.poll(() => navigator.page?.title).toBe("Phiếu ưu đãi");
  // Signing in doesn't save the voucher by itself; the member has to press the button again.
  expect(await sandbox.requests("/api/voucher/add-voucher")).toEqual([]);
  // Checked once more after the request for the log, so that a late jump to home would be noticed.
  expect(navigator.page?.title).toBe("Phiếu ưu đãi");
});

test("the cart gets just the chosen vouchers, and keeps them with one whose code is typed", async () => {
  await startApp({ member: MEMBER, store: 2 });
  tellRefusals();
  const cart = read(ECMProvider);
  const found = await ECMCategoryRepository.fetchProductList({}, 1);
  cart.addNewProduct(found?.products[1] as ECMProduct, 9);
  // The cart is saved before its page opens, so this request is in the log ahead of those for the
  // vouchers.
  await cart.saveTemporaryCart();
  await openPage("/cart");
  await page.getByText("Chọn hoặc nhập mã").click();
  for (const name of ["Giảm 15,000đ phí giao hàng", "Mây Hồng giảm 30,000đ", "Sen Ngọt tặng 30,000đ"]) {
    await page.getByRole("checkbox", { name }).click();
  }
  // Only the next save fails. The second press below goes through without choosing again, which
  // shows that the choice outlives a failure.
  await sandbox.fail({ path: "/api/loyalty/cart/save", status: 500 });
  await button("Áp dụng").click();
  await expect.element(page.getByText("Đã có lỗi xảy ra")).toBeVisible();
  await button("Áp dụng").click();
  await expect.element(page.getByText("-15,000đ")).toBeVisible();
  // Each kind has a list of its own, and the loyalty voucher goes by its token where the others go
  // by their codes. toMatchObject compares arrays by length too, so an extra voucher in one of
  // these lists would fail the test.
  const chosen = {
    listVoucherDelivery: ["GIAO15"],
    listVoucher: ["MAYHONG30"],
    listLoyaltyVoucher: [{ token: "SN-91QD-30" }],
  };
  // Only the latest save counts here, as the log also holds the first one and the one that failed.
  const saved = async () => (await sandbox.requests("/api/loyalty/cart/save")).at(-1)?.body;
  expect(await saved()).toMatchObject(chosen);
  // One request for the checkout coupon is enough for both presses of the button.
  expect(await sandbox.requests("/api/loyalty/exchange-voucher/get-coupon-checkout")).toHaveLength(1);

  await page.getByText("-15,000đ").click();
  const enter = async (code: string) => {
    // The page of the first choice may still be on its way out.
    await page.getByLabelText("Mã phiếu").last().fill(code);
    await button("Tìm kiếm").last().click();
  };
  // One that the page offers is only chosen, whatever its kind.
  await enter("giao30");
  // The message repeats the code as it was typed, in lower case, while the cart receives it as
  // "GIAO30".
  await expect.element(page.getByText("Đã chọn phiếu ưu đãi giao30")).toBeVisible();
  await button("Áp dụng").last().click();
  await expect.element(page.getByText("-30,000đ").first()).toBeVisible();
  // The new delivery voucher takes the place of "GIAO15", and the vouchers of the other two kinds
  // stay.
  expect(await saved()).toMatchObject({ ...chosen, listVoucherDelivery: ["GIAO30"] });

  await page.getByText("-30,000đ").first().click();
  await enter("TOROI25");
  await expect.element(page.getByText("Đã thêm phiếu ưu đãi TOROI25.")).toBeVisible();
  await button("Áp dụng").last().click();
  await expect.element(page.getByText("-25,000đ")).toBeVisible();
  // "TOROI25" replaces "MAYHONG30" within its own kind. The delivery voucher chosen before and the
  // loyalty token have to survive it.
  expect(await saved()).toMatchObject({
    ...chosen,
    listVoucherDelivery: ["GIAO30"],
    listVoucher: ["TOROI25"],
  });
});
