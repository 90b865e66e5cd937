/*
 * Takes a job posting buried in a private message through its whole life: pasted, recognised,
 * tailored to, carried into a new account, corrected and deleted. The first half runs without an
 * account, so what is typed must survive a reload, and the posting must still be there after
 * signing up. The order of the steps is the test, since each one needs what the previous one left
 * behind.
 */
import { expect, test } from "vitest";
import { makeAccount } from "./testing/accounts";
import { audit } from "./testing/audit";
import { openBrowser, PHONE } from "./testing/browser";
import { untranslatedTexts } from "./testing/untranslated";

const { visit } = openBrowser();

/**
 * The posting is one paragraph among greetings, a request to the reader and a phone number, so
 * title and employer have to be found inside running text.
 */
const MESSAGE = `Hi Sam,

Tidewater Systems in Leeds are looking for a Senior Backend Engineer. You'd build their booking platform with Node.js, PostgreSQL and Kubernetes.
Write them a short letter and tell them when you could start.

Cheers
Robin Vale
07700 900321`;

test("a posting from a friend's message becomes a job with score, tailored resume and letter, and goes into the account", async () => {
  const page = await visit();
  page.on("dialog", (dialog) => dialog.accept());
  const button = (name: string | RegExp) => page.getByRole("button", { name, exact: true });
  await page.locator('input[type="file"]').setInputFiles("core/ats/testing/resumes/software-us.txt");
  await page.locator(".nav-resume.on").waitFor();
  await page.setViewportSize(PHONE);
  await page.goto("/zelmora/?route=dashboard");
  await button("Found a job elsewhere? Paste its posting").click();

  // What was pasted outlives the page.
  await page.getByLabel("The whole posting").fill(MESSAGE);
  // The field appears once the message has been read; the place is then typed over whatever was
  // found.
  await page.getByLabel("Job title").waitFor();
  await page.getByLabel("Place").fill("Leeds, UK");
  await page.reload();
  await button("Own JD").click();
  const values = ["Job title", "Employer", "Place"].map((label) =>
    page.getByLabel(label, { exact: true }).inputValue(),
  );
  // Title and employer were never typed, so they come from the message; the place is the typed
  // one.
  expect(await Promise.all(values)).toEqual(["Senior Backend Engineer", "Tidewater Systems", "Leeds, UK"]);
  expect(await untranslatedTexts(page)).toEqual([]);
  expect(await audit(page)).toEqual([]);

  await button("Tailor my resume for this job").click();
  await page.getByRole("textbox", { name: /^I could start from/ }).fill("1 March");
  await button("Save answers & rewrite").click();
  // The questions disappear when the answers have been taken in. Reading the letter before that
  // could catch a text without the start date.
  await page.getByText("Questions about this job").waitFor({ state: "detached" });
  await page.getByRole("tab", { name: "Cover letter" }).click();
  const letter = await page.getByRole("textbox", { name: "Cover letter" }).inputValue();
  for (const told of ["Tidewater Systems", "1 March"]) expect(letter).toContain(told);
  const drawer = page.getByRole("dialog", { name: "Senior Backend Engineer" });
  await drawer.getByText(/match score$/).waitFor();
  await drawer.getByText("Robin Vale").first().waitFor();

  await page.goto("/zelmora/?route=jobs");
  await makeAccount(page, "own-posting@example.org");
  await page.goto("/zelmora/?route=jobs");
  // The posting was made before the account existed and must be found in the list afterwards.
  await button("View Senior Backend Engineer at Tidewater Systems").click();
  await button("Correct or delete this posting").click();
  await page.getByLabel("Employer").fill("Tidewater Bookings");
  await button("Save the changes").click();
  await page.getByRole("dialog").getByText("Tidewater Bookings").waitFor();
  await button("Correct or delete this posting").click();
  await button("Delete this posting").click();
  // Because names are matched exactly, this is the button of the confirmation and not "Delete this
  // posting".
  await button("Delete").click();
  await page.getByRole("heading", { name: "Add a posting of your own" }).waitFor();
});
