/*
 * Follows one resume through three rewrites and compares score and text after each. Useful answers
 * raise the score; confirmed praise leads to a rewrite that is turned down, so nothing changes;
 * deleted facts lead to a lower score that is accepted, because their claims may not stay in the
 * text. Each stage starts from the document the one before it left, so the order is fixed.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { ask, giveFacts } from "../client/builder/testing/in-browser";
import { testResume } from "../core/evidence/testing/facts";
import { press, shown } from "./testing/all-tools";
import { audit } from "./testing/audit";
import { openBrowser, PHONE } from "./testing/browser";
import { untranslatedTexts } from "./testing/untranslated";

const { visit } = openBrowser();

/**
 * Holds no digit, so the filter for results further down does not pick this card for deletion.
 */
const PRAISE = "Known as a dynamic, motivated and passionate team player";

/**
 * Gives the numbers in the order of the screen, so 61 before and 74 after become [61, 74]. With no
 * verdict on the screen the list is empty.
 */
async function scoresIn(page: Page): Promise<number[]> {
  return (await page.locator(".wz-verdict strong").allInnerTexts()).map(Number);
}

test("an answer raises the score, and only the truth may lower it", async () => {
  const page = await visit("/zelmora/", { viewport: PHONE, reducedMotion: "reduce" });
  page.on("dialog", (question) => question.accept());
  await giveFacts(page, { cvText: testResume("network-export") });
  const { id } = (await ask(page, "ce_generate", { kind: "ats_resume", language: "en" })).deliverable;
  // Asks anew at each call, so the comparisons below see the document as it stands at that moment.
  const text = async () => (await ask(page, "ce_get_deliverable", { id })).deliverable.html;
  // The entries are written before the navigation, so they are in place when the career screen
  // opens.
  await page.evaluate(() => {
    localStorage.setItem("zm_evidence_intro_v1", "1");
    localStorage.setItem("zm_wiz_step", "5");
    window.ZMAppNavigate?.("career");
  });
  await page.locator(".wz-score-line, .wz-res-status strong").first().waitFor();

  await page.getByRole("button", { name: /^Check .* again$/ }).click();
  await page.getByRole("tab", { name: /^Questions/ }).click();
  await press(page, "Question 3");
  await page.getByLabel(/^Which other tools/).fill("Excel, SQL, Jira, Tableau, Outlook");
  await press(page, "Question 4");
  // An answer without digits on purpose: it must bring its own message and not keep the other
  // answer from improving the document.
  await page.getByLabel(/^On which phone number/).fill("The one you have");
  await press(page, "Save 2 answers");
  await shown(page, "Your document is updated, and it reads better");
  await shown(page, "We found no phone number in “The one you have”. It needs at least eight digits.");
  expect([...(await audit(page, ".zmd")), ...(await untranslatedTexts(page, ".zmd"))]).toEqual([]);
  // The zeros make a missing score fail: with no verdict shown, 0 is not greater than 0.
  const [before = 0, after = 0] = await scoresIn(page);
  expect(after).toBeGreaterThan(before);
  await page.keyboard.press("Escape");
  await page.locator(".wz-score-line", { hasText: `${before} → ${after}` }).waitFor();
  const improved = await text();
  expect(improved).toContain("Tableau");

  await ask(page, "ce_save_card", { card: { claim: PRAISE, confidence: "confirmed" } });
  await press(page, "Rewrite both resumes");
  await shown(page, "kept the better version");
  // The score reads the same before and after, say 74 and 74, and the text is equal to the
  // character.
  expect([await scoresIn(page), await text()]).toEqual([[after, after], improved]);
  await page.keyboard.press("Escape");

  const { cards } = await ask(page, "ce_get_workspace", {});
  const results = cards.filter(({ claim }) => /\d/.test(claim));
  // This id is the card's and hides the outer one only within the loop; text() goes on asking for
  // the deliverable.
  for (const { id } of results) await ask(page, "ce_delete_card", { id });
  await press(page, "Rewrite both resumes");
  await page.getByText(/^The score fell, and this version stays/).waitFor();
  expect([...(await audit(page, ".zmd")), ...(await untranslatedTexts(page, ".zmd"))]).toEqual([]);
  const left = await text();
  expect(results.filter(({ claim }) => left?.includes(claim))).toEqual([]);
});
