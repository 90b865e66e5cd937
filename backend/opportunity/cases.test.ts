/*
 * Takes cases from their creation to their end through the actions, against one test backend whose
 * database, clock and single posting the tests share. Each test makes its own applicants with
 * withCase, so their cases do not mix. Where a test needs a case further on, it records the events
 * directly with recordEvent instead of sending mail, and then reads the outcome back through
 * ce_opportunity_get.
 */
import { randomUUID } from "node:crypto";
import { afterAll, expect, test } from "vitest";
import { testResume } from "../../core/evidence/testing/facts";
import { isClosed, wasSent } from "../../core/opportunity/status";
import { applicant } from "../documents/testing/applicant";
import { recordEvent } from "../store/opportunities";
import { testBackend } from "../testing/backend";
import { addPosting } from "../testing/whole-career";

const backend = await testBackend();
const { services, clock } = backend;
/**
 * Added once and before the tests run, since each withCase tailors a résumé to this job.
 */
const jobId = await addPosting(backend);
afterAll(() => services.database.close());

/**
 * Hands back create as well as the case it made, so that a test can ask for a case from the same
 * résumé again and compare the two.
 */
async function withCase() {
  const person = await applicant(backend, testResume("software-us"));
  const { tailoredDeliverableId: artifactId } = await person.ask("improve", { jobId });
  const create = () => person.ask("ce_opportunity_create", { artifactId, confirm: true });
  return { ...person, artifactId, create, opportunity: (await create()).opportunity };
}

test("a case keeps résumé, job and evidence as they were", async () => {
  const { ask, create, artifactId, opportunity, cardId } = await withCase();
  expect(opportunity).toMatchObject({
    artifact_id: artifactId,
    job_id: jobId,
    status: "NEW",
    company_name: "Harbourlight",
  });
  expect(opportunity.job_snapshot).toMatchObject({ description: expect.stringContaining("Kafka") });
  const { evidence } = opportunity.evidence_snapshot;
  expect(evidence.find(({ id }: { id: string }) => id === cardId("REST APIs"))).toBeTruthy();

  // The card is deleted after the case was made. The case read afterwards must equal the first
  // answer in full, as its evidence is a saved copy and not a look at the present cards.
  await ask("ce_delete_card", { id: cardId("REST APIs") });
  const { opportunity: later, events } = await ask("ce_opportunity_get", { id: opportunity.id });
  expect(later).toEqual(opportunity);
  expect(events).toMatchObject([{ event_type: "CASE_CREATED" }]);

  // The entry's hash covers the cards it saves. With REST APIs gone the list is one card shorter
  // and the hash differs, so a second case is opened. Asking once more gives the same entry, and
  // so the same case.
  const { opportunity: changed } = await create();
  expect(changed.id).not.toBe(opportunity.id);
  expect((await create()).opportunity).toEqual(changed);
  const { opportunities } = await ask("ce_opportunity_list");
  expect(opportunities.map(({ id }: { id: string }) => id).sort()).toEqual([opportunity.id, changed.id].sort());
});

test("it belongs to one account, and ends with its résumé", async () => {
  const [{ ask, ownerKey, artifactId, opportunity }, stranger] = [await withCase(), await withCase()];
  const { id } = opportunity;
  expect(await stranger.ask("ce_opportunity_get", { id })).toMatchObject({
    status: 404,
    error: "Opportunity not found.",
  });
  expect((await stranger.ask("ce_opportunity_create", { artifactId, confirm: true })).status).toBe(404);
  // recordEvent answers with the new status, or with undefined when the case does not belong to
  // the key it is given. The stranger's try comes first, and the owner's event then still takes
  // the case to REVIEWING.
  expect(await recordEvent(services.database, stranger.ownerKey, id, "REVIEW_STARTED", clock.now)).toBeUndefined();
  expect(await recordEvent(services.database, ownerKey, id, "REVIEW_STARTED", clock.now)).toBe("REVIEWING");

  // The case goes together with the tailored résumé it was made from.
  await ask("ce_delete_deliverable", { id: artifactId, confirm: "DELETE" });
  expect((await ask("ce_opportunity_list")).opportunities).toEqual([]);
});

