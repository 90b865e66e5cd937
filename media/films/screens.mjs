// Photographs the running product for the introduction. One invented person goes through it: her old résumé is checked
// as any visitor would do it, and her new ones are drawn by the product's own designs.
import { mkdirSync } from "node:fs";
import { join } from "node:path";

const WINDOW = { width: 1280, height: 720 };
const A4 = { width: 794, height: 1122 };
/** Height of the film's screen for each pixel of its width. */
const SCREEN_SHAPE = 640 / 1120;
const SPACE_ABOVE_PX = 24;
const RESUMES = {
  old: { design: "sierra", photo: true },
  software: { design: "fjord", photo: false },
  person: { design: "atelier", photo: true },
  job: { design: "prism", photo: true },
};

/** Takes a picture of each résumé, and gives the old one as a file to check. */
async function photographResumes(app, picture) {
  await app.waitForFunction(() => globalThis.rtBuildHtml);
  let buffer;
  for (const [name, look] of Object.entries(RESUMES)) {
    const html = await app.evaluate(({ design, photo }) => {
      const { rtBuildHtml, rtSampleDoc, RT_CATALOG } = globalThis;
      const worn = RT_CATALOG.find(({ id }) => id === design);
      return rtBuildHtml(rtSampleDoc("short", photo), worn, { thumb: true });
    }, look);
    const sheet = await app.context().newPage();
    await sheet.setViewportSize(A4);
    await sheet.route(app.url(), (route) => route.fulfill({ contentType: "text/html", body: html }));
    await sheet.goto(app.url(), { waitUntil: "networkidle" });
    await sheet.screenshot(picture(name));
    if (name === "old") buffer = await sheet.pdf({ preferCSSPageSize: true, printBackground: true });
    await sheet.close();
  }
  return { name: "Mara Ellison.pdf", mimeType: "application/pdf", buffer };
}

/** From the score down to one screen below the heading of the fixes: the film scrolls to the picture's end. */
async function boardArea(page) {
  await page.evaluate(() => scrollTo(0, 0));
  const board = await page.locator(".jl-result").boundingBox();
  const fixes = await page.locator(".jl-two > section:last-child > h3").boundingBox();
  return { ...board, height: fixes.y - SPACE_ABOVE_PX - board.y + board.width * SCREEN_SHAPE };
}

export async function photographScreens(browser, { product, language, folder }) {
  mkdirSync(folder, { recursive: true });
  const picture = (name) => ({ path: join(folder, `${name}.png`) });
  const context = await browser.newContext({ viewport: WINDOW, deviceScaleFactor: 2, reducedMotion: "reduce" });
  const page = await context.newPage();
  // Who begins at once is greeted by no film.
  await page.addInitScript(() => {
    document.addEventListener("DOMContentLoaded", () => window.dispatchEvent(new Event("pointerdown")));
  });
  await page.goto(`${product}?lang=${language}`);
  const resume = await photographResumes(page, picture);

  // The film behind the heading and the sections below would be cut off at the edges of a picture.
  await page.addStyleTag({ content: ".jl-film, .jl-result ~ * { visibility: hidden }" });
  await page.screenshot(picture("start"));

  const drop = page.locator(".jl-drop");
  const [chooser] = await Promise.all([page.waitForEvent("filechooser"), drop.click()]);
  await chooser.setFiles(resume);
  await page.locator(".consent .btn-coral").click();
  await page.locator(".jl-best").waitFor();
  await page.waitForTimeout(1_500);
  await page.screenshot({ ...picture("board"), fullPage: true, clip: await boardArea(page) });

  await page.locator('.nav-link[data-route="dashboard"]').click();
  await page.locator(".jm-row").first().waitFor();
  await page.waitForTimeout(1_000);
  await page.screenshot(picture("matches"));
  await context.close();
}
