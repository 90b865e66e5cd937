import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { ask, giveFacts, pagesIn, signUp } from "../client/builder/testing/in-browser";
import { testResume } from "../core/evidence/testing/facts";
import { silentCaller, startCall } from "./testing/calls";
import { saved, textOf } from "./testing/downloads";
import { answer, standInForTheSenses } from "./testing/senses";

const LONG = "Managed a very busy desk with a total of 9 staff";
const SHORT = "Managed a busy desk with 9 staff";

const caller = silentCaller();

/** Somebody with one saved résumé, in a call. */
async function inCall(hasAccount = false): Promise<Page> {
  const page = await caller.newPage();
  page.on("dialog", (dialog) => dialog.accept());
  await page.addInitScript(standInForTheSenses);
  if (hasAccount) await signUp(page, caller.origin());
  await page.goto(`${caller.origin()}/zelmora/`);
  await giveFacts(page, { cvText: testResume("software-us").replace("Mentored 3 interns", LONG) });
  await ask(page, "ce_generate", { kind: "recruiter_resume", language: "en" });
  await startCall(page);
  return page;
}

test("a resume is opened, changed, taken back, printed and saved by plain requests and the person's press", async () => {
  const page = await inCall();
  const button = (name: string) => page.getByRole("button", { name, exact: true });
  const shows = (text: string) => pagesIn(page).getByText(text).first().waitFor();
  const versions = async () =>
    (await ask(page, "ce_voice_resume_versions", {})).documents.map(({ historical }) => historical);

  await answer(page, "?", "Open my resume");
  await shows(LONG);
  await answer(page, "on your screen", "Make the line about the busy desk shorter");
  await shows(SHORT);
  await button("Undo (1)").waitFor();
  await answer(page, "Nothing is saved yet", "Undo");
  await shows(LONG);
  await answer(page, "I took it back", "Redo");
  await shows(SHORT);
  await answer(page, "Done", "Go back to the original");
  await shows(LONG);
  await answer(page, "as it was first", "Undo");
  await shows(SHORT);

  await answer(page, "I took it back", "Use the Blueprint design");
  await page.getByText("Headings in a label column").waitFor();
  const design = () => page.evaluate("zmvCall.snapshot().resumeDraft.content.doc.template.name");
  await expect.poll(design).toBe("Blueprint");
  await answer(page, "Nothing is saved yet", "More space between the lines");
  await expect.poll(() => page.evaluate("zmvCall.snapshot().resumeDraft.content.doc.theme.lineHeight")).toBe(1.6);
  const pdf = await saved(page, () => answer(page, "Nothing is saved yet", "Download the PDF"));
  expect(await textOf(pdf)).toContain(SHORT);
  expect(await versions()).toEqual([false]);

  await answer(page, "in your downloads", "Save it");
  await button("Approve and save").waitFor();
  let letGo = () => {};
  const held = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  let saves = 0;
  await page.route("**/merkavo-cv", async (route) => {
    if (route.request().postData()?.includes('"ce_voice_resume_save"')) {
      saves++;
      await held;
    }
    await route.fallback();
  });
  await page.getByRole("tab", { name: "Content" }).click();
  await button("Approve and save").dblclick();
  const headline = page.getByLabel("Headline", { exact: true });
  await headline.selectText();
  await headline.pressSequentially("Team lead");
  letGo();
  await expect.poll(versions).toEqual([false, true]);
  expect([saves, await headline.inputValue()]).toEqual([1, "Team lead"]);

  await button("Request save approval").click();
  await button("Approve and save").click();
  await headline.waitFor({ state: "detached" });
  await page.getByText("Resume saved to Your documents Ready.").first().waitFor();
  expect(await versions()).toEqual([false, true, true]);
  const [latest] = (await ask(page, "ce_voice_resume_versions", {})).current;
  const { deliverable } = await ask(page, "ce_get_deliverable", { id: latest?.id ?? "" });
  expect(deliverable.content).toMatchObject({ doc: { identity: { headline: "Team lead" } } });
});

test("an e-mail that she writes stands above the open editor, and leaves by the person's press", async () => {
  const page = await inCall(true);
  await answer(page, "?", "Open my resume");
  await pagesIn(page).getByText(LONG).first().waitFor();
  await answer(page, "on your screen", "Email me the open questions");
  const email = page.getByRole("region", { name: "Email draft to your account" });
  for (const width of [360, 1_280]) {
    await page.setViewportSize({ width, height: 720 });
    await email.getByRole("button", { name: "Send to my email" }).click({ trial: true });
  }
  await email.getByRole("button", { name: "Send to my email" }).click();
  await email.getByText("Email sent to ann@example.org.").waitFor();
});
