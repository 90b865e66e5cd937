/*
 * Has documents written from confirmed facts and checks that a reworded line reaches every form in
 * which it is taken along. The helper prepares the facts through the page's own API, and the test
 * then works on the Deliverables tab like a person. The wording is saved before the design is
 * changed, and later looked for in the single PDF and in the package. Halfway through, the page
 * shrinks to phone size and stays so.
 */
import { readFile } from "node:fs/promises";
import { strFromU8, unzipSync } from "fflate";
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { audit } from "./testing/audit";
import { openBrowser, PHONE } from "./testing/browser";
import { saved, textOf } from "./testing/downloads";
import { untranslatedTexts } from "./testing/untranslated";

const { visit } = openBrowser();

const WORDING = "Backend engineer who keeps billing systems running.";

/** Somebody whose résumé was read and who has confirmed all of it, on the Deliverables tab. */
async function withConfirmedFacts(): Promise<Page> {
  const page = await visit();
  page.on("dialog", (dialog) => dialog.accept());
  // The functions appear only once the page's scripts have run, and the next step calls one of
  // them at once.
  await page.waitForFunction(() => "ceApi" in window && "ceDownloadPackage" in window);
  // The function runs in the page and cannot see this file's variables, so the résumé text is read
  // here and handed in as an argument.
  await page.evaluate(
    async (cvText) => {
      const ceApi = Reflect.get(window, "ceApi");
      await ceApi("ce_diagnose", { cvText, acknowledgeSensitive: true });
      // Cards are confirmed one after another, each save awaited before the next begins.
      for (const { id } of (await ceApi("ce_get_workspace")).cards) {
        await ceApi("ce_save_card", { card: { id, confidence: "confirmed" } });
      }
      localStorage.setItem("zm_ce_mode", "all");
      localStorage.setItem("zm_ce_tab", "outputs");
    },
    (await readFile("core/ats/testing/resumes/software-us.txt", "utf8")).replace(
      "Mentored",
      "Responsible for mentoring",
    ),
  );
  // Mode and tab are already in storage at this click, so the career page can open where the test
  // needs it.
  await page.locator('.nav-link[data-route="career"]').click();
  return page;
}

test("somebody has documents written, rewords a line, picks a design and takes everything along", async () => {
  const page = await withConfirmedFacts();
  const button = (name: string) => page.getByRole("button", { name, exact: true });
  // The region must hold a single button at this moment, since Playwright refuses to click when
  // several match.
  const write = (kind: string) => page.getByRole("region", { name: kind, exact: true }).getByRole("button").click();

  await write("Recruiter resume");
  await page
    .getByRole("button", { name: /^Change this wording/ })
    .first()
    .click();
  await page.getByLabel("New wording").fill(WORDING);
  await button("Save wording").click();
  await page.getByText("Saved in your document.").waitFor();

  await button("Change the design").click();
  await page.locator(".rtd-cards button").nth(2).click();
  await button("Use this template").click();
  await page
    .locator(".ce-toolbox")
    .getByText(/^Wearing/)
    .waitFor();
  // The design was changed after the rewording, so this shows that the new design did not bring
  // back the old line.
  expect(await textOf(await saved(page, () => button("PDF").click()))).toContain(WORDING);
  expect(await untranslatedTexts(page)).toEqual([]);

  await page.setViewportSize(PHONE);
  expect(await audit(page, ".ce-doc")).toEqual([]);
  await write("Interview cards");
  // Waits for a picture of a second page, so the cards must be drawn and run to at least two
  // pages.
  await page.getByRole("img", { name: /, page 2 of / }).waitFor();
  await button("Save as").click();
  expect(await audit(page, ".ce-stage")).toEqual([]);
  expect(await untranslatedTexts(page)).toEqual([]);
  const word = await saved(page, () => page.getByRole("menuitem", { name: /^Word/ }).click());
  // The bytes are searched as text directly, without unpacking them.
  expect(strFromU8(word)).toContain("31%");

  const files = unzipSync(await saved(page, () => page.evaluate(() => Reflect.get(window, "ceDownloadPackage")())));
  // Takes the first path that matches. If there is none, the error lists the paths that are there,
  // which tells a renamed file from a lost one.
  const file = (name: RegExp) => {
    const [found] = Object.entries(files).filter(([path]) => name.test(path));
    if (!found) throw new Error(`No ${name} among ${Object.keys(files)}`);
    return found[1];
  };
  expect(await textOf(file(/^resume\/recruiter-resume\.pdf$/))).toContain(WORDING);
  expect(await textOf(file(/^documents\/.*Interview.*\.pdf$/))).toContain("31%");
  // A package can unpack well and still lack a document, so its own list is checked as well.
  expect(strFromU8(file(/^contents\.md$/))).not.toContain("Could not be added");
});
