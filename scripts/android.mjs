// Builds the app and puts it into an Android project, which Android Studio or Gradle then compiles.
import { spawnSync } from "node:child_process";
import { existsSync, readFileSync, writeFileSync } from "node:fs";
import { completeCode } from "./android/code.mjs";
import { completeManifest } from "./android/manifest.mjs";
import { drawAndroidPictures } from "./android/pictures.mjs";
import { completeResources } from "./android/resources.mjs";
import { installPackages, stop } from "./install.mjs";

installPackages();
// Too old a Node.js doesn't have it, and has been told so by now.
const { parseEnv } = await import("node:util");
const { build, loadEnv } = await import("vite");
const settings = loadEnv("production", ".");
await build({ logLevel: "warn" });
// Capacitor's command needs a newer Node.js than the app does, so it brings its own.
const { version: tools } = readJson("node_modules/@capacitor/core/package.json");
const command = existsSync("android") ? "sync" : "add";
const capacitor = `npx -y --loglevel=error -p node@24 -p @capacitor/cli@${tools} cap ${command} android`;
if (spawnSync(capacitor, { shell: true, stdio: "inherit" }).status !== 0) {
  stop("The Android project could not be made. What Capacitor says above tells why.");
}

const { version } = readJson("package.json");
const main = "android/app/src/main";
await drawAndroidPictures(`${main}/res`);
completeResources(`${main}/res`);
completeCode(`${main}/java/vn/zu/my`);
change(`${main}/AndroidManifest.xml`, manifest => completeManifest(manifest, linksOf(settings)));
change("android/app/build.gradle", setVersion);

console.log(`
The Android project of version ${version} is in android/. README.md says how to compile, sign and keep it.`);
const borrowed = borrowedSettings();
if (borrowed.length > 0) {
  console.log(`
These settings are still the sandbox's, which a phone can't reach. A release needs its own, in .env.local:
  ${borrowed.join("\n  ")}`);
}

/** The addresses whose links open the app. */
function linksOf({ VITE_ATTRIBUTION_DOMAIN, VITE_PAYMENT_RETURN, VITE_VNPAY_SCHEME }) {
  const [campaigns, vnpay] = [`https://${VITE_ATTRIBUTION_DOMAIN}/`, `${VITE_VNPAY_SCHEME}:`];
  return [campaigns, VITE_PAYMENT_RETURN, vnpay].filter(link => URL.canParse(link));
}

/** Google Play takes only a number that is higher than the last one's. */
function setVersion(gradle) {
  const [major, minor, patch] = version.split(".").map(Number);
  return gradle
    .replace(/versionCode .*/, `versionCode ${major * 1_000_000 + minor * 1000 + patch}`)
    .replace(/versionName .*/, `versionName "${version}"`);
}

/** The settings that a release must have its own of, and hasn't. They stand first in .env. */
function borrowedSettings() {
  const [own] = readFileSync(".env", "utf8").split("# ---- A release may leave these");
  return Object.entries(parseEnv(own)).flatMap(([name, value]) => (settings[name] === value ? name : []));
}

function change(file, edit) {
  writeFileSync(file, edit(readFileSync(file, "utf8")));
}

function readJson(file) {
  return JSON.parse(readFileSync(file, "utf8"));
}
