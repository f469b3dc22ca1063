/*
 * Serves the drawn pictures, a video and the font files under /pictures/. The wildcard is
 * registered last because Hono tries handlers in order, and it would otherwise answer for the
 * paths before it.
 */
import { readFile } from "node:fs/promises";
import { Hono } from "hono";
import type { SignedRequest } from "../core/SandboxState";
import { drawPicture } from "./drawPicture";
import { loadLetters, readLetters } from "./letters";

export function pictureRoutes() {
  const routes = new Hono<SignedRequest>();

  // Only the name says that it is an MP4. The app looks for the picture of one beside it.
  routes.get("/pictures/video/rice-cooker.png", c => c.redirect("/pictures/newsfeed/recipe"));
  routes.get("/pictures/video/rice-cooker.mp4", async c => {
    const video = await readFile(new URL("rice-cooker.webm", import.meta.url));
    return c.body(new Uint8Array(video), 200, { "content-type": "video/webm" });
  });

  // The pattern admits just the two names that `readLetters` has files for.
  routes.get("/pictures/letters/:cut{latin|vietnamese}", async c => {
    const letters = await readLetters(c.req.param("cut"));
    return c.body(new Uint8Array(letters), 200, { "content-type": "font/woff2" });
  });

  routes.get("/pictures/*", async c => {
    // Drawing is synchronous and measures its words, so the letters must be there first.
    await loadLetters();
    const picture = drawPicture(c.req.path.slice("/pictures/".length));
    if (!picture) return c.notFound();
    // Clients may keep a picture for a year without asking again, so a changed drawing needs a new
    // path to replace one they hold.
    return c.body(picture, 200, {
      "content-type": "image/svg+xml",
      "cache-control": "public, max-age=31536000, immutable",
    });
  });

  return routes;
}
