import { playwright } from "@vitest/browser-playwright";
import type { Plugin } from "vite";
import { defineConfig } from "vitest/config";
import { BaseSequencer } from "vitest/node";
import { chromiumOptions, phone } from "./scripts/chromium.mjs";

// The packages as shoppers get them, which are quicker than those that watch over a developer.
process.env.NODE_ENV = "production";

/** What code of the app needs that runs outside a browser. */
const plainPhone = {
  setupFiles: "src/testing/plain.ts",
  clearMocks: true,
  // A busy machine is slow.
  testTimeout: 30_000,
  expect: { poll: { timeout: 20_000 } },
  env: { VITE_ENDPOINT: "https://zu.test" },
};

/** For the tests in the browser, and as many for all others beside them. With more, all of them would only be slower. */
const maxWorkers = "50%";

/** The server of the tests in the browser tells all that it does. What counts is when it had to load a test anew. */
const quietServer: Plugin = {
  name: "quiet-server",
  configResolved({ logger }) {
    const { info } = logger;
    logger.info = (message, options) => {
      if (message.includes("reloading")) info(message, options);
    };
  },
};

/** The packages' maps are larger than they are themselves, and tell nobody anything. */
const noPackageMaps: Plugin = {
  name: "no-package-maps",
  transform: {
    order: "post",
    filter: { id: /node_modules/ },
    handler: code => ({ code, map: { mappings: "" } }),
  },
};

/** Nothing slides or fades, which every test would wait for: see `withMotion`. */
const stillPhone = { ...phone, reducedMotion: "reduce" } as const;

/** These take longest, and a new checkout can't tell: they begin first, and the others fit beside them. */
const longest = [
  "/e2e/pages.test.ts",
  "/home/promotions.test.tsx",
  "/favorite/ECMFavoriteProductView.test.tsx",
  "/ui/Carousel.test.tsx",
];

class LongestFirst extends BaseSequencer {
  override sort: BaseSequencer["sort"] = async files => {
    const sorted = await super.sort(files);
    const first = longest.flatMap(name => sorted.filter(({ moduleId }) => moduleId.endsWith(name)));
    return [...new Set([...first, ...sorted])];
  };
}

export default defineConfig({
  test: {
    sequence: { sequencer: LongestFirst },
    // What a test says of itself is read when it fails.
    silent: "passed-only",
    projects: [
      {
        extends: "./vite.config.ts",
        test: {
          name: "plain",
          maxWorkers,
          include: ["src/**/*.test.ts", "sandbox/**/*.test.ts", "scripts/**/*.test.ts"],
          // They begin sooner than processes.
          pool: "threads",
          isolate: false,
          ...plainPhone,
          setupFiles: ["src/testing/freshModules.ts", plainPhone.setupFiles],
        },
      },
      {
        extends: "./vite.config.ts",
        plugins: [quietServer, noPackageMaps],
        // All packages are prepared before the first test: one that is found later reloads the tests that run.
        optimizeDeps: { entries: ["src/**/*.{ts,tsx}", "!src/**/*.test.ts"] },
        test: {
          name: "browser",
          maxWorkers,
          include: ["src/**/*.test.tsx"],
          setupFiles: "src/testing/browser.ts",
          // A busy machine draws late.
          testTimeout: 120_000,
          hookTimeout: 120_000,
          expect: { poll: { timeout: 30_000 } },
          isolate: false,
          browser: {
            enabled: true,
            headless: true,
            provider: playwright({ launchOptions: chromiumOptions(), contextOptions: stillPhone }),
            instances: [{ browser: "chromium", viewport: { width: 390, height: 844 } }],
            screenshotFailures: false,
          },
        },
      },
      {
        extends: "./vite.config.ts",
        test: {
          name: "roads",
          maxWorkers,
          include: ["e2e/*.test.ts"],
          globalSetup: "e2e/build.ts",
          ...plainPhone,
          testTimeout: 120_000,
          hookTimeout: 120_000,
        },
      },
    ],
  },
});
