/*
 * Spells a sound as a string of letters, one for each 20 ms frame, feeds it to `utterances` and
 * compares the noticed beginnings and ends by frame number, counted from 1. The letter also stands
 * in for the voice detector: only silence is reported as having no voice.
 */
import { expect, test } from "vitest";
import { FRAME_SAMPLES } from "./messages";
import { utterances } from "./utterances";

/** A person, a television 30 dB below them, and silence. */
const AMPLITUDES: Readonly<Record<string, number>> = { v: 3_000, t: 95, ".": 0 };

/** Feeds frames of 20 ms, and tells what was noticed and at which frame, with the frames of an utterance. */
function noticed(frames: string, keepsSound = true) {
  const notices: [string, number, number?][] = [];
  let at = 0;
  const ears = utterances({
    keepsSound,
    began: () => notices.push(["began", at]),
    ended: (sound) => notices.push(["ended", at, sound.length / FRAME_SAMPLES]),
  });
  for (const frame of frames) {
    at += 1;
    ears.take(new Int16Array(FRAME_SAMPLES).fill(AMPLITUDES[frame] ?? 0), frame !== ".");
  }
  return notices;
}

const times = (frame: string, count: number) => frame.repeat(count);

test("a sentence with a short pause in it is one utterance, from before its soft beginning", () => {
  // Loud from frame 51, so the 20th voiced frame is 70. The gap of 20 stays below the 35 silent
  // frames that end an utterance, which the last stretch reaches at 145.
  const sentence = times(".", 50) + times("v", 30) + times(".", 20) + times("v", 10) + times(".", 35);
  // 15 frames before its first loud one, and all that follow.
  expect(noticed(sentence)).toEqual([
    ["began", 70],
    ["ended", 145, 110],
  ]);
  expect(noticed(sentence, false).at(-1)).toEqual(["ended", 145, 0]);
});

test("a click is nothing, a cough is heard and interrupts nobody", () => {
  expect(noticed(times("v", 5) + times(".", 60))).toEqual([]);
  expect(noticed(times("v", 12) + times(".", 60)).map(([what]) => what)).toEqual(["ended"]);
});

test("a television in the room neither begins nor lengthens what the person says", () => {
  const [began, ended, ...others] = noticed(times("t", 500) + times("v", 100) + times("t", 500));
  expect(began).toEqual(["began", 520]);
  expect(ended?.slice(0, 2)).toEqual(["ended", 635]);
  // 15 frames before, 100 spoken and 35 after make 150. With all the remembered television it
  // would be 177.
  expect(ended?.[2]).toBeLessThan(160);
  expect(others).toEqual([]);
});

test("whoever moves away from the microphone is heard again after a while", () => {
  // What is usual falls by 0.25 dB a second here, so the missing 12 dB take about 48 of these 60
  // seconds.
  const quiet = times("t", 3_000) + times(".", 50);
  expect(noticed(times("v", 100) + times(".", 50) + quiet + quiet).length).toBeGreaterThan(2);
});

test("whoever never pauses is heard in pieces, and cut where they breathe", () => {
  expect(noticed(times("v", 2_520)).map(([what]) => what)).toEqual(["began", "ended", "began", "ended"]);
  // A breath of 20 frames ends nothing at first, but the pause needed shrinks from 35 towards none
  // after 12 seconds.
  const breathing = noticed(times(times("v", 90) + times(".", 20), 12));
  expect(breathing.find(([what]) => what === "ended")?.[1]).toBeLessThan(1_100);
});
