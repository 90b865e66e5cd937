/*
 * Measures in a real browser how long a package takes. It signs up, gives facts and a target in
 * three languages, chooses the documents, and times from the last press until enough rows show an
 * ATS check.
 */
import { readFileSync } from "node:fs";
import type { Page } from "playwright-core";
import { ask, giveFacts, signUp } from "../../builder/testing/in-browser";

/**
 * Read relative to the working directory, so the bench has to start at the root of the repository.
 */
const MATERIAL = "core/ats/testing/resumes/software-us.txt";
const DOCUMENTS = 11;
const RESUMES = 6;

/** Milliseconds from the press to the last score, for every kind but the case study, which waits for its review. */
export async function packageTime(page: Page, origin: string): Promise<number> {
  const press = (name: string) => page.getByRole("button", { name, exact: true }).click();
  // Set before the first step, because Playwright dismisses a dialog that nobody listens for.
  page.on("dialog", (question) => question.accept());
  await signUp(page, origin);
  const text = readFileSync(MATERIAL, "utf8");
  await giveFacts(page, { cvText: text, linkedinText: text });
  await ask(page, "ce_save_target", {
    target: { roles: "Backend Engineer", residence: "Austin", languages: "en,de,th" },
  });
  await page.evaluate(() => {
    localStorage.setItem("zm_wiz_step", "4");
    localStorage.setItem("zm_evidence_intro_v1", "1");
    window.ZMAppNavigate?.("career");
  });
  // All others are chosen from the start.
  await page.getByText("Location and work-permit note", { exact: true }).click();
  await press("Create my package");

  // nth counts from zero, so the wait below is for the sixth matching row.
  const start = performance.now();
  await press("Use these preferences");
  await page
    .locator(".wz-res", { hasText: "ATS check" })
    .nth(RESUMES - 1)
    .waitFor({ timeout: 120_000 });
  const took = performance.now() - start;
  const { deliverables } = await ask(page, "ce_get_workspace", {});
  // A run that left documents out would look fast, so it throws and gives no time.
  if (deliverables.length !== DOCUMENTS)
    throw new Error(`${deliverables.length} of ${DOCUMENTS} documents were written.`);
  return took;
}
