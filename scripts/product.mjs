// What start, test, dev and bench share: packages, build and browser are there before the work begins.
import { spawnSync } from "node:child_process";
import { accessSync, constants, existsSync, readdirSync, readFileSync, statSync, writeFileSync } from "node:fs";
import { delimiter, join } from "node:path";
import { fileURLToPath } from "node:url";

export const root = fileURLToPath(new URL("..", import.meta.url));

/** Ends with one sentence instead of a stack that helps nobody. */
export function giveUp(sentence) {
  console.error(sentence);
  process.exit(1);
}

function run(command, args, options = {}) {
  return (
    spawnSync(command, args, { cwd: root, stdio: "inherit", shell: process.platform === "win32", ...options })
      .status === 0
  );
}

const modified = (path) => (existsSync(path) ? statSync(path).mtimeMs : 0);

export function ensurePackages() {
  const [major, minor] = process.versions.node.split(".").map(Number);
  if (major < 20 || (major === 20 && minor < 19))
    giveUp(`Zelmora needs Node 20.19 or newer; this is ${process.version}.`);
  const installed = join(root, "node_modules", ".package-lock.json");
  if (modified(installed) >= modified(join(root, "package-lock.json"))) return;
  console.log("Installing packages…");
  if (!run("npm", ["ci", "--no-audit", "--no-fund", "--loglevel", "error"]))
    giveUp("The packages could not be installed. The lines above say why.");
}

function newestSource(folder) {
  let newest = 0;
  for (const entry of readdirSync(folder, { withFileTypes: true })) {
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
  if (existsSync(stamp) && Number(readFileSync(stamp, "utf8")) >= newest) return;
  console.log("Building…");
  const { buildProduct } = await import("./build.mjs");
  await buildProduct();
  writeFileSync(stamp, String(newest));
}

/** The browser for tests and drawings: named by CHROMIUM or found on the PATH. */
export function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  for (const folder of (process.env.PATH ?? "").split(delimiter)) {
    for (const name of ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable"]) {
      try {
        accessSync(join(folder, name), constants.X_OK);
        return join(folder, name);
      } catch {
        // Not in this folder.
      }
    }
  }
  return undefined;
}

/** On Debian the browser comes from its packages; elsewhere the person is told what to do. */
export function ensureChromium() {
  const found = findChromium();
  if (found) return found;
  if (existsSync("/etc/debian_version") && process.getuid?.() === 0) {
    console.log("Installing Chromium from Debian's packages…");
    const quiet = {
      stdio: ["ignore", "ignore", "inherit"],
      env: { ...process.env, DEBIAN_FRONTEND: "noninteractive" },
    };
    if (run("apt-get", ["update", "-qq"], quiet))
      run("apt-get", ["install", "-y", "-qq", "--no-install-recommends", "chromium"], quiet);
  }
  return findChromium() ?? giveUp("The browser walks need Chromium. Install it, or name it in CHROMIUM.");
}
