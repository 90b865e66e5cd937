import { hash, randomUUID } from "node:crypto";
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import type { OpportunityCaseDetail } from "../../../core/contract/opportunity";
import { DAY_MS } from "../../../core/day";
import { nextStepOf, standingOf } from "../../../core/opportunity/guide";
import { answerStandInMail, latestStandInMails, standInAttachment } from "../../store/stand-in-mails";
import { askingAs, signedInPerson, type TestBackend, testBackend } from "../../testing/backend";
import { addPosting } from "../../testing/whole-career";
import { readyApplicant, TO_EMPLOYER } from "../testing/application";
import { lookForAnswers } from "./answers";
import { followCampaigns } from "./campaigns";

// Each test prints a package or two, and a browser starts for the first.
vi.setConfig({ testTimeout: 90_000 });

/**
 * Shared by all tests of the file. The clock is not set back between them, so dates have to be
 * reckoned from its present value.
 */
let backend: TestBackend;
let jobId: string;
beforeAll(async () => {
  backend = await testBackend();
  jobId = await addPosting(backend);
});
afterAll(() => backend.services.database.close());

const applying = () => readyApplicant(backend, jobId);

/**
 * Other tests leave their mails in the same database, so they are filtered by mailbox. Only the
 * latest hundred are looked at; a mailbox whose mails lie further back would seem empty.
 */
const mailsOf = async (mailbox: { id: string }) => {
  const { database } = backend.services;
  const ids = await database.query<{ id: number }>("select id from stand_in_mails where mailbox_id = $1", [mailbox.id]);
  return (await latestStandInMails(database, 100)).filter((mail) => ids.some(({ id }) => id === mail.id));
};

/**
 * A vacancy check holds for a day, so a jump of one day or more also makes the last check stale.
 */
const inDays = (days: number) => {
  backend.clock.now = new Date(backend.clock.now.getTime() + days * DAY_MS);
};

