/*
 * Starts a real dev server with the sandbox plugged in and talks to it over HTTP. The tests share
 * that one server, so a fault set by a test has to be used up before the next one.
 */
import { createServer, type ViteDevServer } from "vite";
import { afterAll, beforeAll, expect, test } from "vitest";
import { sandbox } from "../scripts/sandboxPlugin.mjs";

let server: ViteDevServer;
let origin: string;

beforeAll(async () => {
  server = await createServer({
    configFile: false,
    logLevel: "error",
    optimizeDeps: { noDiscovery: true },
    server: { port: 0, hmr: false, watch: null },
    plugins: [sandbox()],
  });
  await server.listen();
  // Port 0 lets the system choose a free port, which is known only after `listen`.
  const address = server.httpServer?.address();
  origin = `http://localhost:${typeof address === "object" && address?.port}`;
});
afterAll(() => server.close());

test("answers on the dev server's origin, and cuts the socket when told to", async () => {
  const texts = () => fetch(`${origin}/files/mobile-app/locale/remote_vi.json`);
  expect(await (await texts()).json()).toHaveProperty("loyalty_off");
  const body = JSON.stringify({ path: "/files/", drop: true });
  await fetch(`${origin}/sandbox/faults`, { method: "POST", body });
  await expect(texts()).rejects.toThrow();
  // The fault struck once, and the same request works again.
  expect((await texts()).status).toBe(200);
});

// Modules and the sandbox's own addresses share the prefix "/sandbox/", so one of each is asked
// for.
test("leaves the sandbox's own modules to the dev server", async () => {
  const module = await fetch(`${origin}/sandbox/createSandbox.ts`);
  expect(module.headers.get("content-type")).toContain("javascript");
  expect((await fetch(`${origin}/sandbox/messages`)).headers.get("content-type")).toContain("json");
});
