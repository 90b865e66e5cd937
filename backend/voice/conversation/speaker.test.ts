/*
 * Drives the speaker by hand: `play` only queues pieces, and `next` takes the first and reports it
 * as playing, so each test decides when a sentence sounds. What the speaker tells its stage is
 * collected in one list, which `events` empties as it reads, so each expectation covers only what
 * happened since the one before.
 */
import { expect, test, vi } from "vitest";
import type { Sound } from "../media/messages";
import { speaker } from "./speaker";

/** A voice on a connection that plays one piece after the other when told to. */
function stage(say: (sentence: string) => Promise<Sound> = async () => new Int16Array(9)) {
  const events: string[] = [];
  let pieces: { id: number; length: number }[] = [];
  const voice = speaker({
    language: "en",
    mouth: { say, rest() {} },
    play: (id, { length }) => void pieces.push({ id, length }),
    hush() {
      pieces = [];
    },
    said: (text) => events.push(text),
    turned: (isTalking) => events.push(isTalking ? "(speaks)" : "(listens)"),
    failed: () => events.push("(no voice)"),
  });
  return {
    voice,
    waiting: () => pieces.length,
    /** The next sentence begins to sound. */
    async next() {
      // Sounds are made in promises, so the piece may arrive some time after `say`.
      await vi.waitFor(() => expect(pieces).not.toEqual([]));
      const piece = pieces.shift();
      if (piece) voice.playing(piece.id);
      return piece?.length;
    },
    events: () => events.splice(0),
  };
}

test("sentences follow each other, and she listens after the last one", async () => {
  const { voice, next, events } = stage();
  voice.say("Hello. I'm Odalie.", "What came of it?");
  await next();
  expect(events()).toEqual(["(speaks)", "Hello."]);
  // All three sentences are still unsaid, so this is taken for a gap and not for the end.
  voice.quiet();
  expect(events(), "the next one is only late").toEqual([]);
  await next();
  await next();
  voice.quiet();
  expect(events()).toEqual(["I'm Odalie.", "What came of it?", "(listens)"]);
});

test("she stops when the person speaks, and goes on when it was a cough", async () => {
  const { voice, next, events, waiting } = stage();
  voice.say("First.", "Second.", "Third.");
  await next();
  await next();
  voice.interrupt();
  expect(waiting()).toBe(0);
  expect(events()).toEqual(["(speaks)", "First.", "Second.", "(listens)"]);
  voice.resume();
  // The sentence that was cut off begins anew, under a new id.
  await next();
  expect(events()).toEqual(["(speaks)", "Second."]);

  voice.interrupt();
  voice.stop();
  voice.say("An answer.");
  await next();
  // She is talking again and the interrupted sentences were dropped, so this changes nothing.
  voice.resume();
  expect(events(), "what she was about to say has lost its place").toEqual(["(listens)", "(speaks)", "An answer."]);
});

test("however often she is cut short, the voice makes one sentence at a time for her", async () => {
  const made: string[] = [];
  let finish = () => {};
  const { voice, next, events } = stage(async (sentence) => {
    made.push(sentence);
    await new Promise<void>((done) => {
      finish = done;
    });
    return new Int16Array(9);
  });
  for (const sentence of ["One.", "Two.", "Three."]) {
    voice.stop();
    voice.say(sentence);
    // One turn of the promise queue lets the voice begin "One."; the later sentences wait behind
    // it until `finish` is called.
    await Promise.resolve();
  }
  finish();
  await vi.waitFor(() => expect(made).toEqual(["One.", "Three."]));
  // By now `finish` belongs to "Three.", since "Two." was dropped before it reached the voice.
  finish();
  await next();
  expect(events()).toEqual(["(speaks)", "Three."]);
});

test("a sentence without a voice can still be read, in its place", async () => {
  const { voice, next, events } = stage(async (sentence) => {
    if (sentence === "Second.") throw new Error("gone");
    return new Int16Array(9);
  });
  voice.say("First.", "Second.");
  await next();
  expect(await next()).toBeGreaterThan(9);
  const happened = events();
  expect(happened).toContain("(no voice)");
  // The failure may be told before or after "First.", so only the order of the sentences is
  // compared.
  expect(happened.filter((event) => event.endsWith("."))).toEqual(["First.", "Second."]);
});
