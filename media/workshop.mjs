// What the makers of pictures and films share: the repository as a site, and a browser that draws in three dimensions
// without a graphics card.
import { readFileSync } from "node:fs";
import { createServer } from "node:http";
import { extname, join } from "node:path";
import { fileURLToPath } from "node:url";
import { chromium } from "playwright-core";
import { findChromium } from "../scripts/product.mjs";

export const root = fileURLToPath(new URL("..", import.meta.url));

/**
 * A path whose ending is not listed gets a 404 with an empty body, so a new kind of file needs its
 * line here.
 */
const TYPES = {
  ".html": "text/html",
  ".js": "text/javascript",
  ".css": "text/css",
  ".webp": "image/webp",
  ".png": "image/png",
  ".woff2": "font/woff2",
};

export async function openWorkshop() {
  const server = createServer((request, response) => {
    // `request.url` is only a path, so it needs a base to be parsed. Taking the pathname drops the
    // query: "/a.html?x=1" still ends in ".html" and finds its type.
    const path = decodeURI(new URL(request.url, "http://localhost").pathname);
    const type = TYPES[extname(path)];
    response.writeHead(type ? 200 : 404, { "Content-Type": type ?? "text/plain" });
    response.end(type && readFileSync(join(root, path)));
  });
  // Port 0 lets the system pick a free one, which is known only once the server listens.
  await new Promise((listening) => server.listen(0, "127.0.0.1", listening));
  const browser = await chromium.launch({
    executablePath: findChromium(),
    args: ["--use-angle=swiftshader", "--enable-unsafe-swiftshader", "--ignore-gpu-blocklist"],
  });
  // The browser goes first, because its open connections would hold up the end of the server.
  const close = async () => {
    await browser.close();
    server.close();
  };
  return { browser, site: `http://127.0.0.1:${server.address().port}`, close };
}
