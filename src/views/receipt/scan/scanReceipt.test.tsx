/*
 * Runs the scanning of receipts in a browser, from the filmed code to the voucher, against a
 * sandbox that answers the requests. Each test signs a member in, puts a code in front of the
 * camera or chooses a photo, and then reads the page and, where it matters, the requests that were
 * sent. `sandbox.fail` replaces or delays an answer and has to be set before the request it is
 * meant for. The camera keeps seeing the same code, so a closed dialog can be followed by another
 * attempt without any further step.
 */
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { prepareZXingModule } from "zxing-wasm/reader";
import "~/platform/readBarcodes";
import { wait } from "~/core/wait";
import { choosePhotos } from "~/testing/choosePhotos";
import { film } from "~/testing/film";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";
import { openScannedReceipts } from "./ScanReceiptHistoryView";

const BILL = "/api/qrcode/bill";
const button = (name: string) => page.getByRole("button", { name, exact: true });

/** Holds the code of a paper receipt in front of the camera, and goes to the scanner. */
async function scan(receiptNo: string): Promise<void> {
  // Both scanning pages are for members, so without the sign-in the sign-in page would come up
  // instead.
  await startApp({ member: "0912345678" });
  await film(codeOf(receiptNo), "QRCode");
  await openPage("/home");
  void navigator.push("/scan-receipt-intro");
  await button("Quét mã QR ngay").click();
}

const voucher = () => page.getByText("phiếu mua hàng 100,000đ", { exact: true });
/**
 * Only the receipt number varies. The fixed date and time, 2024-03-05 and 14:07:00, come back as
 * "14:07 05/03/2024" in the details of the receipt.
 */
const codeOf = (receiptNo: string) =>
  `https://zu.example/bill?lretailstoreID=1101&lworkstationmbr=7&ltanmbr=${receiptNo}&szdate=2024-03-05&sztime=14:07:00`;

test("a scanned receipt brings a voucher, and stands in the history", async () => {
  await scan("110100384512");
  await expect.element(voucher()).toBeVisible();
  expect(await sandbox.requests(BILL)).toMatchObject([
    { body: { lretailstoreID: "1101", ltanmbr: "110100384512", sztime: "14:07:00", store_site_code: 1310 } },
  ]);
  await button("Đóng").click();
  // The details were opened before the voucher dialog, so they are what closing it uncovers.
  await expect.element(page.getByText("14:07 05/03/2024")).toBeVisible();

  // It is still in front of the camera.
  await button("Xác nhận").click();
  await expect.element(page.getByText("Hóa đơn này đã được quét.")).toBeVisible();
  openScannedReceipts();
  await page.getByRole("button", { name: /405,900đ/ }).click();
  await expect.element(page.getByRole("heading", { name: "Chi tiết hóa đơn" })).toBeVisible();
  expect(navigator.stack.at(-1)?.kind).toBe("page");
});

test("the voucher of a receipt can be looked at, once the member has it", async () => {
  await scan("110100384512");
  // The first look at the voucher fails, and the dialog must stay open for the second press to be
  // possible.
  await sandbox.fail({ path: "/api/voucher/list-voucher-by-customer", status: 500 });
  await button("Chi tiết phiếu ưu đãi").last().click();
  await expect.element(page.getByText("Không tìm thấy phiếu ưu đãi.")).toBeVisible();
  await button("Chi tiết phiếu ưu đãi").last().click();
  await expect.element(page.getByRole("heading", { name: "Chi tiết phiếu ưu đãi" })).toBeVisible();
  // The two entries are the home page and the voucher: the scanner, its intro and the receipt's
  // details were dropped on the way.
  expect(navigator.stack).toHaveLength(2);
});

test.each([
  ["of a store that takes no part", "210300120486", "Cửa hàng Vemo Cầu Giấy không tham gia chương trình."],
  ["that nobody knows", "1", "Không tìm thấy hóa đơn này."],
])("a receipt %s is refused", async (_, receiptNo, reason) => {
  await scan(receiptNo);
  await expect.element(page.getByText(reason)).toBeVisible();
});

