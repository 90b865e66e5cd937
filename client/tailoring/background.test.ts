/*
 * Runs ZMTailor against a doubled backend and checks overlapping runs, the focus sent with a run,
 * and what stays after a failure. The entries live in the background module and outlast a test, so
 * each test uses job ids of its own.
 */
import { afterEach, expect, test, vi } from "vitest";
import { backendDouble, heldReply } from "../access/testing/backend-double";
import { jobCalled } from "../ats/testing/backend-double";
import { listen } from "../common/events";
import { ZMTailor } from "./background";
import { changeOf, runOf } from "./testing/records";

afterEach(() => vi.unstubAllGlobals());

test("runs of several jobs overlap and each lands on its own, while a job never has two", async () => {
  const held = { a: heldReply(), b: heldReply() };
  const backend = backendDouble({ improve: ({ jobId }) => (jobId === "a" ? held.a : held.b).reply() });
  const told: unknown[] = [];
  const stop = listen("zm:tailored", (detail) => told.push(detail?.jobId));

  const [first, second] = [ZMTailor.run(jobCalled("a")), ZMTailor.run(jobCalled("b"))];
  // The first call marked "a" as working before its first await, so this one returns at once and
  // sends no request; hence two "improve" calls in the end, not three.
  expect(await ZMTailor.run(jobCalled("a"))).toBeUndefined();
  // The job started last is answered first, so a result stored by order instead of by job would
  // show.
  held.b.send(runOf("copy of b"));
  await second;
  expect([ZMTailor.of("a")?.phase, ZMTailor.of("b")?.phase, ZMTailor.running()]).toEqual(["working", "done", true]);
  held.a.send(runOf("copy of a"));
  await first;
  stop();

  expect(["a", "b"].map((id) => ZMTailor.of(id)?.result?.generatedCvId)).toEqual(["copy of a", "copy of b"]);
  expect([told, backend.times("improve"), ZMTailor.running()]).toEqual([["b", "a"], 2, false]);
});

test("a run asks for the first six changes that it can make itself, and goes on without a plan", async () => {
  // "Yours" drops out for its owner, and the eight others are cut to six: "1: Do 1" to "6: Do 6".
  const priorities = [changeOf("Yours", "you"), ...[..."12345678"].map((title) => changeOf(title))];
  const backend = backendDouble({ tailor_plan: { plan: { priorities } }, improve: runOf("copy") });
  await ZMTailor.run(jobCalled("c"));
  expect(backend.last("improve")?.body.focus).toEqual([..."123456"].map((title) => `${title}: Do ${title}`));

  backend.replies.tailor_plan = { status: 500, error: "No plan." };
  expect(await ZMTailor.run(jobCalled("c"))).toBeDefined();
  expect(backend.last("improve")?.body.focus).toEqual([]);
});

test("a failure stands beside the earlier result, and a listener that fails stops nobody", async () => {
  const backend = backendDouble({ improve: runOf("earlier") });
  const phases: unknown[] = [];
  const stops = [
    ZMTailor.subscribe(() => {
      // Subscribed first, so it throws before the recording listener gets its turn.
      throw new Error("Broken");
    }),
    ZMTailor.subscribe(() => phases.push(ZMTailor.of("d")?.phase)),
  ];
  await ZMTailor.run(jobCalled("d"));
  backend.replies.improve = { status: 500, error: "Not now." };
  expect(await ZMTailor.run(jobCalled("d"))).toBeUndefined();
  // The error is merged into the existing entry, which keeps the earlier result.
  expect(ZMTailor.of("d")).toMatchObject({ error: "Not now.", result: { generatedCvId: "earlier" } });
  ZMTailor.forget("d");
  for (const stop of stops) stop();
  // Two announcements for each run, then undefined, because forget deletes the entry before it
  // tells the listeners.
  expect(phases).toEqual(["working", "done", "working", "error", undefined]);
});
