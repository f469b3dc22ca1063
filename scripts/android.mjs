// Builds the app and puts it into an Android project, which Android Studio or Gradle then compiles.
import { spawnSync } from "node:child_process";
import { existsSync, readFileSync, writeFileSync } from "node:fs";
import { drawAndroidPictures } from "./androidPictures.mjs";
import { installPackages, stop } from "./install.mjs";

const permissions = [
  "INTERNET",
  "ACCESS_NETWORK_STATE",
  "ACCESS_COARSE_LOCATION",
  "ACCESS_FINE_LOCATION",
  "CAMERA",
  "POST_NOTIFICATIONS",
  "USE_BIOMETRIC",
];

installPackages();
const { build, loadEnv } = await import("vite");
await build({ logLevel: "warn" });
// Capacitor's command needs a newer Node.js than the app does, so it brings its own.
const command = existsSync("android") ? "sync" : "add";
const capacitor = `npx -y --loglevel=error -p node@24 -p @capacitor/cli@9 cap ${command} android`;
if (spawnSync(capacitor, { shell: true, stdio: "inherit" }).status !== 0) {
  stop("The Android project could not be made. What Capacitor says above tells why.");
}
await drawAndroidPictures("android/app/src/main/res");
completeManifest("android/app/src/main/AndroidManifest.xml");

console.log(
  "\nThe Android project is in android/. Open it in Android Studio, or run ./gradlew assembleDebug there.",
);
if (!loadEnv("production", ".").VITE_ENDPOINT) {
  console.log("It has no back end yet: a phone can't reach the sandbox. Set VITE_ENDPOINT in .env.local.");
}

/** Keeps the app upright and lets it ask for what it uses. */
function completeManifest(file) {
  let manifest = readFileSync(file, "utf8");
  if (!manifest.includes("android:screenOrientation")) {
    manifest = manifest.replace(
      "<activity",
      '<activity\n            android:screenOrientation="userPortrait"',
    );
  }
  for (const permission of permissions) {
    const line = `<uses-permission android:name="android.permission.${permission}" />`;
    if (!manifest.includes(line)) manifest = manifest.replace("</manifest>", `    ${line}\n</manifest>`);
  }
  writeFileSync(file, manifest);
}
