import { BiometricAuth, BiometryType } from "@aparajita/capacitor-biometric-auth";
import { expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { read } from "~/core/read";
import { UserStateProvider } from "~/provider/member/UserStateProvider";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";

const button = (name: string | RegExp) => page.getByRole("button", { name });

test("a member finds their orders, and signs out", async () => {
  await startApp({ member: "0912345678" });
  await openPage("/home", { tab: 4 });
  await expect.element(page.getByText("Nguyễn Thu Hà")).toBeVisible();
  await button(/^Đang chuẩn bị/).click();
  await expect
    .element(page.getByRole("tab", { name: "Đang chuẩn bị" }))
    .toHaveAttribute("aria-selected", "true");
  await button("Quay lại").last().click();

  await sandbox.fail({ path: "/api/logout/index", status: 500 });
  await button("Đăng xuất").click();
  await button("Đồng ý").click();
  await expect.element(page.getByText("Chưa thể đăng xuất.")).toBeVisible();
  await expect.element(page.getByText("Nguyễn Thu Hà")).toBeVisible();

  await button("Đăng xuất").click();
  await button("Đồng ý").last().click();
  await expect.element(page.getByText("Nguyễn Thu Hà")).not.toBeInTheDocument();
  await expect.element(button("Đăng ký / Đăng nhập").last()).toBeVisible();
});

test("a guest gets to the stores, but signs in for the receipts", async () => {
  await startApp();
  await openPage("/account-setting");
  await button("Hóa đơn mua sắm").click();
  await expect.element(page.getByLabelText("Số điện thoại")).toBeVisible();
});

test.each([
  [true, "true"],
  [false, "false"],
])("a finger stands for the PIN only where the phone's owner agrees: %s", async (isOwner, checked) => {
  await BiometricAuth.setBiometryType(BiometryType.fingerprintAuthentication);
  await BiometricAuth.setBiometryIsEnrolled(true);
  vi.spyOn(window, "confirm").mockReturnValue(isOwner);
  await startApp({ member: "0912345678" });
  await read(UserStateProvider).resetData();
  await openPage("/app_security");
  const biometrics = page.getByRole("switch", { name: "Xác thực sinh trắc học" });
  await biometrics.click();
  await page.getByLabelText("Mã PIN").click();
  await userEvent.keyboard("258013");
  await button("Xác nhận").last().click();
  await expect.element(page.getByLabelText("Mã PIN")).not.toBeInTheDocument();
  await expect.element(biometrics).toHaveAttribute("aria-checked", checked);
});
