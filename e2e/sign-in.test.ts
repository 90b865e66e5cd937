import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { mailedLink, makeAccount, PASSWORD, signedIn, signIn, signOut } from "./accounts";
import { openBrowser } from "./browser";

const { visit } = openBrowser();

const ownedKeys = (page: Page) =>
  page.evaluate(() => Object.keys(localStorage).filter((key) => /^(zm_ats|zm_quick|cv_edited)/.test(key)));

async function checkResume(page: Page, name = "software-us.txt"): Promise<void> {
  page.on("dialog", (dialog) => dialog.accept());
  await page.locator('input[type="file"]').setInputFiles(`core/ats/fixtures/resumes/${name}`);
  await page.locator(".nav-resume.on").waitFor();
}

test("what a person did before they made an account is theirs on every device, and on no device after signing out", async () => {
  const page = await visit();
  await checkResume(page);
  await makeAccount(page, "ann@example.org");
  await page.locator(".nav-resume.on").waitFor();

  await signOut(page);
  expect(await ownedKeys(page)).toEqual([]);
  await page.locator(".nav-resume:not(.on)").waitFor();

  const elsewhere = await visit();
  await signIn(elsewhere, "ann@example.org");
  await elsewhere.locator(".nav-resume.on").waitFor();
});

test("two resumes meet at a sign-in, and only the one the person keeps stays", async () => {
  const first = await visit();
  await checkResume(first);
  await makeAccount(first, "dora@example.org");
  await first.locator(".nav-resume.on").waitFor();

  const second = await visit();
  await checkResume(second, "care-german.txt");
  await signIn(second, "dora@example.org");
  const choice = second.getByRole("dialog", { name: "You already have a saved resume" });
  await choice.getByText(/^software-us.txt, ATS score/).waitFor();
  await choice.getByText(/^care-german.txt, ATS score/).waitFor();
  await choice.getByRole("button", { name: "Keep my saved resume" }).click();
  await choice.waitFor({ state: "detached" });
  const kept = () => second.evaluate(() => JSON.parse(localStorage.getItem("zm_ats_state_v4") ?? "{}").fileName);
  await expect.poll(kept).toBe("software-us.txt");
});

test("a mailed link signs in once; a new password signs out every other browser", async () => {
  const page = await visit();
  await makeAccount(page, "bea@example.org");
  const other = await visit("/zelmora/?auth=signin");
  await other.getByLabel("Email").fill("bea@example.org");
  await other.getByRole("button", { name: "Send secure sign-in link" }).click();
  await other.getByText("It works for 15 minutes and only once.").waitFor();
  const link = await mailedLink("bea@example.org");
  await other.goto(link);
  await signedIn(other);

  const third = await visit(link);
  await third.getByText("This link was already used or has expired. Ask for a new one.").waitFor();
  await third.getByRole("button", { name: "Forgot it?" }).click();
  await third.getByLabel("Email").fill("bea@example.org");
  await third.getByRole("button", { name: "Send the link" }).click();
  await third.getByText("It works for one hour.").waitFor();
  await third.goto(await mailedLink("bea@example.org"));
  await third.getByLabel("New password").fill(`${PASSWORD}, a new one`);
  await third.getByRole("button", { name: "Save and sign in" }).click();
  await signedIn(third);

  await page.reload();
  await page.locator(".nav").getByRole("button", { name: "Sign in" }).waitFor();
});

test("a second tab follows who signs in and out", async () => {
  const page = await visit();
  const tab = await page.context().newPage();
  await tab.goto("/zelmora/?route=jobs");
  await makeAccount(page, "cleo@example.org");
  await signedIn(tab);
  await signOut(tab);
  await page.locator(".nav").getByRole("button", { name: "Sign in" }).waitFor();
});

test("a German visitor reads everything in German, refusals included", async () => {
  const page = await visit("/zelmora/?auth=signin", { locale: "de-DE" });
  await page.getByRole("heading", { name: "Willkommen zurück" }).waitFor();
  await page.getByLabel("E-Mail").fill("nobody@example.org");
  await page.getByLabel("Passwort", { exact: true }).fill("falsch");
  await page.getByRole("button", { name: "Anmelden", exact: true }).click();
  const refusal = () => page.getByRole("alert").textContent();
  await expect.poll(refusal).toMatch(/Passwort/);
});
