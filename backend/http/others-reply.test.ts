/*
 * Reads replies from a local server that sends without end or just once, to check that both the
 * deadline and the limit on bytes stop the reading.
 */
import { createServer, type ServerResponse } from "node:http";
import { setTimeout as pause } from "node:timers/promises";
import { setFlagsFromString } from "node:v8";
import { runInNewContext } from "node:vm";
import { expect, onTestFinished, test } from "vitest";
import { freePort } from "../testing/free-port";
import { deadlineIn, replyBytes } from "./others-reply";

const MOST_BYTES = 100_000;

async function replyOf(answer: (response: ServerResponse) => void, deadlineMs: number): Promise<Buffer | undefined> {
  const port = await freePort();
  const server = createServer((_, response) => answer(response.writeHead(200)));
  await new Promise<void>((resolve) => server.listen(port, "127.0.0.1", resolve));
  onTestFinished(() => {
    // Some replies here never end, and close alone would wait for their connections.
    server.closeAllConnections();
    server.close();
  });
  // As where somebody may give up earlier.
  const deadline = AbortSignal.any([new AbortController().signal, deadlineIn(deadlineMs)]);
  return replyBytes(await fetch(`http://127.0.0.1:${port}`, { signal: deadline }), MOST_BYTES, deadline);
}

const everyMoment = (send: () => void) => {
  const sending = setInterval(send, 5);
  onTestFinished(() => clearInterval(sending));
};

test("who dribbles is left at the deadline, also after a collection", async () => {
  setFlagsFromString("--expose-gc");
  // Only a context made after the flag was set has the gc function.
  const collect: () => void = runInNewContext("gc");
  const dribble = replyOf((response) => everyMoment(() => response.write(" ")), 500);
  // Handles the rejection at once, as it may come before the race below.
  const isOver = dribble.then(
    () => "whole",
    () => "left",
  );
  // Fifteen rounds of 20 ms take some 300 ms, so the collections come before the deadline of 500
  // ms, while its signal still has to survive.
  for (let round = 0; round < 15; round++) {
    await pause(20);
    collect();
  }
  expect(await Promise.race([isOver, pause(5_000)])).toBe("left");
});

test("what never ends is not held in memory, and what does is whole", async () => {
  // The third piece passes 100,000 bytes, long before the deadline, which would reject instead of
  // giving undefined.
  expect(await replyOf((response) => everyMoment(() => response.write("a".repeat(50_000))), 10_000)).toBeUndefined();
  expect(String(await replyOf((response) => response.end("all"), 10_000))).toBe("all");
});
