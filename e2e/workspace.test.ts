/*
 * Follows one person on a phone from the first upload through all tools to the deletion of
 * everything. It is a single long test because each step works on what the earlier ones left: the
 * counts of cards, the person's name and the typed answer are looked for again in the export and
 * in the browser's storage. At the end, the emptied page has to serve somebody new.
 */
import { readFileSync } from "node:fs";
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { keeps, openStep, press, shown } from "./testing/all-tools";
import { openBrowser, PHONE } from "./testing/browser";

const { visit } = openBrowser();

const RESUME = readFileSync(new URL("resumes/plain.txt", import.meta.url));
const OWN_CLAIM = "Organised the annual stocktake for three branches";

/**
 * No MIME type is given, so the page has to tell from the name and the content what it got.
 */
const choose = (page: Page, name: string, buffer: Buffer) =>
  page.getByLabel("Resume file", { exact: true }).setInputFiles({ name, mimeType: "", buffer });

test("on a phone a résumé becomes confirmed evidence and a brief, and all of it can be taken along and deleted", async () => {
  const page = await visit("/zelmora/", { viewport: PHONE });
  page.on("dialog", (question) => question.accept());
  await choose(page, "plain.txt", RESUME);
  await page.locator(".jl-board").getByText("Customer Service Team Lead", { exact: true }).waitFor();
  // The name is taken from what the page read, for comparison with the export and the storage
  // later.
  const { name } = await page.evaluate<{ name: string }>("ZM_ATS.loadState().profile");
  await page.evaluate(() => window.ZMAppNavigate?.("career"));
  await press(page, "All tools");

  await page.getByLabel("Target role(s)").fill("Customer Service Manager");
  await press(page, "Save target");
  // The resume was checked before, so its statements are there already.
  await keeps(page, "Next: Evidence vault.");
  await press(page, "Next: import");

  await press(page, "Upload or paste");
  await choose(page, "empty.txt", Buffer.from("\n"));
  await shown(page, /^We couldn't read enough text from this file/);
  // The same bytes are accepted under a .txt name below, so the refusal is about the ending.
  await choose(page, "cv.exe", RESUME);
  await shown(page, /^This file type can't be read/);
  await choose(page, "cv.txt", RESUME);
  // Notes that look like a password make the page ask before it goes on. The test takes the way
  // back, clears them and runs again.
  await page.getByLabel("Notes (optional)").fill("The till's password: hunter2secret");
  await page.getByLabel("I've removed confidential employer information").check();
  await press(page, "Run diagnostic again");
  await press(page, "Edit first");
  await page.getByLabel("Notes (optional)").clear();
  await press(page, "Run diagnostic again");
  await shown(page, "Executive diagnosis");
  await keeps(page, "What we read from your resume");
  await press(page, "Review your evidence cards");

  const cards = page.getByRole("article");
  await cards.first().getByRole("textbox").fill("Complaints waited for days");
  await press(page, "Save answer");
  await cards.first().locator("dd", { hasText: "Complaints waited for days" }).waitFor();
  await press(page, "This is true — confirm");
  // Counted once and reckoned from there. With 6 cards, removing one leaves 5 and adding one makes
  // 6 again, of which the confirmed card and the person's own need nothing more, so 4 are left.
  const count = await cards.count();
  await cards.last().getByRole("button", { name: "Remove" }).click();
  await shown(page, `All (${count - 1})`);
  await press(page, "Add evidence yourself");
  await page.getByLabel("What you did (the claim)").fill(OWN_CLAIM);
  await press(page, "Add card");
  await shown(page, `All (${count})`);
  await keeps(page, `Needs you (${count - 2})`);

  await openStep(page, "Positioning");
  await press(page, "Build positioning brief");
  await shown(page, "Value proposition");
  await keeps(page, "Best evidence");

  await openStep(page, "Your data");
  // The waiting starts together with the press, since a download that began earlier would be
  // missed.
  const [download] = await Promise.all([page.waitForEvent("download"), press(page, "Export my data")]);
  const exported = readFileSync(await download.path(), "utf8");
  for (const text of [name, OWN_CLAIM, "Complaints waited for days"]) expect(exported).toContain(text);

  // Gathers the name of the kept file and both storages into one text, so a single search covers
  // them.
  const onDevice = () =>
    page.evaluate<string>("ceKeptFile().then((file) => JSON.stringify([file?.name, localStorage, sessionStorage]))");
  // Shows that the search finds something before the deletion; only then does finding nothing
  // afterwards mean anything.
  expect(await onDevice()).toContain(name);
  await page.getByLabel("Type DELETE to confirm").fill("DELETE");
  await press(page, "Delete everything");
  await shown(page, "Next: Target.");
  expect(await onDevice()).not.toMatch(new RegExp(`${name}|Customer Service|plain\\.txt`));
  await page.getByRole("button", { name: "Open your resumes", exact: true }).waitFor();

  // The same page goes on as a new person's.
  await openStep(page, "Target");
  await page.getByLabel("Target role(s)").fill("Buyer");
  await press(page, "Save target");
  // The first target led straight to the evidence vault because a résumé had been checked. Now the
  // import comes next, so no résumé is left over.
  await shown(page, "Next: Import & diagnose.");
});
