/*
 * Runs the receipt pages in a browser against a sandbox server, and checks how often they ask as
 * well as what they show. Each test starts the app for a member and then opens a page. Answers are
 * laid down with sandbox.fail before the request they are meant for, and it takes a success body
 * as well as a status of failure.
 */
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { connect } from "~/testing/connect";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";

const MEMBER = "0912345678";
/** Has no card in the purse. */
const NEWCOMER = "0356789012";
const LIST = "/api/receipt/get-receipt";
const LINES = "/api/receipt/get-detail-receipt";
const retry = () => page.getByRole("button", { name: /Chạm để thử lại/ });
/**
 * The button holds the whole summary, so the receipt can be found by its amount.
 */
const receipt = () => page.getByRole("button", { name: /405,900đ/ });
const rice = () => page.getByText("Gạo ST25 túi 5 kg");

test("what stands on a receipt is asked for once", async () => {
  await startApp({ member: MEMBER });
  await openPage("/receipts");
  await expect.element(page.getByRole("heading", { name: "Hóa đơn (3)" })).toBeVisible();
  // Laid down once the list is there but before the tap, so it meets the first request for lines.
  await sandbox.fail({ path: LINES, status: 500 });
  await receipt().click();
  await retry().click();
  await expect.element(rice()).toBeVisible();

  navigator.back();
  await expect.element(rice()).not.toBeInTheDocument();
  await receipt().click();
  await expect.element(rice()).toBeVisible();
  const asked = await sandbox.requests(LINES);
  // One request failed and the retry got through. Opening the receipt a second time added none.
  expect(asked).toHaveLength(2);
  expect(asked[1].body).toEqual({
    receiptNo: "110100384512",
    storeCode: "1101",
    saleDate: expect.stringMatching(/^\d\d\/\d\d\/\d{4}$/),
  });

  // A pull asks anew. Without an answer, the phone has it all the same.
  await sandbox.fail({ path: LINES, status: 500, times: 0 });
  (page.getByRole("button", { name: "Tải lại" }).element() as HTMLElement).click();
  // Waits until the pull has really asked before the page is left. The rice that shows after this
  // comes from the lines kept earlier.
  await expect.poll(() => sandbox.requests(LINES)).toHaveLength(3);
  navigator.back();
  await expect.element(rice()).not.toBeInTheDocument();
  await receipt().click();
  await expect.element(rice()).toBeVisible();
});

test("each try asks for the receipts once", async () => {
  await startApp({ member: MEMBER });
  // The opening and the first retry use up both failures, and the second retry succeeds, which
  // makes three requests.
  await sandbox.fail({ path: LIST, status: 500, times: 2 });
  await openPage("/most-purchase");
  await retry().click();
  await retry().click();
  await expect.element(page.getByText("Sữa tươi không đường 1 lít")).toBeVisible();
  expect(await sandbox.requests(LIST)).toHaveLength(3);
});

test("a page that is empty for want of a connection fills by itself", async () => {
  await startApp({ member: MEMBER });
  await sandbox.fail({ path: LIST, status: 500 });
  await connect("Offline");
  await openPage("/receipts");
  await expect.element(page.getByText(/Không có kết nối mạng/)).toBeVisible();
  // The one failure has to be spent while the phone is offline. Otherwise the request that follows
  // the return of the connection could run into it.
  await expect.poll(() => sandbox.requests(LIST)).toHaveLength(1);
  await connect("WiFi");
  await expect.element(receipt()).toBeVisible();
});

test("a receipt without a sum stands there too, and two stores may give the same number on one day", async () => {
  await startApp({ member: MEMBER });
  // The number and the date are shared by both receipts. Lines kept under those two alone would
  // show the first store's product for the second store.
  const bill = { receipt_no: "7", sale_date: "05/03/2024", quantity: 2, original_price: null };
  const receipt_list = [
    { ...bill, store_name: "Zu! Long Biên", store_code: 1101, amount: "52000" },
    { ...bill, store_name: "Vemo Cầu Giấy", store_code: 2103, amount: "" },
  ];
  const lines = (product_name: string) => ({
    path: LINES,
    body: { status: "success", message: { list_product: [{ product_name, barcode: "1", quantity: 2 }] } },
  });
  await sandbox.fail({ path: LIST, body: { status: "success", message: { receipt_list } } });
  // Two answers for one path are given out in the order they were laid down: the first receipt
  // opened gets "Gạo", the second "Muối".
  await sandbox.fail(lines("Gạo"));
  await sandbox.fail(lines("Muối"));
  await openPage("/receipts");
  await page.getByRole("button", { name: /Long Biên/ }).click();
  await expect.element(page.getByText("Gạo")).toBeVisible();
  navigator.back();
  await page.getByRole("button", { name: /Cầu Giấy/ }).click();
  await expect.element(page.getByText("Muối")).toBeVisible();
});

test("the products of all receipts come together, the one that is bought most first", async () => {
  await startApp({ member: MEMBER });
  await openPage("/most-purchase");
  await expect.element(page.getByRole("listitem").first()).toHaveTextContent("Sữa tươi không đường 1 lít");
  const [{ body }] = await sandbox.requests("/api/receipt/get-most-purchase");
  // In this data the number starts with the store's code: 110100384512 gives 1101, and
  // 210300120486 gives 2103.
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
  // The newcomer has no card, so CardData shows NotLoginView in place of the list, and the button
  // stands there.
  await expect.element(page.getByRole("button", { name: "Liên kết thẻ" })).toBeVisible();
});
