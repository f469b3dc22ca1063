/*
 * Follows the one-time code from the phone page to the page for a new PIN, for a newcomer, an
 * account of the till and one that was long unused. Codes are read from the last message that the
 * sandbox sent. The clock is faked so that a case can jump past the wait for a new code or past
 * the code's expiry.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";

const VERIFICATION = "/api/loyalty/registration/otp-verification";

const button = (name: string) => page.getByRole("button", { name, exact: true });
const code = page.getByLabelText("nhập mã OTP");
const resend = page.getByRole("button", { name: "Gửi lại mã" });
const newPin = page.getByRole("heading", { name: "Tạo mã PIN", exact: true });
const lastCode = async () => (await sandbox.lastMessage()).code;

beforeEach(async () => {
  // Only `Date` is faked, so real timers keep driving the page, and the faked time moves on with
  // the real one. It is set before the app starts, so the app never sees the real date.
  vi.useFakeTimers({ toFake: ["Date"], shouldAdvanceTime: true });
  await startApp();
});

afterEach(() => void vi.useRealTimers());

/**
 * A number may be typed without its leading 0: 909090909 is shown as 09*****909 on the code page.
 */
async function openCodePage(phone: string) {
  await openPage("/sign_in");
  await page.getByLabelText("Số điện thoại").fill(phone);
  await button("Tiếp tục").click();
}

/** The field is ready without a tap, also after a refusal and its dialog. */
async function enterCode(text: string) {
  await expect.element(code).toHaveFocus();
  await userEvent.keyboard(text);
  await button("Tiếp tục").click();
}

test("a newcomer whose code was wrong, then too late, gets in with another one", async () => {
  await openCodePage("909090909");
  await expect.element(page.getByText("09*****909")).toBeVisible();
  const first = await lastCode();
  // Picks a code that is surely wrong, even if the one sent happens to be 000000.
  await enterCode(first === "000000" ? "000001" : "000000");
  await expect.element(page.getByText("Mã xác thực không đúng")).toBeVisible();

  expect(resend.elements()).toEqual([]);
  // After 121 seconds the right code is too old. The app notices this itself: the count of one
  // below is the earlier wrong code, so the late one was never sent.
  vi.advanceTimersByTime(121_000);
  await enterCode(first);
  await page.getByRole("dialog", { name: "Mã OTP đã hết hạn" }).getByRole("button").click();
  expect(await sandbox.requests(VERIFICATION)).toHaveLength(1);

  await resend.click();
  await expect.element(page.getByText("Gửi lại sau")).toBeVisible();
  await enterCode(await lastCode());
  await expect.element(newPin).toBeVisible();
});

test("only the back end locks the code page, and the next code that it sends unlocks it", async () => {
  await openCodePage("909090909");
  await expect.element(page.getByText("09*****909")).toBeVisible();
  // The resend button isn't there at first; 61 seconds bring it up.
  vi.advanceTimersByTime(61_000);
  await code.fill("000000");
  await sandbox.fail({ path: "/api/loyalty/registration/resend-otp", status: 500 });
  await resend.click();
  await expect.element(page.getByText("Đã có lỗi xảy ra")).toBeVisible();

  const error = { message: "Thử lại sau <b>30 phút</b>." };
  await sandbox.fail({
    path: VERIFICATION,
    body: { message: { succeeded: false, data: { isLocked: true }, error } },
  });
  // The digits weren't typed again, so this press also shows that the failed resend left them in
  // the field.
  await button("Tiếp tục").click();
  await page.getByRole("dialog", { name: "Tài khoản tạm khóa" }).getByRole("button").click();
  // Six digits would normally enable the button. It stays disabled after the lock until a new code
  // has been sent.
  await code.fill("000000");
  await expect.element(button("Tiếp tục")).toBeDisabled();

  await resend.click();
  await expect.element(page.getByText("Gửi lại sau")).toBeVisible();
  await enterCode(await lastCode());
  await expect.element(newPin).toBeVisible();
});

test("an account of the till gets its first PIN for its code", async () => {
  await openCodePage("868123456");
  await expect.element(page.getByText("08*****456")).toBeVisible();
  await button("Đăng ký tại đây").click();
  await button("Nhập mã OTP").click();
  await enterCode(await lastCode());
  await expect.element(newPin).toBeVisible();
  // Takes the first token request, which must carry the account's own username and the flag for an
  // account of the till, not the phone number that was typed.
  const [{ body }] = await sandbox.requests("/api/loyalty/auth/token");
  expect(body).toMatchObject({ username: "zu100005", isPosAccount: true });
});

// Such an account has to be confirmed in one more step before the code page appears; from there it
// goes on like a newcomer.
test("an account that slept for a year wakes up with a code", async () => {
  await openCodePage("971234567");
  await button("Đăng ký tại đây").click();
  await button("Xác nhận").click();
  await expect.element(page.getByText("09*****567")).toBeVisible();
  await enterCode(await lastCode());
  await expect.element(newPin).toBeVisible();
});
