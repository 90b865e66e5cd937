/*
 * Plays a person who brings resume files to the home screen and the ATS check, and follows what
 * the screens, the browser's storage and the account then hold. Files reach the input as bytes in
 * memory, so a test can cut or rename one without another file on disk. After handing over a file,
 * most steps wait for the headline that belongs to it, which is the sign that its check is done.
 * Moving by route keeps the page alive, while a reload shows what was really kept. Where timing or
 * a failure matters, a test holds back or replaces the server's answer.
 */
import { spawnSync } from "node:child_process";
import { createHash } from "node:crypto";
import { readFileSync } from "node:fs";
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { makeAccount } from "./testing/accounts";
import { audit } from "./testing/audit";
import { openBrowser, PHONE } from "./testing/browser";
import { untranslatedTexts } from "./testing/untranslated";

const { visit } = openBrowser();

/**
 * Resolved against this module, so the working directory of the run does not matter.
 */
const resume = (name: string) => readFileSync(new URL(`resumes/${name}`, import.meta.url));

/** Somebody who agrees to the processing of what they bring. */
async function person(...where: Parameters<typeof visit>): Promise<Page> {
  // The listener goes on after the first load and stays with the page through reloads and
  // navigations.
  const page = await visit(...where);
  page.on("dialog", (question) => question.accept());
  return page;
}

/**
 * The empty type leaves the page only name and content to judge by. The file is read from disk
 * only when no buffer is given, so an invented name such as half.pdf must bring its own.
 */
const choose = (page: Page, name: string, buffer: Buffer = resume(name)) =>
  page.getByLabel("Resume file", { exact: true }).setInputFiles({ name, mimeType: "", buffer });

const board = (page: Page) => page.locator(".jl-board");
const readAs = (page: Page, headline: string) => board(page).getByText(headline, { exact: true }).waitFor();

/**
 * Changes the screen without loading the page again, so what lives in memory survives; tests of
 * what is kept use reload or goto instead.
 */
const openRoute = (page: Page, route: string) => page.evaluate((wanted) => window.ZMAppNavigate?.(wanted), route);

test("every file ends in the sentence that helps, and the next one is checked as if nothing had been", async () => {
  const page = await person();
  const word = resume("word-processor.pdf");
  const notEnough = /^We couldn't read enough text from this file/;
  // Each name is paired with bytes that break one expectation: half.pdf holds the first third of a
  // good PDF, renamed.pdf the bytes of a Word file, and renamed.txt those of a PDF.
  const cases: [name: string, content: Buffer, sentence: string | RegExp][] = [
    ["locked.pdf", resume("locked.pdf"), /^This PDF is password-protected/],
    ["scan.pdf", resume("scan.pdf"), notEnough],
    ["half.pdf", word.subarray(0, word.length / 3), "This PDF could not be opened. It may be damaged."],
    ["renamed.pdf", resume("word.docx"), "The file is not a valid PDF."],
    ["renamed.txt", word, "This file couldn't be read."],
    ["blank.txt", Buffer.from("\n"), notEnough],
    [
      "word.docx",
      resume("word.docx"),
      "Unsupported file — use PDF or TXT. Word and Google Docs can save your resume as a PDF.",
    ],
  ];
  // A good result comes first, so that the first fault has a board to remove.
  await choose(page, "plain.txt");
  await readAs(page, "Customer Service Team Lead");
  for (const [name, content, sentence] of cases) {
    await choose(page, name, content);
    const fault = page.getByRole("alert").filter({ hasText: sentence });
    await fault.waitFor();
    // The top is measured from the upper edge of the window, so this waits until the sentence has
    // come to rest more than 64 pixels below it.
    await expect.poll(() => fault.evaluate((line) => line.getBoundingClientRect().top)).toBeGreaterThan(64);
    expect(await board(page).count(), name).toBe(0);
  }
  // Read line by line, its two columns would give no role at all.
  await choose(page, "two-halves.pdf");
  await readAs(page, "Warehouse Supervisor");
  // The faults of the earlier files must be gone once a file is read.
  expect(await page.getByRole("alert").count()).toBe(0);

  // The expressions below call page globals by name, so they may run only when these exist.
  await page.waitForFunction("window.ZMAtsCore && window.ceReadFile");
  // Playwright evaluates a string as an expression and awaits its promise, so the kept file goes
  // straight into the reader and only the result crosses to the test.
  expect(await page.evaluate("ceKeptFile().then(ceReadFile)")).toMatchObject({
    method: "ocr",
    text: expect.stringContaining("Hannah Baker"),
  });
  expect(await page.evaluate("ceForgetFile().then(ceKeptFile)")).toBeNull();
});

