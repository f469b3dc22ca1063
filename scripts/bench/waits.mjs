/** Milliseconds by which the back ends answer late. */
const LATE = 500;
/** Milliseconds after which something will never show. */
const PATIENCE = 30_000;

const category = "role=tab[name='Danh mục']";
const cart = "role=button[name=/Giỏ hàng/]";
const toCheckout = "role=button[name='Thanh toán'][disabled=false]";
/** Stands on every product that isn't in the cart. */
const toBuy = "role=button[name='Thêm vào giỏ']";

/**
 * How many answers in a row a member waits for until a page can be used. A page is told by what shows that it can, and
 * by what is tapped on the way from home to it. The wait begins with the last tap, or with the start of the app.
 */
export default {
  waits_home: waitsFor(toBuy),
  waits_category: waitsFor(toBuy, category),
  waits_search: waitsFor(toBuy, "text=muốn tìm gì", type("sữa"), "role=search >> role=listitem"),
  waits_product: waitsFor("role=button[name='Thêm vào giỏ hàng']", category, "role=article >> role=button"),
  waits_cart: waitsFor(toCheckout, cart),
  waits_checkout: waitsFor("role=heading[name='Thời gian nhận hàng']", cart, toCheckout),
};

/** By how much the wait grows when every answer comes late, in answers. */
function waitsFor(sign, ...steps) {
  const wait = steps.length > 0 ? timeFromTap : timeFromStart;
  return async phones => {
    const soon = await wait(phones, 0, sign, steps);
    const late = await wait(phones, LATE, sign, steps);
    await phones.answerLate(0);
    return (late - soon) / LATE;
  };
}

async function timeFromStart({ openAppOfMember, answerLate }, late, sign) {
  await answerLate(late);
  const { page } = await openAppOfMember();
  await see(page, sign);
  return page.evaluate(() => performance.now());
}

async function timeFromTap({ openAppOfMember, answerLate }, late, sign, steps) {
  const { page } = await openAppOfMember();
  // The shopper looks at the page for a moment.
  await page.waitForTimeout(2000);
  for (const step of steps.slice(0, -1)) {
    if (typeof step === "string") await seen(page, step).click();
    else await step(page);
  }
  const button = seen(page, steps.at(-1));
  await button.waitFor();
  await answerLate(late);
  const start = performance.now();
  await button.click();
  await see(page, sign);
  return performance.now() - start;
}

function type(text) {
  return page => page.keyboard.type(text);
}

/** Looks for something without a pause. Playwright's own wait looks only twice a second after a while. */
async function see(page, sign) {
  const start = performance.now();
  while (!(await seen(page, sign).isVisible())) {
    if (performance.now() > start + PATIENCE) throw new Error(`${sign} doesn't show`);
  }
}

function seen(page, target) {
  return page.locator(target).filter({ visible: true }).first();
}