test("an application leaves as it was approved, is answered, and the answer ends the waiting", async () => {
  const { ask, id, mailbox, approvedEmail, actions, preview, packageFields } = await applying();
  const email = await approvedEmail();
  expect(await ask("ce_opportunity_action_send", email)).toEqual({ status: 200, delivery: "SENT" });
  const [mail] = await mailsOf(mailbox);
  expect(mail).toMatchObject({ sender: mailbox.email, recipient: TO_EMPLOYER.recipient, body: TO_EMPLOYER.message });

  const [sent] = (await actions()).actions;
  expect(sent).toMatchObject({ status: "SENT", payload: TO_EMPLOYER });
  expect(sent.attachment_metadata.map(({ filename }: { filename: string }) => filename)).toEqual([
    "Priya_Raman_Resume.pdf",
    "Priya_Raman_Cover_letter.pdf",
  ]);
  // Three views of each file have to agree: the metadata frozen at the preview, what the mailbox
  // received, and what the page can download. If a mail or file is missing, the fallbacks let the
  // comparison fail instead of throwing earlier.
  for (const [index, { sha256, bytes }] of sent.attachment_metadata.entries()) {
    const arrived = await standInAttachment(backend.services.database, mail?.id ?? 0, index);
    expect([hash("sha256", arrived?.content ?? ""), arrived?.content.length]).toEqual([sha256, bytes]);
    const { attachment } = await ask("ce_opportunity_action_attachment", { id, actionId: sent.id, index });
    expect(hash("sha256", Buffer.from(attachment.base64, "base64"))).toBe(sha256);
  }
  expect((await ask("ce_opportunity_get", { id })).opportunity.status).toBe("ACTIVATED");
  // The clock has not moved since the sending, so the date can be compared to the millisecond.
  const appliedOn = backend.clock.now.toISOString();
  expect((await ask("get_application", { jobId })).application).toMatchObject({ applied_on: appliedOn });
  expect((await ask("ce_rescue_list", { jobId })).applications).toMatchObject([{ applied_on: appliedOn }]);

  // Everything from "On Mon" is quoted text and must not show up in the excerpt.
  const answer = "We would like to invite you to an interview.\n\nOn Mon, Priya <priya@mail.example> wrote:\n> Hello";
  await answerStandInMail(backend.services.database, mail?.id ?? 0, answer, backend.clock.now);
  const sync = { id, communicationAccountId: mailbox.id, confirm: true };
  expect(await ask("ce_opportunity_inbox_sync", sync)).toEqual({ status: 200, skipped: 0, complete: true });
  // A second look at the same mailbox must not store the reply twice; the match below also fixes
  // the length of the list.
  await ask("ce_opportunity_inbox_sync", sync);
  const { replies } = await actions();
  expect(replies).toMatchObject([
    { classification: "INTERVIEW", excerpt: "We would like to invite you to an interview.", humanCorrected: false },
  ]);
  const [stored] = await backend.services.database.query<{ excerpt: Uint8Array }>(
    "select excerpt from opportunity_replies where id = $1",
    [replies[0].id],
  );
  // Reads the raw column: the action gives back plain words, but the stored bytes must not contain
  // them. As latin1 every byte becomes one character, so nothing is lost in decoding.
  expect(Buffer.from(stored?.excerpt ?? []).toString("latin1")).not.toContain("interview");
  expect((await ask("ce_opportunity_get", { id })).opportunity.status).toBe("INTERVIEW");

  // A second thought that is plain ends the case, and nothing is sent from there.
  const refusal = "I am sorry, we have decided to go with another candidate after all.";
  await answerStandInMail(backend.services.database, mail?.id ?? 0, refusal, backend.clock.now);
  await ask("ce_opportunity_inbox_sync", sync);
  // A function, because the status is asked for again after each change.
  const statusNow = async () => (await ask("ce_opportunity_get", { id })).opportunity.status;
  expect(await statusNow()).toBe("REJECTED");
  // A campaign, a preview and a new package all have to give this same refusal. The review id
  // "any" belongs to no review, so the closed case must be noticed before the review is looked up.
  const closed = { status: 409, error: "This case is closed. Nothing more is prepared or sent from it." };
  const campaign = { id, initialActionId: sent.id, maxFollowups: 1, confirm: true };
  expect(await ask("ce_opportunity_campaign_start", campaign)).toEqual(closed);
  expect(await preview()).toEqual(closed);
  expect(await ask("ce_opportunity_prepare", packageFields("any"))).toEqual(closed);

  // Only its person can say that it was no refusal; their own word on the end stays.
  const correct = async (classification: string) => {
    // Takes the first reply listed, which is the refusal that came last.
    const [{ id: messageId }] = (await actions()).replies;
    await ask("ce_opportunity_reply_classify", { id, messageId, classification, confirm: true });
    return statusNow();
  };
  // Confirming the refusal changes nothing. Calling it an automatic reply takes it out of account,
  // and the case falls back to the interview of the first answer. Once the person has ended the
  // case, a corrected reply no longer reopens it.
  expect(await correct("NEGATIVE")).toBe("REJECTED");
  expect(await correct("AUTO_REPLY")).toBe("INTERVIEW");
  await ask("ce_opportunity_end", { id, end: "DECLINED", confirm: true });
  expect(await correct("CLARIFICATION")).toBe("REJECTED");
});

test("a receipt is no answer: what was drafted against the silence stays", async () => {
  const { ask, id, timing, recheck, actions, mailbox } = await waiting();
  // Long enough for a follow-up to be due, but too long for the vacancy check, which is therefore
  // renewed before drafting.
  inDays(8);
  await recheck();
  const draft = { id, subject: "Re: Engineer", message: "Any news?", confirm: true, requestId: randomUUID() };
  await ask("ce_opportunity_followup_prepare", draft);
  // Thanks for the application and promises word within two weeks. It must neither revoke the
  // draft, nor end the waiting, nor change the status of the case.
  const receipt =
    "Vielen Dank für Ihre Bewerbung. Wir prüfen Ihre Unterlagen und melden uns innerhalb von zwei Wochen.";
  const [mail] = await mailsOf(mailbox);
  await answerStandInMail(backend.services.database, mail?.id ?? 0, receipt, backend.clock.now);
  await ask("ce_opportunity_inbox_sync", { id, communicationAccountId: mailbox.id, confirm: true });
  expect((await actions()).actions[0]).toMatchObject({ action_kind: "FOLLOW_UP", status: "REVIEW_REQUIRED" });
  expect(await timing()).toMatchObject({ decision: "FOLLOW_UP_DUE" });
  expect((await ask("ce_opportunity_get", { id })).opportunity.status).toBe("ACTIVATED");
});

