/*
 * Measures on a real clock whether requests that share one thread hold each other up. Ten long
 * requests compete with a short one on each engine that is not skipped, and a shared count of
 * steps shows how far they got.
 */
import { setTimeout } from "node:timers/promises";
import { afterAll, describe, expect, test } from "vitest";
import { ENGINES } from "../testing/databases";
import { inSteps, inTurns } from "./give-way";

function computeFor(ms: number): void {
  const end = performance.now() + ms;
  while (performance.now() < end);
}

describe.each(ENGINES.filter(({ skip }) => !skip))("on $engine", async ({ open }) => {
  const database = await open();
  afterAll(() => database.close());

  test.each(["another", "the same"])("long requests hold up no short one of %s network", async (whose) => {
    let steps = 0;
    const long = async () => {
      for (let step = 0; step < 6; step++) {
        await database.query("select 1");
        computeFor(20);
        steps++;
      }
    };
    const short = async () => {
      for (let queries = 0; queries < 5; queries++) await database.query("select 1");
    };
    const arriving = (sender: string, work: () => Promise<void>) =>
      setTimeout(1).then(() => inTurns(sender, database, work));
    const all = Array.from({ length: 10 }, () => arriving("crowded", long));
    await arriving(whose === "another" ? "quiet" : "crowded", short);
    // The crowd has 10 × 6 = 60 steps to do, and the short request must be through its five
    // queries before a third of them.
    expect(steps).toBeLessThan(20);
    await Promise.all(all);
    expect(steps).toBe(60);
  });
});

test("work in steps is ended for its own length, not for what others do meanwhile", async () => {
  const patience = { mostMs: 500, tooSlow: () => new Error("too slow") };
  function* steps(lengthMs: number) {
    for (let step = 0; step < 10; step++) {
      computeFor(lengthMs);
      yield;
    }
    return "done";
  }
  // Ten steps of 100 ms would take 1,000 ms, so the limit of 500 is passed by the sixth.
  await expect(inSteps("a", steps(100), patience)).rejects.toThrow("too slow");
  // At 2 ms a step, the 10 ms that make inSteps give way are reached by the fifth yield.
  const others = Array.from({ length: 20 }, (_, at) => inSteps(`other ${at}`, steps(2)));
  expect(await inSteps("a", steps(2), patience)).toBe("done");
  await Promise.all(others);
});
