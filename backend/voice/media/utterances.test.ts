import { expect, test } from "vitest";
import { utterances } from "./utterances";

/** Feeds "v" for a voiced and "." for a silent frame of 20 ms, and tells what was noticed and at which frame. */
function noticed(frames: string, keepsSound = true) {
  const notices: [string, number, number?][] = [];
  let at = 0;
  const ears = utterances({
    keepsSound,
    began: () => notices.push(["began", at]),
    ended: (sound) => notices.push(["ended", at, sound.length]),
  });
  for (const frame of frames) {
    at += 1;
    ears.take(new Int16Array([at]), frame === "v");
  }
  return notices;
}

const times = (frame: string, count: number) => frame.repeat(count);

test("a sentence with a short pause in it is one utterance, from before its soft beginning", () => {
  const sentence = times(".", 50) + times("v", 30) + times(".", 20) + times("v", 10) + times(".", 35);
  // 15 frames before it was noticed at the eighth voiced one, and all that follow.
  expect(noticed(sentence)).toEqual([
    ["began", 70],
    ["ended", 145, 102],
  ]);
  expect(noticed(sentence, false).at(-1)).toEqual(["ended", 145, 0]);
});

test("a click is nothing, a cough is heard and interrupts nobody", () => {
  expect(noticed(times("v", 5) + times(".", 60))).toEqual([]);
  expect(noticed(times("v", 12) + times(".", 60)).map(([what]) => what)).toEqual(["ended"]);
});

test("whoever never pauses is heard in pieces", () => {
  expect(noticed(times("v", 9_020)).map(([what]) => what)).toEqual(["began", "ended", "began", "ended"]);
});