test("nothing leaves without the approval of exactly what it says", async () => {
  const { ask, accepted, preview, newestEmail, decide, actions, mailbox, ...person } = await applying();
  await accepted();
  // Each draft breaks one rule of `refuseUnsafe`. The line separator U+2028 stands beside the
  // plain line break because a search for \n alone would miss it.
  for (const [draft, error] of [
    [{ recipient: "jobs@a.example\r\nBcc: all@b.example" }, /one email address/],
    [{ recipient: "jobs@a.example, all@b.example" }, /one email address/],
    [{ subject: "Application\nBcc: all@b.example" }, /single line/],
    [{ subject: "Application\u2028Bcc: all@b.example" }, /single line/],
    [{ message: " \n" }, /Write a message/],
  ] as const)
    expect(await preview(draft)).toMatchObject({ status: 400, error: expect.stringMatching(error) });

  await preview();
  const email = await newestEmail();
  const send = (changes = {}) => ask("ce_opportunity_action_send", { ...email, ...changes });
  expect(await send()).toMatchObject({ status: 409, error: expect.stringContaining("not approved") });
  // Confirms the recipient but not the materials, and half a confirmation must not approve.
  const half = { ...email, decision: "APPROVE", confirm: true, recipientConfirmed: true };
  expect((await ask("ce_opportunity_action_decide", half)).status).toBe(400);
  await decide("APPROVE");
  expect((await send({ payloadHash: "0".repeat(64) })).status).toBe(409);
  // Somebody else who is signed in and knows the right ids gets 404, which does not tell whether
  // the e-mail exists.
  const stranger = await signedInPerson(backend);
  const asStranger = askingAs(backend, stranger.ownerKey, stranger.headers);
  expect((await asStranger("ce_opportunity_action_send", email)).status).toBe(404);
  await decide("REVOKE");
  expect(await send()).toMatchObject({ status: 409, error: expect.stringContaining("taken back") });

  // A new preview, since the revoked e-mail cannot be approved again.
  await preview();
  await decide("APPROVE");
  const late = await newestEmail();
  // Changes the first file of every stored package, not just this one. Tests that come later are
  // not touched, as they print packages of their own.
  await backend.services.database.query("update opportunity_attachments set content = 'x' where position = 0");
  expect((await ask("ce_opportunity_action_send", late)).error).toMatch(/attachments are not the approved ones/);
  // The refused sending left the e-mail approved. A day later it has expired, and that is noticed
  // before the files are compared, so the message is another one.
  inDays(1);
  expect((await ask("ce_opportunity_action_send", late)).error).toMatch(/ended with the vacancy check/);
  expect((await actions()).actions[0].status).toBe("EXPIRED");

  // Here the approval itself is still good, but a newer package has taken the place of the one it
  // rests on.
  const replaced = await person.approvedEmail();
  await ask("ce_opportunity_prepare", person.packageFields(await person.review()));
  expect((await ask("ce_opportunity_action_send", replaced)).status).toBe(409);
  // Covers the whole test: not one of the refused attempts reached the mailbox.
  expect(await mailsOf(mailbox)).toEqual([]);
});

