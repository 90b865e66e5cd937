/*
 * Drives the call engine through its public object, on fake time and with doubles for the
 * browser's media and the backend. A test speaks for Odalie's side with `media.channel.tell` and
 * reads what the page sent from the same channel. The backend double answers by the name of what
 * is asked and keeps the requests. The engine is one for the page and its state outlives a test,
 * so `afterEach` has to bring the call to its end.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { ZMAuth } from "../../access/auth";
import { backendDouble, heldReply, NOBODY } from "../../access/testing/backend-double";
import { mediaDouble } from "../testing/call-double";
import { agreeToWaiting, changeWaiting } from "./waiting-answer";
import { zmvCall } from "./zmv-call";

const SESSION = {
  callId: "call",
  mode: "evidence",
  greeting: "Hello, I am Odalie.",
  agenda: [{ key: "team", question: "How large was your team?", done: false }],
  agentName: "Odalie",
  adminTestInputEnabled: true,
  transport: { sdp: "the answer" },
};

let media: ReturnType<typeof mediaDouble>;
let backend: ReturnType<typeof backendDouble>;

beforeEach(async () => {
  // Comes first, so that the timers of the call run on fake time and a wait of a minute costs
  // none.
  vi.useFakeTimers({ now: 0 });
  media = mediaDouble();
  backend = backendDouble({ "/auth/session": NOBODY, ce_voice_session: SESSION, ce_voice_end: { agenda: [] } });
  await ZMAuth.boot(true);
});

afterEach(async () => {
  zmvCall.stop("");
  // Enough for a call whose close nobody answers to reach its end, as one of the cases below
  // shows. Real timers may return only after that.
  await vi.advanceTimersByTimeAsync(20_000);
  vi.useRealTimers();
});

const phase = () => zmvCall.snapshot().phase;
const sent = (type: string) => media.channel.sent.filter((event) => event.type === type);
const reports = () => backend.asked.filter(({ what }) => what === "ce_voice_end").map(({ body }) => body);
const after = (ms: number) => vi.advanceTimersByTimeAsync(ms);

/**
 * `start` resolves while the phase is still connecting; it takes `session.started` from her side
 * to make the call live.
 */
async function startCall(): Promise<void> {
  await zmvCall.start();
  media.channel.tell({ type: "session.started" });
}

/**
 * Here input is the person's speech and output is Odalie's. The end is given by hand and does not
 * move the fake clock.
 */
const says = (who: "input" | "output", delta: string, end_ms: number) =>
  media.channel.tell({ type: `session.${who}_transcript.delta`, delta, end_ms });

test("a call connects, greets, keeps what is said and ends with one report", async () => {
  const starting = zmvCall.start({ interviewContextId: "context" });
  expect(phase()).toBe("connecting");
  // A second press while connecting; the single capture below shows that it opened no other
  // microphone.
  await zmvCall.start();
  await starting;
  expect(media.capture).toHaveBeenCalledTimes(1);
  expect(backend.last("ce_voice_session")?.body).toMatchObject({
    sdp: "the whole offer",
    interviewContextId: "context",
  });
  expect(zmvCall.snapshot()).toMatchObject({ phase: "connecting", callId: "call", agenda: SESSION.agenda });

  media.channel.tell({ type: "session.started" });
  // Nobody speaks for nine seconds, so the greeting goes out again with a request to begin.
  await after(9_000);
  const greetings = sent("session.instructions.append").map(({ content }) => content);
  expect(greetings).toEqual([SESSION.greeting, `${SESSION.greeting} Begin speaking now.`]);
  says("output", "Hello.", 9_500);
  says("input", "Good", 10_000);
  says("input", " morning", 10_400);
  expect(zmvCall.turns().map(({ text }) => text)).toEqual(["Hello.", "Good morning"]);

  zmvCall.stop("you ended it");
  // The second stop must add nothing: one close is sent, and the phase stays at ending until her
  // side confirms.
  zmvCall.stop("you ended it");
  expect([phase(), sent("session.close").length]).toEqual(["ending", 1]);
  // The usage from her side counts: 95.6 seconds become 96, though the page's own clock stood near
  // 9.
  media.channel.tell({ type: "session.closed", reason: "hung up", usage: { seconds: 95.6 } });
  expect(media.isMicrophoneOn()).toBe(false);
  // Leaves time for a second report, which must not come.
  await after(60_000);
  expect(zmvCall.snapshot()).toMatchObject({ phase: "ended", seconds: 96, endedBy: "you ended it", agenda: [] });
  expect(reports()).toMatchObject([{ callId: "call", seconds: 96, reason: "hung up", savedCount: 0 }]);
});

