/*
 * Draws the message area in a browser and checks what a shopper would meet there: roles, focus,
 * time, order and place. The tests put messages in through AppSnackBar or errorToast, and Messages
 * redraws because it observes the list. That list is one object for the whole module, so it is
 * emptied after each test.
 */
import { flushSync } from "react-dom";
import { afterEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { PageFoot } from "~/ui/PageFoot";
import { AppSnackBar } from "./AppSnackBar";
import { Messages } from "./Messages";
import { messageList } from "./messageList";
import { errorToast } from "./toasts";

afterEach(() => {
  messageList.closeAll();
});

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

  AppSnackBar.showFlushbar("No connection", { onClose });
  await expect.element(screen.getByRole("status")).toHaveTextContent("No connection");
  await expect.element(input).toHaveFocus();
  expect(onClose).not.toHaveBeenCalled();

  // Its 13 letters would need 910 ms, so the shortest time of 4000 counts, and 300 for leaving
  // come on top.
  await expect.element(screen.getByRole("status")).not.toBeInTheDocument();
  expect(onClose).toHaveBeenCalledOnce();
});

test("a message stays as long as what can be done about it has the focus", async () => {
  await render(<Messages />);
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const action = { label: "Undo", onPress: () => {} };
  // Without flushSync the button might not be drawn yet when the next line looks it up.
  flushSync(() => AppSnackBar.showFlushbar("Removed", { action }));
  const undo = page.getByRole("button", { name: "Undo" }).element() as HTMLElement;
  flushSync(() => undo.focus());
  // The timer would have run out after 4300 ms, but the focus has cleared it.
  vi.advanceTimersByTime(60_000);
  expect(messageList.messages).toHaveLength(1);
  // Losing the focus starts the whole time anew, not what was left of it.
  flushSync(() => undo.blur());
  vi.advanceTimersByTime(60_000);
  expect(messageList.messages).toEqual([]);
});

test("messages that come together stand above each other, each once", async () => {
  await render(<Messages />);
  // The second "No card" closes the first and goes to the end. With the last message there are
  // then three, the most that the list keeps.
  for (const message of ["No card", "Points applied", "No card", "Not on delivery"])
    AppSnackBar.showFlushbar(message);
  const all = page.getByRole("status");
  await expect
    .poll(() => all.elements().map(it => it.textContent))
    .toEqual(["Points applied", "No card", "Not on delivery"]);
  const [first, second, third] = all.elements().map(it => it.getBoundingClientRect());
  expect(first.bottom).toBeLessThan(second.top);
  expect(second.bottom).toBeLessThan(third.top);
});

test("a toast can be closed before its time", async () => {
  await render(<Messages />);
  errorToast("Not saved");
  const toast = page.getByRole("alert");
  await toast.getByRole("button", { name: "close" }).click();
  await expect.element(toast).not.toBeInTheDocument();
});

test.each([
  ["end", "above"],
  ["start", "at the end"],
])("with a button at the %s of the page, a message stands %s", async (alignContent, expected) => {
  await render(
    <div style={{ position: "fixed", inset: 0, display: "grid", alignContent }}>
      <PageFoot>
        <PrimaryButton>Continue</PrimaryButton>
      </PageFoot>
      <Messages />
    </div>,
  );
  AppSnackBar.showFlushbar("No connection");
  await expect.element(page.getByText("No connection")).toBeVisible();
  const button = page.getByRole("button", { name: "Continue" }).element().getBoundingClientRect();
  // Measured anew at each poll, while the button's place is taken once. Within 20 pixels of the
  // window's lower edge counts as the end.
  const place = () => {
    const { bottom } = page.getByRole("status").element().getBoundingClientRect();
    return bottom <= button.top ? "above" : bottom > innerHeight - 20 ? "at the end" : "over it";
  };
  await expect.poll(place).toBe(expected);
});