test("a package takes only what is ready, secure and still free to be shared", async () => {
  const { ask, id, review, packageFields, newestPackage, acceptPackage, cardId } = await applying();
  // A new request id for each call makes it a request of its own; `changes` comes last, so a test
  // can set the id or any other field itself.
  const prepare = (changes = {}) => ask("ce_opportunity_prepare", { ...fields, requestId: randomUUID(), ...changes });
  const fields = packageFields("none");
  expect((await prepare()).status).toBe(409);
  fields.reviewId = await review();
  expect((await prepare({ confirm: false })).error).toBe("Confirm the review of this frozen opportunity package.");
  expect((await prepare({ applicationUrl: "http://plain.example" })).status).toBe(400);
  // A bare address is accepted further down; a sentence that contains one is not.
  expect((await prepare({ applicationUrl: "Write to jobs@harbourlight.example" })).status).toBe(400);
  expect((await prepare({ evidenceIds: [cardId("REST APIs")] })).status).toBe(400);

  const requestId = randomUUID();
  const byEmail = { requestId, applicationUrl: "jobs@harbourlight.example" };
  // The same request twice at the same moment, as from a double click, has to leave one package.
  await Promise.all([prepare(byEmail), prepare(byEmail)]);
  expect((await ask("ce_opportunity_packages", { id })).packages).toHaveLength(1);
  // The card loses its approval for public use after the package was prepared. Accepting has to
  // look at it again, and the package stays in review.
  await ask("ce_save_card", { card: { id: cardId("AWS cost"), approved_for_public_use: false } });
  expect((await acceptPackage()).error).toMatch(/cannot proceed/);
  const { status, id: packageId, payload_hash: payloadHash } = await newestPackage();
  expect(status).toBe("REVIEW_REQUIRED");
  await ask("ce_opportunity_package_decide", { id, packageId, payloadHash, accept: false, confirm: true });
  // Declining the package leads the person back to preparing one.
  expect(nextStepOf(standingOf(await ask("ce_opportunity_get", { id }))).title).toBe("Prepare your application");
});

/** As a provider may word it, which quotes what it was given. */
const FAULT = `550 mailbox full for ${TO_EMPLOYER.recipient}: "${TO_EMPLOYER.message.split("\n").at(-1)}" (key ${"k3y".repeat(9)})`;

/** While it runs, the database refuses the rows of a table that `when` describes. */
async function forbidding<Result>({ table, when }: { table: string; when: string }, work: () => Promise<Result>) {
  // The trigger raises the fault as a database error, which reaches the code as a failure that
  // quotes the mail. The text stands between single quotes in SQL, so an apostrophe in it would
  // break the script.
  const { database } = backend.services;
  await database.script(`
    create or replace function forbid() returns trigger language plpgsql as $$ begin raise '${FAULT}'; end $$;
    create trigger forbidden before insert on ${table} for each row when (${when}) execute function forbid();
  `);
  // Drops the trigger even when the work fails; otherwise it would refuse the rows of later tests
  // too.
  return work().finally(() => database.script(`drop trigger forbidden on ${table}`));
}

// The same error at two moments. In the first case the mailbox refuses the mail, so nothing
// arrives. In the second the mail arrives and only the event fails, which undoes the whole of
// `noteSent`. The send action cannot tell them apart; the Sent folder can.
test.each([
  {
    fate: "had not left",
    table: "stand_in_mails",
    when: "true",
    outcome: "NOT_FOUND",
    status: "DELIVERY_UNKNOWN",
    mails: 0,
  },
  {
    fate: "had left",
    table: "opportunity_events",
    when: "new.event_type = 'EMAIL_SENT'",
    outcome: "FOUND",
    status: "SENT",
    mails: 1,
  },
])("an e-mail of uncertain fate is looked for and never sent again: it $fate", async (fault) => {
  const { ask, mailbox, approvedEmail, actions } = await applying();
  const email = await approvedEmail();
  const send = () => ask("ce_opportunity_action_send", email);
  const log = vi.spyOn(console, "warn").mockImplementation(() => {});
  expect((await forbidding(fault, send)).delivery).toBe("DELIVERY_UNKNOWN");
  // The quoted line of the message is blanked by exact replacement, address and key by the
  // pattern. The key has 9 × 3 = 27 characters, more than the 24 that the pattern asks for, and
  // the bracket and colon vanish because they touch what is blanked.
  expect(log.mock.calls).toEqual([[`E-mail ${email.actionId} may not have left: 550 mailbox full for … "…" (key …`]]);
  log.mockRestore();
  // The e-mail is no longer APPROVED, so another attempt is refused and the count of mails below
  // stays as it was.
  expect((await send()).status).toBe(409);
  const { id, actionId } = email;
  const { outcome } = await ask("ce_opportunity_action_reconcile", { id, actionId, confirm: true });
  expect([outcome, (await actions()).actions[0].status]).toEqual([fault.outcome, fault.status]);
  expect(await mailsOf(mailbox)).toHaveLength(fault.mails);
});

/**
 * An applicant whose application is out and who allows two follow-ups. `timing` and `recheck` are
 * functions, because their answers change with the clock.
 */
