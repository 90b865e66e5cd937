/*
 * Drives the check and improvement of a résumé through the backend's actions, as a client would,
 * and judges the result mostly by the plain text of the page. `withResume` makes a fresh applicant
 * with a generated résumé, and its helpers send the current check along with each action. The
 * usual path is to answer the plan's questions, improve or rewrite, and then read the résumé, the
 * score or the refusal. All tests share one backend and one model server, so a test that changes
 * what the model plays has to put it back.
 */
import { afterAll, expect, test } from "vitest";
import { atsCheckResume } from "../../core/ats/check";
import type { DeliverableSummary, ResumeDeliverable } from "../../core/contract/deliverable";
import type { OpenItem, RecheckPlan } from "../../core/contract/recheck";
import type { EvidenceCard } from "../../core/contract/workspace";
import { wzFindingKey } from "../../core/evidence/clarifications";
import { plainTextOf } from "../../core/writing/improve/estimate";
import { applicant } from "../documents/testing/applicant";
import { modelServer, wording } from "../model/testing/model-server";
import { testBackend } from "../testing/backend";

/**
 * Used in the résumé, as the words that find its question, and as the start of the improved line,
 * so all three stay the same.
 */
const ROUTES = "Planned the routes of the vans";
/**
 * Lacks on purpose what the check asks for: there is no phone number, the roles have years without
 * months, two of the lines have no figure, and no degree is named. The tests fill these gaps with
 * answers.
 */
const RESUME = `Ada Example
ada@example.org
Experience
Dispatcher, Kestrel Logistics   2019 – 2023
• ${ROUTES}
• Cut late deliveries from 9% to 4%
Driver, Heron Freight   2015 – 2019
• Loading of parcels at the depot
Skills
Excel, Route planning, Customs`;

/**
 * Broken from the start, so what changes in most tests comes from the rules and the answers, not
 * from a model.
 */
const model = await modelServer("broken");
const backend = await testBackend(model.settings);
afterAll(() => {
  model.close();
  return backend.services.database.close();
});

/**
 * Each call makes another applicant, so a test can change the résumé freely, or call twice to have
 * two people.
 */
async function withResume(text = RESUME) {
  const person = await applicant(backend, text);
  const { ask } = person;
  // The first generated document stays the subject, even when a test generates another one later.
  const { id } = (await person.generate()).deliverable;
  const resume = async (): Promise<ResumeDeliverable> => (await ask("ce_get_deliverable", { id })).deliverable;
  // Read afresh at each call, never kept, because nearly every action may change the page.
  const page = async () => plainTextOf((await resume()).content.doc);
  const check = async () => atsCheckResume({ text: await page() });
  // The fields come last, so a test can put another `id` in place of its own. The check is made
  // from the page of this applicant in any case.
  const send = async (action: string, fields: object = {}) => ask(action, { id, check: await check(), ...fields });
  // More than a reading: asking for the plan also stores the topics by which later answers find
  // their places.
  const plan = async (fields?: object): Promise<RecheckPlan> => (await send("ce_doc_recheck_plan", fields)).plan;
  return {
    ...person,
    id,
    resume,
    page,
    check,
    send,
    plan,
    // The first in the list, which is this résumé as long as the test has not generated another.
    listed: async (): Promise<DeliverableSummary> => (await ask("ce_get_workspace")).deliverables[0],
    /** Each answer goes to the first question that has its words. */
    async answer(given: Record<string, string>) {
      // The keys are taken from the plan that the backend has just made, so a test names a
      // question by some of its words and need not know its key.
      const { questions } = await plan();
      const answers = Object.entries(given).map(([words, answer]) => {
        const question = questions.find(({ label }) => label.includes(words))?.key;
        // Fails here with the words that found no question, instead of later with an answer that
        // had no effect.
        expect(question, words).toBeDefined();
        return { key: question, question, answer };
      });
      await ask("ce_answers_save", { answers, source: "recheck" });
    },
    async edit(old: string, text: string) {
      // Replaces in the JSON of the whole document, so each place that has the words changes.
      // Neither text may contain a quotation mark or a backslash, which JSON writes differently.
      const doc = JSON.parse(JSON.stringify((await resume()).content.doc).replaceAll(old, text));
      await ask("ce_save_document", { id, doc });
    },
  };
}

