import { access, constants } from "node:fs/promises";
import { delimiter, join } from "node:path";
import type { Browser } from "playwright-core";
import { Refusal } from "../http/refusal";
import type { Settings } from "../settings";

const NAMES = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable", "chromium-headless-shell"];
const CLOSE_AFTER_IDLE_MS = 60_000;
/** More would only wait for each other, and each takes its share of memory. */
const MOST_AT_ONCE = 4;
/** Whoever comes later is served sooner by their own browser. */
const MOST_WAITING = 40;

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

async function launch(settings: Settings): Promise<Browser> {
  const executablePath = await findBrowser(settings);
  if (!executablePath) throw outOfReach();
  const { chromium } = await import("playwright-core");
  // Chromium refuses its sandbox to the root user.
  const chromiumSandbox = process.getuid?.() !== 0;
  // Whatever a page asks for, no name leads anywhere.
  const args = ["--host-resolver-rules=MAP * ~NOTFOUND"];
  // The backend answers signals itself and closes its data first; the browser ends with the process.
  const signals = { handleSIGINT: false, handleSIGTERM: false, handleSIGHUP: false };
  return chromium.launch({ executablePath, chromiumSandbox, args, ...signals }).catch((cause) => {
    throw outOfReach(cause);
  });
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
const waiting: (() => void)[] = [];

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
  work: (browser: Browser) => Promise<Result>,
): Promise<Result> {
  if (waiting.length === MOST_WAITING) throw outOfReach();
  if (inUse === MOST_AT_ONCE) await new Promise<void>((turn) => waiting.push(turn));
  else inUse += 1;
  clearTimeout(closing);
  try {
    return await work(await theBrowser(settings));
  } finally {
    const next = waiting.shift();
    if (next) next();
    else inUse -= 1;
    if (!inUse) closing = setTimeout(closeBrowser, CLOSE_AFTER_IDLE_MS).unref();
  }
}

export async function closeBrowser(): Promise<void> {
  await running?.then((browser) => browser.close());
}
