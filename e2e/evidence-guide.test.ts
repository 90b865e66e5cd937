/*
 * Walks a visitor by keyboard from the jobs banner through preview, example, introduction and
 * walkthrough to a finished diagnosis. Along the way it checks where the focus lands, what the
 * audits find and which texts lack a phrase. A listener set up before the first click gathers the
 * counted steps from the backend's responses, and the end of the test compares them with the full
 * expected list. The steps build on each other, since each one starts from the focus or the dialog
 * that the one before has left.
 */
import type { Locator, Page } from "playwright-core";
import { expect, test } from "vitest";
import { press } from "./testing/all-tools";
import { faultsIn } from "./testing/audit";
import { openBrowser } from "./testing/browser";
import { untranslatedTexts } from "./testing/untranslated";

const { visit } = openBrowser();

/**
 * The two locators match together only when the element itself holds the focus, so this waits for
 * the focus to arrive and fails at the timeout if it goes elsewhere.
 */
const hasFocus = (element: Locator) => element.and(element.page().locator(":focus")).waitFor();

/** The steps of the funnel that the backend has taken, without the banner's turns. */
function countedSteps(page: Page): string[] {
  const steps: string[] = [];
  page.on("response", (response) => {
    // The body is searched as text before it is parsed, because requests without a body or with
    // one that is not JSON pass here too.
    if (!response.ok() || !response.request().postData()?.includes("ce_evidence_event")) return;
    const { event, slide, state } = response.request().postDataJSON();
    if (event !== "evidence_banner_rotation_view") steps.push(`${event} ${slide} ${state}`);
  });
  return steps;
}

test("the banner above the jobs leads by keyboard past intro and guide to a diagnosis, and each step is counted", async () => {
  const page = await visit("/zelmora/", { intro: true, reducedMotion: "reduce" });
  page.on("dialog", (question) => question.accept());
  // Listening starts before the jobs route opens, as a response that came earlier would be missing
  // from the list.
  const steps = countedSteps(page);
  const button = (name: string) => page.getByRole("button", { name });
  const dialog = (name: string) => page.getByRole("dialog", { name });

  await page.locator('.nav-link[data-route="jobs"]').click();
  await button("Show Know what's helping").press("Enter");
  await button("See What Evidence Finds").press("Enter");
  await hasFocus(button("Close Evidence preview"));
  // Going back from the close button lands on "Not Now", so the focus goes round inside the
  // preview and does not slip to the page behind it.
  await page.keyboard.press("Shift+Tab");
  await hasFocus(button("Not Now"));
  expect(await faultsIn(page, ".ed-preview")).toEqual([]);
  await button("See Example Evidence").press("Enter");
  await button("Generate My Evidence").press("Enter");

  await hasFocus(dialog("What Evidence does for you").getByRole("button", { name: "Start" }));
  await page.keyboard.press("Shift+Tab");
  await page.keyboard.press("Enter");
  await hasFocus(dialog("From your material"));
  expect(await page.locator(".zmeg-stage", { hasText: "You are here" }).locator("h3").innerText()).toBe(
    "Your material",
  );
  expect(await faultsIn(page, ".zmeg-sheet")).toEqual([]);

  // Escape closes one layer; a step's button closes both, and the page scrolls again.
  await button("Play the walkthrough").press("Enter");
  await hasFocus(dialog("Evidence walkthrough"));
  await page.keyboard.press("Escape");
  await hasFocus(button("Play the walkthrough"));
  await page.keyboard.press("Enter");
  // Each press focuses its own tab first and then moves one scene on, so the texts are looked at
  // after every move.
  for (const scene of await dialog("Evidence walkthrough").getByRole("tab").all()) {
    await scene.press("ArrowRight");
    expect(await untranslatedTexts(page, ".zmeg-walkthrough")).toEqual([]);
  }
  await dialog("Evidence walkthrough").getByRole("button", { name: "Set your goal" }).press("Enter");
  await hasFocus(page.getByRole("heading", { name: "What are you applying for?" }));
  // An empty inline value means that the scroll lock of the dialogs is gone from the body.
  expect(await page.evaluate(() => document.body.style.overflow)).toBe("");

  await button("How Evidence works").press("Enter");
  await button("Add your material").press("Enter");
  await page.locator('.wz-step input[type="file"]').first().setInputFiles("core/ats/testing/resumes/software-us.txt");
  await press(page, "Check my profile");
  await page.locator(".zmeg-strip .done", { hasText: "Your material" }).waitFor();
  // Responses may arrive in any order and after the last click, hence the sorting and the polling.
  // The comparison is exact: a step that is counted twice fails as surely as one that is missing.
  await expect
    .poll(() => steps.toSorted())
    .toEqual([
      "evidence_banner_cta_click gap_analysis none",
      "evidence_banner_view resume_view none",
      "evidence_example_open gap_analysis none",
      "evidence_generation_completed gap_analysis existing",
      "evidence_generation_started gap_analysis none",
      "evidence_preview_open gap_analysis none",
    ]);
  // A key that was never written gives null, which fails here as well.
  expect(await page.evaluate(() => localStorage.getItem("zm_evidence_intro_v1"))).toMatch(/^\d{13}$/);
});
