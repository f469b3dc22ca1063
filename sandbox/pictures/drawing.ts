import { numberOf } from "./choose";
import { outlineOf, widthOf } from "./letters";

/** The few SVG elements that the pictures are made of. Numbers in paths are cut to one decimal. */

type Figure = number | string;

const cut = (figure: Figure) => (typeof figure === "number" ? `${Math.round(figure * 10) / 10}` : figure);

/** Path data: d`M${x} ${y}h10`. */
export const d = (parts: TemplateStringsArray, ...figures: Figure[]) =>
  parts.reduce((text, part, index) => text + cut(figures[index - 1]) + part);

export const path = (data: string, fill: string, more = "") =>
  `<path d="${data}" fill="${fill}"${more && ` ${more}`}/>`;

export const line = (data: string, colour: string, width: number, more = "") =>
  `<path d="${data}" fill="none" stroke="${colour}" stroke-width="${cut(width)}" stroke-linecap="round" stroke-linejoin="round"${more && ` ${more}`}/>`;

export const circle = (x: number, y: number, radius: number, fill: string, more = "") =>
  `<circle cx="${cut(x)}" cy="${cut(y)}" r="${cut(radius)}" fill="${fill}"${more && ` ${more}`}/>`;

export const ellipse = (x: number, y: number, rx: number, ry: number, fill: string, more = "") =>
  `<ellipse cx="${cut(x)}" cy="${cut(y)}" rx="${cut(rx)}" ry="${cut(ry)}" fill="${fill}"${more && ` ${more}`}/>`;

export const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  radius: number,
  fill: string,
  more = "",
) =>
  `<rect x="${cut(x)}" y="${cut(y)}" width="${cut(width)}" height="${cut(height)}" rx="${cut(radius)}" fill="${fill}"${more && ` ${more}`}/>`;

/** Draws `body`, made around 0, 0, somewhere else. */
export const at = (x: number, y: number, body: string, scale = 1, turn = 0) =>
  `<g transform="translate(${cut(x)} ${cut(y)})${turn ? ` rotate(${cut(turn)})` : ""}${scale === 1 ? "" : ` scale(${Math.round(scale * 1000) / 1000})`}">${body}</g>`;

interface Lettering {
  fill?: string;
  /** The text shrinks until it is no wider than this. */
  width?: number;
  anchor?: "start" | "middle" | "end";
}

/** How much of its width a text has left of the point where it is put. */
const before = { start: 0, middle: 0.5, end: 1 };

export function write(words: string, x: number, y: number, size: number, lettering: Lettering = {}) {
  const { fill = "#fff", width = Number.POSITIVE_INFINITY, anchor = "middle" } = lettering;
  const natural = widthOf(words);
  const fitting = Math.min(size, width / natural);
  const left = x - natural * fitting * before[anchor];
  return path(outlineOf(words, left, y, fitting), fill, `aria-label="${words}"`);
}

/** A long name in two lines that are about as long as each other. */
export function inLines(title: string) {
  const words = title.split(" ");
  if (title.length < 12 || words.length < 3) return [title];
  const ways = words.slice(1).map((_, i) => [words.slice(0, i + 1).join(" "), words.slice(i + 1).join(" ")]);
  const longest = (lines: string[]) => Math.max(...lines.map(widthOf));
  return ways.reduce((best, way) => (longest(way) < longest(best) ? way : best));
}

/**
 * Light and shade to lay over a shape: "round" for a standing cylinder, "ball" for a fruit, "flat" for foil and
 * card, "floor" for the shadow below.
 */
const shades = `<defs><linearGradient id="round"><stop stop-opacity=".2"/><stop offset=".14" stop-color="#fff" stop-opacity=".1"/><stop offset=".26" stop-color="#fff" stop-opacity=".42"/><stop offset=".42" stop-color="#fff" stop-opacity="0"/><stop offset=".72" stop-opacity=".03"/><stop offset="1" stop-opacity=".26"/></linearGradient><radialGradient id="ball" cx=".36" cy=".28" r=".78"><stop stop-color="#fff" stop-opacity=".5"/><stop offset=".35" stop-color="#fff" stop-opacity=".08"/><stop offset=".7" stop-opacity=".04"/><stop offset="1" stop-opacity=".3"/></radialGradient><linearGradient id="flat" x2="1" y2="1"><stop stop-color="#fff" stop-opacity=".3"/><stop offset=".45" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-opacity=".16"/></linearGradient><radialGradient id="floor"><stop stop-opacity=".26"/><stop offset="1" stop-opacity="0"/></radialGradient></defs>`;

export type Shade = "round" | "ball" | "flat";

/** A shape with its light and shade. What is printed on it lies between the two and ends at its edge. */
export function solid(data: string, fill: string, shade: Shade = "round", printed = "") {
  // Pictures are put together from others, so a name must mean the same edge wherever it stands.
  const edge = `e${numberOf(data).toString(36)}`;
  const clipped =
    printed &&
    `<clipPath id="${edge}"><path d="${data}"/></clipPath><g clip-path="url(#${edge})">${printed}</g>`;
  return path(data, fill) + clipped + path(data, `url(#${shade})`);
}

export const floorShadow = (width: number, x = 200, y = 354) =>
  ellipse(x, y, width / 2, width / 18 + 4, "url(#floor)");

export const picture = (width: number, height: number, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${shades}${body}</svg>`;
