/*
 * Walks through changing the PIN and the security question as a member would, each from the
 * security page. That page lies beneath, so the tests can tell that a flow has closed by finding
 * it on top again.
 */
import { beforeEach, expect, test } from "vitest";
import { page } from "vitest/browser";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";

/**
 * The last match is taken, as pages further down the stack may have a button of the same name.
 */
const button = (name: string) => page.getByRole("button", { name, exact: true }).last();
const enter = async (pin: string, next: string) => {
  await page.getByLabelText("Mã PIN").last().fill(pin);
  await button(next).click();
};

beforeEach(async () => {
  await startApp({ member: "0912345678" });
  await openPage("/app_security");
});

test("a new PIN is neither the old one nor too easy, and holds from then on", async () => {
  void navigator.push("/change_pin", {});
  await enter("258013", "Tiếp tục");
  await expect.element(page.getByText("Nhập mã PIN mới")).toBeVisible();
  // No button is tapped here: the message has to appear from typing alone.
  await page.getByLabelText("Mã PIN").fill("258013");
  await expect.element(page.getByText("Mã PIN mới phải khác mã PIN hiện tại.")).toBeVisible();
  await enter("495172", "Tiếp tục");
  await expect.element(page.getByText("Nhập lại mã PIN để xác nhận")).toBeVisible();
  await enter("495172", "Tiếp tục");
  await expect.element(page.getByText("Mã PIN mới đã được cập nhật.")).toBeVisible();
  expect(navigator.pageName).toBe("/app_security");
  // Exactly one request, so the attempt with the old PIN never got to the back end.
  expect(await sandbox.requests("/api/loyalty/user-profile/change-pin")).toHaveLength(1);
});

const message = { succeeded: false, error: { title: "Mã đã hết hạn", message: "Vui lòng thử lại." } };

// In the first row the back end says no. In the second its answer is lost, so the words may only
// say that the change could have happened.
test.each([
  ["refused", { status: 200, body: { status: "success", message } }, "Mã đã hết hạn"],
  ["unanswered", { drop: "answer" as const }, /có thể đã được cập nhật/],
])(
  "another security question takes the PIN, and after a change that was %s begins with it anew",
  async (_, fault, words) => {
    // Runs the whole way from opening the page, so the second call fails unless the PIN is asked
    // for again.
    const change = async () => {
      void navigator.push("/change_security_question", {});
      await enter("258013", "Xác nhận");
      await page.getByRole("combobox", { name: "Câu hỏi" }).click();
      await page.getByRole("option").nth(1).click();
      await page.getByRole("textbox", { name: "Câu trả lời" }).fill("Bông");
      await button("Lưu").click();
    };
    // Only the first change meets the fault; the second one succeeds without the sandbox being
    // healed.
    await sandbox.fail({ path: "/api/loyalty/recovery/change-security-question", ...fault });
    await change();
    await expect.element(page.getByText(words)).toBeVisible();
    expect(navigator.pageName).toBe("/app_security");
    await page.getByRole("dialog").getByRole("button").click();

    await change();
    await expect.element(page.getByText("Câu hỏi bảo mật đã được cập nhật.")).toBeVisible();
  },
);
