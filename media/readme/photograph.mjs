// `node media/readme/photograph.mjs` takes the pictures of the README from the running product, as a new visitor with
// one of the tests' résumés sees it. PRODUCT says where it runs.
import { writeFileSync } from "node:fs";
import { join } from "node:path";
import { chromium } from "playwright-core";
import { findChromium } from "../../scripts/product.mjs";
import { root } from "../workshop.mjs";

const product = process.env.PRODUCT ?? "http://localhost:4173/zelmora/";
const RESUME = join(root, "e2e", "resumes", "word-processor.pdf");

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage({ viewport: { width: 1280, height: 800 }, reducedMotion: "reduce" });
/**
 * Playwright's own screenshots are PNG or JPEG; the browser's protocol also gives WebP.
 */
const camera = await page.context().newCDPSession(page);

async function photograph(name) {
  // A fixed pause, so that what still loads or moves after the awaited text can settle.
  await page.waitForTimeout(1_500);
  const { data } = await camera.send("Page.captureScreenshot", { format: "webp", quality: 82 });
  writeFileSync(join(root, "media", "readme", `${name}.webp`), Buffer.from(data, "base64"));
}

// Who begins at once is greeted by no film.
await page.addInitScript(() => {
  document.addEventListener("DOMContentLoaded", () => window.dispatchEvent(new Event("pointerdown")));
});
await page.goto(product);
const drop = page.getByRole("button", { name: "Choose your resume file for the check" });
/**
 * Waiting starts before the click; otherwise the file chooser could open unnoticed and the wait
 * would run out.
 */
const [chooser] = await Promise.all([page.waitForEvent("filechooser"), drop.click()]);
await chooser.setFiles(RESUME);
await page.getByRole("button", { name: "I agree" }).click();
await page.getByText("Fix these first").waitFor();
// Fits both "1 job fits" and "3 jobs fit", whatever number the check finds.
await page.getByText(/jobs? fits?$/).waitFor();
await photograph("check");

// Playwright refuses to click when a name matches several elements, hence `first`.
await page.getByRole("button", { name: "Matches" }).first().click();
await page.getByRole("heading", { name: "Job matches" }).waitFor();
await photograph("matches");

await page.getByRole("button", { name: "Evidence" }).first().click();
// Without `exact`, any button with "start" somewhere in its name would match too.
await page.getByRole("button", { name: "Start", exact: true }).click();
await page.getByRole("button", { name: "Continue", exact: true }).click();
await page.getByLabel(/^I removed passwords/).check();
await page.getByRole("button", { name: "Check my profile" }).click();
await page.getByRole("dialog").waitFor();
await photograph("findings");
await browser.close();
