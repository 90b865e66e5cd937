/*
 * Checks the shelf of résumés: how a checked text finds its place, what opening, updating and
 * deleting do, and how anonymous work moves into an account. Most tests speak to the actions
 * through a client; the functions for the choice at sign-in are called directly on the database,
 * and their effect is read back through the actions. All tests share one backend, so each takes
 * fresh owner keys. The usual setup is quickCheck, which starts a new résumé, saves a check into
 * it and keeps it.
 */
import { afterAll, beforeAll, expect, test } from "vitest";
import { atsScreen } from "../../core/ats/screen";
import { askingAs, signedInPerson, type TestBackend, testBackend } from "../testing/backend";
import { keepBothResumes, keepSavedResume, replaceSavedResume, resumeConflict } from "./resume-choice";

let backend: TestBackend;
beforeAll(async () => {
  backend = await testBackend();
});
afterAll(() => backend.services.database.close());

/**
 * Counts devices and checks alike: it makes the owner keys unique and also moves the date of each
 * check on by a day.
 */
let devices = 0;

/** An anonymous device or a signed-in person that asks the workspace function. */
function client(ownerKey = `u_device${++devices}`, headers: Record<string, string> = {}) {
  return askingAs(backend, ownerKey, headers);
}
type Client = ReturnType<typeof client>;

/**
 * The text depends on the name alone, so the same name stands for the same résumé coming back.
 * "Ada One" has 7 characters and so buys 700 pairs a year; "Cid Three" has 9 and buys 900.
 */
const resumeOf = (name: string) =>
  [
    name,
    `${name.toLowerCase().replace(" ", ".")}@example.org`,
    "Experience",
    `Buyer, ${name} Shoes 01/2018 – 12/2019`,
    `Bought ${name.length * 100} pairs a year`,
  ].join("\n");

function checkOf(name: string, text = resumeOf(name)) {
  // Month 1 is February, and a day past its end rolls over: day 30 gives 2 March 2026. So later
  // checks always have later dates, however many are made.
  const check = {
    ...atsScreen({ text, fileName: `${name}.pdf` }),
    checkedAt: new Date(2026, 1, ++devices).toISOString(),
  };
  return { check, profile: null, rawText: text, source: "upload" };
}

/** What the start page sends for a chosen file. */
async function quickCheck(ask: Client, name: string): Promise<string> {
  // Starting a new résumé first keeps the text out of the one in work. If the text is already on
  // the shelf, the id returned at the end is that of the earlier résumé.
  await ask("ce_resume_new");
  await ask("ce_ats_save", checkOf(name));
  return (await ask("ce_resume_keep")).activeId;
}

/**
 * Keeps the order of the reply, which the tests rely on: the résumé with the newest check comes
 * first.
 */
const labelsOf = async (ask: Client) => (await ask("ce_resumes")).resumes.map(({ label }: { label: string }) => label);

test("checked résumés stand on the shelf; an empty new one waits unseen and is taken again", async () => {
  const ask = client();
  expect(await ask("ce_resumes")).toEqual({ status: 200, resumes: [], activeId: null, max: 10 });
  const { activeId: empty } = await ask("ce_resume_new");
  // A second request takes the empty résumé that is still waiting and does not add another.
  expect((await ask("ce_resume_new")).activeId).toBe(empty);
  expect(await labelsOf(ask)).toEqual([]);

  // The first check fills that waiting résumé, so the id stays the same.
  expect(await quickCheck(ask, "Ada One")).toBe(empty);
  const second = await quickCheck(ask, "Ben Two");
  expect(second).not.toBe(empty);
  expect(await ask("ce_resumes")).toMatchObject({
    activeId: second,
    resumes: [{ label: "Ben Two", score: expect.any(Number) }, { label: "Ada One" }],
  });
});

test("a check from a device with an impossible clock does not close the shelf", async () => {
  const ask = client();
  await quickCheck(ask, "Ada One");
  const { check, ...made } = checkOf("Ben Two");
  // Only the date is replaced. Year 0 is a well-formed ISO date, and the résumé must still be
  // listed, at the end as the oldest.
  await ask("ce_ats_save", { ...made, check: { ...check, checkedAt: "0000-01-01T00:00:00.000Z" } });
  expect(await labelsOf(ask)).toEqual(["Ada One", "Ben Two"]);
});

