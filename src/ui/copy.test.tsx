/*
 * Runs `copy` and `share` inside the started app, with the browser's own clipboard and share
 * functions replaced. One test makes writing fail and follows the text into the dialog; the other
 * takes sharing away and follows the link to the clipboard.
 */
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { openPage } from "~/testing/openPage";
import { startApp } from "~/testing/startApp";
import { copy } from "./copy";
import { share } from "./share";

test("what the browser doesn't let the app copy can be marked by hand", async () => {
  const refusal = new DOMException("Write permission denied.", "NotAllowedError");
  vi.spyOn(navigator.clipboard, "writeText").mockRejectedValue(refusal);
  const tellCopied = vi.fn();
  await startApp();
  await openPage("/account-setting");
  // Not awaited: `copy` goes on only once its dialog is closed, which doesn't happen here.
  void copy("ZU-2027", tellCopied);

  const code = page.getByRole("dialog", { name: /Không sao chép được/ }).getByText("ZU-2027");
  // A double click alone could stop at the hyphen; `userSelect: "all"` marks the whole code.
  await code.click({ clickCount: 2 });
  expect(getSelection()?.toString()).toBe("ZU-2027");
  expect(tellCopied).not.toHaveBeenCalled();
});

test("what no other app can be given is there to be pasted", async () => {
  Object.defineProperty(navigator, "share", { value: undefined });
  const written = vi.spyOn(navigator.clipboard, "writeText").mockResolvedValue();
  await startApp();
  await openPage("/account-setting");
  expect(await share({ url: "https://zu.test/1" })).toBe(true);
  await expect.element(page.getByText("Đã sao chép.")).toBeVisible();
  expect(written).toHaveBeenCalledWith("https://zu.test/1");
});
