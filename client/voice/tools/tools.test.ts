/*
 * Runs the tools by name through `runTool`, and the person's side through `zmvCall`, against a
 * backend double whose replies each test sets for itself. The checks look at three places: the
 * tool's answer, the requests that reached the double, and the call snapshot that the screen
 * shows. Proposals are started without awaiting them, because their promises stay open until the
 * card is confirmed, declined, withdrawn or cancelled; awaiting one at once would block the test.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { Booking } from "../../../core/contract/voice";
import { ZMAuth } from "../../access/auth";
import { backendDouble, heldReply, sessionOf } from "../../access/testing/backend-double";
import { listen } from "../../common/events";
import { patch, setTurns, startAfresh } from "../core/call-store";
import { replyToWaiting, showWaiting } from "../core/waiting-answer";
import { zmvCall } from "../core/zmv-call";
import { runTool } from "./dispatcher";

let backend: ReturnType<typeof backendDouble>;

beforeEach(async () => {
  backend = backendDouble({ "/auth/session": sessionOf("ada") });
  await ZMAuth.boot(true);
  await ZMAuth.finishResumeChoice(true);
  document.body.innerHTML = '<div class="app-shell"><main class="page"><p>Evidence</p></main></div>';
  startAfresh();
  // Meeting changes are refused outside a talk, so the tests start in the live phase.
  patch({ phase: "live" });
});

afterEach(() => {
  zmvCall.setMeetingContext(null);
  vi.unstubAllGlobals();
});

/**
 * `runTool` answers with JSON text, which is parsed here so that tests can compare objects.
 */
const run = async (name: string, args = {}) => JSON.parse(await runTool(name, args, "call"));

test("every tool names what stands in its way", async () => {
  backend.replies.ce_get_workspace = { status: 503, error: "The workspace is away." };
  expect(await run("read_confirmed_evidence")).toEqual({ ok: false, error: "The workspace is away." });
  // `toString` is inherited by ordinary objects, so a careless lookup by name would find a
  // function and take it for a tool.
  expect(await run("toString")).toEqual({ ok: false, error: "No such tool." });
  document.body.innerHTML = '<div class="auth-screen"></div>';
  expect((await run("search_evidence_workspace")).error).toContain("not on screen");
  expect((await run("list_odalie_meetings")).error).toContain("Sign in and return");
  // The session is still signed in although the sign-in screen is drawn. The request therefore
  // passes that check and stops at the missing `ZMAppNavigate`.
  expect((await run("open_documents")).error).toBe("The documents screen is not available in this Zelmora shell.");
});

const cards = (count: number, claim = "Led a team") =>
  Array.from({ length: count }, (_, id) => ({ id: `${id}`, claim, answers: [] }));

test("evidence is read in pages, and a long result is shortened with the right next places", async () => {
  const workspace = { source_text: "x".repeat(10_000), ats_check: { score: 80, rawText: "secret" } };
  backend.replies.ce_get_workspace = { workspace, cards: cards(30), deliverables: [] };
  // This request fails, yet the reading below still succeeds: the evidence does not depend on it.
  backend.replies.ce_answers = { status: 500 };
  // A limit of 0 does not yield an empty page: ten cards come back, so the next offset is 10. Of
  // the 10,000 characters of source, the first 6,000 are given.
  const first = await run("read_confirmed_evidence", { limit: 0 });
  expect(first).toMatchObject({
    evidenceOffset: 0,
    nextEvidenceOffset: 10,
    evidenceTotal: 30,
    nextSourceOffset: 6_000,
  });
  expect(first.atsCheck).toEqual({ score: 80 });
  // An offset of 99 is pulled back to the total of 30, where nothing is left. The source continues
  // at 6,000 and ends with the remaining 4,000 characters.
  const last = await run("read_confirmed_evidence", { offset: 99, limit: 100, sourceOffset: 6_000 });
  expect(last).toMatchObject({ evidence: [], evidenceOffset: 30, nextEvidenceOffset: null, nextSourceOffset: null });
  expect(last.sourceResumeText).toHaveLength(4_000);

  // Each claim is now 2,000 characters long, so the 25 cards asked for would come to about 50,000.
  // Five are returned, and the next offset is 5 + 5 = 10, not 30. The source is shortened as well,
  // and its next place moves from 6,000 to 3,000.
  backend.replies.ce_get_workspace = { workspace, cards: cards(30, "Long ".repeat(400)), deliverables: [] };
  const shortened = await run("read_confirmed_evidence", { limit: 25, offset: 5 });
  expect(shortened.evidence).toHaveLength(5);
  expect(shortened).toMatchObject({ nextEvidenceOffset: 10, nextSourceOffset: 3_000 });
});

