import { giveWay } from "../http/give-way";
import { deadlineIn } from "../http/others-reply";
import { Refusal } from "../http/refusal";
import { type Sender, turnTakerOf } from "../http/sender";

interface QueueRules {
  /** Pieces of work that run side by side. One sender never gets the last place, so a newcomer starts at once. */
  atOnce: number;
  /** Whoever came later would give up before their turn, and each holds its request in memory. */
  mostWaiting: number;
  /** For the work itself, counted from its turn. */
  deadlineMs: number;
  busy?(): Refusal;
  overdue?(): Refusal;
}

interface Waiting {
  sender: string;
  start(): void;
  refuse(refusal: Refusal): void;
}

export const tooBusy = () => new Refusal(503, "Too much is going on just now. Try again in a moment.");

/** Nobody knows whether the work is long or the machine busy: the sentence is true of both. */
const tookTooLong = () => new Refusal(503, "This takes too long just now. Try again in a moment. Less text is faster.");

let patience = 1;

/** For a slow machine: each deadline comes so many times later. */
export function allowMoreTime(times: number): void {
  patience = times;
}

/**
 * A bounded queue for heavy work, in which a sender who brings much only keeps themselves waiting. The work must end
 * when its signal says that the deadline has passed: its place is free only then.
 */
export function workQueue({ atOnce, mostWaiting, deadlineMs, busy = tooBusy, overdue = tookTooLong }: QueueRules) {
  const running: string[] = [];
  let waiting: Waiting[] = [];
  const runningOf = (sender: string) => running.filter((other) => other === sender).length;

  function startNext(): void {
    if (running.length === atOnce) return;
    const [next] = waiting.toSorted((one, other) => runningOf(one.sender) - runningOf(other.sender));
    if (!next || runningOf(next.sender) === atOnce - 1) return;
    // The rest of this sender's work goes to the back, so that senders take turns.
    const own = waiting.filter(({ sender }) => sender === next.sender);
    waiting = [...waiting.filter((other) => other.sender !== next.sender), ...own.slice(1)];
    running.push(next.sender);
    next.start();
  }

  /** Turns away the latest work of the sender who has most waiting. */
  function makeRoom(): void {
    const counts = new Map<string, number>();
    for (const { sender } of waiting) counts.set(sender, (counts.get(sender) ?? 0) + 1);
    const most = Math.max(...counts.values());
    const last = waiting.findLast(({ sender }) => counts.get(sender) === most);
    waiting = waiting.filter((other) => other !== last);
    last?.refuse(busy());
  }

  return async function inTurn<Result>(from: Sender, work: (deadline: AbortSignal) => Promise<Result>) {
    const sender = turnTakerOf(from);
    await new Promise<void>((start, refuse) => {
      waiting.push({ sender, start, refuse });
      startNext();
      if (waiting.length > mostWaiting) makeRoom();
    });
    const deadline = deadlineIn(patience * deadlineMs);
    try {
      await giveWay(from.network);
      return await work(deadline);
    } catch (failure) {
      throw deadline.aborted ? overdue() : failure;
    } finally {
      running.splice(running.indexOf(sender), 1);
      startNext();
    }
  };
}
