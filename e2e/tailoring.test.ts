/*
 * Takes a checked resume through tailoring for a job, on phone and desktop, and judges the result
 * largely by the PDFs that come down. Files are read back with pdf.js in two ways:
 * `downloadedText` gives one text with single blanks for searching, `textsOfPages` gives a text
 * per page without blanks for comparing. The long test depends on its order: it holds back the
 * runs, starts three, releases them, then edits one result and later opens another. The letter and
 * the resume are checked together and apart.
 */
import { readFile } from "node:fs/promises";
import { getDocument } from "pdfjs-dist/legacy/build/pdf.mjs";
import type { Locator, Page } from "playwright-core";
import { expect, test } from "vitest";
import { atsReadPdf } from "../core/ats/pdf-text";
import { shown } from "./testing/all-tools";
import { audit } from "./testing/audit";
import { DESKTOP, openBrowser, PHONE } from "./testing/browser";
import { saved } from "./testing/downloads";
import { untranslatedTexts } from "./testing/untranslated";

const { visit } = openBrowser();

const COMPANY = ".jm-facts > strong";
const EMPLOYER = "Parthenaue Clinic";
/**
 * Typed in two halves around a failed save: the first 10 characters are "Mentor to ", the rest is
 * "four apprentices." Only if the first half survives does the whole sentence reach the file.
 */
const BY_HAND = "Mentor to four apprentices.";

async function downloadedText(button: Locator): Promise<string> {
  // A press goes to what the screen shows, and that is drawn a moment after the page has scrolled.
  await button.scrollIntoViewIfNeeded();
  // The first callback runs before the next frame is painted, the second one after it, so two are
  // needed to know that something was drawn.
  await button.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))));
  // Waiting starts before the click, or a quick download would be missed.
  const [download] = await Promise.all([button.page().waitForEvent("download"), button.click()]);
  const pdf = new Uint8Array(await readFile(await download.path()));
  return (await atsReadPdf(pdf, { getDocument })).text.replace(/\s+/g, " ");
}

/** Of each page of a PDF, without blanks. */
async function textsOfPages(pdf: Uint8Array): Promise<string[]> {
  const file = await getDocument({ data: pdf }).promise;
  // pdf.js counts pages from 1: a file of 3 pages gives 1, 2, 3.
  const numbers = Array.from({ length: file.numPages }, (_, at) => at + 1);
  return Promise.all(
    numbers.map(async (number) => {
      const { items } = await (await file.getPage(number)).getTextContent();
      return items
        .map((item) => ("str" in item ? item.str : ""))
        .join("")
        .replace(/\s/g, "");
    }),
  );
}

/** Keeps the requests for runs waiting until they are released. */
async function heldRuns(page: Page): Promise<() => void> {
  // The function given to `Promise` runs at once, so `release` is already the real one when it is
  // returned below.
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  // A run is told by the action in its body, so every request passes through here; the others go
  // straight on to the next handler or the network. After the release the promise stays settled,
  // and later runs are not held.
  await page.route("**/*", async (route) => {
    if (route.request().postData()?.includes('"action":"improve"')) await released;
    await route.fallback();
  });
  return release;
}

test("on a phone, three presses lead from the score to a resume for the best job", async () => {
  const page = await visit("/zelmora/", { viewport: PHONE });
  page.on("dialog", (dialog) => dialog.accept());
  await page.locator('input[type="file"]').setInputFiles("core/ats/testing/resumes/software-us.txt");
  const best = page.getByRole("button", { name: /^\d+ jobs? fits? ?50% or more ?Begin with / });
  await best.waitFor();
  // The button has to start more than 60 pixels above the lower edge, so that it is seen without
  // scrolling. Polled, as the page may still be moving.
  await expect.poll(async () => (await best.boundingBox())?.y).toBeLessThan(PHONE.height - 60);
  await best.click();
  await page.getByRole("button", { name: "Tailor my resume for this job" }).click();
  const file = await downloadedText(page.getByRole("button", { name: "Download with cover letter" }));
  for (const text of ["Dear ", "Cloudberry Systems"]) expect(file).toContain(text);
});

test("the letter for a job goes in front of the resume as its owner made it", async () => {
  const own = "e2e/resumes/two-column.pdf";
  const page = await visit("/zelmora/", { viewport: PHONE });
  page.on("dialog", (dialog) => dialog.accept());
  const button = (name: string) => page.getByRole("button", { name, exact: true });
  await page.locator('input[type="file"]').setInputFiles(own);
  // On a narrow screen the mark need not be visible; being in the document is enough.
  await page.locator(".nav-resume.on").waitFor({ state: "attached" });
  await page.goto("/zelmora/?route=dashboard");
  await button("Open job").first().click();
  await button("Tailor my resume for this job").click();
  await page.getByRole("img", { name: "Page 1 of 1" }).waitFor();
  expect(await button("Edit text").count()).toBe(0);

  // The first page is the letter; whatever follows must equal the owner's pages, and the resume on
  // its own must equal the file byte for byte.
  const [letter, ...pages] = await textsOfPages(await saved(page, () => button("Download with cover letter").click()));
  expect(letter).toContain("Dear");
  expect(pages).toEqual(await textsOfPages(new Uint8Array(await readFile(own))));
  expect(await saved(page, () => button("Download resume only").click())).toEqual(new Uint8Array(await readFile(own)));
  expect(await untranslatedTexts(page, ".zmd-back")).toEqual([]);
  await button("Use the new one").click();
  await button("Edit text").waitFor();
  await button("Send my own resume instead").waitFor();
});

