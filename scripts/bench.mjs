// `npm run bench`: the speed table, measured on this machine. `npm run bench jobs check` measures only those.
import { execFileSync, spawn } from "node:child_process";
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { inspect } from "node:util";
import { phoneVisits } from "./phone-visits.mjs";
import { startPostgres } from "./postgres.mjs";
import { ensureBuild, ensureChromium, ensurePackages, giveUp, root } from "./product.mjs";

/** @import { Browser, Page } from "playwright-core" */

await ensurePackages();
await ensureBuild();
const { loadModule } = await import("./load-module.mjs");
const { chromium } = await import("playwright-core");

const PHONE_VISITS = 5;
/** Whose work lies in the folder that is started again. */
const PEOPLE_IN_FOLDER = 20;
/** By then the chores of a start are done. */
const IDLE_AFTER_MS = 15_000;
const FIRST_VISITS = [
  { language: "English", locale: "en-GB", mostKB: 155 },
  { language: "German", locale: "de-DE", mostKB: 165 },
  { language: "Thai", locale: "th-TH", mostKB: 195 },
];

/** @param {number[]} values */
const median = (values) => [...values].sort((one, other) => one - other)[Math.floor(values.length / 2)] ?? Number.NaN;

/** What 95 of 100 stay below. @param {number[]} values */
const mostOf95 = (values) =>
  [...values].sort((one, other) => one - other)[Math.floor(values.length * 0.95)] ?? Number.NaN;

/** @param {number} ms */
const pause = (ms) => new Promise((wait) => setTimeout(wait, ms));

/**
 * Milliseconds of one run, the median of many after a warm-up.
 * @param {() => unknown} work
 */
function timed(work, runs = 60) {
  for (let run = 0; run < runs / 3; run++) work();
  return median(
    Array.from({ length: runs }, () => {
      const start = performance.now();
      work();
      return performance.now() - start;
    }),
  );
}

/** The same sum again and again: how much it varies is how much the rows below can vary. */
function noise() {
  const sums = Array.from({ length: 25 }, () =>
    timed(() => {
      let sum = 0;
      for (let at = 0; at < 2_000_000; at++) sum += at % 7;
      return sum;
    }, 3),
  );
  return Math.round((100 * (Math.max(...sums) - Math.min(...sums))) / median(sums));
}

const newFolder = () => mkdtempSync(join(tmpdir(), "zelmora-bench-"));

/**
 * @param {Record<string, string>} variables
 * @param {[string, string[]]} command
 */
async function startProduct(variables = {}, command = [process.execPath, [join(root, "dist", "server", "main.js")]]) {
  const dataDir = variables.DATA_DIR ?? newFolder();
  const port = 4_900 + (process.pid % 90);
  const start = performance.now();
  const product = spawn(...command, {
    cwd: root,
    env: { ...process.env, PORT: String(port), DATA_DIR: dataDir, ...variables },
    stdio: ["ignore", "ignore", "inherit"],
  });
  const ended = new Promise((resolve) => product.once("exit", resolve));
  const origin = `http://localhost:${port}`;
  while (!(await fetch(`${origin}/zelmora/`).catch(() => null))?.ok) await pause(20);
  const stop = async () => {
    product.kill("SIGTERM");
    await ended;
    if (!variables.DATA_DIR) rmSync(dataDir, { recursive: true, force: true });
  };
  return { origin, stop, pid: product.pid ?? 0, tookMs: performance.now() - start };
}

/**
 * Megabytes that a process and all that it has started hold.
 * @param {number} pid
 * @returns {number}
 */
function memoryOf(pid) {
  const lines = execFileSync("ps", ["-axo", "pid=,ppid=,rss="], { encoding: "utf8" }).trim().split("\n");
  const processes = lines.map((line) => line.trim().split(/\s+/).map(Number));
  /** @type {(one: number) => number} */
  const kilobytes = (one) =>
    processes.reduce(
      (sum, [id = 0, parent, held = 0]) => sum + (id === one ? held : parent === one ? kilobytes(id) : 0),
      0,
    );
  return kilobytes(pid) / 1_024;
}

/**
 * People at once on one product, each acting every five seconds.
 * @param {string} what
 * @param {number} people
 * @param {Record<string, string>} variables
 */
async function crowd(what, people, variables = {}) {
  /** @type {typeof import("../backend/people.bench")} */
  const { waitsOfPeople } = await loadModule("backend/people.bench.ts");
  const product = await startProduct(variables);
  try {
    const { waits, faults } = await waitsOfPeople(product.origin, people);
    row(`${people} people at once ${what}: 95 of 100 requests`, mostOf95(waits.map(({ ms }) => ms)), 300);
    isSound &&= faults.length === 0;
    if (faults.length) remarks.push(`${faults.length} requests of ${people} people failed: ${faults[0]}`);
  } finally {
    await product.stop();
  }
}

