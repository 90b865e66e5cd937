/*
 * Runs screening rules, run records and their expiry through a test backend and a model server
 * that keeps the prompts it was sent. The tests share one database and one administrator, so their
 * order matters: the first compares the whole audit list and must find it empty, and it leaves V2
 * switched on for the run test further down. People are made anew by `applicant`, which keeps
 * their runs apart.
 */
import { afterAll, expect, test } from "vitest";
import { atsScreen } from "../../core/ats/screen";
import type { AtsRun, AtsRunDetail } from "../../core/contract/ats-runs";
import type { ScreeningRule } from "../../core/contract/screening-rules";
import { testResume } from "../../core/evidence/testing/facts";
import { modelServer, wording } from "../model/testing/model-server";
import { latestAudit } from "../store/audit";
import { tidyUp } from "../store/housekeeping";
import { askingAs, signedInPerson, testBackend } from "../testing/backend";

/**
 * Started before the backend, which takes its settings from this server.
 */
const model = await modelServer(wording(String));
const backend = await testBackend(model.settings);
const { database } = backend.services;
const admin = await signedInPerson(backend, "admin", "chief@example.com");
const asAdmin = askingAs(backend, admin.ownerKey, admin.headers);
afterAll(() => {
  model.close();
  return database.close();
});

const cvText = testResume("software-us");

/** Somebody new with a diagnosed résumé, whose requests all name one run. */
async function applicant() {
  const person = await signedInPerson(backend);
  // The owner's key is in the name, so two applicants do not share a run.
  const runId = `run of ${person.ownerKey}`;
  const ask = askingAs(backend, person.ownerKey, person.headers);
  const inRun = (action: string, fields: object = {}) => ask(action, { ...fields, runId });
  const check = atsScreen({ text: cvText, version: "v2" });
  await inRun("ce_ats_save", { check, rawText: cvText, source: "upload" });
  await inRun("ce_diagnose", { cvText, acknowledgeSensitive: true });
  for (const { id } of (await ask("ce_get_workspace")).cards)
    await ask("ce_save_card", { card: { id, confidence: "confirmed" } });
  // `lastPrompt` below reads the newest call to the model, so a write has to reach the model. One
  // answered from an earlier result would leave an old prompt to be examined.
  const write = () => inRun("ce_generate", { kind: "ats_resume", language: "en", force: true });
  return { person, runId, ask, inRun, check, write };
}

/**
 * The newest act comes first, so expected lists read backwards in time.
 */
const audited = async () => (await latestAudit(database, 20)).map(({ action }) => action);

test("a rule is in the model's prompt from the moment it is saved, for those whose screening is V2", async () => {
  const { write } = await applicant();
  const lastPrompt = async () => {
    await write();
    return model.calls.at(-1)?.instructions ?? "";
  };
  const rule = async (slug: string): Promise<ScreeningRule | undefined> =>
    (await asAdmin("ce_ats_rules", { version: "v2" })).rules.find((one: ScreeningRule) => one.slug === slug);
  // There is no `replaces` among these fields, so the saves in this test go through without being
  // compared with a revision.
  const fields = { version: "v2", slug: "tone", title: "Tone", sort: 1, active: true };
  expect(await lastPrompt()).toContain("# A plain tone");

  expect((await asAdmin("ce_ats_rule_save", { ...fields, body: "Speak like a sailor." })).rule.revision).toBe(2);
  const prompt = await lastPrompt();
  expect(prompt).toContain("Speak like a sailor.");
  expect(prompt).not.toContain("# A plain tone");
  // The saved rule has sort 1, and this shows that the order of the rules carries over into the
  // prompt.
  expect(prompt.indexOf("Speak like a sailor.")).toBeLessThan(prompt.indexOf("# Facts stay facts"));

  await asAdmin("ce_ats_rule_save", { ...fields, body: "Speak like a sailor.", active: false });
  expect(await lastPrompt()).not.toContain("sailor");
  await asAdmin("ce_ats_rule_reset", { version: "v2", slug: "tone" });
  // The shipped text is revision 1, the two saves made 2 and 3, and the reset made 4. Title, place
  // and activity are back as shipped, not as last saved.
  expect(await rule("tone")).toMatchObject({ revision: 4, title: "A plain tone", sort: 500, active: true });
  // Refused, since no rule of this name was shipped. The audit list below has no entry for it.
  expect((await asAdmin("ce_ats_rule_reset", { version: "v2", slug: "own" })).status).toBe(404);

  await asAdmin("ce_ats_version_set", { version: "v1", scope: "global" });
  expect(await lastPrompt()).not.toContain("# Facts stay facts");
  // Puts V2 back, which the test of a whole run expects as its effective version.
  await asAdmin("ce_ats_version_set", { version: "v2", scope: "global" });
  expect(await audited()).toEqual([
    "Screening changed to V2 for everybody",
    "Screening changed to V1 for everybody",
    "Screening rule reset: tone",
    "Screening rule saved: tone",
    "Screening rule saved: tone",
  ]);
});

