import { mkdtemp, rm } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { build } from "vite";
import type { TestProject } from "vitest/node";

declare module "vitest" {
  export interface ProvidedContext {
    /** The folder of the built app. */
    app: string;
  }
}

/** Builds the app once for all roads, in a folder of its own: another run may be going on beside this one. */
export default async function setup(project: TestProject) {
  const folder = await mkdtemp(join(tmpdir(), "my-zu-"));
  await build({ logLevel: "warn", build: { outDir: folder, emptyOutDir: true } });
  project.provide("app", folder);
  return () => rm(folder, { recursive: true });
}
