/*
 * Checks where one turn ends and the next begins, and which endings count as a goodbye.
 */
import { expect, test } from "vitest";
import type { Turn } from "./call-state";
import { saysGoodbye } from "./goodbye";
import { addFragment } from "./turns";

test("pieces of one sentence join, a pause or the other speaker begins a new turn", () => {
  const spoken = (...pieces: [Turn["who"], string, number][]) =>
    pieces.reduce<Turn[]>((turns, piece) => addFragment(turns, ...piece), []).map(({ text }) => text);
  // The ends lie 4,199 ms apart, just under the limit of 4,200; the next pair is exactly 4,200
  // apart and stays separate.
  expect(spoken(["person", "I led", 1_000], ["person", " a team", 5_199])).toEqual(["I led a team"]);
  expect(spoken(["person", "Yes.", 1_000], ["person", "Go on.", 5_200])).toEqual(["Yes.", "Go on."]);
  expect(spoken(["person", "Yes.", 1_000], ["agent", "Fine.", 1_100])).toEqual(["Yes.", "Fine."]);
});

// The phrase must close the text, after a space or at its start, which rules out "a standby".
// "Bye." fits the pattern but is turned down for standing alone.
test.each([
  ["Okay, thanks, bye!", true],
  ["thanks,bye", true],
  ["byebye.", true],
  ["Good  bye …", true],
  ["See you later", true],
  ["I think that’s all for now.", true],
  ["thats it", true],
  ["We are finished!!", true],
  ["Please hang up", true],
  ["TSCHÜSS", true],
  ["Das wars.", true],
  ["goodbye to that idea", false],
  ["I said goodbye, then", false],
  ["a standby", false],
  ["Bye.", false],
  ["That is it, is it?", false],
])("%j is a goodbye: %s", (text, is) => {
  expect(saysGoodbye(text)).toBe(is);
});
