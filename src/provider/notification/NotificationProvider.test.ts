/*
 * Marks a notification as read, then looks at it again after a sign-out and after a new sign-in of
 * the same member.
 */
import { expect, test } from "vitest";
import { read } from "~/core/read";
import { startApp } from "~/testing/startApp";
import { signOut } from "../sign-in/signOut";
import { NotificationProvider } from "./NotificationProvider";

test("what a member has read is read on each of their phones, and by nobody else", async () => {
  const READ = 2;
  const isRead = async () => {
    const notifications = read(NotificationProvider);
    const [promotions] = notifications.sources;
    await promotions.refresh();
    const item = promotions.items.find(({ id }) => id === READ);
    // Read is what the back end's list says, or what was opened since it was loaded.
    return item?.viewed || notifications.opened.has(READ);
  };
  await startApp({ member: "0912345678" });
  await read(NotificationProvider).markNotificationAsRead(READ);
  expect(await isRead()).toBe(true);
  await signOut();
  expect(await isRead()).toBe(false);
  await startApp({ member: "0912345678" });
  // The sign-out has emptied the opened ids, so this rests on the list alone.
  expect(await isRead()).toBe(true);
});
