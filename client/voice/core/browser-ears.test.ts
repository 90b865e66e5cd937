/*
 * Drives browserEars with a double of the browser's speech recognition and records the events it
 * sends. The tests steer both sides by hand: follow says whether she listens, while hear and end
 * play the browser. Restarts and endings go through fake timers, so the timers must be run before
 * the state is checked.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { ClientEvent } from "../../../core/contract/voice-channel";
import { browserEars } from "./browser-ears";

/** The browser's recognition, which ends a moment after it is told to. */
class RecognitionDouble {
  /**
   * browserEars builds the recognition itself, so the constructor leaves the instance here for the
   * test to reach.
   */
  static latest: RecognitionDouble;
  lang = "";
  continuous = false;
  isRunning = false;
  onresult: ((event: object) => void) | null = null;
  onerror: ((event: { error: string }) => void) | null = null;
  onend: (() => void) | null = null;

  constructor() {
    RecognitionDouble.latest = this;
  }
  start(): void {
    // Real recognition also throws when started twice, so a restart that does not wait for the end
    // fails the test.
    if (this.isRunning) throw new Error("It runs already.");
    this.isRunning = true;
  }
  abort(): void {
    // Ends in a later task, so the double still counts as running right after abort.
    if (this.isRunning) setTimeout(() => this.end());
  }
  end(error?: string): void {
    if (error) this.onerror?.({ error });
    // Cleared before onend is called, so that a handler may start it again at once.
    this.isRunning = false;
    this.onend?.();
  }
  hear(transcript: string, isFinal = true): void {
    this.onresult?.({ resultIndex: 0, results: [{ isFinal, 0: { transcript } }] });
  }
}

let sent: ClientEvent[];
const send = (event: ClientEvent) => sent.push(event);

beforeEach(() => {
  vi.useFakeTimers();
  sent = [];
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test("finished sentences reach her while she listens, through pauses and her own speech", () => {
  vi.stubGlobal("webkitSpeechRecognition", RecognitionDouble);
  const ears = browserEars(send, () => {});
  const recognition = RecognitionDouble.latest;
  ears.follow(false, "en");
  ears.follow(true, "en");
  // An interim result, which must not be sent; the final one that follows arrives with its
  // surrounding spaces removed.
  recognition.hear("I led", false);
  recognition.hear(" I led a team ");
  // A pause ends the recognition with an error, yet it has to be running again once the timers
  // have passed.
  recognition.end("no-speech");
  vi.runAllTimers();
  expect(recognition.isRunning).toBe(true);

  ears.follow(false, "en");
  // Heard while she is not listening, so it is missing from the events expected below.
  recognition.hear("her own words");
  ears.follow(true, "en");
  vi.runAllTimers();
  recognition.hear("Yes");
  ears.stop();
  vi.runAllTimers();
  expect(recognition.isRunning).toBe(false);
  expect(sent).toEqual([
    { type: "session.recognition.available", available: true },
    { type: "session.input_text", text: "I led a team" },
    { type: "session.input_text", text: "Yes" },
  ]);
});

test("a browser that cannot hear, or gives up, says so once", () => {
  const deafFromTheStart = vi.fn();
  // No recognition is stubbed yet, so this covers a browser without one.
  browserEars(send, deafFromTheStart).follow(true, "en");
  expect(deafFromTheStart).toHaveBeenCalledTimes(1);
  expect(sent).toEqual([{ type: "session.recognition.available", available: false }]);

  vi.stubGlobal("webkitSpeechRecognition", RecognitionDouble);
  const deaf = vi.fn();
  browserEars(send, deaf).follow(true, "en");
  // Fails again after each restart. The check is needed because ears that have given up no longer
  // start it, and the later rounds then do nothing; the callback must still have come just once.
  for (let tries = 0; tries < 5; tries++) {
    if (RecognitionDouble.latest.isRunning) RecognitionDouble.latest.end("network");
    vi.runAllTimers();
  }
  expect(deaf).toHaveBeenCalledTimes(1);
  expect(sent.at(-1)).toEqual({ type: "session.recognition.available", available: false });
});
