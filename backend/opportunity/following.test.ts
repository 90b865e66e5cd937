// What gathers around a case: vacancy checks, fit reviews and private notes; and applications sent without one.
import { randomUUID } from "node:crypto";
import { afterAll, expect, test } from "vitest";
import type { OpportunityCaseDetail } from "../../core/contract/opportunity";
import { testResume } from "../../core/evidence/testing/facts";
import { EMPTY_REVIEW } from "../../core/opportunity/cross-border";
import { readinessOf } from "../../core/opportunity/readiness";
import { applicant } from "../documents/testing/applicant";
import { jobsById } from "../store/job-feed";
import { recordEvent } from "../store/opportunities";
import { testBackend } from "../testing/backend";
import { addPosting } from "../testing/whole-career";

const backend = await testBackend();
const { database } = backend.services;
/**
 * The tests share this posting. Changes made to it in one test, such as the longer description
 * further down, are still there for the tests after it.
 */
const jobId = await addPosting(backend);
afterAll(() => database.close());

/**
 * check and review draw a new request id unless they are given one. Passing the same id twice
 * plays a request that was repeated.
 */
async function withCase() {
  const { ask, ownerKey } = await applicant(backend, testResume("software-us"));
  const { tailoredDeliverableId: artifactId } = await ask("improve", { jobId });
  const { id } = (await ask("ce_opportunity_create", { artifactId, confirm: true })).opportunity;
  const load = (): Promise<OpportunityCaseDetail> => ask("ce_opportunity_get", { id });
  const check = (requestId = randomUUID()) => ask("ce_opportunity_recheck", { id, requestId });
  const review = (requestId = randomUUID()) => ask("ce_opportunity_review", { id, requestId, confirm: true });
  return { ask, ownerKey, id, artifactId, load, check, review };
}

test("of a posting that somebody brought themselves no board can tell, and its case goes on", async () => {
  // This applicant brings the same text as the shared posting, but through the account's own job
  // descriptions. The job gets an id of its own, for which lookAtBoard answers UNKNOWN without
  // asking a board.
  const { ask, sessionToken } = await applicant(backend, testResume("software-us"));
  const [posting] = await jobsById(database, [jobId]);
  const reply = await backend.app.request("/zm-auth/account/own-jds", {
    method: "POST",
    headers: { "content-type": "application/json", authorization: `Bearer ${sessionToken}` },
    body: JSON.stringify({ title: posting?.title, company: posting?.company, description: posting?.description }),
  });
  const { tailoredDeliverableId: artifactId } = await ask("improve", { jobId: (await reply.json()).job.id });
  const { id } = (await ask("ce_opportunity_create", { artifactId, confirm: true })).opportunity;
  await ask("ce_opportunity_recheck", { id, requestId: randomUUID() });
  await ask("ce_opportunity_review", { id, requestId: randomUUID(), confirm: true });
  const detail: OpportunityCaseDetail = await ask("ce_opportunity_get", { id });
  expect(detail.observations).toMatchObject([{ observation: { status: "UNKNOWN" } }]);
  // An UNKNOWN answer must not hold up such a case for good, so readiness counts its vacancy as
  // fresh.
  expect(readinessOf(detail).isVacancyFresh).toBe(true);
});

