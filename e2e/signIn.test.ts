/*
 * Follows a sign-in from the PIN to its end, be it an expired token or a sign-out in another
 * window. The tests read both the page and the requests the sandbox has recorded.
 */
import type { Page } from "playwright";
import { expect, test } from "vitest";
import { openApp, sandbox } from "./harness";

async function enterPin(page: Page, pin: string) {
  await page.getByLabel("Mã PIN").pressSequentially(pin);
  await page.getByRole("button", { name: "Đăng nhập", exact: true }).click();
}

test("a member signs in, is still there after a restart, and leaves when the token expires", async () => {
  const page = await openApp({ firstLaunch: true });
  await page.getByLabel("Số điện thoại").fill("912345678");
  await page.getByRole("button", { name: "Tiếp tục" }).click();
  await enterPin(page, "258014");
  await page.getByText("Mã PIN không đúng").waitFor();
  await enterPin(page, "258013");
  await page.getByText("Chào Thu Hà").waitFor();

  // The PIN stands nowhere but, encrypted, in its one request.
  const kept = await page.evaluate(() => JSON.stringify([localStorage, location.href, history.state]));
  // The pattern covers both PINs typed above, the wrong 258014 and the right 258013.
  expect(kept + JSON.stringify(await sandbox.requests())).not.toMatch(/25801[34]/);
  // The wrong PIN made the first token request, so the second is the one that succeeded.
  const [, { body }] = await sandbox.requests("/api/loyalty/auth/token");
  // 43 characters and one "=" are 32 bytes in base64: one encrypted block of 16 and 16 more for
  // the vector, as TestClient.encrypt lays them out.
  expect(body).toMatchObject({ password: expect.stringMatching(/^[\w+/]{43}=$/) });

  await page.reload();
  await page.getByText("Chào Thu Hà").waitFor();

  await sandbox.expireTokens();
  await page.reload();
  // Home may show for a moment before the back end refuses its first question.
  await page.getByText("Phiên đăng nhập đã hết hạn.").waitFor();
  expect(await page.getByText("Chào Thu Hà").count()).toBe(0);
});

test("who signs out in one window of a browser has left the others too", async () => {
  const page = await openApp({ member: "0912345678" });
  await page.getByText("Chào Thu Hà").waitFor();
  // A page of the same context shares its storage, so the member is there without a PIN.
  const other = await page.context().newPage();
  await other.goto("/");
  await other.getByText("Chào Thu Hà").waitFor();
  await other.getByRole("tab", { name: "Tài khoản" }).click();
  await other.getByRole("button", { name: "Đăng xuất" }).click();
  await other.getByRole("dialog").getByRole("button", { name: "Đồng ý" }).click();
  await page.getByText("Đăng nhập để tích điểm và nhận phiếu ưu đãi").waitFor();
});
