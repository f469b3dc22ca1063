/*
 * Drives the app in a browser while the sandbox sends it pushes and links, and checks which page
 * each one leads to. What concerns the start itself is set up in the sandbox before openApp runs.
 * Pages are recognised by their headings, so a page that stays away ends in a timeout. The last
 * test sends nothing and watches the history of a tab opened by script.
 */
import { expect, test } from "vitest";
import { openApp, sandbox, signIn } from "./harness";

test("a tapped push opens the app at its page, and a later one leads a guest through the sign-in", async () => {
  await sandbox.push({ type: "linktocheckprice" }, { state: "closed" });
  const page = await openApp();
  await page.getByRole("heading", { name: "Kiểm tra giá", exact: true }).waitFor();
  await sandbox.push({ type: "linktoscene", value: "list_voucher" }, { service: "engagement" });
  await signIn(page);
  await page.getByRole("heading", { name: "Phiếu ưu đãi" }).waitFor();
});

test("after signing out and in again, a tap opens one page", async () => {
  const refusal = { message: { statusCode: 401, succeeded: false } };
  // The refusal is set before the app opens, so the kept member's profile is refused and the
  // second sign-in happens within the same page, without a reload.
  await sandbox.fail({ path: "/api/loyalty/user-profile/info", status: 401, body: refusal });
  const page = await openApp({ member: "0912345678" });
  await signIn(page);
  await page.getByText("Chào Thu Hà").waitFor();

  const notifications = page.getByRole("tab", { name: "Thông báo" });
  // The count must be at 3 before the push goes out, or the 4 below would not show that this push
  // raised it.
  await notifications.getByText("3").waitFor();
  await sandbox.push({ type: "linktocheckprice" }, { state: "open", title: "Giá tốt hôm nay" });
  await notifications.getByText("4").waitFor();
  await page.getByRole("button", { name: "Giá tốt hôm nay" }).click();
  const opened = page.getByRole("heading", { name: "Kiểm tra giá", exact: true });
  await opened.waitFor();
  // A single step back has to be enough: if the tap had opened the page twice, a second heading of
  // the same name would still stand there.
  await page.goBack();
  await opened.waitFor({ state: "detached" });
});

test("each link opens its page, and is counted", async () => {
  const link = "https://go.my-zu.example/a?type=";
  await sandbox.link(`${link}linktocheckprice`, "closed");
  const page = await openApp();
  await page.getByRole("heading", { name: "Kiểm tra giá", exact: true }).waitFor();
  await sandbox.link(`${link}linktopurchasehistory`, "background");
  await page.getByRole("heading", { name: "Đơn hàng" }).waitFor();
  const events = async () => (await sandbox.requests("/services/analytics/logEvent")).map(({ body }) => body);
  const counted = async () =>
    (await events()).filter(event => (event as { name: string }).name === "deep_link");
  // One event belongs to the link that started the app, the other to the link that reached it in
  // the background.
  await expect.poll(counted).toHaveLength(2);
});

test("the browser's back button closes pages also in a tab that began with a link to the app", async () => {
  const before = await openApp();
  // The wait begins before the tab is opened, so that its event cannot be missed.
  const opened = before.context().waitForEvent("page");
  await before.evaluate(() => void window.open("/", "_blank", "noopener"));
  const page = await opened;
  const goBack = () =>
    page.evaluate(async () => {
      // The listener must be there before the step back, because popstate arrives some time after
      // history.back() has returned.
      const isBack = new Promise(resolve =>
        addEventListener("popstate", () => resolve(true), { once: true }),
      );
      history.back();
      await isBack;
    });
  const cart = page.getByRole("heading", { name: "Giỏ hàng (0)" });
  // At home it has nowhere to lead to.
  for (const _ of ["first", "second"]) {
    await page.getByRole("button", { name: "Giỏ hàng" }).click();
    await cart.waitFor();
    await goBack();
    await cart.waitFor({ state: "detached" });
    // This step is taken at home. It ends only if popstate reaches the same document, and the
    // second round then shows that the cart still opens.
    await goBack();
  }
});
