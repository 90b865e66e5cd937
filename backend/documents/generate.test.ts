/*
 * Runs the writing of documents from end to end for an applicant with a given résumé: reuse and
 * superseding, designs and portraits, refusals, saving, rewording and tracing. The tests share one
 * backend, and each signs up its own applicant, so documents of one test do not show up in
 * another. Several tests depend on the order of their calls, since each call changes the revision
 * or what is superseded.
 */
import { afterAll, expect, test } from "vitest";
import type { DeliverableSummary, DocsTrace } from "../../core/contract/deliverable";
import { RT_CATALOG } from "../../core/pages/catalogue/catalogue";
import { MARA } from "../../core/writing/testing/people";
import { testBackend } from "../testing/backend";
import { applicant } from "./testing/applicant";

const backend = await testBackend();
afterAll(() => backend.services.database.close());

const WASTE = "Reduced food waste by 18% within one year by changing the order proposals for bread and dairy";
const PHOTO = "data:image/png;base64,AAAA";

test("the same material gives the same document, also three at once; other material or force supersedes it", async () => {
  const { ask, generate, cardId } = await applicant(backend, MARA);
  // Sent together on purpose: one of the three writes the document, and the other two must wait
  // for it and come back as reused.
  const three = await Promise.all([generate(), generate(), generate()]);
  const [{ deliverable: first }] = three;
  expect(three.map(({ deliverable }) => deliverable.id)).toEqual([first.id, first.id, first.id]);
  expect(three.filter(({ deliverable }) => deliverable.reused)).toHaveLength(2);
  const german = (await generate({ language: "de" })).deliverable;
  // The preview must not be stored: it has no entry in the list of four further down.
  expect(await generate({ previewOnly: true })).toMatchObject({
    previewOnly: true,
    deliverable: { kind: "ats_resume" },
  });

  // Force writes a new document from the same material and supersedes the first. The German one
  // stays current, as its language differs.
  const forced = (await generate({ force: true })).deliverable;
  // Takes the 18% out of the material, so the next call may not reuse the forced document.
  await ask("ce_delete_card", { id: cardId("food waste") });
  const latest = (await generate()).deliverable;
  expect(JSON.stringify(forced)).toContain("18%");
  expect(JSON.stringify(latest)).not.toContain("18%");

  const listed: DeliverableSummary[] = (await ask("ce_get_workspace")).deliverables;
  // Newest first. Of the three in the default language only the latest is current.
  expect(listed.map(({ id, superseded_at }) => [id, Boolean(superseded_at)])).toEqual([
    [latest.id, false],
    [forced.id, true],
    [german.id, false],
    [first.id, true],
  ]);
  expect((await ask("ce_ats_sources")).documents).toMatchObject([{ id: latest.id }, { id: german.id }]);
  await ask("ce_resume_new");
  const { documents } = await ask("ce_documents");
  expect(documents, "also those of a résumé that is not in work").toMatchObject([{ id: latest.id }, { id: german.id }]);
});

