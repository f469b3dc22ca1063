import subsetFont from "subset-font";

const vietnamese = "àáảãạăằắẳẵặâầấẩẫậèéẻẽẹêềếểễệìíỉĩịòóỏõọôồốổỗộơờớởỡợùúủũụưừứửữựỳýỷỹỵđ";
const signs = "•·–—‘’“”…₫×°©®™«»";
const ascii = String.fromCharCode(...Array.from({ length: 95 }, (_, i) => 32 + i));

/**
 * Leaves the letters and weights in the built fonts that Vietnamese and English screens use; others are the phone's own.
 * @returns {import("vite").Plugin}
 */
export function fonts() {
  return {
    name: "fonts",
    apply: "build",
    async generateBundle(_, bundle) {
      const letters = ascii + vietnamese + vietnamese.toUpperCase() + signs;
      const variationAxes = { wght: { min: 400, max: 800 } };
      for (const file of Object.values(bundle)) {
        if (file.type !== "asset" || !file.fileName.endsWith(".woff2")) continue;
        file.source = await subsetFont(Buffer.from(file.source), letters, {
          targetFormat: "woff2",
          variationAxes,
        });
      }
    },
  };
}
