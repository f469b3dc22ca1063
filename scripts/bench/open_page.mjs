/** How many times as long the store picker takes from the tap to its first frame as an empty page of the same navigator. */
export default async function openPage({ openAppWithEmptyPage }) {
  const { page } = await openAppWithEmptyPage();
  // The shopper looks at the page for a moment before the first tap.
  await page.waitForTimeout(2000);
  const empty = await page.evaluate(tap, "#open-empty");
  await page.evaluate(() => history.back());
  await page.waitForTimeout(1000);
  return (await page.evaluate(tap, "header button")) / empty;
}

/** Runs in the page: the milliseconds from a tap to the first frame that shows the new page's heading. */
function tap(button) {
  const start = performance.now();
  document.querySelector(button).click();
  return new Promise(resolve => {
    requestAnimationFrame(function look() {
      if (!document.querySelector("h1")) return requestAnimationFrame(look);
      // The task after the frame's callbacks runs when the frame is painted.
      setTimeout(() => resolve(performance.now() - start));
    });
  });
}