test("an answer is held against what was said, and counts once it is saved", async () => {
  // Nobody has spoken yet, so the answer is turned away before any request is made.
  expect(await run("save_answer", { key: "team", answer: "Twelve" })).toMatchObject({ needsAnswer: true });
  expect(backend.times("ce_voice_answer")).toBe(0);

  // The synthetic turn must not count as the person's words: `heard` below holds the second turn
  // alone.
  setTurns([
    { who: "test", synthetic: true, text: "A hundred", at: 0, end: 0 },
    { who: "person", text: "Twelve people.", at: 1, end: 1 },
  ]);
  backend.replies.ce_voice_answer = { status: 422, code: "voice_ungrounded", error: "Nobody said that." };
  // The backend's sentence is kept, and the advice on what to do next is added behind it.
  expect((await run("save_answer", { key: "team", answer: "Fifty" })).error).toBe(
    "Nobody said that. Ask the person for it and record exactly what they say.",
  );
  backend.replies.ce_voice_answer = { agenda: [], left: 0 };
  expect(await run("save_answer", { key: "team", answer: "Twelve" })).toEqual({ ok: true, recorded: "team", left: 0 });
  expect(backend.last("ce_voice_answer")?.body).toMatchObject({
    key: "team",
    heard: "Twelve people.",
    answer: "Twelve",
    decision: "provided",
    savedCount: 1,
  });
  // The refused attempt before did not raise the count.
  expect(zmvCall.snapshot().saved).toBe(1);
});

test("what a test or a model has put on the screen counts as said only after the person's own reply", async () => {
  // "Fifty" stands in a synthetic turn and on the waiting card, yet neither makes it something the
  // person said.
  setTurns([{ who: "test", synthetic: true, text: "Fifty. Yes.", at: 0, end: 0 }]);
  showWaiting({ question: "How many?", answer: "Fifty." }, () => {});
  expect(await run("save_answer", { key: "team", answer: "Fifty." })).toMatchObject({ needsAnswer: true });
  expect(backend.times("ce_voice_answer")).toBe(0);
  // The reply turns the shown answer into heard words, which is why the same request now goes
  // through.
  replyToWaiting();
  backend.replies.ce_voice_answer = { agenda: [], left: 0 };
  await run("save_answer", { key: "team", answer: "Fifty." });
  expect(backend.last("ce_voice_answer")?.body).toMatchObject({ heard: "Fifty." });
  // A new card needs a reply of its own; the one given to "Fifty." does not carry over.
  showWaiting({ question: "How many?", answer: "Sixty." }, () => {});
  expect(await run("save_answer", { key: "team", answer: "Sixty." })).toMatchObject({ needsAnswer: true });
});

test("a meeting has its own words, names itself to the backend, and a test of it keeps nothing", async () => {
  expect(await zmvCall.executeMeetingTool("set_decision", { key: "team" })).toContain("Join the meeting");
  // Words from before the meeting must not support an answer within it, so the first `save_answer`
  // below still asks for one.
  setTurns([{ who: "person", text: "Said in an earlier call", at: 0, end: 0 }]);
  zmvCall.setMeetingContext({ active: true, bookingId: "booking" });
  // A tool that exists for calls can still be closed to meetings.
  expect(await zmvCall.executeMeetingTool("end_call", {})).toContain("not available");
  expect(await zmvCall.executeMeetingTool("save_answer", { key: "team" })).toContain("needsAnswer");
  zmvCall.hearInMeeting("Twelve people.");
  backend.replies.ce_voice_answer = { agenda: [], left: 0 };
  await zmvCall.executeMeetingTool("save_answer", { key: "team", answer: "Twelve" });
  expect(backend.last("ce_voice_answer")?.body).toMatchObject({
    heard: "Twelve people.",
    meetingBookingId: "booking",
  });
  expect(zmvCall.snapshot().meetingStatus).toBe("Zelmora action complete. The result is ready to review.");
  // What a result says to Odalie is not for the person to read.
  backend.replies.ce_voice_booking_list = { bookings: [] };
  // The model receives the note in the tool's result, while the status for the person stays empty.
  expect(await zmvCall.executeMeetingTool("list_odalie_meetings", {})).toContain('"note"');
  expect(zmvCall.snapshot().meetingStatus).toBe("");
  await zmvCall.executeMeetingTool("propose_odalie_meeting_action", { action: "withdraw" });
  expect(zmvCall.snapshot().meetingStatus).toBe("No change made.");

  // From here on it is a trial of a meeting. The request count stays at 1, which is the save made
  // above.
  zmvCall.setMeetingContext({ active: true, adminTest: true, testTicket: "ticket" });
  expect(await zmvCall.executeMeetingTool("set_decision", { key: "team" })).toContain('"testOnly":true');
  expect(backend.times("ce_voice_answer")).toBe(1);
});

