/*
 * Drives the backend through its actions, as a device would, and checks what a diagnosis stores
 * and what later actions make of it: cards, answers, the brief, a reset, the export and the
 * deletion. The tests share one backend and one database, so they keep apart by owner key, which
 * client() hands out. Within a test the order of calls matters: a diagnosis comes first as a rule,
 * then changes by the person, then a second diagnosis or a reading that must still show them.
 */
import { afterAll, beforeAll, expect, test } from "vitest";
import { atsScreen } from "../../core/ats/screen";
import type { EvidenceCard, PriorityIssue } from "../../core/contract/workspace";
import { wzFindingKey } from "../../core/evidence/clarifications";
import { testResume } from "../../core/evidence/testing/facts";
import { BUYER } from "../../core/evidence/testing/material";
import { plainTextOf } from "../../core/writing/improve/estimate";
import { sampleJobs } from "../jobs/samples/jobs";
import { addJobs } from "../store/jobs";
import { askingAs, signedInPerson, type TestBackend, testBackend } from "../testing/backend";
import { factsInWork } from "./facts";

let backend: TestBackend;
beforeAll(async () => {
  // The jobs are made and added by the backend's clock, not by the real time, so their dates fit
  // what the backend takes for now.
  backend = await testBackend();
  await addJobs(backend.services.database, [...sampleJobs(900, backend.clock.now)], backend.clock.now);
});
afterAll(() => backend.services.database.close());

let devices = 0;

/**
 * The default key is worked out anew at each call, so two calls without a key give two owners,
 * such as u_evidence1 and u_evidence2. A signed-in person brings their own key and headers.
 */
function client(ownerKey = `u_evidence${++devices}`, headers: Record<string, string> = {}) {
  const ask = askingAs(backend, ownerKey, headers);
  const sender = { network: "test", ownerKey, isSignedIn: false };
  return {
    ask,
    cards: async (): Promise<EvidenceCard[]> => (await ask("ce_get_workspace")).cards,
    workspace: async () => (await ask("ce_get_workspace")).workspace,
    // Goes past the actions and asks factsInWork directly, to show what the answers have changed
    // in the roles.
    facts: async () => (await factsInWork({ services: backend.services, ownerKey, sender })).facts,
  };
}

/**
 * Holds no rawText. A test adds it where the diagnosis should recognise the check as that of the
 * text sent.
 */
const checkOf = (text: string) => ({
  ...atsScreen({ text, fileName: "ada.pdf" }),
  checkedAt: backend.clock.now.toISOString(),
});

test("the road from a target to a brief, with the feed's terms and the check", async () => {
  const { ask, cards, workspace } = client();
  // With neither a résumé in work nor a confirmed profile, the reply has no workspace field at
  // all.
  expect(await ask("ce_get_workspace")).toEqual({ status: 200, cards: [], deliverables: [] });
  await ask("ce_save_target", {
    target: { roles: "Software Engineer; Chef", residence: "Oslo", voice: "calm and senior" },
  });
  // Changes are laid over the stored target: roles and residence stay, and the empty voice
  // replaces "calm and senior" instead of being passed over.
  await ask("ce_save_target", { target: { voice: "" } });
  const cvText = testResume("software-us");
  const sent = { cvText, atsCheck: { ...checkOf(cvText), rawText: cvText }, atsSourceLabel: "ada.pdf" };
  // The target was saved before there was a text. The diagnosis must fill that same evidence, not
  // start another, or the target would be gone below.
  expect(await ask("ce_diagnose", sent)).toMatchObject({ status: 200, startedNewResume: false });

  const { target, diagnosis, source_text, ats_check, stays_in_language } = await workspace();
  // Set only when the services have no model, which is the case in this backend.
  expect(stays_in_language).toBe("en");
  // No check was stored, so the diagnosis took over the one sent along. The rawText is kept apart
  // from the check, hence the comparison with a check that has none.
  expect(ats_check).toEqual(checkOf(cvText));
  expect([target, source_text]).toEqual([{ roles: "Software Engineer; Chef", residence: "Oslo", voice: "" }, cvText]);
  expect(diagnosis.ats).toEqual({ score: sent.atsCheck.score, sourceLabel: "ada.pdf" });
  expect(diagnosis.executive.strongestAssets.join()).toContain("which sample postings for “Software Engineer” ask for");

  // The role is named already, so what is refused here is a brief without a confirmed card.
  expect((await ask("ce_brief")).status).toBe(400);
  // The first card stays unconfirmed and the second gets confirmed. The brief may build on the
  // second, and must list the claim of the first as still to be confirmed.
  const [open, chosen] = await cards();
  await ask("ce_save_card", { card: { id: chosen?.id, confidence: "confirmed" } });
  const { brief } = await ask("ce_brief");
  expect(brief.bestEvidence).toEqual([{ cardId: chosen?.id, why: expect.stringContaining("31%") }]);
  expect(brief).toMatchObject({
    locationExplanation: "Lives in: Oslo",
    separateVariantsAdvice: expect.stringContaining("Chef"),
  });
  // The list of claims to confirm may well name the figure, so it is emptied before the rest of
  // the brief is searched.
  expect(JSON.stringify({ ...brief, claimsNeedingConfirmation: [] })).not.toContain("2M invoices");
  expect(brief.claimsNeedingConfirmation).toContain(open?.claim);
  expect((await workspace()).positioning_brief).toEqual(brief);
  // Reading in another language writes the stored brief anew. The patterns below leave out the
  // first letter, so a capital makes no difference.
  const { positioning_brief: inGerman } = (await ask("ce_get_workspace", { uiLang: "de" })).workspace;
  expect([brief, inGerman].map((told) => told.primaryValueProposition)).toEqual([
    expect.stringMatching(/ost recently/),
    expect.stringMatching(/uletzt/),
  ]);
});

