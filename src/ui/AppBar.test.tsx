/*
 * Runs the arrow of the bar against the shared `navigator`, whose stack the test fills itself.
 * "Cart" is at index 0, so it has no arrow; "Payment" at index 1 has one.
 */
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { AppBar } from "./AppBar";
import { useBack } from "./navigator/entryContext";
import { navigator } from "./navigator/Navigator";
import { NavigatorView } from "./navigator/NavigatorView";

function Payment({ onBack }: { onBack: () => boolean }) {
  useBack(onBack);
  return <AppBar title="Payment" />;
}

test("the arrow shows where there is a page below, and asks the page like the back button does", async () => {
  let maySkip = false;
  void navigator.pushView(<AppBar title="Cart" />);
  await render(<NavigatorView />);
  await expect.element(page.getByRole("heading", { name: "Cart" })).toBeVisible();
  const arrow = page.getByRole("button", { name: "go_back" });
  expect(arrow.elements()).toHaveLength(0);

  // While `maySkip` is false, `onBack` returns true, which keeps the page. Once it is true, the
  // same arrow takes the page off.
  void navigator.pushView(<Payment onBack={() => !maySkip} />);
  await arrow.click();
  expect(navigator.page?.title).toBe("Payment");
  expect(navigator.stack).toHaveLength(2);
  maySkip = true;
  await arrow.click();
  expect(navigator.stack).toHaveLength(1);
});
