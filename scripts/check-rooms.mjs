// A room of src/ may import from the rooms below it and from its own. Types may come from anywhere.
import { importsOf, readSources } from "./sources.mjs";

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
