/*
 * Follows a signed-in person from a tailored résumé into the two dialogs that build on it, Case
 * and Rescue. Both tests start from withTailoredResume, which prepares account, résumé and job
 * through direct calls and leaves the browser on the list of outputs. From there they work through
 * the visible controls and look for accessibility faults after each larger change, on the wide
 * screen and on the phone.
 */
import { readFile } from "node:fs/promises";
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { ask, giveFacts } from "../client/builder/testing/in-browser";
import { makeAccount } from "./testing/accounts";
import { faultsIn } from "./testing/audit";
import { openBrowser, PHONE } from "./testing/browser";

const { visit } = openBrowser();

/**
 * The exact name matters: "Case" would otherwise also match "Open saved case".
 */
const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
const tab = (page: Page, name: string | RegExp) => page.getByRole("tab", { name });
/** The panel of the selected tab. */
const panel = (page: Page) => page.locator(".oc-case > .tab-panel:visible");

/** Somebody signed in, with a résumé tailored to a job of the feed on the screen. */
async function withTailoredResume(email: string) {
  const page = await visit();
  page.on("dialog", (dialog) => dialog.accept());
  await makeAccount(page, email);
  await giveFacts(page, { cvText: await readFile("core/ats/testing/resumes/software-us.txt", "utf8") });
  // Requests made through the page share its cookies, so this one is sent with the session of the
  // account just made.
  const { jobs } = await (await page.request.get("/functions/v1/merkavo-jobs?q=software%20engineer%20platform")).json();
  await ask(page, "improve", { jobId: jobs[0].id, mode: "stronger" });
  // Both values must be stored before the career screen is opened below, so that it starts with
  // all tools shown and on the outputs.
  await page.evaluate(() => {
    localStorage.setItem("zm_ce_mode", "all");
    localStorage.setItem("zm_ce_tab", "outputs");
  });
  await page.locator('.nav-link[data-route="career"]').click();
  await page.getByRole("button", { name: /Tailored resume/ }).click();
  return { page, job: jobs[0] };
}

test("by keyboard from a tailored resume to a case, a checked vacancy and a review that quotes", async () => {
  const { page } = await withTailoredResume("case@example.com");
  await button(page, "Case").press("Enter");
  expect(await faultsIn(page, ".zmd-back")).toEqual([]);
  // Enter goes to whatever has the focus, so the dialog must have put it on the control that opens
  // the case.
  await page.keyboard.press("Enter");
  await tab(page, "Overview").waitFor();
  expect(await faultsIn(page, ".zmd-back")).toEqual([]);

  await tab(page, "Overview").press("ArrowRight");
  await button(page, "Check vacancy").press("Enter");
  await panel(page).getByText("Posting is live", { exact: true }).first().waitFor();
  expect(await faultsIn(page, ".zmd-back")).toEqual([]);
  // The arrow key both moves to the next tab and opens it; the button pressed next is in the panel
  // of the fit review.
  await tab(page, /^Vacancy/).press("ArrowRight");
  await button(page, "Run fit review").press("Enter");
  await panel(page).getByText("Recommendation").waitFor();
  const posting = await page.getByRole("region", { name: "Full job description" }).innerText();
  // The second list of findings is the one that quotes. At least one of its quotes has to occur
  // word for word in the posting shown beside it.
  const quotes = await panel(page).locator(".oc-findings").nth(1).locator("strong").allInnerTexts();
  expect(quotes.filter((quote) => posting.includes(quote)).length).toBeGreaterThan(0);
  expect(await panel(page).locator(".oc-findings").nth(1).locator("blockquote").count()).toBeGreaterThan(0);

  await page.setViewportSize(PHONE);
  // Each tab is checked again at phone width, where the same panels have far less room.
  for (const name of [/^Fit review/, /^Cross-border/, /^Record/, /^Job posting/]) {
    await tab(page, name).click();
    expect(await faultsIn(page, ".zmd-back")).toEqual([]);
  }
  // Job posting is the last tab, so the arrow key goes round to the first one.
  await tab(page, "Job posting").press("ArrowRight");
  expect(await tab(page, "Overview").getAttribute("aria-selected")).toBe("true");

  // Whoever closes the case in the middle of a sentence finds it again.
  await tab(page, /^Prepare/).click();
  await page.getByLabel("Outreach draft").fill("Half a sen");
  await page.keyboard.press("Escape");
  await button(page, "Case").click();
  await button(page, "Open saved case").click();
  expect(await page.getByLabel("Outreach draft").inputValue()).toBe("Half a sen");

  // What was found is there after a reload.
  await page.reload();
  await page.getByRole("button", { name: /Tailored resume/ }).click();
  await button(page, "Case").click();
  await button(page, "Open saved case").click();
  await page.getByRole("list", { name: "Case status" }).getByText("Posting is live").waitFor();
});

test("an application that was sent gets one next step", async () => {
  const { page, job } = await withTailoredResume("rescue@example.com");
  // The application is recorded as sent a moment ago, which is why the rescue check further down
  // answers that it is too early to follow up.
  await ask(page, "track_application", {
    jobId: job.id,
    applicationStatus: "applied",
    sentResumeCv: true,
    providerLink: job.url,
    jobTitle: job.title,
    jobCompany: job.company,
  });
  await page.setViewportSize(PHONE);
  await button(page, "Rescue").click();
  await page.getByLabel("How you sent it").selectOption("REFERRAL");
  // All three statements are ticked before the check is started.
  for (const tick of [/direct contact/, /is the version I sent/, /not proof/]) await page.getByLabel(tick).check();
  expect(await faultsIn(page, ".zmd-back")).toEqual([]);
  await button(page, "Start rescue check").click();
  await page.getByText("It is too early to follow up. Wait until the date shown.").waitFor();
  expect(await faultsIn(page, ".zmd-back")).toEqual([]);
  // The pressed button has been disabled meanwhile.
  await page.keyboard.press("Escape");
  await page.getByRole("dialog").waitFor({ state: "detached" });
});
