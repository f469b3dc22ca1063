// Measures the app as it is shipped, on a phone-sized page with the processor slowed four times, and prints each
// figure as `name: value`: the median of seven runs. A figure is a file in scripts/bench/, named like it: its function
// gets the phones below and returns the value of one run. `npm run bench -- start_ratio` measures only that.
import { readdirSync } from "node:fs";
import { basename, resolve } from "node:path";
import { findChromium, installChromium } from "./chromium.mjs";
import { installPackages } from "./install.mjs";
import { homeTabs, keepFirstStart, openPhone, phoneField } from "./openPhone.mjs";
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
const returning = await keepFirstStart(browser, app);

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
    publicDir: resolve("public"),
    configFile: resolve("vite.config.ts"),
    logLevel: "warn",
    build: { outDir: resolve(".cache/bench", basename(resolve(root))), emptyOutDir: true },
    preview: { port: 0 },
    plugins: [webHost()],
  };
  await build(options);
  return preview(options);
}

/** Puts the last phone away and opens an address on a new one. */
async function open(address, target, kept) {
  for (const context of browser.contexts()) await context.close();
  return openPhone(browser, address, target, { kept, slowness: 4 });
}

/** What a phone has kept, for the same app at another address. */
function movedTo(address, { cookies, origins }) {
  return { cookies, origins: origins.map(kept => ({ ...kept, origin: new URL(address).origin })) };
}

function median(values) {
  return values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
}
