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

/**
 * Lets the preview server send the built texts as a web host does: compressed once, as far as they go.
 * @returns {import("vite").Plugin}
 */
export function webHost() {
  return {
    name: "web-host",
    configurePreviewServer({ config, middlewares }) {
      const bodies = new Map();
      middlewares.use((request, response, next) => {
        const { pathname } = new URL(request.url, "http://host");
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
