/*
 * Opens the app under good and bad conditions and checks what the shopper sees of its start. Most
 * tests open it once undisturbed, then set a route that aborts certain files and reload or go on,
 * so that only the later requests are hit. A route with a number of times lets requests through
 * once it is used up, which is how a connection that returns is played. The pages must then
 * recover by themselves or at a tap.
 */
import { expect, test } from "vitest";
import { drawPDF } from "../src/testing/drawPDF";
import { openApp, sandbox } from "./harness";

test("a first launch chooses the nearest store and ends at the sign-in, with no splash left below", async () => {
  const page = await openApp({ firstLaunch: true });
  await page.getByLabel("Số điện thoại").fill("0212345678");
  await page.getByText("Số điện thoại chưa đúng.").waitFor();
  await page.getByAltText("My Zu!").waitFor({ state: "detached" });

  await page.getByRole("button", { name: "Bỏ qua" }).click();
  await page.getByRole("button", { name: "Vemo Quận 7" }).waitFor();
});

test("a start is red from its first frame until home is there, and nothing slides", async () => {
  const page = await openApp();
  // An init script runs only in documents loaded after it was added, hence the reload below.
  await page.addInitScript(() => {
    const colours = new Set<string>();
    // The set hangs on the window so that the test can fetch it once home is there.
    Object.assign(window, { colours });
    requestAnimationFrame(function look() {
      // Once the tab bar exists no further frame is asked for, so home's own colours are not
      // collected.
      if (document.querySelector("[role=tablist]")) return;
      // At the left edge a page that slides in comes last.
      const layers = document.elementsFromPoint(1, 400).map(layer => getComputedStyle(layer).backgroundColor);
      // The layers come from the top down, and the first that is not fully transparent is what the
      // eye sees. A frame without one adds "none", which fails the comparison as another colour
      // would.
      colours.add(layers.find(colour => colour !== "rgba(0, 0, 0, 0)") ?? "none");
      requestAnimationFrame(look);
    });
  });
  await page.reload();
  await page.getByRole("tablist").waitFor();
  const colours = await page.evaluate(() => [...(window as unknown as { colours: Set<string> }).colours]);
  // Being equal to a list of one means that each frame looked at had this colour and that at least
  // one was looked at.
  expect(colours).toEqual(["rgb(237, 28, 36)"]);
});

test("after a release note the shopper has a store", async () => {
  await sandbox.configure({ requireVersion: "99.0.0" });
  const page = await openApp();
  // The order is that of the pages: each click waits for its button, which the click before brings
  // up.
  for (const name of ["Tiếp tục", "Bỏ qua", "Khám phá ngay"])
    await page.getByRole("button", { name, exact: true }).click();
  await page.getByRole("button", { name: "Vemo Quận 7" }).waitFor();
});

test("a member whose sign-in ended while the app was closed is told at the next start", async () => {
  const page = await openApp({ member: "0912345678" });
  await page.getByText("Chào Thu Hà").waitFor();
  await sandbox.expireTokens();
  await page.reload();
  await page.getByText("Phiên đăng nhập đã hết hạn.").waitFor();
  // The message belongs to one start only. After another reload the shopper is simply a guest.
  await page.reload();
  await page.getByText("Đăng nhập để tích điểm và nhận phiếu ưu đãi").waitFor();
});

test("a gap in the connection right after the start costs no more than time", async () => {
  const page = await openApp();
  // Only the first request for this file fails, so the push below can be followed only if the app
  // asks again.
  await page.route("**/assets/followOutside-*.js", route => route.abort(), { times: 1 });
  await page.reload();
  await page.getByRole("tablist").waitFor();
  await sandbox.push({ type: "linktocheckprice" });
  await page.getByRole("heading", { name: "Kiểm tra giá", exact: true }).waitFor();
});

test("a picture of the app that a gap in the connection cost comes by itself", async () => {
  const page = await openApp();
  // Three requests fail and a fourth gets through, so a single retry would not be enough.
  await page.route("**/member-price-icon.svg", route => route.abort(), { times: 3 });
  await page.reload();
  const icon = page.locator("img[src*=member-price-icon]").first();
  // An image that has not loaded has a natural width of 0, though its element is already in the
  // page.
  await expect.poll(() => icon.evaluate(it => (it as HTMLImageElement).naturalWidth)).toBeGreaterThan(0);
});

