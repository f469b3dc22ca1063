import { runInAction } from "mobx";
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { thisRun } from "~/core/thisRun";
import { leaveAndComeBack } from "~/platform/leaveAndComeBack";
import { ECMHistoryRepository } from "~/repository/order/ECMHistoryRepository";
import { navigator } from "~/ui/navigator/Navigator";
import { NavigatorView } from "~/ui/navigator/NavigatorView";
import { routes } from "~/views/routes";

const tab = (name: string) => page.getByRole("tab", { name });

beforeEach(async () => {
  navigator.install(routes);
  runInAction(() => (navigator.entries = []));
  void navigator.push("/home");
  await render(<NavigatorView />);
  await expect.element(tab("nav_home")).toHaveAttribute("aria-selected", "true");
});

test("the back button leads to the first tab before it leaves the app", async () => {
  await tab("nav_account").click();
  await expect.element(page.getByRole("tabpanel", { name: "nav_account" })).toBeVisible();
  expect(navigator.back()).toBe(true);
  await expect.element(page.getByRole("tabpanel", { name: "nav_home" })).toBeVisible();
  expect(navigator.back()).toBe(false);
});

test("an order paid in another app is shown once, also when nothing is known of it", async () => {
  let fail = () => {};
  const answer = new Promise<undefined>(resolve => (fail = () => resolve(undefined)));
  const load = vi.spyOn(ECMHistoryRepository, "loadTrackingOrder").mockReturnValue(answer);
  thisRun.lastOrder = 7;
  thisRun.awaitingPaymentReturn = true;
  leaveAndComeBack();
  await expect.poll(() => load.mock.calls).toEqual([[7]]);
  leaveAndComeBack();
  fail();

  await expect.element(page.getByRole("heading", { name: "e_tracking_order_status" })).toBeVisible();
  leaveAndComeBack();
  expect(load).toHaveBeenCalledOnce();
  expect(navigator.stack.map(entry => entry.name)).toEqual(["/home", "/ecm-tracking-order-view"]);
});
