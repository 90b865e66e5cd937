// What a case hands on: a brief for the interview, and proof packs behind links.
import { randomUUID } from "node:crypto";
import { afterAll, expect, test } from "vitest";
import type { ProofPackReply } from "../../core/contract/proof-pack";
import { DAY_MS } from "../../core/day";
import { EMPTY_REVIEW } from "../../core/opportunity/cross-border";
import { insertPackage } from "../store/opportunity-packages";
import { askingAs, signedInPerson, testBackend } from "../testing/backend";
import { addPosting } from "../testing/whole-career";
import { readyApplicant } from "./testing/application";

/**
 * The backend, its clock and the posting are shared by all tests here, so a test that moves the
 * clock has to put it back.
 */
const backend = await testBackend();
const { database } = backend.services;
const jobId = await addPosting(backend);
afterAll(() => database.close());

const visitor = askingAs(backend, "");
const { ownerKey, headers } = await signedInPerson(backend);
/**
 * Signed in, but not the owner of the cases below; such requests are expected to get 404, as if
 * the case did not exist.
 */
const stranger = askingAs(backend, ownerKey, headers);
/** It takes the place of the accepted one. */
const newer = { payload: "{}", payloadHash: "", attachments: [] };
/**
 * The token stands in the fragment, which browsers do not send with a page request. An address
 * ending in `#abc` gives `abc`.
 */
const tokenOf = (url: string) => url.split("#")[1] ?? "";
const view = (url: string) => visitor("proof_pack_view", { token: tokenOf(url) });

/** Somebody with an approved version of their proof pack. */
async function withProofPack() {
  const person = await readyApplicant(backend, jobId);
  const { ask, id } = person;
  const read = (): Promise<ProofPackReply> => ask("ce_opportunity_proof_pack", { id });
  // Taken once at the start, so `edit` and `create` keep naming the same card even after its
  // permission is withdrawn and it drops out of the options.
  const [option] = (await read()).options;
  const evidenceId = option?.id ?? "";
  const edit = (changes: object) => ask("ce_save_card", { card: { id: evidenceId, ...changes } });
  // Each call gets a fresh request id and so counts as a new request, unless a test passes an id
  // to play a repeat.
  const create = (include: object = { role: true }, requestId = randomUUID()) =>
    ask("ce_opportunity_proof_pack_create", { id, requestId, confirm: true, items: [{ evidenceId, include }] });
  // The argument replaces the default as a whole: passing only `redactionReviewed` leaves the
  // other confirmation out.
  async function approve(confirmations: object = { redactionReviewed: true, sharingUnderstood: true }) {
    // Id and hash are read just before the request, so the approval names the exact content of the
    // newest version.
    const [newest] = (await read()).packs;
    return ask("ce_opportunity_proof_pack_approve", {
      id,
      packId: newest?.id,
      payloadHash: newest?.payload_hash,
      ...confirmations,
    });
  }
  // Also goes by the newest version, approved or not, which lets the tests try to share too early.
  const share = async (days = 14, requestId = randomUUID()) => {
    const [newest] = (await read()).packs;
    return ask("ce_opportunity_proof_link_create", { id, packId: newest?.id, requestId, days, confirm: true });
  };
  return { ...person, read, edit, create, approve, share };
}

