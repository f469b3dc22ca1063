/*
 * Signs in accounts of different kinds, most of them by a one-time code. The phone number decides
 * which way the app takes: to a newcomer's code page, to an account of the till or to one that has
 * slept. The codes are read from the sandbox's last message, and the page's clock is moved by
 * hand, so that minutes pass at once. A code that is accepted leads to the choice of a PIN.
 */
import type { Page } from "playwright";
import { expect, test } from "vitest";
import { openApp, sandbox } from "./harness";

const VERIFICATION = "/api/loyalty/registration/otp-verification";

async function openCodePage(phone: string): Promise<Page> {
  const page = await openApp({ firstLaunch: true });
  // The clock is taken over before the number goes in, so that the code page's countdown already
  // runs on it.
  await page.clock.install();
  await page.getByLabel("Nhập số điện thoại").fill(phone);
  await page.getByRole("button", { name: "Tiếp tục" }).click();
  return page;
}

/** The field is ready without a tap, also after a refusal and its dialog. */
async function enterCode(page: Page, code: string) {
  await page.getByLabel("nhập mã OTP").and(page.locator(":focus")).pressSequentially(code);
  await page.getByRole("button", { name: "Đăng nhập", exact: true }).click();
}

const resend = (page: Page) => page.getByRole("button", { name: "Gửi lại mã" });
const newPin = (page: Page) => page.getByRole("heading", { name: "Tạo mã PIN", exact: true });

test("a newcomer whose code was wrong, then too late, gets in with another one", async () => {
  const page = await openCodePage("909090909");
  await page.getByText("09*****909").waitFor();
  const { code } = await sandbox.lastMessage();
  // Wrong in any case: should the real code be 000000, then 000001 goes in.
  await enterCode(page, code === "000000" ? "000001" : "000000");
  await page.getByText("Mã xác thực không đúng").waitFor();

  // `count()` doesn't wait, so this tells that the button is missing right now, while the
  // countdown runs. In the next test it is there after 61 seconds.
  expect(await resend(page).count()).toBe(0);
  // Just over two minutes, which makes the right code too late.
  await page.clock.fastForward(121_000);
  await enterCode(page, code);
  await page.getByRole("dialog", { name: "Mã OTP đã hết hạn" }).getByRole("button").click();
  // The one request is that of the wrong code. The late one was turned down by the app itself and
  // never sent.
  expect(await sandbox.requests(VERIFICATION)).toHaveLength(1);

  await resend(page).click();
  // The countdown is back once the new code is out. Read any earlier, the last message could still
  // be the old one.
  await page.getByText("Gửi lại sau").waitFor();
  await enterCode(page, (await sandbox.lastMessage()).code);
  await newPin(page).waitFor();
});

test("only the back end locks the code page, and the next code that it sends unlocks it", async () => {
  const page = await openCodePage("909090909");
  await page.getByText("09*****909").waitFor();
  // Long enough for the button to appear, but short of the 121 seconds after which the first test
  // finds its code too late.
  await page.clock.fastForward(61_000);
  // Typed but not sent yet. The digits must outlast the failed resend, since the sign-in button
  // sends them further down.
  await page.getByLabel("Nhập mã OTP").pressSequentially("000000");
  await sandbox.fail({ path: "/api/loyalty/registration/resend-otp", status: 500 });
  await resend(page).click();
  await page.getByText("Đã có lỗi xảy ra").waitFor();

  const error = { message: "Thử lại sau <b>30 phút</b>." };
  await sandbox.fail({
    path: VERIFICATION,
    body: { message: { succeeded: false, data: { isLocked: true }, error } },
  });
  await page.getByRole("button", { name: "Đăng nhập", exact: true }).click();
  await page.getByRole("dialog", { name: "Tài khoản tạm khóa" }).getByRole("button").click();
  await page.getByLabel("Nhập mã OTP").pressSequentially("000000");
  // The field has its six digits again, so only the lock can keep the button disabled.
  expect(await page.getByRole("button", { name: "Đăng nhập", exact: true }).isDisabled()).toBe(true);

  await resend(page).click();
  await page.getByText("Gửi lại sau").waitFor();
  await enterCode(page, (await sandbox.lastMessage()).code);
  await newPin(page).waitFor();
});

test("an account of the till gets its first PIN for its code, and isn't signed in without one", async () => {
  const page = await openCodePage("868123456");
  await page.getByText("08*****456").waitFor();
  await page.getByRole("button", { name: "Đăng ký tại đây" }).click();
  await page.getByRole("dialog").getByRole("button", { name: "Nhập mã OTP" }).click();
  await enterCode(page, (await sandbox.lastMessage()).code);
  await newPin(page).waitFor();
  const [{ body }] = await sandbox.requests("/api/loyalty/auth/token");
  expect(body).toMatchObject({ username: "zu100005", isPosAccount: true });

  // A token was asked for above, but no PIN has been chosen, so the reload must find a guest.
  await page.reload();
  await page.getByRole("button", { name: "Đăng ký / Đăng nhập" }).waitFor();
});

test("an account that slept for a year wakes up with a code", async () => {
  const page = await openCodePage("971234567");
  // The same button as for the account of the till, but here a confirmation comes before the code.
  await page.getByRole("button", { name: "Đăng ký tại đây" }).click();
  await page.getByRole("button", { name: "Xác nhận" }).click();
  await page.getByText("09*****567").waitFor();
  await enterCode(page, (await sandbox.lastMessage()).code);
  await newPin(page).waitFor();
});

test("an e-mail address signs in; an unknown one leads to the phone number", async () => {
  const page = await openApp({ firstLaunch: true });
  await page.getByRole("button", { name: "Đăng nhập bằng email" }).click();
  const email = page.getByLabel("Nhập email");
  await email.fill("nobody@my-zu.example");
  // The Enter key sends this address and the button sends the next one, so both ways are tried.
  await email.press("Enter");
  await page.getByRole("button", { name: "Đăng ký" }).click();
  await page.getByRole("textbox", { name: "Nhập số điện thoại" }).waitFor();

  await page.goBack();
  await page.getByRole("button", { name: "Đóng" }).click();
  await email.fill("thuha@my-zu.example");
  await page.getByRole("button", { name: "Tiếp tục" }).click();
  await page.getByLabel("Nhập mã PIN").pressSequentially("258013");
  await page.getByRole("button", { name: "Đăng nhập", exact: true }).click();
  await page.getByText("Chào Thu Hà").waitFor();
});
