/*
 * Drives the profile page in a real browser against a sandbox back end. The tests start the app as
 * the same member, open the page and get into editing with the PIN, through the two small helpers
 * below. Faults are set in the sandbox before the click that will meet them, so the order of those
 * lines matters. What is checked is mostly what the member sees, and beyond that the request that
 * was sent and the copy of the member kept on the device.
 */
import { expect, onTestFinished, test, vi } from "vitest";
import { page } from "vitest/browser";
import { read } from "~/core/read";
import { biometrics } from "~/platform/biometrics";
import { UserStateProvider } from "~/provider/member/UserStateProvider";
import { savedMember } from "~/repository/member/savedMember";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";
import { ProcessNavigation } from "~/views/navigation/ProcessNavigation";

/**
 * The match is exact because "Chỉnh sửa" is also the beginning of "Chỉnh sửa tiếp".
 */
const button = (name: string) => page.getByRole("button", { name, exact: true });

const enterPin = async () => {
  await page.getByRole("textbox", { name: "Mã PIN" }).fill("258013");
  await button("Xác nhận").click();
};

test("a member changes the profile after the PIN, and a refusal keeps what was typed", async () => {
  await startApp({ member: "0912345678" });
  await openPage("/profile_info", {});
  await button("Chỉnh sửa").click();
  await enterPin();

  const save = button("Cập nhật ngay");
  await expect.element(save).toBeDisabled();
  const name = page.getByLabelText("Tên", { exact: true });
  await name.fill("Thu Hằng");
  const refuse = (message: object) => {
    // The refusal comes with HTTP 200 and an outer "success"; only the inner message tells of it.
    // The spread comes last, so a caller can still turn `succeeded` back to true, as the 403 below
    // does.
    const body = { status: "success", message: { succeeded: false, ...message } };
    return sandbox.fail({ path: "/api/loyalty/user-profile/update-info", status: 200, body });
  };
  await refuse({ error: { title: "Chưa lưu được", message: "Vui lòng thử lại." } });
  await save.click();
  await expect.element(page.getByText("Vui lòng thử lại.")).toBeVisible();
  await page.getByRole("dialog").getByRole("button").click();
  await expect.element(name).toHaveValue("Thu Hằng");

  // By now the PIN was entered too long ago.
  await refuse({ statusCode: 403, succeeded: true });
  // After the 403 the page asks for the PIN and then sends the change again by itself: there is no
  // second tap on the save button.
  await save.click();
  await enterPin();
  await expect.element(button("Chỉnh sửa")).toBeVisible();
  await expect.element(page.getByText("Thu Hằng")).toBeVisible();
  // The first request was refused and the second met the 403, so the third is the one that was
  // saved.
  const [, , sent] = await sandbox.requests("/api/loyalty/user-profile/update-info");
  expect(sent.body).toEqual({
    firstname: "Thu Hằng",
    lastname: "Nguyễn",
    gender: "female",
    dob: expect.stringMatching(/^\d{4}-\d\d-\d\d/),
    province: expect.any(String),
    district: expect.any(String),
    ward: expect.any(String),
    ref: expect.stringMatching(/./),
  });
});

// Both rows must end alike: whether the back end says no or fails, the member can still get in
// with the PIN.
test.each([
  [
    "refuses",
    { status: 200, body: { status: "success", message: { succeeded: false, error: { code: 1005 } } } },
  ],
  ["can't check", { status: 500 }],
])("the PIN stands for a finger that the back end %s", async (_, fault) => {
  // The device accepts the finger, so that only the back end's answer decides.
  vi.spyOn(biometrics, "authenticate").mockResolvedValue(true);
  await startApp({ member: "0912345678" });
  await read(UserStateProvider).enableBiometrics(true);
  // Registered right after the switch is turned on, so the reset also runs when a later step
  // fails.
  onTestFinished(() => read(UserStateProvider).resetData());
  await openPage("/profile_info", {});
  await sandbox.fail({ path: "/api/loyalty/auth/biometric", ...fault });
  await button("Chỉnh sửa").click();
  await enterPin();
  await expect.element(button("Cập nhật ngay")).toBeVisible();
});

test("the back button and a push end the change, and ask where something was typed", async () => {
  await startApp({ member: "0912345678" });
  await openPage("/profile_info", {});
  const edit = async () => {
    await button("Chỉnh sửa").click();
    await enterPin();
  };
  await edit();
  await expect.element(button("Cập nhật ngay")).toBeVisible();
  // Nothing was typed yet, so going back ends the editing without a question.
  navigator.back();
  await expect.element(button("Chỉnh sửa")).toBeVisible();
  await edit();
  await page.getByLabelText("Tên", { exact: true }).fill("Thu Hằng");
  navigator.back();
  await button("Chỉnh sửa tiếp").click();
  await expect.element(page.getByLabelText("Tên", { exact: true })).toHaveValue("Thu Hằng");
  navigator.back();
  await button("Bỏ thay đổi").click();
  await expect.element(page.getByText("Thu Hà", { exact: true })).toBeVisible();

  await edit();
  await page.getByLabelText("Tên", { exact: true }).fill("Thu Hằng");
  // The calls below aren't awaited, because the question that the push raises is answered only by
  // the line after each of them.
  const tapPush = () => ProcessNavigation.onHandleAction("linktoecmcategory", "");
  void tapPush();
  await button("Chỉnh sửa tiếp").click();
  await expect.element(page.getByLabelText("Tên", { exact: true })).toHaveValue("Thu Hằng");
  void tapPush();
  await button("Bỏ thay đổi").click();
  await expect.poll(() => navigator.pageName).toBe("/home");
});

test("what was saved shows also where the profile can't be had anew, and at the next start", async () => {
  await startApp({ member: "0912345678" });
  await openPage("/profile_info", {});
  await button("Chỉnh sửa").click();
  await enterPin();
  await page.getByLabelText("Tên", { exact: true }).fill("Thu Hằng");
  // The save itself succeeds; it is reading the profile afterwards that fails, up to nine times,
  // so the new name can't come from there.
  await sandbox.fail({ path: "/api/loyalty/user-profile/info", status: 500, times: 9 });
  await button("Cập nhật ngay").click();
  await expect.element(page.getByText("Thu Hằng")).toBeVisible();
  // Polled, since the stored copy may be written later than the page shows the name.
  await expect.poll(async () => (await savedMember.fetchUserInfo())?.firstName).toBe("Thu Hằng");
});
