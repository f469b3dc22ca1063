/*
 * Runs the removal of an account through the real pages, with a sandbox in place of the back end.
 * The first test follows the whole way from the profile to the sign-in, the second the case where
 * the confirming answer never arrives. Both end with the closing page and a guest.
 */
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { GlobalConfig } from "~/core/GlobalConfig";
import { StorageManager } from "~/core/storage/StorageManager";
import { MemberRepository } from "~/repository/member/MemberRepository";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";

const REQUEST = "/api/loyalty/user-profile/request-to-delete-account";

/**
 * Pages that lie below may hold a button of the same name, so the last one in the document is
 * taken.
 */
const button = (name: string) => page.getByRole("button", { name, exact: true }).last();

// The removal is complete once the code is confirmed, so a sign-out that fails afterwards must not
// change what the member sees.
test.each([
  ["answers the sign-out", undefined],
  ["fails it", 500],
])(
  "an account goes with consent and a code, and its member with it where the back end %s",
  async (_, status) => {
    await startApp({ member: "0912345678" });
    await openPage("/profile_info");
    await button("Xóa tài khoản").click();
    const consent = page.getByRole("checkbox");
    // Ticked and unticked again, so that the check is seen to follow the present state of the box
    // and not a first click.
    await consent.click();
    await consent.click();
    await button("Tiếp tục").click();
    await expect.element(page.getByText("Vui lòng đồng ý với các điều khoản để tiếp tục.")).toBeVisible();
    expect(await sandbox.requests(REQUEST)).toEqual([]);

    await consent.click();
    await button("Tiếp tục").click();
    // The number is shown with its first two and last three digits, and five stars between them
    // for the rest.
    await expect.element(page.getByText("09*****678")).toBeVisible();
    if (status) await sandbox.fail({ path: "/api/logout/index", status });
    await page.getByLabelText("nhập mã OTP").fill((await sandbox.lastMessage()).code);
    await button("Tiếp tục").click();
    await expect.element(page.getByRole("heading", { name: "Đã xóa tài khoản" })).toBeVisible();
    expect(GlobalConfig.isGuest).toBe(true);
    // Polled, as the stored name may go a little later than the heading appears.
    await expect.poll(() => StorageManager.getObjectByKey("USERNAME")).toBeUndefined();

    await button("Về trang đăng nhập").click();
    await expect.element(page.getByLabelText("Số điện thoại")).toBeVisible();
    // A single entry in the stack proves that no page of the removed member can be reached by
    // going back.
    expect(navigator.stack.map(({ name }) => name)).toEqual(["/sign_in"]);
  },
);

test.each([
  ["at once", 0],
  ["with the next request", 9],
])("a removal whose answer got lost is told as done %s", async (_, times) => {
  await startApp({ member: "0912345678" });
  await openPage("/remove-account");
  await page.getByRole("checkbox").click();
  await button("Tiếp tục").click();
  await page.getByLabelText("nhập mã OTP").fill((await sandbox.lastMessage()).code);
  // The request gets through and its answer is dropped, so the account is gone while the app has
  // only seen a failure.
  await sandbox.fail({ path: "/api/loyalty/user-profile/confirm-otp-to-delete-account", drop: "answer" });
  // With the login check failing too, the app can't find out yet what became of the account, and
  // first shows an error.
  if (times) await sandbox.fail({ path: "/api/loyalty/auth/login-checker", status: 503 });
  await button("Tiếp tục").click();
  if (times) {
    await expect.element(page.getByText("Đã có lỗi xảy ra. Vui lòng thử lại sau.")).toBeVisible();
    // Any request of the member would do here. Its own result doesn't matter, only that the app
    // learns from it that the account is gone.
    void MemberRepository.getUserProfile();
  }
  await expect.element(page.getByRole("heading", { name: "Đã xóa tài khoản" })).toBeVisible();
  expect(GlobalConfig.isGuest).toBe(true);
});
