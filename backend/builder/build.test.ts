/*
 * Runs the résumé builder from end to end through its actions, as a signed-in browser would, and
 * looks at the documents, notes and limits that come back. Most tests share one backend and keep
 * apart by signing in a new person through builder(). Tests that need a model or a proofreader
 * start a backend of their own and close it when they finish. The sample text is built so that
 * single phrases can be followed from the input to the printed page.
 */
import { afterAll, expect, onTestFinished, test } from "vitest";
import type { ResumeDeliverable } from "../../core/contract/deliverable";
import { proofreader } from "../heavy/proofreader";
import { modelServer } from "../model/testing/model-server";
import { signedInPerson, type TestBackend, testBackend } from "../testing/backend";
import { browserOf } from "../testing/browser";

/**
 * Weak on purpose: the build is expected to turn it into "Planned the routes of 60 vans", so
 * finding either wording shows whether the line was reworded.
 */
const WEAK = "Responsible for planning the routes of 60 vans";
/**
 * Fits under no heading, which makes it a probe for text that could get lost.
 */
const STRAY = "Happy to move for the right team, from spring on and with my two dogs.";
const TEXT = `Ada Example\nada@example.org\n${STRAY}
Experience\nDispatcher, Kestrel Logistics   03/2019 – 04/2023\n• ${WEAK}\n• Cut late deliveries from 9% to 4%
Skills\nExcel, Routing`;

const backend = await testBackend();
afterAll(() => backend.services.database.close());

/**
 * Each call signs in a person, so builds of one test do not use up the allowance of another.
 */
async function builder(on: TestBackend = backend) {
  const { headers, ownerKey } = await signedInPerson(on);
  const ask = (action: string, fields: object = {}) => browserOf(on).ask(action, fields, headers["x-zm-auth"]);
  const order = { kind: "recruiter_resume", language: "en", resumeData: { sourceText: TEXT } };
  // The merge is shallow: a test that passes resumeData replaces the whole sample text.
  return { ask, ownerKey, build: (fields: object = {}) => ask("ce_oneclick_generate", { ...order, ...fields }) };
}

test("a text becomes a résumé in the chosen design, with every line and a note on what is missing", async () => {
  const { build, ask } = await builder();
  const { deliverable, notes } = await build({ template: { id: "nova", source: "builtin", rowId: null } });
  const { doc, cv }: ResumeDeliverable["content"] = deliverable.content;
  expect(doc.template?.id).toBe("nova");
  expect(cv.experience?.[0]?.bullets).toContain("Planned the routes of 60 vans");
  // Two pieces after the split mean that the sentence is printed exactly once. Its full stop is
  // cut off first, so the match does not depend on the punctuation.
  expect(JSON.stringify(doc).split(STRAY.slice(0, -1))).toHaveLength(2);
  // The sample text has a name and an e-mail address, but neither a phone number nor schooling.
  expect(notes.join()).toContain("a phone number, education");
  expect((await ask("ce_builder_list")).resumes).toMatchObject([{ id: deliverable.id }]);

  const stranger = await builder();
  expect(await stranger.ask("ce_builder_status", { deliverableId: deliverable.id })).toMatchObject({ status: 404 });
  expect(await stranger.ask("ce_builder_adopt", { deliverableId: deliverable.id, mode: "add" })).toMatchObject({
    status: 404,
  });
});

test("the old layout's labels are not printed, and a sentence that is gone is named, in another language too", async () => {
  // The first sentence stands under a heading of its own, the second directly above a list of
  // programs, where it could be taken for a label.
  const [own, lost] = [
    "Dispatcher who keeps calm at night",
    "Over the winter I would gladly learn these further programs",
  ];
  const sourceText = `Personal Details\n${TEXT.replace(STRAY, `Summary\n${own}.`)}\n${lost}:\nGnuCash, Gimp`;
  const { deliverable, notes } = await (await builder()).build({ language: "de", resumeData: { sourceText } });
  const [printed, told] = [JSON.stringify(deliverable.content.doc), notes.join()];
  expect(printed).not.toContain("Personal Details");
  // Either place will do: a sentence may be left out of the document as long as a note names it.
  for (const sentence of [own, lost]) expect(printed + told).toContain(sentence);
});

test("misspelt words do not survive, and a note names each", { timeout: 60_000 }, async () => {
  // The proofreader is set on the services object, so the shared backend would carry it into the
  // tests that follow.
  const withLists = await testBackend();
  onTestFinished(() => withLists.services.database.close());
  withLists.services.proofreader = proofreader;
  // Holds three slips: two words run together, a doubled word and a wrong plural.
  const typed = "Packed upto 90 orders and stacked the the shelfs";
  const { deliverable, notes } = await (await builder(withLists)).build({
    resumeData: { sourceText: TEXT.replace(WEAK, typed).replace("Routing", "negotation") },
  });
  expect(JSON.stringify(deliverable.content.doc)).toContain("Packed up to 90 orders and stacked the shelves");
  expect(JSON.stringify(deliverable.content.doc)).toContain("Excel, negotiation");
  // No opening quote is asked for before "shelfs", so the note may quote the words in front of it
  // as well.
  expect(notes.join()).toMatch(/“upto” → “up to”.*shelfs” → “shelves”/);
  // A corrected word is no longer found as it was typed, and must not be reported as lost for
  // that.
  expect(notes.join()).not.toContain("not in the new resume");
});

