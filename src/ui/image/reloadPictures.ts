import { wait } from "~/core/wait";

/** Asks again for each of the app's own pictures that couldn't be had, less and less often. */
export function reloadPictures(): void {
  const pauses = new WeakMap<EventTarget, number>();
  const reload = async (picture: EventTarget | null) => {
    if (!(picture instanceof HTMLImageElement) || !picture.src.includes("/assets/images/")) return;
    const pause = pauses.get(picture) ?? 1000;
    pauses.set(picture, pause * 4);
    await wait(pause);
    // It may be another one by now.
    picture.setAttribute("src", picture.src);
  };
  addEventListener("error", ({ target }) => void reload(target), true);
  // Some may have failed before.
  for (const picture of document.images) if (picture.complete && !picture.naturalWidth) void reload(picture);
}
