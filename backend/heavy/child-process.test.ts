/*
 * Runs a deliberately unruly child through `childProcess` and checks both what comes back and what
 * stays behind. Results and errors must cross the process border intact, and greed, a passed
 * deadline or a killed backend must leave no process running. The tests run concurrently; those
 * that watch processes read their ids from files of their own in a shared temporary folder.
 */
import { spawn } from "node:child_process";
import { mkdtempSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { fileURLToPath } from "node:url";
import { afterAll, expect, test, vi } from "vitest";
import { Refusal } from "../http/refusal";
import { childProcess } from "./child-process";
import type unruly from "./testing/unruly.child";

const UNRULY = new URL("testing/unruly.child", import.meta.url);
/**
 * Both a child that uses too much memory and one cut off by its deadline end in this refusal, so
 * the tests tell them apart by the signal.
 */
const run = childProcess<typeof unruly>(UNRULY, { mostMegabytes: 400, tooHeavy: () => new Refusal(422, "Too heavy.") });
const folder = mkdtempSync(join(tmpdir(), "zelmora-children-"));
afterAll(() => rmSync(folder, { recursive: true }));

const PATIENCE = { timeout: 25_000 };
const aWhile = () => AbortSignal.timeout(PATIENCE.timeout);
/**
 * Waits until the file holds a number. Until then `match` gives null, also while there is no file,
 * and the wait goes on.
 */
const pidsIn = (file: string) => vi.waitUntil(() => readIfThere(file).match(/\d+/g), PATIENCE);

function readIfThere(file: string): string {
  try {
    return readFileSync(file, "utf8");
  } catch {
    return "";
  }
}

/**
 * Signal 0 ends nothing; it throws when there is no such process, which is read as not running.
 */
function isRunning(pid: string): boolean {
  try {
    // In a container nobody may ask after an ended orphan, and it stays listed with the state Z.
    return process.kill(Number(pid), 0) && !readIfThere(`/proc/${pid}/stat`).includes(") Z ");
  } catch {
    return false;
  }
}

test.concurrent("a result, a refusal and a failure arrive as they were", async () => {
  // Turns each rejection into a value, so that all three outcomes can be compared side by side.
  const [result, refusal, failure] = await Promise.all(
    ["answers", "refuses", "fails"].map((does) => run({ does }, aWhile()).catch((thrown) => thrown)),
  );
  expect(result).toEqual(Uint8Array.of(1, 2, 3));
  expect(refusal).toBeInstanceOf(Refusal);
  expect([refusal.status, refusal.reply]).toEqual([422, { error: "Not this one.", code: "no" }]);
  // The error keeps its class on the way, not just its message.
  expect(failure).toEqual(new TypeError("a slip"));
});

const GREEDY = ["fills buffers", ...(process.platform === "linux" ? ["starts a greedy program"] : [])];
test.concurrent.each(GREEDY)("a child that %s is ended before its deadline", async (does) => {
  const deadline = aWhile();
  await expect(run({ does }, deadline)).rejects.toThrow("Too heavy.");
  // Shows that the memory limit ended the child. Had the deadline done it, the refusal would read
  // the same.
  expect(deadline.aborted).toBe(false);
});

test.concurrent("the deadline ends a child that never lets go, and the program it started", async () => {
  const [deadline, pidFile] = [new AbortController(), join(folder, "overdue")];
  const running = run({ does: "spins", pidFile }, deadline.signal);
  const pids = await pidsIn(pidFile);
  // The child and the program it started. Unless both are seen running first, their absence later
  // would prove nothing.
  expect(pids.filter(isRunning)).toHaveLength(2);
  deadline.abort();
  await expect(running).rejects.toThrow("Too heavy.");
  await vi.waitUntil(() => !pids.some(isRunning), PATIENCE);
});

test.concurrent("a backend that is killed leaves no child behind", async () => {
  const pidFile = join(folder, "orphan");
  // A small backend of its own, given as source text: it loads the TypeScript module through vite
  // and starts the child without waiting for it.
  const code = `const [, source, task, pidFile] = process.argv;
    const { module } = await (await import("vite")).runnerImport(source, { configFile: false });
    module.childProcess(new URL(task), { mostMegabytes: 400 })({ pidFile }, new AbortController().signal);`;
  const source = fileURLToPath(new URL("child-process.ts", import.meta.url));
  const backend = spawn(process.execPath, ["--input-type=module", "-e", code, source, UNRULY.href, pidFile]);
  const pids = await pidsIn(pidFile);
  // SIGKILL cannot be caught, so the backend gets no chance to end the child, which has to go by
  // itself.
  backend.kill("SIGKILL");
  await vi.waitUntil(() => !pids.some(isRunning), PATIENCE);
});