test("opening a résumé brings its check back; the one in work cannot be deleted", async () => {
  const ask = client();
  const first = await quickCheck(ask, "Ada One");
  const second = await quickCheck(ask, "Ben Two");
  // Ben Two was in work until here; opening puts the first résumé in its place, which decides the
  // deletions below.
  const opened = await ask("ce_resume_open", { id: first });
  expect(opened).toMatchObject({ check: { fileName: "Ada One.pdf", rawText: resumeOf("Ada One"), profile: null } });
  expect(opened.history).toHaveLength(1);
  expect(await ask("ce_ats_get")).toEqual(opened);

  // The first is now the one in work and is refused, while the second can go and is not found
  // afterwards.
  expect((await ask("ce_resume_delete", { id: first })).status).toBe(409);
  expect(await ask("ce_resume_delete", { id: second })).toMatchObject({ activeId: first, resumes: [{ id: first }] });
  expect((await ask("ce_resume_open", { id: second })).status).toBe(404);
});

test("a text never writes over another résumé's check", async () => {
  const ask = client();
  const first = await quickCheck(ask, "Ada One");
  // The request that starts a new résumé may get lost; the check that follows it still finds its own place.
  expect(await ask("ce_ats_save", checkOf("Ben Two"))).toMatchObject({ startedNewResume: true });
  expect(await labelsOf(ask)).toEqual(["Ben Two", "Ada One"]);

  await ask("ce_resume_open", { id: first });
  // One changed word still counts as the same résumé, so the check joins the one in work.
  const edited = checkOf("Ada One", resumeOf("Ada One").replace("Buyer", "Senior Buyer"));
  expect(await ask("ce_ats_save", edited)).toMatchObject({ startedNewResume: false });
  // This text shares little with the résumé, yet as a written ATS version it stays with it. The
  // history then has three entries: the first check, the edited one and this one.
  const written = { ...checkOf("ATS resume", "Ada One\nSummary\nBuys shoes"), source: "ats_resume" };
  expect((await ask("ce_ats_save", written)).history).toHaveLength(3);
  // The résumé keeps its own label although the last check came from a file with another name.
  expect(await labelsOf(ask)).toEqual(["Ada One", "Ben Two"]);
});

test("a résumé that comes back goes on where it was, whatever was in work meanwhile", async () => {
  const ask = client();
  const ada = await quickCheck(ask, "Ada One");
  // Each round starts a new résumé and sends the same text. If every round took a place, the limit
  // of ten would be reached before the loop ends.
  for (let i = 0; i < 10; i++) expect(await quickCheck(ask, "Ada One")).toBe(ada);
  await ask("ce_ats_save", { ...checkOf("Ada One"), profile: { headline: "Buyer" } });
  const ben = await quickCheck(ask, "Ben Two");

  await ask("ce_resume_new");
  // The text has one line more, and an empty résumé is in work with Ben Two used before it. The
  // check must still find its way to Ada's.
  const { check, ...improved } = checkOf("Ada One", `${resumeOf("Ada One")}\nLed a team of 5 people`);
  const saved = await ask("ce_ats_save", { ...improved, check: { ...check, score: 97, fileName: "Ada 2026.pdf" } });
  // The twelve saves of the unchanged text count as one entry, and the improved text adds the
  // second.
  expect(saved.history.map(({ fileName }: { fileName: string }) => fileName)).toEqual(["Ada One.pdf", "Ada 2026.pdf"]);
  expect(await ask("ce_resumes")).toMatchObject({
    activeId: ada,
    resumes: [
      { id: ada, label: "Ada 2026", score: 97 },
      { id: ben, label: "Ben Two" },
    ],
  });
  expect((await ask("ce_resume_open", { id: ben })).check.rawText).toBe(resumeOf("Ben Two"));
});

test("a quick check of the same text keeps the profile that was read from it", async () => {
  const ask = client();
  await quickCheck(ask, "Ada One");
  await ask("ce_ats_save", { ...checkOf("Ada One"), profile: { headline: "Buyer" } });
  await quickCheck(ask, "Ada One");
  // The quick check came without a profile, but the text is the same, so the stored profile still
  // fits it.
  expect((await ask("ce_ats_get")).check.profile).toEqual({ headline: "Buyer" });
  await ask("ce_ats_save", checkOf("Ada One", `${resumeOf("Ada One")}\nSells shoes`));
  // A changed text must not keep a profile that was read from the old one.
  expect((await ask("ce_ats_get")).check.profile).toBe(null);
});

