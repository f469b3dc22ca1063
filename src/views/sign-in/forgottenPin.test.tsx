/*
 * Covers both ways to replace a forgotten PIN, the security question and the e-mail, against the
 * sandbox back end. `beforeEach` brings each case to the recovery page of the same member by way
 * of the phone and PIN pages. From there the helpers answer the question or type a PIN, and each
 * waits for its page before it acts.
 */
import { beforeEach, expect, test } from "vitest";
import { page, userEvent } from "vitest/browser";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";

const THU_HA = "0912345678";
const ANOTHER = "0987654321";

const press = (name: string) => page.getByRole("button", { name, exact: true }).click();
const signInPin = page.getByRole("textbox", { name: "Mã PIN" });

beforeEach(async () => {
  await startApp();
  await openPage("/sign_in");
  await enterPhone(THU_HA);
  await press("Quên mã PIN?");
});

/**
 * Waiting for the PIN field makes sure that the number was accepted before a case goes on.
 */
async function enterPhone(phone: string) {
  await page.getByRole("textbox", { name: "Số điện thoại" }).fill(phone);
  await press("Tiếp tục");
  await expect.element(signInPin).toBeVisible();
}

async function answerQuestion(answer: string) {
  await page.getByRole("combobox", { name: "Câu hỏi" }).click();
  await page.getByRole("option", { name: "Trường tiểu học của Quý khách tên gì?" }).click();
  await page.getByRole("textbox", { name: "Câu trả lời" }).fill(answer);
  await press("Tiếp tục");
}

/** Each page is ready for the digits without a tap. */
async function choosePin(guide: string, pin: string) {
  // The page before it may still be sliding out.
  await expect.element(page.getByText(guide).last()).toBeVisible();
  // The keyboard types into whatever has the focus, so without this wait the digits could go to
  // the page that is leaving.
  await expect.element(page.getByRole("textbox", { name: "Mã PIN" }).last()).toHaveFocus();
  await userEvent.keyboard(pin);
}

test("a member who knows the answer sets a new PIN and signs in with it", async () => {
  // The first answer is wrong and its dialog must be closed; the question is then answered again
  // on the same page.
  await answerQuestion("Lê Lợi");
  await page.getByRole("dialog").getByRole("button", { name: "Đóng" }).click();
  await answerQuestion("Kim Đồng");

  // 345678 is refused as a run of consecutive digits as soon as it is complete, without a press on
  // the button, and the page stays ready for another PIN.
  await choosePin("Nhập mã PIN mới", "345678");
  await expect.element(page.getByText("Mã PIN không được gồm")).toBeVisible();
  await choosePin("Nhập mã PIN mới", "739150");
  await press("Tiếp tục");
  // None of the three repeats equals 739150. The third one ends the tries and leads back to
  // choosing a PIN, so the member starts over with 604817.
  for (const wrong of ["739151", "739105", "258013"]) {
    await choosePin("Nhập lại mã PIN", wrong);
    await press("Tiếp tục");
  }
  await choosePin("Nhập mã PIN mới", "604817");
  await press("Tiếp tục");
  await choosePin("Nhập lại mã PIN", "604817");
  await press("Tiếp tục");

  await press("Đến trang đăng nhập");
  await enterPhone(THU_HA);
  await signInPin.fill("604817");
  await press("Đăng nhập");
  await expect.element(page.getByText("Chào Thu Hà")).toBeVisible();
});

test("the notice of an e-mail comes only with the e-mail, and a number typed since changes nothing", async () => {
  // The refusal arrives with status 200, so only `succeeded: false` in the body tells it from a
  // success. It answers one request, and the second press sends the e-mail.
  const refusal = { succeeded: false, error: { message: "Email chưa được xác thực." } };
  await sandbox.fail({ path: "/api/loyalty/recovery", status: 200, body: { message: refusal } });
  await press("Đặt lại mã PIN qua email");
  await expect.element(page.getByText("Email chưa được xác thực.")).toBeVisible();
  await page.getByRole("dialog").getByRole("button", { name: "Đóng" }).click();
  await press("Đặt lại mã PIN qua email");
  await expect.element(page.getByText("đã được gửi đến email")).toBeVisible();
  expect(await sandbox.lastMessage()).toMatchObject({ to: "thuha@my-zu.example" });

  await press("Đến trang đăng nhập");
  // Typing another number opens a second PIN page above the earlier ones. Three steps back pass
  // the phone page and the e-mail notice and end on the first member's PIN page. "Kim Đồng" is
  // that member's answer, so its being accepted shows that the recovery still belongs to the first
  // number.
  await enterPhone(ANOTHER);
  for (const title of ["Chào mừng đến với Zu!", "Đặt lại mã PIN qua email", "Đăng nhập"]) {
    navigator.back();
    await expect.element(page.getByRole("heading", { name: title, exact: true })).toBeVisible();
  }
  await press("Quên mã PIN?");
  await answerQuestion("Kim Đồng");
  await expect.element(page.getByText("Nhập mã PIN mới")).toBeVisible();
});
