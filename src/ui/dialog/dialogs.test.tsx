/*
 * Checks dialogs and spinners in a browser, through the one navigator that they share. The set-up
 * puts a page below and draws the stack; a test then opens something, leaves it by a button or by
 * going back, and compares what its promise gives with what is still in the document. Tasks that
 * are ended by hand fix the order in which waits finish. The clean-up closes what is left, as the
 * stack outlives a test.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { navigator } from "~/ui/navigator/Navigator";
import { NavigatorView } from "~/ui/navigator/NavigatorView";
import { ask } from "./ask";
import { behindLoading, LEFT, untilLeft } from "./behindLoading";
import { customGeneralDialog } from "./customGeneralDialog";
import { errorDialog } from "./messageDialogs";

const dialog = page.getByRole("dialog");

beforeEach(async () => {
  void navigator.pushView(<h1>Cart</h1>);
  await render(<NavigatorView />);
});

afterEach(() => {
  for (const entry of navigator.stack) navigator.close(entry);
});

/** A task that ends when it is told to. */
function task() {
  // The executor runs at once, so this is already the real resolve when it is returned.
  let finish = (_result?: unknown) => {};
  const promise = new Promise(resolve => (finish = resolve));
  return { run: () => promise, finish };
}

test("two tasks share a spinner, which stays until both are done and goes whatever happens", async () => {
  const [first, second] = [task(), task()];
  const answers = [behindLoading(first.run), behindLoading(second.run)];
  // Neither task has a way to leave it, so the dialog takes the back button and stays.
  navigator.back();
  await expect.element(dialog).toBeVisible();
  expect(dialog.elements()).toHaveLength(1);

  first.finish(1);
  expect(await answers[0]).toBe(1);
  await expect.element(dialog).toBeVisible();
  // Resolving with a rejected promise makes the task fail. The wait ends in a finally, so the
  // spinner goes after a failure too.
  second.finish(Promise.reject(new Error("offline")));
  await expect(answers[1]).rejects.toThrow("offline");
  await expect.element(dialog).not.toBeInTheDocument();
});

test("only a look-up can be left, and not while something else is on its way", async () => {
  const [order, first, second] = [task(), task(), task()];
  const ordered = behindLoading(order.run);
  // Joins the spinner of the order. While the order is among the waits, going back is held up for
  // both; once it is done, only the look-up is left, and going back ends it.
  const lookUp = untilLeft(first.run);
  navigator.back();
  order.finish("ordered");
  expect(await ordered).toBe("ordered");
  navigator.back();
  expect(await lookUp).toBe(LEFT);
  await expect.element(dialog).not.toBeInTheDocument();

  const covered = untilLeft(second.run);
  // The task does find something, but the page is no longer the one where the look-up began, so
  // LEFT comes instead.
  void navigator.pushView(<h1>Home</h1>);
  second.finish("found");
  expect(await covered).toBe(LEFT);
});

test("a spinner that went with its page doesn't keep the next one away", async () => {
  const first = task();
  const answer = behindLoading(first.run, "first");
  // Takes the spinner away while the first wait still counts. The next call must see that its
  // dialog is no longer in the stack, and open another.
  for (const entry of navigator.stack) navigator.close(entry);
  void navigator.pushView(<h1>Home</h1>);
  const second = task();
  void behindLoading(second.run, "second");
  await expect.element(page.getByRole("dialog", { name: "second" })).toBeVisible();
  // The second wait remains, so the end of the first must not close the new spinner.
  first.finish();
  await answer;
  await expect.element(page.getByRole("dialog", { name: "second" })).toBeVisible();
  second.finish();
});

test.each([
  ["the close button", () => dialog.getByRole("button", { name: "close" }).click()],
  ["the back button", async () => void navigator.back()],
])("%s closes a dialog before its callback runs", async (_, dismiss) => {
  // Notes how many entries are left when it is called: 1 is the page alone, 2 would mean that the
  // dialog was still there.
  const onClose = vi.fn(() => navigator.stack.length);
  void customGeneralDialog({ type: "error", title: "Locked", message: "Try later", onClose });
  await expect.element(dialog).toBeVisible();
  await dismiss();
  await expect.element(dialog).not.toBeInTheDocument();
  expect(onClose.mock.results).toMatchObject([{ value: 1 }]);
});

test("a dialog that must be agreed to has one way out", async () => {
  const callback = vi.fn();
  const dialogText = { title: "Sorry", message: "Points are used up", button: "ok" };
  void customGeneralDialog({ ...dialogText, barrierDismissible: false }).then(callback);
  await expect.element(dialog).toBeVisible();
  navigator.back();
  expect(dialog.getByRole("button").elements()).toHaveLength(1);
  expect(callback).not.toHaveBeenCalled();

  await dialog.getByRole("button", { name: "ok" }).click();
  await expect.element(dialog).not.toBeInTheDocument();
  expect(callback).toHaveBeenCalledOnce();
});

test("an error shows the back end's formatting", async () => {
  errorDialog({ title: "Locked", message: "Wrong <b>five</b> times" });
  await expect.element(dialog.getByText("five")).toHaveStyle({ fontWeight: "700" });
});

test("a server's own error page is not for shoppers", async () => {
  errorDialog({ message: "<title>503</title><h1>503 Service Temporarily Unavailable</h1>" });
  await expect.element(dialog).toHaveTextContent("some_thing_wrong");
});

test("a question gives the answer once it is closed, and none to the back button", async () => {
  const question = { title: "Delete?", answers: { keep: "Keep", remove: "Remove" } };
  const answer = ask(question);
  await dialog.getByRole("button", { name: "Remove" }).click();
  expect([await answer, navigator.stack.length]).toEqual(["remove", 1]);

  const second = ask(question);
  // With two answers, going back picks neither; it gives a name only where there is just one.
  navigator.back();
  expect(await second).toBeUndefined();
});

test("a question stays until its answer has done what it should", async () => {
  // Refuses the first press and accepts those after it.
  const onAnswer = vi.fn().mockResolvedValueOnce(false).mockResolvedValue(true);
  const isAnswered = vi.fn();
  void ask({ title: "Wake up?", answers: { yes: "Yes" }, onAnswer }).then(isAnswered);
  const yes = dialog.getByRole("button", { name: "Yes" });
  await yes.click();
  expect([onAnswer.mock.calls, isAnswered.mock.calls]).toEqual([[["yes"]], []]);
  await yes.click();
  expect(isAnswered).toHaveBeenCalledWith("yes");
});

test("long answers stand below each other, the way on above", async () => {
  const answers = { cancel: "Cancel this payment for good", on: "Continue with the payment" };
  void ask({ title: "Cancel?", answers });
  await expect.element(dialog.getByText("Cancel?")).toBeVisible();
  // Both lists keep the order of the object: the way on comes last in it, yet has to be drawn on
  // top.
  const [cancel, on] = Object.values(answers).map(name => dialog.getByRole("button", { name }).element());
  expect(on.getBoundingClientRect().bottom).toBeLessThan(cancel.getBoundingClientRect().top);
  expect(on.getBoundingClientRect().width).toBe(cancel.getBoundingClientRect().width);
});