test("a gap in the connection costs a product's description its formatting, until it is opened again", async () => {
  const page = await openApp();
  await page.route("**/assets/SanitizedHtml-*.css", route => route.abort(), { times: 1 });
  await page.getByRole("tab", { name: "Danh mục" }).click();
  const product = page.getByRole("button", { name: /^Cam sành/ });
  await product.click();
  await page.getByText("được chọn lọc kỹ").waitFor();
  const returns = page.getByRole("listitem").filter({ hasText: "Đổi trả trong 7 ngày" });
  // The text has been waited for, so the count is not taken too early: the description is there,
  // but its list is not yet a list.
  expect(await returns.count()).toBe(0);

  await page.goBack();
  // The route was used up by the first opening, so this time the styles arrive.
  await product.click();
  await returns.waitFor();
});

test("whoever has the app open when a new release comes is told, and begins anew when they like", async () => {
  const page = await openApp();
  await page.getByRole("tablist").waitFor();
  // What the start loads must have arrived before the scripts are cut off, so that the failure
  // comes with the tab opened below.
  await page.waitForLoadState("networkidle");
  await page.route("**/assets/*.js", route => route.abort());
  // The start page now names another script than the one that is running, as it would after a
  // release.
  await page.route("/", route => route.fulfill({ body: '<script src="/assets/index-new.js"></script>' }));
  await page.getByRole("tab", { name: "Danh mục" }).click();
  const message = page.getByRole("status").filter({ hasText: "Đã có phiên bản mới" });
  await message.waitFor();
  // The routes must go before the tap, or the reload would get the made-up page and no scripts.
  await page.unrouteAll();
  await message.getByRole("button", { name: "Tải lại" }).click();
  await message.waitFor({ state: "detached" });
  await page.getByRole("tab", { name: "Danh mục" }).click();
  await page.getByRole("button", { name: /^Cam sành/ }).waitFor();
});

test("a PDF that a gap in the connection kept shut opens at a tap", async () => {
  const page = await openApp();
  // A flag instead of a number of times: however often the worker is asked for, it fails until the
  // test ends the gap.
  let isGap = true;
  await page.route("**/assets/pdf.worker*", route => (isGap ? route.abort() : route.continue()));
  // The PDF has another origin than the app, and the browser lets a script read it only with this
  // header.
  const headers = { "Access-Control-Allow-Origin": "*" };
  await page.route("**/terms.pdf", route => route.fulfill({ headers, body: drawPDF(["Points"]) }));
  await page.getByRole("tablist").waitFor();
  await sandbox.push({ type: "linktonewsdetails", value: "https://www.my-zu.example/terms.pdf" });
  const again = page.getByRole("button", { name: "Không tải được dữ liệu. Chạm để thử lại." });
  await again.waitFor();
  isGap = false;
  await again.click();
  await page.getByText("1/1", { exact: true }).waitFor();
});

test.each(["home-*.css", "index-*.css", "index-*.js", "packages-*.js"])(
  "a gap in the connection while the start loads %s leaves home as it should look",
  async file => {
    const page = await openApp();
    // The first start has to be complete before the route is set, so that the one abort falls on
    // the reload.
    await page.getByRole("tablist").waitFor();
    await page.route(`**/assets/${file}`, route => route.abort(), { times: 1 });
    await page.reload();
    const tabs = page.getByRole("tablist");
    await tabs.waitFor();
    // Being visible is not enough, since a bar without its styles would be visible too. Its place
    // low on the screen shows that they apply.
    expect((await tabs.boundingBox())?.y).toBeGreaterThan(700);
  },
);

test("a start whose styles stay away asks for them less and less often", async () => {
  const page = await openApp();
  await page.getByRole("tablist").waitFor();
  const times: number[] = [];
  await page.route("**/assets/index-*.css", route => {
    times.push(Date.now());
    return route.abort();
  });
  await page.reload();
  // The growing waits add up to far more than the second that poll allows by default.
  await expect.poll(() => times.length, { timeout: 15_000 }).toBe(4);
  // Four requests have three gaps, and this is the last. Requests at 0, 1, 3 and 7 seconds, for
  // example, would leave 4000 here.
  expect(times[3] - times[2]).toBeGreaterThan(3500);
});
