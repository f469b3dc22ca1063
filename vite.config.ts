import react from "@vitejs/plugin-react";
import { defineConfig, loadEnv, type Plugin, runnerImport } from "vite";
import { fonts } from "./scripts/fontPlugin.mjs";
import { locale } from "./scripts/localePlugin.mjs";

export default defineConfig(({ mode }) => ({
  envDir: import.meta.dirname,
  plugins: [react(), locale(), fonts(), phoneAtStart(), sandbox(mode)],
  resolve: { alias: { "~": `${import.meta.dirname}/src` } },
  // Looks for its own files beside itself.
  optimizeDeps: { exclude: ["@sqlite.org/sqlite-wasm"] },
  build: {
    modulePreload: { polyfill: false },
    // The reader of PDF documents is large, and loaded only for one.
    chunkSizeWarningLimit: 1000,
    rolldownOptions: {
      output: {
        // The start and the two pages that it can end at come in one file each: every file more costs time.
        codeSplitting: {
          groups: [
            { name: "start", tags: ["$initial"], priority: 3 },
            { name: "sign-in", test: "/views/sign-in/SignInView.tsx", priority: 2 },
            { name: "home", test: "/views/home/HomePage.tsx", priority: 1 },
            { name: "common", minShareCount: 8 },
          ],
        },
      },
    },
  },
}));

/** The browser's sides of the phone's facilities come with the app, not one by one when first asked. */
function phoneAtStart(): Plugin {
  return {
    name: "phone-at-start",
    apply: "build",
    transform: {
      filter: { id: /@capacitor\/\w+\/dist\/esm\/index\.js$/, code: "import('./web')" },
      handler: code =>
        `import * as web from "./web";\n${code.replace("import('./web')", "Promise.resolve(web)")}`,
    },
  };
}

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
    // Nothing knows of a new file yet.
    configureServer: ({ watcher, restart }) =>
      void watcher.on("add", file => /\/sandbox\/.*Routes\.ts$/.test(file) && restart()),
  };
  return [module.sandbox(keys), restart];
}