test("its person decides to apply against advice, and says how it ended", async () => {
  const { ask, ownerKey, opportunity } = await withCase();
  const { id } = opportunity;
  const record = (event: Parameters<typeof recordEvent>[3]) =>
    recordEvent(services.database, ownerKey, id, event, clock.now);
  await ask("ce_opportunity_review", { id, requestId: randomUUID(), confirm: true });
  const [review] = (await ask("ce_opportunity_get", { id })).reviews;
  // The stranger has a case of their own, so the 404 comes from whose case is named and not from
  // having none.
  const stranger = await withCase();
  const overrule = { id, reviewId: review.id, confirm: true };
  expect(await stranger.ask("ce_opportunity_overrule", overrule)).toMatchObject({ status: 404 });
  await ask("ce_opportunity_overrule", overrule);
  expect((await ask("ce_opportunity_get", { id })).reviews).toMatchObject([{ isOverruled: true }]);

  const end = { id, end: "HIRED", confirm: true };
  // The case has been reviewed but nothing was sent, so HIRED is not yet among the ends its status
  // allows.
  expect(await ask("ce_opportunity_end", end)).toMatchObject({ status: 409 });
  // Awaited one by one, so that the events are recorded in this order and the case passes through
  // preparing, sending and the reply.
  for (const event of ["PACKAGE_PREPARED", "EMAIL_SENDING", "EMAIL_SENT", "REPLY_INVITES"] as const)
    await record(event);
  expect(await ask("ce_opportunity_get", { id })).toMatchObject({ interview: { isOver: false } });
  await ask("ce_opportunity_end", end);
  expect(await ask("ce_opportunity_get", { id })).toMatchObject({
    opportunity: { status: "CLOSED" },
    interview: { isOver: true },
  });
});

test("who does not want a job any more says so before there is a package, and has been to no interview", async () => {
  const { ask, opportunity } = await withCase();
  const { id } = opportunity;
  // Withdrawing is allowed before anything was sent, and leads to SKIPPED instead of CLOSED.
  expect(await ask("ce_opportunity_end", { id, end: "WITHDRAWN", confirm: true })).toMatchObject({ status: 200 });
  expect((await ask("ce_opportunity_get", { id })).opportunity.status).toBe("SKIPPED");

  // An invitation followed by a refusal, with no interview reported as held: the case is over, but
  // its interview must not count as over.
  const invited = await withCase();
  for (const event of ["PACKAGE_PREPARED", "EMAIL_SENDING", "EMAIL_SENT", "REPLY_INVITES", "REPLY_REFUSES"] as const)
    await recordEvent(services.database, invited.ownerKey, invited.opportunity.id, event, clock.now);
  expect(await invited.ask("ce_opportunity_get", { id: invited.opportunity.id })).toMatchObject({
    opportunity: { status: "REJECTED" },
    interview: { isOver: false },
  });
});

// Only the package is prepared here and no mail is recorded. HIRED implies that an application
// reached the employer, so the closed case counts as sent, while WITHDRAWN leaves it unsent.
test.each([
  ["HIRED", true],
  ["WITHDRAWN", false],
])("who applied on the employer's page can say how it ended, too: %s", async (end, isSent) => {
  const { ask, ownerKey, opportunity } = await withCase();
  const { id } = opportunity;
  await recordEvent(services.database, ownerKey, id, "PACKAGE_PREPARED", clock.now);
  expect(await ask("ce_opportunity_end", { id, end, confirm: true })).toMatchObject({ status: 200 });
  const { status } = (await ask("ce_opportunity_get", { id })).opportunity;
  expect([isClosed(status), wasSent(status)]).toEqual([true, isSent]);
});
