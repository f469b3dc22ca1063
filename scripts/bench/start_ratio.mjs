/** How many times as long as an empty page a returning shopper waits for the home tabs. */
export default async function startRatio({ openApp, openEmptyPage }) {
  const app = await openApp();
  const empty = await openEmptyPage();
  return app.milliseconds / empty.milliseconds;
}
