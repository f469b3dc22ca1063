// The browser that runs the tests and the measurements.
import { spawnSync } from "node:child_process";
import { existsSync } from "node:fs";
import { delimiter, join } from "node:path";
import { stop } from "./install.mjs";

const names = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable", "chrome.exe"];
/** The same without its windows, in which the tests take a sixth less. */
const shell = "chromium-headless-shell";
const applications = [
  "/Applications/Chromium.app/Contents/MacOS/Chromium",
  "/Applications/Google Chrome.app/Contents/MacOS/Google Chrome",
  `${process.env.PROGRAMFILES}\\Google\\Chrome\\Application\\chrome.exe`,
];

/** The full path of the installed Chromium: the setting CHROMIUM, or where it usually stands. */
export const findChromium = () => find(names);

/** The one for the tests, which do with the shell. */
const findForTests = () => find([shell, ...names]);

function find(programs) {
  const { CHROMIUM } = process.env;
  if (CHROMIUM && !existsSync(CHROMIUM)) stop(`CHROMIUM names ${CHROMIUM}, but there is no such program.`);
  if (CHROMIUM) return CHROMIUM;
  const folders = (process.env.PATH ?? "").split(delimiter);
  const onPath = folders.flatMap(folder => programs.map(name => join(folder, name)));
  return [...onPath, ...applications].find(file => existsSync(file));
}

/** How the tests start it. */
export function chromiumOptions() {
  return {
    executablePath: findForTests(),
    args: [
      // No test runs for so long that compiling the app's busiest functions once more would pay: it took a tenth of the time.
      "--js-flags=--no-maglev,--no-turbofan",
      // The two hidden pages that it would load for the address bar of every window.
      "--disable-features=WebUIOmniboxPopup,WebUIOmniboxAimPopup,WebUIOmniboxFullPopup",
    ],
  };
}

/** What the phone of every test knows of itself. It is in Saigon. */
export const phone = {
  locale: "vi-VN",
  timezoneId: "Asia/Ho_Chi_Minh",
  geolocation: { latitude: 10.7769, longitude: 106.7009 },
  permissions: ["geolocation"],
};

/** Installs Chromium where there is none and this machine lets us, and ends the script with a hint where not. */
export const installChromium = () => install("chromium", findChromium);

/** The same for the tests. */
export const installForTests = () => install(shell, findForTests);

function install(name, findIt) {
  if (findIt()) return;
  if (process.getuid?.() === 0 && existsSync("/usr/bin/apt-get")) {
    console.log("Installing Chromium.");
    const command = `apt-get update -qq && apt-get install -y -qq --no-install-recommends ${name}`;
    const env = { ...process.env, DEBIAN_FRONTEND: "noninteractive" };
    const { status } = spawnSync(command, { shell: true, stdio: ["ignore", "ignore", "inherit"], env });
    if (status === 0 && findIt()) return;
  }
  stop("Chromium is missing. Install Chromium or Google Chrome, or name its program in CHROMIUM.");
}
