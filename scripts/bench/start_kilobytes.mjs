/** What a returning shopper's phone has transferred, compressed as it is, when the home tabs can be used. */
export default async function startKilobytes({ openApp }) {
  const { page, milliseconds, requests } = await openApp();
  const usable = milliseconds + (await page.evaluate(() => performance.timeOrigin));
  const answered = requests.filter(request => {
    const { startTime, responseEnd } = request.timing();
    return responseEnd >= 0 && startTime + responseEnd <= usable;
  });
  const sizes = await Promise.all(answered.map(request => request.sizes()));
  return sizes.reduce((sum, size) => sum + size.responseHeadersSize + size.responseBodySize, 0) / 1000;
}
