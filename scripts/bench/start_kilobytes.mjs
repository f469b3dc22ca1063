/** What a returning shopper's phone transfers, compressed as it is, until the home tabs can be used. */
export default async function startKilobytes({ openApp }) {
  const { page, milliseconds, requests } = await openApp();
  const usable = milliseconds + (await page.evaluate(() => performance.timeOrigin));
  const asked = requests.filter(request => request.timing().startTime <= usable);
  const sizes = await Promise.all(asked.map(sizeOf));
  return sizes.reduce((sum, size) => sum + size, 0) / 1000;
}

async function sizeOf(request) {
  const response = await request.response();
  await response?.finished();
  const { responseHeadersSize, responseBodySize } = await request.sizes();
  return responseHeadersSize + responseBodySize;
}
