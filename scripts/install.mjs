// Brings node_modules in line with package-lock.json. Needs nothing but Node.js and npm, so that it runs right after a clone.
import { spawnSync } from "node:child_process";
import { existsSync, readFileSync } from "node:fs";

const root = new URL("../", import.meta.url);

/** Installs the packages when one is missing or has another version than package-lock.json says. */
export function installPackages() {
  const [major, minor] = process.versions.node.split(".").map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    stop(`My Zu! needs Node.js 20.19 or newer. This is ${process.version}.`);
  }
  if (isInstalled()) return;
  console.log("Installing the packages that My Zu! is built with. This takes a minute.");
  // One command line instead of arguments: npm is a batch file on Windows, which only a shell starts.
  const { status } = spawnSync("npm ci --prefer-offline --no-audit --no-fund --loglevel=error", {
    cwd: root,
    stdio: "inherit",
    shell: true,
  });
  if (status !== 0) stop("The packages could not be installed. What npm says above tells why.");
}

function isInstalled() {
  const record = new URL("node_modules/.package-lock.json", root);
  if (!existsSync(record)) return false;
  const installed = readPackages(record);
  return Object.entries(readPackages(new URL("package-lock.json", root))).every(
    // An optional package may be meant for another kind of machine.
    ([path, { version, optional }]) => path === "" || optional || installed[path]?.version === version,
  );
}

/** @returns {Record<string, { version?: string, optional?: boolean }>} */
function readPackages(file) {
  return JSON.parse(readFileSync(file, "utf8")).packages;
}

/** @param {string} reason */
export function stop(reason) {
  console.error(reason);
  process.exit(1);
}
