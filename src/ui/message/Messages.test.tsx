import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { AppSnackBar } from "./AppSnackBar";
import { Messages } from "./Messages";
import { errorToast } from "./toasts";

test("a message is announced, leaves the focus alone and goes when its time is over", async () => {
  const onClose = vi.fn();
  const screen = await render(
    <>
      <input aria-label="Phone" />
      <Messages />
    </>,
  );
  const input = screen.getByLabelText("Phone");
  await input.click();

  AppSnackBar.showFlushbar("No connection", { duration: 300, onClose });
  await expect.element(screen.getByRole("status")).toHaveTextContent("No connection");
  await expect.element(input).toHaveFocus();
  expect(onClose).not.toHaveBeenCalled();

  await expect.element(screen.getByRole("status")).not.toBeInTheDocument();
  expect(onClose).toHaveBeenCalledOnce();
});

test("of two messages at one place the later one is seen", async () => {
  await render(<Messages />);
  AppSnackBar.showFlushbar("First");
  AppSnackBar.showFlushbar("Second");
  await expect.element(page.getByText("Second")).toBeVisible();
  await expect.element(page.getByText("First")).not.toBeVisible();
});

test("a toast can be closed before its time", async () => {
  await render(<Messages />);
  errorToast("Not saved");
  const toast = page.getByRole("alert");
  await toast.getByRole("button", { name: "close" }).click();
  await expect.element(toast).not.toBeInTheDocument();
});
