/*
 * Checks how pieces of speech become messages, with a clock that the test moves itself, and how
 * the list of messages is kept within its limit.
 */
import { expect, test, vi } from "vitest";
import { type MeetingMessage, withMessage } from "./messages";
import { zmvReadTranscript } from "./transcript";

test("a segment shows while it is written down, not more often than can be read", async () => {
  let clock = 0;
  async function* chunks() {
    for (const letter of "abcdefghij") {
      yield letter;
      // Moves on only when the next letter is asked for, so "a" is read at 0, "f" at 100 and the
      // end is reached at 200.
      clock += 20;
    }
  }
  const info = { attributes: { "lk.segment_id": "7", "lk.transcription_final": "true" } };
  const [append, onPersonFinished] = [vi.fn<(message: MeetingMessage) => void>(), vi.fn()];
  const read = await zmvReadTranscript({
    reader: { info, [Symbol.asyncIterator]: chunks },
    participantInfo: { identity: "person" },
    isOdalie: (identity) => identity === "odalie",
    append,
    onPersonFinished,
    now: () => clock,
  });
  const shown = append.mock.calls.map(([{ text, final, at }]) => [text, final, at]);
  // With the usual gap of 90 ms, "e" at 80 comes too early and "f" at 100 is shown; "j" at 180
  // waits for the closing update.
  expect(shown).toEqual([
    ["a", false, 0],
    ["abcdef", false, 100],
    ["abcdefghij", true, 200],
  ]);
  expect(read).toEqual({ id: "person:7", speaker: "you", text: "abcdefghij", final: true });
  expect(onPersonFinished).toHaveBeenCalledTimes(1);
});

test("an update keeps its place, and the oldest of too many messages goes", () => {
  const message = (id: number, text = "") => ({ id: `${id}`, speaker: "you", text, final: true, at: 0 }) as const;
  let list: MeetingMessage[] = [];
  // These are 151 messages, so number 0 drops out and number 1 becomes the first.
  for (let id = 0; id <= 150; id++) list = withMessage(list, message(id));
  list = withMessage(list, message(1, "changed"));
  expect([list.length, list[0]?.text, list.at(-1)?.id]).toEqual([150, "changed", "150"]);
});
