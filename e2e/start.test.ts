import { expect, test, vi } from "vitest";
import { openApp, sandbox } from "./harness";

test("a first launch chooses the nearest store and ends at the sign-in, with no splash left below", async () => {
  const page = await openApp({ firstLaunch: true });
  await page.getByLabel("Nhập số điện thoại").fill("0212345678");
  await page.getByText("Số điện thoại chưa đúng.").waitFor();
  await page.getByAltText("My Zu!").waitFor({ state: "detached" });

  await page.getByRole("button", { name: "Bỏ qua" }).click();
  await page.getByRole("button", { name: "Vemo Quận 7" }).waitFor();
});

test("without a location and without an order, the shopper picks the first store", async () => {
  const page = await openApp({ firstLaunch: true, location: "refused" });
  await page.getByRole("button", { name: "HỦY", exact: true }).click();
  await page.getByRole("tab", { name: "Miền Bắc" }).click();
  await page.getByRole("button", { name: /Long Biên/ }).click();
  await page.getByRole("button", { name: "Chọn cửa hàng này" }).click();
  await page.getByLabel("Nhập số điện thoại").waitFor();
  await vi.waitFor(async () => {
    const tags = (await sandbox.requests("/services/push/addTags")).map(({ body }) => body);
    expect(tags).toContainEqual(expect.objectContaining({ region: "North" }));
  });
});

test("a back end that is out of reach ends in a dialog that only its buttons close, and the registration stays", async () => {
  const page = await openApp();
  await page.getByRole("tablist").waitFor();
  await sandbox.fail({ path: "/api/", drop: true, times: 0 });
  await page.reload();
  const retry = page.getByRole("button", { name: "THỬ LẠI" });
  await retry.waitFor();
  await page.evaluate(() => history.back());
  await retry.click();
  await retry.waitFor();

  const registrations = (await sandbox.requests("/api/index/init")).length;
  await sandbox.heal();
  await retry.click();
  await page.getByRole("tablist").waitFor();
  expect((await sandbox.requests("/api/index/init")).length).toBe(registrations);
});

test("maintenance shows the back end's note and loads no stores", async () => {
  await sandbox.configure({ maintain: "1", maintain_title: "Zu! tạm nghỉ" });
  const page = await openApp();
  await page.getByRole("heading", { name: "Zu! tạm nghỉ" }).waitFor();
  expect(await sandbox.requests("/api/store/get-list-store")).toEqual([]);
});

test("a newer version is asked for as often as the back end wants, then the shop opens", async () => {
  await sandbox.configure({
    requireVersion: "9.0.0",
    release_note: "<b>Nhanh hơn</b><script>alert(1)</script>",
  });
  const page = await openApp();
  await page.getByText("Nhanh hơn").waitFor();
  await page.getByRole("button", { name: "Tiếp tục" }).click();
  await page.getByRole("button", { name: "Bỏ qua" }).waitFor();
  await page.reload();
  await page.getByRole("tablist").waitFor();
});

test("a required version lets nobody past", async () => {
  await sandbox.configure({ requireVersion: "9.0.0", force_update: 1 });
  const page = await openApp({ language: "en" });
  await page.getByRole("button", { name: "Exit" }).waitFor();
  await page.getByRole("button", { name: "Update" }).waitFor();
  expect(await page.getByRole("button", { name: "Continue" }).count()).toBe(0);
});

test("a member who is signed out while the phone looks for its position stays at the sign-in", async () => {
  const page = await openApp({ firstLaunch: true });
  await page.getByLabel("Nhập số điện thoại").fill("912345678");
  await page.getByRole("button", { name: "Tiếp tục" }).click();
  await page.getByLabel("Nhập mã PIN").pressSequentially("258013");
  await page.getByRole("button", { name: "Đăng nhập", exact: true }).click();
  await page.getByText("Chào Thu Hà").waitFor();

  await page.addInitScript(() => {
    const coords = { latitude: 10.7769, longitude: 106.7009 };
    navigator.geolocation.getCurrentPosition = found => {
      addEventListener("found", () => found({ coords } as GeolocationPosition));
    };
  });
  const refusal = { message: { statusCode: 401, succeeded: false } };
  await sandbox.fail({ path: "/api/loyalty/user-profile/info", status: 401, body: refusal });
  await page.reload();
  await page.getByLabel("Nhập số điện thoại").waitFor();

  await page.evaluate(() => dispatchEvent(new Event("found")));
  // Long enough for a page that must not come.
  await page.waitForTimeout(2000);
  expect(await page.getByRole("tablist").count()).toBe(0);
});
