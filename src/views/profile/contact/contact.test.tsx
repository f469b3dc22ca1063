/*
 * Runs the contact pages in a browser against a sandbox back end, from the profile page to the
 * stored result. Most steps follow one path: enter a phone number or address, read the code from
 * the sandbox's last message, and enter it. The sandbox can also be told to fail a request, which
 * is how refusals and lost answers are brought about.
 */
import { afterEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { GlobalConfig } from "~/core/GlobalConfig";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";

/**
 * Takes the last match, because an earlier page or dialog can hold a button of the same name.
 */
const button = (name: string) => page.getByRole("button", { name, exact: true }).last();
const code = page.getByLabelText("nhập mã OTP");
const enterCode = async (text: string) => {
  await code.fill(text);
  await button("Tiếp tục").click();
};
/**
 * Reads whatever message came last, so a test has to wait until its own code was sent before
 * calling this.
 */
const lastCode = async () => (await sandbox.lastMessage()).code;
const open = async (member: string) => {
  await startApp({ member });
  await openPage("/profile_info");
};
/** A member without an email enters one and waits for its code, on a clock that the test can turn on. */
const askForEmailCode = async () => {
  // Only the date is faked. Timers stay real, so the app keeps running while a test moves the
  // clock forward.
  vi.useFakeTimers({ toFake: ["Date"], shouldAdvanceTime: true });
  await open("0356789012");
  void navigator.push("/update_email", { confirm: true });
  await page.getByLabelText("Email").fill("han@my-zu.example");
  await button("Cập nhật ngay").click();
  await expect.element(code).toBeVisible();
};

// Puts the real clock back, so that a moved date doesn't reach the next test.
afterEach(() => void vi.useRealTimers());

test("a new phone number takes the PIN and the code that is sent there, and shows also where the last answer gets lost", async () => {
  await open("0912345678");
  await button("0912 345 678").click();
  await page.getByLabelText("Mã PIN").fill("258013");
  await button("Xác nhận").click();

  const phone = page.getByLabelText("Số điện thoại mới");
  await phone.fill("0987654321");
  await button("Thay đổi").click();
  // This number belongs to another account. The refusal has to be closed before the field can be
  // used again.
  const refusal = page.getByRole("dialog").filter({ hasText: "đã được dùng cho một tài khoản khác" });
  await refusal.getByRole("button").click();

  await phone.fill("0909090909");
  await button("Thay đổi").click();
  await expect.element(page.getByText("09*****909")).toBeVisible();
  const right = await lastCode();
  // Makes sure that the code is wrong: 000000 serves, unless that happens to be the right one, and
  // then 000001 does.
  await enterCode(right === "000000" ? "000001" : "000000");
  await expect.element(page.getByText("Mã xác thực không đúng")).toBeVisible();
  // Loses the answer to the check of the code. The right code must still end in the success
  // message and the new number on the profile.
  await sandbox.fail({ path: "/api/loyalty/user-profile/change-phone-verification", drop: "answer" });
  await enterCode(right);
  await expect.element(page.getByText("Đã cập nhật thông tin.")).toBeVisible();
  await expect.element(button("0909 090 909")).toBeVisible();
});

test("a confirmed address is changed for another one", async () => {
  await open("0912345678");
  await button("thuha@my-zu.example").click();
  await page.getByLabelText("Mã PIN").fill("258013");
  await button("Xác nhận").click();
  await page.getByLabelText("Email mới").fill("ha.nguyen@my-zu.example");
  await button("Thay đổi").click();
  await expect.element(page.getByText("ha.*****@my-zu.example")).toBeVisible();
  await enterCode(await lastCode());
  await expect.element(button("ha.nguyen@my-zu.example")).toBeVisible();
});

// Opening the page is enough to send the code, so the first message is checked before any button
// is pressed.
test("an address that isn't confirmed gets a code at once, and another one can take its place", async () => {
  await open("0987654321");
  void navigator.push("/verify_email", { confirm: true });
  await expect.element(page.getByText("qua*****@my-zu.example")).toBeVisible();
  expect((await sandbox.lastMessage()).to).toBe("quanngon@my-zu.example");
  await button("Dùng email khác").click();
  await page.getByLabelText("Email").fill("quan@my-zu.example");
  await button("Cập nhật ngay").click();
  await expect.element(page.getByText("qua*****@my-zu.example")).toBeVisible();
  // Both addresses are masked as qua*****, so the screen can't tell the two codes apart. Waiting
  // for the recipient keeps lastCode from reading the code of the first address.
  await expect.poll(async () => (await sandbox.lastMessage()).to).toBe("quan@my-zu.example");
  await enterCode(await lastCode());
  await expect
    .poll(() => GlobalConfig.userInfoLoyalty)
    .toMatchObject({
      email: "quan@my-zu.example",
      emailConfirmed: true,
    });
  // The page has closed itself after the right code.
  expect(navigator.pageName).toBe("/profile_info");
});

test("an address stays to be tried again where its code can't be sent", async () => {
  await open("0987654321");
  // Has to be set before the page opens, since opening it sends the code. The form then appears
  // with the known address in it, and the second attempt goes through.
  await sandbox.fail({ path: "/api/loyalty/user-profile/add-email", status: 500 });
  void navigator.push("/verify_email", { confirm: true });
  await expect.element(page.getByLabelText("Email")).toHaveValue("quanngon@my-zu.example");
  await button("Cập nhật ngay").click();
  await expect.element(code).toBeVisible();
});

// Each row gives the request that is refused, the flag in its answer and the title of the dialog.
test.each([
  ["a code of a locked member", "add-email-verification", "isLocked", "Tài khoản tạm khóa"],
  ["one code too many", "add-email", "isShowPopup", "Lỗi"],
])("%s is refused with a dialog, which closes the page", async (_, path, flag, title) => {
  await askForEmailCode();
  vi.advanceTimersByTime(61_000);
  // The refusal comes with status 200, so the page has to find it in the flag and not in the
  // status.
  const message = { succeeded: false, data: { [flag]: true }, error: { message: "Thử lại sau." } };
  await sandbox.fail({ path: `/api/loyalty/user-profile/${path}`, status: 200, body: { message } });
  // A lock is met when a code is checked, the other refusal when a code is sent again.
  if (flag === "isLocked") await enterCode("000000");
  else await button("Gửi lại mã OTP").click();
  await expect.element(page.getByText("Thử lại sau.")).toBeVisible();
  // The page stays beneath the dialog and closes only once the dialog is answered.
  expect(navigator.pageName).toBe("/update_email");
  await page.getByRole("dialog", { name: title }).getByRole("button").click();
  await expect.poll(() => navigator.pageName).toBe("/profile_info");
});

test("a code that came again without a reference is as good as the first one", async () => {
  await askForEmailCode();
  vi.advanceTimersByTime(121_000);
  // The answer reports success but names no reference. The code entered afterwards must still be
  // taken.
  const message = { succeeded: true, data: { otpSent: true } };
  await sandbox.fail({ path: "/api/loyalty/user-profile/add-email", status: 200, body: { message } });
  await button("Gửi lại mã OTP").click();
  await expect.element(page.getByText("Gửi lại sau")).toBeVisible();
  await enterCode(await lastCode());
  await expect.poll(() => GlobalConfig.userInfoLoyalty?.email).toBe("han@my-zu.example");
});
