/*
 * Checks the turns, refusals and deadline of `workQueue` with work that ends on command. `scene`
 * keeps the resolver of each started task under its name, and `settled` lets pending promises run
 * before the tests look; only the last test waits for a real deadline.
 */
import { randomUUID } from "node:crypto";
import { once } from "node:events";
import { setImmediate } from "node:timers/promises";
import { expect, test } from "vitest";
import { Refusal } from "../http/refusal";
import { workQueue } from "./queue";

const RULES = {
  atOnce: 2,
  mostWaiting: 4,
  deadlineMs: 60_000,
  busy: () => new Refusal(503, "Busy."),
  overdue: () => new Refusal(422, "Overdue."),
};

/** With a newly invented key every time. */
const from = (network: string) => ({ network, ownerKey: randomUUID(), isSignedIn: false });

const settled = async () => {
  for (let turn = 0; turn < 10; turn++) await setImmediate();
};

/** Work named by its sender's letter and a number; it runs until it is told to finish. */
function scene() {
  const inTurn = workQueue(RULES);
  // Entries stay after their work has ended, so `started()` lists all names in the order in which
  // they began.
  const started = new Map<string, (value?: unknown) => void>();
  const refused: string[] = [];
  return {
    refused,
    started: () => [...started.keys()].join(" "),
    async send(names: string) {
      for (const name of names.split(" "))
        inTurn(from(name.charAt(0)), () => new Promise((done) => started.set(name, done))).catch(() =>
          refused.push(name),
        );
      await settled();
    },
    async finish(names: string) {
      for (const name of names.split(" ")) {
        started.get(name)?.();
        await settled();
      }
    },
  };
}

test("whoever sends much leaves a place free, and takes turns with those who come later", async () => {
  const { send, finish, started } = scene();
  await send("a1 a2 a3 a4");
  expect(started()).toBe("a1");
  await send("b1 c1");
  expect(started()).toBe("a1 b1");
  // While b1 still runs, a1's place goes to a2; when a2 ends, c1 goes before a3, which has waited
  // longer.
  await finish("a1 a2");
  expect(started()).toBe("a1 b1 a2 c1");
});

test("a full queue turns away the one who filled it", async () => {
  const { send, refused } = scene();
  // a1 and b1 run, a2 to a5 fill the four waiting places; then a6, c1 and d1 each cost a its last
  // one.
  await send("a1 b1 a2 a3 a4 a5 a6 c1 d1");
  expect(refused).toEqual(["a6", "a5", "a4"]);
});

test("overdue work is told to end, its sender gets the sentence, and the next has its place", async () => {
  const inTurn = workQueue({ ...RULES, deadlineMs: 10 });
  const endless = inTurn(from("a"), (deadline) =>
    once(deadline, "abort").then(() => Promise.reject(new Error("ended"))),
  );
  // From the same sender, so it has to wait for the overdue work to go.
  const next = inTurn(from("a"), async () => "done");
  await expect(endless).rejects.toThrow("Overdue.");
  expect(await next).toBe("done");
});
