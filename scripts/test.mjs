// Checks the sources, and runs all tests. Arguments go to Vitest: `npm test -- retry` runs the tests whose file name has "retry".
import { spawn } from "node:child_process";
import { readFileSync, rmSync } from "node:fs";
import { installForTests } from "./chromium.mjs";
import { installPackages } from "./install.mjs";

const report = ".cache/tests.json";

installPackages();
installForTests();
rmSync(report, { force: true });

// They take the time in which Vitest gets ready.
const checking = Promise.all([
  check("Format and lint", "node_modules/@biomejs/biome/bin/biome", "check", "--diagnostic-level=error"),
  check("Imports between rooms", "scripts/check-rooms.mjs"),
  check("Translations", "scripts/check-texts.mjs"),
  check("Types", "node_modules/typescript/bin/tsc"),
]);
const names = process.argv.slice(2);
// Who names tests wants to see what they leave.
if (names.length > 0) process.env.PICTURES = "on";
const reporters = ["--reporter=default", "--reporter=json", `--outputFile.json=${report}`];
const tests = await run("inherit", "node_modules/vitest/vitest.mjs", "run", ...reporters, ...names);

const checks = await checking;
const { passed, failed } = countTests();
const isFine = checks.every(Boolean) && tests.succeeded;
if (!isFine) console.log("Not everything is fine: see above.");
console.log(`${passed} passed, ${failed} failed`);
process.exitCode = isFine ? 0 : 1;

/** Runs a check quietly and prints what it found. */
async function check(title, ...command) {
  const { succeeded, output } = await run("pipe", ...command);
  console.log(succeeded ? `${title}: fine` : `${title}: failed\n${output}`);
  return succeeded;
}

function run(stdio, ...command) {
  return new Promise(resolve => {
    const child = spawn(process.execPath, command, { stdio: ["ignore", stdio, stdio] });
    let output = "";
    child.stdout?.on("data", data => (output += data));
    child.stderr?.on("data", data => (output += data));
    child.on("close", status => resolve({ succeeded: status === 0, output }));
  });
}

/** A test file that could not even be loaded counts as one failure. */
function countTests() {
  const { numPassedTests, numFailedTests, testResults } = JSON.parse(readFileSync(report, "utf8"));
  const broken = testResults.filter(file => file.status === "failed" && file.assertionResults.length === 0);
  return { passed: numPassedTests, failed: numFailedTests + broken.length };
}
