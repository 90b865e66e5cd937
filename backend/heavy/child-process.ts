import { type ChildProcess, spawn } from "node:child_process";
import { once } from "node:events";
import { fileURLToPath } from "node:url";
import { Refusal } from "../http/refusal";
import type { Answer, ChildTask, Order } from "./child-task";

/** Tests and the bench run the backend from its sources; then the child's have to be translated too. */
const IS_BUILT = !import.meta.url.endsWith(".ts");
const FROM_SOURCES = "(await import('vite')).runnerImport(process.argv[1], { configFile: false })";

const argumentsFor = (file: string) =>
  IS_BUILT ? [`${file}.js`] : ["--input-type=module", "--eval", FROM_SOURCES, `${file}.ts`];

/** A process of a `….child.ts` file, for one that works on until whoever started it lets it go. */
export function startChild(file: URL): ChildProcess {
  return spawn(process.execPath, argumentsFor(fileURLToPath(file)), {
    // What it prints may quote the person's text.
    stdio: ["ignore", "ignore", "ignore", "ipc"],
    serialization: "advanced",
    // A group of its own, so that the programs it starts end with it.
    detached: true,
  });
}

interface ChildRules {
  /** All that it and the programs it starts hold, buffers and native memory included. */
  mostMegabytes: number;
  /** For a child that ended without an answer: its memory ran out, or its input made it crash. */
  tooHeavy(): Refusal;
}

/**
 * Runs the `childTask` of a `….child.ts` file, each time in a process of its own, so that nothing a stranger's file
 * does to it reaches anybody else. Name the file without its ending, and take the deadline from a `workQueue`.
 */
export function childProcess<Task extends ChildTask<never, unknown>>(file: URL, rules: ChildRules) {
  type Result = Awaited<ReturnType<Task>>;
  return async (input: Parameters<Task>[0], deadline: AbortSignal): Promise<Result> => {
    deadline.throwIfAborted();
    const child = startChild(file);
    const end = () => endGroup(child.pid);
    let answer: Answer<Result> | undefined;
    child.once("message", (message: Answer<Result>) => {
      answer = message;
      end();
    });
    deadline.addEventListener("abort", end);
    try {
      await once(child, "spawn");
      // A child that cannot take its order any more has ended, which is told below.
      child.send({ input, mostMegabytes: rules.mostMegabytes } satisfies Order<unknown>, () => {});
      await once(child, "close");
    } finally {
      deadline.removeEventListener("abort", end);
      end();
    }
    if (!answer) throw rules.tooHeavy();
    if ("result" in answer) return answer.result;
    throw "refusal" in answer ? new Refusal(...answer.refusal) : answer.failure;
  };
}

function endGroup(pid: number | undefined): void {
  try {
    if (pid) process.kill(process.platform === "win32" ? pid : -pid, "SIGKILL");
  } catch {
    // It has ended already.
  }
}