/**
 * Far in the future, because `proposeChange` refuses a start that is not later than the present
 * moment.
 */
const TUESDAY = "2099-03-10T09:00:00.000Z";
const BOOKING: Booking = {
  id: "7",
  starts_at: TUESDAY,
  ends_at: "2099-03-10T09:30:00.000Z",
  time_zone: "Asia/Bangkok",
  meeting_url: "https://example.org/meeting",
};

test("a meeting is changed only when the person agrees", async () => {
  // The same instant as `TUESDAY`, written with another offset: 16:00 at +07:00 is 09:00 UTC.
  // Comparing the texts would fail here.
  backend.replies.ce_voice_slots = { slots: ["2099-03-10T16:00:00+07:00"] };
  backend.replies.ce_voice_book = { booking: BOOKING };
  const book = { action: "book", start: TUESDAY, timeZone: "Europe/Berlin" };
  const changed = vi.fn();
  const stopListening = listen("zm-odalie-booking", changed);

  const isShown = () => expect(zmvCall.snapshot().meetingAction).toMatchObject({ action: "book", busy: false });
  const replaced = run("propose_odalie_meeting_action", book);
  await vi.waitFor(isShown);
  // Asking again withdraws the first card, so the first promise resolves as withdrawn while the
  // second card takes its place.
  const refusedAloud = run("propose_odalie_meeting_action", book);
  expect(await replaced, "by another time").toMatchObject({ isWithdrawn: true });
  await vi.waitFor(isShown);
  await run("propose_odalie_meeting_action", { action: "withdraw" });
  expect(await refusedAloud).toMatchObject({ isWithdrawn: true });
  expect(zmvCall.snapshot().meetingAction).toBeNull();
  const declined = run("propose_odalie_meeting_action", book);
  await vi.waitFor(isShown);
  zmvCall.declineMeetingAction();
  expect(await declined).toMatchObject({ ok: false, userDeclined: true });
  // Replacing, withdrawing and declining have sent no booking request and told no screen of a
  // change.
  expect([backend.times("ce_voice_book"), changed.mock.calls.length]).toEqual([0, 0]);

  const agreed = run("propose_odalie_meeting_action", book);
  await vi.waitFor(() => expect(zmvCall.snapshot().meetingAction).not.toBeNull());
  // Two presses at once: the first sets `busy` before it waits for anything, so the second returns
  // and one booking is made.
  await Promise.all([zmvCall.confirmMeetingAction(), zmvCall.confirmMeetingAction()]);
  expect(await agreed).toMatchObject({ ok: true, booking: { id: "7", meetingLinkAvailable: true } });
  // The link in `BOOKING` must not reach the model, which gets a yes or no instead.
  expect(JSON.stringify(await agreed)).not.toContain("example.org");
  expect(zmvCall.snapshot().meetingStatus).toMatch(/^Booked your Odalie meeting for Tuesday.*16:00/);
  expect([backend.times("ce_voice_book"), changed.mock.calls.length]).toEqual([1, 1]);

  backend.replies.ce_voice_booking_list = { bookings: [BOOKING] };
  backend.replies.ce_voice_booking_cancel = { status: 409, error: "It has begun." };
  // The id is given as a number although the booking holds "7", and the zone UTC gives way to the
  // booking's own.
  const cancelled = run("propose_odalie_meeting_action", { action: "cancel", bookingId: 7, timeZone: "UTC" });
  await vi.waitFor(() => expect(zmvCall.snapshot().meetingAction?.timeZone).toBe("Asia/Bangkok"));
  await zmvCall.confirmMeetingAction();
  expect(await cancelled).toEqual({ ok: false, error: "It has begun.", noChangeConfirmed: true });
  expect(zmvCall.snapshot().meetingStatus).toBe("No booking change was confirmed. It has begun.");
  // One signal came from the booking and one from the refused cancellation: a backend error also
  // makes the screens read again.
  expect(changed).toHaveBeenCalledTimes(2);
  stopListening();

  // An answer that says nothing confirms nothing.
  backend.replies.ce_voice_book = {};
  // The request itself succeeds, but without a booking in the answer the change is reported as
  // unconfirmed.
  const unanswered = run("propose_odalie_meeting_action", book);
  await vi.waitFor(() => expect(zmvCall.snapshot().meetingAction).not.toBeNull());
  await zmvCall.confirmMeetingAction();
  expect(await unanswered).toMatchObject({ ok: false, noChangeConfirmed: true });
});

