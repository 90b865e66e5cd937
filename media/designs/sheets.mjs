// `node media/designs/sheets.mjs` draws every résumé design as pictures to look at, one sheet for a few designs.
//   --documents short,thai   which résumés of documents.ts (default: all)
//   --out folder             where the sheets go (default: dist/designs)
//   --width 480              width of a page on the sheet in pixels
//   --single                 every page as a picture of its own (WebP), as client/public/img/designs holds them
//   atelier fjord …          only these designs
import { mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { createServer } from "node:http";
import { join } from "node:path";
import { fileURLToPath } from "node:url";
import { parseArgs } from "node:util";
import { chromium } from "playwright-core";
import { loadModule } from "../../scripts/load-module.mjs";
import { findChromium } from "../../scripts/product.mjs";

const root = fileURLToPath(new URL("../..", import.meta.url));
const FONTS = "/zelmora/fonts/";
const PAGE = { width: 793.7, height: 1122.5 };
const SHEET = { columns: 4, gap: 24, caption: 28 };

const { values: options, positionals: wanted } = parseArgs({
  allowPositionals: true,
  options: {
    documents: { type: "string" },
    out: { type: "string", default: join(root, "dist", "designs") },
    width: { type: "string", default: "480" },
    columns: { type: "string", default: String(SHEET.columns) },
    single: { type: "boolean", default: false },
  },
});

const { RT_CATALOG } = await loadModule("core/pages/catalogue/catalogue.ts");
const { rtBuildHtml } = await loadModule("core/pages/page-document.ts");
const { DOCUMENTS } = await loadModule("media/designs/documents.ts");

const width = Number(options.width);
const columns = Number(options.columns);
/**
 * At the default width this is 480 / 793.7, about 0.605, so a page becomes about 679 pixels high.
 */
const scale = width / PAGE.width;
/**
 * The ampersand has to go first; otherwise the one in the escaped quotation mark would be escaped
 * again. Nothing else can end a srcdoc in double quotes.
 */
const escaped = (text) => text.replaceAll("&", "&amp;").replaceAll('"', "&quot;");

/** Page frames as the app shows them, side by side: sandboxed, without an origin of their own. */
function sheetHtml(designs, doc, pages) {
  const frames = designs.map((design, index) => {
    const id = `rt${index}`;
    const html = rtBuildHtml(doc, design, { id, thumb: true, maxPages: pages });
    // Scaling changes how the frame looks but not the room it takes, so the box around it gets the
    // scaled size and cuts off the rest.
    const frame = `width:${PAGE.width}px;height:${PAGE.height * pages}px;border:0;transform:scale(${scale});transform-origin:0 0`;
    return `<figure><figcaption>${design.id}</figcaption><div style="width:${width}px;height:${PAGE.height * scale * pages}px"><iframe sandbox="allow-scripts" style="${frame}" srcdoc="${escaped(html)}"></iframe></div></figure>`;
  });
  // Each frame reports with its own id when it is laid out. They are kept in a set, so a page that
  // reports twice counts once, and allReady holds when every design has reported.
  return `<!doctype html><meta charset="utf-8"><style>
    body{margin:0;padding:${SHEET.gap}px;display:grid;grid-template-columns:repeat(${columns},${width}px);gap:${SHEET.gap}px;background:#9aa0a6;font:600 15px sans-serif}
    figure{margin:0} figcaption{height:${SHEET.caption}px} div{overflow:hidden;background:#fff}
  </style><body>${frames.join("")}<script>
    const ready = new Set();
    addEventListener("message", ({ data }) => { if (data.type === "ready") ready.add(data.rt); });
    globalThis.allReady = () => ready.size === ${designs.length};
  </script>`;
}

/**
 * What the server gives out for any address that is not a font. It has to be set before the
 * browser goes there.
 */
let html = "";
const server = createServer((request, response) => {
  const font =
    request.url?.startsWith(FONTS) && join(root, "node_modules", "@fontsource", request.url.slice(FONTS.length));
  // The sandboxed frames have no origin of their own, so every font comes from elsewhere for them,
  // and without this header the browser would refuse it.
  if (font) response.writeHead(200, { "Content-Type": "font/woff2", "Access-Control-Allow-Origin": "*" });
  else response.writeHead(200, { "Content-Type": "text/html" });
  response.end(font ? readFileSync(font) : html);
});
// Port 0 lets the system pick a free one, which is why the address is read only after listening
// has begun.
await new Promise((listening) => server.listen(0, "127.0.0.1", listening));
const address = `http://127.0.0.1:${server.address().port}/`;

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage();

async function drawSheet(file, designs, doc, pages) {
  html = sheetHtml(designs, doc, pages);
  const rows = Math.ceil(designs.length / columns);
  // The screenshot covers only the window, so the window is made as large as the sheet. Eight
  // one-page designs at the default sizes need 4 * (480 + 24) + 24 = 2040 by 1486.
  await page.setViewportSize({
    width: columns * (width + SHEET.gap) + SHEET.gap,
    height: Math.ceil(rows * (PAGE.height * scale * pages + SHEET.caption + SHEET.gap) + SHEET.gap),
  });
  await page.goto(address);
  await page.waitForFunction(() => globalThis.allReady());
  // A late part of a font lets a page lay itself out once more.
  await page.waitForTimeout(200);
  if (options.single) return drawPages(designs);
  await page.screenshot({ path: file });
  console.log(file);
}

/**
 * Goes through the browser's own protocol because Playwright's screenshots offer no WebP. The
 * boxes come in the order of the designs, so the same index gives the name of the file.
 */
async function drawPages(designs) {
  const screen = await page.context().newCDPSession(page);
  for (const [at, place] of (await page.locator("figure > div").all()).entries()) {
    const clip = { ...(await place.boundingBox()), scale: 1 };
    const { data } = await screen.send("Page.captureScreenshot", { format: "webp", quality: 82, clip });
    const file = join(options.out, `${designs[at].id}.webp`);
    writeFileSync(file, Buffer.from(data, "base64"));
    console.log(file);
  }
}

mkdirSync(options.out, { recursive: true });
/**
 * Designs keep the order of the catalogue, whatever order they were asked for in. An id that is
 * not in it is passed over silently.
 */
const designs = wanted.length ? RT_CATALOG.filter(({ id }) => wanted.includes(id)) : RT_CATALOG;
for (const name of options.documents?.split(",") ?? Object.keys(DOCUMENTS)) {
  // The long documents are drawn with three pages. The one with the long name is a short document
  // despite the start of its key.
  const pages = name.startsWith("long") && name !== "long-name" ? 3 : 1;
  // One-page designs fill two rows and longer ones a single row, which is 8 or 4 on a sheet with
  // four columns. The ninth one-page design therefore begins sheet 02.
  const perSheet = pages === 1 ? columns * 2 : columns;
  for (let first = 0; first < designs.length; first += perSheet) {
    const some = designs.slice(first, first + perSheet);
    const number = String(first / perSheet + 1).padStart(2, "0");
    await drawSheet(join(options.out, `${name}-${number}.png`), some, DOCUMENTS[name](), pages);
  }
}
await browser.close();
// A server that still listens would keep the process from ending.
server.close();
