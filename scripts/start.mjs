// Starts the app with its sandbox back end: from the sources, or with --built as it is shipped.
import { installPackages } from "./install.mjs";

installPackages();
const { build, createServer, preview } = await import("vite");
const address = { port: Number(process.env.PORT ?? 5173) };

const server = process.argv.includes("--built") ? await startBuilt() : await startDevelopment();
console.log(`
  My Zu! is running. Open ${server.resolvedUrls?.local[0]} in a browser.
  Ctrl+C stops it.
`);

async function startDevelopment() {
  const server = await createServer({ server: address, clearScreen: false });
  return server.listen();
}

async function startBuilt() {
  await build({ logLevel: "warn" });
  return preview({ preview: address });
}