test("a check sees a posting stand, change, leave and come back", async () => {
  const { ask, id, load, check } = await withCase();
  // Before the first check the board is already known from the job, while the timeline is still
  // empty.
  expect((await load()).vacancyDossier).toMatchObject({ sourceBasis: "SUPPORTED_EMPLOYER_BOARD", timeline: [] });
  const requestId = randomUUID();
  // Two simultaneous requests with one id must leave a single observation, hence the timeline of
  // length one below.
  await Promise.all([check(requestId), check(requestId)]);
  const { observations, vacancyDossier } = await load();
  expect(observations).toMatchObject([{ observation: { status: "OPEN_OBSERVED", changed: false } }]);
  expect(vacancyDossier?.timeline).toHaveLength(1);

  // The longer text no longer equals the copy saved with the case, so the sighting brings the new
  // description along.
  await database.query("update jobs set description = description || ' Now with more travel.' where id = $1", [jobId]);
  await check();
  expect((await load()).observations[0]?.observation).toMatchObject({
    changed: true,
    description: expect.stringContaining("more travel"),
  });

  // Keeps the whole row as JSON, so that exactly the same row can be put back after the posting
  // has been away.
  const [open] = await database.query<{ row: string }>(
    "select to_json(open_jobs)::text as row from open_jobs join jobs using (number) where id = $1",
    [jobId],
  );
  // Only the open_jobs row goes. The job itself stays in jobs with its changed description, and
  // the board counts it as closed.
  await database.query("delete from open_jobs where number = (select number from jobs where id = $1)", [jobId]);
  await check();
  expect((await load()).observations[0]?.observation.status).toBe("CLOSED_OBSERVED");
  // The null of type open_jobs tells Postgres which columns and types to build from the JSON.
  await database.query("insert into open_jobs select * from json_populate_record(null::open_jobs, $1)", [
    open?.row ?? "",
  ]);
  await check();
  // Newest first. The posting that came back is published again, but its text is the one seen
  // before it left, so it does not count as changed; the change belongs to the second check.
  expect((await load()).vacancyDossier?.timeline).toMatchObject([
    { status: "OPEN_OBSERVED", publishedAgain: true, changedSincePrevious: false },
    { status: "CLOSED_OBSERVED" },
    { status: "OPEN_OBSERVED", changedSincePrevious: true },
    { status: "OPEN_OBSERVED" },
  ]);

  // Four checks so far and twenty more make 24. The dossier shows the newest 20 and says that it
  // was cut; asking for what lies before the last of them gives the remaining 4, with nothing
  // after.
  for (let more = 0; more < 20; more++) await check();
  const long = (await load()).vacancyDossier;
  expect([long?.timeline.length, long?.historyTruncated]).toEqual([20, true]);
  const older = await ask("ce_opportunity_history", { id, beforeId: long?.timeline.at(-1)?.id });
  expect([older.timeline.length, older.hasMore]).toEqual([4, false]);
});

test("a review quotes both sides, is made once a request, and grows old", async () => {
  const { ask, id, load, check, review } = await withCase();
  // The check comes before the review, so that the review rests on an observation that found the
  // job open. Without a told state there would be no sourceFresh at all.
  await check();
  const requestId = randomUUID();
  await review(requestId);
  const first = await load();
  expect(first.opportunity.status).toMatch(/^(?:REVIEWED|CLARIFICATION_REQUIRED)$/);
  expect(first.vacancyDossier?.reviewContext).toEqual({
    sourceFresh: true,
    olderPolicy: false,
    newerObservation: false,
  });
  const [latest] = first.reviews;
  // Only a review that succeeded has a result. Any other leaves supported empty, and the
  // expectation after it fails.
  const result = latest?.status === "SUCCEEDED" ? latest.result : undefined;
  const supported = result?.requirements.filter(({ support }) => support === "SUPPORTED") ?? [];
  expect(supported).not.toEqual([]);
  // The requirement must be quoted word for word from the posting as the case saved it, and a
  // supported one needs at least one piece of evidence.
  for (const { requirementQuote, evidence } of supported) {
    expect(first.opportunity.job_snapshot.description).toContain(requirementQuote);
    expect(evidence.length).toBeGreaterThan(0);
  }
  const go = supported.find(({ requirementQuote }) => requirementQuote.includes("Go or Python"));
  expect(go?.evidence[0]?.quote).toMatch(/Go|Python/);

  // It is kept in the words of every language.
  const inGerman = (await ask("ce_opportunity_get", { id, uiLang: "de" })).reviews[0].result;
  // The names of the fields follow the language asked for, while the decision is the same value in
  // each.
  expect(inGerman.eligibility.checks.map(({ field }: { field: string }) => field)).toContain("Arbeitsort");
  expect(inGerman.decision).toBe(result?.decision);

  // Repeating the request id must give back the review already made. It does not use up the
  // allowance counted below either.
  await review(requestId);
  expect((await load()).reviews).toEqual(first.reviews);
  // Sets the observations back 25 hours, one more than the day that counts as fresh. The check
  // after it adds a new observation, but the review still rests on the old one: its source is no
  // longer fresh, and a newer observation exists.
  await database.query("update opportunity_observations set checked_at = checked_at - interval '25 hours'");
  await check();
  expect((await load()).vacancyDossier?.reviewContext).toMatchObject({ sourceFresh: false, newerObservation: true });
  // The first review and these nine make ten, so the next one is refused with 429.
  for (let more = 0; more < 9; more++) expect((await review()).status).toBe(200);
  expect(await review()).toMatchObject({ status: 429, error: expect.stringContaining("Up to 10") });
});

