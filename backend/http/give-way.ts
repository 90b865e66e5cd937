// One thread answers everybody, so whoever computes takes turns with all others.
import { AsyncLocalStorage } from "node:async_hooks";
import { setImmediate, setTimeout } from "node:timers";
import type { Database } from "../store/engine/database";

/** Computing that all requests of a sender may do in one round of the event loop. */
const MOST_IN_A_ROUND_MS = 10;
/** Whoever computed this long rests: a request of somebody else needs several rounds, and gets them all meanwhile. */
const LONG_STEP_MS = 25;
const REST_MS = 15;

interface Request {
  sender: string;
  computedMs: number;
  /** When it was last known to compute. */
  at: number;
  round: number;
}

interface Waiting {
  computedMs: number;
  goOn(): void;
}

const requests = new AsyncLocalStorage<Request>();
/** By sender, the one that is served next first. */
const waiting = new Map<string, Waiting[]>();
const resting = new Set<string>();
/** By sender, in this round. */
const computedMs = new Map<string, number>();
let round = 0;
let isRoundAhead = false;

/**
 * Answers a request. Whenever the database has answered, it goes on only while its sender has not had their turn. So no
 * handler has to think of the others; only work that computes long without a query has to `giveWay`.
 */
export function inTurns<Result>(network: string, database: Database, work: () => Promise<Result>): Promise<Result> {
  const request: Request = { sender: network, computedMs: 0, at: performance.now(), round };
  const goOn = async () => {
    countComputing(request);
    const { sender } = request;
    if (resting.has(sender) || (computedMs.get(sender) ?? 0) > MOST_IN_A_ROUND_MS) await giveWay(sender);
  };
  return requests.run(request, async () => {
    await goOn();
    const answer = database.awaited((query) => {
      countComputing(request);
      return query().finally(goOn);
    }, work);
    return answer.finally(() => countComputing(request));
  });
}

/** From now on the request takes the turns of this sender. */
export function takeTurnsOf(sender: string): void {
  const request = requests.getStore();
  if (request) request.sender = sender;
}

/**
 * Lets others go first. Await this between the steps of long work, never inside a transaction. Senders take turns,
 * however much one of them brings, and of one sender's requests the shortest goes first.
 */
export async function giveWay(network: string): Promise<void> {
  const request = requests.getStore();
  if (request) countComputing(request);
  const sender = request?.sender ?? network;
  await new Promise<void>((goOn) => {
    const own = waiting.get(sender) ?? [];
    own.push({ computedMs: request?.computedMs ?? 0, goOn });
    waiting.set(sender, own);
    beginRound();
  });
  if (request) countComputing(request);
}

interface Patience {
  /** Of its own computing: however much else goes on, it has as long. */
  mostMs: number;
  tooSlow(): Error;
}

/** Does work that pauses at its `yield`s, where others are let through once it has had its share. */
export async function inSteps<Result>(
  network: string,
  steps: Generator<void, Result>,
  patience?: Patience,
): Promise<Result> {
  let [computedMs, since] = [0, performance.now()];
  for (;;) {
    const step = steps.next();
    if (step.done) return step.value;
    const stretchMs = performance.now() - since;
    if (stretchMs < MOST_IN_A_ROUND_MS) continue;
    computedMs += stretchMs;
    if (patience && computedMs > patience.mostMs) throw patience.tooSlow();
    await giveWay(network);
    since = performance.now();
  }
}

/** Counts the time since it was last called, unless a round has passed: then the request has waited for something. */
function countComputing(request: Request): void {
  const now = performance.now();
  const computed = request.round === round ? now - request.at : 0;
  request.computedMs += computed;
  request.at = now;
  request.round = round;
  beginRound();
  const { sender } = request;
  const sum = (computedMs.get(sender) ?? 0) + computed;
  computedMs.set(sender, sum);
  if (sum > LONG_STEP_MS && !resting.has(sender)) rest(sender);
}

function rest(sender: string): void {
  resting.add(sender);
  setTimeout(() => {
    resting.delete(sender);
    beginRound();
  }, REST_MS);
}

function beginRound(): void {
  if (isRoundAhead) return;
  isRoundAhead = true;
  setImmediate(() => {
    isRoundAhead = false;
    round++;
    computedMs.clear();
    serveNext();
  });
}

function serveNext(): void {
  const ready = [...waiting.keys()].filter((sender) => !resting.has(sender));
  const [sender = ""] = ready;
  const own = waiting.get(sender);
  if (!own) return;
  const next = own.reduce((shortest, other) => (other.computedMs < shortest.computedMs ? other : shortest));
  own.splice(own.indexOf(next), 1);
  waiting.delete(sender);
  if (own.length) waiting.set(sender, own);
  if (own.length || ready.length > 1) beginRound();
  next.goOn();
}
