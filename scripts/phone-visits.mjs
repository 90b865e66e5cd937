// First visits of a mid-range phone, in a browser that no debugger listens to. Playwright listens to every page; for it
// Chromium compiles React a second time, which blocks the page for 120 ms that no visitor waits.
import { spawn } from "node:child_process";
import { once } from "node:events";
import { mkdtempSync, rmSync } from "node:fs";
import { Socket } from "node:net";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { setTimeout as pause } from "node:timers/promises";

/** @typedef {{ paint: number, blocked: number }} Seen The largest paint and the blocked time, in milliseconds. */
/** @typedef {{ browserContextId?: string, targetId?: string, sessionId?: string, result?: { value?: Seen } }} Answer */
/** @typedef {(method: string, params?: object, sessionId?: string) => Promise<Answer>} Send */

const PHONE = {
  "Emulation.setDeviceMetricsOverride": { width: 390, height: 780, deviceScaleFactor: 1, mobile: true },
  "Emulation.setCPUThrottlingRate": { rate: 4 },
  "Network.enable": {},
  "Network.emulateNetworkConditions": {
    offline: false,
    latency: 150,
    downloadThroughput: 200_000,
    uploadThroughput: 94_000,
  },
};

/** Long enough for the browser's own start, and for everything that the page fetches in idle moments. */
const SETTLE_MS = 6_000;

/** Runs in the page. */
function watch() {
  const seen = { paint: 0, blocked: 0 };
  Object.assign(window, { seen });
  new PerformanceObserver((list) => {
    for (const entry of list.getEntries()) seen.paint = entry.startTime;
  }).observe({ type: "largest-contentful-paint", buffered: true });
  new PerformanceObserver((list) => {
    for (const entry of list.getEntries()) seen.blocked += entry.duration - 50;
  }).observe({ type: "longtask", buffered: true });
}

/**
 * Chromium's protocol over its pipes: JSON messages, each ended by a zero.
 * @param {import("node:child_process").ChildProcess} browser
 * @returns {Send}
 */
function protocolOf({ stdio: [, , , commands, answers] }) {
  if (!(commands instanceof Socket && answers instanceof Socket)) throw new Error("The browser has no pipes.");
  /** @type {Map<number, (message: { result: Answer, error?: Error }) => void>} */
  const waiting = new Map();
  let unread = "";
  answers.setEncoding("utf8").on("data", (text) => {
    const messages = (unread + text).split("\0");
    unread = messages.pop() ?? "";
    for (const message of messages.map((json) => JSON.parse(json))) waiting.get(message.id)?.(message);
  });
  return (method, params, sessionId) =>
    new Promise((resolve, reject) => {
      const id = waiting.size + 1;
      waiting.set(id, ({ result, error }) => (error ? reject(new Error(error.message)) : resolve(result)));
      commands.write(`${JSON.stringify({ id, method, params, sessionId })}\0`);
    });
}

/**
 * @param {Send} send
 * @param {string} url
 */
async function visit(send, url) {
  const { browserContextId } = await send("Target.createBrowserContext");
  const { targetId } = await send("Target.createTarget", { url: "about:blank", browserContextId });
  const { sessionId } = await send("Target.attachToTarget", { targetId, flatten: true });
  const steps = {
    ...PHONE,
    "Page.enable": {},
    "Page.addScriptToEvaluateOnNewDocument": { source: `(${watch})()` },
    "Page.navigate": { url },
  };
  for (const [method, params] of Object.entries(steps)) await send(method, params, sessionId);
  await pause(SETTLE_MS);
  const expression = "document.querySelector('.jl-drop') && window.seen";
  const { result } = await send("Runtime.evaluate", { expression, returnByValue: true }, sessionId);
  await send("Target.disposeBrowserContext", { browserContextId });
  if (!result?.value?.paint) throw new Error("The start page did not appear.");
  return result.value;
}

/**
 * @param {string} chromium
 * @param {string} url
 * @param {number} count
 */
export async function phoneVisits(chromium, url, count) {
  const profile = mkdtempSync(join(tmpdir(), "zelmora-phone-"));
  const flags = ["--headless", "--no-first-run", "--disable-background-networking", "--remote-debugging-pipe"];
  if (process.getuid?.() === 0) flags.push("--no-sandbox");
  const browser = spawn(chromium, [...flags, `--user-data-dir=${profile}`], {
    stdio: ["ignore", "ignore", "ignore", "pipe", "pipe"],
  });
  const ended = once(browser, "exit");
  const send = protocolOf(browser);
  try {
    await pause(SETTLE_MS);
    const visits = [];
    while (visits.length < count) visits.push(await visit(send, url));
    return visits;
  } finally {
    // A signal would end only the script that some systems start the browser with, and leave it running.
    void send("Browser.close");
    await ended;
    rmSync(profile, { recursive: true, force: true, maxRetries: 5 });
  }
}
