import { Hono } from "hono";
import type { Language } from "../core/Devices";
import type { SignedRequest } from "../core/SandboxState";
import { drawTermsPage } from "./drawTermsPage";
import { siteOf } from "./siteOf";
import { sitePages } from "./sitePages";

/** The pages of text on the web site. Anybody may read them. */
export function termsRoutes() {
  const routes = new Hono<SignedRequest>();
  for (const language of ["vi", "en"] as const) {
    for (const { path, terms } of sitePages) {
      routes.get(`${siteOf[language]}/${path[language]}`, c =>
        c.html(drawTermsPage(language, terms[language])),
      );
    }
  }
  return routes;
}

/** The texts of the app that hold addresses of these pages. */
export function linkTerms(language: Language, base: string): Record<string, string> {
  return Object.fromEntries(
    sitePages.flatMap(({ key, path }) =>
      key ? [[key, new URL(`${siteOf[language]}/${path[language]}`, base).href]] : [],
    ),
  );
}
