/*
 * Runs two long journeys with `AndroidPhone` around the page, so that storage, requests, links and
 * the back button go through the Capacitor bridge. Taps go to the page itself, while `phone.tell`
 * brings the events of the system and waits until the app listens to them.
 */
import { expect, test } from "vitest";
import { AndroidPhone } from "./AndroidPhone";
import { openApp, sandbox, signIn } from "./harness";

test("on a phone a member signs in, orders, and is there after a restart", async () => {
  const page = await openApp({ firstLaunch: true, installedOn: new AndroidPhone() });
  const tap = (name: string) => page.getByRole("button", { name, exact: true }).click();
  await signIn(page);
  await page.getByText("Chào Thu Hà").waitFor();
  await page.getByRole("tab", { name: "Danh mục" }).click();
  await page.getByRole("article").filter({ hasText: "Chuối già" }).getByText("Thêm vào giỏ").click();
  await page.getByRole("button", { name: /Thêm vào giỏ hàng/ }).click();
  await tap("Xem giỏ hàng");
  await tap("Thanh toán");
  // The days are named by their weekday, so the first one on offer is found whatever the date of
  // the run.
  const day = page.getByRole("button", { name: /^(Thứ|Chủ nhật)/ });
  await day.first().click();
  await tap("10:00-12:00");
  await tap("Đặt hàng");
  await page.getByRole("heading", { name: "Đặt hàng thành công" }).waitFor();

  // The page starts anew, but the preferences live in the `AndroidPhone` object, so what the app
  // has stored outlasts the reload.
  await page.reload();
  await page.getByText("Chào Thu Hà").waitFor();
});

test("on a phone a link opens its page, a photo arrives as it was, and the back button ends the app at home", async () => {
  const phone = new AndroidPhone();
  const page = await openApp({ member: "0912345678", installedOn: phone });
  const tap = (name: string | RegExp) => page.getByRole("button", { name }).click();
  await page.getByText("Chào Thu Hà").waitFor();
  const url = "https://go.my-zu.example/?type=linktoscene&value=exchange-and-return-request";
  await phone.tell("App", "appUrlOpen", { url });
  await page.getByLabel("Số điện thoại").fill("0912345678");
  await page.getByLabel("Tiêu đề").fill("Đổi sữa");
  await page.getByLabel("Nội dung").fill("Hộp bị móp");
  await page.getByLabel("Mã đơn hàng").fill("700184");
  await page.getByRole("combobox").click();
  await tap(/Vemo Quận 7/);
  await tap("Chọn cửa hàng này");
  await tap(/Thêm ảnh/);
  // The preview is read inside the page, where its blob address is valid. A photo that lost bytes
  // on its way through base64 and the form would differ from this size in the request below.
  const size = await page
    .locator("img[src^=blob]")
    .evaluate(async photo => (await (await fetch((photo as HTMLImageElement).src)).blob()).size);
  await tap("Gửi yêu cầu");
  await page.getByText("Đã gửi yêu cầu").waitFor();
  const [{ body }] = await sandbox.requests("/api/order/request-returning");
  expect(body).toMatchObject({ title: "Đổi sữa", "image[]": { type: "image/jpeg", size } });

  // Both presses carry the same data, so the app must tell by its own page whether to go back or
  // to end.
  const goBack = () => phone.tell("App", "backButton", { canGoBack: true });
  await goBack();
  await page.getByRole("tab", { name: "Trang chủ" }).waitFor();
  expect(phone.hasEndedApp).toBe(false);
  await goBack();
  // `tell` doesn't wait for the app to call `exitApp`, hence the poll.
  await expect.poll(() => phone.hasEndedApp).toBe(true);
});
