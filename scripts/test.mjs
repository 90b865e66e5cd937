// `npm test`: installs what is missing, reads the sources, builds, runs the unit tests, walks through the product.
import { spawnSync } from "node:child_process";
import { mkdtempSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { ensureBuild, ensureChromium, ensurePackages, root } from "./product.mjs";

ensurePackages();
process.env.CHROMIUM = ensureChromium({ lightest: true });
const { checkSources } = await import("./check.mjs");

async function built() {
  try {
    await ensureBuild();
    return { passed: 1, failed: 0 };
  } catch (failure) {
    console.error(failure);
    return { passed: 0, failed: 1 };
  }
}

/** All projects in one run, so that unit tests fill the time in which walks wait. */
function tested(projects) {
  const folder = mkdtempSync(join(tmpdir(), "zelmora-tests-"));
  const report = join(folder, "report.json");
  const args = [
    "run",
    ...projects.map((project) => `--project=${project}`),
    "--reporter=default",
    "--reporter=json",
    `--outputFile=${report}`,
  ];
  const { status } = spawnSync(join(root, "node_modules", ".bin", "vitest"), args, {
    cwd: root,
    stdio: "inherit",
    shell: process.platform === "win32",
    // The build has set "production".
    env: { ...process.env, NODE_ENV: "test" },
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

const [sources, build] = await Promise.all([checkSources(), built()]);
const results = [sources, build, tested(["rules", "client", ...(build.failed ? [] : ["browser"])])];

const sum = (key) => results.reduce((total, result) => total + result[key], 0);
console.log(`${sum("passed")} passed, ${sum("failed")} failed`);
process.exit(sum("failed") ? 1 : 0);
