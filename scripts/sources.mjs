import { readdirSync, readFileSync } from "node:fs";
import { parseSync } from "vite";

/** The parsed TypeScript files of a folder. */
export function readSources(folder) {
  const files = readdirSync(folder, { recursive: true }).map(file =>
    `${folder}/${file}`.replaceAll("\\", "/"),
  );
  return files.filter(file => /\.tsx?$/.test(file) && !file.endsWith(".d.ts")).map(readSource);
}

function readSource(path) {
  const text = readFileSync(path, "utf8");
  const { program, module } = parseSync(path, text);
  const lineAt = offset => text.slice(0, offset).split("\n").length;
  return { path, text, program, module, place: offset => `${path}:${lineAt(offset)}` };
}