test("a recruiter résumé wears the upload's design and portrait, the footnote, and later the chosen design", async () => {
  const { ask, generate, resumeId } = await applicant(backend, MARA);
  // The grid has 16 rows of 12 colours, 4 dark and then 8 white. The dark left third is what makes
  // the layout "sidebar-left".
  const { sourceId } = await ask("ce_source_pages", {
    fileSha256: "a".repeat(64),
    filename: "cv.pdf",
    transcript: "",
    pages: [{ jpegBase64: "AAAA", width: 1, height: 1 }],
    colorGrid: Array(16).fill([...Array(4).fill("#203040"), ...Array(8).fill("#ffffff")].join(" ")),
  });
  await ask("ce_source_photo", { sourceId, photo: PHOTO });
  await ask("ce_save_target", { target: { resumeWorkFootnote: "yes", resumeWorkFootnoteText: "Free from May" } });

  const { id, content } = (await generate({ kind: "recruiter_resume" })).deliverable;
  const original = { source: "original", layout: "sidebar-left" };
  const footer = { show: true, workModelNote: true, left: "Free from May" };
  expect(content).toMatchObject({
    sourceId,
    resumeUid: resumeId,
    doc: { template: original, templateOriginal: original, identity: { photo: PHOTO }, footer },
  });
  // The other kind is made from the same upload but has neither its design nor its portrait; only
  // the footnote is shared.
  expect((await generate()).deliverable.content.doc).toMatchObject({
    template: null,
    identity: { photo: null },
    footer,
  });

  // An empty string is not the same as null here: it records that the person removed the portrait,
  // and a forced rewrite must not bring it back.
  const identity = { ...content.doc.identity, photo: "" };
  await ask("ce_save_document", { id, doc: { ...content.doc, identity, template: RT_CATALOG[3] } });
  const again = (await generate({ kind: "recruiter_resume", force: true })).deliverable.content.doc;
  // The chosen design carries over from the saved document to the new one, while templateOriginal
  // still holds the upload's.
  expect(again).toMatchObject({ template: { id: RT_CATALOG[3]?.id }, templateOriginal: original });
  expect(again.identity.photo, "left out by the person").toBe("");
});

test("what cannot be written is refused with what is missing; case studies of two cards stand side by side", async () => {
  const { ask, generate, cardId } = await applicant(backend, MARA);
  expect(await generate({ kind: "work_model" })).toMatchObject({ status: 422 });
  const study = (words: string) => generate({ kind: "case_study", cardId: cardId(words) });
  expect(await study("food waste")).toMatchObject({ status: 422, missing: ["Problem and context", "My ownership"] });

  const studies = [];
  // One after the other, so that studies[0] is the one on food waste and studies[1] the one on the
  // forecast.
  for (const words of ["food waste", "delivery forecast"]) {
    await ask("ce_save_card", { card: { id: cardId(words), context: "It cost too much", role: "I owned all of it" } });
    studies.push((await study(words)).deliverable.id);
  }
  const current = async () =>
    (await ask("ce_get_workspace")).deliverables.filter((one: DeliverableSummary) => !one.superseded_at);
  // Both are of one kind and language, yet neither supersedes the other, because they come from
  // different cards.
  expect(await current()).toHaveLength(2);
  // With approval for German only, the card can no longer be used for a study in the default
  // language.
  await ask("ce_save_card", { card: { id: cardId("food waste"), approved_languages: ["de"] } });
  expect(await study("food waste")).toMatchObject({ status: 422, code: "no_safe_improvement" });

  const stranger = await applicant(backend, MARA);
  // The stranger's request names an id that is not theirs. Whether it did any harm shows in the
  // last line, where studies[1] is still there.
  await stranger.ask("ce_delete_deliverable", { id: studies[1], confirm: "DELETE" });
  expect(await ask("ce_delete_deliverable", { id: studies[1], confirm: "yes" })).toMatchObject({ status: 400 });
  await ask("ce_delete_deliverable", { id: studies[0], confirm: "DELETE" });
  expect(await current()).toMatchObject([{ id: studies[1] }]);
});