test("a person checks two resumes, changes between them, deletes one and takes the other on", async () => {
  const page = await person();
  await choose(page, "word-processor.pdf");
  await readAs(page, "Regional Sales Manager");
  await page.reload();
  await board(page).getByText("Your last check, kept in this browser").waitFor();
  const matches = page.locator(".jm-row h3");
  // Sorted, so the later comparison asks for the same jobs and not for the same order.
  const listed = async () => (await matches.allTextContents()).toSorted();
  await openRoute(page, "dashboard");
  // Rows arrive one by one or late; reading the list before all ten are there would keep a partial
  // one for the comparison.
  await expect.poll(() => matches.count()).toBe(10);
  const salesJobs = await listed();
  // Saved while the first resume is in work. The mark is looked for again after the switch to the
  // other resume and back.
  await page.getByRole("button", { name: "Save job" }).first().click();
  await openRoute(page, "home");

  await choose(page, "table.pdf");
  await readAs(page, "Senior Staff Nurse");
  await page.getByRole("button", { name: /^Working on table\. 2 saved/ }).click();
  await page.getByRole("button", { name: "Open", exact: true }).click();
  await readAs(page, "Regional Sales Manager");
  await openRoute(page, "dashboard");
  // Back on the first resume, the jobs must be its own again and not those of the nurse's resume.
  await expect.poll(listed).toEqual(salesJobs);
  await page.getByRole("button", { name: "Saved", exact: true }).waitFor();
  await openRoute(page, "home");
  await page.getByRole("button", { name: /^Working on word-processor\. 2 saved/ }).click();
  await page.getByRole("button", { name: "Delete table" }).press("Enter");
  // Waits for the entry to leave the list before closing it, so the count in the next name is read
  // after the deletion.
  await page.getByRole("button", { name: "Delete table" }).waitFor({ state: "detached" });
  await page.keyboard.press("Escape");
  await page.getByRole("button", { name: /^Working on word-processor\. 1 saved/ }).waitFor();

  await page.getByRole("button", { name: "Get the full result" }).first().click();
  await board(page).waitFor({ state: "detached" });
  // Spreading copies the entries into a plain object that can cross to the test. The values are
  // strings, hence "0" for the step.
  const kept = await page.evaluate(() => ({ ...localStorage }));
  expect(kept).toMatchObject({ zm_quick_name: "word-processor.pdf", zm_ce_mode: "guided", zm_wiz_step: "0" });
  expect(kept.zm_quick_cv).toContain("Whitcombe");
  // A missing entry becomes text that JSON.parse rejects, so the test fails here instead of
  // passing over it.
  expect(JSON.parse(kept.zm_quick_check ?? "").check.score).toBeGreaterThan(0);
});

test("a resume from the ATS check is the one in work, and a new account has its file", async () => {
  const page = await person();
  const inWork = () => page.evaluate("ceApi('ce_get_workspace').then(({ workspace }) => workspace?.source_text)");
  const checkThere = async (name: string) => {
    await openRoute(page, "upload");
    // isVisible answers at once without waiting, so the button is pressed only if an earlier
    // result is already on the screen.
    const another = page.getByRole("button", { name: "Check another resume" });
    if (await another.isVisible()) await another.click();
    await choose(page, name);
    await page.getByRole("heading", { name: "What the ATS check tells you" }).waitFor();
    await page.keyboard.press("Escape");
  };
  await choose(page, "designer.pdf");
  await readAs(page, "UX Designer");
  // The home screen had the designer's resume in work; the check made on the other screen must
  // take its place, while both stay saved.
  await checkThere("word-processor.pdf");
  expect(await inWork()).toContain("Whitcombe");
  await openRoute(page, "home");
  await page.getByRole("button", { name: /^Working on word-processor\. 2 saved/ }).waitFor();

  await makeAccount(page, "checked-first@example.org");
  // The hash is taken from the bytes on disk, so it matches only if the account's original is that
  // very file, unchanged.
  const sha256 = createHash("sha256").update(resume("word-processor.pdf")).digest("hex");
  // Polled because the file may reach the account after the account itself is made.
  await expect
    .poll(() => page.evaluate("ZM_ATS.resumeSources()"))
    .toMatchObject({ original: { sha256, isKept: true } });
});