test("a receipt that can't be sent is tried again", async () => {
  await startApp({ member: "0912345678" });
  await film(codeOf("110100384512"), "QRCode");
  // The failure serves one request. After the message is closed, the code is found again and the
  // second request brings the voucher.
  await sandbox.fail({ path: BILL, status: 500 });
  await openPage("/scaning-receipt");
  await expect.element(page.getByText("Chưa thể kiểm tra hóa đơn. Vui lòng thử lại sau.")).toBeVisible();
  await page.getByText("Đóng", { exact: true }).click();
  await expect.element(voucher()).toBeVisible();
});

test.each<[string, object | undefined, string]>([
  [
    "with words alone",
    { billId: "1", description: "<p>Cảm ơn <b>Quý khách</b></p>", thumbnail: "/pictures/voucher/100000d" },
    "Cảm ơn Quý khách",
  ],
  ["that isn't described", undefined, "Hóa đơn của Quý khách đã được ghi nhận."],
])("an accepted receipt %s says so, and offers no voucher", async (_, data, words) => {
  await startApp({ member: "0912345678" });
  await film(codeOf("110100384512"), "QRCode");
  // Status 200 with a body of its own stands for an accepted receipt. Neither row has a voucher
  // id, so the button to the voucher must not appear.
  await sandbox.fail({ path: BILL, status: 200, body: { status: "success", data } });
  await openPage("/scaning-receipt");
  await expect.element(page.getByText(words)).toBeVisible();
  // Without a voucher the picture takes the words of acceptance as its alternative text. The first
  // row has a thumbnail and so one picture; the second has none.
  expect(page.getByAltText("Hóa đơn của Quý khách đã được ghi nhận.").elements()).toHaveLength(data ? 1 : 0);
  await expect.element(button("Chi tiết phiếu ưu đãi")).not.toBeInTheDocument();
  await button("Đóng").click();
  await expect.element(page.getByText(words)).not.toBeInTheDocument();
});

test("a gap in the connection while the reader loads only makes a receipt wait", async () => {
  // Points the reader at a file that isn't there before the scanner opens, so its first load
  // fails.
  prepareZXingModule({ overrides: { locateFile: () => "/none.wasm" } });
  await scan("110100384512");
  await expect.element(voucher()).toBeVisible();
});

test("a photo isn't taken for one without a code while the reader can't be had", async () => {
  await startApp({ member: "0912345678" });
  await openPage("/scaning-receipt");
  // The first choice meets the reader that can't load and gets the general error. The second one
  // is read, and only then may the message say that there is no code.
  prepareZXingModule({ overrides: { locateFile: () => "/none.wasm" } });
  await choosePhotos(button("Chọn ảnh"), 1);
  await expect.element(page.getByText("Đã có lỗi xảy ra. Vui lòng thử lại.")).toBeVisible();
  await choosePhotos(button("Chọn ảnh"), 1);
  await expect.element(page.getByText("Không tìm thấy mã QR hợp lệ. Vui lòng thử lại.")).toBeVisible();
});

test("who doesn't wait for the answer gets it on any page, and sends nothing meanwhile", async () => {
  // The answer must take longer than the 2500 ms wait below, so that the shopper is back home
  // before it comes.
  await sandbox.fail({ path: BILL, delay: 4000 });
  await scan("110100384512");
  const waiting = page.getByRole("dialog", { name: "Hệ thống đang kiểm tra hóa đơn." });
  await expect.element(waiting).toBeVisible();
  // A click near the corner closes the waiting words, but the request goes on.
  await waiting.click({ position: { x: 10, y: 10 } });
  await expect.element(waiting).not.toBeInTheDocument();
  // The camera looks again.
  await wait(2500);
  navigator.popUntil("/home");
  await expect.element(voucher()).toBeVisible();
  // The code that the camera found during the wait was dropped, or there would be two requests.
  expect(await sandbox.requests(BILL)).toHaveLength(1);
});

test("other codes aren't sent", async () => {
  await startApp({ member: "0912345678" });
  await film("8936000011017");
  await openPage("/scaning-receipt");
  await expect.element(page.getByText("Không tìm thấy mã QR hợp lệ. Vui lòng thử lại.")).toBeVisible();
  // The message has to be awaited first: an empty list proves nothing before the code has been
  // looked at.
  expect(await sandbox.requests(BILL)).toEqual([]);
});
