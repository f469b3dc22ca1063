import type { ServerResponse } from "node:http";
import { getRequestListener } from "@hono/node-server";
import { RESPONSE_ALREADY_SENT } from "@hono/node-server/utils/response";
import { DroppedConnection } from "./core/Faults";
import type { Message } from "./core/Messages";
import { createSandbox, type Sandbox, type SandboxKeys } from "./createSandbox";

/** Milliseconds after which a browser has read the first word of an answer. */
const UNTIL_READ = 100;

/**
 * Answers a web server's requests. Who names a sandbox in the cookie "sandbox" has it alone: each test does, and reads
 * its messages there.
 */
export function createListener(keys: SandboxKeys, show: (message: Message) => void) {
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
        // Browsers repeat what is cut off before the first word of its answer, so that one is let through.
        if (error.isAnswered) (outgoing as ServerResponse).writeHead(200, { "content-length": 9 }).write(" ");
        setTimeout(() => outgoing.destroy(), error.isAnswered ? UNTIL_READ : 0);
        return RESPONSE_ALREADY_SENT;
      }
    },
    { overrideGlobalObjects: false },
  );
}
