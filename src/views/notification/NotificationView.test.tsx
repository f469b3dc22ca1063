/*
 * Runs the notification centre in a browser against the sandbox, whose failures and recorded
 * requests stand in for the back end's behaviour. The tests cover marking as read, the earlier
 * steps of an order and a list that fills after having been empty.
 */
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { read } from "~/core/read";
import { NotificationType } from "~/model/notification/NotificationType";
import { NotificationProvider } from "~/provider/notification/NotificationProvider";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";

const row = (name: string) => page.getByRole("button", { name });

test("a notification counts as read once the back end has taken it", async () => {
  await startApp({ store: 1 });
  await openPage("/notification");
  const hours = row("Giờ mở cửa dịp Tết");
  // The mark is sent only after the popup has closed, so closing it is part of reading.
  const readIt = async () => {
    await hours.click();
    await page.getByRole("dialog").getByRole("button", { name: "Đóng" }).click();
  };
  await expect.element(hours).toHaveAttribute("data-unread");
  await sandbox.fail({ path: "/api/notifications/add-viewed", status: 500 });
  await readIt();
  // Waiting for the failed request makes the next check meaningful: before it, the row would be
  // unread anyway.
  await expect.poll(() => sandbox.requests("/api/notifications/add-viewed")).toHaveLength(1);
  await expect.element(hours).toHaveAttribute("data-unread");

  await readIt();
  await expect.element(hours).not.toHaveAttribute("data-unread");
  const asked = await sandbox.requests("/api/notifications/add-viewed");
  // Both attempts are recorded with the same id, which shows that the failure didn't keep the
  // second tap from sending.
  expect(asked.map(({ body }) => body)).toEqual(Array(2).fill(expect.objectContaining({ id: "2" })));

  await row("Đánh dấu đã đọc tất cả").click();
  await expect.element(row("Rau quả giảm đến 30%")).not.toHaveAttribute("data-unread");
  await page.getByRole("tab", { name: "Đơn hàng" }).click();
  // The app was started without a member, so the order tab offers to sign in instead of a list.
  await expect.element(page.getByRole("button", { name: /Đăng nhập/ })).toBeVisible();
});

test("an order shows the steps before the one that its row tells of", async () => {
  await startApp({ member: "0912345678", store: 1 });
  await openPage("/notification");
  await page.getByRole("tab", { name: "Đơn hàng" }).click();
  // The failure has to be set before the steps are unfolded, since that is when they are loaded.
  // The tap on the error text then loads them again.
  await sandbox.fail({ path: "/api/notifications/get-list-update-detail-order", status: 500 });
  await row("Xem các trạng thái trước").first().click();
  await row("Không tải được dữ liệu").click();
  await expect.element(page.getByText("Chờ xác nhận", { exact: true })).toBeVisible();
  // The count is exact, so one more step with this title would fail the test.
  expect(page.getByText("Đã xác nhận", { exact: true }).elements()).toHaveLength(2);
});

test("the first order shows in a list that was empty before", async () => {
  const none = { status: "success", message: { data: [] } };
  await startApp({ member: "0912345678", store: 1 });
  // Status 200 with no rows makes the list truly empty, not failed.
  await sandbox.fail({ path: "/api/notifications/get-list-update-order", status: 200, body: none });
  await openPage("/notification");
  await page.getByRole("tab", { name: "Đơn hàng" }).click();
  await expect.element(page.getByText("Chưa có thông báo")).toBeVisible();
  // The refresh goes straight to the provider, so the open page has to follow the source by
  // itself.
  await read(NotificationProvider).refresh(NotificationType.order);
  await expect.element(page.getByText("Đã xác nhận", { exact: true }).first()).toBeVisible();
});
