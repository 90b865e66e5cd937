/*
 * Walks through the account page in a real browser: preferences that outlast a reload, access by
 * keyboard and in three languages, and the changing and deleting of what an account holds. The
 * tests make accounts under different addresses, so none relies on what another has left behind.
 * Within a test the steps build on each other, above all in the last one, where the password set
 * halfway is the one tried after the account is gone.
 */
import { readFileSync } from "node:fs";
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { existingAccount, makeAccount, PASSWORD, signedIn, signIn } from "./testing/accounts";
import { press, shown } from "./testing/all-tools";
import { faultsIn } from "./testing/audit";
import { DESKTOP, openBrowser, PHONE } from "./testing/browser";

const { visit } = openBrowser();
const RESUME = { name: "cv.pdf", mimeType: "application/pdf", buffer: readFileSync("e2e/resumes/word-processor.pdf") };

/**
 * Loads the page anew each time, so whatever a test sees afterwards has come through a fresh start
 * of the app. It returns once the account section is in the document.
 */
const openAccount = async (page: Page) => {
  await page.goto("/zelmora/?route=account");
  await page.locator("[data-zm-account]").waitFor();
};

test("whoever confirms their address arrives at their account; what they prefer there acts, now and after a reload", async () => {
  const page = await visit();
  await makeAccount(page, "new@example.net");
  await shown(page, /^Your account is ready\./);

  // Each change is awaited by its effect before the next depends on it: "Saved" for the switch,
  // the German heading for the interface language.
  await page.getByRole("switch", { name: "Keep movement to a minimum" }).check();
  await shown(page, "Saved");
  await page.getByLabel("Documents written in").selectOption("th");
  await page.getByLabel("Interface language").selectOption("de");
  await page.getByRole("heading", { name: "Ihr Konto" }).waitFor();
  // Reads the computed style of the first button anew at each call, so that it can be polled and
  // used again after the page has changed.
  const duration = () =>
    page
      .locator(".btn")
      .first()
      .evaluate((button) => getComputedStyle(button).transitionDuration);
  // The switch has to reach the styles and not just its own state. The browser writes a thousandth
  // of a millisecond as 1e-06s, and the pattern looks at the start only, because a button with
  // several transitions yields a list.
  await expect.poll(duration).toMatch(/^1e-06s/);

  // Documents stay in Thai although the interface is now German: the two languages are kept apart,
  // and this screen takes the one for documents.
  await page.goto("/zelmora/?route=generator");
  await expect.poll(() => page.locator("select").first().inputValue()).toBe("th");
  await openAccount(page);
  // The page has been loaded twice since the choice, so the language and the switch come from what
  // was stored. From here on labels are looked up in German.
  expect(await page.locator("html").getAttribute("lang")).toBe("de");
  expect(await page.getByRole("switch", { name: "Möglichst wenig Bewegung" }).isChecked()).toBe(true);
  await expect.poll(duration).toMatch(/^1e-06s/);
});

test("the page is there for everybody: by keyboard, on a phone, in German and Thai", async () => {
  await existingAccount("all@example.net");
  const page = await visit();
  await signIn(page, "all@example.net");
  await openAccount(page);
  await page.getByRole("heading", { name: "Sign-in methods" }).waitFor();
  // Focus and Enter stand in for the mouse, and the link must then be marked as the current place
  // before Tab moves on from there.
  await page.getByRole("link", { name: "Data controls" }).focus();
  await page.keyboard.press("Enter");
  await page.locator("a[aria-current=location]", { hasText: "Data controls" }).waitFor();
  await page.keyboard.press("Tab");
  await expect.poll(() => page.getByRole("heading", { name: "Close this account" }).isVisible()).toBe(true);

  for (const [width, language] of [
    [DESKTOP.width, "en"],
    [768, "de"],
    [PHONE.width, "th"],
  ] as const) {
    // The height is that of the phone in all three rounds; only the width changes.
    await page.setViewportSize({ ...PHONE, width });
    // Switches the language without a reload. The poll after it holds back the audit until the
    // page has taken the language on.
    await page.evaluate((code) => window.ZMI18N?.set(code), language);
    await expect.poll(() => page.locator("html").getAttribute("lang")).toBe(language);
    // The language is passed as the message, so a failure says which of the three rounds it
    // belongs to.
    expect(await faultsIn(page, "main"), language).toEqual([]);
  }
});