// Follows one set of answers through the score, the change log and a second kind of résumé.
test("real answers raise the score, stand in the log, and are in every later version", async () => {
  const ada = await withResume();
  const { workspace, evidence } = await ada.ask("ce_get_workspace");
  await ada.answer({
    "phone number": "It is +44 7700 900123.",
    [ROUTES]: "about 60 a day",
    "Kestrel Logistics” (2019": "From March 2019 to April 2023",
    "Heron Freight” (2015": "05/2015 - 02/2019",
    skills: "SAP, SQL, Jira, Outlook, forklift driving",
    degree: "BSc Geography, University of Leeds, 09/2011 – 06/2014",
  });
  // Taken after the answers are saved: they do not touch the page until the improvement, so this
  // is still the old score.
  const before = await ada.check();
  expect(await ada.send("ce_doc_improve")).toMatchObject({
    unchanged: false,
    still: [],
    withdrawn: [],
    applied: expect.arrayContaining([expect.objectContaining({ old: ROUTES, new: `${ROUTES} (about 60 a day)` })]),
  });
  // Checked on the new page, so the gain is measured on the text itself and not on what the
  // improvement reports.
  const after = await ada.check();
  const passed = after.checks.flatMap(({ id, status }) => (status === "pass" ? id : []));
  expect(passed).toEqual(expect.arrayContaining(["phone", "dates", "skills", "sections"]));
  expect(after.score).toBeGreaterThan(before.score);

  // Answers arrive as typed and leave tidied: the sentence around the phone number is gone, “From
  // March 2019 to April 2023” is a range with a dash, and the skill has a capital.
  const news = ["+44 7700 900123", "March 2019 – April 2023", `${ROUTES} (about 60 a day)`, "Forklift driving"];
  expect((await ada.resume()).change_log.map((change) => change.new)).toEqual(expect.arrayContaining(news));
  // A second improvement with the same answers has to find nothing to do, or “(about 60 a day)”
  // would be added again.
  expect(await ada.send("ce_doc_improve")).toMatchObject({ unchanged: true, applied: [] });
  // Another kind of résumé is written from the facts, not copied from the improved page, so this
  // shows that the answers are kept apart from the version.
  const later = plainTextOf((await ada.generate({ kind: "recruiter_resume" })).deliverable.content.doc);
  for (const text of news) expect(later).toContain(text);
  // Neither the evidence nor the source text takes in the answers.
  expect(await ada.ask("ce_get_workspace")).toMatchObject({
    evidence,
    workspace: { source_text: workspace.source_text },
  });
});

test("an answer that cannot be used changes nothing and is told why; a no is not asked again", async () => {
  const ada = await withResume();
  // What the rules mend by themselves comes first.
  await ada.send("ce_doc_improve");
  // With the mending done, any later difference could come only from the answers below.
  const written = await ada.resume();
  // Three answers that cannot be used, each for another reason, and one plain no: a phone number
  // that is too short, an amount without a number, a single date where two are needed, and “None”
  // for the degree.
  await ada.answer({ "phone number": "12345", [ROUTES]: "a lot", "Heron Freight” (2015": "May 2015", degree: "None" });
  const { unchanged, still } = await ada.send("ce_doc_improve");
  expect([unchanged, await ada.resume()]).toEqual([true, written]);
  // Three entries for four answers: the no counts as an answer and is not complained about.
  expect(still).toEqual([
    expect.stringContaining("no phone number in “12345”"),
    expect.stringContaining("“a lot” has no number"),
    expect.stringContaining("“May 2015” does not give a start and an end"),
  ]);

  const { items, lost }: { items: OpenItem[]; lost: number } = await ada.send("ce_doc_open_items", { still });
  // Unused answers lead the list, in the order in which the improvement reported them.
  expect(items.slice(0, 3).map(({ why }) => why)).toEqual(still);
  // The points of the items add up to exactly what the score lacks of 100, so none is counted
  // twice or left out.
  expect(items.reduce((sum, { points }) => sum + points, 0)).toBe(lost);
  expect(items).toContainEqual(
    expect.objectContaining({ title: "Phone number", owner: "you", question: expect.stringContaining("phone number") }),
  );
  // Searched in the whole JSON, so the question may not come back in other words that still name a
  // degree.
  expect(JSON.stringify((await ada.plan()).questions)).not.toContain("degree");
});

test("what is typed at a fix goes under the role that it names, else under that of today", async () => {
  const ada = await withResume();
  // Asked for its effect: it stores the topics, and the answer below is given without looking at
  // the plan.
  await ada.plan();
  const [named, unnamed] = ["Delivered 120 parcels a day at Heron Freight", "Trained 25 new drivers on the scanners"];
  const question = "Results with numbers";
  // One answer with two lines. Each line is placed by itself, the first by the employer it names,
  // the second, which names none, under the newer role.
  const answers = [{ key: wzFindingKey(question), question, answer: `${named}\n${unnamed}`, decision: "provided" }];
  await ada.ask("ce_answers_save", { answers, source: "finding" });
  const { applied } = await ada.send("ce_doc_improve");
  expect(applied).toContainEqual(expect.objectContaining({ where: "Heron Freight", new: named }));
  expect(applied).toContainEqual(expect.objectContaining({ where: "Kestrel Logistics", new: unnamed }));
});

