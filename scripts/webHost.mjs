import { readFile } from "node:fs/promises";
import { extname, join } from "node:path";
import { promisify } from "node:util";
import { brotliCompress } from "node:zlib";

const compress = promisify(brotliCompress);
const types = {
  ".html": "text/html",
  ".css": "text/css",
  ".js": "text/javascript",
  ".json": "application/json",
  ".svg": "image/svg+xml",
};

/** What the build writes there bears a hash of its content in its name; the folders beside it don't. */
const hashed = /^\/assets\/[^/]+$/;

/**
 * Lets the preview server send the build as a web host does: what can't change is kept by the browser, all else is asked
 * for anew, and texts are compressed once, as far as they go.
 * @returns {import("vite").Plugin}
 */
export function webHost() {
  return {
    name: "web-host",
    configurePreviewServer({ config, middlewares }) {
      const bodies = new Map();
      middlewares.use((request, response, next) => {
        const { pathname } = new URL(request.url, "http://host");
        const caching = hashed.test(pathname) ? "max-age=31536000, immutable" : "no-cache";
        response.setHeader("Cache-Control", caching);
        const file = join(config.build.outDir, pathname.endsWith("/") ? `${pathname}index.html` : pathname);
        const type = types[extname(file)];
        if (!type) return next();
        if (!bodies.has(file)) bodies.set(file, readFile(file).then(compress));
        bodies.get(file).then(
          body => {
            response.writeHead(200, {
              "Content-Type": type,
              "Content-Encoding": "br",
              "Content-Length": body.length,
            });
            response.end(body);
          },
          () => next(),
        );
      });
    },
  };
}
