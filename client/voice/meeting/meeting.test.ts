/*
 * Runs whole meetings against doubles of the browser's media and the backend. A test calls the
 * meeting as the page would, plays the room's side through the media channel, and reads the result
 * from the meeting's store, the requests made and the messages sent. The setup signs in an account
 * and validates an invitation, so each test begins just before the join.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { MeetingActionRequest } from "../../../core/contract/voice-channel";
import { ZMAuth } from "../../access/auth";
import { backendDouble, heldReply, sessionOf } from "../../access/testing/backend-double";
import { zmvCall } from "../core/zmv-call";
import { mediaDouble } from "../testing/call-double";
import { type Meeting, meetingWithOdalie } from "./meeting";
import { GREETING_TIMEOUT_MS } from "./odalies-voice";
import { odalieStatus } from "./presence";

const INVITE = "i".repeat(43);

let media: ReturnType<typeof mediaDouble>;
let backend: ReturnType<typeof backendDouble>;
let meeting: Meeting;
let play: ReturnType<typeof vi.fn>;

beforeEach(async () => {
  media = mediaDouble();
  vi.stubGlobal("MediaStream", class {});
  play = vi.fn(async () => {});
  HTMLMediaElement.prototype.play = play as () => Promise<void>;
  backend = backendDouble({
    "/auth/session": sessionOf("ann"),
    "/validate": { meeting: { id: "booking" } },
    "/join": { serverUrl: "/zm-meet/room", token: "token" },
    "/room": { sdp: "the answer" },
    ce_voice_brief: { agenda: [] },
  });
  await ZMAuth.boot(true);
  await ZMAuth.finishResumeChoice(true);
  // The sign-in runs on real timers. The fake clock starts before the meeting is created, so the
  // meeting's own timers can be moved by hand.
  vi.useFakeTimers();
  meeting = meetingWithOdalie({ invite: INVITE });
  await meeting.validate();
});

afterEach(() => {
  // Comes before the real timers return, so timers that are cleared here belong to the clock they
  // were set on.
  meeting.leavePage();
  vi.useRealTimers();
});

const state = () => meeting.state.get();
const status = () => odalieStatus(state().presence);
/**
 * Lets pending promises settle too, which is why some tests wait for zero milliseconds.
 */
const after = (ms: number) => vi.advanceTimersByTimeAsync(ms);
const says = (agent: "speaking" | "listening") =>
  media.channel.tell({
    type: "room.participant",
    identity: "odalie",
    attributes: { "lk.agent.state": agent },
  });

/**
 * Checks three separate leftovers: the microphone, the connection, and the booking id that the
 * shared call would go on sending.
 */
const nothingIsOpen = () => {
  expect(media.isMicrophoneOn()).toBe(false);
  expect(media.connection.connectionState).toBe("closed");
  expect(zmvCall.meetingContextPayload()).toEqual({});
};

test("whoever joins is in the room until they leave, and can come back", async () => {
  await meeting.join();
  expect(state()).toMatchObject({ phase: "joined", isMicrophoneOn: true });
  expect(backend.last("/start")?.headers.get("x-zm-auth")).toBe("token of ann");
  expect(zmvCall.meetingContextPayload()).toEqual({ meetingBookingId: "booking" });
  meeting.leave();
  expect(state()).toMatchObject({ phase: "ended", isMicrophoneOn: false });
  nothingIsOpen();
  meeting.comeBack();
  // Set after the first join, so the two calls counted below, one per voice, both belong to the
  // return.
  const mix = vi.spyOn(meeting.recorder, "mix");
  await meeting.join();
  expect(state().phase).toBe("joined");
  // A recording that still runs hears both voices again.
  expect(mix).toHaveBeenCalledTimes(2);
  // Losing the room after the join is a normal end without an error; the next test loses it during
  // the join and expects an error.
  media.channel.close();
  expect(state()).toMatchObject({ phase: "ended", error: "" });
  nothingIsOpen();
});

// A lost room puts the person back at "ready" with a reason. A left page has nobody to tell, so
// its phase stays where it was.
test.each<[string, () => void, object]>([
  ["its room is lost", () => media.channel.close(), { phase: "ready", error: expect.stringContaining("Try again") }],
  ["its page is left", () => meeting.leavePage(), { phase: "connecting", error: "" }],
])("a join does not go on when %s meanwhile", async (_, end, expected) => {
  // The join hangs on this reply, which is sent only after the meeting has ended. A late success
  // must not open anything again.
  const start = heldReply();
  backend.replies["/start"] = start.reply;
  const joining = meeting.join();
  await vi.waitUntil(() => backend.times("/start") === 1);
  end();
  start.send({});
  await joining;
  expect(state()).toMatchObject(expected);
  nothingIsOpen();
});

test("a microphone that the person allows after they have left the page is switched off at once", async () => {
  // The double's own capture is kept and run once permission comes, so a real stream of the double
  // arrives after the page was left and has to be switched off.
  const capture = media.capture.getMockImplementation();
  let allow = () => {};
  const allowed = new Promise<void>((resolve) => {
    allow = resolve;
  });
  media.capture.mockImplementationOnce(async () => {
    await allowed;
    return capture?.() as ReturnType<typeof media.capture>;
  });
  const joining = meeting.join();
  await vi.waitUntil(() => state().phase === "permissions");
  meeting.leavePage();
  allow();
  await joining;
  expect(media.capture).toHaveBeenCalledTimes(1);
  expect(media.isMicrophoneOn()).toBe(false);
  expect(backend.times("/join")).toBe(0);
});

