/*
 * Shows the PIN view in a bare navigator, without the app around it, and replaces the answers of
 * `PinRepository` one call at a time. The real `confirmPin` and `confirmQuestionChange` run in
 * between, so the cases cover the way from the typed digits to the repository and back to the
 * host's callbacks. Button and field names are translation keys, since no texts are loaded.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { lost } from "~/core/Answer";
import { PinRepository } from "~/repository/sign-in/PinRepository";
import { navigator } from "~/ui/navigator/Navigator";
import { NavigatorView } from "~/ui/navigator/NavigatorView";
import { VerifyPinBeforeActionView } from "./VerifyPinBeforeActionView";

/**
 * A spy without an implementation still calls the real method, so each case queues an answer with
 * `mockResolvedValueOnce` before it presses the button.
 */
const verifyPin = vi.spyOn(PinRepository, "verifyPin");
const requestResetQuestion = vi.spyOn(PinRepository, "requestResetQuestion");
const onVerified = vi.fn();
const onResetCode = vi.fn();

const field = page.getByRole("textbox", { name: "pin_code" });
const confirm = page.getByRole("button", { name: "confirm" });
const refusal = page.getByRole("alert");

/**
 * The given props are spread last and so win over the defaults. The promise of `pushView` isn't
 * awaited because it settles only when the page is closed.
 */
async function show(props: Partial<Parameters<typeof VerifyPinBeforeActionView>[0]>) {
  const view = <VerifyPinBeforeActionView title="Pay" {...{ onVerified, onResetCode }} {...props} />;
  void navigator.pushView(view);
  await render(<NavigatorView />);
}

beforeEach(() => {
  vi.clearAllMocks();
  // The navigator is shared by the whole module, so pages of the previous case would otherwise
  // still be on its stack.
  for (const entry of navigator.stack) navigator.close(entry);
});

test("only the button sends the PIN; a wrong one is told, the right one handed on", async () => {
  await show({ actionName: "SPEND_POINT" });
  // Five digits leave the button disabled and six enable it, yet nothing has been sent by then.
  await field.fill("25801");
  await expect.element(confirm).toBeDisabled();
  await field.fill("258014");
  await expect.element(confirm).toBeEnabled();
  expect(verifyPin).not.toHaveBeenCalled();

  verifyPin.mockResolvedValueOnce({ refusal: { isLocked: false, errorTitle: "", errorMsg: "4 tries left" } });
  await confirm.click();
  await expect.element(refusal).toHaveTextContent("4 tries left");
  await expect.element(field).toHaveFocus();
  // The view keeps the refusal in its state. The message hides while there are digits and returns
  // once the field is empty, as it is right after a refusal.
  await field.fill("2");
  await expect.element(refusal).not.toBeInTheDocument();
  await field.fill("");
  await expect.element(refusal).toBeVisible();

  verifyPin.mockResolvedValueOnce({ data: { verifyAt: "2024-05-07", ref: "r1" } });
  await field.fill("258013");
  await confirm.click();
  // The view renames `verifyAt` to `timeVerify` and adds the PIN that was typed, which the answer
  // doesn't contain.
  const proof = { pin: "258013", ref: "r1", timeVerify: "2024-05-07" };
  await expect.poll(() => onVerified.mock.calls).toEqual([[true, proof]]);
  expect(verifyPin).toHaveBeenLastCalledWith("258013", "SPEND_POINT");
  await expect.element(field).toHaveValue("");
});

test("a locked account is a dialog, and without an answer the digits stay", async () => {
  await show({});
  await field.fill("258014");
  // A lost answer is no refusal and holds no data, so `submit` returns before it clears the code.
  // The button stays enabled for another try with the same digits.
  verifyPin.mockResolvedValueOnce(lost());
  await confirm.click();
  await expect.element(page.getByRole("dialog")).not.toBeInTheDocument();
  await expect.element(confirm).toBeEnabled();

  // With an empty title the dialog falls back to the key for a locked account. "30 minutes"
  // matches exactly only because the `<b>` is rendered as an element and not shown as text.
  const locked = { isLocked: true, errorTitle: "", errorMsg: "Wait <b>30 minutes</b>" };
  verifyPin.mockResolvedValueOnce({ refusal: locked });
  await confirm.click();
  await expect.element(page.getByRole("dialog", { name: "temporarily_locked" })).toBeVisible();
  await expect.element(page.getByText("30 minutes", { exact: true })).toBeVisible();
  expect(refusal.elements()).toHaveLength(0);
  expect(onVerified).not.toHaveBeenCalled();
});

test("for the security question the PIN is traded for a code", async () => {
  // `showPinToggle: false` still offers the toggle, since the view asks only whether the prop was
  // given. `hideForgotPin` also changes the button's label from "confirm" to "continue".
  await show({ resetQuestionMode: true, hideForgotPin: true, showPinToggle: false });
  expect(page.getByRole("button", { name: "forgot_pin" }).elements()).toHaveLength(0);
  await expect.element(page.getByRole("button", { name: "show_pin" })).toBeVisible();
  requestResetQuestion.mockResolvedValueOnce({ data: "code-1" });
  await field.fill("258013");
  await page.getByRole("button", { name: "continue" }).click();
  await expect.poll(() => onResetCode.mock.calls).toEqual([["code-1"]]);
  expect([onVerified, verifyPin].flatMap(({ mock }) => mock.calls)).toEqual([]);
});
