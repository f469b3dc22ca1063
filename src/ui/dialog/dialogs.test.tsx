import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { navigator } from "~/ui/navigator/Navigator";
import { NavigatorView } from "~/ui/navigator/NavigatorView";
import { showAlert } from "./AlertDialog";
import { customGeneralDialog } from "./customGeneralDialog";
import { errorDialog, errorDialogWithButtonOk } from "./messageDialogs";
import { hideLoading, showLoading } from "./progressDialog";

const dialog = page.getByRole("dialog");

beforeEach(async () => {
  void navigator.pushView(<h1>Cart</h1>);
  await render(<NavigatorView />);
});

afterEach(() => {
  for (const entry of navigator.stack) navigator.close(entry);
});

test("there is one spinner at a time, and only the app takes it away", async () => {
  showLoading();
  showLoading();
  navigator.back();
  await expect.element(dialog).toBeVisible();
  expect(dialog.elements()).toHaveLength(1);

  hideLoading();
  await expect.element(dialog).not.toBeInTheDocument();
  showLoading();
  await expect.element(dialog).toBeVisible();
});

test("a spinner that went with its page is forgotten", async () => {
  showLoading("first");
  for (const entry of navigator.stack) navigator.close(entry);
  void navigator.pushView(<h1>Home</h1>);

  hideLoading();
  await expect.element(page.getByRole("heading", { name: "Home" })).toBeVisible();
  showLoading("second");
  await expect.element(page.getByRole("dialog", { name: "second" })).toBeVisible();
});

test.each([
  ["the close button", () => dialog.getByRole("button", { name: "close" }).click()],
  ["the back button", async () => void navigator.back()],
])("%s closes a dialog before its callback runs", async (_, dismiss) => {
  const onClose = vi.fn(() => navigator.stack.length);
  customGeneralDialog("Try later", "Locked", "error", { onClose });
  await expect.element(dialog).toBeVisible();
  await dismiss();
  await expect.element(dialog).not.toBeInTheDocument();
  expect(onClose.mock.results).toMatchObject([{ value: 1 }]);
});

test("a dialog that must be agreed to has one way out", async () => {
  const callback = vi.fn();
  errorDialogWithButtonOk("Points are used up", "Sorry", callback);
  await expect.element(dialog).toBeVisible();
  navigator.back();
  expect(dialog.getByRole("button").elements()).toHaveLength(1);
  expect(callback).not.toHaveBeenCalled();

  await dialog.getByRole("button", { name: "ok" }).click();
  await expect.element(dialog).not.toBeInTheDocument();
  expect(callback).toHaveBeenCalledOnce();
});

test("an error takes the spinner's place, with the back end's formatting", async () => {
  showLoading();
  errorDialog("Locked", "Wrong <b>five</b> times");
  await expect.element(dialog.getByText("five")).toHaveStyle({ fontWeight: "700" });
  await expect.poll(() => dialog.elements().length).toBe(1);
});

test("a server's own error page is not for shoppers", async () => {
  errorDialog("", "<title>503</title><h1>503 Service Temporarily Unavailable</h1>");
  await expect.element(dialog).toHaveTextContent("some_thing_wrong");
});

test("a button closes its alert before it does anything else", async () => {
  const retry = vi.fn(() => navigator.stack.length);
  void showAlert({ title: "Offline", content: "Check", buttons: [{ label: "RETRY", onPress: retry }] });
  await page.getByRole("dialog", { name: "Offline" }).getByRole("button", { name: "RETRY" }).click();
  expect(retry.mock.results).toMatchObject([{ value: 1 }]);
});
