import { createMiddleware } from "hono/factory";
import type { SignedRequest } from "../core/SandboxState";
import { languageOf } from "../core/say";

/** The pictures with words on them. */
const SPEAKING = /\/pictures\/(?=(banner|campaign|frame|game|highlight|landing|leaflet|voucher)\/)/g;

/** An answer in English names the English pictures. The outside services are told the language in the address. */
export const speakInPictures = createMiddleware<Partial<SignedRequest>>(async (c, next) => {
  await next();
  const { session } = c.var;
  const language = session ? languageOf({ req: c.req, var: { session } }) : c.req.query("language");
  if (language !== "en" || !c.res.headers.get("content-type")?.startsWith("application/json")) return;
  const answer = await c.res.text();
  c.res = new Response(answer.replace(SPEAKING, "/pictures/en/"), c.res);
});
