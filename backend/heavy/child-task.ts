import { once } from "node:events";
import { Worker } from "node:worker_threads";
import { Refusal } from "../http/refusal";

export type ChildTask<Input, Result> = (input: Input) => Promise<Result>;

export interface Order<Input> {
  input: Input;
  mostMegabytes: number;
}

export type Answer<Result> =
  { result: Result } | { refusal: ConstructorParameters<typeof Refusal> } | { failure: unknown };

/**
 * The default export of a `….child.ts` file, which `childProcess` runs; the backend imports only its type. The result
 * is copied into the answering process, so the task keeps it small.
 */
export function childTask<Input, Result>(task: ChildTask<Input, Result>): ChildTask<Input, Result> {
  const parent = process.ppid;
  process.once("message", async ({ input, mostMegabytes }: Order<Input>) => {
    // A thread of its own: the task may never let this one go.
    await once(new Worker(`(${watchdog})(${mostMegabytes}, ${parent})`, { eval: true, execArgv: [] }), "online");
    process.send?.(await task(input).then((result): Answer<Result> => ({ result }), answerOfFailure));
  });
  return task;
}

function answerOfFailure(failure: unknown): Answer<never> {
  return failure instanceof Refusal ? { refusal: [failure.status, failure.message, failure.more] } : { failure };
}

/** Ends the process and its programs when they hold too much or the backend is gone. Sent as text: it imports nothing. */
function watchdog(mostMegabytes: number, parent: number): void {
  const LOOK_EVERY_MS = 20;
  const { readFileSync } = process.getBuiltinModule("node:fs");

  function kilobytesOfPrograms(): number {
    try {
      const programs = readFileSync(`/proc/self/task/${process.pid}/children`, "utf8").match(/\d+/g) ?? [];
      const held = (pid: string) => /VmRSS:\s*(\d+)/.exec(readFileSync(`/proc/${pid}/status`, "utf8"))?.[1] ?? 0;
      return programs.reduce((sum, pid) => sum + Number(held(pid)), 0);
    } catch {
      // Only Linux tells, and only while they run.
      return 0;
    }
  }

  setInterval(() => {
    const megabytes = (process.memoryUsage.rss() / 1_024 + kilobytesOfPrograms()) / 1_024;
    if (megabytes > mostMegabytes || process.ppid !== parent)
      process.kill(process.platform === "win32" ? process.pid : -process.pid, "SIGKILL");
  }, LOOK_EVERY_MS);
}
