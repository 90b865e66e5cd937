/*
 * These tests cover both sides of a résumé draft: saving it as a new version, and finding new
 * words for it. They share one backend, while each sets up an applicant of its own. The first two
 * work without attaching a model, so their exact wordings come from the rules. The last one puts a
 * model server into the shared settings and takes it out again.
 */
import { afterAll, expect, test } from "vitest";
import type { ResumeDeliverable } from "../../core/contract/deliverable";
import { REWRITE_SECTION } from "../../core/contract/voice";
import { writtenAt } from "../../core/resume/doc-path";
import { MARA } from "../../core/writing/testing/people";
import { applicant } from "../documents/testing/applicant";
import { modelServer, wording } from "../model/testing/model-server";
import { readSettings } from "../settings";
import { testBackend } from "../testing/backend";

const backend = await testBackend();
afterAll(() => backend.services.database.close());

/**
 * Returns a changed copy and leaves the given draft as it was, because the tests go on comparing
 * with it. If the path cannot be written, the content stays the same.
 */
const withHeadline = <Draft extends ResumeDeliverable>(draft: Draft, headline: string): Draft => {
  const { doc } = writtenAt(draft.content.doc, "identity.headline", headline) ?? draft.content;
  return { ...draft, content: { ...draft.content, doc } };
};

test("an approved draft is a new version, once, and what it replaces becomes historical", async () => {
  const { ask, generate, resumeId } = await applicant(backend, MARA);
  const opened = (await generate()).deliverable;
  // With one current version there is no doubt which to open, so it is recommended.
  expect(await ask("ce_voice_resume_versions")).toMatchObject({ recommendedDocumentId: opened.id });

  // A preview is written but not filed, which the count of versions below confirms.
  const preview = (await generate({ previewOnly: true })).deliverable;
  const draft = withHeadline(preview, "Analyst for food retail");
  // All saves here share one call id. What tells a repeat from a new request is therefore the
  // draft itself.
  const save = (fields: object) => ask("ce_voice_resume_save", { callId: "call", draft, _rid: resumeId, ...fields });
  expect(await save({ meetingTestTicket: "x" })).toMatchObject({ status: 403 });
  expect(await save({ _rid: "another" })).toMatchObject({ code: "evidence_mismatch" });
  // Both presses run at the same time with the same draft and must end in one document.
  const [saved, pressedTwice] = await Promise.all([save({}), save({})]);
  expect(pressedTwice.deliverable.id).toBe(saved.deliverable.id);
  expect(saved.deliverable.content.doc.identity.headline).toBe("Analyst for food retail");
  // Same call id, other headline: this is a new document and not a repeat.
  expect((await save({ draft: withHeadline(draft, "Another") })).deliverable.id).not.toBe(saved.deliverable.id);

  // An older version can be opened and saved anew; it stays itself.
  const again = (await save({ draft: withHeadline(opened, "As it was") })).deliverable;
  const { documents, current } = await ask("ce_voice_resume_versions");
  // The four are the first résumé, the one pressed twice, "Another" and "As it was". The double
  // press added one, and the preview and the refused saves none.
  expect(documents).toHaveLength(4);
  expect(current).toMatchObject([{ id: again.id, historical: false }]);
  // Saving from an older version must not touch it, so it is compared whole and not by a few
  // fields.
  expect((await ask("ce_get_deliverable", { id: opened.id })).deliverable).toEqual(opened);
  // The guided steps go on with what was approved, instead of writing over it.
  expect((await generate()).deliverable).toMatchObject({ id: again.id, reused: true });
});

test("new words come from the confirmed facts, and a section keeps its form", async () => {
  const { ask } = await applicant(backend, MARA);
  const write = (fields: object) =>
    ask("ce_voice_resume_generate_text", {
      path: "sections.0.items.0.lines.0",
      language: "en",
      currentText: "",
      selectedText: "",
      instruction: "",
      ...fields,
    });
  // The field is empty, so the line is taken from a confirmed statement about the subject, figure
  // included.
  expect((await write({ instruction: "a line about food waste" })).text).toContain("18%");
  // A wish for a summary is met even though the field already has text, since nothing in it is
  // selected.
  expect((await write({ instruction: "write a new summary", currentText: "I work hard" })).text).toContain("analyst");
  // No confirmed statement speaks of this, so the request is refused and nothing is invented.
  expect(await write({ instruction: "my Nobel prize" })).toMatchObject({ status: 422 });
  const currentText = "Successfully managed a very busy desk with a total of 9 staff";
  // The filler goes ("Successfully", "very", "a total of"), while the figure 9 has to survive.
  expect(await write({ currentText, instruction: "make it shorter" })).toMatchObject({
    text: "Managed a busy desk with 9 staff",
  });
  // With a selection only the new words for that part come back, not the whole line.
  expect(await write({ currentText, selectedText: "Successfully managed", instruction: "shorter" })).toMatchObject({
    text: "Managed",
  });

  const item = { title: "Clerk", org: "Corner Shop", location: "", dates: "2019", lines: [currentText, "Sold bread"] };
  const section = { id: "work", type: "entries", role: "experience", title: "Work", column: "main", items: [item] };
  const rewrite = (instruction: string, more = {}) =>
    ask("ce_voice_resume_generate_section", {
      language: "en",
      sectionIndex: 0,
      section: { ...section, ...more },
      instruction,
    });
  // "Sold bread" has nothing to shorten and stays. One changed line is enough for success, and the
  // title, dates and other fields must come back exactly as sent.
  expect((await rewrite("make this section shorter")).section).toEqual({
    ...section,
    items: [{ ...item, lines: ["Managed a busy desk with 9 staff", "Sold bread"] }],
  });
  expect((await rewrite(REWRITE_SECTION)).section).toMatchObject({ id: "work", type: "entries" });
  // Without a model no rule can meet this wish, so no line changes and the request is refused.
  expect(await rewrite("write it like a pirate")).toMatchObject({ status: 422 });
  // Broken items from the page must end in a refusal and not in a crash. Terms, as in the next
  // case, have no wording to change.
  expect(await rewrite(REWRITE_SECTION, { items: [null, { lines: 3 }] })).toMatchObject({ status: 422 });
  expect(await rewrite(REWRITE_SECTION, { type: "tags", items: ["Bread"] })).toMatchObject({ status: 422 });
});

test("a model words a whole section in one question and checks it in another, and what it makes up is left out", async () => {
  const { ask } = await applicant(backend, MARA);
  // The second answer brings in "40 countries", which neither the line nor the facts support, so
  // "Sold bread" must come back unchanged while the first line is accepted.
  const model = await modelServer(
    wording((text) => (text.startsWith("Helped") ? "Supported 3 shops online" : "Sold bread in 40 countries")),
  );
  // The settings object is changed in place because the running backend holds on to it; it is put
  // back before the checks, so a failed one leaves no model behind.
  Object.assign(backend.services.settings, { model: readSettings(model.settings).model });
  const section = { id: "work", type: "list", role: "experience", title: "Work", column: "main" };
  const request = { language: "en", sectionIndex: 0, instruction: "sound like a friendly shopkeeper" };
  const items = ["Helped 3 shops online", "Sold bread"];
  const reply = await ask("ce_voice_resume_generate_section", { ...request, section: { ...section, items } });
  Object.assign(backend.services.settings, { model: undefined });
  model.close();
  expect(reply.section.items).toEqual(["Supported 3 shops online", "Sold bread"]);
  // Two lines, yet two calls in all: one for the words and one for the check, however many lines
  // there are.
  expect(model.calls).toHaveLength(2);
});