test("cross-border notes are kept in versions, are sound, and appear nowhere else", async () => {
  const { ask, id, load } = await withCase();
  const corridor = { candidateBaseCountry: "DE", targetCountry: "TH" };
  // Only the first finding is altered below. The others are passed on as they are, so that the
  // list stays complete.
  const [first, ...others] = EMPTY_REVIEW.employerFindings;
  // The change is spread last, so a test can replace the corridor or the findings and keep the
  // rest valid.
  const save = (change: object, privacyConfirmed = true) =>
    ask("ce_opportunity_cross_border_review", {
      id,
      save: true,
      requestId: randomUUID(),
      privacyConfirmed,
      payload: { ...EMPTY_REVIEW, corridor, ...change },
    });
  const withFinding = (change: object) => ({
    employerFindings: [{ ...first, status: "SUPPORTED", ...change }, ...others],
  });
  const proof = { sourceUrl: "https://example.com/jobs", sourceExcerpt: "Quokka visas are sponsored." };

  expect((await save({}, false)).error).toMatch(/remain private/);
  // XX has the form of a country code but names no country.
  expect((await save({ corridor: { ...corridor, targetCountry: "XX" } })).error).toMatch(/two-letter/);
  expect((await save(withFinding({}))).error).toMatch(/HTTPS source/);
  // The three refused tries above have saved nothing, so the first sound one becomes revision 1.
  expect((await save(withFinding(proof))).review.revision).toBe(1);
  expect((await save(withFinding({ ...proof, note: "Ask them." }))).review.revision).toBe(2);
  // Without save the action only reads. The posting is the same as when the notes were saved, so
  // they are not stale.
  expect(await ask("ce_opportunity_cross_border_review", { id })).toMatchObject({
    eligible: true,
    stale: false,
    latest: { revision: 2, payload: { corridor } },
  });
  // Quokka stands in the saved excerpt and is too odd a word to turn up by itself. A review is
  // made first, so that the search covers its result as well as the case.
  await ask("ce_opportunity_review", { id, requestId: randomUUID(), confirm: true });
  expect(JSON.stringify(await load())).not.toContain("Quokka");
});

test("an application marked as sent gets one next step, whatever case came after it", async () => {
  const { ask, artifactId, id, ownerKey } = await withCase();
  const list = () => ask("ce_rescue_list", { jobId });
  expect(await list()).toMatchObject({ job: { id: jobId }, applications: [], rescues: [] });
  const track = (applicationStatus: string) =>
    ask("track_application", {
      jobId,
      applicationStatus,
      sentResumeCv: true,
      providerLink: "",
      jobTitle: "Engineer",
      jobCompany: "Harbourlight",
    });
  // Marking the job as applied creates the application that a rescue is started for.
  await track("applied");
  const [application] = (await list()).applications;
  const form = {
    applicationId: application.id,
    artifactId,
    requestId: randomUUID(),
    appliedOn: "2026-02-01",
    channel: "REFERRAL",
    contactConfirmed: true,
    communicationScope: false,
    priorCommunication: "NONE",
    note: "",
    submittedVersionConfirmed: true,
    receiptNotAssumed: true,
  };
  // This try carries the same request id as the form. Its refusal must not use the id up, as the
  // next line starts the rescue with it.
  expect((await ask("ce_rescue_start", { ...form, applicationId: "another" })).status).toBe(409);
  // Sent twice at once with one request id, which must leave one rescue at revision 1.
  await Promise.all([ask("ce_rescue_start", form), ask("ce_rescue_start", form)]);
  const { rescues } = await list();
  expect(rescues).toMatchObject([{ revision: 1, latestEvaluation: { result: { recommendation: "FOLLOW_UP" } } }]);

  // Takes the first case to its end, so that creating from the same résumé opens another case
  // instead of returning this one.
  for (const event of ["PACKAGE_PREPARED", "EMAIL_SENDING", "EMAIL_SENT", "ENDED_HIRED"] as const)
    await recordEvent(database, ownerKey, id, event, new Date());
  const { opportunity: newer } = await ask("ce_opportunity_create", { artifactId, confirm: true });
  expect(newer.id).not.toBe(id);
  // The two cases may be made within moments of each other. An hour's distance makes it certain
  // which is the newer.
  await database.query("update opportunities set created_at = created_at + interval '1 hour' where id = $1", [
    newer.id,
  ]);
  await ask("ce_rescue_evaluate", { rescueId: rescues[0].id, requestId: randomUUID() });
  // The newer case is open, yet the reason is CASE_CLOSED: the evaluation goes by the case that
  // the application belongs to, not by the latest one for the job.
  expect((await list()).rescues).toMatchObject([{ latestEvaluation: { result: { reason: "CASE_CLOSED" } } }]);

  // Takes back the mark that the application was sent, on which the rescue depends.
  await track("not_applied");
  const again = { rescueId: rescues[0].id, requestId: randomUUID() };
  expect((await ask("ce_rescue_evaluate", again)).error).toMatch(/no longer marked as sent/);
  // An unknown rescue is reported as such, even with the mark gone.
  expect((await ask("ce_rescue_evaluate", { ...again, rescueId: "1" })).error).toBe("Rescue not found.");
});
