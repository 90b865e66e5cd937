// All areas together: somebody's work stays theirs, stays whole, and goes whole.
import { afterAll, describe, expect, test } from "vitest";
import { atsScreen } from "../core/ats/screen";
import { testResume } from "../core/evidence/testing/facts";
import { modelServer } from "./model/testing/model-server";
import { newKey } from "./sign-in/tokens";
import type { Database } from "./store/engine/database";
import { testBackend } from "./testing/backend";
import { browserOf, signedUp } from "./testing/browser";
import { tablesWithRowsOf, testDatabase } from "./testing/databases";
import { type Ask, addPosting, wholeCareer } from "./testing/whole-career";
import { MOST_DOCUMENTS } from "./workspace/room";

/** Happens once, when the next transaction or write is about to begin. */
let meanwhile: (() => Promise<unknown>) | undefined;
async function interrupt() {
  const interruption = meanwhile;
  // Cleared before it runs, because the interruption sends requests through the same database and
  // would otherwise set itself off again without end.
  meanwhile = undefined;
  await interruption?.();
}
const stored = await testDatabase();
/**
 * The stored database with a gap for `meanwhile` just before a write. A request has done its
 * earlier reading by then, so the interruption falls between what it read and what it is about to
 * write.
 */
const database: Database = {
  ...stored,
  query: async (sql, parameters) => {
    // Matches the start of the statement as it is written, in lower case; other single statements
    // pass without a stop.
    if (sql.startsWith("insert into evidences")) await interrupt();
    return stored.query(sql, parameters);
  },
  transaction: (work, queue) => interrupt().then(() => stored.transaction(work, queue)),
};

/**
 * The model fails unless a test sets `plays`, and whoever does has to set it back, since the
 * server is shared.
 */
const model = await modelServer("broken");
const backend = await testBackend(model.settings, database);
const jobId = await addPosting(backend);
afterAll(() => {
  model.close();
  return database.close();
});

/**
 * Somebody without an account: the owner key in the fields is all that tells whose work it is.
 */
function device() {
  const ownerKey = newKey("u_");
  const ask: Ask = (action, fields) => browserOf(backend).ask(action, { ownerKey, ...fields });
  return { ownerKey, ask };
}

/**
 * Somebody with an account: the access token goes with each action, and the owner key is read from
 * the session for looking into the tables.
 */
async function member() {
  const email = `${newKey("")}@example.com`;
  const browser = await signedUp(backend, email, "correct horse battery");
  const { account, accessToken } = await browser.get("/auth/session");
  const ask: Ask = (action, fields) => browser.ask(action, fields, accessToken);
  return { browser, email, ownerKey: account.ownerKey, ask };
}

const exported = async (ask: Ask) => (await ask("ce_export")).export;

/** The actions that failed without a sentence of their own. */
async function failing(ask: Ask, requests: Record<string, object>) {
  const names = [];
  // One after the other, as some of these actions change what the next one reads. Refusals with
  // another status do not count, and the names show at once what broke.
  for (const [name, fields] of Object.entries(requests)) if ((await ask(name, fields)).status === 500) names.push(name);
  return names;
}

