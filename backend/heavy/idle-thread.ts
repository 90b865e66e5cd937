import { Worker } from "node:worker_threads";

type Open<Data, Question, Answer> = (
  modules: unknown[],
  data: Data,
) => ((question: Question) => Answer | Promise<Answer>) | Promise<(question: Question) => Answer | Promise<Answer>>;

interface ThreadNeeds<Data> {
  /** The addresses of the modules that it works with. */
  modules: string[];
  data: Data;
}

/**
 * Answers questions in a thread that starts with the first one and ends when unused, so that its memory is free again.
 * `open` is sent as text and imports nothing; it gives the function that answers.
 */
export function idleThread<Data, Question, Answer>(
  open: Open<Data, Question, Answer>,
  needs: () => ThreadNeeds<Data>,
  idleMs: number,
): (question: Question) => Promise<Answer> {
  type Ask = (question: Question) => Promise<Answer>;
  let running: Ask | undefined;

  function start(): Ask {
    const { modules, data } = needs();
    const imported = `Promise.all(${JSON.stringify(modules)}.map((module) => import(module)))`;
    const worker = new Worker(`(${serve})(${imported}, ${open}, ${JSON.stringify(data)})`, {
      eval: true,
      execArgv: [],
    });
    const waiting: { resolve(answer: Answer): void; reject(failure: unknown): void }[] = [];
    const close = (failure?: unknown) => {
      clearTimeout(idle);
      running = undefined;
      void worker.terminate();
      for (const { reject } of waiting.splice(0)) reject(failure);
    };
    const idle = setTimeout(close, idleMs).unref();
    worker.on("message", (answer: Answer) => waiting.shift()?.resolve(answer));
    worker.on("error", close);
    worker.unref();
    return (question) =>
      new Promise((resolve, reject) => {
        idle.refresh();
        waiting.push({ resolve, reject });
        worker.postMessage(question);
      });
  }

  return (question) => {
    running ??= start();
    return running(question);
  };
}

/** Answers in the order of asking. A failure ends the thread. */
function serve<Data, Question, Answer>(
  imported: Promise<unknown[]>,
  open: Open<Data, Question, Answer>,
  data: Data,
): void {
  const { parentPort } = process.getBuiltinModule("node:worker_threads");
  const opened = imported.then((modules) => open(modules, data));
  let last: Promise<unknown> = opened;
  parentPort?.on("message", (question: Question) => {
    last = last.then(async () => parentPort.postMessage(await (await opened)(question)));
  });
}
