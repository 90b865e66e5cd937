// `npm test`: installs what is missing, reads the sources, builds, runs the unit tests, walks through the product.
// `npm test -- client/jobs e2e/jobs` runs only the tests of those places.
import { spawnSync } from "node:child_process";
import { mkdtempSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { startPostgres } from "./postgres.mjs";
import { ensureBuild, ensureChromium, ensureOtherBrowsers, ensurePackages, root } from "./product.mjs";

const places = process.argv.slice(2);
/** @param {string} folder */
const isAsked = (folder) => !places.length || places.some((place) => place.includes(folder));

await ensurePackages();
if (isAsked("e2e") || isAsked("backend")) process.env.CHROMIUM = ensureChromium({ lightest: true });
if (isAsked("e2e/other-browsers")) ensureOtherBrowsers();
const { checkSources } = await import("./check.mjs");
const { writeGeneratedModules } = await import("./generated-modules.mjs");
await writeGeneratedModules();

async function built() {
  try {
    await ensureBuild();
    return { passed: 1, failed: 0 };
  } catch (failure) {
    console.error(failure);
    return { passed: 0, failed: 1 };
  }
}

/**
 * All projects in one run, so that unit tests fill the time in which walks wait.
 * @param {string[]} selection
 * @returns {{ passed: number, failed: number }}
 */
function tested(selection) {
  const folder = mkdtempSync(join(tmpdir(), "zelmora-tests-"));
  const report = join(folder, "report.json");
  const args = ["run", ...selection, "--reporter=default", "--reporter=json", `--outputFile=${report}`];
  const { status } = spawnSync(join(root, "node_modules", ".bin", "vitest"), args, {
    cwd: root,
    stdio: "inherit",
    shell: process.platform === "win32",
    // Making the generated modules may have set "production".
    env: { ...process.env, NODE_ENV: "test", THROWAWAY_DATABASE_URL: server?.address },
  });
  try {
    const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(report, "utf8"));
    // A file that does not even load fails without a failed test of its own.
    return { passed: numPassedTests, failed: numFailedTests || (status === 0 ? 0 : 1) };
  } catch {
    return { passed: 0, failed: 1 };
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

async function everything() {
  const [sources, build] = await Promise.all([checkSources(), built()]);
  return [sources, build, tested(build.failed ? ["--project=!browser"] : [])];
}

async function only() {
  if (isAsked("e2e")) await ensureBuild();
  return [tested(places)];
}

const needsServer = !process.env.TEST_DATABASE_URL && isAsked("backend");
const server = needsServer ? await startPostgres() : undefined;
const results = await (places.length ? only() : everything());
await server?.stop();
if (needsServer && !server) console.log("The tests that need a PostgreSQL server were skipped: none could be started.");

/** @param {"passed" | "failed"} key */
const sum = (key) => results.reduce((total, result) => total + result[key], 0);
console.log(`${sum("passed")} passed, ${sum("failed")} failed`);
process.exit(sum("failed") ? 1 : 0);
