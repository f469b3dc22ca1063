/*
 * Serves drawn pictures as SVG: the path after the prefix tells what to draw, an undrawable one
 * gives 404, and clients may keep a picture without asking again.
 */
import { Hono } from "hono";
import { drawPicture } from "../pictures/drawPicture";
import type { SignedRequest } from "./SandboxState";

export function pictureRoutes() {
  const routes = new Hono<SignedRequest>();

  routes.get("/pictures/*", c => {
    const picture = drawPicture(c.req.path.slice("/pictures/".length));
    if (!picture) return c.notFound();
    return c.body(picture, 200, {
      "content-type": "image/svg+xml",
      "cache-control": "public, max-age=31536000, immutable",
    });
  });

  return routes;
}
