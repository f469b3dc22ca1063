// Measures the app as it is shipped, on a phone-sized page with the processor slowed four times, and prints each
// figure as `name: value`: the median of seven runs. A file in scripts/bench/ holds the figure that it is named like, or
// several with their names: a function gets the phones below and returns the value of one run.
// `npm run bench -- start_ratio` measures only that.
import { readdirSync } from "node:fs";
import { basename, resolve } from "node:path";
import { findChromium, installChromium } from "./chromium.mjs";
import { installPackages } from "./install.mjs";
import { homeTabs, keepFirstStart, keepMember, openPhone, phoneField } from "./openPhone.mjs";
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
const member = await keepMember(browser, app);

const phones = {
  /** The app of a returning shopper, at home. */
  openApp: () => open(app, homeTabs, returning),
  /** The same with a button beside the app that opens an empty page. */
  openAppWithEmptyPage: () => open(pages, homeTabs, movedTo(pages, returning)),
  /** The app of a member with something in the cart, on a phone that is as fast as this machine. */
  openAppOfMember: () => open(app, homeTabs, member, 1),
  /** The app right after its installation, at the sign-in page. */
  openNewApp: () => open(app, phoneField),
  /** A page on which React draws one word: what any app built like this one needs at the least. */
  openEmptyPage: () => open(empty, "#root"),
  /** A paged grid of 5,000 products. */
  openProductList: () => open(list, "article"),
  /** Lets the back ends of the app answer so many milliseconds late from now on. */
  answerLate,
};

const figures = {};
for (const file of readdirSync("scripts/bench").filter(name => name.endsWith(".mjs"))) {
  const { default: found } = await import(`./bench/${file}`);
  Object.assign(figures, typeof found === "function" ? { [basename(file, ".mjs")]: found } : found);
}
const wanted = process.argv.slice(2);
for (const [name, measure] of Object.entries(figures)) {
  if (wanted.length > 0 && !wanted.includes(name)) continue;
  const values = [];
  for (let run = 0; run < runs; run++) values.push(await measure(phones));
  console.log(`${name}: ${median(values).toFixed(2)}`);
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

async function answerLate(milliseconds) {
  const control = (method, fault) =>
    fetch(`${app}sandbox/faults`, {
      method,
      headers: { "Content-Type": "application/json" },
      body: JSON.stringify(fault),
    });
  await control("DELETE");
  if (milliseconds > 0) await control("POST", { path: "/api/", delay: milliseconds, times: 0 });
}

/** Puts the last phone away and opens an address on a new one. */
async function open(address, target, kept, slowness = 4) {
  for (const context of browser.contexts()) await context.close();
  return openPhone(browser, address, target, { kept, slowness });
}

/** What a phone has kept, for the same app at another address. */
function movedTo(address, { cookies, origins }) {
  return { cookies, origins: origins.map(kept => ({ ...kept, origin: new URL(address).origin })) };
}

function median(values) {
  return values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
}