test("a second diagnosis keeps what was confirmed, edited, answered, added or removed, and adds no doubles", async () => {
  const { ask, cards } = client();
  await ask("ce_diagnose", { cvText: BUYER, notes: "Opened the Porto office in a year." });
  const [one, two, three, four] = (await cards()).map(({ id }) => id);
  // A confirmation, two edits and, without an id, a new card. They concern different cards, so
  // they can be sent at the same time.
  const patches = [
    { id: one, confidence: "confirmed" },
    { id: two, claim: "Built the stock dashboard" },
    { id: three, result: "Fewer gaps", answers: [{ q: "What changed?", a: "Fewer gaps", skipped: false, at: "" }] },
    { claim: "Trained two apprentices" },
  ];
  await Promise.all(patches.map((card) => ask("ce_save_card", { card })));
  await ask("ce_delete_card", { id: four });
  const before = await cards();
  // Seven cards: six from the résumé and one from the note, less the removed one, plus the added
  // one. Editing the claim or the result, as in the second and third, does not confirm a card.
  expect(before.map(({ confidence }) => confidence === "confirmed")).toEqual([
    true,
    false,
    false,
    false,
    false,
    false,
    true,
  ]);

  // Neither text nor notes are sent, so the diagnosis takes the text of the résumé in work. The
  // note's card has to stay all the same.
  await ask("ce_diagnose", { force: true, uiLang: "de" });
  expect(await cards()).toEqual(before);
  // Removing a card hides it but keeps its row. Made active again, it returns to fourth place with
  // its details.
  await ask("ce_save_card", { card: { id: four, active: true } });
  expect((await cards())[3]).toMatchObject({ id: four, scale: "14 suppliers" });
});

test("a note is given to a job by its owner and stays there, and an unfilled frame is no answer", async () => {
  const { ask, cards } = client();
  const sent = { cvText: BUYER, notes: "less leather wasted: 4 hides a week, now one" };
  await ask("ce_diagnose", sent);
  // Reads the cards afresh at each call, because the note's card is looked at before and after the
  // changes.
  const note = async () => (await cards()).find(({ source }) => source === "Notes");
  const { places } = await ask("ce_line_places");
  const id = (await note())?.id;
  // A place that is none of the résumé's jobs is refused, and so is a result whose brackets were
  // never filled in.
  expect((await ask("ce_save_card", { card: { id, place: "Baker, Nowhere" } })).status).toBe(409);
  expect((await ask("ce_save_card", { card: { id, result: "[What] went from [before] to [after]." } })).status).toBe(
    400,
  );
  await ask("ce_save_card", { card: { id, place: places[1].name } });
  await ask("ce_diagnose", { ...sent, force: true });
  // The place given by the owner outlives the second diagnosis of the same material, and the
  // refused frame has left no result behind.
  expect(await note()).toMatchObject({ entry: places[1].name, result: "" });
});

