import { Hono } from "hono";
import type { SignedRequest } from "../core/SandboxState";
import { drawPicture } from "./drawPicture";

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
