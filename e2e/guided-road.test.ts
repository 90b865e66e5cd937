/*
 * Takes a new visitor on a phone screen through every step from a PDF resume to a downloaded ZIP,
 * and reads the finished PDFs for the facts that were confirmed or rejected on the way. At each
 * main step staysAt() reloads the page and audits it, so the road has to survive being broken off
 * anywhere. One backend call is held back on purpose, which leaves the package unfinished and lets
 * the test try it again. The answers given at the question of truth decide what the last lines
 * find in the files.
 */
import { fileURLToPath } from "node:url";
import { unzipSync } from "fflate";
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { PROFILE_CSV } from "../client/workspace/linkedin/testing/export-files";
import { signUp } from "./testing/accounts";
import { press } from "./testing/all-tools";
import { audit } from "./testing/audit";
import { openBrowser, PHONE } from "./testing/browser";
import { saved, textOf } from "./testing/downloads";
import { untranslatedTexts } from "./testing/untranslated";

const { visit } = openBrowser();

const RESUME = fileURLToPath(new URL("resumes/word-processor.pdf", import.meta.url));
/**
 * These phrases must be in both finished resumes, and the rejected one in neither. The wording is
 * that of the PDF, so another resume needs other phrases.
 */
const CONFIRMED = ["11 field representatives", "£4.1m to £6.8m", "140 trade accounts"];
const REJECTED = "visit plan";
/**
 * Three minutes, as the whole road with its reloads is a single test.
 */
const WHOLE_ROAD_MS = 180_000;

const heading = (page: Page, name: string) => page.getByRole("heading", { name, exact: true }).waitFor();

/** The page with this heading comes back after a reload, with the focus, without barriers and with all its phrases. */
async function staysAt(page: Page, name: string): Promise<void> {
  await heading(page, name);
  await page.reload();
  await page.locator(".wz-h:focus", { hasText: name }).waitFor();
  // Waits until no animation is running, so that the audit and the search for texts see the page
  // at rest.
  await page.waitForFunction(() => !document.getAnimations().some(({ playState }) => playState === "running"));
  expect([...(await audit(page, ".wz-wrap")), ...(await untranslatedTexts(page, ".wz-wrap"))]).toEqual([]);
}

/** Until it is released, requests for the interview cards get no answer. */
async function holdInterviewCards(page: Page): Promise<() => void> {
  let isHeld = true;
  await page.route("**/merkavo-cv", (route) => {
    // A held request is neither continued nor answered, so it stays open. Requests without a body
    // have no kind and go through. Releasing changes only what happens to later requests: one that
    // is already waiting stays unanswered, which is why the test reloads and presses "Try again".
    if (!isHeld || route.request().postDataJSON()?.kind !== "interview_stories") void route.continue();
  });
  return () => {
    isHeld = false;
  };
}

test("a stranger on a phone gets from a PDF to a package of confirmed facts", { timeout: WHOLE_ROAD_MS }, async () => {
  const page = await visit("/zelmora/", { viewport: PHONE, reducedMotion: "reduce" });
  page.on("dialog", (question) => question.accept());
  await page.getByLabel("Resume file", { exact: true }).setInputFiles(RESUME);
  await press(page, "Get the full result");

  await staysAt(page, "What are you applying for?");
  await press(page, "Continue");

  await staysAt(page, "Add what you already have");
  // An export that is not confirmed would be left out of the check without a word.
  const linkedIn = { name: "Profile.csv", mimeType: "text/csv", buffer: Buffer.from(PROFILE_CSV) };
  await page.locator('.fold input[type="file"]').setInputFiles(linkedIn);
  await page.getByText("Confirm or discard your LinkedIn import to continue").waitFor();
  await press(page, "Discard");
  // The upload has had the resume checked, and nothing new came.
  await press(page, "Continue with your last check");

  await page.getByRole("dialog").waitFor();
  await page.keyboard.press("Escape");
  await page.locator(".wz-h:focus").waitFor();
  await staysAt(page, "Here's what we found");
  await press(page, "Continue");

  // The one false fact is rejected before the button below confirms the rest in one go. The
  // rejection has to outlast both that and the reload in between.
  await page.getByRole("article").filter({ hasText: REJECTED }).getByRole("button", { name: "Not true" }).click();
  await page.getByRole("button", { name: "Undo" }).waitFor();
  await staysAt(page, "Is this true?");
  await page.getByRole("button", { name: /from your resume true$/ }).click();
  await page.getByRole("button", { name: "Hide the list" }).waitFor();
  await press(page, "Continue");

  await staysAt(page, "Choose your documents");
  // The hold is set before signing up, because the documents are made as soon as the account is
  // there.
  const release = await holdInterviewCards(page);
  await press(page, "Sign in to create my package");
  await signUp(page, "samuel@example.org");

  // The run goes on beside another route, and a reload keeps what it had finished.
  await page.getByText("2 of 3 ready").waitFor();
  await page.evaluate(() => window.ZMAppNavigate?.("jobs"));
  await page.locator(".wz-wrap").waitFor({ state: "detached" });
  await page.evaluate(() => window.ZMAppNavigate?.("career"));
  await page.getByText("2 of 3 ready").waitFor();
  await page.reload();
  // The reload has cut off the request that was on hold, so two documents are kept and the third
  // is reported as open.
  await heading(page, "Your application package. 1 document needs attention.");
  release();
  await press(page, "Try again");
  await heading(page, "Your application package");
  // Counting starts at zero, so this waits for the second row that mentions the ATS check.
  await page.locator(".wz-res", { hasText: "ATS check" }).nth(1).waitFor();
  await staysAt(page, "Your application package");
  expect(await page.locator(".wz-res-name", { hasText: "(English)" }).allInnerTexts()).toEqual([
    "Recruiter resume (English)",
    "ATS resume (English)",
    "Interview cards (English)",
  ]);

  const files = unzipSync(await saved(page, () => press(page, "Download my package (ZIP)")));
  for (const name of ["resume/ats-resume.pdf", "resume/recruiter-resume.pdf"]) {
    // Text from a PDF breaks where its lines end. With the white space drawn together, "140 trade
    // accounts" is found even if it runs over two lines.
    const text = (await textOf(files[name] ?? new Uint8Array())).replace(/\s+/g, " ");
    for (const fact of CONFIRMED) expect(text).toContain(fact);
    expect(text).not.toContain(REJECTED);
  }
});
