import { spawn } from "node:child_process";

type Open<Data, Question, Answer> = (
  modules: unknown[],
  data: Data,
) => ((question: Question) => Answer | Promise<Answer>) | Promise<(question: Question) => Answer | Promise<Answer>>;

interface Needs<Data> {
  /** The addresses of the modules that it works with. */
  modules: string[];
  data: Data;
}

/**
 * Answers questions in a process that starts with the first one and ends when unused, so that its memory is free again;
 * a thread would keep half of it. `open` is sent as text and imports nothing; it gives the function that answers.
 */
export function idleProcess<Data, Question, Answer>(
  open: Open<Data, Question, Answer>,
  needs: () => Needs<Data>,
  idleMs: number,
): (question: Question) => Promise<Answer> {
  type Ask = (question: Question) => Promise<Answer>;
  let running: Ask | undefined;

  function start(): Ask {
    const { modules, data } = needs();
    const imported = `Promise.all(${JSON.stringify(modules)}.map((module) => import(module)))`;
    const code = `(${serve})(${imported}, ${open}, ${JSON.stringify(data)})`;
    const child = spawn(process.execPath, ["--input-type=module", "--eval", code], {
      stdio: ["ignore", "ignore", "ignore", "ipc"],
      serialization: "advanced",
    });
    const waiting: { resolve(answer: Answer): void; reject(failure: unknown): void }[] = [];
    const close = (failure?: unknown) => {
      clearTimeout(idle);
      // Its end is told late: another may have begun.
      if (running === ask) running = undefined;
      child.kill("SIGKILL");
      for (const { reject } of waiting.splice(0)) reject(failure);
    };
    const idle = setTimeout(close, idleMs).unref();
    child.on("message", (answer) => waiting.shift()?.resolve(answer as Answer));
    child.on("error", close);
    child.on("exit", (code) => close(new Error("exit", { cause: code })));
    child.unref();
    child.channel?.unref();
    const ask: Ask = (question) =>
      new Promise((resolve, reject) => {
        idle.refresh();
        waiting.push({ resolve, reject });
        child.send(question as object, (failure) => failure && close(failure));
      });
    return ask;
  }

  return (question) => {
    running ??= start();
    return running(question);
  };
}

/** Answers in the order of asking. A failure ends the process, and so does the end of whoever asks. */
function serve<Data, Question, Answer>(
  imported: Promise<unknown[]>,
  open: Open<Data, Question, Answer>,
  data: Data,
): void {
  const opened = imported.then((modules) => open(modules, data));
  let last: Promise<unknown> = opened;
  process.on("message", (question: Question) => {
    last = last.then(async () => process.send?.(await (await opened)(question)));
  });
  process.on("disconnect", () => process.exit());
}
