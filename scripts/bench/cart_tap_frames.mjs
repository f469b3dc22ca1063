const LINES = 100;
const FRAME = 1000 / 60;
/** The first tile of the shop is one of them. */
const APPLES = 1101;

/** In how many frames a tap on plus shows its new count while the cart has 100 lines: on a tile or in the cart, the later. */
export default async function cartTapFrames({ openApp }) {
  const { page } = await openApp();
  await page.evaluate(fillCart, { count: LINES, last: APPLES });
  // The back end doesn't know these lines, and never gets to say so.
  await page.route("**/api/loyalty/cart/**", () => {});
  await page.reload();
  await page.getByRole("tab").nth(1).click();
  const onTile = await tapPlus(page);
  await page.getByRole("button", { name: "Xem giỏ hàng" }).click();
  await page.getByRole("heading", { name: `Giỏ hàng (${LINES})` }).waitFor();
  return Math.max(onTile, await tapPlus(page)) / FRAME;
}

async function tapPlus(page) {
  await page.locator("article output:visible").first().waitFor();
  // The shopper looks at the page for a moment.
  await page.waitForTimeout(2000);
  return page.evaluate(tap);
}

/** Runs in the page: leaves a cart on the phone, which the next start shows. */
function fillCart({ count, last }) {
  const keep = (key, value) =>
    localStorage.setItem(`CapacitorStorage.zuvemo_${key}`, JSON.stringify(JSON.stringify(value)));
  const lines = Array.from({ length: count }, (_, i) => ({
    id: i === count - 1 ? last : 900_000 + i,
    barcode: `${8_930_000_000_000 + i}`,
    name: `Nước mắm cá cơm Phú Quốc ${i + 1}, chai thủy tinh 500 ml`,
    price: 12_000 + i * 1000,
    count: 1,
    stock: 100,
    thumbnail: ["pictures/product/apple"],
    full_description: "<p>Được chọn lọc kỹ và kiểm tra mỗi ngày trước khi lên kệ.</p>".repeat(6),
  }));
  keep("_keyLocaleEcommerce", lines);
  const storeId = JSON.parse(localStorage.getItem("CapacitorStorage.zuvemo_store_id"));
  keep("_keyLocaleEcommerceState", { storeId, isOfMember: false, isSettled: true });
}

/** Runs in the page: the milliseconds from a tap on the first plus that can be seen to the frame with the new count. */
function tap() {
  const counts = [...document.querySelectorAll("article output")];
  const output = counts.find(element => element.checkVisibility({ visibilityProperty: true }));
  const before = output.textContent;
  const start = performance.now();
  output.nextElementSibling.click();
  return new Promise(resolve => {
    requestAnimationFrame(function look() {
      if (output.textContent === before) return requestAnimationFrame(look);
      // The task after the frame's callbacks runs when the frame is painted.
      setTimeout(() => resolve(performance.now() - start));
    });
  });
}
