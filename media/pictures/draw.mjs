// `node media/pictures/draw.mjs` draws the product's pictures into client/public: each scene once as an ink drawing and
// once as a photograph of the same things. Names after the command draw only those: `draw.mjs ats zm-trash`.
import { mkdirSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { openWorkshop, root } from "../workshop.mjs";

const wanted = process.argv.slice(2);
const { browser, site, close } = await openWorkshop();
const page = await browser.newPage();
await page.goto(`${site}/media/pictures/index.html`);
await page.waitForFunction(() => globalThis.pictures);

for (const { name, file, ...picture } of await page.evaluate(() => globalThis.pictures)) {
  if (wanted.length && !wanted.includes(name)) continue;
  const data = await page.evaluate((asked) => globalThis.draw(asked), { name, ...picture });
  const path = join(root, "client", "public", file);
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, Buffer.from(data.slice(data.indexOf(",") + 1), "base64"));
  console.log(file);
}
await close();