test("a PDF that was made here is checked apart from the résumé it was made from", async () => {
  const ask = client();
  const uid = await quickCheck(ask, "Ada One");
  // Sends the original's id along with a text that has one line more, as a PDF made from that
  // résumé would.
  const sentBack = { ...checkOf("Ada One", `${resumeOf("Ada One")}\nLed a team`), uid };
  const check = async () => {
    await ask("ce_resume_new");
    await ask("ce_ats_save", sentBack);
    return (await ask("ce_resume_keep")).activeId;
  };
  const apart = await check();
  expect(apart).not.toBe(uid);
  // Sent a second time, it finds the separate résumé from the first time and does not make a
  // third.
  expect(await check()).toBe(apart);
  expect((await ask("ce_resume_open", { id: uid })).check.rawText).toBe(resumeOf("Ada One"));
});

test("an update takes no second place on the shelf, and leaves what was worked on", async () => {
  const ask = client();
  const uid = await quickCheck(ask, "Ada One");
  await quickCheck(ask, "Ben Two");
  const sendBack = async () => {
    await ask("ce_resume_new");
    await ask("ce_ats_save", { ...checkOf("Ada One", `${resumeOf("Ada One")}\nLed a team`), uid });
    await ask("ce_resume_keep");
    return (await labelsOf(ask)).length;
  };
  // Three places: Ada One, Ben Two and the version that was sent back.
  expect(await sendBack()).toBe(3);
  await ask("ce_resume_update_start", { uid });
  // Starting the update clears away the version sent back, as nothing was done with it.
  expect(await labelsOf(ask)).toHaveLength(2);

  await sendBack();
  // The card is saved in the version that is in work, the one just sent back. That makes it worth
  // keeping, so this time all three remain.
  await ask("ce_save_card", { card: { claim: "Led a team" } });
  await ask("ce_resume_update_start", { uid });
  expect(await labelsOf(ask)).toHaveLength(3);
});

test("a check and its completion with the profile are one entry of the history", async () => {
  const ask = client();
  await quickCheck(ask, "Ada One");
  const withProfile = { ...checkOf("Ada One"), profile: { headline: "Buyer" } };
  // The same check now brings its profile, which completes the entry and does not add one.
  expect((await ask("ce_ats_save", withProfile)).history).toHaveLength(1);
  expect((await ask("ce_ats_save", withProfile)).history).toHaveLength(1);
  // Calling checkOf again gives a later date, so with equal text and profile this is a check of
  // its own.
  expect((await ask("ce_ats_save", { ...checkOf("Ada One"), profile: { headline: "Buyer" } })).history).toHaveLength(2);
  expect((await ask("ce_resumes")).resumes).toMatchObject([{ headline: "Buyer" }]);

  await ask("ce_ats_clear");
  expect(await ask("ce_ats_get")).toEqual({ status: 200, history: [], matchRounds: [] });
  // Clearing removes the checks and the score but leaves the résumé on the shelf.
  expect((await ask("ce_resumes")).resumes).toMatchObject([{ label: "Ada One", score: null }]);
});

test("a full shelf says what to do and keeps everything", async () => {
  const ask = client();
  // Fills the shelf to its limit with Person A to Person J.
  for (let i = 0; i < 10; i++) await quickCheck(ask, `Person ${"ABCDEFGHIJ"[i]}`);
  const refused = {
    status: 409,
    error: "Your shelf holds 10 resumes. Delete one that you no longer need, then add this one.",
  };
  expect(await ask("ce_resume_new")).toMatchObject(refused);
  expect(await ask("ce_ats_save", checkOf("Person K"))).toMatchObject(refused);
  // The refused check must not disturb what is in work, which is still the last one that fitted.
  expect((await ask("ce_ats_get")).check.fileName).toBe("Person J.pdf");

  // A new résumé is refused on a full shelf, and quickCheck goes on regardless. The check still
  // succeeds because its text is already there and needs no further place.
  await quickCheck(ask, "Person C");
  expect(await labelsOf(ask)).toHaveLength(10);
  expect((await ask("ce_ats_get")).check.fileName).toBe("Person C.pdf");
});