test("no copy of the text is kept, and no model gets to see it", async () => {
  const model = await modelServer("broken");
  const withModel = await testBackend(model.settings);
  onTestFinished(() => {
    model.close();
    // Returned so that the test runner waits until the database is closed.
    return withModel.services.database.close();
  });
  const { build, ask } = await builder(withModel);
  await build();
  // The documents are taken out first, since the finished résumé rightly names the employer.
  // Everything else in the export must be free of the text.
  const { documents, ...others } = (await ask("ce_export")).export;
  expect(others.model_calls).toEqual([]);
  expect(JSON.stringify(others)).not.toMatch(/60 vans|Kestrel/);
  expect(JSON.stringify(documents)).not.toContain(WEAK);
});

test("three builds in 30 minutes, also from two tabs at once; a refused text does not count", async () => {
  const { build, ask } = await builder();
  // The refused text comes first: if it counted, the second of the two builds below would already
  // be the third and would bring a cooldown.
  expect(await build({ resumeData: { sourceText: "Ada" } })).toMatchObject({ status: 400 });
  expect(await build({ blank: true })).not.toHaveProperty("cooldown");
  expect(await build({ language: "de" })).not.toHaveProperty("cooldown");
  // Two builds are used up, so only one of these can be the third. Sent together, they show that
  // the count holds when both arrive before either is done.
  const replies = await Promise.all([build(), build({ blank: true })]);
  // Sorting puts undefined last, so the order in which the two finish does not matter.
  expect(replies.map(({ code }) => code).sort()).toEqual(["generation_cooldown", undefined]);
  const nextAt = new Date(backend.clock.now.getTime() + 30 * 60_000).toISOString();
  // The build that uses up the allowance already tells when the next is possible, as do the
  // refused one and the status.
  for (const reply of [...replies, await ask("ce_builder_status")]) expect(reply.cooldown).toEqual({ nextAt });

  const { database } = backend.services;
  // Moves the builds back instead of the clock forward, which brings them to the edge of the 30
  // minutes.
  await database.query("update builds set built_at = built_at - interval '30 minutes'");
  expect((await ask("ce_builder_status")).cooldown).toBeUndefined();
  expect(await build()).toHaveProperty("deliverable");
});

test("a kept résumé joins the shelf once, with its document, and the one in work stays in work", async () => {
  const { build, ask } = await builder();
  // Puts another résumé in work first, so that the test can tell whether keeping the built one
  // pushes it aside.
  const { activeId } = await ask("ce_resume_prepare", {
    cvText: "Bo Other\nbo@example.org\nBaker at Crumb since 2001",
  });
  const deliverableId = (await build()).deliverable.id;
  // The second call must add nothing: the shelf below holds two résumés, not three.
  for (const _ of [1, 2]) await ask("ce_builder_adopt", { deliverableId, mode: "add" });
  expect((await ask("ce_builder_status", { deliverableId })).deliverable.content.adopted).toBe(true);
  const shelf: { resumes: { id: string }[]; activeId: string } = await ask("ce_resumes");
  expect(shelf).toMatchObject({ activeId, resumes: { length: 2 } });

  await ask("ce_resume_open", { id: shelf.resumes.find(({ id }) => id !== activeId)?.id });
  await ask("ce_diagnose", { acknowledgeSensitive: true });
  const { cards, deliverables } = await ask("ce_get_workspace");
  expect(deliverables).toMatchObject([{ id: deliverableId }]);
  // The card carries the reworded line, so it was read from the built résumé and not from the text
  // that was typed in.
  expect(cards).toContainEqual(
    expect.objectContaining({ claim: "Planned the routes of 60 vans", entry: "Dispatcher, Kestrel Logistics" }),
  );
});

test("an empty page has headings in its language, cannot be kept before it has words, and is titled once it has a name", async () => {
  const { build, ask } = await builder();
  const { id, content }: ResumeDeliverable = (await build({ blank: true, language: "de" })).deliverable;
  expect(content.doc.sections.map(({ title }) => title)).toContain("Berufserfahrung");
  // Headings alone do not count as words.
  expect(await ask("ce_builder_adopt", { deliverableId: id, mode: "add" })).toMatchObject({ status: 422 });
  // Only the name is filled in, which is enough for a title in the language of the document.
  await ask("ce_save_document", { id, doc: { ...content.doc, identity: { name: "Ada Example", headline: "" } } });
  expect((await ask("ce_builder_list")).resumes).toMatchObject([{ title: "Ada Example – Lebenslauf" }]);
});
