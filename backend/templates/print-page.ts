import { readFile } from "node:fs/promises";
import { join } from "node:path";
import type { Page, Route } from "playwright-core";
import { PAGE_FONTS } from "../../core/pages/html/font-faces";
import { whyNotPrinted } from "../../core/pages/paper-copy";
import { Refusal } from "../http/refusal";
import type { Sender } from "../http/sender";
import type { Settings } from "../settings";
import { tooHeavyToPrint, withBrowser } from "./browser";

/** Nobody's address: the page and its fonts are answered from here, everything else is refused. */
const PAGE = "http://page.invalid/";
const FONTS = `http://page.invalid${PAGE_FONTS}`;
const FONT = /^\/[a-z\d-]+\/files\/[a-z\d-]+\.woff2$/;
/** A font that comes late lets the page lay itself out again, a moment after. */
const SETTLE_MS = 100;

/** The fonts of the built pages; while the pages come from elsewhere, as in development, theirs. */
async function fontAt(path: string, { pagesFolder, pageOrigin }: Settings): Promise<Buffer> {
  const built = await readFile(join(pagesFolder, "fonts", path)).catch(() => undefined);
  return built ?? Buffer.from(await (await fetch(pageOrigin + PAGE_FONTS + path)).arrayBuffer());
}

function answers(html: string, settings: Settings) {
  return async (route: Route) => {
    const address = route.request().url();
    if (address === PAGE) return route.fulfill({ body: html, contentType: "text/html; charset=utf-8" });
    const [, path = ""] = address.split(FONTS);
    const font = FONT.test(path) ? await fontAt(path, settings).catch(() => undefined) : undefined;
    return font ? route.fulfill({ body: font, contentType: "font/woff2" }) : route.abort();
  };
}

/** Waits until the page has laid itself out for good; gives how many sheets it has, if they hold everything. */
async function laidOut(page: Page): Promise<number> {
  await page.waitForSelector("html[data-rt-ready]", { state: "attached" });
  // By the page's own clock: however busy the machine is, its earlier timer comes first.
  await page.evaluate(`document.fonts.ready.then(() => new Promise((done) => setTimeout(done, ${SETTLE_MS})))`);
  const cut = await page.getAttribute("html", "data-rt-cut");
  if (cut === "limit" || cut === "room") throw new Refusal(422, whyNotPrinted(cut));
  return Number(await page.getAttribute("html", "data-rt-ready"));
}

/** Prints a page document on A4. It reaches no address and no file, whatever its text says. */
export function printPage(html: string, settings: Settings, sender: Sender): Promise<{ pdf: Buffer; pages: number }> {
  return withBrowser(settings, sender, async (browser, deadline) => {
    const context = await browser.newContext({ serviceWorkers: "block" });
    let hasCrashed = false;
    // Closing ends whatever waits for the page. A context whose browser has gone is closed already.
    const close = () => context.close().catch(() => {});
    deadline.addEventListener("abort", close);
    try {
      deadline.throwIfAborted();
      await context.route("**/*", answers(html, settings));
      const page = await context.newPage();
      page.once("crash", () => {
        hasCrashed = true;
        void close();
      });
      await page.goto(PAGE);
      const pages = await laidOut(page);
      const pdf = await page.pdf({ preferCSSPageSize: true, printBackground: true, tagged: true }).catch(() => {
        // It fails before the page's end is told.
        throw tooHeavyToPrint();
      });
      return { pdf, pages };
    } catch (failure) {
      throw hasCrashed ? tooHeavyToPrint() : failure;
    } finally {
      deadline.removeEventListener("abort", close);
      await close();
    }
  });
}
