import { type ChildProcess, spawn } from "node:child_process";
import { mkdtempSync, rmSync, symlinkSync, writeFileSync } from "node:fs";
import { createServer } from "node:net";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import { build } from "vite";
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { freePort } from "./testing/free-port";

vi.setConfig({ testTimeout: 60_000, hookTimeout: 60_000 });

const folder = mkdtempSync(join(tmpdir(), "zelmora-"));
const data = join(folder, "data");
const running = new Set<ChildProcess>();

beforeAll(async () => {
  await build({
    configFile: false,
    logLevel: "error",
    build: { ssr: "backend/main.ts", outDir: join(folder, "server"), target: "node20", copyPublicDir: false },
  });
  symlinkSync(resolve("node_modules"), join(folder, "node_modules"));
});
afterAll(() => {
  for (const process of running) process.kill("SIGKILL");
  rmSync(folder, { recursive: true, force: true });
});

/** The backend as its own process. It is `up` when it says so, and `down` with what it said and its exit code. */
function start(variables: Record<string, string>) {
  const process = spawn(globalThis.process.execPath, [join(folder, "server/main.js")], {
    env: { PATH: globalThis.process.env.PATH, DATA_DIR: data, ...variables },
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

test("a killed process has lost nothing that it answered, and the next one starts cleanly", async () => {
  const port = await freePort();
  const ask = async (action: string, jobId: string) => {
    const reply = await fetch(`http://127.0.0.1:${port}/functions/v1/merkavo-cv`, {
      method: "POST",
      headers: { "content-type": "application/json" },
      body: JSON.stringify({ action, ownerKey: "u_device1", jobId, sentResumeCv: true, applicationStatus: "applied" }),
    });
    return reply.json();
  };

  const first = start({ PORT: String(port) });
  await first.up;
  expect(await start({ PORT: String(await freePort()) }).down).toEqual({
    code: 1,
    said: `Another Zelmora is running on the data folder ${data}. Stop it first, or choose another folder with DATA_DIR.`,
  });

  const answered: string[] = [];
  const writers = Array.from({ length: 4 }, async (_, writer) => {
    for (let at = 0; ; at++) {
      const jobId = `${writer}-${at}`;
      const { status } = await ask("track_application", jobId);
      if (status === "applied") answered.push(jobId);
      if (answered.length === 40) first.process.kill("SIGKILL");
    }
  });
  await Promise.allSettled(writers);
  expect(answered.length).toBeGreaterThanOrEqual(40);

  const second = start({ PORT: String(port) });
  await second.up;
  for (const jobId of answered)
    expect(await ask("get_application", jobId)).toMatchObject({ application: { application_status: "applied" } });
  second.process.kill("SIGTERM");
  expect((await second.down).code).toBe(0);
});

test("what keeps it from starting is said in one sentence", async () => {
  const [taken, file] = [createServer(), join(folder, "file")];
  const port = await freePort();
  await new Promise<void>((ready) => taken.listen(port, "127.0.0.1", ready));
  writeFileSync(file, "");
  for (const [variables, sentence] of [
    [{ PORT: String(port) }, `Port ${port} is taken by another program. Stop it, or choose another port with PORT.`],
    [{ PORT: "many" }, /^The setting PORT cannot be used: .*\.$/],
    [{ DATA_DIR: join(file, "data") }, /^The data folder .* cannot be written\. .*\.$/],
    [{ DATABASE_URL: "postgres://me:secret@127.0.0.1:1/x" }, /^The database at 127\.0\.0\.1:1 cannot be opened\. /],
  ] as const) {
    const { said, code } = await start(variables).down;
    expect(said).toMatch(sentence);
    expect(said).not.toMatch(/secret|\n/);
    expect(code).toBe(1);
  }
  taken.close();
});
