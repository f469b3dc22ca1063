import { resolve } from "node:path";
import { runnerImport } from "vite";

const folder = resolve(import.meta.dirname, "../sandbox");

/** Under /sandbox/ only the controls, which are single words: the dev server has the sandbox's modules there. */
const paths = /^\/((api|files|services|pictures|voucher-service)\/|sandbox\/[\w-]+(\?|$))/;

/**
 * Lets the dev server and the preview server answer for the chain's back ends, on the app's own origin.
 * @returns {import("vite").Plugin}
 */
export function sandbox() {
  /** @type {ReturnType<typeof load> | undefined} */
  let listener;
  /** @param {import("vite").ViteDevServer | import("vite").PreviewServer} server */
  const answer = ({ config, httpServer, middlewares }) => {
    const start = () => (listener ??= load(config));
    // Builds and plain tests, whose servers nobody asks, do without. A fault in it is told to who asks.
    httpServer?.once("listening", () => start().catch(() => {}));
    middlewares.use((request, response, next) => {
      if (!paths.test(request.url ?? "")) return next();
      start().then(listen => listen(request, response), next);
    });
  };
  return {
    name: "sandbox",
    configurePreviewServer: answer,
    configureServer(server) {
      answer(server);
      server.watcher.on("all", (_, file) => {
        if (!file.startsWith(folder)) return;
        listener = undefined;
        server.ws.send({ type: "full-reload" });
      });
    },
  };
}

/** @param {import("vite").ResolvedConfig} config */
async function load({ env, logger }) {
  /** @type {{ module: typeof import("../sandbox/listener") }} */
  const { module } = await runnerImport(`${folder}/listener.ts`);
  const keys = {
    appKey: env.VITE_APP_KEY,
    signingSalt: env.VITE_SIGNING_SALT,
    clientSecret: env.VITE_CLIENT_SECRET,
  };
  return module.createListener(keys, ({ to, text }) => logger.info(`\n  To ${to}: ${text}\n`));
}
