// The texts lie in sixteen small files per language; the app fetches one, in which a later file overrides an earlier one.
import { readFileSync } from "node:fs";
import { rm } from "node:fs/promises";
import { resolve } from "node:path";
import { firstKeys } from "./textKeys.mjs";

export const languages = ["vi", "en"];

const names = [
  "main",
  "navigation",
  "promotion",
  "account",
  "store",
  "common",
  "lumo",
  "welcome",
  "game",
  "voucher",
  "check_price",
  "check_price_game",
  "walking_around_game",
  "beauty_fair_survey",
  "ecommerce",
  "loyalty",
];
const folder = resolve(import.meta.dirname, "../public/assets/locale");

/**
 * All texts of a language.
 * @param {string} language
 * @returns {Record<string, string>}
 */
export function readTexts(language) {
  const texts = {};
  for (const name of names) {
    const file = `${folder}/${language}/${name}.json`;
    try {
      Object.assign(texts, JSON.parse(readFileSync(file, "utf8")));
    } catch (error) {
      throw new Error(`${file}: ${error.message}`);
    }
  }
  return texts;
}

/** What the app imports as "virtual:first-texts": the texts that the first pages name, by language. */
const firstTexts = "virtual:first-texts";

/**
 * Makes the first pages' texts a module of the app, and answers /assets/locale/vi.json and en.json with all of them, in
 * development and in the built app.
 * @returns {import("vite").Plugin}
 */
export function locale() {
  /** @type {import("vite").ResolvedConfig} */
  let config;
  return {
    name: "locale",
    configResolved(resolved) {
      config = resolved;
    },
    resolveId: { filter: { id: /^virtual:first-texts$/ }, handler: () => `\0${firstTexts}` },
    load: {
      filter: { id: /^\0virtual:first-texts$/ },
      handler() {
        const keys = firstKeys();
        const pick = texts => Object.fromEntries(Object.entries(texts).filter(([key]) => keys.has(key)));
        const texts = Object.fromEntries(languages.map(language => [language, pick(readTexts(language))]));
        return `export default ${JSON.stringify(texts)}`;
      },
    },
    configureServer(server) {
      server.middlewares.use((request, response, next) => {
        const language = /^\/assets\/locale\/(\w+)\.json(?:\?|$)/.exec(request.url ?? "")?.[1];
        if (!language || !languages.includes(language)) return next();
        response.setHeader("Content-Type", "application/json");
        response.end(JSON.stringify(readTexts(language)));
      });
    },
    handleHotUpdate({ file, server }) {
      if (file.startsWith(folder)) server.ws.send({ type: "full-reload" });
    },
    generateBundle() {
      for (const language of languages) {
        const source = JSON.stringify(readTexts(language));
        this.emitFile({ type: "asset", fileName: `assets/locale/${language}.json`, source });
      }
    },
    async writeBundle() {
      const copies = languages.flatMap(language =>
        names.map(name => `assets/locale/${language}/${name}.json`),
      );
      await Promise.all(
        copies.map(copy => rm(resolve(config.root, config.build.outDir, copy), { force: true })),
      );
    },
  };
}
