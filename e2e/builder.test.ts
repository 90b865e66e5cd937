/*
 * Drives the résumé builder in a real browser from the first question to a downloaded PDF. One
 * test follows a newcomer who signs up on the way, the other somebody whose account already holds
 * a résumé. Controls are found by their visible labels, so the steps depend on the exact wording
 * of the page. Both journeys end in the text of the downloaded PDF, which shows whether the right
 * material survived the sign-in, an edit or a reload.
 */
import { readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { type Page, request } from "playwright-core";
import { expect, inject, test } from "vitest";
import { ask } from "../client/builder/testing/in-browser";
import { existingAccount, mailedLink, PASSWORD } from "./testing/accounts";
import { faultsIn } from "./testing/audit";
import { openBrowser, PHONE } from "./testing/browser";
import { saved, textOf } from "./testing/downloads";
import { untranslatedTexts } from "./testing/untranslated";

const { visit } = openBrowser();

const pathOf = (name: string) => fileURLToPath(new URL(`resumes/${name}`, import.meta.url));
const TEXT = readFileSync(pathOf("plain.txt"), "utf8");

/**
 * Where several buttons carry the same name, the one latest in the document is pressed.
 */
const press = (page: Page, name: string) => page.getByRole("button", { name, exact: true }).last().click();
const readyDialog = (page: Page) => page.getByRole("dialog", { name: "Your resume is ready" });

async function enterAccount(page: Page, email: string): Promise<void> {
  await page.getByLabel("Email", { exact: true }).fill(email);
  await page.getByLabel("Password", { exact: true }).fill(PASSWORD);
  await page.keyboard.press("Enter");
}

/**
 * The click is passed on as a function instead of being made here, so that the helper can decide
 * when it happens.
 */
const downloadedText = async (page: Page) => textOf(await saved(page, () => press(page, "Download PDF")));

test("a new person brings a file, picks a design, signs up on the way, edits, and downloads the edited résumé", async () => {
  const page = await visit("/zelmora/?route=oneclick&template=monarch", { reducedMotion: "reduce" });
  // Without a listener Playwright dismisses dialogs, and a question put to the person would be
  // answered with no.
  page.on("dialog", (consent) => consent.accept());
  const builds: string[] = [];
  // Listening on the context also counts requests from the mail tab. A request without a body
  // gives undefined here and is not counted.
  page.context().on("request", (sent) => sent.postData()?.includes("ce_oneclick_generate") && builds.push(sent.url()));
  await press(page, "Show me");
  await page.locator("#zmb-file").setInputFiles(pathOf("word-processor.pdf"));
  await press(page, "Fine");
  await page.getByText("Your resume preview").waitFor();
  // The design named in the address has to arrive as the pressed card, before another one is
  // chosen.
  await page.locator(".zmb-design[aria-pressed=true]", { hasText: "Monarch" }).waitFor();
  // Before the cards are scrolled to: the audit takes a second for each page that is drawn, and they are only pictures.
  expect(await faultsIn(page, ".zmb")).toEqual([]);
  await press(page, "Design page 2");
  // Counting starts at zero, so this is the third card. Its name is read from the page and looked
  // for again after sign-up, whatever design it happens to be.
  const card = page.locator(".zmb-design").nth(2);
  const design = await card.locator("b").innerText();
  await card.click();

  await press(page, "Build my resume");
  await page.getByLabel("Your name").fill("Ann Walker");
  await enterAccount(page, "builder@example.org");
  await page.getByRole("heading", { name: "Confirm your address" }).waitFor();
  // A tab of the same context shares cookies and storage with the first page, which is left
  // waiting and must go on by itself.
  const mailTab = await page.context().newPage();
  await mailTab.goto(await mailedLink("builder@example.org"));
  await readyDialog(page).getByText(design, { exact: true }).waitFor();
  await mailTab.close();
  expect(await untranslatedTexts(page, ".zmd")).toEqual([]);

  await press(page, "Edit and change design");
  await press(page, "Got it");
  await page.locator(".de-overlay").getByLabel("Headline").fill("Beekeeper");
  await press(page, "Save changes");
  await page.locator(".de-status").getByText("Saved", { exact: true }).waitFor();
  await page.keyboard.press("Escape");
  await page.locator("button:focus", { hasText: "Edit every word" }).waitFor();
  await page.reload();
  await readyDialog(page).waitFor();
  // After the reload nothing is left in the page's memory, so the word must come from what was
  // saved. Case is ignored because a design may print headlines in capitals.
  expect(await downloadedText(page)).toMatch(/Beekeeper/i);
  await press(page, "Keep as a separate resume");
  await page.getByText("Kept as a separate resume").waitFor();
  await page.keyboard.press("Escape");
  expect(await faultsIn(page, ".zmb")).toEqual([]);

  // What was chosen wrongly can be set right at once.
  await press(page, "Start again");
  await page.getByRole("button", { name: "Build my resume" }).waitFor();
  expect(await page.getByRole("timer").count()).toBe(0);
  // One build has to serve the whole journey: neither signing up, reloading, downloading nor
  // starting again may ask for a second.
  expect(builds).toHaveLength(1);
});

test("a build that waits for the sign-in survives the choice between two résumés, even the one that clears the device", async () => {
  const email = "builder-choice@example.org";
  await existingAccount(email);
  // This context has its own cookies, apart from the browser's. The session call sends no
  // credentials of its own and relies on what the login left here.
  const elsewhere = await request.newContext({ baseURL: inject("origin") });
  await elsewhere.post("/zm-auth/auth/login", { data: { email, password: PASSWORD } });
  const { accessToken } = await (await elsewhere.get("/zm-auth/auth/session")).json();
  await elsewhere.post("/functions/v1/merkavo-cv", {
    headers: { "x-zm-auth": accessToken },
    data: { action: "ce_resume_prepare", cvText: "Bo Other\nbo@example.org\nBaker at Crumb since 2001" },
  });
  await elsewhere.dispose();

  const page = await visit("/zelmora/?route=generator", { viewport: PHONE, reducedMotion: "reduce" });
  page.on("dialog", (consent) => consent.accept());
  await press(page, "Show me");
  await ask(page, "ce_resume_prepare", { cvText: TEXT });
  await press(page, "Paste the text instead");
  await page.getByLabel("Resume text").fill(TEXT);
  await page.getByRole("button", { name: "For the software" }).click();
  await press(page, "Write the resume");
  await page.getByLabel("Your name").waitFor();
  await press(page, "Sign in");
  await enterAccount(page, email);
  await press(page, "Keep my saved resume");
  await readyDialog(page).getByText("ATS resume · one plain column").waitFor();
  expect(await faultsIn(page, ".zmd")).toEqual([]);
  // The résumé kept in the account is Bo Other's. A different name in the PDF shows that the build
  // went on with the text pasted before the sign-in.
  expect(await downloadedText(page)).toContain("Amara Okonkwo");
});
