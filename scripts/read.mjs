// `npm run read -- FILE…` prints résumés as they are read, each line with the rule that decided where its text ends.
// `npm run read -- --compare [FOLDER…]` prints what the working tree reads differently from the last commit.
import { execFileSync, spawnSync } from "node:child_process";
import {
  cpSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  statSync,
  symlinkSync,
  writeFileSync,
} from "node:fs";
import { tmpdir } from "node:os";
import { basename, dirname, join, relative, resolve } from "node:path";
import { createServer } from "vite";
import { writeGeneratedModules } from "./generated-modules.mjs";
import { ensurePackages, giveUp, root } from "./product.mjs";

/** @import { Print } from "../core/contract/print" */
/** @import { Entry, Passage, Reading } from "../core/reading/reading" */
/** @import { Reason } from "../core/reading/lines/reasons" */
/** @typedef {{ reading: Reading, reasons: Reason[] }} Explained */

const SAMPLES = ["e2e/resumes", "core/ats/testing/resumes"];

/**
 * Reads files by the sources of one folder: the working tree, or an earlier state of it.
 * @template Result
 * @param {string} sources
 * @param {(load: (path: string) => Promise<any>) => Promise<(resume: string | Print) => Result>} readerIn
 * @returns {Promise<{ read(file: string): Promise<Result>, end(): Promise<void> }>}
 */
async function readerOf(sources, readerIn) {
  // Some modules load others only when a file needs them.
  const server = await createServer({
    root: sources,
    configFile: false,
    logLevel: "error",
    appType: "custom",
    optimizeDeps: { noDiscovery: true },
    server: { middlewareMode: true, ws: false, watch: null },
  });
  /** @type {(path: string) => Promise<any>} */
  const load = (path) => server.ssrLoadModule(join(sources, path));
  /** @type {typeof import("../core/ats/pdf-text")} */
  const { atsReadPdf } = await load("core/ats/pdf-text.ts");
  /** @type {typeof import("../core/reading/print/runs")} */
  const { printOf } = await load("core/reading/print/runs.ts");
  const { getDocument, VerbosityLevel } = await import("pdfjs-dist/legacy/build/pdf.mjs");
  const readerHere = await readerIn(load);
  return {
    async read(file) {
      if (!file.endsWith(".pdf")) return readerHere(readFileSync(file, "utf8"));
      const pdf = await atsReadPdf(new Uint8Array(readFileSync(file)), {
        getDocument: (options) => /** @type {any} */ (getDocument({ ...options, verbosity: VerbosityLevel.ERRORS })),
      });
      return readerHere(printOf(pdf.pageItems) ?? pdf.text);
    },
    end: () => server.close(),
  };
}

/** @param {string} sources */
const plainReader = (sources) =>
  readerOf(sources, async (load) => {
    /** @type {typeof import("../core/reading/read")} */
    const { readResume } = await load("core/reading/read.ts");
    return readResume;
  });

const explainingReader = () =>
  readerOf(root, async (load) => {
    /** @type {typeof import("../core/reading/explained")} */
    const { readExplained } = await load("core/reading/explained.ts");
    return readExplained;
  });

/** @type {(passages: readonly Passage[]) => string[]} */
const textsOf = (passages) => passages.map(({ text }) => text);

/**
 * A reading as lines that a person can read and two of which can be compared.
 * @param {Reading} reading
 */
function told({ person, ...reading }) {
  /** @type {(what: string, entries: readonly Entry[]) => string[]} */
  const entriesTold = (what, entries) =>
    entries.flatMap(({ title, organisation, place, period, notes, lines, doubts }) => [
      `${what}: ${[title, organisation, place, period?.written ?? "", ...notes].map((text) => text || "–").join(" | ")}`,
      ...(doubts.length ? [`    in doubt: ${doubts.join(", ")}`] : []),
      ...lines.map(({ text }) => `    • ${text}`),
    ]);
  /** @type {(what: string, texts: readonly string[]) => string[]} */
  const listed = (what, texts) => texts.map((text) => `${what}: ${text}`);
  return [
    `name: ${person.name?.text ?? "–"} | ${person.headline?.text ?? "–"} | ${person.place?.text ?? "–"}`,
    ...person.details.map(({ kind, label, text }) => `${kind}: ${label && `${label}: `}${text}`),
    ...listed("summary", textsOf(reading.summary)),
    ...entriesTold("JOB", reading.roles),
    ...entriesTold("STUDY", reading.education),
    ...reading.skills.map(({ group, text, level }) => `skill: ${[group, text, level].filter(Boolean).join(" | ")}`),
    ...reading.languages.map(({ text, level }) => `language: ${text} ${level}`),
    ...listed("certificate", textsOf(reading.certificates)),
    ...reading.sections.flatMap(({ heading, lines, entries }) => [
      `SECTION: ${heading.text} (${heading.kind})`,
      ...textsOf(lines).map((text) => `    ${text}`),
      ...entriesTold("  entry", entries),
    ]),
    ...listed("unplaced", textsOf(reading.unplaced)),
    ...listed("furniture", textsOf(reading.furniture)),
  ];
}

