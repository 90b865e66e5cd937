/*
 * Checks the two pure conversions around speech, WAV files to samples and written sentences to
 * readable ones, without a voice or a server.
 */
import { expect, test } from "vitest";
import { respelled } from "./respelling";
import { readWave, writeWave } from "./wave";

test("a file of another rate with two channels comes in at ours, also when it was streamed", () => {
  const sound = Int16Array.from({ length: 160 }, (_, at) => at * 10);
  expect(readWave(writeWave(sound))).toEqual(sound);

  // These are 240 frames: the first channel rises by 20 and the second is -1 throughout, so mixing
  // would show. At 24,000 a second they become 160 samples, each 1.5 frames further on: 0, 30, 60,
  // 90.
  const stereo = writeWave(Int16Array.from({ length: 480 }, (_, at) => (at % 2 ? -1 : at * 10)));
  stereo.writeUInt16LE(2, 22);
  stereo.writeUInt32LE(24_000, 24);
  // The length that a streaming writer leaves when it cannot know the true one.
  stereo.writeUInt32LE(0xffffffff, 40);
  const read = readWave(stereo);
  expect(read).toHaveLength(160);
  expect([...read.subarray(0, 4)]).toEqual([0, 30, 60, 90]);
  expect(() => readWave(Buffer.from("<html>"))).toThrow();
});

test.for([
  ["Your résumé says 2019 – 2021.", "Your rezza may says 2019 to 2021."],
  ["„Müller & Söhne“ saved 40,000 €", "Muller and Sohne saved 40,000 euros"],
  ["C# for €5, β", "C sharp for 5 euros,"],
])("%s", ([written, spoken]) => {
  expect(respelled(written ?? "")).toBe(spoken);
});