test("a proposal that nobody can answer any more is refused or cancelled", async () => {
  backend.replies.ce_voice_slots = { slots: [] };
  const book = { action: "book", start: TUESDAY };
  expect((await run("propose_odalie_meeting_action", book)).error).toContain("no longer");
  // The past start is refused before the calendar is asked, so the reason differs from that of a
  // taken time.
  expect((await run("propose_odalie_meeting_action", { ...book, start: "2001-01-01T09:00:00Z" })).error).toContain(
    "future time",
  );
  backend.replies.ce_voice_slots = { slots: [TUESDAY] };
  const waiting = run("propose_odalie_meeting_action", book);
  await vi.waitFor(() => expect(zmvCall.snapshot().meetingAction).not.toBeNull());
  // Ending the call settles the open card through the `whenOver` callback that `propose`
  // registered; without it the tool would wait forever.
  zmvCall.stop("you ended it");
  expect(await waiting).toMatchObject({ cancelled: true, error: expect.stringContaining("The call ended") });
  expect(zmvCall.snapshot().meetingAction).toBeNull();
  expect((await run("propose_odalie_meeting_action", book)).error).toContain("needs an active Odalie call");
});

// The rows stand for exactly 14 days, one minute more, a range of no length, and a start that is
// no date. The first alone may reach the calendar.
test.each([
  ["2099-03-01T00:00:00Z", "2099-03-15T00:00:00Z", true],
  ["2099-03-01T00:00:00Z", "2099-03-15T00:01:00Z", false],
  ["2099-03-01T00:00:00Z", "2099-03-01T00:00:00Z", false],
  ["soon", "2099-03-01T00:00:00Z", false],
])("free times from %s to %s are looked for: %s", async (from, to, isAsked) => {
  await run("get_odalie_meeting_times", { from, to, timeZone: "UTC" });
  expect(backend.times("ce_voice_slots")).toBe(isAsked ? 1 : 0);
});

test("an e-mail waits for the person's press, and what is shown is what was sent", async () => {
  // Blank space does not count as a message.
  expect((await run("prepare_user_email_draft", { body: "  " })).error).toContain("Add the message text");
  // The recipient comes from the signed-in session; the tool was given none.
  expect(await run("prepare_user_email_draft", { subject: "x".repeat(200), body: "First" })).toMatchObject({
    to: "ada@example.org",
  });
  expect(zmvCall.snapshot().emailDraft?.subject).toHaveLength(160);

  // Holding the reply back keeps the first sending open, so that a second press and a new draft
  // can both fall into that time.
  const sending = heldReply();
  backend.replies["/account/odalie-email"] = sending.reply;
  const first = zmvCall.sendEmailDraft();
  // Neither sent now nor sent before: the first one is still under way.
  expect(await zmvCall.sendEmailDraft()).toEqual({ ok: false, alreadySent: false });
  await run("prepare_user_email_draft", { body: "Second" });
  sending.send({ sent: true });
  await first;
  // The late success belongs to the first draft and must not mark the second as sent.
  expect(zmvCall.snapshot().emailDraft).toMatchObject({ body: "Second", sent: false });

  backend.replies["/account/odalie-email"] = { status: 503, error: "The post is away." };
  await expect(zmvCall.sendEmailDraft()).rejects.toThrow("The post is away.");
  // After a failure the draft stays, with `sending` cleared, so the next press can try again.
  expect(zmvCall.snapshot().emailDraft).toMatchObject({ sending: false, error: "The post is away." });
  backend.replies["/account/odalie-email"] = { sent: true };
  await zmvCall.sendEmailDraft();
  // A further press on a sent draft is answered as done, not as an error.
  expect(await zmvCall.sendEmailDraft()).toEqual({ ok: true, alreadySent: true });
});
