/*
 * Plays power cuts on a running embedded database and opens what each one leaves. Spies on the
 * sync calls keep every file's content as of its last order to the disk. A cut mixes that with the
 * present content, block by block and by a seeded coin, into a new folder. Each such folder has to
 * open with exactly the rows whose inserts had returned by then.
 */
import fs from "node:fs";
import { syncBuiltinESMExports } from "node:module";
import { tmpdir } from "node:os";
import { dirname, join, relative } from "node:path";
import { afterAll, expect, test, vi } from "vitest";
import { openEmbedded } from "./embedded";

const scratch = fs.mkdtempSync(join(tmpdir(), "zelmora-"));
afterAll(() => {
  vi.restoreAllMocks();
  syncBuiltinESMExports();
  fs.rmSync(scratch, { recursive: true });
});

/**
 * Half of PostgreSQL's usual page of 8,192 bytes, so a page can be left half old and half new.
 */
const BLOCK_BYTES = 4_096;
/** The same numbers in each run. */
let seed = 7;
const isHeads = () => {
  // The product stays below 2^53, so it is exact: 7 becomes 337,897, which is odd and gives tails.
  seed = (seed * 48_271) % 2_147_483_647;
  return seed % 2 === 0;
};

/** Watches which files are ordered onto the disk, and makes the folder that a power cut may leave. */
function diskUnder(folder: string) {
  const filesIn = () =>
    fs
      .readdirSync(folder, { recursive: true, encoding: "utf8" })
      .map((name) => join(folder, name))
      .filter((path) => fs.statSync(path).isFile());
  /** What is there for certain. */
  const kept = new Map(filesIn().map((path) => [path, fs.readFileSync(path)]));
  const opened = new Map<number, string>();

  const open = fs.openSync;
  vi.spyOn(fs, "openSync").mockImplementation((path, ...options) => {
    const file = open(path, ...options);
    opened.set(file, String(path));
    return file;
  });
  for (const order of ["fsyncSync", "fdatasyncSync"] as const)
    vi.spyOn(fs, order).mockImplementation((file) => {
      const path = opened.get(file) ?? "";
      if (fs.statSync(path).isFile()) kept.set(path, fs.readFileSync(path));
      // A folder's names: what was deleted or renamed does not come back.
      else for (const name of kept.keys()) if (dirname(name) === path && !fs.existsSync(name)) kept.delete(name);
    });
  syncBuiltinESMExports();

  /** Of all that was not ordered onto the disk, some is there and some is not. */
  function leftOf(path: string): Buffer | undefined {
    const sure = kept.get(path);
    const latest = fs.existsSync(path) ? fs.readFileSync(path) : undefined;
    const [one, other] = isHeads() ? [sure, latest] : [latest, sure];
    // With one side missing, the coin decides whether the file is there at all: a new one that was
    // never synced may be absent, a deleted one may be back.
    if (!one || !other) return one;
    // A copy, because the kept content has to stay as it is for later cuts.
    const left = Buffer.from(one);
    for (let at = 0; at < left.length; at += BLOCK_BYTES)
      if (isHeads()) other.copy(left, at, at, Math.min(at + BLOCK_BYTES, left.length));
    return left;
  }

  return {
    cutPower(copy: string) {
      // Folders come first, since the files are written into them.
      fs.cpSync(folder, copy, { recursive: true, filter: (path) => fs.statSync(path).isDirectory() });
      for (const path of new Set([...kept.keys(), ...filesIn()])) {
        const left = leftOf(path);
        if (left) fs.writeFileSync(join(copy, relative(folder, path)), left);
      }
    },
  };
}

test("after a power cut it starts with everything that was answered", async () => {
  const folder = join(scratch, "data");
  // Laying out the files syncs them through other calls than the watched ones, so it is done
  // before the watching begins.
  await (await openEmbedded(folder)).close();
  const disk = diskUnder(join(folder, "database"));
  const database = await openEmbedded(folder);
  await database.script("create table kept (number integer primary key, text text)");
  const answered: number[] = [];
  const cuts: { copy: string; numbers: number[] }[] = [];
  for (let number = 0; number < 60; number++) {
    await database.query("insert into kept values ($1, repeat($2, 4000))", [number, `${number} `]);
    // Old rows change too: number 8 rewrites rows 1 and 8.
    await database.query("update kept set text = text || '.' where number % 7 = $1 % 7", [number]);
    answered.push(number);
    if (number % 25 === 20) await database.script("checkpoint");
    // Cuts come after 11, 27, 43 and 59, checkpoints after 20 and 45, so the log to replay differs
    // in length.
    if (number % 16 === 11) {
      const copy = join(scratch, `after-${number}`);
      disk.cutPower(join(copy, "database"));
      cuts.push({ copy, numbers: [...answered] });
    }
  }
  await database.close();
  for (const { copy, numbers } of cuts) {
    const left = await openEmbedded(copy);
    // Every text has at least 8,000 characters, so the condition drops no row but makes the engine
    // look at the texts.
    const rows = await left.query<{ number: number }>("select number from kept where length(text) > 4000 order by 1");
    expect(rows.map(({ number }) => number)).toEqual(numbers);
    await left.close();
  }
}, 120_000);
