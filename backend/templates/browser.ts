import { once } from "node:events";
import { access, constants } from "node:fs/promises";
import { createRequire } from "node:module";
import { delimiter, join } from "node:path";
import { setTimeout } from "node:timers/promises";
import type { Browser } from "playwright-core";
import { workQueue } from "../heavy/queue";
import { Refusal } from "../http/refusal";
import type { Sender } from "../http/sender";
import type { Settings } from "../settings";
import { limitPageMemory, processOf } from "./page-memory";

/** The engine alone, without a browser's windows, starts and prints in less than half the time. */
const NAMES = ["chromium-headless-shell", "chromium", "chromium-browser", "google-chrome", "google-chrome-stable"];
const CLOSE_AFTER_IDLE_MS = 60_000;
const LONGEST_START_MS = 45_000;
/** Work that has not ended by then, so long after its deadline, waits for a browser that no longer listens. */
const HUNG_AFTER_MS = 8_000;

export const tooHeavyToPrint = () =>
  new Refusal(422, "This resume is too large to print. Shorten it, or choose a smaller photo.");

/** Three pages take a second. Whoever would have to wait long is served sooner by their own browser. */
const printing = workQueue({
  atOnce: 4,
  mostWaiting: 40,
  deadlineMs: 15_000,
  busy: outOfReach,
  overdue: outOfReach,
});

async function findBrowser({ chromium }: Settings): Promise<string | undefined> {
  if (chromium) return chromium;
  const folders = (process.env.PATH ?? "").split(delimiter);
  for (const file of NAMES.flatMap((name) => folders.map((folder) => join(folder, name)))) {
    const isThere = await access(file, constants.X_OK).then(
      () => true,
      () => false,
    );
    if (isThere) return file;
  }
  return undefined;
}

/** Whether there is a browser to print with at all. */
export const canPrint = async (settings: Settings) => Boolean(await findBrowser(settings));

/**
 * It holds the process for nearly half a second, which is better done in a quiet moment than in the first print. An
 * `import` would hold it longer: it looks through the whole file for its exports first.
 */
export const loadBrowserDriver = () =>
  createRequire(import.meta.url)("playwright-core") as typeof import("playwright-core");

interface Printer {
  browser: Browser;
  process: number | undefined;
}

async function launch(settings: Settings): Promise<Printer> {
  const executablePath = await findBrowser(settings);
  if (!executablePath) throw outOfReach();
  const { chromium } = loadBrowserDriver();
  // Chromium refuses its sandbox to the root user.
  const chromiumSandbox = process.getuid?.() !== 0;
  // Whatever a page asks for, no name leads anywhere.
  const args = ["--host-resolver-rules=MAP * ~NOTFOUND"];
  // The backend answers signals itself and closes its data first; the browser ends with the process.
  const signals = { handleSIGINT: false, handleSIGTERM: false, handleSIGHUP: false };
  const browser = await chromium.launch({ executablePath, chromiumSandbox, args, ...signals }).catch((cause) => {
    throw outOfReach(cause);
  });
  await limitPageMemory(browser);
  return { browser, process: await processOf(browser) };
}

/** Fails when the time is over, whatever the other still waits for. */
const inTime = <Result>(work: Promise<Result>, isOver: Promise<void>): Promise<Result> =>
  Promise.race([
    work,
    isOver.then(() => {
      throw outOfReach();
    }),
  ]);

/** With this status the person's own browser prints instead. */
function outOfReach(cause?: unknown): Refusal {
  const refusal = new Refusal(503, "PDFs cannot be made here just now. Print the resume from your browser instead.");
  return Object.assign(refusal, { cause });
}

// One browser for all: what is open in one context never reaches another.
let running: Promise<Printer> | undefined;
let closing: NodeJS.Timeout | undefined;
let inUse = 0;

function thePrinter(settings: Settings): Promise<Printer> {
  if (running) return running;
  const launching = launch(settings);
  const started = inTime(launching, setTimeout(LONGEST_START_MS, undefined, { ref: false }));
  // Another may run by the time that this one is gone.
  const forget = () => {
    if (running === started) running = undefined;
  };
  started.then(
    ({ browser }) => browser.once("disconnected", forget),
    () => {
      forget();
      // It came too late for anybody to use it.
      launching.then(({ browser }) => browser.close()).catch(() => {});
    },
  );
  running = started;
  return started;
}

/** Ends a browser that answers nobody; the next work starts another. */
async function giveUp({ browser, process: id }: Printer): Promise<void> {
  if (!id || !browser.isConnected()) return;
  const hasEnded = new Promise<void>((resolve) => {
    browser.once("disconnected", () => resolve());
  });
  process.kill(id, "SIGKILL");
  await hasEnded;
}

async function pastDeadline(deadline: AbortSignal): Promise<void> {
  if (!deadline.aborted) await once(deadline, "abort");
  await setTimeout(HUNG_AFTER_MS, undefined, { ref: false });
}

/** Lends the backend's browser for one piece of work. It starts with the first and ends when nobody needs it. */
export async function withBrowser<Result>(
  settings: Settings,
  sender: Sender,
  work: (browser: Browser, deadline: AbortSignal) => Promise<Result>,
): Promise<Result> {
  inUse += 1;
  clearTimeout(closing);
  try {
    // Its start takes none of the work's time; and it may have to start again when the turn has come.
    await thePrinter(settings);
    return await printing(sender, async (deadline) => {
      const printer = await thePrinter(settings);
      let isDone = false;
      const isOver = pastDeadline(deadline).then(() => (isDone ? undefined : giveUp(printer)));
      try {
        return await inTime(work(printer.browser, deadline), isOver);
      } catch (failure) {
        // Others' work may have shared a browser that was ended.
        throw failure instanceof Refusal || printer.browser.isConnected() ? failure : outOfReach(failure);
      } finally {
        isDone = true;
      }
    });
  } finally {
    inUse -= 1;
    if (!inUse) closing = globalThis.setTimeout(closeBrowser, CLOSE_AFTER_IDLE_MS).unref();
  }
}

export async function closeBrowser(): Promise<void> {
  await running?.then(({ browser }) => browser.close());
}
