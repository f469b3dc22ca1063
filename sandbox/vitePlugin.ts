import { getRequestListener } from "@hono/node-server";
import { RESPONSE_ALREADY_SENT } from "@hono/node-server/utils/response";
import type { Plugin, PreviewServer, ViteDevServer } from "vite";
import { DroppedConnection } from "./core/Faults";
import type { Message } from "./core/Messages";
import { createSandbox, type Sandbox, type SandboxKeys } from "./createSandbox";

/** Under /sandbox/ only the controls, which are single words: a browser test loads the sandbox's modules there. */
const SANDBOX_PATHS = /^\/((api|files|services|pictures)\/|sandbox\/[\w-]+(\?|$))/;

/** Lets the dev server and the preview server answer for the chain's back ends, on the app's own origin. */
export function sandbox(keys: SandboxKeys): Plugin {
  const hook = ({ middlewares, config }: Pick<ViteDevServer | PreviewServer, "middlewares" | "config">) => {
    const answer = createListener(keys, ({ to, text }) => config.logger.info(`\n  To ${to}: ${text}\n`));
    middlewares.use((request, response, next) => {
      if (SANDBOX_PATHS.test(request.url ?? "")) void answer(request, response);
      else next();
    });
  };
  return { name: "sandbox", configureServer: hook, configurePreviewServer: hook };
}

/** Who names a sandbox in the cookie "sandbox" has it alone. Each test does, and reads its messages there. */
function createListener(keys: SandboxKeys, show: (message: Message) => void) {
  const sandboxes = new Map<string, Sandbox>();
  return getRequestListener(
    async (request, { outgoing }) => {
      const name = /\bsandbox=([\w-]+)/.exec(request.headers.get("cookie") ?? "")?.[1] ?? "";
      const sandbox = sandboxes.get(name) ?? createSandbox(keys, name ? undefined : show);
      sandboxes.set(name, sandbox);
      try {
        return await sandbox.fetch(request);
      } catch (error) {
        if (!(error instanceof DroppedConnection)) throw error;
        outgoing.destroy();
        return RESPONSE_ALREADY_SENT;
      }
    },
    { overrideGlobalObjects: false },
  );
}
