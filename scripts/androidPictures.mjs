import { readdirSync, readFileSync, writeFileSync } from "node:fs";
import { basename, join } from "node:path";
import { findChromium, installChromium } from "./chromium.mjs";

const images = "public/assets/images";
const red = "#ed1c24";

/** What the launcher and the splash show, as the page's background, for each picture of the Android project. */
const looks = {
  "ic_launcher.png": () => `${picture("app-icon")} center / 100%; border-radius: 18%`,
  "ic_launcher_round.png": () => `${picture("app-icon")} center / 100%; border-radius: 50%`,
  // Launchers cut off as much as a third of it, and lay it over the colour below.
  "ic_launcher_foreground.png": () => `${picture("splash/icon")} center / 95% no-repeat`,
  "splash.png": () => `${picture("splash/icon")} center / 80vmin no-repeat ${red}`,
};

/** Draws the app's own launcher icons and splashes over those that the Android project came with, in their sizes. */
export async function drawAndroidPictures(resources) {
  installChromium();
  const { chromium } = await import("playwright");
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage();
  for (const file of readdirSync(resources, { recursive: true })) {
    const look = looks[basename(file)];
    if (!look) continue;
    const path = join(resources, file);
    await page.setViewportSize(sizeOf(path));
    await page.setContent(`<body style="margin: 0"><div style="height: 100vh; background: ${look()}">`);
    await page.screenshot({ path, omitBackground: true });
  }
  await browser.close();

  const colours = join(resources, "values/ic_launcher_background.xml");
  writeFileSync(colours, readFileSync(colours, "utf8").replace(/#\w{6}/, red));
}

function picture(name) {
  const svg = readFileSync(`${images}/${name}.svg`);
  return `url(data:image/svg+xml;base64,${svg.toString("base64")})`;
}

/** A PNG file tells its width and height in its first bytes. */
function sizeOf(path) {
  const png = readFileSync(path);
  return { width: png.readUInt32BE(16), height: png.readUInt32BE(20) };
}
