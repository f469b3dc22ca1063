/*
 * Tests the contact form and the notification settings from the shopper's side, against the
 * sandbox. Each test starts an app of its own, acts through labels and buttons, and then looks at
 * the page or at the requests that were sent.
 */
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";

const button = (name: string) => page.getByRole("button", { name, exact: true });

test("what a guest writes to the chain stays until it has arrived", async () => {
  await startApp();
  await openPage("/supportpage");
  void navigator.push("/account-contact", {});
  // Sent while still empty, so that the form has to hold it back. The empty list of requests below
  // shows that nothing left the app.
  await button("Gửi").click();
  await expect.element(page.getByText("Vui lòng nhập nội dung.")).toBeVisible();
  expect(await sandbox.requests("/api/index/feedback")).toEqual([]);

  const fields = { "Số điện thoại": "0912345678", Tên: "Hà", Email: "ha@zu.vn", "Nội dung": "Rất tốt" };
  for (const [label, value] of Object.entries(fields)) await page.getByLabelText(label).fill(value);
  // Fails the first attempt only. The text must still be there afterwards, so the second press
  // sends it without any retyping.
  await sandbox.fail({ path: "/api/index/feedback", status: 500 });
  await button("Gửi").click();
  await expect.element(page.getByText("Đã có lỗi xảy ra")).toBeVisible();
  await expect.element(page.getByLabelText("Nội dung")).toHaveValue("Rất tốt");
  await button("Gửi").click();
  await expect.element(page.getByText("Thành công.")).toBeVisible();
  // The form has closed itself, and the page it was pushed onto is on top again.
  expect(navigator.pageName).toBe("/supportpage");
});

test("a card holder gives only what the chain doesn't know", async () => {
  await startApp({ member: "0934567890" });
  await openPage("/account-contact");
  await expect.element(page.getByLabelText("Số điện thoại")).toBeDisabled();
  // This member's card comes without an email, so that field stays open while the phone is locked.
  await expect.element(page.getByLabelText("Email")).toBeEnabled();
});

test("the settings of the notifications are sent as they are switched", async () => {
  await startApp();
  await openPage("/set-notification");
  const games = page.getByRole("switch", { name: "Trò chơi" });
  await expect.element(games).toBeVisible();
  // Read before the click, so the test holds whatever the setting starts with: a switch that was
  // on must be sent as 0, one that was off as 1.
  const isOn = games.element().getAttribute("aria-checked") === "true";
  await games.click();
  await button("Cập nhật").click();
  await expect.element(page.getByText("Đã cập nhật.")).toBeVisible();
  const sent = (await sandbox.requests("/api/index/updateSetting")).at(-1);
  expect(sent?.body).toMatchObject({ setting: { language: "vi", notiGame: isOn ? 0 : 1 } });
});
