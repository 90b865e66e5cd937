// For walks and the bench: the way into an account and into the editor of the running product.
import type { Page } from "playwright-core";
import type { ActionFields, ActionName, ActionReply } from "../../../core/contract/actions/all";
import type { ResumeDoc } from "../../../core/contract/resume";

export const ask = <Name extends ActionName>(page: Page, name: Name, fields: ActionFields<Name>) =>
  page.evaluate<ActionReply<Name>>(`ceApi(${JSON.stringify(name)}, ${JSON.stringify(fields)})`);

/** Makes an account, and ends signed in on the start page. */
export async function signUp(page: Page, origin: string): Promise<void> {
  const data = { email: "ann@example.org", password: "a short sentence of mine", displayName: "Ann Walker" };
  await page.request.post(`${origin}/zm-auth/auth/signup`, { data });
  const outbox = await page.request.get(`${origin}/outbox`, { headers: { accept: "application/json" } });
  await page.goto((await outbox.json()).mails[0].body.match(/https?:\S+/)[0]);
  await page.getByRole("button", { name: "Account menu" }).waitFor();
}

/** Has some material read, and confirms every line of it. */
export async function giveFacts(page: Page, material: ActionFields<"ce_diagnose">): Promise<void> {
  await page.waitForFunction(() => "ceApi" in window);
  await ask(page, "ce_diagnose", material);
  const { cards } = await ask(page, "ce_get_workspace", {});
  for (const { id } of cards) await ask(page, "ce_save_card", { card: { id, confidence: "confirmed" } });
}

/** Has a recruiter résumé written from a text whose every line is confirmed, and saves `doc` in its place. */
export async function giveResume(page: Page, cvText: string, doc: ResumeDoc): Promise<void> {
  await giveFacts(page, { cvText });
  const { deliverable } = await ask(page, "ce_generate", { kind: "recruiter_resume", language: "en" });
  await ask(page, "ce_save_document", { id: deliverable.id, doc });
  await page.evaluate(() => {
    localStorage.setItem("zm_ce_mode", "all");
    localStorage.setItem("zm_ce_tab", "outputs");
  });
}

export const pagesIn = (page: Page) => page.frameLocator(".de-main iframe[data-rt-live]");

/** Opens that résumé from the list of documents. */
export async function openEditor(page: Page): Promise<void> {
  await page.waitForFunction(() => "ZMAppNavigate" in window);
  await page.evaluate(() => window.ZMAppNavigate?.("career"));
  await page.locator(".ce-dels button").first().click();
  await page.getByRole("button", { name: "Edit the text" }).click();
  await pagesIn(page).locator(".rt-page").first().waitFor();
  await page.waitForFunction(() => "ZmAssist" in window);
}
