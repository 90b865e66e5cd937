// `node media/pictures/draw.mjs` draws the product's pictures into client/public: each scene once as an ink drawing and
// once as a photograph of the same things. Names after the command draw only those: `draw.mjs ats zm-trash`.
import { mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { createServer } from "node:http";
import { extname, join } from "node:path";
import { fileURLToPath } from "node:url";
import { chromium } from "playwright-core";
import { findChromium } from "../../scripts/product.mjs";

const root = fileURLToPath(new URL("../..", import.meta.url));
const TYPES = { ".html": "text/html", ".js": "text/javascript" };
const wanted = process.argv.slice(2);

const server = createServer((request, response) => {
  const path = new URL(request.url, "http://localhost").pathname;
  const type = TYPES[extname(path)];
  response.writeHead(type ? 200 : 404, { "Content-Type": type ?? "text/plain" });
  response.end(type && readFileSync(join(root, path)));
});
await new Promise((listening) => server.listen(0, "127.0.0.1", listening));

const browser = await chromium.launch({
  executablePath: findChromium(),
  args: ["--use-angle=swiftshader", "--enable-unsafe-swiftshader", "--ignore-gpu-blocklist"],
});
const page = await browser.newPage();
await page.goto(`http://127.0.0.1:${server.address().port}/media/pictures/index.html`);
await page.waitForFunction(() => globalThis.pictures);

for (const { name, file, ...picture } of await page.evaluate(() => globalThis.pictures)) {
  if (wanted.length && !wanted.includes(name)) continue;
  const data = await page.evaluate((asked) => globalThis.draw(asked), { name, ...picture });
  const path = join(root, "client", "public", file);
  mkdirSync(join(path, ".."), { recursive: true });
  writeFileSync(path, Buffer.from(data.slice(data.indexOf(",") + 1), "base64"));
  console.log(file);
}
await browser.close();
server.close();
