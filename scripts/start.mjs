// `npm start`: on a fresh clone installs, builds and serves; later it only serves.
import { readFileSync } from "node:fs";
import { join } from "node:path";
import { pathToFileURL } from "node:url";
import { ensureBuild, ensurePackages, root } from "./product.mjs";

const LOOK_EVERY_MS = 200;

/**
 * The process that started this one and, where that is a shell which npm put in between, npm itself. Only Linux tells
 * of the second; elsewhere the usual shells step aside.
 */
function starters() {
  const parent = process.ppid;
  try {
    const [, name = "", grandparent] = /\((.*)\) . (\d+)/s.exec(readFileSync(`/proc/${parent}/stat`, "utf8")) ?? [];
    return name.startsWith("npm") ? `${parent}` : `${parent} ${grandparent}`;
  } catch {
    return `${parent}`;
  }
}

// Whoever stops npm means the server, but npm passes few signals on, and those only to the shell.
if (process.env.npm_lifecycle_event) {
  const started = starters();
  setInterval(() => starters() !== started && process.kill(process.pid, "SIGTERM"), LOOK_EVERY_MS).unref();
}

await ensurePackages();
await ensureBuild();
await import(pathToFileURL(join(root, "dist", "server", "main.js")).href);
