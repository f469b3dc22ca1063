import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";

const MEMBER = "0912345678";
/** Has no card in the purse. */
const NEWCOMER = "0356789012";
const LINES = "/api/receipt/get-detail-receipt";
const receipt = () => page.getByRole("button", { name: /405,900 VND/ });
const rice = () => page.getByText("Gạo ST25 túi 5 kg");

test("what stands on a receipt is asked for once", async () => {
  await startApp({ member: MEMBER });
  await openPage("/receipts");
  await expect.element(page.getByRole("heading", { name: "Hóa đơn (3)" })).toBeVisible();
  await sandbox.fail({ path: LINES, status: 500 });
  await receipt().click();
  await page.getByRole("button", { name: /Chạm để thử lại/ }).click();
  await expect.element(rice()).toBeVisible();

  navigator.back();
  await expect.element(rice()).not.toBeInTheDocument();
  await receipt().click();
  await expect.element(rice()).toBeVisible();
  const asked = await sandbox.requests(LINES);
  expect(asked).toHaveLength(2);
  expect(asked[1].body).toEqual({
    receiptNo: "110100384512",
    storeCode: "1101",
    saleDate: expect.stringMatching(/^\d\d\/\d\d\/\d{4}$/),
  });
});

test("the products of all receipts come together, the one that is bought most first", async () => {
  await startApp({ member: MEMBER });
  await openPage("/most-purchase");
  await expect.element(page.getByRole("listitem").first()).toHaveTextContent("Sữa tươi không đường 1 lít");
  const [{ body }] = await sandbox.requests("/api/receipt/get-most-purchase");
  const codes = ["110100384512", "110100379027", "210300120486"].map(receiptNo => ({
    receiptNo,
    storeCode: receiptNo.slice(0, 4),
    saleDate: expect.any(String),
  }));
  expect(body).toEqual({ list_receipts: codes });
});

test("who has no card learns how to get one", async () => {
  await startApp({ member: NEWCOMER });
  await openPage("/receipts");
  await expect.element(page.getByRole("button", { name: "Liên kết thẻ" })).toBeVisible();
});
