/*
 * Checks the microphone's motion as plain numbers, without drawing. The helpers step motionAfter
 * from STILL through two seconds of one state, long enough for the smoothed voice to settle, and
 * the tests compare the rings and the turn that result.
 */
import { expect, test } from "vitest";
import { type MicState, motionAfter, STILL } from "./motion";

const FRAME_S = 1 / 60;

/** The microphone after some seconds of one state. */
function motionIn(state: Partial<MicState>, seconds = 2) {
  let motion = STILL;
  for (let frame = 0; frame < seconds / FRAME_S; frame++) motion = motionAfter(motion, FRAME_S, state);
  return motion;
}

const opacities = (state: Partial<MicState>) => motionIn(state).rings.map(({ opacity }) => opacity);

test("rings travel while she speaks, one waits for the person, and none shows outside a call", () => {
  // Sorted by size, since either ring may be ahead. Half a phase apart, they differ by 1.35 / 2 =
  // 0.675.
  const [near, far] = [...motionIn({ live: true, agent: 0.6 }).rings].sort((one, other) => one.size - other.size);
  expect((far?.size ?? 0) - (near?.size ?? 0)).toBeCloseTo(1.35 / 2);
  expect(near?.opacity).toBeGreaterThan(far?.opacity ?? 1);

  const [silent = 0, second] = opacities({ live: true });
  const [spokenTo = 0] = opacities({ live: true, person: 0.8 });
  expect(second).toBe(0);
  expect(silent).toBeGreaterThan(0);
  // The person's 0.8 adds 0.5 * 0.8 = 0.4.
  expect(spokenTo - silent).toBeCloseTo(0.4);
  expect(motionIn({ live: true }).rings[0]?.size).toBe(1.05);

  for (const state of [{}, { live: true, muted: true }, { live: false, agent: 0.6 }]) {
    expect(opacities(state)).toEqual([0, 0]);
  }
});

test("a page that comes back after a minute goes on from where it stood", () => {
  const before = motionIn({});
  const after = motionAfter(before, 60, {});
  expect(after.seconds - before.seconds).toBeCloseTo(0.1);
  // In 0.1 seconds the turn changes by at most 0.42 * 0.42 * 0.1, about 0.018.
  expect(Math.abs(after.turn - before.turn)).toBeLessThan(0.02);
});
