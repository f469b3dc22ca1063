/** Of a hundred frames, how many come more than 20 ms after the one before while 5,000 products are flung by. */
export default async function listFramesLate({ openProductList }) {
  const { page } = await openProductList();
  await page.waitForTimeout(1000);
  const frames = await page.evaluate(flingDown);
  await page.getByText("Phú Quốc 5000").waitFor();
  return (100 * frames.filter(milliseconds => milliseconds > 20).length) / frames.length;
}

/**
 * Runs in the page: flicks the list on by three screens, six times, and then lets it fly to its end. The browser moves
 * it by itself, as it does when a thumb has let go. Gives the milliseconds between the frames.
 */
async function flingDown() {
  const view = document.getElementById("list").firstElementChild;
  const frames = [];
  let last = performance.now();
  let request = requestAnimationFrame(function note(now) {
    frames.push(now - last);
    last = now;
    request = requestAnimationFrame(note);
  });
  const end = view.scrollHeight;
  for (const distance of [2500, 2500, 2500, 2500, 2500, 2500, end]) {
    await new Promise(resolve => {
      view.addEventListener("scrollend", resolve, { once: true });
      view.scrollBy({ top: distance, behavior: "smooth" });
    });
  }
  cancelAnimationFrame(request);
  return frames;
}
