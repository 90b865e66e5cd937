import { mkdirSync, readdirSync, statSync, writeFileSync } from "node:fs";
import { createServer } from "node:net";
import { join } from "node:path";
import { afterAll, expect, test, vi } from "vitest";
import { freePort } from "./testing/free-port";
import { backendProcesses } from "./testing/processes";

vi.setConfig({ testTimeout: 120_000 });

const { folder, start, clear } = await backendProcesses();
afterAll(clear);

const data = join(folder, "data");
const TAKEN = {
  code: 1,
  said: `Another Zelmora is running on the data folder ${data}. Stop it first, or choose another folder with DATA_DIR.`,
};

/** The files of the store, each with the time of its last change. */
const storeFiles = (store = join(data, "database")) =>
  readdirSync(store, { recursive: true, encoding: "utf8" }).map((file) => [file, statSync(join(store, file)).mtimeMs]);

test("of two first starts one runs, and a later one touches nothing even while that one is stopped", async () => {
  mkdirSync(data, { mode: 0o755 });
  const port = String(await freePort());
  const both = [start({ PORT: port }), start({ PORT: String(await freePort()) })];
  const outcomes = await Promise.all(both.map(({ up, down }) => up.then(() => "runs").catch(() => down)));
  expect(outcomes).toEqual(expect.arrayContaining(["runs", TAKEN]));
  expect(statSync(join(data, "database")).mode & 0o077, "what other users may do").toBe(0);

  for (const { process } of both) process.kill("SIGSTOP");
  const before = storeFiles();
  const later = start({ PORT: port });
  expect(await later.up.catch(() => later.down)).toEqual(TAKEN);
  expect(storeFiles()).toEqual(before);
  for (const { process } of both) process.kill("SIGKILL");
  await Promise.all(both.map(({ down }) => down));
});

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
  // A closed terminal and npm may both tell it to stop.
  second.process.kill("SIGHUP");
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