// Each case ends a live call in another way and names the reason that its report must carry. The
// test sends no `session.closed`, so the call has to come to its end without one.
test.each<[string, () => void, string]>([
  ["her side answers no more", () => zmvCall.stop("you ended it"), "you ended it"],
  ["the channel closes", () => media.channel.close(), "the connection dropped"],
  ["the backend is gone without a word", () => media.connection.fail(), "the connection dropped"],
  ["the page is left", () => window.dispatchEvent(new Event("pagehide")), "the page was left"],
  ["she hangs up", () => void says("input", "Okay, thanks, bye!", 1_000), "said goodbye"],
])("the microphone goes off and one report is sent when %s", async (_, end, reason) => {
  await startCall();
  await after(42_000);
  end();
  await after(20_000);
  // The page is left once more after the call has ended, and still there is only one report.
  window.dispatchEvent(new Event("pagehide"));
  await after(20_000);
  expect(phase()).toBe("ended");
  expect(media.isMicrophoneOn()).toBe(false);
  expect(reports()).toMatchObject([{ reason }]);
  expect(zmvCall.snapshot().callId).toBe("call");
});

test("in a browser that cannot hear the person types", async () => {
  await startCall();
  expect(zmvCall.snapshot().mustType).toBe(false);
  // Typing becomes a must only when her side asks the browser to listen, not from the start of the
  // call.
  media.channel.tell({ type: "session.recognition", listening: true, language: "en" });
  expect(zmvCall.snapshot().mustType).toBe(true);
  zmvCall.type("Twelve people");
  expect(sent("session.input_text")).toMatchObject([{ text: "Twelve people", isTyped: true }]);
});

test("“that's it” ends no call while an answer waits for a yes, which can be changed and given by hand", async () => {
  await startCall();
  // Said just before the answer is shown, while the next one comes after it. Both end like a
  // goodbye, yet after 20 seconds the call must still be live.
  says("input", "Twelve people, that's it.", 1_000);
  media.channel.tell({ type: "session.answer", waiting: { question: "How many?", answer: "Twelve people." } });
  says("input", "Yes, that's it", 2_000);
  await after(20_000);
  expect(phase()).toBe("live");

  changeWaiting("Thirteen people.");
  expect(zmvCall.snapshot().waitingAnswer?.answer).toBe("Thirteen people.");
  agreeToWaiting("Thirteen people.");
  // The change by hand is told first, without consent; only the agreement carries the yes.
  expect(sent("session.answer").map(({ isAgreed }) => isAgreed)).toEqual([false, true]);
});

test.each([
  [{ isSaved: true }, ""],
  [{}, "Twelve people."],
])("of an answer on the screen with %j, “%s” is left unsaved when the call ends", async (known, left) => {
  await startCall();
  const waiting = { question: "How many?", answer: "Twelve people.", ...known };
  media.channel.tell({ type: "session.answer", waiting });
  window.dispatchEvent(new Event("pagehide"));
  // No time has to pass; only the promises under way need their turn.
  await after(0);
  expect(zmvCall.snapshot().leftUnsaved).toBe(left);
});

test("whoever is asked whether to leave the page may stay in the call", async () => {
  await startCall();
  // This event merely asks, and the person may still choose to stay. `pagehide` is the one that
  // ends the call.
  window.dispatchEvent(new Event("beforeunload", { cancelable: true }));
  expect(phase()).toBe("live");
  expect(media.isMicrophoneOn()).toBe(true);
});

test("leaving the page reports the last turns, shortened", async () => {
  await startCall();
  // The speakers alternate, so no pieces join and sixty turns arise, each over 500 characters
  // long. The report keeps the last 40, from number 20 on, and cuts each to 400 characters.
  for (let at = 0; at < 60; at++) says(at % 2 ? "input" : "output", `${at} ${"word ".repeat(100)}`, at * 1_000);
  window.dispatchEvent(new Event("pagehide"));
  await after(0);
  const [report] = reports();
  const transcript = report?.transcript as { text: string }[];
  expect(transcript.map(({ text }) => text.length)).toEqual(Array(40).fill(400));
  expect(transcript[0]?.text).toMatch(/^20 /);
});

test("a start that is overtaken by a stop lets go of everything and disturbs no later call", async () => {
  // The reply is held back, so the first start is still waiting for its session when the stop
  // comes.
  const session = heldReply();
  backend.replies.ce_voice_session = session.reply;
  const overtaken = zmvCall.start();
  await after(0);
  zmvCall.stop("you ended it");
  expect([phase(), media.isMicrophoneOn()]).toEqual(["ended", false]);

  backend.replies.ce_voice_session = { ...SESSION, callId: "next" };
  await startCall();
  // The late answer to the first start arrives while the next call is live, and must not replace
  // its `callId` or switch off its microphone.
  session.send(SESSION);
  await overtaken;
  expect(zmvCall.snapshot()).toMatchObject({ phase: "live", callId: "next", error: "" });
  expect(media.isMicrophoneOn()).toBe(true);
  // The overtaken call ended before it had a session, and no report is sent for it.
  expect(reports()).toEqual([]);
});

