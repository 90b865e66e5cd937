import { access, constants } from "node:fs/promises";
import { delimiter, join } from "node:path";
import type { Browser } from "playwright-core";
import { workQueue } from "../heavy/queue";
import { Refusal } from "../http/refusal";
import type { Sender } from "../http/sender";
import type { Settings } from "../settings";
import { limitPageMemory } from "./page-memory";

const NAMES = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable", "chromium-headless-shell"];
const CLOSE_AFTER_IDLE_MS = 60_000;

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
  for (const file of folders.flatMap((folder) => NAMES.map((name) => join(folder, name)))) {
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

/** It holds the process for half a second, which is better done in a quiet moment than in the first print. */
export const loadBrowserDriver = () => import("playwright-core");

async function launch(settings: Settings): Promise<Browser> {
  const executablePath = await findBrowser(settings);
  if (!executablePath) throw outOfReach();
  const { chromium } = await loadBrowserDriver();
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
  return browser;
}

/** With this status the person's own browser prints instead. */
function outOfReach(cause?: unknown): Refusal {
  const refusal = new Refusal(503, "PDFs cannot be made here just now. Print the resume from your browser instead.");
  return Object.assign(refusal, { cause });
}

// One browser for all: what is open in one context never reaches another.
let running: Promise<Browser> | undefined;
let closing: NodeJS.Timeout | undefined;
let inUse = 0;

function theBrowser(settings: Settings): Promise<Browser> {
  if (running) return running;
  const forget = () => {
    running = undefined;
  };
  const started = launch(settings);
  started.then((browser) => browser.once("disconnected", forget), forget);
  running = started;
  return started;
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
    await theBrowser(settings);
    return await printing(sender, async (deadline) => work(await theBrowser(settings), deadline));
  } finally {
    inUse -= 1;
    if (!inUse) closing = setTimeout(closeBrowser, CLOSE_AFTER_IDLE_MS).unref();
  }
}

export async function closeBrowser(): Promise<void> {
  await running?.then((browser) => browser.close());
}