async function waiting() {
  const person = await applying();
  await person.ask("ce_opportunity_action_send", await person.approvedEmail());
  const { id, ask } = person;
  await ask("ce_opportunity_followup_preference", { id, enabled: true, maxFollowups: 2, confirm: true });
  const timing = async () => (await ask("ce_opportunity_followup_evaluate", { id })).evaluation;
  const recheck = () => ask("ce_opportunity_recheck", { id, requestId: randomUUID() });
  return { ...person, timing, recheck };
}

test("a follow-up waits for the employer's date, goes into the same thread, and comes one at a time", async () => {
  const { ask, id, timing, recheck, actions, decide, newestEmail, mailbox } = await waiting();
  expect(await timing()).toMatchObject({ decision: "WAIT", reason: "TOO_EARLY" });
  const date = { id, set: true, confirmed: true, requestId: randomUUID() };
  // Counts from the clock at the moment of the call, so both dates below are reckoned from the day
  // of sending.
  const endsAt = (days: number) => new Date(backend.clock.now.getTime() + days * DAY_MS).toISOString();
  await ask("ce_opportunity_response_window", { ...date, endsAt: endsAt(8) });
  // The same request id with another date is a correction, no repeat.
  const corrected = endsAt(12);
  expect((await ask("ce_opportunity_response_window", { ...date, endsAt: corrected })).window.ends_at).toBe(corrected);
  // Day 9 lies after the first date, day 8, and before the corrected one, day 12. Waiting on shows
  // that the correction counts.
  inDays(9);
  expect(await timing()).toMatchObject({ decision: "WAIT", reason: "EMPLOYER_REPLY_DATE", dueAt: corrected });
  // Day 13: the employer's date has passed, but the vacancy was last checked before the jumps.
  inDays(4);
  expect(await timing()).toMatchObject({ reason: "VACANCY_CHECK_REQUIRED" });
  await recheck();
  expect(await timing()).toMatchObject({ decision: "FOLLOW_UP_DUE" });

  const draft = { id, subject: "Re: Senior Platform Engineer", message: "Any news?", confirm: true };
  const prepare = () => ask("ce_opportunity_followup_prepare", { ...draft, requestId: randomUUID() });
  // Two requests of their own, not a repeat: one gets its draft, the other is refused because a
  // draft is waiting. Sorted, since either may come first.
  expect((await Promise.all([prepare(), prepare()])).map(({ status }) => status).sort()).toEqual([200, 409]);
  expect((await actions()).actions[0]).toMatchObject({ action_kind: "FOLLOW_UP", attachment_metadata: [] });
  await decide("APPROVE");
  expect((await ask("ce_opportunity_action_send", await newestEmail())).delivery).toBe("SENT");
  // Application and follow-up are two mails; a single thread id in the set shows that they share a
  // conversation.
  expect(new Set((await mailsOf(mailbox)).map(({ thread_id }) => thread_id)).size).toBe(1);
  expect(await timing()).toMatchObject({ decision: "WAIT" });
});

test("nothing leaves a case that has ended, however it was approved", async () => {
  const { ask, id, recheck, actions, decide, newestEmail, mailbox } = await waiting();
  inDays(8);
  await recheck();
  const draft = { id, subject: "Re: Engineer", message: "Any news?", confirm: true, requestId: randomUUID() };
  await ask("ce_opportunity_followup_prepare", draft);
  await decide("APPROVE");
  const followup = await newestEmail();
  // Ending the case takes back the approval that the follow-up already had.
  await ask("ce_opportunity_end", { id, end: "HIRED", confirm: true });
  expect((await actions()).actions[0]).toMatchObject({ action_kind: "FOLLOW_UP", status: "REVOKED" });
  // Also one that was approved before endings took it back.
  await backend.services.database.query("update opportunity_emails set status = 'APPROVED' where id = $1", [
    followup.actionId,
  ]);
  // With the status forced back to APPROVED, only the check for an open case can still stop it.
  // The one mail counted below is the application.
  expect(await ask("ce_opportunity_action_send", followup)).toMatchObject({ status: 409 });
  expect(await mailsOf(mailbox)).toHaveLength(1);
});