test("of two administrators who change one rule, or take one name, the second is told", async () => {
  const save = (replaces: number, body: string, slug = "openings") =>
    asAdmin("ce_ats_rule_save", { version: "v2", slug, replaces, body, title: "Openings", sort: 1, active: true });
  const bodyOf = async (slug: string): Promise<string> =>
    (await asAdmin("ce_ats_rules", { version: "v2" })).rules.find((one: ScreeningRule) => one.slug === slug).body_md;

  // Both name revision 1, so whichever is written first makes the other one stale. Which one wins
  // is left open; hence the sorted statuses here and the look at `one.status` below.
  const [one, other] = await Promise.all([save(1, "One"), save(1, "Other")]);
  expect([one.status, other.status].toSorted()).toEqual([200, 409]);
  // The rule stands at revision 2 by now, so a reset that names 1 is as stale as a save would be.
  expect((await asAdmin("ce_ats_rule_reset", { version: "v2", slug: "openings", replaces: 1 })).status).toBe(409);
  expect(await bodyOf("openings")).toBe(one.status === 200 ? "One" : "Other");
  expect((await save(2, "Next")).status).toBe(200);
  expect(await bodyOf("openings")).toBe("Next");

  // 0 stands for a rule that does not exist yet. The first save creates it, the second finds the
  // name taken, and the text of the first stays.
  expect((await save(0, "New", "gaps")).status).toBe(200);
  expect((await save(0, "Newer", "gaps")).error).toMatch(/this name already/);
  expect(await bodyOf("gaps")).toBe("New");
});

test("a run tells what happened from the check to the package, and goes with its résumé", async () => {
  const { person, runId, ask, inRun, check, write } = await applicant();
  const runs = async (): Promise<AtsRun[]> => {
    const { runs: all } = await asAdmin("ce_ats_admin_runs", { limit: 30 });
    // The list covers everybody, including applicants of earlier tests, so it is narrowed to this
    // person.
    return all.filter(({ owner_key }: AtsRun) => owner_key === person.ownerKey);
  };
  // Counted after the applicant is set up, so that the run's calls are compared with those made
  // from the writing on.
  const callsBefore = model.calls.length;
  const { deliverable } = await write();
  await ask("ce_doc_score_save", { id: deliverable.id, check, revision: 1 });
  await inRun("ce_package");

  const [run, ...others] = await runs();
  expect(others).toEqual([]);
  expect(run).toMatchObject({
    idempotency_key: runId,
    effective_ats_version: "v2",
    entry_point: "check",
    stage: "package",
    terminal_state: "packed",
    attempt_count: 1,
    artifact_lineage: [{ kind: "ats_resume", id: deliverable.id }],
    score_history: [
      { score: check.score, stage: "check" },
      // That request named no run: it belongs to the one of the résumé in work.
      { score: check.score, stage: "documents", revision: 1 },
    ],
  });
  expect(run?.evidence_counts?.cards).toBeGreaterThan(3);
  expect(run?.calls).toHaveLength(model.calls.length - callsBefore);
  expect(run?.rule_revision.rules).toContainEqual({ slug: "facts", revision: 1 });
  expect(JSON.stringify(run)).not.toContain("secret-model-key");

  const detail: AtsRunDetail = await asAdmin("ce_ats_admin_run_detail", { id: run?.id });
  expect(detail).toMatchObject({ deliverables: [{ id: deliverable.id }], packageArtifacts: [{ id: deliverable.id }] });
  // Read straight after the detail, because looking at the run is itself what writes this line,
  // and further acts would push it from first place.
  const [line] = await latestAudit(database, 1);
  expect(line).toMatchObject({ action: "Texts of a run read", target_email: person.account.email });

  // Resetting the evidence takes the run along, not just the cards.
  await ask("ce_evidence_reset", { confirm: "RESET" });
  expect(await runs()).toEqual([]);
});

test("the texts of a run are kept for 30 days", async () => {
  const { person } = await applicant();
  // Selects no columns: PostgreSQL still returns one empty row per match, which is enough to count
  // them.
  const kept = () => database.query("select from ats_runs where owner_key = $1", [person.ownerKey]);
  const after = (days: number) => new Date(backend.clock.now.getTime() + days * 86_400_000);
  // The later day is handed to the sweep and the backend's clock stays where it is. 29 days lie
  // inside the limit and 31 outside it. The sweep covers the shared database, so a test added
  // below would start after it.
  await tidyUp(database, after(29));
  expect(await kept()).toHaveLength(1);
  await tidyUp(database, after(31));
  expect(await kept()).toEqual([]);
});
