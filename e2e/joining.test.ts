/*
 * Takes a newcomer through the whole registration in one go: phone number, code, PIN, question,
 * profile and business, then a restart. Each page opens only from the one before it, so the steps
 * can't change places. On the way it tries the back button and the Escape key on open lists, and
 * at the end it compares the stored profile with what was typed.
 */
import type { Page } from "playwright";
import { expect, test } from "vitest";
import { openApp, sandbox } from "./harness";

const press = (page: Page, name: string) => page.getByRole("button", { name, exact: true }).click();

/** Taps a field, then one of what it offers. */
async function choose(page: Page, field: string, choice: string) {
  await page.getByLabel(field, { exact: true }).click();
  // Some fields open a sheet and others a list box, so either will do.
  await page.getByRole("dialog").or(page.getByRole("listbox")).getByText(choice).click();
}

/**
 * Choosing and repeating look alike but for the guide, which is why it is awaited. The digits are
 * fixed, as the second entry must equal the first.
 */
async function choosePin(page: Page, guide: string) {
  await page.getByText(guide).waitFor();
  await page.getByRole("textbox", { name: "Mã PIN" }).pressSequentially("270519");
}

test("a newcomer joins with a business, and is still there after a restart", async () => {
  const page = await openApp({ firstLaunch: true });
  // Typed without its leading 0. The code page shows it as 03*****222, and the profile has
  // 0377111222.
  await page.getByLabel("Số điện thoại").fill("377111222");
  await press(page, "Tiếp tục");
  await page.getByText("03*****222").waitFor();
  await page.getByLabel("Nhập mã OTP").pressSequentially((await sandbox.lastMessage()).code);
  await press(page, "Tiếp tục");

  await choosePin(page, "Tạo mã PIN gồm 6 chữ số để bảo vệ tài khoản");
  // `all()` waits for nothing and would find no boxes on a page that isn't drawn yet. `choosePin`
  // has already waited for this one.
  for (const box of await page.getByRole("checkbox").all()) await box.check();
  await press(page, "Tiếp tục");
  await choosePin(page, "Nhập lại mã PIN để xác nhận");
  // The kinds of business are asked for again when they are needed.
  await sandbox.fail({ path: "/api/loyalty/registration/get-business-type", status: 502 });
  await press(page, "Tiếp tục");

  await choose(page, "Câu hỏi", "Thú cưng đầu tiên của Quý khách tên gì?");
  await page.getByLabel("Câu trả lời").fill("Mực");
  await press(page, "Tiếp tục");

  await page.getByLabel("Tên", { exact: true }).fill("Bảo Ngọc");
  await page.getByLabel("Họ và tên đệm").fill("Nguyễn");
  // Back closes the list that is open, and nothing else.
  await page.getByLabel("Giới tính", { exact: true }).click();
  await page.goBack();
  await choose(page, "Giới tính", "Nữ");
  // Escape closes a sheet, and leaves the page open.
  const birthday = page.getByRole("combobox", { name: "Ngày sinh" });
  await birthday.click();
  await page.getByRole("dialog").waitFor();
  await page.keyboard.press("Escape");
  // The next Escape must meet the page itself, not a sheet that is still closing.
  await page.getByRole("dialog").waitFor({ state: "detached" });
  await page.keyboard.press("Escape");
  // This finds the field only if the second Escape didn't leave the page.
  await birthday.click();
  await press(page, "Xác nhận");
  await choose(page, "Tỉnh/Thành phố", "Hà Nội");
  await choose(page, "Quận/Huyện", "Long Biên");
  await choose(page, "Phường/Xã", "Bồ Đề");
  await page.getByRole("switch", { name: "Hồ sơ doanh nghiệp" }).check();
  await choose(page, "Loại hình kinh doanh", "Nhà hàng, quán ăn");
  await page.getByLabel("Địa chỉ kinh doanh").fill("88 Nguyễn Sơn");
  await page.getByLabel("Người phụ trách mua hàng").fill("Nguyễn Bảo Ngọc");
  await page.getByRole("checkbox", { name: "Tôi đồng ý" }).check();
  await press(page, "Hoàn tất");
  await press(page, "Mua sắm ngay");
  await page.getByText("Chào Bảo Ngọc").waitFor();

  // Set up before the reload, or the answer could pass before anyone waits for it.
  const answer = page.waitForResponse(/user-profile\/info/);
  await page.reload();
  await page.getByText("Chào Bảo Ngọc").waitFor();
  const { data } = (await (await answer).json()).message;
  // The back end keeps a key for the kind of business: `restaurant` stands for the label chosen
  // above.
  expect(data).toMatchObject({
    phone: "0377111222",
    ward: "Bồ Đề",
    b2b: { b2bData: "restaurant", b2bBusinessAddress: "88 Nguyễn Sơn" },
  });
});