test("a proof pack shows the chosen fields without contact details, to whoever has the link and for as long as it lives", async () => {
  const { clock } = backend;
  const person = await withProofPack();
  // The role hides an e-mail address and a phone number. Each becomes "…", which makes the two
  // automatic redactions expected below.
  await person.edit({ role: "Lead, priya@mail.example, +49 30 1234567", result: "Kept for myself" });
  const requestId = randomUUID();
  // The same request sent twice at once must leave a single pack, still at version 1.
  await Promise.all([
    person.create({ role: true, result: false }, requestId),
    person.create({ role: true, result: false }, requestId),
  ]);
  const { packs } = await person.read();
  expect(packs).toMatchObject([{ version: 1, payload: { automaticRedactions: 2, items: [{ role: "Lead, …, …" }] } }]);

  // The version exists but is not approved yet, so no link can be made from it.
  expect(await person.share()).toMatchObject({ status: 400, error: expect.stringContaining("approved proof pack") });
  expect((await person.approve({ redactionReviewed: true })).error).toMatch(/confirm what it contains/);
  await person.approve();
  // None, too many and a fraction of a day are refused, while 7 and 14 pass below.
  for (const days of [0, 31, 1.5]) expect((await person.share(days)).status).toBe(400);
  const again = randomUUID();
  const { url } = await person.share(7, again);
  // A lost answer comes again; another lifetime is another link.
  expect((await person.share(7, again)).url).toBe(url);
  const longer = (await person.share(14, again)).url;
  expect(longer).not.toBe(url);
  expect(tokenOf(url)).toMatch(/^[\w-]{43}$/);
  // One table holds the links, the other the answers kept for repeats. Neither may show the token
  // in the clear, although the repeat above got the same address back.
  const stored = await database.query("select * from proof_links, answered_requests");
  expect(JSON.stringify(stored)).not.toContain(tokenOf(url));

  const seen = await view(url);
  // `toEqual` fails on additional fields, so this also proves that the result, which was not
  // included, stays out.
  expect(seen).toEqual({
    status: 200,
    state: "OK",
    expiresAt: new Date(clock.now.getTime() + 7 * DAY_MS).toISOString(),
    pack: {
      preparedFor: { roleTitle: expect.any(String) },
      items: [{ claim: expect.any(String), role: "Lead, …, …", labels: expect.arrayContaining(["CANDIDATE_STATED"]) }],
    },
  });
  // Has the length and the characters of a real token, so the 404 is for an unknown link and not
  // for a malformed one.
  expect(await visitor("proof_pack_view", { token: "x".repeat(43) })).toMatchObject({ status: 404 });

  const start = clock.now;
  // Exactly seven days later the shorter link is already over, so the moment of expiry no longer
  // counts as valid. The 14-day link still opens.
  clock.now = new Date(start.getTime() + 7 * DAY_MS);
  expect([(await view(url)).status, (await view(longer)).status]).toEqual([410, 200]);
  clock.now = start;
  const links = (await person.read()).links.map(({ views, refused }) => [views, refused]);
  // Newest first: the longer link was opened once; the shorter one was opened once and refused
  // once after its end.
  expect(links).toEqual([
    [1, 0],
    [1, 1],
  ]);
});

test("a link ends when it is revoked, when a newer version is approved and when its evidence changes, and stays ended", async () => {
  const person = await withProofPack();
  await person.create();
  await person.approve();
  // The elements are awaited from left to right, so `revoked` is the older link and comes last in
  // a list that is newest first. Hence `at(-1)` below.
  const [revoked, replaced] = [(await person.share()).url, (await person.share()).url];
  const linkId = (await person.read()).links.at(-1)?.id;
  // Has to come before the owner revokes the link, so that the views afterwards show the effect of
  // the owner's request.
  expect((await stranger("ce_opportunity_proof_link_revoke", { id: person.id, linkId })).status).toBe(404);
  await person.ask("ce_opportunity_proof_link_revoke", { id: person.id, linkId });
  expect([(await view(revoked)).status, (await view(replaced)).status]).toEqual([410, 200]);

  // A new version alone leaves the old link working; only its approval ends it.
  await person.create();
  expect((await view(replaced)).status).toBe(200);
  await person.approve();
  expect((await view(replaced)).status).toBe(410);

  const { url } = await person.share();
  // Allowing the card again does not bring the link back: the withdrawal ended it for good.
  await person.edit({ approved_for_public_use: false });
  await person.edit({ approved_for_public_use: true });
  expect((await view(url)).status).toBe(410);
  const changed = (await person.share()).url;
  // The pack was created with the role only, yet a change to the card's result still ends the
  // link. It goes by the whole card and not just by the fields shown.
  await person.edit({ result: "Something else" });
  expect((await view(changed)).status).toBe(410);
  // The changed card also blocks new links from this version, not only the existing ones.
  expect(await person.share()).toMatchObject({ status: 409, error: expect.stringContaining("changed") });
  // All four links made in this test are marked as ended, whichever way it came about.
  expect((await person.read()).links.every(({ revoked_at }) => revoked_at)).toBe(true);
});