/**
 * Kilobytes that a first visit needs before the page can be used. What is fetched ahead in idle moments stays away.
 * @param {Browser} browser
 * @param {string} origin
 * @param {string} locale
 */
async function firstVisitWeight(browser, origin, locale) {
  const page = await browser.newPage({ viewport: { width: 1280, height: 800 }, locale });
  const devtools = await page.context().newCDPSession(page);
  await devtools.send("Network.enable");
  const kinds = new Map();
  let bytes = 0;
  devtools.on("Network.responseReceived", ({ requestId, type }) => kinds.set(requestId, type));
  devtools.on("Network.loadingFinished", ({ requestId, encodedDataLength }) => {
    if (["Document", "Script", "Stylesheet", "Font"].includes(kinds.get(requestId))) bytes += encodedDataLength;
  });
  await page.addInitScript(() => {
    window.requestIdleCallback = () => 0;
  });
  await page.goto(`${origin}/zelmora/`);
  await page.locator(".jl-drop").waitFor();
  await page.waitForLoadState("networkidle");
  await page.close();
  return Math.round(bytes / 1_000);
}

/**
 * The start page of somebody who began at once, so that no film greets them, and who has agreed to the processing.
 * @param {Browser} browser
 * @param {string} origin
 * @param {import("playwright-core").BrowserContextOptions} [options]
 */
async function pastTheFilm(browser, origin, options) {
  const page = await browser.newPage({ viewport: { width: 1280, height: 800 }, ...options });
  await page.addInitScript(() => {
    document.addEventListener("DOMContentLoaded", () => window.dispatchEvent(new Event("pointerdown")));
    // Answered, not stored: data on a device that has no owner yet is wiped.
    const { getItem } = Storage.prototype;
    Storage.prototype.getItem = function (key) {
      return key === "zm_mobile_ai_consent_v1" ? "yes" : getItem.call(this, key);
    };
  });
  await page.goto(`${origin}/zelmora/`);
  await page.locator(".jl-drop").waitFor();
  return page;
}

/**
 * From the press of a link to the new route's heading, with its chunk already there.
 * @param {Page} page
 */
async function laterRoute(page) {
  await page.waitForTimeout(3_000);
  const took = await page.evaluate(async () => {
    /** @param {string} selector */
    const shown = (selector) =>
      new Promise((resolve) => {
        const look = () =>
          document.querySelector(selector) ? requestAnimationFrame(resolve) : requestAnimationFrame(look);
        look();
      });
    const times = [];
    for (const [route, selector] of Object.entries({
      jobs: ".jobs-bench",
      upload: ".screen-text",
      dashboard: ".screen-full > .empty-state",
      home: ".jl",
    })) {
      const start = performance.now();
      window.ZMAppNavigate?.(route);
      await shown(selector);
      times.push(performance.now() - start);
    }
    return Math.max(...times);
  });
  await page.close();
  return took;
}

/** @type {Record<string, string>[]} */
const rows = [];
/** @type {string[]} */
const remarks = [];
let isSound = true;

/**
 * @param {string} what
 * @param {number} measured
 * @param {number} most
 */
function row(what, measured, most, unit = "ms") {
  const holds = measured <= most;
  isSound &&= holds;
  rows.push({
    what,
    measured: `${Number(measured.toFixed(measured < 10 ? 1 : 0))} ${unit}`,
    "at most": `${most} ${unit}`,
    holds: holds ? "✓" : "✗",
  });
}

/**
 * Runs a measurement with the product and a browser, and leaves the machine to the next one.
 * @param {(browser: Browser, origin: string) => Promise<void>} measure
 */
const inBrowser = (measure) => async () => {
  const product = await startProduct();
  const browser = await chromium.launch({ executablePath: ensureChromium() });
  try {
    await measure(browser, product.origin);
  } finally {
    await browser.close();
    await product.stop();
  }
};

