/*
 * Walks through linking and registering a points card in a browser, against a sandbox that answers
 * for the server. The helpers find fields by their Vietnamese labels and bring the customer to a
 * starting page as if the login were done. The tests then check what the customer sees, and some
 * also which requests went out and where the navigator ends up. The app is started before each
 * test with the same member.
 */
import { runInAction } from "mobx";
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { readUserInfo } from "~/model/account/UserInfo";
import type { LoginInfo } from "~/model/member/LoginInfo";
import { film } from "~/testing/film";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";

/** Has no card in the purse. */
const phone = "0356789012";
const user = readUserInfo(new JsonReader({ customerID: 100006, phone, user_status: 3 }));
/** A refused holder is reported. */
vi.stubGlobal("reportError", vi.fn());
const HOLDER = "/api/login/lumo-email-validation";

const button = (name: string) => page.getByRole("button", { name, exact: true });
/**
 * Labels match exactly, since "Tên" would otherwise also fit "Họ và tên đệm" and "Số nhà, tên
 * đường".
 */
const field = (name: string) => page.getByLabelText(name, { exact: true });
/**
 * The choices may open as a dialog or as a list box, so either is accepted.
 */
const pick = async (name: string, choice: string) => {
  await field(name).click();
  await page.getByRole("dialog").or(page.getByRole("listbox")).getByText(choice).click();
};

/** Brings the customer to a page of the card, after the shop's login. */
async function open(name: "/account-connect" | "/verified_email", from: LoginInfo["from"] = "account") {
  // The user is set by hand in place of a real login, before the page opens and reads it. Home
  // goes below, as the flow pops back to it.
  runInAction(() => (GlobalConfig.userInfo = user));
  await openPage("/home");
  void navigator.push(name, { loginInfo: { user, cardChoice: 1, from } });
}

/**
 * The birthday picker is confirmed just as it opens; no date is chosen in it.
 */
async function fillPerson(): Promise<void> {
  await field("Tên").fill("Hân");
  await field("Ngày sinh").click();
  await button("Xác nhận").click();
}

/**
 * The regions go from the widest to the narrowest, as each list belongs to the choice before it.
 */
async function fillAddress(): Promise<void> {
  await pick("Tỉnh/Thành phố", "Hà Nội");
  await pick("Quận/Huyện", "Long Biên");
  await pick("Phường/Xã", "Gia Thụy");
  await field("Số nhà, tên đường").fill("12 Nguyễn Sơn");
}

beforeEach(() => startApp({ member: phone }));

test("a card in hand is scanned, and its holder fills in who they are", async () => {
  await film("8800001000079", "Code128");
  await open("/account-connect");
  await button("Đã có thẻ Lumo").click();
  await button("Tiếp tục").click();
  const number = page.getByPlaceholder("XXX XXXX XXX XXX");
  // An unknown number comes first, which also shows that the scan afterwards replaces what was
  // typed.
  await number.fill("123");
  await button("Xác nhận").click();
  await expect.element(page.getByText("Không tìm thấy thẻ. Vui lòng kiểm tra lại số thẻ.")).toBeVisible();
  await button("Quét thẻ").click();
  await expect.element(number).toHaveValue("8800001000079");
  await button("Xác nhận").click();

  // The card's holder is known from the till, and has no middle name.
  await expect.element(field("Họ")).toHaveValue("Võ");
  await expect.element(field("Tên")).toHaveValue("Bảo Châu");
  await fillPerson();
  await field("Email").fill("thuha@my-zu.example");
  await fillAddress();
  await button("Tiếp tục").click();
  await expect.element(page.getByText("Email này đã được sử dụng.")).toBeVisible();
  await field("Email").fill("han@my-zu.example");
  await button("Tiếp tục").click();

  await expect.poll(() => navigator.stack.map(({ name }) => name)).toEqual(["/home", "/my-voucher"]);
  // The first request was the one refused for its used e-mail address, so the second is looked at.
  // No gender is picked in this test: the 0 stems from what the form started with.
  const [, { body }] = await sandbox.requests(HOLDER);
  expect(body).toMatchObject({ gender: 0, store_id: "10", physicalCardId: "8800001000079" });
  expect(GlobalConfig.userInfoLoyalty?.physicalCardId).toBe("8800001000079");
  expect(GlobalConfig.userInfo).toMatchObject({ firstName: "Hân", finishedMobileLoginFlow: 1 });
});

test("a new card has nothing of one that was typed before", async () => {
  await open("/account-connect");
  await button("Đã có thẻ Lumo").click();
  await button("Tiếp tục").click();
  await page.getByPlaceholder("XXX XXXX XXX XXX").fill("8800001000079");
  await button("Xác nhận").click();
  await expect.element(field("Họ")).toHaveValue("Võ");
  // The number page was replaced on linking, so one step back is the question about the card.
  navigator.back();
  await button("Chưa có thẻ Lumo").click();
  await button("Tiếp tục").click();

  await expect.element(field("Họ")).toHaveValue("");
  await expect.element(field("Ngày sinh")).not.toHaveTextContent("1992");
  await field("Họ").fill("Đặng");
  await fillPerson();
  await pick("Giới tính", "Nữ");
  await field("Email").fill("han@my-zu.example");
  await fillAddress();
  await button("Tiếp tục").click();
  // Polled, as the request goes out some time after the press.
  await expect.poll(() => sandbox.requests(HOLDER)).toHaveLength(1);
  const [{ body }] = await sandbox.requests(HOLDER);
  expect(body).not.toHaveProperty("physicalCardId");
});

test("a new card is registered in steps", async () => {
  await open("/verified_email");
  await field("Email").fill("han@my-zu.example");
  await button("Tiếp tục").click();
  await field("Họ và tên đệm").fill("Đặng Gia");
  await fillPerson();
  // The failure holds for one request: the same press afterwards goes through, without anything
  // being filled in again.
  await sandbox.fail({ path: "/api/login/lumo-registration", status: 500 });
  await button("Tiếp tục").click();
  await expect.element(page.getByText("Đã có lỗi xảy ra. Vui lòng thử lại sau.")).toBeVisible();
  await button("Tiếp tục").click();
  await button("Hoàn tất").click();
  expect(navigator.stack.map(({ name }) => name)).toEqual(["/home", "/account-setting"]);
});

test("a card that can't be checked leaves its number in the field", async () => {
  await open("/account-connect");
  await button("Đã có thẻ Lumo").click();
  await button("Tiếp tục").click();
  // The failure is still waiting after the first press, since an empty field is refused before a
  // request is made; the filled one then meets it.
  await sandbox.fail({ path: "/api/login/physical-card-validation", status: 500 });
  await button("Xác nhận").click();
  await expect.element(page.getByText("Vui lòng nhập số thẻ.")).toBeVisible();
  const number = page.getByPlaceholder("XXX XXXX XXX XXX");
  // As it stands on the card.
  await number.fill("880 0001 000 017");
  await button("Xác nhận").click();
  await expect.element(page.getByText("Đã có lỗi xảy ra. Vui lòng thử lại sau.")).toBeVisible();
  // With the failure used up, the sandbox gives its own answer for this card. The number keeps its
  // blanks through both refusals.
  await button("Xác nhận").click();
  await expect.element(page.getByText("Thẻ này đã được liên kết với tài khoản khác.")).toBeVisible();
  await expect.element(number).toHaveValue("880 0001 000 017");
});