test("a microphone that is allowed after the stop is switched off at once", async () => {
  let allow: () => void = () => {};
  const allowed = new Promise<void>((resolve) => {
    allow = resolve;
  });
  const { capture } = media;
  const real = capture.getMockImplementation();
  capture.mockImplementation(async () => {
    // The double still hands out its microphone, only later, so it arrives in a call that is
    // already over.
    await allowed;
    return real?.() as ReturnType<typeof capture>;
  });
  const starting = zmvCall.start();
  zmvCall.stop("you ended it");
  allow();
  await starting;
  // The late microphone goes off, and the start gives up before it asks the backend for a session.
  expect([phase(), media.isMicrophoneOn(), backend.times("ce_voice_session")]).toEqual(["ended", false, 0]);
});

test("a start that fails says why, and the next one works", async () => {
  // Browsers report a denied permission under this name.
  media.capture.mockRejectedValueOnce(Object.assign(new Error("Denied"), { name: "NotAllowedError" }));
  await zmvCall.start();
  expect(zmvCall.snapshot()).toMatchObject({ phase: "idle", error: expect.stringContaining("needs your microphone") });

  // This refusal comes after the microphone was opened, so it also shows that a failed start
  // switches it off again.
  backend.replies.ce_voice_session = { status: 429, error: "Today's minutes are used up." };
  await zmvCall.start();
  expect(zmvCall.snapshot()).toMatchObject({ phase: "idle", error: "Today's minutes are used up." });
  expect([media.isMicrophoneOn(), reports().length]).toEqual([false, 0]);

  backend.replies.ce_voice_session = SESSION;
  await startCall();
  expect(zmvCall.snapshot()).toMatchObject({ phase: "live", error: "" });
});

test("what a response asks for is done in order, and then she goes on once", async () => {
  await startCall();
  const asks = (response_id: string, call_id: string, name: string, args: string) =>
    media.channel.tell({
      type: "response.event",
      event: {
        type: "response.output_item.done",
        response_id,
        item: { type: "function_call", call_id, name, arguments: args },
      },
    });
  // Counted beforehand, so that only requests caused by the two responses below are compared.
  const before = sent("response.create").length;
  asks("a", "1", "no_such_tool", "{}");
  // Arguments that cannot be parsed do not keep the tool from running: its output still says ok.
  asks("a", "2", "propose_rewrite", "not JSON");
  media.channel.tell({ type: "response.event", event: { type: "response.completed", response: { id: "a" } } });
  // Response b asked for nothing, so its end must not make her go on a second time.
  media.channel.tell({ type: "response.event", event: { type: "response.completed", response: { id: "b" } } });
  await after(0);
  expect(sent("response.item.create").map(({ item }) => item)).toMatchObject([
    { call_id: "1", output: JSON.stringify({ ok: false, error: "No such tool." }) },
    { call_id: "2", output: expect.stringContaining('"ok":true') },
  ]);
  expect(sent("response.create").length - before).toBe(1);
  expect(zmvCall.snapshot().rewrite).toBe("You've answered what was open.");
});

test("an administrator's typed words are answered, fail with a reason, and count as nobody's speech", async () => {
  // Refusals are thrown at once and not as a rejected promise, hence the plain `toThrow`.
  expect(() => zmvCall.sendAdminTestInput("Hello")).toThrow("Start Odalie's call");
  await startCall();
  expect(() => zmvCall.sendAdminTestInput("x".repeat(401))).toThrow("400 characters");

  const answered = zmvCall.sendAdminTestInput(" What is open? ");
  expect(() => zmvCall.sendAdminTestInput("Again")).toThrow("Wait for Odalie");
  // Long enough for the request for a reply to go out; her first words then resolve the promise.
  await after(150);
  says("output", "One question.", 1_000);
  await expect(answered).resolves.toBe(true);
  expect(zmvCall.turns()[0]).toMatchObject({ who: "test", synthetic: true, text: "What is open?" });

  // The expectation is attached before time moves, or the rejection would come while nothing
  // handles it.
  const unanswered = expect(zmvCall.sendAdminTestInput("And now?")).rejects.toThrow("within 30 seconds");
  await after(30_000);
  await unanswered;
  const interrupted = expect(zmvCall.sendAdminTestInput("Still there?")).rejects.toThrow("call ended before a reply");
  media.channel.close();
  await interrupted;
});
