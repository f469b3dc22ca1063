/*
 * Checks in a running app when the promotion and the consent dialog may appear by themselves. The
 * single test walks through three situations in order: the shopper on another page, on another
 * tab, and back on the home tab. Each step builds on the state the one before it left.
 */
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { read } from "~/core/read";
import { StorageManager } from "~/core/storage/StorageManager";
import { wait } from "~/core/wait";
import { NavigationProvider } from "~/provider/home/NavigationProvider";
import { ViewIndex } from "~/provider/home/ViewIndex";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";

const tab = (name: string) => page.getByRole("tab", { name });
const promotion = page.getByRole("dialog", { name: "Đi chợ cuối tuần" });
const consent = page.getByRole("dialog", { name: /dữ liệu cá nhân/ });
/** What has popped up by itself would be there by then. */
const aWhile = () => wait(2500);

test("a promotion covers nothing but the home tab, and the consent waits for the next visit", async () => {
  await startApp({ member: "0356789012", promotions: true });
  await StorageManager.clearStorageByKey("showConsentDialog");
  await sandbox.fail({ path: "/pictures/banner/weekend", delay: 500 });
  await openPage("/home");
  // The shopper goes on while its picture is on its way.
  const asked = async () => (await sandbox.requests("/api/popup")).length;
  // Going on only once the popup has been asked for makes the move to the cart fall in the time
  // its picture is pending.
  await expect.poll(asked, { interval: 40 }).toBe(1);
  void navigator.push("/cart");
  await aWhile();
  // A dialog that had opened over the cart would show up as a further entry here.
  expect(navigator.stack.map(({ name }) => name)).toEqual(["/home", "/cart"]);

  // The tab changes beneath the cart, so the pop leads back to /home but not to its home tab.
  read(NavigationProvider).switchTo(ViewIndex.Category);
  navigator.pop();
  await aWhile();
  await expect.element(promotion).not.toBeInTheDocument();
  await tab("Trang chủ").click();
  await promotion.getByRole("button", { name: "Đóng" }).click();
  await aWhile();
  await expect.element(consent).not.toBeInTheDocument();

  // Leaving the tab ends the visit, and coming back begins another, in which the consent may have
  // its turn.
  await tab("Tài khoản").click();
  await tab("Trang chủ").click();
  await expect.element(consent).toBeVisible();
});
