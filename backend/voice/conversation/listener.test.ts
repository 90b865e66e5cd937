/*
 * Checks when a listener hands over what a person said, and what it reports for noise, slowness
 * and failure. Its callbacks write into one list of events, so the tests compare order as well as
 * content. Recognition stays pending until a test settles it through next().
 */
import { expect, test, vi } from "vitest";
import type { Ears } from "../speech/ears-and-mouth";
import { listener } from "./listener";

const SOUND = new Int16Array(9);

/** Somebody whose words are recognised when the test says so. */
function somebody(hasServer = true) {
  const events: string[] = [];
  const open: { resolve(text: string): void; reject(failure: Error): void }[] = [];
  // The sound is ignored; each call just parks its promise in open.
  const ears: Ears = { hear: () => new Promise((resolve, reject) => open.push({ resolve, reject })) };
  const person = listener({
    language: "en",
    ears: hasServer ? ears : null,
    said: () => {},
    finished: (texts) => events.push(texts.join(" | ")),
    saidNothing: () => events.push("(nothing)"),
    isSlow: () => events.push("(slow)"),
    failed: () => events.push("(failed)"),
  });
  // Takes the oldest pending recognition, waiting until the listener has asked for one.
  const next = () => vi.waitFor(() => open.shift() ?? expect.fail("nothing to recognise"));
  return { person, events, next };
}

test("whoever speaks on while their first words are being recognised is answered once, at the end", async () => {
  const { person, events, next } = somebody();
  person.began();
  person.paused(SOUND);
  const first = await next();
  // Speaking resumes before the first text arrives, so that text has to be kept back.
  person.began();
  first.resolve("I learned it at university.");
  await Promise.resolve();
  expect(events).toEqual([]);
  person.paused(SOUND);
  (await next()).resolve("And I used it every day.");
  // The separator shows that both parts came in a single call of finished.
  await vi.waitFor(() => expect(events).toEqual(["I learned it at university. | And I used it every day."]));
});

test("noise is nothing, and a recogniser that is slow or fails is told", async () => {
  vi.useFakeTimers();
  const { person, events, next } = somebody();
  person.paused(SOUND);
  (await next()).resolve("[BLANK_AUDIO] Thanks for watching!");
  // Advancing by nothing lets the settled promise's followers run while the clock is fake.
  await vi.advanceTimersByTimeAsync(0);
  person.paused(SOUND);
  const slow = await next();
  await vi.advanceTimersByTimeAsync(5_000);
  // Failing after the slow notice shows that the one report does not replace the other.
  slow.reject(new Error("gone"));
  await vi.advanceTimersByTimeAsync(0);
  expect(events).toEqual(["(nothing)", "(slow)", "(failed)"]);
  vi.useRealTimers();
});

test("what the browser has recognised waits until the person has finished", () => {
  const { person, events } = somebody(false);
  person.began();
  person.recognised("We had");
  expect(events).toEqual([]);
  // Without ears the pause itself hands over the recognised text, at once, so no waiting is
  // needed.
  person.paused(SOUND);
  expect(events).toEqual(["We had"]);
});
