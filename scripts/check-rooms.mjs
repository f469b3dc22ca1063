// A room of src/ may import from the rooms below it and from its own. Types may come from anywhere.
import { posix } from "node:path";
import { readSources } from "./sources.mjs";

/** From the top of the house to its bottom. Rooms on one floor may use each other. */
const floors = [
  ["views"],
  ["provider"],
  ["repository"],
  ["ui"],
  ["model"],
  ["locale", "theme", "style", "form"],
  ["core"],
  ["platform"],
];

const faults = [];
for (const source of [...readSources("src"), ...readSources("sandbox")]) {
  for (const { target, start } of importsOf(source)) {
    const fault = judge(source.path, target);
    if (fault) faults.push(`${source.place(start)} imports ${target}: ${fault}`);
  }
}
if (faults.length > 0) {
  console.error(faults.join("\n"));
  process.exitCode = 1;
}

/** Why a file may not import another one, or nothing when it may. */
function judge(path, target) {
  if (path.startsWith("sandbox/")) {
    return target.startsWith("src/") && "the sandbox may know only types of the app.";
  }
  if (/^(sandbox|src\/testing)\//.test(target)) {
    return !/\.test\.tsx?$|^src\/testing\//.test(path) && "only tests may bring it into the app.";
  }
  const [from, to] = [floorOf(path), floorOf(target)];
  if (from <= to) return undefined;
  return `${roomOf(path)}/ stands below ${roomOf(target)}/. Move it down, or announce it in core/events.`;
}

function roomOf(path) {
  return path.split("/")[1];
}

/** Files that stand in src/ itself, such as the entry, are above all rooms. */
function floorOf(path) {
  return floors.findIndex(rooms => rooms.includes(roomOf(path)));
}

/** The project's files that a source imports for more than their types, as paths from the project's folder. */
function importsOf({ path, text, module }) {
  const asked = [
    ...module.staticImports.filter(
      ({ entries }) => entries.length === 0 || entries.some(entry => !entry.isType),
    ),
    ...module.staticExports.flatMap(({ entries }) =>
      entries.filter(entry => entry.moduleRequest && !entry.isType),
    ),
  ].map(({ moduleRequest, start }) => ({ name: moduleRequest.value, start }));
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
