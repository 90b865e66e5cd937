// `npm test`: installs what is missing, reads the sources, runs the unit tests, builds, walks through the product.
import { spawnSync } from "node:child_process";
import { mkdtempSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { ensureBuild, ensureChromium, ensurePackages, root } from "./product.mjs";

ensurePackages();
process.env.CHROMIUM = ensureChromium();
const { checkSources } = await import("./check.mjs");

const reports = mkdtempSync(join(tmpdir(), "zelmora-tests-"));

function vitest(name, projects) {
  const report = join(reports, `${name}.json`);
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
  });
  try {
    const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(report, "utf8"));
    // A file that does not even load fails without a failed test of its own.
    return { passed: numPassedTests, failed: numFailedTests || (status === 0 ? 0 : 1) };
  } catch {
    return { passed: 0, failed: 1 };
  }
}

async function built() {
  try {
    await ensureBuild();
    return { passed: 1, failed: 0 };
  } catch (failure) {
    console.error(failure);
    return { passed: 0, failed: 1 };
  }
}

const results = [await checkSources(), vitest("units", ["rules", "client"]), await built()];
if (results[2].failed === 0) results.push(vitest("walks", ["walks"]));
rmSync(reports, { recursive: true, force: true });

const sum = (key) => results.reduce((total, result) => total + result[key], 0);
console.log(`${sum("passed")} passed, ${sum("failed")} failed`);
process.exit(sum("failed") ? 1 : 0);
