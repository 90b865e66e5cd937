// Everything that reads the sources without running them: layers, types, lint, phrases.
import { spawn } from "node:child_process";
import { join } from "node:path";
import { fileURLToPath } from "node:url";
import { writeGeneratedModules } from "./generated-modules.mjs";
import { root } from "./product.mjs";

/** @param {string} name */
const bin = (name) => join(root, "node_modules", ".bin", name);

/**
 * Paths in the arguments are relative to the root, where each command is started. Scripts run with
 * the same Node as this one.
 */
const CHECKS = [
  { name: "layers", command: process.execPath, args: ["scripts/check-layers.mjs"] },
  { name: "types of core", command: bin("tsc"), args: ["-p", "core"] },
  { name: "types of the page script", command: bin("tsc"), args: ["-p", "core/pages/page-script"] },
  { name: "types of the client", command: bin("tsc"), args: ["-p", "client"] },
  { name: "types of the backend", command: bin("tsc"), args: ["-p", "backend"] },
  { name: "types of the tests", command: bin("tsc"), args: ["-p", "."] },
  { name: "types of the scripts", command: bin("tsc"), args: ["-p", "scripts"] },
  {
    name: "format and lint",
    command: bin("biome"),
    args: ["check", "--diagnostic-level=warn", "--error-on-warnings", "."],
  },
  { name: "phrases", command: process.execPath, args: ["scripts/check-phrases.mjs"] },
  { name: "words in their language's file", command: process.execPath, args: ["scripts/check-words.mjs"] },
];

/**
 * @param {{ name: string, command: string, args: string[] }} check
 * @returns {Promise<{ name: string, passed: boolean, output: string }>}
 */
function outcome({ name, command, args }) {
  // A check that exits with a fault still resolves, so Promise.all in checkSources waits for the
  // others and can report them all.
  return new Promise((resolve) => {
    // On Windows the commands in .bin are .cmd files, which need a shell to start.
    const work = spawn(command, args, { cwd: root, shell: process.platform === "win32" });
    let output = "";
    for (const stream of [work.stdout, work.stderr]) stream.on("data", (text) => (output += text));
    // "close" comes after both streams have ended, so the output is complete; "exit" could come
    // earlier. A check ended by a signal has the code null and counts as failed.
    work.on("close", (code) => resolve({ name, passed: code === 0, output }));
  });
}

/** Runs all checks side by side; gives how many passed and failed. */
export async function checkSources() {
  // The outcomes keep the order of CHECKS, whichever ends first, and each output is printed in one
  // piece.
  const outcomes = await Promise.all(CHECKS.map(outcome));
  for (const { name, passed, output } of outcomes) {
    console.log(`${passed ? "✓" : "✗"} ${name}`);
    if (!passed) console.log(output);
  }
  const passed = outcomes.filter((one) => one.passed).length;
  return { passed, failed: outcomes.length - passed };
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  // Awaited first, so that no check reads the generated modules while they are being written.
  await writeGeneratedModules();
  process.exit((await checkSources()).failed ? 1 : 0);
}
