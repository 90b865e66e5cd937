import { readFileSync } from "node:fs";

const LOOK_EVERY_MS = 200;

/**
 * Whoever stops npm means what it runs. But npm passes only few signals on, and those to the shell that it puts in
 * between, which passes none. So this process looks whether both are still there, and tells itself to stop.
 */
export function endWithNpm() {
  if (!process.env.npm_lifecycle_event) return;
  const before = starters();
  const looking = setInterval(() => {
    if (starters() === before) return;
    clearInterval(looking);
    process.kill(process.pid, "SIGTERM");
  }, LOOK_EVERY_MS).unref();
}

/** The process that started this one and, where that is a shell, npm. Outside Linux the usual shells step aside. */
function starters() {
  const parent = process.ppid;
  try {
    const [, name = "", grandparent] = /\((.*)\) . (\d+)/s.exec(readFileSync(`/proc/${parent}/stat`, "utf8")) ?? [];
    return name.startsWith("npm") ? `${parent}` : `${parent} ${grandparent}`;
  } catch {
    return `${parent}`;
  }
}
