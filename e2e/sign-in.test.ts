/*
 * Walks a real browser through accounts: making one, signing in by password, mailed link or
 * provider, and signing out. The tests treat a `visit` as a browser of its own, while a page
 * opened from an existing page's context shares its storage and session; which of the two is used
 * decides what a test proves. Accounts live on the backend and outlast a single page, so each test
 * that makes one uses its own address. Where a check reads a value once without retrying, a wait
 * for the matching state comes first.
 */
import { readFileSync } from "node:fs";
import type { Locator, Page, Route } from "playwright-core";
import { expect, test } from "vitest";
import {
  changeSession,
  existingAccount,
  mailedLink,
  makeAccount,
  PASSWORD,
  signedIn,
  signIn,
  signOut,
} from "./testing/accounts";
import { openBrowser } from "./testing/browser";

const { visit } = openBrowser();

const ownedKeys = (page: Page) =>
  page.evaluate(() => Object.keys(localStorage).filter((key) => /^(zm_ats|zm_quick|cv_edited)/.test(key)));

/**
 * The dialog listener has to stand before the file is set, because a question may come up at once
 * and would otherwise be dismissed. Call this once per page: each call adds a listener, and a
 * dialog can be accepted only once.
 */
async function checkResume(page: Page, file: Parameters<Locator["setInputFiles"]>[0]): Promise<void> {
  page.on("dialog", (dialog) => dialog.accept());
  await page.locator('input[type="file"]').setInputFiles(file);
  await page.locator(".nav-resume.on").waitFor();
}

test("what a person did before they made an account is theirs on every device, and on no device after signing out", async () => {
  const page = await visit();
  await checkResume(page, "core/ats/testing/resumes/software-us.txt");
  await makeAccount(page, "ann@example.org");
  await page.locator(".nav-resume.on").waitFor();

  // This tab shares storage with `page`, which is not reloaded below: the sign-out has to reach an
  // open page by itself.
  const tab = await page.context().newPage();
  await tab.goto("/zelmora/?route=upload");
  await signOut(tab);
  await page.locator(".nav").getByRole("button", { name: "Sign in" }).waitFor();
  expect(await ownedKeys(page)).toEqual([]);
  await page.locator(".nav-resume:not(.on)").waitFor();

  const elsewhere = await visit();
  await signIn(elsewhere, "ann@example.org");
  await elsewhere.locator(".nav-resume.on").waitFor();
});

/** The file names on the account's shelf. */
async function shelf(page: Page): Promise<string[]> {
  // `page.request` sends the cookies of the page's context, so this is the session of whoever is
  // signed in there.
  const { accessToken } = await (await page.request.get("/zm-auth/auth/session")).json();
  const asked = { data: { action: "ce_resumes" }, headers: { "x-zm-auth": accessToken } };
  const { resumes } = await (await page.request.post("/functions/v1/merkavo-cv", asked)).json();
  // Labels come without an ending; `.pdf` is put on to compare with the uploaded names, and
  // sorting makes the order of the reply irrelevant.
  return resumes.map(({ label }: { label: string }) => `${label}.pdf`).sort();
}

test("two resumes meet at a sign-in: each answer does what it says, though the page is reloaded on its way", {
  timeout: 180_000,
}, async () => {
  const email = "dora@example.org";
  await existingAccount(email);
  const pdf = readFileSync("e2e/resumes/word-processor.pdf");

  async function signInWith(name: string, route: string): Promise<Page> {
    const page = await visit(`/zelmora/?route=${route}`);
    await checkResume(page, { name, mimeType: "application/pdf", buffer: pdf });
    await changeSession(page, email);
    await page.reload();
    return page;
  }

  // The start page keeps a check with the backend, the check screen only on the device. It is one résumé every time,
  // so that one could be mistaken for a newer version of the other.
  const first = await signInWith("first.pdf", "upload");
  await expect.poll(() => shelf(first)).toEqual(["first.pdf"]);

  // A row gives the file, the route, the buttons in order, the file in work afterwards and the
  // shelf afterwards. The rows share one account and build on each other: the second file is
  // dropped, the third joins the first, and the fourth takes the place of the third, the one in
  // work by then, so the shelf ends as first and fourth.
  for (const [name, route, buttons, inWork, kept] of [
    ["second.pdf", "home", ["Keep my saved resume"], "first.pdf", ["first.pdf"]],
    ["third.pdf", "upload", ["Keep both"], "third.pdf", ["first.pdf", "third.pdf"]],
    [
      "fourth.pdf",
      "home",
      ["Replace it with the new one", "Go back", "Replace it with the new one", "Delete it and use the new resume"],
      "fourth.pdf",
      ["first.pdf", "fourth.pdf"],
    ],
  ] as const) {
    const page = await signInWith(name, route);
    await page.getByRole("dialog").getByText(`${name}, ATS score`).waitFor();
    // The service carries the answer out, and the page never hears of it.
    const loseReply = (request: Route) => request.fetch().then(() => request.abort());
    await page.route("**/auth/resume-choice", loseReply);
    for (const button of buttons) await page.getByRole("button", { name: button }).click();
    await page.getByRole("dialog").getByText("Zelmora could not be reached.").waitFor();
    await page.unroute("**/auth/resume-choice");
    // The page that finds the choice settled loads itself once more; the one after it shows the outcome.
    await page.addInitScript(() => Reflect.set(window, "isSettled", !localStorage.zm_resume_choice));
    // `commit` returns once the new document starts. Waiting for the full load could collide with
    // the reload the page does by itself.
    await page.reload({ waitUntil: "commit" });
    // `isSettled` was taken before the page's own scripts ran, so a document that removes the
    // choice itself does not count yet. A missing state reads as `{}`, whose `fileName` matches
    // nothing, and the wait goes on.
    await page.waitForFunction(
      (fileName) =>
        Reflect.get(window, "isSettled") && JSON.parse(localStorage.zm_ats_state_v4 ?? "{}").fileName === fileName,
      inWork,
    );
    expect(await shelf(page)).toEqual(kept);
  }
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

  // An open page need not know that its session has ended; the reload makes it ask again.
  await page.reload();
  await page.locator(".nav").getByRole("button", { name: "Sign in" }).waitFor();
});

test("who cancels at a provider is told so, and who agrees is signed in", async () => {
  const start = "/zm-auth/auth/oauth/start?provider=google&next=/zelmora/";
  const page = await visit(start);
  await page.getByRole("button", { name: "Cancel" }).click();
  await page.getByText("Sign-in was cancelled.").waitFor();
  await page.goto(start);
  await page.getByRole("button", { name: "Continue to Zelmora" }).click();
  await signedIn(page);
});

test("a German visitor reads everything in German, refusals included", async () => {
  const page = await visit("/zelmora/?auth=signin", { locale: "de-DE" });
  await page.getByRole("heading", { name: "Willkommen zurück" }).waitFor();
  await page.getByLabel("E-Mail").fill("nobody@example.org");
  await page.getByLabel("Passwort", { exact: true }).fill("falsch");
  await page.getByRole("button", { name: "Anmelden", exact: true }).click();
  const refusal = () => page.getByRole("alert").textContent();
  // "Passwort" with a t is German: an English "Password" would not match.
  await expect.poll(refusal).toMatch(/Passwort/);
});
