/*
 * Runs the LinkedIn actions end to end: a text is uploaded into a draft, the draft is confirmed or
 * discarded, and the confirmed profile is audited against a résumé. The tests share one backend
 * and its database, which is not emptied between them; they stay apart because each takes fresh
 * owner keys from a counter. What was stored is checked through later replies of the actions, not
 * in the database itself.
 */
import { afterAll, beforeAll, expect, test } from "vitest";
import { testResume } from "../../core/evidence/testing/facts";
import { askingAs, type TestBackend, testBackend } from "../testing/backend";

let backend: TestBackend;
beforeAll(async () => {
  backend = await testBackend();
});
afterAll(() => backend.services.database.close());

let devices = 0;

function device(ownerKey = `u_device${++devices}`) {
  return askingAs(backend, ownerKey);
}
type Ask = ReturnType<typeof device>;

const PROFILE = testResume("network-export");
const RESUME = `Rafael Duarte
rafael.duarte@example.com

Experience
Operations Manager, Porto Cargo, 01/2020 – Present
• Cut truck waiting times by 35% with a slot system
• Negotiated the lease of the northern quay`;

/**
 * The extra fields are spread last, so a test can override a default, as the one that sends
 * export: true does.
 */
const upload = (ask: Ask, text = PROFILE, more: object = {}) =>
  ask("ce_linkedin_extract", { text, fileName: "Profile.pdf", export: false, ...more });

/**
 * Confirms the draft exactly as it was read, and returns the reply to that, with the stored
 * profile and its text.
 */
async function importProfile(ask: Ask, text = PROFILE) {
  const { id, profile } = (await upload(ask, text)).draft;
  return ask("ce_linkedin_confirm", { id, profile });
}

test("a draft waits for its owner's word, and only then becomes the profile, as they edited it", async () => {
  const [ask, stranger] = [device(), device()];
  const { draft } = await upload(ask);
  expect(await ask("ce_linkedin_draft")).toMatchObject({ draft });
  // The upload alone must not change the workspace.
  expect((await ask("ce_get_workspace")).workspace?.linkedin_profile).toBeUndefined();

  expect(await stranger("ce_linkedin_draft")).toEqual({ status: 200 });
  // Even with the right id a stranger gets a conflict, because the draft is looked up under the
  // asker's own key.
  expect((await stranger("ce_linkedin_confirm", { id: draft.id, profile: draft.profile })).status).toBe(409);
  // Discarding somebody else's id must not touch their draft: the owner still confirms it below.
  await stranger("ce_linkedin_confirm", { id: draft.id, discard: true });

  const headline = { ...draft.profile.headline, value: "Port logistics lead", status: "edited" };
  const { text, profile } = await ask("ce_linkedin_confirm", { id: draft.id, profile: { ...draft.profile, headline } });
  expect(text).toContain("Headline: Port logistics lead");
  expect(profile).toMatchObject({ fileName: "Profile.pdf", missing: [], completeness: { experience: 3, skills: 3 } });
  expect((await ask("ce_get_workspace")).workspace).toMatchObject({ linkedin_profile: profile, linkedin_text: text });
  expect(await ask("ce_linkedin_draft")).toEqual({ status: 200 });
  // The file still has the old headline while the confirmed profile has the edited one, so the new
  // draft reports a conflict.
  expect((await upload(ask)).draft.diff).toMatchObject({ first: false, fields: { headline: "conflict" } });
});

test("a replaced draft cannot be confirmed, and discarding one leaves the profile", async () => {
  const ask = device();
  const { profile } = await importProfile(ask);
  const older = (await upload(ask)).draft;
  const newer = (await upload(ask, PROFILE.replace("Shift Planner", "Night Planner"))).draft;
  // Confirming drops a draft by its id, so the outdated id must leave the newer draft in place, as
  // the next assertion shows.
  expect((await ask("ce_linkedin_confirm", { id: older.id, profile: older.profile })).status).toBe(409);
  expect((await ask("ce_linkedin_draft")).draft.id).toBe(newer.id);
  await ask("ce_linkedin_confirm", { id: newer.id, discard: true });
  expect(await ask("ce_linkedin_draft")).toEqual({ status: 200 });
  expect((await ask("ce_get_workspace")).workspace.linkedin_profile).toEqual(profile);
});

