import { type ChildProcess, spawn } from "node:child_process";
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { TestProject } from "vitest/node";
import { freePort } from "../../backend/testing/free-port";

declare module "vitest" {
  interface ProvidedContext {
    /** The address of the running product, without a trailing slash. */
    origin: string;
  }
}

const READY_WITHIN_MS = 180_000;

async function untilReady(origin: string, product: ChildProcess): Promise<void> {
  const deadline = Date.now() + READY_WITHIN_MS;
  while (Date.now() < deadline) {
    if (product.exitCode !== null) throw new Error("The product ended before it was ready.");
    const answer = await fetch(`${origin}/zelmora/`).catch(() => undefined);
    if (answer?.ok) return;
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
  throw new Error("The product was not ready in time.");
}

/** Starts the built product on a free port with a data folder and settings of its own, as if with these arguments. */
export async function startProduct(settings: Record<string, string> = {}, options: readonly string[] = []) {
  const port = await freePort();
  const dataDir = mkdtempSync(join(tmpdir(), "zelmora-walks-"));
  const product = spawn(process.execPath, ["scripts/start.mjs", ...options], {
    // Beside all other walks everything takes its time.
    env: { ...process.env, PATIENCE: "8", ...settings, PORT: String(port), DATA_DIR: dataDir },
    stdio: ["ignore", "pipe", "inherit"],
  });
  let printed = "";
  product.stdout.on("data", (text) => {
    printed += text;
    if (process.env.WALKS_LOG) process.stdout.write(text);
  });
  const ended = new Promise((resolve) => product.once("exit", resolve));
  const origin = `http://localhost:${port}`;
  await untilReady(origin, product);
  return {
    origin,
    printed: () => printed,
    pid: product.pid,
    async stop(): Promise<void> {
      product.kill("SIGTERM");
      await ended;
      rmSync(dataDir, { recursive: true, force: true });
    },
  };
}

/** One product for all walks together. */
export default async function setUp(project: TestProject): Promise<() => Promise<void>> {
  const { origin, stop } = await startProduct();
  project.provide("origin", origin);
  return stop;
}
