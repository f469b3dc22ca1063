import { expect, test } from "vitest";
import { startApp } from "~/testing/startApp";
import { NotificationProvider } from "./NotificationProvider";

test("what a member has read is read on each of their phones, and by nobody else", async () => {
  const notifications = new NotificationProvider();
  const [promotions] = notifications.sources;
  const READ = 2;
  const isRead = async () => {
    await promotions.refresh();
    const item = promotions.items.find(({ id }) => id === READ);
    return item?.viewed || notifications.opened.has(READ);
  };
  await startApp({ member: "0912345678" });
  await notifications.markNotificationAsRead(READ);
  expect(await isRead()).toBe(true);
  await startApp({ member: "0987654321" });
  expect(await isRead()).toBe(false);
  await startApp({ member: "0912345678" });
  expect(await isRead()).toBe(true);
});