test("the last file wins: what an earlier one still brings changes nothing", async () => {
  const page = await person();
  let release = () => {};
  // A promise runs its executor at once, so release already points to the real resolve before the
  // route is set up.
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  let held = 0;
  await page.route("**/merkavo-ats", async (route) => {
    // The name occurs in the first resume, so only requests that carry its text wait here; those
    // of the second file pass straight through.
    if (route.request().postData()?.includes("Whitcombe")) {
      held++;
      await released;
    }
    await route.continue();
  });
  await choose(page, "word-processor.pdf");
  // Without this wait the second file could be chosen before the first request was on its way, and
  // there would be no late answer to test.
  await expect.poll(() => held).toBe(1);
  await choose(page, "table.pdf");
  await readAs(page, "Senior Staff Nurse");
  // Listening starts before the release, so a quick answer is not missed.
  const answered = page.waitForResponse((response) => Boolean(response.request().postData()?.includes("Whitcombe")));
  release();
  await answered;
  // Leaving, returning and reloading show that the late answer changed neither the screen nor what
  // is kept.
  await openRoute(page, "dashboard");
  await page.locator(".jm-row").first().waitFor();
  await openRoute(page, "home");
  await readAs(page, "Senior Staff Nurse");
  await page.reload();
  await readAs(page, "Senior Staff Nurse");
  await page.getByRole("button", { name: /^Working on table\. 2 saved/ }).waitFor();
});

test("a check that the account could not take stays, and scoring goes on where it stopped", async () => {
  const page = await person();
  await makeAccount(page, "check@example.org");
  await openRoute(page, "home");
  await choose(page, "word-processor.pdf");
  await readAs(page, "Regional Sales Manager");
  const sha256 = createHash("sha256").update(resume("word-processor.pdf")).digest("hex");
  expect(await page.evaluate("ZM_ATS.resumeSources()")).toMatchObject({ original: { sha256 } });

  await openRoute(page, "dashboard");
  const rows = page.locator(".jm-row");
  await expect.poll(() => rows.count()).toBe(10);
  // The reload drops what the page held in memory. More than ten rows afterwards mean that scoring
  // added to the first ten instead of starting over.
  await page.reload();
  await page.getByRole("button", { name: "Score the next 10 jobs" }).click();
  await expect.poll(() => rows.count()).toBeGreaterThan(10);

  // Only the saving of a check fails; other actions on the same address go through, so the rest of
  // the account works as usual.
  await page.route("**/merkavo-cv", (route) =>
    route.request().postDataJSON().action === "ce_ats_save"
      ? route.fulfill({ status: 503, json: { error: "The store is being moved." } })
      : route.continue(),
  );
  await openRoute(page, "home");
  await choose(page, "table.pdf");
  await readAs(page, "Senior Staff Nurse");
  // The sentence is the one from the 503 answer, so the server's own words must reach the person.
  await board(page).getByText("The store is being moved.").waitFor();
  // A full load, so both the check and its message have to outlive the page that made them.
  await page.goto("/zelmora/?route=upload");
  await page.getByRole("alert").filter({ hasText: "The store is being moved." }).waitFor();
  await page.getByRole("button", { name: "Account menu" }).waitFor();
  // By now the account is there and the network has gone quiet, so a later answer can no longer
  // remove the check or list it twice.
  await page.waitForLoadState("networkidle");
  expect(await page.getByText("table.pdf").count()).toBe(1);
});

