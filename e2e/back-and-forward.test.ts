/*
 * Checks that the browser's Back and Forward agree with what the app shows: screens, dialogs above
 * them, the result on the start page and the question about typing that is not saved. The steps go
 * through the history of the page itself, and the tests then wait until the expected screen or
 * number of dialogs is reached. Each test opens a page of its own, so its history begins empty of
 * the others' steps.
 */
import { fileURLToPath } from "node:url";
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { giveResume, openEditor } from "../client/builder/testing/in-browser";
import { smallResume } from "../client/builder/testing/resume";
import { openBrowser, PHONE } from "./testing/browser";

const { visit } = openBrowser();

const RESUME = fileURLToPath(new URL("resumes/word-processor.pdf", import.meta.url));
/**
 * With the start page in front these make ten screens. Some come twice, so a history that kept
 * each screen only once would lead back to the wrong place.
 */
const SCREENS = ["jobs", "upload", "dashboard", "career", "oneclick", "generator", "jobs", "upload", "home"];

/**
 * The browser moves through its history after the call has returned, so a caller has to wait for
 * the effect. The direction is handed over as an argument, because the function runs in the page
 * and cannot see the variables of the test.
 */
const press = (page: Page, way: "back" | "forward") => page.evaluate((way) => history[way](), way);
const dialogs = (page: Page) => page.getByRole("dialog");
const screenIs = (page: Page, route: string) => page.locator(`main[data-route="${route}"]`).waitFor();

test("Back and Forward lead through ten screens, also after a reload", async () => {
  const page = await visit("/zelmora/?route=home");
  // The function that changes screens is put in place by a script, and calling it too early would
  // do nothing because of the optional call.
  await page.waitForFunction(() => "ZMAppNavigate" in window);
  for (const route of SCREENS) {
    await page.evaluate((route) => window.ZMAppNavigate?.(route), route);
    await screenIs(page, route);
  }
  // Reversed, the list begins with the last "home", which is on screen already and is cut off.
  // Back must then show upload, jobs, generator and so on, down to the first "home".
  for (const route of ["home", ...SCREENS].reverse().slice(1)) {
    // The builder explains itself above the screen.
    while (await dialogs(page).count()) {
      // An open dialog takes one step of its own, which must close it before the next Back can
      // change the screen.
      await press(page, "back");
      await expect.poll(() => dialogs(page).count()).toBe(0);
    }
    await press(page, "back");
    await screenIs(page, route);
  }
  // Forward still leads on from the first screen, and the steps that lie ahead must outlast the
  // reload as well.
  await press(page, "forward");
  await screenIs(page, "jobs");
  await page.reload();
  await screenIs(page, "jobs");
  await press(page, "forward");
  await screenIs(page, "upload");
});

test("on a phone Back closes dialog and drawer one by one, and the way to the check leaves neither above it", async () => {
  const page = await visit("/zelmora/?route=jobs", { viewport: PHONE });
  const openDialog = () => page.getByRole("button", { name: "Choose what changes first" }).click();
  await page.locator(".job-card").first().getByRole("button").first().click();
  await openDialog();
  // Starts with two dialogs, the job and its tailoring. The number is awaited before each Back
  // too, since a step taken while the second is still opening would close the wrong one. The
  // counts run 2, 1, 0.
  for (const left of [1, 0]) {
    await expect.poll(() => dialogs(page).count()).toBe(left + 1);
    await press(page, "back");
    await expect.poll(() => dialogs(page).count()).toBe(left);
  }
  await screenIs(page, "jobs");

  await page.locator(".job-card").first().getByRole("button").first().click();
  await openDialog();
  await page.getByRole("button", { name: "Open the ATS check" }).click();
  await screenIs(page, "upload");
  // The check must stand free of both dialogs, yet one Back returns to the jobs with the two open
  // as they were left.
  await expect.poll(() => dialogs(page).count()).toBe(0);
  await press(page, "back");
  await screenIs(page, "jobs");
  await expect.poll(() => dialogs(page).count()).toBe(2);
});

test("Forward opens a job and its tailoring again, unless their own buttons have closed them", async () => {
  const page = await visit("/zelmora/?route=home");
  await page.waitForFunction(() => "ZMAppNavigate" in window);
  await page.evaluate(() => window.ZMAppNavigate?.("jobs"));
  // The second card, so that reopening the first job by default would be noticed when the headings
  // are compared.
  const card = page.locator(".job-card").nth(1);
  await card.getByRole("button").first().click();
  const drawer = dialogs(page).first();
  const job = await drawer.getByRole("heading", { level: 2 }).textContent();
  await page.getByRole("button", { name: "Choose what changes first" }).click();
  await expect.poll(() => dialogs(page).count()).toBe(2);
  // The second number is how many dialogs are open after the step: from two down to none, then up
  // to two again in the order in which they were opened.
  for (const [way, left] of [
    ["back", 1],
    ["back", 0],
    ["forward", 1],
    ["forward", 2],
  ] as const) {
    await press(page, way);
    await expect.poll(() => dialogs(page).count()).toBe(left);
  }
  expect(await drawer.getByRole("heading", { level: 2 }).textContent()).toBe(job);

  // Closed by their own buttons, the dialogs leave no steps behind: a single Back leads from the
  // jobs straight to the start page.
  await page.getByRole("button", { name: "Close", exact: true }).click();
  await page.getByRole("button", { name: "Close job details" }).click();
  await expect.poll(() => dialogs(page).count()).toBe(0);
  await press(page, "back");
  await screenIs(page, "home");
});

test("Back from the result of a check stays on the start page, whose result Forward shows again", async () => {
  const page = await visit("/zelmora/", { viewport: PHONE, reducedMotion: "reduce" });
  const score = page.locator(".jl-board .jl-head");
  await page.getByLabel("Resume file", { exact: true }).setInputFiles(RESUME);
  // Compares only the upper edge of the score with the height of the window, so it counts as in
  // view as soon as its top is above the lower border.
  const isInView = () => score.evaluate((head) => head.getBoundingClientRect().top < innerHeight);
  await expect.poll(isInView).toBe(true);
  // The page stays the same and only its position changes: Back moves the result out of view,
  // Forward brings it in again.
  for (const [way, inView] of [
    ["back", false],
    ["forward", true],
  ] as const) {
    await press(page, way);
    await expect.poll(isInView).toBe(inView);
  }
});

test("Back out of the editor asks about typing that is not saved, and a second Back takes the question away", async () => {
  const page = await visit();
  // Agrees to the browser's own questions. The question about unsaved typing is an element of the
  // page and is not answered by this.
  page.on("dialog", (consent) => consent.accept());
  await giveResume(page, "Ann Walker\nExperience\nDriver, North Vans, 2019 – 2024\n- Drove 40 routes", smallResume());
  await openEditor(page);
  const headline = page.locator(".de-overlay").getByLabel("Headline");
  await headline.fill("Fleet lead");
  // The first Back must bring up the question once, and the second must take it away without
  // leaving the editor.
  for (const asked of [1, 0]) {
    await press(page, "back");
    await expect.poll(() => page.locator(".zmd").count()).toBe(asked);
  }
  // The typed text is still there, so neither step has thrown it away or loaded the editor anew.
  expect(await headline.inputValue()).toBe("Fleet lead");
});
