// Measures the app as it is shipped, on a phone-sized page with the processor slowed four times, and prints each
// figure as `name: value`: the median of seven runs. A figure is a file in scripts/bench/, named like it: its function
// gets the phones below and returns the value of one run. `npm run bench -- start_ratio` measures only that.
import { readdirSync } from "node:fs";
import { basename, resolve } from "node:path";
import { findChromium, installChromium } from "./chromium.mjs";
import { installPackages } from "./install.mjs";
import { webHost } from "./webHost.mjs";

const runs = 7;

installPackages();
installChromium();
const { build, preview } = await import("vite");
const { chromium } = await import("playwright");

const roots = [".", "scripts/bench/empty", "scripts/bench/pages", "scripts/bench/list"];
const servers = [];
for (const root of roots) servers.push(await serve(root));
const [app, empty, pages, list] = servers.map(server => server.resolvedUrls.local[0]);
const browser = await chromium.launch({ executablePath: findChromium() });
const homeTabs = "[role=tablist]";
const phoneField = "input[type=tel]";

// A returning shopper's phone has kept what the first launch stored. Its HTTP cache is empty, like that of all phones here.
const { page } = await open(app, phoneField);
const returning = await page.context().storageState({ indexedDB: true });

const phones = {
  /** The app of a returning shopper, at home. */
  openApp: () => open(app, homeTabs, returning),
  /** The app right after its installation, at the sign-in page. */
  openNewApp: () => open(app, phoneField),
  /** The same with a button beside the app that opens an empty page. */
  openAppWithEmptyPage: () => open(pages, homeTabs, movedTo(pages, returning)),
  /** A page on which React draws one word: what any app built like this one needs at the least. */
  openEmptyPage: () => open(empty, "#root"),
  /** A paged grid of 5,000 products. */
  openProductList: () => open(list, "article"),
};

const figures = process.argv.slice(2);
const files = readdirSync("scripts/bench").filter(name => name.endsWith(".mjs"));
for (const file of files.filter(name => figures.length === 0 || figures.includes(basename(name, ".mjs")))) {
  const { default: measure } = await import(`./bench/${file}`);
  const values = [];
  for (let run = 0; run < runs; run++) values.push(await measure(phones));
  console.log(`${basename(file, ".mjs")}: ${median(values).toFixed(2)}`);
}

await browser.close();
await Promise.all(servers.map(server => server.close()));

/** Builds and serves a page with the app's own settings. */
async function serve(root) {
  const options = {
    root,
    configFile: resolve("vite.config.ts"),
    logLevel: "warn",
    build: { outDir: resolve(".cache/bench", basename(resolve(root))), emptyOutDir: true },
    preview: { port: 0 },
    plugins: [webHost()],
  };
  await build(options);
  return preview(options);
}

/** Puts the last phone away, opens an address on a new one and waits until the target is painted and can be touched. */
async function open(address, target, storageState) {
  for (const context of browser.contexts()) await context.close();
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    locale: "vi-VN",
    geolocation: { latitude: 10.7769, longitude: 106.7009 },
    permissions: ["geolocation"],
    storageState,
  });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send("Emulation.setCPUThrottlingRate", { rate: 4 });
  const requests = [];
  page.on("request", request => requests.push(request));
  await page.addInitScript(noteWhenUsable, target);
  await page.goto(address, { waitUntil: "commit" });
  const usable = await page.waitForFunction(() => globalThis.usableAfter);
  const milliseconds = await usable.jsonValue();
  return { page, milliseconds, requests };
}

/** What a phone has kept, for the same app at another address. */
function movedTo(address, { cookies, origins }) {
  return { cookies, origins: origins.map(kept => ({ ...kept, origin: new URL(address).origin })) };
}

/** Runs in the page. */
function noteWhenUsable(target) {
  requestAnimationFrame(function look() {
    const element = document.querySelector(target);
    const { left, top, width, height } = element?.getBoundingClientRect() ?? {};
    const touched = element && document.elementFromPoint(left + width / 2, top + height / 2);
    if (!element?.contains(touched) || touched.closest(":disabled, [aria-disabled=true], [inert]")) {
      return requestAnimationFrame(look);
    }
    // The task after the frame's callbacks runs when the frame is painted.
    setTimeout(() => (globalThis.usableAfter = performance.now()));
  });
}

function median(values) {
  return values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
}
