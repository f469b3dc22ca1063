import { loadCode } from "~/core/retry";

/** Asks again for each of the app's own pictures that couldn't be had, as for its code. */
export function reloadPictures(): void {
  const reload = async (picture: EventTarget | null) => {
    if (!(picture instanceof HTMLImageElement) || !picture.src.includes("/assets/images/")) return;
    const { src } = picture;
    await loadCode(() => Object.assign(new Image(), { src }).decode());
    // It may be another one by now.
    picture.setAttribute("src", picture.src);
  };
  addEventListener("error", ({ target }) => void reload(target), true);
  // Some may have failed before.
  for (const picture of document.images) if (picture.complete && !picture.naturalWidth) void reload(picture);
}
