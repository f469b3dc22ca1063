/*
 * Opens a campaign at a scheme that isn't the default, switches tabs through a failed load and
 * back, and then counts the visits that were logged. The spy has to be set before the app starts
 * so that the first visit is caught as well.
 */
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { linkToCampaignDetail } from "~/views/campaign/linkToCampaignDetail";

const tab = (name: string) => page.getByRole("tab", { name });
const product = (name: string) => page.getByRole("button", { name, exact: true });

test("a campaign begins with the scheme that was asked for, and each one is counted once", async () => {
  const log = vi.spyOn(appAnalytics, "logNewEventSystem");
  await startApp({ store: 1 });
  await openPage("/my-store");
  await linkToCampaignDetail("21", { schemeActiveId: "12" });
  await expect.element(tab("Rau củ")).toHaveAttribute("aria-selected", "true");
  await expect.element(product("Cà chua Đà Lạt 500 g")).toBeVisible();

  await sandbox.fail({ path: "/api/campaign/campaignProduct", status: 500 });
  await tab("Hải sản").click();
  // A tap on the error text loads the list again, and this time the product appears.
  await page.getByText("Không tải được").click();
  await expect.element(product("Cá bạc má 500 g")).toBeVisible();
  await tab("Rau củ").click();
  await expect.element(product("Cà chua Đà Lạt 500 g")).toBeVisible();
  // Picks the calls with code "011" and takes the name out of their fourth argument. Three tab
  // views give two names, because the return to "Rau củ" isn't logged again.
  const visits = log.mock.calls.filter(([code]) => code === "011").map(([, , , values]) => values?.name);
  expect(visits).toEqual(["Rau củ", "Hải sản"]);
});