test("another person's cards, documents, runs, drafts and designs are neither shown nor changed", async () => {
  const victim = await member();
  // Marks the name and each bullet with a word that no other résumé here has, so a leak shows up
  // as plain text in a reply.
  const cvText = testResume("software-us").replace(/^.*/, "Quokka Quinn").replaceAll("• ", "• Quokka ");
  const { reading, changing, deleting, following } = await wholeCareer(victim.ask, jobId, cvText);
  const { job } = await victim.browser.post("/account/own-jds", { title: "Quokka keeper", description: "Quokka care" });
  const before = await exported(victim.ask);
  // These two are not repeated as they were: a stranger diagnoses a résumé of their own first, and
  // saves an empty document under the victim's id.
  const { ce_diagnose, ce_save_document, ...others } = { ...reading, ...changing, ...deleting, ...following };
  const { id } = ce_save_document;
  const requests = [
    ...Object.entries(others),
    ["ce_save_document", { id, doc: { identity: {}, sections: [] }, baseRevision: 0 }],
    ["ce_tailored_pdf", changing.complete],
    ["ce_resume_pdf", { id }],
    ["ce_builder_status", { deliverableId: id }],
    ["ce_builder_adopt", { deliverableId: id, mode: "add" }],
    ["improve", { jobId: job.id }],
  ] as const;

  for (const { ask } of [await member(), device()]) {
    await ask("ce_diagnose", { cvText: testResume("shop-uk"), acknowledgeSensitive: true });
    for (const [name, fields] of requests) {
      const reply = await ask(name, fields);
      // A refusal or an empty reply is fine, a crash is not.
      expect(reply.status, name).toBeLessThan(500);
      // A PDF is ruled out by its field, since its text could not be searched for the word.
      expect(JSON.stringify(reply), name).not.toMatch(/Quokka|"pdf"/);
    }
  }
  // Catches changes and deletions that answered politely but took effect all the same.
  expect(await exported(victim.ask)).toEqual(before);
}, 120_000);

test("anonymous work arrives whole in an account, and leaves whole with it", async () => {
  const [anonymous, person] = [device(), await member()];
  // The account has work of its own before the other arrives, so "keep-both" really has two to
  // keep.
  await person.ask("ce_diagnose", { cvText: testResume("shop-uk"), acknowledgeSensitive: true });
  const { reading } = await wholeCareer(anonymous.ask, jobId);
  const shown = (ask: Ask) => Promise.all(Object.entries(reading).map(([name, fields]) => ask(name, fields)));
  const before = await shown(anonymous.ask);
  // Shows that the check for empty tables at the end has something to find, the trace of model
  // calls included.
  expect(await tablesWithRowsOf(database, anonymous.ownerKey)).toContain("model_calls");

  await person.browser.post("/auth/resume-choice", { action: "keep-both", anonOwnerKey: anonymous.ownerKey });
  // The same requests, with the same ids, now give the account exactly what the anonymous device
  // was shown.
  expect(await shown(person.ask)).toEqual(before);
  await person.browser.post("/account/delete", { confirm: "DELETE", email: person.email });
  // The former anonymous key is checked too: rows left under it would outlive the account.
  for (const { ownerKey } of [anonymous, person]) expect(await tablesWithRowsOf(database, ownerKey)).toEqual([]);
}, 120_000);

describe("in the middle of a request", () => {
  const deleteAll = (ask: Ask) => () => ask("ce_delete_all", { confirm: "DELETE" });

  test.each(["ce_brief", "ce_diagnose", "ce_linkedin_audit", "ce_linkedin_extract", "ce_save_target"] as const)(
    "everything is deleted: %s is refused and leaves nothing",
    async (name) => {
      const { ask, ownerKey } = device();
      const { changing } = await wholeCareer(ask, jobId);
      // Set only after the career is built, whose own writes would have used it up.
      meanwhile = deleteAll(ask);
      // The deletion runs inside this request, just before its first write. Writing on would bring
      // back rows for an owner who has just deleted everything.
      expect(await ask(name, changing[name])).toMatchObject({ status: 409 });
      expect(await tablesWithRowsOf(database, ownerKey)).toEqual([]);
    },
  );

  test("everything is deleted while the model thinks: its trace does not come back", async ({ onTestFinished }) => {
    const { ask, ownerKey } = device();
    const { changing } = await wholeCareer(ask, jobId);
    // The function runs when the model is asked, so the deletion ends before the backend gets its
    // answer and can note the call.
    model.plays = deleteAll(ask);
    onTestFinished(() => void Object.assign(model, { plays: "broken" }));
    await ask("cover_letter", changing.cover_letter);
    expect(await tablesWithRowsOf(database, ownerKey)).toEqual([]);
  });

  test("another evidence is opened: it is not the one that is emptied", async () => {
    const { ask } = device();
    const diagnose = (name: string) => ask("ce_diagnose", { cvText: testResume(name), acknowledgeSensitive: true });
    // Awaited in order, so the student's résumé is the one that is open when the reset is sent.
    const [other, shown] = [await diagnose("shop-uk"), await diagnose("student")];
    // Opens the other one just before the reset writes. Without comparing `evidenceId`, the reset
    // would empty whatever is open by then.
    meanwhile = () => ask("ce_resume_open", { id: other.activeResumeId });
    const reply = await ask("ce_evidence_reset", { confirm: "RESET", evidenceId: shown.activeResumeId });
    expect(reply).toMatchObject({ code: "evidence_mismatch" });
    expect((await ask("ce_get_workspace")).cards).not.toEqual([]);
  });
});

