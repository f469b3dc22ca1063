/*
 * Runs the real app as a signed-in member and follows actions as a tapped push would, then looks
 * at the stack of pages, the tab of the home shell and the words on the screen. The tests are
 * about what must survive a tap: a half-written question, and a page that is already open.
 */
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { read } from "~/core/read";
import { NavigationProvider } from "~/provider/home/NavigationProvider";
import { ViewIndex } from "~/provider/home/ViewIndex";
import { openPage } from "~/testing/openPage";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";
import { ProcessNavigation } from "./ProcessNavigation";

const names = () => navigator.stack.map(({ name }) => name);
const isOver = page.getByText("Chương trình không tồn tại hoặc đã kết thúc.");

test("a tapped push closes no page on which something was typed, unless it leads to the categories", async () => {
  await startApp({ member: "0912345678" });
  await openPage("/home");
  void navigator.push("/account-contact");
  const question = page.getByLabelText(/^Nội dung/);
  await question.fill("Khi nào có dưa hấu?");
  // No offer has the id 999. Away from home that brings up just the message, and the page with the
  // question stays on top.
  for (const offer of ["linktostalldetail", "linktoflashsaledetail"]) {
    await ProcessNavigation.onHandleAction(offer, "999");
    await expect.element(isOver.last()).toBeVisible();
  }
  // The second round finds the notifications on top already and must not push them again.
  for (const _ of ["first", "second"]) await ProcessNavigation.onHandleAction("linktonotiview", "");
  expect(names()).toEqual(["/home", "/account-contact", "/notification"]);
  navigator.back();
  await expect.element(question).toHaveValue("Khi nào có dưa hấu?");

  // The categories are a tab of the home shell, so the contact page above it has to go.
  await ProcessNavigation.onHandleAction("linktoecmcategory", "");
  expect([names(), read(NavigationProvider).tabIndex]).toEqual([["/home"], ViewIndex.Category]);
  // The same missing stall as before, but now with the home shell on top, so its tab is shown in
  // place of the offer.
  await ProcessNavigation.onHandleAction("linktostalldetail", "999");
  expect([names(), read(NavigationProvider).tabIndex]).toEqual([["/home"], ViewIndex.Stall]);
});

test("two messages about one order open its page once", async () => {
  await startApp({ member: "0912345678" });
  await openPage("/home");
  // The text before the underscore is the order and the one after it the status: "700230_2" is
  // order 700230 with status 2. The second message names the same order, so it adds no page and
  // the status stays 2.
  for (const order of ["700230_2", "700230_3", "700231_1"])
    await ProcessNavigation.onHandleAction("linktopurchasehistory", order);
  const orders = navigator.stack.slice(1).map(({ argument }) => argument);
  expect(orders).toEqual([
    { order: 700_230, status: 2 },
    { order: 700_231, status: 1 },
  ]);
});