test("a saved résumé comes back as it was sent, and a second tab cannot save over it", async () => {
  const { ask, generate } = await applicant(backend, MARA);
  const { id, content } = (await generate()).deliverable;
  // An unknown field stands first and identity has only two fields, to show that nothing is
  // dropped, filled in or reordered. The angle brackets test the escaping in the html.
  const doc = { zebra: 1, ...content.doc, identity: { headline: "<Analyst>", name: "Mara Berg" } };
  // Each save claims revision 1, as a tab would that never heard of a newer one.
  const save = (sent: object) => ask("ce_save_document", { id, doc: sent, baseRevision: 1 });
  await save(doc);
  // The same doc again is a repeated request: it succeeds in spite of the old baseRevision, and
  // the revision stays 2.
  expect(await save(doc)).toMatchObject({ status: 200, deliverable: { revision: 2 } });
  expect(await save(content.doc)).toMatchObject({ status: 409, code: "stale_revision", deliverable: { revision: 2 } });

  const { deliverable } = await ask("ce_get_deliverable", { id });
  // Compared as text, so the order of the keys counts too.
  expect(JSON.stringify(deliverable.content.doc)).toBe(JSON.stringify(doc));
  // The name in cv follows the edited doc, while the claims stay as they were written.
  expect(deliverable.content).toMatchObject({ cv: { name: "Mara Berg" }, claims: content.claims });
  expect(deliverable.html).toContain("&lt;Analyst&gt;");
  // An edit does not make the document outdated: the material is unchanged, so the edited version
  // is reused.
  expect((await generate()).deliverable).toMatchObject({ id, revision: 2, reused: true });
  const stranger = await applicant(backend, MARA);
  expect(await stranger.ask("ce_save_document", { id, doc: content.doc })).toMatchObject({ status: 404 });
});

test("a change is reworded in the document while its line stands there, and the trace sees what is gone", async () => {
  // Gives the résumé a profile that the writing changes, so that entry 0 of the change log is the
  // profile line.
  const resume = MARA.replace(/Data analyst with .* platform\./, "Data analyst who counts for costumers.");
  const { ask, generate } = await applicant(backend, resume);
  const { id, change_log } = (await generate()).deliverable;
  const edit = (text: string) => ask("ce_change_edit", { id, index: 0, text });
  // Lists the labels that the trace could not find. The id "unknown" goes along to show that it
  // does not spoil the answer for the real one.
  const lost = async () => {
    const { groups }: DocsTrace = await ask("ce_docs_trace", { ids: [id, "unknown"] });
    expect(groups.map((group) => group.id)).toContain("timeline");
    return groups.flatMap(({ items }) => items.flatMap(({ label, found }) => (found ? [] : label)));
  };
  expect(await edit(change_log[0].new)).toMatchObject({ unchanged: true, deliverable: { revision: 1 } });
  const { deliverable, foundInDocument } = await edit("Analyst who counts.");
  expect(foundInDocument).toBe(true);
  expect(deliverable).toMatchObject({ revision: 2, content: { cv: { profile: "Analyst who counts." } } });
  expect(await lost()).toEqual([]);

  // Removes both lines from the JSON as text, which leaves empty strings and keeps the structure
  // whole.
  const without = JSON.stringify(deliverable.content.doc).replace("Analyst who counts.", "").replace(WASTE, "");
  await ask("ce_save_document", { id, doc: JSON.parse(without) });
  // The save before this made revision 3. The line is gone, so only the change log takes the new
  // words and the revision stays 3.
  expect(await edit("Analyst.")).toMatchObject({
    foundInDocument: false,
    deliverable: { revision: 3, change_log: [{ new: "Analyst." }] },
  });
  expect(await lost()).toEqual([expect.stringContaining("Reduced food waste")]);
});

test("much material is written and traced whole, outside the answering process", async () => {
  const { ask, generate } = await applicant(backend, MARA);
  // Each claim has 918 characters: 18 for "Counted 100 crates" and 45 times 20 after it. The
  // numbers 100 to 115 keep the sixteen apart.
  const claims = Array.from(
    { length: 16 },
    (_, at) => `Counted ${100 + at} crates${" and yet more crates".repeat(45)}`,
  );
  for (const claim of claims) await ask("ce_save_card", { card: { claim } });
  const { deliverable } = await generate();
  // Looks for each claim in full, so text that was cut short would be listed here.
  expect(claims.filter((claim) => !deliverable.html.includes(claim))).toEqual([]);
  const { groups }: DocsTrace = await ask("ce_docs_trace", { ids: [deliverable.id] });
  // Sixteen of the 28 are the claims added above, and the trace has to find each one.
  expect(groups.find(({ id }) => id === "evidence")).toMatchObject({ found: 28, total: 28 });
});
