// A throw-away PostgreSQL server for the tests that need a real one.
import { spawn, spawnSync } from "node:child_process";
import { once } from "node:events";
import { chownSync, existsSync, mkdtempSync, readdirSync } from "node:fs";
import { join } from "node:path";
import { findOnPath, installFromDebian } from "./product.mjs";

/** Debian keeps the server's programs off the PATH, in a folder for each version. */
const DEBIAN_VERSIONS = "/usr/lib/postgresql";
const LOCALE = process.platform === "darwin" ? "en_US.UTF-8" : "C.UTF-8";

/**
 * Runs the server until its input closes, which it does however the tests end, also when they are killed. It listens
 * only on a socket in its own folder, so it meets no installed server and no other user.
 */
const KEEPER = `
  trap '"$PG_CTL" stop -m immediate >/dev/null 2>&1; rm -rf "$FOLDER"' EXIT
  trap exit PIPE TERM
  "$PG_CTL" initdb -s -o "--username=zelmora --auth=trust --encoding=UTF8 --locale=${LOCALE} --no-sync" >&2 || exit
  "$PG_CTL" start -s -w -l log -o "-k $FOLDER -h '' -c fsync=off -c dynamic_shared_memory_type=mmap" >&2 ||
    { cat log >&2; exit; }
  echo ready
  read -r _
`;

function findControl() {
  const versions = existsSync(DEBIAN_VERSIONS) ? readdirSync(DEBIAN_VERSIONS) : [];
  const ofDebian = versions
    .sort((one, other) => Number(other) - Number(one))
    .map((version) => join(DEBIAN_VERSIONS, version, "bin", "pg_ctl"));
  return ofDebian.find(existsSync) ?? findOnPath(["pg_ctl"]);
}

/** PostgreSQL refuses to run as root. */
function otherUser() {
  if (process.getuid?.() !== 0) return undefined;
  /** @param {string} which */
  const id = (which) => Number(spawnSync("id", [which, "nobody"], { encoding: "utf8" }).stdout);
  return { uid: id("-u"), gid: id("-g") };
}

/** The server's address and its end; nothing where none can be had. */
export async function startPostgres() {
  if (process.platform === "win32") return undefined;
  if (!findControl()) installFromDebian("PostgreSQL", ["postgresql"]);
  const control = findControl();
  if (!control) return undefined;

  // Not the person's own temporary folder: it may be closed to the other user, or lie too deep for a socket.
  const folder = mkdtempSync("/tmp/zelmora-postgres-");
  const user = otherUser();
  if (user) chownSync(folder, user.uid, user.gid);
  const keeper = spawn("/bin/sh", ["-c", KEEPER], {
    ...user,
    cwd: folder,
    env: { PATH: process.env.PATH, PG_CTL: control, FOLDER: folder, PGDATA: join(folder, "data") },
    stdio: ["pipe", "pipe", "inherit"],
    // Out of reach of Ctrl-C, so that it can clear up afterwards.
    detached: true,
  });
  const ended = once(keeper, "exit");
  const isReady = await Promise.race([once(keeper.stdout, "data").then(() => true), ended.then(() => false)]);
  if (!isReady) return undefined;
  return {
    address: `postgres://zelmora@localhost:5432/postgres?host=${folder}`,
    async stop() {
      keeper.stdin.destroy();
      await ended;
    },
  };
}
