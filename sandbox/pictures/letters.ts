import { readFile } from "node:fs/promises";
import { createRequire } from "node:module";
import { Blob, Face, Font } from "harfbuzzjs";
import subsetFont from "subset-font";

/** A picture can't load a font: its words are shapes, cut from the app's own letters. Lengths are for a size of 1. */
interface Letter {
  width: number;
  /** Absolute path data of a letter 1000 high, which stands on 0 and grows upwards. */
  outline: string;
}

const { resolve } = createRequire(import.meta.url);
let fonts: Promise<Font[]> | undefined;
const letters = new Map<string, Letter>();

/** Must have come to its end before the first word is written. */
export async function loadLetters() {
  fonts ??= Promise.all(["latin", "vietnamese"].map(load));
  if (letters.size > 0) return;
  for (const font of await fonts) {
    for (const code of font.face.collectUnicodes()) {
      const glyph = font.nominalGlyph(code) ?? 0;
      const letter = { width: font.glyphHAdvance(glyph) / 1000, outline: font.glyphToPath(glyph) };
      letters.set(String.fromCodePoint(code), letter);
    }
  }
}

async function load(cut: string) {
  const bold = { targetFormat: "sfnt", variationAxes: { wght: 800 }, keepAllGlyphs: true } as const;
  return new Font(new Face(new Blob(await subsetFont(await readLetters(cut), undefined, bold))));
}

/** The file of one of the two cuts, "latin" or "vietnamese". */
export const readLetters = (cut: string) =>
  readFile(resolve(`@fontsource-variable/nunito/files/nunito-${cut}-wght-normal.woff2`));

const lettersOf = (words: string) =>
  [...words.normalize()].map(sign => letters.get(sign) ?? { width: 0.3, outline: "" });

export const widthOf = (words: string) => lettersOf(words).reduce((sum, { width }) => sum + width, 0);

/** Path data of words that begin at x and stand on the line y. */
export function outlineOf(words: string, x: number, y: number, size: number) {
  const round = (figure: number) => Math.round(figure * 10) / 10;
  let left = x;
  return lettersOf(words)
    .map(({ width, outline }) => {
      const start = left;
      left += width * size;
      return outline.replace(/([-\d.]+),([-\d.]+)/g, (_, right, up) => {
        return `${round(start + (right * size) / 1000)} ${round(y - (up * size) / 1000)}`;
      });
    })
    .join("");
}