test("an own posting needs no check and no letter; its offer is found without a request, and the end says so", async () => {
  const person = await applying();
  const { ask, id, mailbox } = person;
  const { database } = backend.services;
  // Makes the case one of an own posting by changing its job id in the database; that id is what
  // the code goes by.
  await database.query("update opportunities set job_id = 'own-1' where id = $1", [id]);
  const detail = (): Promise<OpportunityCaseDetail> => ask("ce_opportunity_get", { id });
  const next = async () => nextStepOf(standingOf(await detail()));
  expect((await next()).tab).toBe("review");
  await ask("ce_opportunity_review", { id, requestId: randomUUID(), confirm: true });
  const fields = person.packageFields((await detail()).reviews[0]?.id ?? "");
  // No vacancy check was made, and the package goes without a letter, so the résumé is the only
  // file that is sent.
  expect((await ask("ce_opportunity_prepare", { ...fields, withoutLetter: true })).status).toBe(200);
  await person.acceptPackage();
  await person.preview();
  await person.decide("APPROVE");
  await ask("ce_opportunity_action_send", await person.newestEmail());
  expect((await person.actions()).actions[0].attachment_metadata).toMatchObject([
    { filename: "Priya_Raman_Resume.pdf" },
  ]);

  const [mail] = await mailsOf(mailbox);
  const offer = "We are delighted to offer you the position and look forward to working with you.";
  await answerStandInMail(database, mail?.id ?? 0, offer, backend.clock.now);
  // Calls the search for answers directly, where the first test asks for a sync of the inbox.
  await lookForAnswers(backend.services, (line) => backend.lines.push(line));
  // Even a plain offer leaves the case at REPLIED; that the person was hired is for them to say,
  // and the guide asks them.
  expect((await ask("ce_opportunity_list")).opportunities).toMatchObject([{ status: "REPLIED" }]);
  expect(await next()).toMatchObject({ title: "This looks like a job offer", asksHowItEnded: true });
  await ask("ce_opportunity_end", { id, end: "HIRED", confirm: true });
  expect((await next()).text).toContain("You got the job");
});

test("a campaign prepares drafts, never sends, and a reply stops it", async () => {
  const { ask, id, actions, mailbox, preview, decide, newestEmail } = await waiting();
  const [initial] = (await actions()).actions;
  // Another address of the same employer: the campaign is not about that one.
  await preview({ recipient: "office@harbourlight.example" });
  await decide("APPROVE");
  await ask("ce_opportunity_action_send", await newestEmail());
  const start = { id, initialActionId: initial.id, maxFollowups: 1, confirm: true };
  expect((await ask("ce_opportunity_campaign_start", start)).status).toBe(200);
  const look = () => followCampaigns(backend.services, (line) => backend.lines.push(line));
  inDays(8);
  // Two runs at once must make one draft between them: three e-mails in all, and a follow-up count
  // of 1.
  await Promise.all([look(), look()]);
  const { actions: emails, campaign } = await actions();
  expect(emails.map(({ status }: { status: string }) => status)).toEqual(["REVIEW_REQUIRED", "SENT", "SENT"]);
  expect(emails[0].payload.recipient).toBe(initial.payload.recipient);
  expect(campaign).toMatchObject({ status: "ACTIVE", followup_count: 1 });
  // The two approved e-mails have left; the campaign's draft has not.
  expect(await mailsOf(mailbox)).toHaveLength(2);

  const [mail] = await mailsOf(mailbox);
  await answerStandInMail(backend.services.database, mail?.id ?? 0, "When could you start?", backend.clock.now);
  await look();
  const stopped = await actions();
  expect(stopped.campaign).toMatchObject({ status: "REVIEW_REQUIRED", stop_reason: "REPLY_RECEIVED" });
  // The reply also takes back the draft that was still waiting for a decision.
  expect(stopped.actions[0].status).toBe("REVOKED");

  const control = (name: string) => ask("ce_opportunity_campaign_control", { id, control: name, confirm: true });
  await control("RESUME");
  // A resumed campaign does not run for ever: after these 31 days it has ended and cannot be
  // resumed again.
  inDays(31);
  await look();
  expect((await actions()).campaign.status).toBe("ENDED");
  expect((await control("RESUME")).status).toBe(409);
});