/**
 * The lines as they stand in the file, behind each the rule that joined it to the one above or kept it apart.
 * @param {Explained} explained
 */
function linesTold({ reading, reasons }) {
  // A section may be looked at more than once: what was decided last holds.
  const last = new Map(reasons.flatMap((reason) => reason.from.map((at) => [at, reason])));
  return reading.lines.map((line, at) => {
    const { goesOn = false, rule = "" } = last.get(at) ?? {};
    return `${String(at).padStart(4)} ${goesOn ? "↳" : " "} ${line}${rule && `   [${rule}]`}`;
  });
}

/** @type {(path: string, name: RegExp) => string[]} */
const filesLike = (path, name) =>
  readdirSync(path, { recursive: true, encoding: "utf8" })
    .filter((file) => name.test(file))
    .map((file) => join(path, file))
    .sort();

/** @type {(path: string) => string[]} */
function resumesIn(path) {
  const about = statSync(path, { throwIfNoEntry: false });
  if (!about) return giveUp(`There is no ${path}.`);
  return about.isDirectory() ? filesLike(path, /\.(?:pdf|txt)$/) : [path];
}

/** The sources of the last commit, in a folder of their own. @param {string} folder */
function lastCommit(folder) {
  mkdirSync(folder);
  const sources = execFileSync("git", ["archive", "HEAD", "core", "package.json"], { cwd: root, maxBuffer: 2 ** 29 });
  execFileSync("tar", ["-x", "-C", folder], { input: sources });
  symlinkSync(join(root, "node_modules"), join(folder, "node_modules"), "junction");
  for (const made of filesLike(join(root, "core"), /\.generated\./)) cpSync(made, join(folder, relative(root, made)));
  return folder;
}

/** @param {string[]} files */
async function compare(files) {
  const folder = mkdtempSync(join(tmpdir(), "zelmora-read-"));
  try {
    const readers = { before: await plainReader(lastCommit(join(folder, "sources"))), now: await plainReader(root) };
    for (const [when, { read, end }] of Object.entries(readers)) {
      for (const [at, file] of files.entries()) {
        const target = join(folder, when, `${at}-${basename(file)}`);
        mkdirSync(dirname(target), { recursive: true });
        const lines = await read(file).then(told, ({ message }) => [`not read: ${message}`]);
        writeFileSync(target, `${relative(root, file)}\n${lines.join("\n")}\n`);
      }
      await end();
    }
    const shown = ["--no-pager", "diff", "--no-index", "--unified=1", "before", "now"];
    const { status } = spawnSync("git", shown, { cwd: folder, stdio: "inherit" });
    if (!status) console.log(`All ${files.length} files read as before.`);
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

const asked = process.argv.slice(2);
const isComparing = asked[0] === "--compare";
const paths = isComparing ? asked.slice(1) : asked;
if (!asked.length) giveUp("Name a file: npm run read -- resume.pdf");
await ensurePackages();
await writeGeneratedModules();
const files = (paths.length ? paths.map((path) => resolve(path)) : SAMPLES.map((path) => join(root, path))).flatMap(
  resumesIn,
);
if (isComparing) await compare(files);
else {
  const { read, end } = await explainingReader();
  for (const file of files) {
    const explained = await read(file);
    console.log([`\n# ${file}`, ...linesTold(explained), "", ...told(explained.reading)].join("\n"));
  }
  await end();
}
