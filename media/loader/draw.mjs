// Turns the drawing beside this file into the picture of the résumé check's loader.
import { fileURLToPath } from "node:url";
import { chromium } from "playwright-core";
import { findChromium } from "../../scripts/product.mjs";

const SIDE_PX = 720;

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage({ viewport: { width: SIDE_PX, height: SIDE_PX } });
await page.goto(new URL("ats-loading-scan.svg", import.meta.url).href);
const path = fileURLToPath(new URL("../../client/public/img/ats-loading-scan.png", import.meta.url));
await page.screenshot({ path, omitBackground: true });
await browser.close();