test.each(["de", "th"])("all screens of a check speak %s, fit a phone and pass the audit", async (lang) => {
  const page = await person(`/zelmora/?lang=${lang}`, { viewport: PHONE, reducedMotion: "reduce" });
  // The place goes into the message, since four screens in two languages share these two
  // expectations.
  const expectSound = async (place: string) => {
    expect(await untranslatedTexts(page), place).toEqual([]);
    expect(await audit(page), place).toEqual([]);
  };
  // Found by type, as the label that `choose` looks for is English. The name holds one very long
  // word, which a narrow screen has to cope with.
  await page.locator("input[type=file]").setInputFiles({
    name: "Bewerbung_Donaudampfschifffahrtsgesellschaftskapitänin_Lebenslauf_2026.pdf",
    mimeType: "",
    buffer: resume("two-column.pdf"),
  });
  await page.locator(".jl-headline").waitFor();
  await expectSound("the result");
  await page.locator(".shelf-button").click();
  await expectSound("the shelf");
  await page.keyboard.press("Escape");
  await openRoute(page, "upload");
  const folds = page.locator(".fold > summary");
  await folds.first().waitFor();
  // Opens the closed folds so that the texts inside are shown when both checks run. A click
  // toggles, so one that was already open would close.
  await folds.evaluateAll((summaries: HTMLElement[]) => {
    for (const summary of summaries) summary.click();
  });
  await expectSound("the ATS check");
  await openRoute(page, "dashboard");
  await page.locator(".jm-row [aria-expanded]").first().click();
  await expectSound("the matches");
});

test("the question for consent comes when the dial shows the score, until somebody agrees", async () => {
  // Opened with `visit` and not `person`, because here the question itself is under test and gets
  // its answers by hand.
  const page = await visit("/zelmora/", { asksConsent: true });
  const question = page.getByRole("dialog", { name: "Do you agree to this processing?" });
  await choose(page, "plain.txt");
  await question.waitFor();
  // The spoken label and the visible number are read together and must agree: with 72 in the dial,
  // the label says 72 out of 100.
  const dial = await page
    .locator(".jl-dial")
    .evaluate((dial) => [dial.ariaLabel, dial.querySelector("strong")?.textContent]);
  expect(dial[0]).toBe(`ATS score ${dial[1]} out of 100`);
  expect(await audit(page, ".zmd-back")).toEqual([]);
  await question.getByRole("button", { name: "Cancel" }).click();
  await page.getByText("Processing cancelled. Your request was not sent.").waitFor();

  // Cancelling settles nothing for later, so the same file brings the question again.
  await choose(page, "plain.txt");
  await question.getByRole("button", { name: "I agree" }).click();
  await readAs(page, "Customer Service Team Lead");
  // After one agreement the next file must reach its result with no further answer from the test.
  await choose(page, "two-halves.pdf");
  await readAs(page, "Warehouse Supervisor");
});

/**
 * spawnSync does not throw when the program is missing; the status is then null, so the test below
 * is skipped on such a machine.
 */
const hasTesseract = spawnSync("tesseract", ["--version"]).status === 0;

test.runIf(hasTesseract)(
  "the check screen says of a scan that it is one, and gives no advice on a text that is not there",
  async () => {
    const page = await person("/zelmora/?route=upload");
    await choose(page, "scan.pdf");
    await page.getByRole("heading", { name: "Your ATS check" }).waitFor();
    // The whole list of second-level headings is compared in order, so one more heading, such as
    // one over advice, would fail.
    expect(await page.getByRole("heading", { level: 2 }).allTextContents()).toEqual([
      "This file looks like a scan",
      "At risk of being misread",
    ]);
    expect(await page.locator(".parse-map").count()).toBe(0);
    expect(await untranslatedTexts(page)).toEqual([]);
    // The same scan, seen from the home screen, must be called a scan there too and show no map of
    // parsed parts.
    await openRoute(page, "home");
    await board(page).getByText("Text a system can read").click();
    await board(page).getByText("this looks like a scan").waitFor();
    expect(await page.locator(".parse-map").count()).toBe(0);
    expect(await untranslatedTexts(page)).toEqual([]);
  },
);
