/** What a phone waits for: at home the tabs, at the sign-in the field for the phone number. */
export const homeTabs = "[role=tablist]";
export const phoneField = "input[type=tel]";

/**
 * Opens an address on a new phone and waits until the target is painted and can be touched.
 * @param {import("playwright").Browser} browser
 * @param {string} address
 * @param {string} target
 * @param {{ kept?: import("playwright").BrowserContextOptions["storageState"], slowness?: number }} [how] what the phone
 *   has kept of earlier starts, and how many times slower than this machine it is
 */
export async function openPhone(browser, address, target, { kept, slowness = 1 } = {}) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    locale: "vi-VN",
    geolocation: { latitude: 10.7769, longitude: 106.7009 },
    permissions: ["geolocation"],
    storageState: kept,
  });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send("Emulation.setCPUThrottlingRate", { rate: slowness });
  const requests = [];
  page.on("request", request => requests.push(request));
  await page.addInitScript(noteWhenUsable, target);
  await page.goto(address, { waitUntil: "commit" });
  const usable = await page.waitForFunction(() => globalThis.usableAfter);
  const milliseconds = await usable.jsonValue();
  return { page, milliseconds, requests };
}

/** What a phone has kept when it has started once. Its HTTP cache is not among it, as after a long time. */
export async function keepFirstStart(browser, address) {
  const { page } = await openPhone(browser, address, phoneField);
  return keep(page);
}

/** What a member's phone has kept, who has something in the cart. */
export async function keepMember(browser, address) {
  const { page } = await openPhone(browser, address, phoneField);
  const press = name => page.getByRole("button", { name }).first().click();
  await page.getByLabel("Số điện thoại").fill("912345678");
  await press("Tiếp tục");
  await page.getByLabel("Mã PIN").pressSequentially("258013");
  await press("Đăng nhập");
  await page.getByRole("tab", { name: "Danh mục" }).click();
  await press("Thêm vào giỏ");
  await press("Thêm vào giỏ hàng");
  await page.getByText("Đã thêm vào giỏ hàng.").waitFor();
  return keep(page);
}

async function keep(page) {
  // The promotions would stand before what is measured.
  await page.evaluate(() => {
    for (let id = 1; id < 20; id++) localStorage.setItem(`CapacitorStorage.zuvemo_popup_spam${id}`, "99");
  });
  const kept = await page.context().storageState({ indexedDB: true });
  await page.context().close();
  return kept;
}

/** Runs in the page. */
function noteWhenUsable(target) {
  requestAnimationFrame(function look() {
    const element = document.querySelector(target);
    const { left, top, width, height } = element?.getBoundingClientRect() ?? {};
    const touched = element && document.elementFromPoint(left + width / 2, top + height / 2);
    if (!element?.contains(touched) || touched.closest(":disabled, [aria-disabled=true], [inert]")) {
      return requestAnimationFrame(look);
    }
    // The task after the frame's callbacks runs when the frame is painted.
    setTimeout(() => (globalThis.usableAfter = performance.now()));
  });
}
