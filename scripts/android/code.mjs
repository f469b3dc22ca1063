/*
 * Adds the OtherApps plugin to an Android project by registering it in MainActivity and copying
 * its Java source there.
 */
import { copyFileSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";

const start = "super.onCreate(savedInstanceState);";
const registration = "registerPlugin(OtherApps.class);";

/** Completes the code of an Android project with what Capacitor doesn't bring. */
export function completeCode(folder) {
  const file = join(folder, "MainActivity.java");
  const activity = readFileSync(file, "utf8");
  if (!activity.includes(start)) throw new Error(`${file} doesn't start as Capacitor has it.`);
  // Capacitor needs plugins registered before super.onCreate. A second run finds the line and
  // doesn't add another.
  if (!activity.includes(registration)) {
    writeFileSync(file, activity.replace(start, `${registration}\n        ${start}`));
  }
  copyFileSync(new URL("OtherApps.java", import.meta.url), join(folder, "OtherApps.java"));
}
