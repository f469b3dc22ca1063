/** The "Zu!" wordmark, `width` wide and about half as high, with its top left corner at (x, y). */
export function zuWordmark(x: number, y: number, width: number, colour = "#fff", bang = colour) {
  const scale = (width / 230).toFixed(3);
  return `<g transform="translate(${x} ${y}) scale(${scale}) translate(-6.500 -8)"><path fill="none" stroke="${colour}" stroke-width="27" stroke-linecap="round" stroke-linejoin="round" d="M20 34q32-8 64-2L26 99q30 13 62 0M121 62v19c0 16 8 23 20 23s20-7 20-23V62"/><path fill="${bang}" d="M199 25c5-22 40-14 35 8-4 15-13 28-19 40-6 10-19 7-19-5 0-13 0-28 3-43zM183.500 104a14.500 14.500 0 1 0 29 0 14.500 14.500 0 1 0-29 0"/></g>`;
}

/** The "vemo" wordmark, `width` wide and a third as high. */
export function vemoWordmark(x: number, y: number, width: number, colour = "#fff") {
  const scale = (width / 290).toFixed(3);
  return `<g transform="translate(${x} ${y}) scale(${scale})"><path fill="none" stroke="${colour}" stroke-width="17" stroke-linecap="round" stroke-linejoin="round" d="M10 32l22 54 22-54M80 60h44a23 28 0 1 0-9 20M150 86V54a17 20 0 0 1 34 0v32M184 54a17 20 0 0 1 34 0v32M282 59a22 27 0 1 1-44 0 22 27 0 1 1 44 0z"/><path fill="${colour}" d="M54 23C55 8 67 1 81 4c0 13-11 22-27 19z"/></g>`;
}
