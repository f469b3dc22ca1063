import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";

const root = join(import.meta.dirname, "..");

/**
 * Brings the licence texts of the packages that the app is made of. Vite's own list leaves out fonts and workers.
 * @returns {import("vite").Plugin}
 */
export function licences() {
  return {
    name: "licences",
    apply: "build",
    generateBundle() {
      const { packages } = JSON.parse(readFileSync(join(root, "package-lock.json"), "utf8"));
      const source = Object.entries(packages)
        .filter(([path, { dev, optional }]) => path !== "" && !dev && !optional)
        .map(([path, { version }]) => `${path.split("node_modules/").at(-1)} ${version}\n\n${textsIn(path)}`)
        .join(`\n\n${"-".repeat(80)}\n\n`);
      this.emitFile({ type: "asset", fileName: "licences.txt", source });
    },
  };
}

function textsIn(path) {
  const folder = join(root, path);
  const files = readdirSync(folder).filter(name => /^(licen[cs]e|notice)/i.test(name));
  return files.map(name => readFileSync(join(folder, name), "utf8").trim()).join("\n\n");
}