test("material for the evidence stays with its résumé", async () => {
  const ask = client();
  const { evidenceId, action } = await ask("ce_evidence_start", { intent: "open" });
  expect(action).toBe("opened");
  const prepare = (name: string) => ask("ce_resume_prepare", { cvText: resumeOf(name), fileName: `${name}.pdf` });
  expect(await prepare("Ada One")).toMatchObject({ startedNewResume: false, activeId: evidenceId });
  // Sending the same text again stays in the same evidence; the different résumé below opens
  // another.
  expect(await prepare("Ada One")).toMatchObject({ startedNewResume: false, activeId: evidenceId });
  const other = await prepare("Ben Two");
  expect(other.startedNewResume).toBe(true);
  expect(await ask("ce_evidence_start", { intent: "open" })).toMatchObject({ evidenceId: other.activeId });

  const another = await ask("ce_evidence_start", { intent: "new" });
  expect(another.action).toBe("created");
  // The evidence just created is still empty, so asking for a new one again opens it.
  expect(await ask("ce_evidence_start", { intent: "new" })).toMatchObject({
    action: "opened",
    evidenceId: another.evidenceId,
  });
});

test("the id in a sent PDF tells only its owner something", async () => {
  const [ask, employer] = [client(), client()];
  const uid = await quickCheck(ask, "Ada One");
  await quickCheck(ask, "Ben Two");
  // A stranger gets an ordinary reply that does not reveal whether the id exists.
  expect(await employer("ce_resume_identify", { uid })).toEqual({ status: 200, known: false });
  expect((await employer("ce_resume_update_start", { uid })).status).toBe(404);

  // Ben Two was in work; starting the update brings the identified résumé back into work.
  expect((await ask("ce_resume_update_start", { uid })).activeId).toBe(uid);
  expect(await ask("ce_resume_identify", { uid })).toMatchObject({
    known: true,
    resume: { uid, title: "Ada One", updates: 1 },
  });
});

test("administrators choose the screening version for themselves or for everybody", async () => {
  const [ask, admin] = [client(), await signedInPerson(backend, "admin")];
  const askAsAdmin = client(admin.ownerKey, admin.headers);
  expect(await ask("ce_ats_version")).toMatchObject({ version: "v2", global: "v2" });
  // An anonymous device may not set the version for everybody. The backend is shared, so a success
  // here would also change the other tests.
  expect((await ask("ce_ats_version_set", { version: "v1", scope: "global" })).status).toBe(401);
  await askAsAdmin("ce_ats_version_set", { version: "v1", scope: "mine" });
  // The administrator's own choice covers the global one without changing it.
  expect(await askAsAdmin("ce_ats_version")).toMatchObject({ version: "v1", global: "v2" });
  expect(await ask("ce_ats_version")).toMatchObject({ version: "v2" });
});

test("anonymous work moves into an account as the person chooses, once", async () => {
  const { database } = backend.services;
  // Each case gets its own person and device, so the outcome of one choice cannot affect the next.
  const setOut = async () => {
    const person = await signedInPerson(backend);
    const anonymousKey = `u_device${++devices}`;
    const account = client(person.ownerKey, person.headers);
    return { account, device: client(anonymousKey), works: { anonymousKey, ownerKey: person.ownerKey } };
  };

  const first = await setOut();
  await quickCheck(first.device, "Ada One");
  // The account is empty, so there is nothing to choose between even though the device reports
  // local work.
  expect(await resumeConflict(database, first.works, true)).toEqual({ conflict: false });

  const both = await setOut();
  await quickCheck(both.account, "Saved");
  const brought = await quickCheck(both.device, "Brought");
  // Here the device reports no local work, but the résumé stored under its anonymous key is enough
  // for a conflict.
  expect(await resumeConflict(database, both.works, false)).toMatchObject({
    conflict: true,
    saved: { fileName: "Saved.pdf" },
  });
  await keepBothResumes(database, both.works);
  // The résumé brought along becomes the one in work, and the account's own stays beside it.
  expect(await both.account("ce_resumes")).toMatchObject({ activeId: brought, resumes: [{}, {}] });

  const replaced = await setOut();
  await quickCheck(replaced.account, "Saved");
  await quickCheck(replaced.device, "Brought");
  await replaceSavedResume(database, replaced.works);
  expect(await labelsOf(replaced.account)).toEqual(["Brought"]);

  const kept = await setOut();
  await quickCheck(kept.account, "Saved");
  await quickCheck(kept.device, "Brought");
  // The job "both" is saved on either side and must appear once. The job "gone" is removed on the
  // device before the move and must not come back.
  await kept.account("bookmark_jobs", { save: ["both", "old"] });
  await kept.device("bookmark_jobs", { save: ["both", "new", "gone"] });
  await kept.device("bookmark_jobs", { remove: ["gone"] });
  await keepSavedResume(database, kept.works);
  const { jobIds } = await kept.account("bookmark_jobs");
  expect(jobIds, "a saved job is the person's, not the discarded résumé's").toEqual(["both", "new", "old"]);
  // The account keeps its own résumé, and nothing is left under the anonymous key.
  expect([await labelsOf(kept.account), await labelsOf(kept.device)]).toEqual([["Saved"], []]);
});

