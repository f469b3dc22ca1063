/*
 * Parses a folder's TypeScript sources and finds what each one imports. readSources gives a record
 * per file, with its text, syntax tree and module data, and importsOf takes such a record. Targets
 * are worked out from the path alone, so they carry no file extension unless the import does, and
 * nothing checks that they exist.
 */
import { readdirSync, readFileSync } from "node:fs";
import { posix } from "node:path";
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

/** The project's files that a source imports for more than their types, as paths from the project's folder. */
export function importsOf({ path, text, module }) {
  // An import without names, as in import "./setup", still runs its file and so counts; one with
  // nothing but types drops out.
  const asked = [
    ...module.staticImports.filter(
      ({ entries }) => entries.length === 0 || entries.some(entry => !entry.isType),
    ),
    ...module.staticExports.flatMap(({ entries }) =>
      entries.filter(entry => entry.moduleRequest && !entry.isType),
    ),
  ].map(({ moduleRequest, start }) => ({ name: moduleRequest.value, start }));
  // The span takes in the quotes, so one character goes at each end.
  const loaded = module.dynamicImports.map(({ moduleRequest, start }) => ({
    name: text.slice(moduleRequest.start + 1, moduleRequest.end - 1),
    start,
  }));
  return [...asked, ...loaded]
    .filter(({ name }) => /^(~|\.\.?)\//.test(name))
    .map(({ name, start }) => ({
      target: name.startsWith("~/") ? `src/${name.slice(2)}` : posix.join(posix.dirname(path), name),
      start,
    }));
}