test("a résumé with wrong types inside breaks nothing that reads it later", async () => {
  const { ask } = device();
  const { reading, changing, tailoredDeliverableId } = await wholeCareer(ask, jobId);
  const { id, doc } = changing.ce_save_document;
  const { cover_letter, ce_change_edit, ce_doc_improve, improve } = changing;
  // Three kinds of damage: entries that are no objects or have no list of lines, no list at all
  // with a number as title, and a type that does not fit the content.
  for (const wrong of [{ items: [null, 5, { lines: 7 }] }, { items: null, title: 4 }, { type: "table" }]) {
    const sections = doc.sections.map((section: object) => ({ ...section, ...wrong }));
    // Both documents are spoiled, since some actions read the one and some the other.
    for (const one of [id, tailoredDeliverableId])
      await ask("ce_save_document", { id: one, doc: { ...doc, sections } });
    expect(await failing(ask, { ...reading, cover_letter, ce_change_edit, ce_doc_improve, improve })).toEqual([]);
  }
}, 120_000);

test("nor does a check with wrong types in its profile, and with names that no database takes", async () => {
  const { ask } = device();
  const rawText = testResume("software-us");
  // PostgreSQL takes neither a NUL character in text nor half a surrogate pair in JSON, so these
  // names have to be dealt with before the check is stored.
  const profile = { "a\0": 1, "b\ud800": 1, workHistory: 7, skills: [null], tidyText: 5 };
  const kept = await ask("ce_ats_save", { check: atsScreen({ text: rawText }), rawText, profile, source: "upload" });
  expect(kept).toMatchObject({ status: 200 });
  expect(await failing(ask, { tailor_status: { jobId }, improve: { jobId } })).toEqual([]);
});

test("portraits, documents and the export are bounded", async () => {
  const { ask, ownerKey } = device();
  const { changing } = await wholeCareer(ask, jobId);
  const { id, doc } = changing.ce_save_document;
  const saveWith = (photo: string) =>
    ask("ce_save_document", { id, doc: { ...doc, identity: { ...doc.identity, photo } } });
  expect(await saveWith(`data:image/png;base64,${"A".repeat(2_000_000)}`)).toMatchObject({ status: 413 });
  await saveWith("data:image/png;base64,Quokka00");
  await ask("ce_generate", changing.ce_generate);
  // Exactly one: the portrait is in the export, but making another document has not added a second
  // copy.
  expect(JSON.stringify(await exported(ask)).match(/Quokka00/g)).toHaveLength(1);

  // Fills the room directly, as the actions themselves would stop at the limit. The number
  // appended to the id keeps the copies apart, and `superseded_at` makes them older versions.
  await database.query(
    `insert into documents (id, owner_key, resume_id, kind, title, content, created_at, superseded_at)
     select id || copy, owner_key, resume_id, kind, title, to_json(repeat('a', 30000)), created_at, created_at
     from documents, generate_series(1, $3::int) as copy where owner_key = $1 and id = $2`,
    [ownerKey, id, MOST_DOCUMENTS],
  );
  for (const name of ["ce_generate", "improve", "ce_linkedin_audit"] as const)
    expect(await ask(name, changing[name]), name).toMatchObject({ status: 409 });
  // The same rows make the export too large: 30,000 characters for each of `MOST_DOCUMENTS`
  // copies.
  expect(await ask("ce_export")).toMatchObject({ status: 413 });
}, 120_000);