/** @type {Record<string, () => Promise<void>>} */
const MEASUREMENTS = {
  start: inBrowser(async (browser, origin) => {
    for (const { language, locale, mostKB } of FIRST_VISITS) {
      const weight = await firstVisitWeight(browser, origin, locale);
      row(`first visit in ${language}: page, scripts, styles, fonts, compressed`, weight, mostKB, "KB");
      const phones = await phoneVisits(ensureChromium(), `${origin}/zelmora/?lang=${locale}`, PHONE_VISITS);
      row("the same on a mid-range phone: largest paint", median(phones.map(({ paint }) => paint)), 1_000);
      row("the same on a mid-range phone: blocked time", median(phones.map(({ blocked }) => blocked)), 50);
    }
    row("any later route, its chunk cached", await laterRoute(await pastTheFilm(browser, origin)), 100);
  }),

  check: inBrowser(async (browser, origin) => {
    /** @type {typeof import("../client/ats/landing/quick-check.bench")} */
    const { quickCheckTime } = await loadModule("client/ats/landing/quick-check.bench.ts");
    const resume = join(root, "e2e", "resumes", "two-column.pdf");
    const took = await quickCheckTime(() => pastTheFilm(browser, origin), resume);
    // The reading shows for 1,100 ms, however fast it was.
    row("the quick check of a PDF, its reading phase included", took, 1_400);
    /** @type {typeof import("../core/ats/ats.bench")} */
    const { fifteenChecks } = await loadModule("core/ats/ats.bench.ts");
    row("the fifteen checks on a two-page résumé", timed(fifteenChecks()), 2);
  }),

  reading: async () => {
    const { twoPagesRead, twoPrintedPagesRead, hostileReads } = await loadModule("core/reading/reading.bench.ts");
    row("reading a two-page résumé", timed(twoPagesRead()), 30);
    row("reading a two-page résumé with the type and positions of its PDF", timed(twoPrintedPagesRead()), 30);
    row(
      "reading 200,000 hostile characters, the worst kind",
      Math.max(...hostileReads().map((/** @type {() => void} */ read) => timed(read, 3))),
      500,
    );
  },

  async writing() {
    /** @type {typeof import("../core/writing/writing.bench")} */
    const { documentsOfTwoPages } = await loadModule("core/writing/writing.bench.ts");
    const times = documentsOfTwoPages().map((write) => timed(write, 15));
    row("by rules: one document from a two-page résumé, the slowest kind", Math.max(...times), 200);
  },

  designs: inBrowser(async (browser, origin) => {
    /** @type {typeof import("../client/templates/templates.bench")} */
    const { templateTimes } = await loadModule("client/templates/templates.bench.ts");
    const { pagesMs, pdfMs, galleryTaskMs } = await templateTimes(browser, origin);
    row("a three-page résumé, from document to paginated pages", pagesMs, 120);
    row("a two-page PDF written on the device, libraries loaded", pdfMs, 450);
    row("the longest task while the template dialog opens and scrolls", galleryTaskMs, 100);
  }),

  editor: inBrowser(async (browser, origin) => {
    /** @type {typeof import("../client/builder/editor/editor.bench")} */
    const { editorTimes } = await loadModule("client/builder/editor/editor.bench.ts");
    const { fieldMs, pageMs, flickers } = await editorTimes(await pastTheFilm(browser, origin));
    row("a key in the editor of a three-page résumé: to the field", fieldMs, 50);
    row("the same: to the page beside it", pageMs, 400);
    row("the same: pictures with a part of the page missing", flickers, 0, "pictures");
  }),

  package: inBrowser(async (browser, origin) => {
    /** @type {typeof import("../client/evidence/package/package.bench")} */
    const { packageTime } = await loadModule("client/evidence/package/package.bench.ts");
    const took = await packageTime(await pastTheFilm(browser, origin), origin);
    row("a whole package in three languages, from the press to the last score", took / 1_000, 8, "s");
  }),

  async jobs() {
    /** @type {typeof import("../backend/jobs/feed.bench")} */
    const { measureJobFeed } = await loadModule("backend/jobs/feed.bench.ts");
    const { times, readings, besideBoardMs } = await measureJobFeed();
    for (const { question, ms } of times) row(`a page of 100,000 jobs with its counts: ${question}`, ms, 100);
    for (const { query, total, lostOrRepeated } of readings) {
      row(`paging through ${total} of them while new ones arrive: ${query}`, lostOrRepeated, 0, "lost or repeated");
    }
    row("somebody's worst wait for such a page while an employer's 1,500 postings come in", besideBoardMs, 500);
  },

  async workspace() {
    /** @type {typeof import("../backend/workspace/workspace.bench")} */
    const { workspaceTimes } = await loadModule("backend/workspace/workspace.bench.ts");
    for (const stored of [10, 100_000]) {
      const slowest = (await workspaceTimes(stored)).reduce((one, other) => (other.ms > one.ms ? other : one));
      row(`a workspace request, ${stored.toLocaleString("en")} résumés stored: ${slowest.action}`, slowest.ms, 25);
    }
  },

  async diagnosis() {
    /** @type {typeof import("../backend/workspace/diagnosis.bench")} */
    const { diagnosisTime } = await loadModule("backend/workspace/diagnosis.bench.ts");
    row("the diagnosis of a two-page résumé, from request to reply", await diagnosisTime(), 200);
  },

  async tailoring() {
    /** @type {typeof import("../backend/tailoring/tailoring.bench")} */
    const { tailoringTime } = await loadModule("backend/tailoring/tailoring.bench.ts");
    row("one tailoring run of a two-page résumé, from request to reply", await tailoringTime(), 200);
  },

  case: inBrowser(async (browser, origin) => {
    /** @type {typeof import("../client/opportunity/case/case.bench")} */
    const { caseTime } = await loadModule("client/opportunity/case/case.bench.ts");
    // The moving background takes most of a frame where no graphics card draws it.
    const took = await caseTime(await pastTheFilm(browser, origin, { reducedMotion: "reduce" }), origin);
    row("an opportunity case with 200 vacancy checks, from the press to its first paint", took, 300);
  }),

  voice: inBrowser(async (browser, origin) => {
    /** @type {typeof import("../client/voice/calls.bench")} */
    const { callTimes } = await loadModule("client/voice/calls.bench.ts");
    const { firstSoundMs, answerMs, waitMs } = await callTimes(browser, origin);
    row("Odalie by rules: from the start of a call to her first sound", firstSoundMs, 1_000);
    row("the same: from a heard sentence to her answer", answerMs, 300);
    row("another person's worst wait while twenty people call her", waitMs, 500);
  }),

  async hostile() {
    /** @type {typeof import("../backend/worst-requests.bench")} */
    const { waitsBesideWorstRequests } = await loadModule("backend/worst-requests.bench.ts");
    process.env.CHROMIUM = ensureChromium();
    const product = await startProduct();
    try {
      for await (const { what, waitMs, faults } of waitsBesideWorstRequests(product.origin)) {
        row(`another person's worst wait beside ${what}`, waitMs, 500);
        isSound &&= faults.length === 0;
        if (faults.length) remarks.push(`The sender of ${what} got no sentence: ${faults[0]}`);
      }
    } finally {
      await product.stop();
    }
  },

  async people() {
    await crowd("on the embedded database", 100);
    const postgres = await startPostgres();
    if (!postgres) return void remarks.push("Not measured, 200 people at once: there is no PostgreSQL server here.");
    try {
      await crowd("on a PostgreSQL server", 200, { DATABASE_URL: postgres.address });
    } finally {
      await postgres.stop();
    }
  },

  async restart() {
    /** @type {typeof import("../backend/people.bench")} */
    const { settlePeople } = await loadModule("backend/people.bench.ts");
    const DATA_DIR = newFolder();
    try {
      const first = await startProduct({ DATA_DIR });
      await settlePeople(first.origin, PEOPLE_IN_FOLDER);
      await first.stop();
      const again = await startProduct({ DATA_DIR }, ["npm", ["start"]]);
      row("npm start on a folder with work in it, until it answers", again.tookMs / 1_000, 3, "s");
      await pause(IDLE_AFTER_MS);
      row("the same: memory of all its processes when idle", memoryOf(again.pid), 400, "MB");
      await again.stop();
    } finally {
      rmSync(DATA_DIR, { recursive: true, force: true });
    }
  },

  async "sign-in"() {
    /** @type {typeof import("../backend/sign-in/sign-in.bench")} */
    const { signInTimes } = await loadModule("backend/sign-in/sign-in.bench.ts");
    const { signInsMs, sessionsMs, faults } = await signInTimes();
    isSound &&= faults === 0;
    remarks.push(
      `200 people sign in at once: ${Math.round(signInsMs)} ms. 2,000 session requests at once: ${Math.round(sessionsMs)} ms. Wrong answers: ${faults}.`,
    );
  },
};

const known = Object.keys(MEASUREMENTS);
const asked = process.argv.slice(2);
if (asked.some((name) => !known.includes(name))) giveUp(`These can be measured: ${known.join(", ")}.`);

for (const name of asked.length ? asked : known) {
  console.log(`Measuring ${name}…`);
  try {
    await MEASUREMENTS[name]?.();
  } catch (failure) {
    isSound = false;
    remarks.push(`Not measured, ${name}: ${inspect(failure)}`);
  }
}

console.table(rows);
for (const remark of remarks) console.log(remark);
console.log(`The same work varied by ${noise()} % on this machine while measuring.`);
process.exit(isSound ? 0 : 1);
