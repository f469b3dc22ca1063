/**
 * How many times as long a product's page takes from the first tap on its tile to its first frame, with picture, name and
 * price, as an empty page of the same navigator.
 */
export default async function openPage({ openAppWithEmptyPage }) {
  const product = await firstTap(await openAppWithEmptyPage(), "article:has(s) button");
  return product / (await firstTap(await openAppWithEmptyPage(), "#open-empty"));
}

async function firstTap({ page }, button) {
  await page.locator(button).first().waitFor();
  // The shopper looks at the page for a moment.
  await page.waitForTimeout(2000);
  return page.evaluate(tap, button);
}

/** Runs in the page: the milliseconds from a tap to the first frame that shows the new page's heading. */
function tap(button) {
  const headings = document.getElementsByTagName("h1");
  const before = headings.length;
  const start = performance.now();
  document.querySelector(button).click();
  return new Promise(resolve => {
    requestAnimationFrame(function look() {
      if (headings.length === before) return requestAnimationFrame(look);
      // The task after the frame's callbacks runs when the frame is painted.
      setTimeout(() => resolve(performance.now() - start));
    });
  });
}
