/*
 * Leads a member who forgot the PIN through both ways out: the question with its answer, and the
 * e-mail. The helpers each do one page and rely on the page before it: `openRecovery` comes first,
 * then `answerQuestion`, then `choosePin` twice, once to choose and once to repeat.
 */
import type { Page } from "playwright";
import { expect, test } from "vitest";
import { openApp, sandbox } from "./harness";

const THU_HA = "0912345678";
const ANOTHER = "0987654321";

async function openRecovery(page: Page, phone: string) {
  await enterPhone(page, phone);
  await page.getByRole("button", { name: "Quên mã PIN?" }).click();
}

async function enterPhone(page: Page, phone: string) {
  await page.getByRole("textbox", { name: "Nhập số điện thoại" }).fill(phone);
  await next(page);
  await page.getByRole("textbox", { name: "Nhập mã PIN" }).waitFor();
}

async function answerQuestion(page: Page, answer: string) {
  await page.getByRole("combobox", { name: "Câu hỏi" }).click();
  await page.getByRole("option", { name: "Trường tiểu học của Quý khách tên gì?" }).click();
  await page.getByRole("textbox", { name: "Câu trả lời" }).fill(answer);
  await next(page);
}

/** Each page is ready for the digits without a tap. */
async function choosePin(page: Page, guide: string, pin: string) {
  // The page before it may still be sliding out.
  await page.getByText(guide).last().waitFor();
  // The locator matches only while the field has the focus. A page that doesn't give it the focus
  // lets this time out.
  await page.getByRole("textbox", { name: "Mã PIN" }).and(page.locator(":focus")).pressSequentially(pin);
}

const next = (page: Page) => page.getByRole("button", { name: "Tiếp tục" }).click();

test("a member who knows the answer sets a new PIN and signs in with it", async () => {
  const page = await openApp({ firstLaunch: true });
  await openRecovery(page, THU_HA);
  // A wrong answer first: its dialog must leave the page open for another try.
  await answerQuestion(page, "Lê Lợi");
  await page.getByRole("dialog").getByRole("button", { name: "Đóng" }).click();
  await answerQuestion(page, "Kim Đồng");

  // The refusal comes as soon as the digits are in, without a tap on the button.
  await choosePin(page, "Nhập mã PIN mới", "345678");
  await page.getByText("Mã PIN không được gồm").waitFor();
  await choosePin(page, "Nhập mã PIN mới", "739150");
  await next(page);
  // None of these repeats 739150: one has another last digit, one has the last two swapped, and
  // one is the PIN she had before. After the third, the app goes back to choosing, so a new PIN is
  // set from the start.
  for (const wrong of ["739151", "739105", "258013"]) {
    await choosePin(page, "Nhập lại mã PIN", wrong);
    await next(page);
  }
  await choosePin(page, "Nhập mã PIN mới", "604817");
  await next(page);
  await choosePin(page, "Nhập lại mã PIN", "604817");
  await next(page);

  await page.getByRole("button", { name: "Đến trang đăng nhập" }).click();
  await enterPhone(page, THU_HA);
  await page.getByRole("textbox", { name: "Nhập mã PIN" }).pressSequentially("604817");
  await page.getByRole("button", { name: "Đăng nhập", exact: true }).click();
  await page.getByText("Chào Thu Hà").waitFor();
});

test("the notice of an e-mail comes only with the e-mail, and a number typed since changes nothing", async () => {
  const page = await openApp({ firstLaunch: true });
  await openRecovery(page, THU_HA);
  // The status is 200, so only `succeeded` in the body tells of the refusal. It answers one
  // request: the second tap gets through.
  const refusal = { succeeded: false, error: { message: "Email chưa được xác thực." } };
  await sandbox.fail({ path: "/api/loyalty/recovery", status: 200, body: { message: refusal } });
  const byEmail = page.getByRole("button", { name: "Đặt lại mã PIN qua email" });
  await byEmail.click();
  await page.getByText("Email chưa được xác thực.").waitFor();
  await page.getByRole("dialog").getByRole("button", { name: "Đóng" }).click();
  await byEmail.click();
  await page.getByText("đã được gửi đến email").waitFor();
  expect(await sandbox.lastMessage()).toMatchObject({ to: "thuha@my-zu.example" });

  await page.getByRole("button", { name: "Đến trang đăng nhập" }).click();
  await enterPhone(page, ANOTHER);
  // The way back leads from the other number's PIN page over the notice to the sign-in page that
  // was opened for Thu Hà.
  for (const title of ["Chào mừng đến với Zu!", "Đặt lại mã PIN qua email", "Đăng nhập"]) {
    await page.goBack();
    await page.getByRole("heading", { name: title, exact: true }).waitFor();
  }
  // Her answer is accepted, although the number typed last was `ANOTHER`: the recovery goes by the
  // page it starts from.
  await page.getByRole("button", { name: "Quên mã PIN?" }).click();
  await answerQuestion(page, "Kim Đồng");
  await page.getByText("Nhập mã PIN mới").waitFor();
});
