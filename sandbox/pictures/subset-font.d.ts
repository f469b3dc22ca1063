/** The part of it that is used here; it brings no types along. */
declare module "subset-font" {
  export default function subsetFont(
    font: Uint8Array,
    letters: string | undefined,
    options: { targetFormat: "sfnt"; variationAxes: Record<string, number>; keepAllGlyphs: true },
  ): Promise<Uint8Array<ArrayBuffer>>;
}