test("cards are their owner's, and another résumé starts with none of them", async () => {
  const [ada, eve] = [client(), client()];
  await ada.ask("ce_diagnose", { cvText: BUYER });
  const [card] = await ada.cards();
  // Another owner's card is answered like one that does not exist, with 404, so the reply does not
  // tell that it is there.
  for (const [action, fields] of [
    ["ce_save_card", { card: { id: card?.id, claim: "Mine" } }],
    ["ce_delete_card", { id: card?.id }],
  ] as const)
    expect((await eve.ask(action, fields)).status).toBe(404);
  // The text is new, but the check sent along is still that of the résumé before. It must not lend
  // its score to the new one, so the workspace has no "ats".
  expect(await ada.ask("ce_diagnose", { cvText: testResume("shop-uk"), atsCheck: checkOf(BUYER) })).toMatchObject({
    startedNewResume: true,
  });
  expect(JSON.stringify(await ada.ask("ce_get_workspace"))).not.toMatch(/Nordlicht|"ats":/);
  // This time no new résumé starts, as the empty text stands for the one in work. The check is
  // left out because its rawText belongs to a different résumé.
  await ada.ask("ce_diagnose", { cvText: "", atsCheck: { ...checkOf(BUYER), rawText: BUYER } });
  expect((await ada.workspace()).diagnosis.ats).toBeUndefined();
});

test("nothing is stored before confidential content is acknowledged", async () => {
  const { ask, workspace } = client();
  const sent = { cvText: BUYER, notes: "password: hunter22", uiLang: "de" };
  // The refusal comes before the first write, so the workspace below is still undefined. The
  // warnings are told in the language of the request.
  expect(await ask("ce_diagnose", sent)).toMatchObject({
    status: 409,
    needsAcknowledgement: true,
    warnings: ["ein Passwort"],
  });
  expect(await workspace()).toBeUndefined();
  expect((await ask("ce_diagnose", { ...sent, acknowledgeSensitive: true })).status).toBe(200);
});

test("what a finding leaves to the writer is mended in the résumé that is written", async () => {
  const { ask, cards, workspace } = client();
  // Puts three faults into the résumé, one for each title expected below: an unusual heading, an
  // opening that names a duty, and praise without proof.
  const cvText = BUYER.replace("\nExperience\n", "\nPLACES\n")
    .replace("Negotiated contracts", "Responsible for negotiating contracts")
    .replace("Fluent in supplier talks across Asia.", "A motivated team player.");
  await ask("ce_diagnose", { cvText, atsCheck: { ...checkOf(cvText), rawText: cvText } });
  const { priorityIssues } = (await workspace()).diagnosis;
  const mended = priorityIssues.filter(({ mendedBy }: PriorityIssue) => mendedBy === "writer");
  expect(mended.map(({ title }: PriorityIssue) => title).sort()).toEqual([
    "Openings that hide what you did",
    "Standard section headings",
    "Your summary praises without proof",
  ]);

  // Confirms each card, so that the writer may use them all.
  for (const { id } of await cards()) await ask("ce_save_card", { card: { id, confidence: "confirmed" } });
  const { deliverable } = await ask("ce_generate", { kind: "ats_resume", language: "en" });
  const written = plainTextOf(deliverable.content.doc);
  expect(written).toContain("• Negotiated contracts with 14 suppliers");
  expect(written).not.toMatch(/Responsible for|team player/);
  // The written résumé goes through the same screen as the one sent, which shows that the heading
  // is mended in the text itself.
  expect(atsScreen({ text: written }).checks.find(({ id }) => id === "sections")?.status).toBe("pass");
});

test("answers merge by key, show in the target, and still reach the facts after a diagnosis in another language", async () => {
  const { ask, workspace, facts } = client();
  // Without the dates of one job and without the phone number, the diagnosis has at least two
  // questions to ask, the dates first.
  await ask("ce_diagnose", { cvText: BUYER.replace("    01/2018 - 02/2021", "").replace("| +49 30 5550 1234", "") });
  const [dates, other] = (await workspace()).diagnosis.missingEvidence;
  const save = (source: string, ...answers: object[]) => ask("ce_answers_save", { source, answers });
  await save("finding", { key: "finding:x", question: "X", answer: "", decision: "ignored" });
  await save(
    "guided",
    { key: dates, question: dates, answer: "2016 - 2020" },
    { key: other, question: other, answer: "Soon gone" },
  );
  // A blank answer takes back the one stored under its key. The reply holds the answers of the
  // saved source, so the ignored finding does not show here but does in ce_answers below.
  expect((await save("guided", { key: other, question: other, answer: " " })).answers).toMatchObject([{ key: dates }]);
  expect((await ask("ce_answers")).answers).toMatchObject([
    { decision: "ignored", source: "finding" },
    { source: "guided" },
  ]);

  // Clarifications written into the target give way to those made from the answers when the
  // workspace is read.
  await ask("ce_save_target", { target: { clarifications: "Q: Old\nA: text" } });
  await ask("ce_diagnose", { uiLang: "th" });
  // The question keeps the words in which it was answered, though the diagnosis is now told in
  // another language. The ignored finding adds nothing.
  expect((await workspace()).target.clarifications).toBe(`Q: ${dates}\nA: 2016 - 2020`);
  expect((await facts()).roles[1]?.period?.written).toBe("2016 - 2020");
});

