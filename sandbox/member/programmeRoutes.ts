import { Hono } from "hono";
import type { SignedRequest } from "../core/SandboxState";
import { drawTermsPage } from "../site/drawTermsPage";
import { programmeTerms } from "./programmeTerms";

/** The web site of the membership programme. Anybody may read it. */
export function programmeRoutes() {
  const routes = new Hono<SignedRequest>();
  for (const language of ["vi", "en"] as const) {
    routes.get(`/files/quill/t&c/quill_TnC_${language}.html`, c =>
      c.html(drawTermsPage(language, programmeTerms[language])),
    );
  }
  return routes;
}