test("the rules mend an opening by themselves, unless the person said to leave it, in whichever language", async () => {
  // Swaps in one line with an opening to mend, and takes the other noun opening away. Otherwise
  // the improvement after “ignored” would have something else to mend and could not be unchanged.
  const ada = await withResume(
    RESUME.replace("Cut late deliveries from 9% to 4%", "Preparation of the weekly rota").replace("Loading of", "All"),
  );
  const title = "Lines that start with what you did";
  expect((await ada.plan()).fixes).toContainEqual({
    title,
    what: expect.stringContaining("becomes “Prepared the weekly rota”"),
    isMendable: true,
    needsAnswer: false,
  });
  expect((await ada.send("ce_doc_open_items", { still: [] })).items).toContainEqual(
    expect.objectContaining({ title, owner: "writer" }),
  );
  // Found by the mended words, since the title is in German here. The key is then made from that
  // German title.
  const german = (await ada.plan({ uiLang: "de" })).fixes.find((fix) => fix.what.includes("Prepared"))?.title;
  const decide = (decision: string) =>
    ada.ask("ce_answers_save", {
      answers: [{ key: wzFindingKey(german), question: german, answer: "", decision }],
      source: "finding",
    });
  // Decided under the German title, while the improvement runs without `uiLang`: the decision has
  // to count for the same finding in another language.
  await decide("ignored");
  expect((await ada.send("ce_doc_improve")).unchanged).toBe(true);
  // Takes the earlier decision back under the same key, after which the same improvement does
  // change the line.
  await decide("auto");
  await ada.send("ce_doc_improve");
  expect(await ada.page()).toContain("• Prepared the weekly rota");
  // The rewrite comes to the same text as the improvement, so it reports no change.
  expect((await ada.send("ce_doc_rewrite")).unchanged).toBe(true);
});

test("the person's own edits outlive an improvement and a rewrite, and no restore takes one back", async () => {
  const ada = await withResume();
  await ada.answer({ [ROUTES]: "about 60 a day", "phone number": "+44 7700 900123" });
  // Edits the very line that the answer was for, before the answer has been used.
  await ada.edit(ROUTES, "Planned the routes of our blue vans");
  // The figure has no place any more, because the line now belongs to the person. It is reported,
  // not forced in; the phone number goes in without a word.
  expect((await ada.send("ce_doc_improve")).still).toEqual([expect.stringContaining("(about 60 a day)")]);
  await ada.send("ce_doc_rewrite");
  // The `s` flag lets the dot cross line ends: the number stands in the head and the edited line
  // further down.
  expect(await ada.page()).toMatch(/900123.*our blue vans/s);
  // The old line must not return beside the edited one.
  expect(await ada.page()).not.toContain(`• ${ROUTES}`);

  // An edit made after our last change is what makes the restore refuse.
  await ada.edit("Customs", "Customs law");
  expect((await ada.send("ce_doc_restore")).status).toBe(409);
  expect(await ada.page()).toContain("Customs law");
});

test.each([
  ["our change alone", undefined],
  ["an edit by hand", true],
])("a superseded résumé tells whose text it held: %s", async (_, hasOwnText) => {
  const ada = await withResume();
  await ada.answer({ "phone number": "+44 7700 900123" });
  await ada.send("ce_doc_improve");
  if (hasOwnText) await ada.edit("Customs", "Customs law");
  // Forced, so that a second résumé is made and the first becomes the superseded one.
  await ada.generate({ force: true });
  // The newest comes first, so the second entry is the old one. Its revision above 1 shows that it
  // did change, and `hasOwnText` tells by whom.
  const [, before] = (await ada.ask("ce_get_workspace")).deliverables;
  expect([before.id, before.revision > 1, before.hasOwnText]).toEqual([ada.id, true, hasOwnText]);
});