test("somebody with a checked resume tailors it from drawer and card, edits a copy and takes it along with its letter", async () => {
  const page = await visit();
  page.on("dialog", (dialog) => dialog.accept());
  const button = (name: string | RegExp) => page.getByRole("button", { name, exact: true });
  const tab = (name: string) => page.getByRole("tab", { name, exact: true });
  await page.locator('input[type="file"]').setInputFiles("core/ats/testing/resumes/software-us.txt");
  await page.locator(".nav-resume.on").waitFor();
  await page.locator('.nav-link[data-route="dashboard"]').click();

  // Three runs are under way while the person goes from job to job.
  const releaseRuns = await heldRuns(page);
  const ofMatch = async (at: number, part: string) =>
    `${await page.locator(".jm-row").nth(at).locator(part).textContent()}`;
  // Both are read while the dashboard is open; the job is searched for by them on another route.
  const [company, title] = [await ofMatch(0, COMPANY), await ofMatch(0, "h3")];
  for (const at of [1, 2]) {
    await button("Open job").nth(at).click();
    await button("Tailor my resume for this job").click();
    await button("Tailoring your resume…").waitFor();
    await page.keyboard.press("Escape");
  }
  await page.locator('.nav-link[data-route="jobs"]').click();
  // A press on the list that the search is about to replace would get lost.
  const searched = page.waitForResponse((reply) =>
    [...new URL(reply.url()).searchParams.values()].includes(`${company} ${title}`),
  );
  await page.getByPlaceholder("Search title, company or skill").fill(`${company} ${title}`);
  await (await searched).finished();
  const card = page.locator(".job-card", { hasText: company }).filter({ hasText: title });
  await card.getByRole("button", { name: "Tailor", exact: true }).first().click();
  await button("Tailoring…").waitFor();
  releaseRuns();
  await card.getByText("Tailored", { exact: true }).click();
  await button("Open the tailored resume").click();

  await button("Cover letter + resume").click();
  const file = await textsOfPages(await saved(page, () => button("Download with cover letter").click()));
  const preview = page.frameLocator('iframe[title="Cover letter + resume"]').locator(".rt-page");
  expect(await preview.count()).toBe(file.length);
  for (const [at, text] of file.entries()) {
    const shownThere = await preview.nth(at).locator(".rt-name, .rt-text, .rt-entry-title, li").allTextContents();
    // With an empty preview the loop below would check nothing and pass.
    expect(shownThere.length).toBeGreaterThan(3);
    for (const line of shownThere) expect(text).toContain(line.replace(/\s/g, ""));
  }
  expect(file[0]).toContain(company.replace(/\s/g, ""));

  // Neither another tab, nor a narrower window, nor a failed save takes away what has been typed.
  await button("Edit text").click();
  const paper = page.locator(".tl-paper iframe").first().contentFrame();
  // Three clicks take a whole text, and never reach into the dates behind it. Emptied, it stays a field.
  await paper.locator(".rmeta .co").first().click({ clickCount: 3 });
  await page.keyboard.press("Delete");
  await page.keyboard.type(EMPLOYER);
  const summary = paper.locator(".profile");
  await summary.click();
  // Offset 1 puts the caret behind the first child node of the summary, wherever the click landed,
  // so that the typing follows the text.
  await summary.evaluate((element) => element.ownerDocument.getSelection()?.collapse(element, 1));
  await page.keyboard.type(` ${BY_HAND.slice(0, 10)}`);
  await tab("What we changed").click();
  await tab("Resume").click();
  await page.setViewportSize(PHONE);
  await page.context().setOffline(true);
  await button("Save edits").click();
  await page.locator(".tl-shell .notice.error").waitFor();
  await page.context().setOffline(false);
  await summary.click();
  await summary.evaluate((element) => element.ownerDocument.getSelection()?.collapse(element, 1));
  await page.keyboard.type(BY_HAND.slice(10));
  await button("Save edits").click();
  await button("Edit text").waitFor();
  const edited = await downloadedText(button("Download with cover letter"));
  for (const text of [company, BY_HAND]) expect(edited).toContain(text);
  // A comma or a blank must follow, so remains of the old name or a date glued to the new one
  // fail.
  expect(edited).toMatch(new RegExp(`${EMPLOYER}(?:,| )`));
  expect(await audit(page, ".tl-shell")).toEqual([]);

  const alone = await downloadedText(button("Download resume only"));
  // The company stands only in the letter, so its absence shows that the resume came alone.
  expect([alone.includes(BY_HAND), alone.includes(company)]).toEqual([true, false]);

  await button("Review and tailor again").click();
  expect(await untranslatedTexts(page, ".zmd-back")).toEqual([]);
  await page.keyboard.press("Escape");
  await page.keyboard.press("Escape");
  // The last Escape is for what lies beneath, so it has to wait until the shell is gone.
  await page.locator(".tl-shell").waitFor({ state: "detached" });
  await page.keyboard.press("Escape");

  await page.setViewportSize(DESKTOP);
  await page.locator('.nav-link[data-route="dashboard"]').click();
  // This is the last job started from the drawer and closed during its run: the result must have
  // been kept without anybody watching.
  await button("Open job").nth(2).click();
  await button("Open the tailored resume").click();
  await tab("Cover letter").click();
  await shown(page, `Cover letter for ${await ofMatch(2, COMPANY)}`);
});