test("what a case rests on can be allowed while another résumé is in work", async () => {
  const { ask, edit, read } = await withProofPack();
  // Only evidence allowed for public use is offered, so withdrawing the one permission empties the
  // list.
  await edit({ approved_for_public_use: false });
  expect((await read()).options).toEqual([]);
  const { id } = (await ask("ce_opportunity_list")).opportunities[0];
  // From here on the résumé in work is not the one behind the case, so the permission has to find
  // its evidence through the case.
  await ask("ce_resume_new", {});
  expect((await ask("ce_opportunity_allow_evidence", { id, confirm: true })).status).toBe(200);
  expect((await read()).options.length).toBeGreaterThan(0);
  expect((await stranger("ce_opportunity_allow_evidence", { id, confirm: true })).status).toBe(404);
});

test("an interview context holds what was approved, and ends with the package or the evidence that it rests on", async () => {
  const person = await readyApplicant(backend, jobId);
  const { ask, id } = person;
  // A conspicuous phrase in the employer's findings, looked for later to show that the review's
  // notes do not leak into the export.
  const finding = { ...EMPTY_REVIEW.employerFindings[0], note: "Quokka visas" };
  await ask("ce_opportunity_cross_border_review", {
    id,
    save: true,
    requestId: randomUUID(),
    privacyConfirmed: true,
    payload: {
      ...EMPTY_REVIEW,
      corridor: { candidateBaseCountry: "", targetCountry: "TH" },
      employerFindings: [finding, ...EMPTY_REVIEW.employerFindings.slice(1)],
    },
  });
  const read = () => ask("ce_opportunity_interview_context", { id });
  // The saved review is not enough: without an accepted package there is nothing to build a
  // context from.
  expect(await read()).toMatchObject({ eligible: false, contexts: [] });
  // Has to run before the options are read, since the form below needs a practice story to refer
  // to.
  await ask("ce_generate", { kind: "interview_stories", language: "en" });
  await person.accepted();
  const { package: approved, evidenceOptions, storyOptions } = await read();
  const evidenceIds = evidenceOptions.map((option: { id: string }) => option.id);
  const storyRefs = storyOptions.map(({ deliverableId, cardId }: Record<string, string>) => ({
    deliverableId,
    cardId,
  }));
  expect(storyRefs).toHaveLength(1);
  const form = {
    ...{
      id,
      create: true,
      stage: "TECHNICAL",
      evidenceIds,
      storyRefs,
      requestId: randomUUID(),
      contextId: randomUUID(),
    },
    inviteConfirmed: true,
    handoffConfirmed: true,
    practiceStoriesReviewed: true,
    packageId: approved.id,
    packageHash: approved.payloadHash,
  };
  // Each call repeats the request id and context id of `form`. The refused attempts below
  // therefore also show that a refusal does not use up the id, because the unchanged form succeeds
  // afterwards.
  const freeze = (changes: object) => ask("ce_opportunity_interview_context", { ...form, ...changes });
  // Each row spoils one thing and names the refusal that it must meet: two lacking confirmations,
  // a story card that does not exist and a hash that is not the package's.
  for (const [changes, refusal] of [
    [{ handoffConfirmed: false }, /^Confirm the invitation/],
    [{ practiceStoriesReviewed: false }, /^Confirm the invitation/],
    [{ storyRefs: [{ ...storyRefs[0], cardId: "another" }] }, /^Each practice story/],
    [{ packageHash: "0".repeat(64) }, /could not be frozen/],
  ] as const)
    expect((await freeze(changes)).error).toMatch(refusal);
  // Two equal requests at once both get the context's id, and only one context is kept.
  const frozen = await Promise.all([freeze({}), freeze({})]);
  expect(frozen).toEqual([frozen[0], { status: 200, context: { id: form.contextId } }]);
  expect((await read()).contexts).toHaveLength(1);
  expect((await ask("ce_opportunity_get", { id })).opportunity.status).toBe("INTERVIEW");

  const ofContext = { id, contextId: form.contextId, confirm: true };
  // A function and not a value, because the export is tried again after each change to what the
  // context rests on.
  const exported = () => ask("ce_opportunity_interview_export", { ...ofContext, target: "ODALIE" });
  const { context, ...delivery } = await exported();
  expect(delivery).toEqual({ status: 200, transmitted: false, delivery: "LOCAL_FILE_ONLY" });
  expect(context.payload.claims.map((claim: { id: string }) => claim.id)).toEqual(evidenceIds);
  // Neither the employer note planted above nor the applicant's e-mail address may be handed on.
  expect(JSON.stringify(context)).not.toMatch(/Quokka|priya@/);

  await ask("ce_opportunity_interview_share", ofContext);
  // Fetching this list counts as picking the context up, which the next line finds recorded.
  expect((await ask("murmuro_interview_contexts")).contexts).toMatchObject([{ id: form.contextId }]);
  expect((await read()).contexts[0].murmuroShare.last_picked_up_at).toBeTruthy();

  // The offer is unusable on purpose. 422 shows that the context was accepted and only the offer
  // failed; once the evidence is withdrawn, 409 shows that the context is checked first.
  const call = () => ask("ce_voice_session", { sdp: "v=0", interviewContextId: form.contextId });
  // As far as an offer that no browser makes.
  expect((await call()).status).toBe(422);
  await ask("ce_save_card", { card: { id: evidenceIds[0], approved_for_public_use: false } });
  expect(await call()).toMatchObject({ status: 409, error: expect.stringContaining("no longer current") });
  expect((await exported()).status).toBe(409);
  expect((await ask("murmuro_interview_contexts")).contexts).toEqual([]);
  // Unlike a proof link, a context is judged by the evidence as it stands now, so it works again
  // once the permission is back.
  await ask("ce_save_card", { card: { id: evidenceIds[0], approved_for_public_use: true } });
  expect((await exported()).status).toBe(200);
  // Put straight into the store, so that the accepted package is no longer the current one without
  // a new round of preparing and deciding.
  await insertPackage(database, id, { ...newer, id: randomUUID() }, backend.clock.now);
  expect((await exported()).error).toMatch(/no longer the current approved package/);
  // Sharing can be ended without a confirmation, and even though the context is no longer current.
  await ask("ce_opportunity_interview_unshare", { ...ofContext, confirm: false });
  expect((await read()).contexts[0].murmuroShare).toBeUndefined();

  expect(await stranger("ce_opportunity_interview_export", { ...ofContext, target: "ODALIE" })).toMatchObject({
    status: 404,
    error: "Interview context not found.",
  });
});