// Counts revisions: the résumé starts at 1, the improvement makes 2, the rewrite 3 and the restore
// 4. A restore is a new revision, not a return to the old number.
test("a restore goes back to before the first change, once, with that version's score", async () => {
  const ada = await withResume();
  const [first, { score }] = [await ada.resume(), await ada.check()];
  await ada.send("ce_doc_score_save");
  await ada.answer({ "phone number": "+44 7700 900123" });
  await ada.send("ce_doc_improve");
  // Gives the rewrite something to change; without a change nothing would be saved.
  await ada.answer({ skills: "SAP, SQL" });
  // With `keepBaseline` the way back still leads to the version before the improvement. Without
  // it, it would lead to the improved one.
  expect((await ada.send("ce_doc_rewrite", { keepBaseline: true })).rewritten).toBe(true);
  await ada.send("ce_doc_restore");
  // The second restore does nothing: the revision stays 4 and is not raised to 5.
  await ada.send("ce_doc_restore");
  expect(await ada.resume()).toEqual({ ...first, revision: 4 });
  // Nobody saved a score after the restore, so this is the one that was saved for the first
  // version.
  expect(await ada.listed()).toMatchObject({ atsScore: score, atsRevision: 4 });

  // The answers are not lost with the version.
  await ada.send("ce_doc_improve");
  // Saved twice for the same revision. The second must not push the new score into `prevScore`,
  // which would lose the one to compare with.
  await ada.send("ce_doc_score_save");
  await ada.send("ce_doc_score_save");
  expect(await ada.page()).toContain("900123");
  expect(await ada.listed()).toMatchObject({ prevScore: score, atsScore: (await ada.check()).score, atsRevision: 5 });
});

/**
 * The same words as in the résumé, and also the claim by which the test finds its card.
 */
const LATE = "Cut late deliveries from 9% to 4%";

test.each([
  ["its card is taken back", { confidence: "needs_confirmation" }],
  ["its figures are corrected", { claim: "Cut late deliveries a little" }],
])("no restore brings a line back when %s", async (_, card) => {
  const ada = await withResume();
  const { cards }: { cards: EvidenceCard[] } = await ada.ask("ce_get_workspace");
  expect(await ada.page()).toContain("9% to 4%");
  const { id } = cards.find(({ claim }) => claim === LATE) ?? {};
  expect((await ada.ask("ce_save_card", { card: { id, ...card } })).status).toBe(200);

  // A withdrawn line leaves no way back, since the earlier version still holds words that the
  // evidence no longer bears out.
  expect((await ada.send("ce_doc_rewrite")).withdrawn).toContainEqual(expect.stringContaining("9% to 4%"));
  await ada.send("ce_doc_restore");
  // Looks at the page rather than at the status of the restore: what counts is that the figure is
  // gone.
  expect(await ada.page()).not.toContain("9%");
});

test("a score that arrives after an edit is not taken for the edited version's", async () => {
  const ada = await withResume();
  await ada.edit("Customs", "Customs law");
  // The edit has made revision 2, but the score names 1, as one would that was reckoned before the
  // edit.
  await ada.send("ce_doc_score_save", { revision: 1 });
  expect((await ada.listed()).atsScore).toBeUndefined();
});

test("a model words only what is new in an improvement, and what it makes up stays out", async () => {
  const saying = (reword: (text: string) => string) => {
    model.plays = wording(reword);
  };
  // Set before the résumé is made, because generating it already asks for wordings, and this one
  // has to be among those that are kept.
  saying((text) => text.replace("parcels at the depot", "parcels in the depot"));
  const ada = await withResume();
  await ada.answer({ [ROUTES]: "about 60 a day" });
  // Adds a figure that no fact has to whatever text the model is asked to word.
  saying((text) => `${text} and saved $2M`);
  await ada.send("ce_doc_improve");
  // Broken again for the rewrite below, which therefore has to live on the kept wordings. It also
  // leaves the shared server as the other tests expect it.
  model.plays = "broken";
  expect((await ada.resume()).blocked).toContainEqual(
    expect.objectContaining({ reason: expect.stringContaining("$2M") }),
  );
  await ada.send("ce_doc_rewrite");
  // “in the depot” is the wording from the first generation. It outlives both the invented figure
  // and a model that gives nothing.
  expect(await ada.page()).toMatch(/about 60 a day.*parcels in the depot/s);
  expect(await ada.page()).not.toContain("$2M");
});

test("nobody touches another's résumé, and one whose evidence is gone is not emptied", async () => {
  const [ada, other] = [await withResume(), await withResume()];
  // `still` is there for the open items, which need it. A stranger is told 404, the same as for a
  // résumé that does not exist.
  for (const name of ["score_save", "recheck_plan", "improve", "rewrite", "restore", "open_items"])
    expect((await other.send(`ce_doc_${name}`, { id: ada.id, still: [] })).status, name).toBe(404);

  const written = await ada.resume();
  // Takes away all the cards that the résumé rests on; with one left, the rewrite would not be
  // refused on this ground.
  for (const id of written.evidence_ids) await ada.ask("ce_delete_card", { id });
  expect((await ada.send("ce_doc_rewrite")).status).toBe(409);
  expect(await ada.resume()).toEqual(written);
});
