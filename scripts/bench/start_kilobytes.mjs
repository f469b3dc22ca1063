/**
 * What a returning shopper's phone has asked for when the home tabs can be used, compressed as it comes. How fast it
 * comes makes no difference, so that a test can hold it to its limit.
 */
export default async function startKilobytes({ openApp }) {
  const { page, requests } = await openApp();
  await Promise.all(requests.map(request => request.sizes().catch(() => {})));
  return page.evaluate(() => {
    const begun = performance.getEntries().filter(({ startTime }) => startTime <= globalThis.usableAfter);
    return begun.reduce((sum, { transferSize = 0 }) => sum + transferSize, 0) / 1000;
  });
}
