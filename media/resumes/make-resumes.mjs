// Makes the résumés of the tests from the invented people in sources/. Needs Chromium, LibreOffice, qpdf
// and a Thai font.
// The files in e2e/resumes are committed, so this runs only when a source changes: node media/resumes/make-resumes.mjs
import { execFileSync } from "node:child_process";
import { copyFileSync, mkdirSync, mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { fileURLToPath } from "node:url";
import { chromium } from "playwright-core";

const sources = fileURLToPath(new URL("sources/", import.meta.url));
const target = fileURLToPath(new URL("../../e2e/resumes/", import.meta.url));
const work = mkdtempSync(join(tmpdir(), "resumes-"));

const PRINTED = ["two-column", "two-halves", "table", "right-to-left-name", "german", "thai", "academic", "designer"];
const PASSWORD = "open-sesame";

async function printPages(browser) {
  const page = await browser.newPage();
  for (const name of PRINTED) {
    await page.goto(`file://${sources}${name}.html`);
    await page.pdf({ path: `${target}${name}.pdf`, preferCSSPageSize: true, printBackground: true });
  }
}

/** A picture of a page and nothing else, as an office scanner makes it. */
async function scanPage(browser) {
  const page = await browser.newPage({ viewport: { width: 1240, height: 1754 } });
  await page.goto(`file://${sources}scan.html`);
  const picture = await page.screenshot({ type: "jpeg", quality: 25 });
  await page.setContent(
    `<style>@page { size: A4; margin: 0 } body { margin: 0 } img { width: 210mm; height: 296mm; display: block }</style>
     <img src="data:image/jpeg;base64,${picture.toString("base64")}">`,
  );
  await page.pdf({ path: `${target}scan.pdf`, preferCSSPageSize: true });
}

function writeWithWordProcessor(name, format) {
  execFileSync("soffice", [
    "--headless",
    `-env:UserInstallation=file://${work}/office`,
    "--convert-to",
    format,
    "--outdir",
    target,
    `${sources}${name}.fodt`,
  ]);
}

mkdirSync(target, { recursive: true });
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? "/usr/bin/chromium" });
try {
  await printPages(browser);
  await scanPage(browser);
} finally {
  await browser.close();
}
writeWithWordProcessor("word-processor", "pdf");
writeWithWordProcessor("word", "docx");
execFileSync("qpdf", [
  "--encrypt",
  PASSWORD,
  PASSWORD,
  "256",
  "--",
  `${target}right-to-left-name.pdf`,
  `${target}locked.pdf`,
]);
copyFileSync(`${sources}plain.txt`, `${target}plain.txt`);
rmSync(work, { recursive: true });
