/*
 * Opens a saved résumé by voice and then edits it by hand in the content editor, through undo, two
 * save approvals and the list of versions. The spoken part comes from the scripted recognition,
 * and the rest is typed and clicked. The `historical` flags of the versions serve as the measure
 * throughout: one more entry means one more save.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { ask, giveFacts, pagesIn } from "../client/builder/testing/in-browser";
import { testResume } from "../core/evidence/testing/facts";
import { skipGreetings } from "./testing/browser";
import { silentCaller, startCall } from "./testing/calls";
import { answer, standInForTheSenses } from "./testing/senses";

const LONG = "Managed a very busy desk with a total of 9 staff";

const caller = silentCaller();

/** Somebody with one saved résumé, in a call. */
async function inCall(): Promise<Page> {
  const page = await caller.newPage();
  await skipGreetings(page.context());
  page.on("dialog", (dialog) => dialog.accept());
  await page.addInitScript(standInForTheSenses);
  await page.goto(`${caller.origin()}/zelmora/`);
  // `LONG` takes the place of a line of the sample, so that the résumé can be recognised on the
  // page by it. Were that line missing from the sample, `replace` would change nothing and the
  // wait for `LONG` would time out.
  await giveFacts(page, { cvText: testResume("software-us").replace("Mentored 3 interns", LONG) });
  await ask(page, "ce_generate", { kind: "recruiter_resume", language: "en" });
  await startCall(page);
  return page;
}

test("a resume that is opened by voice is changed, taken back and saved by hand", async () => {
  const page = await inCall();
  const button = (name: string) => page.getByRole("button", { name, exact: true });
  const versions = async () =>
    (await ask(page, "ce_voice_resume_versions", {})).documents.map(({ historical }) => historical);

  await answer(page, "?", "Show my resume");
  await pagesIn(page).getByText(LONG).first().waitFor();
  await page.getByRole("tab", { name: "Content" }).click();
  const headline = page.getByLabel("Headline", { exact: true });
  const before = await headline.inputValue();
  await headline.fill("Team lead for payments");
  await button("Undo (1)").click();
  await expect.poll(() => headline.inputValue()).toBe(before);
  // Neither the edit nor its undo has saved anything: there is still the one version.
  expect(await versions()).toEqual([false]);

  await button("Request save approval").click();
  await button("Approve and save").waitFor();
  let letGo = () => {};
  // The executor runs at once, so `letGo` is the real resolver before a request can wait for it.
  const held = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  let saves = 0;
  await page.route("**/merkavo-cv", async (route) => {
    // Only the save is held back; other requests to the same address pass straight on.
    if (route.request().postData()?.includes('"ce_voice_resume_save"')) {
      saves++;
      await held;
    }
    await route.fallback();
  });
  // The second click falls while the first save is still held, and must not send another. `saves`
  // counts the requests themselves, so a repeated one would show even if the backend dropped it.
  await button("Approve and save").dblclick();
  await headline.selectText();
  // Typed while the save is under way: its reply must not put the older headline back into the
  // field.
  await headline.pressSequentially("Team lead");
  letGo();
  await expect.poll(versions).toEqual([false, true]);
  expect([saves, await headline.inputValue()]).toEqual([1, "Team lead"]);

  // The first approval was given before "Team lead" was typed, so that headline needs an approval
  // and a save of its own.
  await button("Request save approval").click();
  await button("Approve and save").click();
  await headline.waitFor({ state: "detached" });
  await page.getByText("Resume saved to Your documents Ready.").first().waitFor();
  expect(await versions()).toEqual([false, true, true]);
  const [latest] = (await ask(page, "ce_voice_resume_versions", {})).current;
  const { deliverable } = await ask(page, "ce_get_deliverable", { id: latest?.id ?? "" });
  expect(deliverable.content).toMatchObject({ doc: { identity: { headline: "Team lead" } } });
});
