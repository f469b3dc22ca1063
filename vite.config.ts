import react from "@vitejs/plugin-react";
import { defineConfig, type Plugin } from "vite";
import app from "./package.json" with { type: "json" };
import { fonts } from "./scripts/fontPlugin.mjs";
import { licences } from "./scripts/licencePlugin.mjs";
import { locale } from "./scripts/localePlugin.mjs";
import { sandbox } from "./scripts/sandboxPlugin.mjs";
import { quickStart, startFiles } from "./scripts/startFiles.mjs";

// The app is given it as one of its settings.
process.env.VITE_VERSION = app.version;

/** Nobody waits for a build. */
const checks = { bundlerTimings: false };

export default defineConfig({
  envDir: import.meta.dirname,
  plugins: [react(), locale(), fonts(), licences(), phoneAtStart(), quickStart, sandbox()],
  // One plug-in of Capacitor brings an older core of its own.
  resolve: { alias: { "~": `${import.meta.dirname}/src` }, dedupe: ["@capacitor/core"] },
  // Looks for its own files beside itself.
  optimizeDeps: { exclude: ["@sqlite.org/sqlite-wasm"] },
  // `npm run android` writes there.
  server: { watch: { ignored: [`${import.meta.dirname}/android/**`] } },
  worker: { rolldownOptions: { checks } },
  build: {
    modulePreload: { polyfill: false },
    // The reader of PDF documents is large, and loaded only for one.
    chunkSizeWarningLimit: 1000,
    rolldownOptions: {
      checks,
      output: {
        codeSplitting: {
          groups: [...startFiles(), { name: "common", minShareCount: 8 }],
        },
      },
    },
  },
});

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