test("without a saved statement, an interview goes by the resume that was accepted", async () => {
  const person = await readyApplicant(backend, jobId);
  const { ask, id } = person;
  await person.accepted();
  const { opportunity } = await ask("ce_opportunity_get", { id });
  // Switches off every card that the case's snapshot holds, so that the options can only come from
  // the accepted package.
  for (const { id: cardId } of opportunity.evidence_snapshot.evidence)
    await ask("ce_save_card", { card: { id: cardId, active: false } });
  const { eligible, evidenceOptions, package: approved } = await ask("ce_opportunity_interview_context", { id });
  expect(eligible).toBe(true);
  const { resume } = (await person.newestPackage()).payload;
  // Both sides are written as JSON, so quotes and escapes match and the claim has to be a complete
  // string in the resume.
  for (const { claim } of evidenceOptions) expect(JSON.stringify(resume)).toContain(JSON.stringify(claim));
  const contextId = randomUUID();
  const form = { id, create: true, contextId, requestId: randomUUID(), stage: "FINAL", storyRefs: [] };
  // Leaving the stories unconfirmed is fine here because none are chosen; with a story in the
  // form, the test above expects a refusal.
  const confirmed = { inviteConfirmed: true, handoffConfirmed: true, practiceStoriesReviewed: false };
  const chosen = { evidenceIds: [evidenceOptions[0].id], packageId: approved.id, packageHash: approved.payloadHash };
  expect(await ask("ce_opportunity_interview_context", { ...form, ...confirmed, ...chosen })).toMatchObject({
    context: { id: contextId },
  });
  const { context } = await ask("ce_opportunity_interview_export", { id, contextId, confirm: true, target: "ODALIE" });
  // Two options may exist, but only the chosen one may be exported, word for word.
  expect(context.payload.claims).toEqual([evidenceOptions[0]]);
});
