import { observable, runInAction } from "mobx";

/** From here on the app is laid out for a tablet. */
const PHONE = 600;
/** How wide a product's tile becomes there at most. */
const TILE = 250;

const app = observable({ width: 0 });

/**
 * Follows the width of the element that holds the app, which global.css decides. On a tablet it has the attribute
 * `data-tablet`, for which styles ask.
 */
export function followWidth(root: HTMLElement): void {
  new ResizeObserver(() => {
    const width = root.clientWidth;
    root.toggleAttribute("data-tablet", width > PHONE);
    runInAction(() => {
      app.width = width;
    });
  }).observe(root);
}

/** How many tiles stand side by side in a grid. */
export function gridColumns(): number {
  return app.width > PHONE ? Math.ceil(app.width / TILE) : 2;
}
