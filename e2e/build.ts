import { mkdtemp, rm } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { build, type Plugin, preview } from "vite";
import type { TestProject } from "vitest/node";
import { webHost } from "../scripts/webHost.mjs";

declare module "vitest" {
  export interface ProvidedContext {
    /** Where the built app runs. */
    app: string;
  }
}

declare global {
  interface Window {
    /** What opens any page, and finds its faults. */
    pages: () => Promise<typeof import("./pages/inApp")>;
  }
}

/** Builds and serves the app once for all roads, from a folder of its own: another run may be going on beside this one. */
export default async function setup(project: TestProject) {
  const outDir = await mkdtemp(join(tmpdir(), "my-zu-"));
  await build({ logLevel: "warn", plugins: [pagesInReach], build: { outDir, emptyOutDir: true } });
  const server = await preview({
    logLevel: "warn",
    build: { outDir },
    preview: { port: 0 },
    plugins: [webHost()],
  });
  project.provide("app", new URL(server.resolvedUrls?.local[0] ?? "").origin);
  return async () => {
    await server.close();
    await rm(outDir, { recursive: true });
  };
}

/** Puts what opens any page within a test's reach. The app that is shipped hasn't got it. */
const pagesInReach: Plugin = {
  name: "pages-in-reach",
  transform: {
    filter: { id: /\/src\/main\.tsx$/ },
    handler: code => `${code}\nwindow.pages = () => import("/e2e/pages/inApp");`,
  },
};