test("a finding that was left as it is asks nothing in the next diagnosis", async () => {
  const { ask, workspace } = client();
  await ask("ce_diagnose", { cvText: BUYER.replace("    01/2018 - 02/2021", "") });
  const { priorityIssues, missingEvidence } = (await workspace()).diagnosis;
  const [{ title }] = priorityIssues;
  // The key is made from the title just as the backend expects it. A decision without an answer is
  // enough to silence the question.
  const answers = [{ key: wzFindingKey(title), question: title, answer: "", decision: "ignored" }];
  await ask("ce_answers_save", { source: "finding", answers });
  await ask("ce_diagnose");
  // The question of the first finding is gone, and the others stay in their order.
  expect((await workspace()).diagnosis.missingEvidence).toEqual(missingEvidence.slice(1));
});

test("findings and questions are told in the language of who reads them, with what was answered in another one", async () => {
  const { ask } = client();
  const read = async (uiLang: string) => (await ask("ce_get_workspace", { uiLang })).workspace;
  // The earlier job now ends in 06/2019 and the next begins in 03/2021, which makes a gap. Its end
  // date reads the same in each language, so the test finds question and title by it.
  await ask("ce_diagnose", { cvText: BUYER.replace("01/2018 - 02/2021", "01/2018 - 06/2019") });
  const isOfGap = (text: string) => /06\/2019/.test(text);
  const { missingEvidence, priorityIssues } = (await read("en")).diagnosis;
  const [question, title] = [
    missingEvidence.find(isOfGap),
    priorityIssues.map((one: { title: string }) => one.title).find(isOfGap),
  ];
  await ask("ce_answers_save", {
    source: "guided",
    answers: [
      { key: question, question, answer: "I looked after my father." },
      { key: wzFindingKey(title), question: title, answer: "", decision: "ignored" },
    ],
  });

  // Reading in German has the diagnosis told anew, and files the stored answers under the keys of
  // the new wording.
  const german = await read("de");
  const told = german.diagnosis.priorityIssues.map((one: { title: string }) => one.title).find(isOfGap);
  expect(told).toBe("Eine Lücke von 06/2019 bis 03/2021");
  // The gap is still among the findings, but it was answered, so it is not asked about again.
  expect(german.diagnosis.missingEvidence.filter(isOfGap)).toEqual([]);
  const { answers } = await ask("ce_answers");
  expect(answers.map(({ key }: { key: string }) => key)).toContain(wzFindingKey(told));
  expect(answers.map(({ answer }: { answer: string }) => answer)).toContain("I looked after my father.");
});

test("an answer to a question that the page still shows in the language before finds its place", async () => {
  const { ask, facts } = client();
  await ask("ce_diagnose", { cvText: BUYER.replace("    01/2018 - 02/2021", "") });
  const { missingEvidence } = (await ask("ce_get_workspace", { uiLang: "en" })).workspace.diagnosis;
  // Only the stored diagnosis turns German. The question in hand is still the English one, like
  // that of a page opened earlier, and its answer must reach the second role.
  await ask("ce_get_workspace", { uiLang: "de" });
  const [question] = missingEvidence;
  await ask("ce_answers_save", { source: "guided", answers: [{ key: question, question, answer: "2016 - 2020" }] });
  expect((await facts()).roles[1]?.period?.written).toBe("2016 - 2020");
});

