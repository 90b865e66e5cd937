/*
 * Walks one LinkedIn export through the career tools on a phone-sized screen, as a single long
 * story in which each step builds on the state left by the one before. A résumé is diagnosed
 * first, because the audit at the end compares its dates with those of the export.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { exportTables, zipOf } from "../client/workspace/linkedin/testing/export-files";
import { keeps, openStep, press, shown } from "./testing/all-tools";
import { openBrowser, PHONE } from "./testing/browser";

const { visit } = openBrowser();

const RESUME = `Rafael Duarte
Experience
Operations Manager, Porto Cargo, 01/2020 – Present
• Cut truck waiting times by 35% with a slot system`;

const choose = (page: Page, name: string, content: Uint8Array | string) =>
  page.getByLabel("LinkedIn export file").setInputFiles({ name, mimeType: "", buffer: Buffer.from(content) });

test("on a phone a LinkedIn export is corrected, confirmed, replaced by a newer one and audited", async () => {
  const page = await visit("/zelmora/", { viewport: PHONE });
  page.on("dialog", (question) => question.accept());
  await page.waitForFunction("window.ceApi");
  // The call is handed over as source text, so JSON.stringify has to quote the résumé and escape
  // its line breaks.
  await page.evaluate(`ceApi("ce_diagnose", { cvText: ${JSON.stringify(RESUME)} })`);
  await page.evaluate(() => window.ZMAppNavigate?.("career"));
  await press(page, "All tools");
  await openStep(page, "LinkedIn audit");

  // Two million equal characters pack into a tiny archive; the size shows only in what it unpacks
  // to.
  await choose(page, "bomb.zip", zipOf({ "Profile.csv": "0".repeat(2_000_000) }));
  await shown(page, /^That file holds far more/);
  // With this extra table the import stops for a check first. The same export without it, chosen
  // after Discard, goes straight to the confirmation.
  await choose(page, "export.zip", zipOf({ ...exportTables(), "Projects.csv": "Title\nGate password: quay2019" }));
  await press(page, "I've checked it — continue");
  await press(page, "Discard");
  await choose(page, "export.zip", zipOf(exportTables()));
  await shown(page, "Confirm import");
  await keeps(page, "Nothing is saved to your profile until you confirm.");

  await press(page, "Show SAP in the document");
  expect(await page.locator(".ce-li-page mark").textContent()).toBe("SAP");
  await page.getByLabel("Description").first().fill("Runs three terminals.");
  // Leaving the step and coming back must not lose a correction that has not been confirmed yet.
  await openStep(page, "Import & diagnose");
  await openStep(page, "LinkedIn audit");
  expect(await page.getByLabel("Description").first().inputValue()).toBe("Runs three terminals.");
  await page.getByLabel("Add a skill").fill("Customs");
  await press(page, "Confirm import");
  await shown(page, "3 skills");

  // The newer export disagrees with the description typed above, so the conflict has to be settled
  // before confirming.
  await choose(page, "newer.zip", zipOf(exportTables(1)));
  await shown(page, "Confirm import");
  await keeps(page, "Conflicts with your edit");
  await press(page, "Keep it");
  await press(page, "Confirm import");
  await shown(page, "2 roles");

  await press(page, "Audit my LinkedIn");
  await shown(page, "Audit again");
  await keeps(page, "Resume: 01/2020 – Present · LinkedIn: Apr 2019 – Present");
  await shown(page, "from newer.zip");
});
