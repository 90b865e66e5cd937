// @ts-check
// Plain JavaScript, because the scripts take this lock too, before anything is installed or built.
import { createHash, randomBytes } from "node:crypto";
import { once } from "node:events";
import { mkdirSync, mkdtempSync, readdirSync, realpathSync, renameSync, rmSync, symlinkSync } from "node:fs";
import { connect, createServer } from "node:net";
import { join } from "node:path";
import { setTimeout as pause } from "node:timers/promises";

/** How long the earlier of two that came together waits for the later one to step back. */
const STEP_BACK_MS = 2_000;
const LOOK_AGAIN_MS = 20;
/** A socket's address ends after some hundred bytes, and a longer one is cut off without a word. */
const LONGEST_SOCKET_PATH_BYTES = 100;
const SOCKET_ENDING = ".sock";

/**
 * Takes a folder for this process alone and gives the way to let go of it; nothing when another process has it.
 *
 * Everybody who wants the folder first listens on a socket in it and then knocks at the others', so of two that come
 * together at least one finds the other. The system accepts the knock for a process that is busy or stopped, and
 * refuses it for one that has ended in whatever way: no clock and no process number has to be trusted.
 *
 * @param {string} folder
 * @returns {Promise<(() => void) | undefined>}
 */
export async function lockFolder(folder) {
  const claims = join(folder, "claims");
  mkdirSync(claims, { recursive: true });
  if (process.platform === "win32") return lockByPipe(claims);

  // Names sort by age.
  const id = `${Date.now()}-${randomBytes(4).toString("hex")}`;
  const own = id + SOCKET_ENDING;
  return withShortPath(claims, own, async (short) => {
    const server = await listenAt(join(short, id));
    // A socket refuses for a moment while it is made: it gets its name only now, or it could be cleared away as dead.
    renameSync(join(claims, id), join(claims, own));
    const unlock = () => {
      rmSync(join(claims, own), { force: true });
      server.close();
    };
    if (await isLeftAlone(short, own)) return unlock;
    unlock();
    return undefined;
  });
}

/**
 * @param {string} claims
 * @param {string} own
 */
async function isLeftAlone(claims, own) {
  const deadline = performance.now() + STEP_BACK_MS;
  for (;;) {
    const rivals = [];
    for (const name of readdirSync(claims).filter((name) => name.endsWith(SOCKET_ENDING) && name !== own)) {
      if (await isAlive(join(claims, name))) rivals.push(name);
      else rmSync(join(claims, name), { force: true });
    }
    if (rivals.length === 0) return true;
    if (rivals.some((name) => name < own) || performance.now() > deadline) return false;
    await pause(LOOK_AGAIN_MS);
  }
}

/**
 * In doubt it is: a stopped holder whose queue of knocks is full fails them in another way.
 * @param {string} path
 */
function isAlive(path) {
  const socket = connect(path);
  return once(socket, "connect")
    .then(
      () => true,
      ({ code }) => !["ECONNREFUSED", "ENOENT", "ENOTSOCK"].includes(code),
    )
    .finally(() => socket.destroy());
}

/**
 * Reaches a folder that lies too deep for a socket of this name through a link.
 * @template Result
 * @param {string} folder
 * @param {string} name
 * @param {(short: string) => Promise<Result>} work
 */
async function withShortPath(folder, name, work) {
  if (Buffer.byteLength(join(folder, name)) <= LONGEST_SOCKET_PATH_BYTES) return work(folder);
  // Not the person's own temporary folder, which may lie as deep.
  const nearby = mkdtempSync("/tmp/zelmora-");
  try {
    symlinkSync(realpathSync(folder), join(nearby, "link"));
    return await work(join(nearby, "link"));
  } finally {
    rmSync(nearby, { recursive: true });
  }
}

/**
 * Windows has no sockets in folders, but pipes whose name only one process can hold.
 * @param {string} claims
 */
async function lockByPipe(claims) {
  const name = createHash("sha256").update(realpathSync.native(claims)).digest("hex");
  const server = await listenAt(`\\\\.\\pipe\\zelmora-${name}`).catch((failure) => {
    if (failure.code !== "EADDRINUSE") throw failure;
  });
  return server ? () => void server.close() : undefined;
}

/** @param {string} path */
async function listenAt(path) {
  const server = createServer((socket) => socket.destroy());
  await once(server.listen(path), "listening");
  return server.unref();
}
