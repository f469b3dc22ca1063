/** How many times as long as an empty page a new shopper waits for the sign-in page. */
export default async function firstLaunchRatio({ openNewApp, openEmptyPage }) {
  const app = await openNewApp();
  const empty = await openEmptyPage();
  return app.milliseconds / empty.milliseconds;
}
