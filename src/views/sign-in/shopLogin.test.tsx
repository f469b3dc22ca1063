/*
 * Walks the sign-in by phone number through a real browser and the sandbox back end, from the
 * consents and the number to the code and the wait before another one. Before each test the app
 * starts afresh, the controller is read into login and the navigator is rendered over "/home", so
 * a test only pushes the page it begins with. The sent code is read back from the sandbox, and
 * time is moved by changing the controller's requestTime instead of waiting.
 */
import { runInAction } from "mobx";
import { beforeEach, expect, test } from "vitest";
import { page, userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import type { LoginFrom } from "~/model/sign-in/LoginFrom";
import { RegisterPhoneController } from "~/provider/sign-in/RegisterPhoneController";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";
import { NavigatorView } from "~/ui/navigator/NavigatorView";
import { InputPhone } from "./InputPhone";
import { VerifiedPhone } from "./VerifiedPhone";

const PHONE = "0912345678";
const from: LoginFrom = "other";
let login: RegisterPhoneController;

navigator.install({
  "/home": { page: async () => () => "home" },
  "/input-phone": { page: async () => InputPhone },
  "/verified-phone": { page: async () => VerifiedPhone },
});

const phone = page.getByRole("textbox", { name: "lx_input_phone_number" });
/**
 * The name holds the number with its middle masked: 0912345678 shows its first digit, five stars
 * and 5678. The field is therefore found only when the code page is about PHONE.
 */
const code = page.getByRole("textbox", { name: "lx_otp_input_hint 0*****5678" });
const next = page.getByRole("button", { name: "lx_next" });
const resend = page.getByRole("button", { name: "lx_resendotp" });
const refusal = page.getByRole("alert");

const lastCode = async () => (await sandbox.lastMessage()).code;

beforeEach(async () => {
  await sandbox.configure({ show_consent: 1 });
  await startApp();
  login = read(RegisterPhoneController);
  void navigator.replaceAll("/home");
  await render(<NavigatorView />);
});

test("a customer agrees, gets a code, and comes back signed in", async () => {
  void navigator.push("/input-phone", { from });
  // The boxes are told apart by their order on the page. With only the second ticked the button
  // must stay disabled, so one consent is not enough.
  const [consent, policy] = [0, 1].map(i => page.getByRole("checkbox").nth(i));
  await policy.click();
  await expect.element(next).toBeDisabled();
  await consent.click();
  await next.click();
  await expect.element(refusal).toHaveTextContent("lx_null_phone_number");
  await phone.fill("091234567");
  await expect.element(refusal).toHaveTextContent("lx_wrong_phone_number");
  // The international form must be rewritten to the local one: +84 gives way to 0 and the spaces
  // go.
  await phone.fill("+84 912 345 678");
  await expect.element(phone).toHaveValue(PHONE);
  await next.click();

  await expect.element(code).toHaveFocus();
  const right = await lastCode();
  // Raises the last digit by one, with 9 becoming 0, so the code has the right length but is sure
  // to be wrong: 123459 turns into 123450.
  await userEvent.keyboard(right.replace(/.$/, last => `${(Number(last) + 1) % 10}`));
  await expect.element(refusal).toHaveTextContent("lx_wrongOTP");
  // The keyboard types into whatever has the focus, so the right code can follow without a click
  // only if the field kept it after the refusal.
  await expect.element(code).toHaveFocus();
  await userEvent.keyboard(right);
  await expect.element(page.getByText("home", { exact: true })).toBeVisible();
  expect(GlobalConfig.userInfo).toMatchObject({ phone: PHONE });
  expect(GlobalConfig.userStatus?.token).toBe(GlobalConfig.userInfo?.accessToken);
});

/**
 * Makes the last request look as old as the given seconds. The change runs in a MobX action
 * because it comes from outside the controller.
 */
const sentBefore = (seconds: number) =>
  runInAction(() => {
    login.requestTime = Date.now() - seconds * 1000;
  });

test("another code can be had after a minute, also by who comes back meanwhile", async () => {
  login.setPhone(PHONE);
  sentBefore(20);
  void navigator.push("/verified-phone", { from });
  // 20 of 60 seconds are gone, which leaves 40; 39 is accepted as well because a second may pass
  // before the page is looked at.
  await expect.element(page.getByText(/^00:(40|39)$/)).toBeVisible();
  login.setPhone(PHONE);
  expect(login.nextRequest).toBeGreaterThan(Date.now());

  // The whole minute has passed now, so a code can be had again. The five digits typed first must
  // be gone after that, and the countdown starts anew.
  sentBefore(60);
  await code.fill("12345");
  await resend.click();
  await expect.element(page.getByText(/^00:(60|59)$/)).toBeVisible();
  await expect.element(code).toHaveValue("");
  expect(await lastCode()).toMatch(/^\d{6}$/);

  // The wait belongs to a number: setting the same one again kept it above, while a different one
  // starts with none.
  login.setPhone("0987654321");
  expect(login.nextRequest).toBe(0);
});
