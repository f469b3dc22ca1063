// Starts the app with its sandbox back end: from the sources, or with --built as it is shipped.
import { installPackages, stop } from "./install.mjs";
import { webHost } from "./webHost.mjs";

/**
 * Unset or empty gives 5173; "abc" becomes NaN, which is no integer.
 */
const port = Number(process.env.PORT || 5173);
if (!Number.isInteger(port) || port < 1 || port > 65_535) {
  stop(`PORT is a number from 1 to 65535, such as 8080. This is "${process.env.PORT}".`);
}
// Vite is imported only after this: a static import would be resolved before the first line runs,
// and fail where nothing is installed yet.
installPackages();
const { build, createServer, preview } = await import("vite");
const start = process.argv.includes("--built") ? startBuilt : startDevelopment;
const server = await start().catch(error => {
  // stop ends the process, so only other errors get to the throw.
  if (error.syscall === "listen" && error.code === "EACCES")
    stop(`This machine keeps port ${port} for itself. Take one above 1023, such as 8080.`);
  throw error;
});
console.log(`
  My Zu! is running. Open ${server.resolvedUrls?.local[0]} in a browser.
  Ctrl+C stops it.
`);

async function startDevelopment() {
  const server = await createServer({ server: { port }, clearScreen: false });
  return server.listen();
}

async function startBuilt() {
  // The preview serves what this writes, so it has to end first.
  await build({ logLevel: "warn" });
  return preview({ preview: { port }, plugins: [webHost()] });
}