test("a refusal says why; one for another account offers to switch", async () => {
  // The setup has already validated, yet join asks again and so meets this reply. The microphone
  // is not requested before the service has agreed.
  backend.replies["/validate"] = { status: 403, error: "Another account's.", code: "meeting_owner_mismatch" };
  await meeting.join();
  expect(state()).toMatchObject({ phase: "ready", error: "Another account's.", isMismatch: true });
  expect(media.capture).not.toHaveBeenCalled();
});

test("whoever is early is told when the room opens, not that something failed", async () => {
  const opensAt = "2026-03-02T09:45:00.000Z";
  // With an opening time the refusal is stored as opensAt and the error stays empty. The join that
  // succeeds afterwards sets it back to null.
  backend.replies["/validate"] = { status: 403, error: "Come back then.", code: "meeting_not_open", opensAt };
  await meeting.join();
  expect(state()).toMatchObject({ phase: "ready", error: "", opensAt });
  backend.replies["/validate"] = { meeting: { id: "booking" } };
  await meeting.join();
  expect(state()).toMatchObject({ phase: "joined", opensAt: null });
});

test("silence is noticed, and one check of Odalie's connection runs at a time", async () => {
  await meeting.join();
  says("listening");
  await after(GREETING_TIMEOUT_MS - 1);
  expect(status()).toBe("waiting");
  await after(1);
  expect(status()).toBe("timeout");
  const start = heldReply();
  backend.replies["/start"] = start.reply;
  // The join asked for a start once, and the two simultaneous checks share one more, which makes
  // two. Separate checks would make three.
  const checks = [meeting.checkConnection(), meeting.checkConnection()];
  await after(0);
  start.send({});
  await Promise.all(checks);
  expect(backend.times("/start")).toBe(2);
  says("speaking");
  says("listening");
  await after(GREETING_TIMEOUT_MS);
  expect(status()).toBe("ready");
});

test("a greeting counts once it can be heard, and blocked sound is no silence", async () => {
  // The browser's refusal to play without a gesture. The greeting spoken meanwhile went unheard,
  // so enabling sound begins a full new wait, which can run out in its turn.
  play.mockRejectedValueOnce(new DOMException("Not now.", "NotAllowedError"));
  await meeting.join();
  says("speaking");
  says("listening");
  await after(GREETING_TIMEOUT_MS);
  expect(status()).toBe("audio_blocked");
  await meeting.enableSound();
  expect(status()).toBe("waiting");
  await after(GREETING_TIMEOUT_MS);
  expect(status()).toBe("timeout");
});

test("Odalie's requests are carried out and answered; what is none gets no answer", async () => {
  await meeting.join();
  const ask = (request: Partial<Record<keyof MeetingActionRequest, unknown>>) =>
    media.channel.tell({
      type: "room.message",
      topic: "zm.odalie.action",
      from: "odalie",
      text: JSON.stringify(request),
    });
  const answers = () =>
    media.channel.sent.flatMap(({ topic, text }) =>
      topic === "zm.odalie.action.result" ? [JSON.parse(String(text))] : [],
    );
  const execute = vi.spyOn(zmvCall, "executeMeetingTool").mockResolvedValue("x".repeat(30_000));
  // The request without text is 52 bytes, and "é" is one character but two bytes in UTF-8. So
  // 8,974 of them give exactly 18,000 bytes, which still passes, and one more gives 18,002, which
  // is dropped. Counted in characters both would be far below the limit.
  const frame = JSON.stringify({ requestId: "full", action: "a", args: { text: "" } }).length;
  ask({ requestId: "full", action: "a", args: { text: "é".repeat((18_000 - frame) / 2) } });
  ask({ requestId: "over", action: "a", args: { text: `é${"é".repeat((18_000 - frame) / 2)}` } });
  ask({ requestId: 7, action: "a" });
  ask({ requestId: "no action" });
  await after(0);
  expect(answers().map(({ requestId, result }) => [requestId, result.length])).toEqual([["full", 28_000]]);

  execute.mockRejectedValueOnce(new Error("broken"));
  ask({ requestId: "fails", action: "a" });
  await after(0);
  expect(JSON.parse(answers()[1].result)).toMatchObject({ ok: false });
  // The call object is shared by the tests, so a mock left on it would reach the next one.
  execute.mockRestore();
});

test("what the person types is shown, sent, counts as heard and may close a question", async () => {
  await meeting.join();
  const hear = vi.spyOn(zmvCall, "hearInMeeting");
  meeting.sendMessage("  Twelve people ");
  expect(meeting.messages.get()).toMatchObject([{ speaker: "you", text: "Twelve people", final: true }]);
  expect(media.channel.sent.at(-1)).toMatchObject({ topic: "lk.chat", text: "Twelve people" });
  expect(hear).toHaveBeenCalledWith("Twelve people");
  hear.mockRestore();

  // Counted just beforehand, as earlier steps may have fetched the brief too. The typed answer
  // leads to one fetch within two seconds.
  const before = backend.times("ce_voice_brief");
  await after(2_000);
  expect(backend.times("ce_voice_brief")).toBe(before + 1);
});
