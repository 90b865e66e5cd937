// What start, test, dev and bench share: packages, build and browser are there before the work begins.
import { spawn, spawnSync } from "node:child_process";
import { once } from "node:events";
import { accessSync, constants, existsSync, readdirSync, readFileSync, statSync, writeFileSync } from "node:fs";
import { delimiter, join } from "node:path";
import { setTimeout as pause } from "node:timers/promises";
import { fileURLToPath } from "node:url";
import { lockFolder } from "../backend/store/engine/folder-lock.mjs";

export const root = fileURLToPath(new URL("..", import.meta.url));

/**
 * Ends with one sentence instead of a stack that helps nobody.
 * @param {string} sentence
 * @returns {never}
 */
export function giveUp(sentence) {
  console.error(sentence);
  process.exit(1);
}

/**
 * @param {string} command
 * @param {string[]} args
 * @param {import("node:child_process").SpawnSyncOptions} options
 */
function run(command, args, options = {}) {
  return (
    spawnSync(command, args, { cwd: root, stdio: "inherit", shell: process.platform === "win32", ...options })
      .status === 0
  );
}

/** @param {string} path */
const modified = (path) => (existsSync(path) ? statSync(path).mtimeMs : 0);

const ASK_AGAIN_MS = 1_000;

/**
 * Does `work` unless it is done. Two commands that install or build at once would spoil each other's files, so the
 * later one waits, and then finds it done.
 * @param {() => boolean} isDone
 * @param {() => unknown} work
 */
async function doOnce(isDone, work) {
  for (let asked = 0; !isDone(); asked++) {
    // Where the disk takes no lock, one command at a time still works.
    const unlock = await lockFolder(join(root, "dist")).catch(() => () => {});
    if (unlock) {
      try {
        return isDone() || (await work());
      } finally {
        unlock();
      }
    }
    if (asked === 0) console.log("Waiting for another command that installs or builds…");
    await pause(ASK_AGAIN_MS);
  }
}

export async function ensurePackages() {
  const [major = 0, minor = 0] = process.versions.node.split(".").map(Number);
  if (major < 20 || (major === 20 && minor < 19))
    giveUp(`Zelmora needs Node 20.19 or newer; this is ${process.version}.`);
  const installed = join(root, "node_modules", ".package-lock.json");
  const isInstalled = () => modified(installed) >= modified(join(root, "package-lock.json"));
  await doOnce(isInstalled, () => {
    console.log("Installing packages…");
    if (!run("npm", ["ci", "--no-audit", "--no-fund", "--loglevel", "error"]))
      giveUp("The packages could not be installed. The lines above say why.");
  });
}

/**
 * @param {string} folder
 * @returns {number}
 */
function newestSource(folder) {
  let newest = 0;
  for (const entry of readdirSync(folder, { withFileTypes: true })) {
    if (entry.name.includes(".generated.")) continue;
    const path = join(folder, entry.name);
    newest = Math.max(newest, entry.isDirectory() ? newestSource(path) : statSync(path).mtimeMs);
  }
  return newest;
}

/** Builds the pages and the backend unless what stands in dist is newer than every source. */
export async function ensureBuild() {
  const stamp = join(root, "dist", "built");
  const sources = ["core", "client", "backend", "scripts"].map((folder) => newestSource(join(root, folder)));
  const newest = Math.max(
    ...sources,
    modified(join(root, "package-lock.json")),
    modified(join(root, "vite.config.ts")),
  );
  const isBuilt = () => existsSync(stamp) && Number(readFileSync(stamp, "utf8")) >= newest;
  await doOnce(isBuilt, async () => {
    console.log("Building…");
    // Its memory is free again before the product starts.
    const build = spawn(process.execPath, [join(root, "scripts", "build.mjs")], { stdio: "inherit" });
    const [code] = await once(build, "exit");
    if (code !== 0) throw new Error("The product could not be built. The lines above say why.");
    writeFileSync(stamp, String(newest));
  });
}

const WHOLE_BROWSERS = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable"];
/** The same engine without a browser's windows: walks take two fifths less work with it. */
const ENGINE_ALONE = "chromium-headless-shell";

/** @param {string} file */
function canRun(file) {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/**
 * The first of these programs that is there.
 * @param {string[]} names
 */
export function findOnPath(names) {
  const folders = (process.env.PATH ?? "").split(delimiter);
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(canRun);
}

/**
 * As root on Debian, installs the first of these packages that can be had, or group of packages; elsewhere does nothing.
 * @param {string} title
 * @param {string[]} packages
 */
export function installFromDebian(title, packages) {
  if (!existsSync("/etc/debian_version") || process.getuid?.() !== 0) return;
  console.log(`Installing ${title} from Debian's packages…`);
  /** @param {string[]} args */
  const apt = (...args) =>
    run("apt-get", ["-qq", "-o", "DPkg::Lock::Timeout=300", ...args], {
      stdio: ["ignore", "ignore", "inherit"],
      env: { ...process.env, DEBIAN_FRONTEND: "noninteractive" },
    });
  apt("update");
  packages.some((name) => apt("install", "-y", "--no-install-recommends", ...name.split(" ")));
}

/** The browser for tests and drawings: named by CHROMIUM or found on the PATH, a whole one unless `lightest`. */
export function findChromium({ lightest = false } = {}) {
  const names = lightest ? [ENGINE_ALONE, ...WHOLE_BROWSERS] : [...WHOLE_BROWSERS, ENGINE_ALONE];
  return process.env.CHROMIUM || findOnPath(names);
}

/** WebKit and Firefox, for the walk that tries what iPhones do. Where they cannot be had it is left out. */
export function ensureOtherBrowsers() {
  if (!findOnPath(["WebKitWebDriver"]) || !findOnPath(["Xvfb"]))
    installFromDebian("WebKit", ["webkit2gtk-driver xvfb"]);
  if (!findOnPath(["firefox-esr"])) installFromDebian("Firefox", ["firefox-esr"]);
}

/** On Debian the browser comes from its packages; elsewhere the person is told what to do. */
export function ensureChromium({ lightest = false } = {}) {
  if (!findChromium()) installFromDebian("Chromium", lightest ? [ENGINE_ALONE, "chromium"] : ["chromium"]);
  return findChromium({ lightest }) ?? giveUp("The browser walks need Chromium. Install it, or name it in CHROMIUM.");
}