test("a password, a login and a file are changed, and what was made is deleted, first the work and then the account", async () => {
  const email = "all-of-it@example.net";
  await existingAccount(email);
  // Both pages sign in to the same account: one makes the changes, the other shows later that its
  // login has ended.
  const [page, elsewhere] = [await visit(), await visit()];
  // Playwright dismisses a browser dialog when nobody listens, which would answer every question
  // with no.
  page.on("dialog", (question) => question.accept());
  for (const one of [page, elsewhere]) await signIn(one, email);

  // The app pages open no provider's page, so this begins where their button would lead.
  await page.goto("/zm-auth/auth/oauth/start?provider=google&link=1&next=/zelmora/");
  await page.getByLabel("Email address").fill(email);
  await page.getByRole("button", { name: "Continue to Zelmora" }).click();
  await shown(page, "Google is connected. You can sign in with it from now on.");
  // The way back from the provider must leave no query in the address.
  expect(new URL(page.url()).search).toBe("");
  await press(page, "Disconnect");
  // The button goes away only when the login is disconnected, so the password is not changed while
  // that is still under way.
  await page.getByRole("button", { name: "Disconnect" }).waitFor({ state: "detached" });

  await page.getByLabel("Current password").fill(PASSWORD);
  await page.getByLabel("New password").fill("another sentence of mine");
  await page.keyboard.press("Enter");
  await shown(page, "Password changed. Other browsers were signed out.");
  // The second page learns of the change on its next load, where the button to sign in shows that
  // its session is over.
  await elsewhere.goto("/zelmora/");
  await elsewhere.locator(".nav").getByRole("button", { name: "Sign in" }).waitFor();

  await page.goto("/zelmora/?route=upload");
  // The file is kept behind the check, and would not arrive from a page that was left.
  const kept = page.waitForResponse((reply) => reply.request().method() === "POST" && reply.url().endsWith("/uploads"));
  // The wait for the reply began before the file is chosen, because Playwright reports only
  // replies that arrive after the wait has started.
  await page.locator("input[type=file]").first().setInputFiles(RESUME);
  await page.locator(".nav-resume.on").waitFor();
  await kept;
  await openAccount(page);
  const file = page.getByRole("link", { name: "cv.pdf" });
  // Requests of the page carry its cookies, so the file is fetched as the person who is signed in.
  expect((await page.request.get((await file.getAttribute("href")) ?? "")).headers()["content-type"]).toMatch(/pdf/);
  await press(page, "Delete cv.pdf");
  await shown(page, "Nothing uploaded yet.");

  await press(page, "Delete everything and start fresh");
  // Small letters are accepted, although the label shows the word in capitals.
  await page.getByLabel("Type RESET to confirm").fill("reset");
  await press(page, "Delete everything");
  await shown(page, "Everything is gone");
  await press(page, "Close");
  await page.locator(".nav-resume:not(.on)").waitFor();
  // After the reload the resume must still be gone while the login holds: this step deletes the
  // work and leaves the account.
  await page.reload();
  await signedIn(page);
  await page.locator(".nav-resume:not(.on)").waitFor();

  await openAccount(page);
  await press(page, "Delete my account");
  const dialog = page.getByRole("dialog");
  // The address is typed with a blank in front and in capitals, and must still count as the right
  // one.
  await dialog.getByRole("textbox").fill(` ${email.toUpperCase()}`);
  await dialog.getByRole("button", { name: "Delete my account" }).click();
  await shown(page, "Your account is gone");
  await page.locator(".nav").getByRole("button", { name: "Sign in" }).waitFor();
  // Uses the password that was set above. With the first one a 401 would prove nothing, since that
  // stopped working before the account was deleted.
  const login = { data: { email, password: "another sentence of mine" } };
  expect((await page.request.post("/zm-auth/auth/login", login)).status()).toBe(401);
});