// The checked text decides what is discarded: one of the device's three résumés, or none if the
// text matches none of them.
test.each([
  ["the one in work", "Cid Three", ["Ada One", "Ben Two", "Saved"]],
  ["an earlier one", "Ada One", ["Ben Two", "Cid Three", "Saved"]],
  ["one that only the device holds", "Dee Four", ["Ada One", "Ben Two", "Cid Three", "Saved"]],
])("keeping the saved résumé discards the one just checked and nothing else: %s", async (_, checked, left) => {
  const person = await signedInPerson(backend);
  const anonymousKey = `u_device${++devices}`;
  const [account, device] = [client(person.ownerKey, person.headers), client(anonymousKey)];
  const saved = await quickCheck(account, "Saved");
  for (const name of ["Ada One", "Ben Two", "Cid Three"]) await quickCheck(device, name);
  // Recorded while Cid Three is in work. In the first case that résumé is discarded, and the
  // application must still reach the account.
  await device("track_application", { jobId: "sent", sentResumeCv: true, applicationStatus: "applied" });

  const works = { anonymousKey, ownerKey: person.ownerKey, checkedText: resumeOf(checked) };
  await keepSavedResume(backend.services.database, works);
  // Sorted because the question here is which résumés are left, not in what order.
  expect((await labelsOf(account)).sort()).toEqual(left);
  // What comes from the device must not take over: the account's saved résumé stays in work.
  expect((await account("ce_resumes")).activeId).toBe(saved);
  expect(await account("get_application", { jobId: "sent" })).toMatchObject({
    application: { application_status: "applied" },
  });
});

test("a full shelf takes in what a device brings, whatever the answer, and nothing more", async () => {
  const settle = { keepBothResumes, keepSavedResume, replaceSavedResume };
  const counts: Record<string, number> = {};
  for (const [name, answer] of Object.entries(settle)) {
    const person = await signedInPerson(backend);
    const anonymousKey = `u_device${++devices}`;
    const [account, device] = [client(person.ownerKey, person.headers), client(anonymousKey)];
    for (const letter of "ABCDEFGHIJ") await quickCheck(account, `Person ${letter}`);
    for (const letter of "KL") await quickCheck(device, `Person ${letter}`);
    // No checked text is passed, so the device's résumé in work, Person L, counts as the one just
    // checked.
    await answer(backend.services.database, { anonymousKey, ownerKey: person.ownerKey });
    counts[name] = (await labelsOf(account)).length;
    // The shelf may be overfull after the move, but the limit still holds for the next new résumé.
    expect((await account("ce_resume_new")).status).toBe(409);
  }
  // Ten in the account and two from the device make 12. Keeping the saved one discards Person L,
  // so 10 + 1 = 11; replacing deletes the account's résumé in work, so 9 + 2 = 11.
  expect(counts).toEqual({ keepBothResumes: 12, keepSavedResume: 11, replaceSavedResume: 11 });
});

test("the original of a résumé is the file that its text came from, whatever else has that name", async () => {
  const ask = client();
  const digest = async () => (await ask("ce_ats_sources")).original.sha256;
  const file = "a".repeat(64);
  // A new owner has neither workspace nor evidence, and asking for them is no error.
  expect(await ask("ce_get_workspace")).toEqual({ status: 200, cards: [], deliverables: [] });

  await ask("ce_ats_save", { ...checkOf("Ada One"), fileSha256: file });
  // The same text without a digest must not wipe out the link to the file it came from.
  await ask("ce_ats_save", checkOf("Ada One"));
  expect(await digest()).toBe(file);

  const edited = `${resumeOf("Ada One")}\nTrained two buyers`;
  const { activeId } = await ask("ce_resume_prepare", { cvText: edited, fileName: "Ada One.pdf" });
  // The edited text has the same file name but did not come from that file. The pattern accepts
  // any SHA-256 in hex except the one made of 64 times "a".
  expect(await digest()).toMatch(/^(?!a{64})[\da-f]{64}$/);
  expect(await ask("ce_get_workspace")).toMatchObject({
    workspace: { source_text: edited },
    evidence: { id: activeId },
  });
});
