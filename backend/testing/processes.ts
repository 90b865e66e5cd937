import { type ChildProcess, spawn } from "node:child_process";
import { mkdtempSync, rmSync, symlinkSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import { build } from "vite";
import { backendBuild } from "../../scripts/backend-build.mjs";

/** Builds the backend into a `folder` of its own, to `start` it as real processes. `clear` ends them and removes it. */
export async function backendProcesses() {
  const folder = mkdtempSync(join(tmpdir(), "zelmora-"));
  const running = new Set<ChildProcess>();
  await build({ ...backendBuild({ outDir: join(folder, "server") }), logLevel: "error" });
  symlinkSync(resolve("node_modules"), join(folder, "node_modules"));

  /** It is `up` when it says so, and `down` with what it said and its exit code. */
  function start(variables: Record<string, string>) {
    const process = spawn(globalThis.process.execPath, [join(folder, "server/main.js")], {
      env: { PATH: globalThis.process.env.PATH, DATA_DIR: join(folder, "data"), ...variables },
    });
    running.add(process);
    let said = "";
    const down = new Promise<{ said: string; code: number | null }>((ended) =>
      process.on("close", (code) => {
        running.delete(process);
        ended({ said: said.trim(), code });
      }),
    );
    const up = new Promise<void>((ready, fail) => {
      const listen = (text: Buffer) => {
        said += text;
        if (said.includes("Zelmora is ready")) ready();
      };
      process.stdout.on("data", listen);
      process.stderr.on("data", listen);
      down.then(() => fail(new Error(said)), fail);
    });
    up.catch(() => {});
    return { up, down, process };
  }

  function clear() {
    for (const process of running) process.kill("SIGKILL");
    rmSync(folder, { recursive: true, force: true, maxRetries: 3 });
  }

  return { folder, start, clear };
}

export type BackendProcesses = Awaited<ReturnType<typeof backendProcesses>>;