test("nothing is kept of a text that is no profile, nor of a confidential one before it is acknowledged", async () => {
  const ask = device();
  // A bare table with a company, a title and dates must be refused, not kept as a thin profile.
  const table = "Company Name,Title,Started On,Finished On\nLarkspur Labs,Senior Software Engineer,Jun 2017,Dec 2019";
  expect(await upload(ask, table, { export: true })).toMatchObject({
    status: 422,
    error: expect.stringContaining("No LinkedIn profile"),
  });
  const secret = `${PROFILE}\nGate password: quay2019`;
  expect(await upload(ask, secret)).toMatchObject({
    status: 409,
    needsAcknowledgement: true,
    warnings: ["a password"],
  });
  // This covers both refusals above: neither of them left a draft behind.
  expect(await ask("ce_linkedin_draft")).toEqual({ status: 200 });
  expect((await upload(ask, secret, { acknowledgeSensitive: true })).draft).toBeDefined();
});

test("the audit holds the newest profile against the evidence in work, and stays with that evidence", async () => {
  const ask = device();
  // The missing profile is reported before the missing résumé, so the two messages come in this
  // order.
  expect((await ask("ce_linkedin_audit")).error).toBe("Import your LinkedIn profile first.");
  const { text } = await importProfile(ask);
  expect((await ask("ce_linkedin_audit")).error).toMatch(/^Import your resume first/);

  // The résumé starts the Porto Cargo job in 01/2020 and the profile in April 2019, which is the
  // one contradiction expected.
  await ask("ce_diagnose", { cvText: RESUME, linkedinText: text });
  const diagnosed = await ask("ce_get_workspace");
  expect(diagnosed.workspace.diagnosis.contradictions).toMatchObject([
    { detail: expect.stringContaining("April 2019") },
  ]);
  // The claim about waiting times is confirmed and released for public use before the audit, whose
  // about text is then expected to carry it.
  await ask("ce_save_card", {
    card: { id: diagnosed.cards[0].id, confidence: "confirmed", approved_for_public_use: true },
  });
  const first = (await ask("ce_linkedin_audit")).deliverable;
  expect(first.content.contradictions).toEqual(diagnosed.workspace.diagnosis.contradictions);
  expect(first.content.about).toContain("Cut truck waiting times by 35%");

  // With January 2020 in the profile both sources agree, so the second audit finds no
  // contradiction.
  const corrected = await importProfile(ask, PROFILE.replace("April 2019", "January 2020"));
  const second = (await ask("ce_linkedin_audit")).deliverable;
  expect(second.content.contradictions).toEqual([]);
  // The newer audit comes first, and the older one stays in the list, marked as superseded.
  expect(await ask("ce_get_workspace")).toMatchObject({
    workspace: { linkedin_audit: second.content, linkedin_text: corrected.text },
    deliverables: [{ id: second.id }, { id: first.id, superseded_at: expect.any(String) }],
  });

  // The profile belongs to the person and outlives the change of résumé; the audit belongs to the
  // résumé and does not come along.
  await ask("ce_resume_new");
  const { workspace } = await ask("ce_get_workspace");
  expect([workspace.linkedin_text, workspace.linkedin_audit]).toEqual([corrected.text, undefined]);
});

test("a profile that was only pasted for the diagnosis can be audited too", async () => {
  const ask = device();
  // Nothing is uploaded or confirmed here, so the audit has to fall back on the text stored with
  // the diagnosis.
  await ask("ce_diagnose", { cvText: RESUME, linkedinText: PROFILE });
  const { deliverable } = await ask("ce_linkedin_audit");
  expect(deliverable.content.contradictions).toMatchObject([{ detail: expect.stringContaining("April 2019") }]);
});
