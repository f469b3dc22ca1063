import subsetFont from "subset-font";

const vietnamese = "àáảãạăằắẳẵặâầấẩẫậèéẻẽẹêềếểễệìíỉĩịòóỏõọôồốổỗộơờớởỡợùúủũụưừứửữựỳýỷỹỵđ";
const signs = "•·–—‘’“”…₫×°©®™«»";
const ascii = String.fromCharCode(...Array.from({ length: 95 }, (_, i) => 32 + i));

/** Sets letters and their marks at the right distance. */
const keepFeatures = ["kern", "mark", "mkmk", "ccmp", "locl"];

/**
 * Leaves the letters and weights in the built fonts that Vietnamese and English screens use; others are the phone's own.
 * The heaviest is bold: one step more would cost a third of their size.
 * @returns {import("vite").Plugin}
 */
export function fonts() {
  return {
    name: "fonts",
    apply: "build",
    async generateBundle(_, bundle) {
      const letters = ascii + vietnamese + vietnamese.toUpperCase() + signs;
      const variationAxes = { wght: { min: 400, max: 700 } };
      for (const file of Object.values(bundle)) {
        if (file.type !== "asset" || !file.fileName.endsWith(".woff2")) continue;
        file.source = await subsetFont(Buffer.from(file.source), letters, {
          targetFormat: "woff2",
          variationAxes,
          keepFeatures,
        });
      }
    },
  };
}