test("a reset empties the evidence in work and no other", async () => {
  const { ask, cards } = client();
  // The second diagnosis starts another résumé, which is then the one in work. The first is there
  // to show what a reset leaves alone.
  const { activeResumeId: first } = await ask("ce_diagnose", { cvText: BUYER });
  const { activeResumeId: id } = await ask("ce_diagnose", { cvText: testResume("shop-uk") });
  await ask("ce_save_target", { target: { roles: "Barista" } });
  // The word must be in capitals, and the evidence named must be the one in work, or nothing is
  // reset.
  expect((await ask("ce_evidence_reset", { confirm: "reset" })).status).toBe(400);
  expect((await ask("ce_evidence_reset", { confirm: "RESET", evidenceId: first })).code).toBe("evidence_mismatch");
  expect((await ask("ce_evidence_reset", { confirm: "RESET", evidenceId: id })).evidenceId).toBe(id);
  // The résumé keeps its id but loses its text, target and cards. With no text there is no
  // stays_in_language either.
  expect(await ask("ce_get_workspace")).toEqual({
    status: 200,
    workspace: { target: {}, source_text: "" },
    cards: [],
    deliverables: [],
    evidence: { id },
  });
  await ask("ce_resume_open", { id: first });
  expect(await cards()).toHaveLength(6);
});

test("the export holds all of the owner's work and no secret; after deleting, no table holds a word of it", async () => {
  const { database } = backend.services;
  // A table that exists in this test alone. Its row must turn up in the export without the token,
  // and be gone after the deletion.
  await database.script("create table later_area (owner_key text, note text, refresh_token text)");
  const person = await signedInPerson(backend);
  const [own, neighbour] = [client(person.ownerKey, person.headers), client()];
  await neighbour.ask("ce_diagnose", { cvText: BUYER });
  await database.query("insert into later_area values ($1, 'Quokka note', 'opens-doors')", [person.ownerKey]);
  // The rare word marks what belongs to this person, so a search for it shows where their work is
  // stored.
  const texts = [testResume("student"), testResume("trades")].map((text, at) => `${text}\nQuokka ${at}`);
  for (const text of texts) {
    await own.ask("ce_ats_save", { check: checkOf(text), rawText: text, source: "upload" });
    // Sends no text: the résumé just saved with its check is the one in work.
    await own.ask("ce_diagnose");
    await own.ask("ce_save_card", { card: { claim: "Fed a Quokka" } });
  }
  await own.ask("ce_answers_save", {
    source: "guided",
    answers: [{ key: "k", question: "Q", answer: "Quokka answer" }],
  });
  await own.ask("track_application", { jobId: "Quokka-job", applicationStatus: "applied", sentResumeCv: true });

  // Casts whole rows to text, so the word is found in whichever column it stands. The table names
  // come from the database's own catalogue, so no table of the schema is left out.
  const tablesWith = async (word: string) => {
    const tables = await database.query<{ name: string }>(
      "select tablename as name from pg_tables where schemaname = current_schema()",
    );
    const rows = await Promise.all(
      tables.map(({ name }) => database.query(`select 1 from ${name} as row where row::text like $1`, [`%${word}%`])),
    );
    return tables
      .filter((_, at) => rows[at]?.length)
      .map(({ name }) => name)
      .sort();
  };
  const exported = (await own.ask("ce_export")).export;
  const holding = Object.keys(exported).filter((table) => JSON.stringify(exported[table]).includes("Quokka"));
  // The export must name exactly the tables in which the database holds the word. The next check
  // keeps two empty lists from passing as equal.
  expect(holding.sort()).toEqual(await tablesWith("Quokka"));
  expect(holding).toEqual(expect.arrayContaining(["cards", "evidences", "later_area", "resume_checks", "resumes"]));
  expect(exported.resumes).toHaveLength(2);
  // Neither the owner's key, the token, a password hash nor a word from the neighbour's résumé may
  // show in the export.
  for (const foreign of [person.ownerKey, "opens-doors", "password_hash", "Nordlicht"])
    expect(JSON.stringify(exported)).not.toContain(foreign);

  expect((await own.ask("ce_delete_all", { confirm: "delete" })).status).toBe(400);
  expect((await own.ask("ce_delete_all", { confirm: "DELETE" })).deleted).toMatchObject({ resumes: 2, evidences: 2 });
  // The search that found the tables before must now come back empty, while the neighbour still
  // has all six cards.
  expect(await tablesWith("Quokka")).toEqual([]);
  expect(await own.workspace()).toBeUndefined();
  expect(await neighbour.cards()).toHaveLength(6);
});
