import { setImmediate } from "node:timers";
import { setTimeout } from "node:timers/promises";

/** By network, the one that is served next first. */
const waiting = new Map<string, (() => void)[]>();

/**
 * Lets everybody else go first. Awaiting the embedded database does not: it answers without a pause. Await this
 * between the steps of long work, never inside a transaction; networks take turns, however much one of them sends.
 */
export function giveWay(network: string): Promise<void> {
  return new Promise((goOn) => {
    if (!waiting.size) setImmediate(serveNext);
    const own = waiting.get(network) ?? [];
    own.push(goOn);
    waiting.set(network, own);
  });
}

const BREATHER_MS = 15;

/** Between steps over megabytes. A request needs several turns; in this pause it gets them all. */
export async function breather(network: string): Promise<void> {
  // First a turn: a timer set at the end of a long step may be due at once.
  await giveWay(network);
  await setTimeout(BREATHER_MS);
}

function serveNext(): void {
  const [next] = waiting;
  if (!next) return;
  const [network, own] = next;
  own.shift()?.();
  waiting.delete(network);
  if (own.length) waiting.set(network, own);
  if (waiting.size) setImmediate(serveNext);
}
