import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { basename, join } from "node:path";
import { chromiumOptions, installForTests } from "../chromium.mjs";

const images = "public/assets/images";
const red = "#ed1c24";

/** What the launcher shows, as the page's background, for each picture of the Android project. */
const looks = {
  "ic_launcher.png": () => `${picture("app-icon")} center / 100%; border-radius: 18%`,
  "ic_launcher_round.png": () => `${picture("app-icon")} center / 100%; border-radius: 50%`,
  // Launchers cut off as much as a third of it, and lay it over the colour below.
  "ic_launcher_foreground.png": () => `${picture("splash/icon")} center / 95% no-repeat`,
};

/** The splash's picture, in the only size and density that it is drawn in. The phone shows a circle of two thirds of it. */
const splash = { folder: "drawable-xxxhdpi", file: "splash_icon.png", size: 1152 };

/** Draws the app's own launcher icons over those that the Android project came with, in their sizes, and its splash. */
export async function drawAndroidPictures(resources) {
  installForTests();
  const { chromium } = await import("playwright");
  const browser = await chromium.launch(chromiumOptions());
  const page = await browser.newPage();
  const draw = async (path, size, background) => {
    await page.setViewportSize(size);
    await page.setContent(`<body style="margin: 0"><div style="height: 100vh; background: ${background}">`);
    await page.screenshot({ path, omitBackground: true });
  };
  for (const file of readdirSync(resources, { recursive: true })) {
    const path = join(resources, file);
    const look = looks[basename(file)];
    if (look) await draw(path, sizeOf(path), look());
    // The project's own splashes are those of its tools.
    if (basename(file) === "splash.png") rmSync(path);
  }
  mkdirSync(join(resources, splash.folder), { recursive: true });
  const size = { width: splash.size, height: splash.size };
  await draw(
    join(resources, splash.folder, splash.file),
    size,
    `${picture("splash/icon")} center / 95% no-repeat`,
  );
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
