/*
 * Tries the lock against real processes that are frozen or killed, under a short folder name and
 * under a long one that needs the link. A child takes the folder and reports it, then a signal
 * stops or ends it while this process asks for the same folder.
 */
import { spawn } from "node:child_process";
import { once } from "node:events";
import { mkdtempSync, readdirSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, describe, expect, onTestFinished, test } from "vitest";
import { lockFolder } from "./folder-lock.mjs";

const scratch = mkdtempSync(join(tmpdir(), "zelmora-"));
afterAll(() => rmSync(scratch, { recursive: true }));

async function holderOf(folder: string) {
  // With --eval the folder arrives as argv[1]. The lock's server is unreferenced, so only the open
  // stdin keeps the child alive.
  const script = `
    const { lockFolder } = await import(${JSON.stringify(new URL("folder-lock.mjs", import.meta.url))});
    console.log(Boolean(await lockFolder(process.argv[1])));
    process.stdin.resume();`;
  const holder = spawn(process.execPath, ["--input-type=module", "--eval", script, folder]);
  onTestFinished(() => void holder.kill("SIGKILL"));
  expect(String(await once(holder.stdout, "data"))).toContain("true");
  return holder;
}

// The Thai word has 18 bytes in UTF-8, so twelve of them make 216, far over the 100 that a socket
// path may have.
describe.each([
  ["a folder", "data"],
  ["a folder with a path too long for a socket", "ข้อมูล".repeat(12)],
])("%s", (_, name) => {
  test("stays with a stopped holder however many ask, and is free when that is killed", async () => {
    const folder = join(scratch, name, "stopped");
    const holder = await holderOf(folder);
    holder.kill("SIGSTOP");
    // More than the system queues for one that does not answer.
    for (let asked = 0; asked < 600; asked++) expect(await lockFolder(folder)).toBeUndefined();
    const neighbour = await lockFolder(join(scratch, name, "neighbour"));
    expect(neighbour).toBeDefined();
    neighbour?.();

    holder.kill("SIGKILL");
    await once(holder, "exit");
    const unlock = await lockFolder(folder);
    expect(unlock).toBeDefined();
    unlock?.();
    // The asker cleared away the dead holder's socket, and unlocking removed its own.
    expect(readdirSync(folder, { recursive: true })).toEqual(["claims"]);
  });

  test("goes to exactly one of many that come together after its holder was killed", async () => {
    const folder = join(scratch, name, "contested");
    const holder = await holderOf(folder);
    holder.kill("SIGKILL");
    await once(holder, "exit");
    // Each call listens under its own name, so they are rivals although they share a process.
    const taken = (await Promise.all(Array.from({ length: 12 }, () => lockFolder(folder)))).filter(Boolean);
    expect(taken).toHaveLength(1);
    taken[0]?.();
  });
});
