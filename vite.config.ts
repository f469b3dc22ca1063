import react from "@vitejs/plugin-react";
import { defineConfig, loadEnv, type Plugin, runnerImport } from "vite";
import { locale } from "./scripts/localePlugin.mjs";

export default defineConfig(({ mode }) => ({
  envDir: import.meta.dirname,
  plugins: [react(), locale(), sandbox(mode)],
  resolve: { alias: { "~": `${import.meta.dirname}/src` } },
}));

/** The sandbox back end. It is loaded here and not imported, since Vite wants file endings in what its settings import. */
async function sandbox(mode: string): Promise<Plugin[]> {
  const file = `${import.meta.dirname}/sandbox/vitePlugin.ts`;
  const { module, dependencies } = await runnerImport<typeof import("./sandbox/vitePlugin")>(file);
  const env = loadEnv(mode, import.meta.dirname);
  const keys = {
    appKey: env.VITE_APP_KEY,
    signingSalt: env.VITE_SIGNING_SALT,
    clientSecret: env.VITE_CLIENT_SECRET,
  };
  const restart: Plugin = {
    name: "restart-with-sandbox",
    configResolved: ({ configFileDependencies }) => void configFileDependencies.push(file, ...dependencies),
  };
  return [module.sandbox(keys), restart];
}
