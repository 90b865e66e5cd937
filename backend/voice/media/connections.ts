/*
 * Carries the calls in one child process that they share, and turns the messages to and from it
 * into method calls. `openConnection` files a call under a random id, sends the offer and waits
 * for the answer; after that its orders carry the id, and `take` hands each report to the listener
 * filed under it. Refused, closed or cut off by the end of the process, a call leaves the map
 * through `ended`, and the process is let go with the last one.
 */
import type { ChildProcess } from "node:child_process";
import { randomUUID } from "node:crypto";
import { startChild } from "../../heavy/child-process";
import type { ConnectionListener, Order, Report, Sound } from "./messages";

const MEDIA = new URL("media.child", import.meta.url);

/** A browser that is there finds us at once. */
const ANSWER_DEADLINE_MS = 8_000;

export interface Connection {
  answer: string;
  send(text: string): void;
  play(id: number, sound: Sound): void;
  hush(): void;
  appear(): void;
  listen(listening: boolean): void;
  close(): void;
}

interface Call extends ConnectionListener {
  answered(sdp: string | null): void;
}

const calls = new Map<string, Call>();
/** Runs from the first call to the end of the last. */
let media: ChildProcess | undefined;

function mediaProcess(): ChildProcess {
  if (media) return media;
  const child = startChild(MEDIA);
  media = child;
  child.on("message", take);
  const gone = () => {
    // A process that was already let go or replaced must not end the calls of its successor.
    if (media !== child) return;
    media = undefined;
    for (const id of [...calls.keys()]) ended(id);
  };
  child.on("error", gone);
  child.on("close", gone);
  return child;
}

/** Its start takes a while, in which the material of a call can be read. It ends again when no call follows. */
export function prepareConnections(): void {
  mediaProcess();
  setTimeout(endWithoutCalls, ANSWER_DEADLINE_MS).unref();
}

function endWithoutCalls(): void {
  if (calls.size > 0) return;
  const last = media;
  // Cleared first, so that the next call starts a new process while this one is still exiting.
  media = undefined;
  if (last?.connected) last.disconnect();
}

function take(report: Report): void {
  const call = calls.get(report.call);
  if (!call) return;
  switch (report.type) {
    case "answered":
      call.answered(report.sdp);
      break;
    case "message":
      call.message(report.text);
      break;
    case "heard":
      call.heard(report.sound);
      break;
    case "playing":
      call.playing(report.id);
      break;
    case "refused":
    case "closed":
      ended(report.call);
      break;
    default:
      // What remains is `opened`, `voice` and `quiet`, which carry no data and are named like the
      // listener's methods.
      call[report.type]();
  }
}

function ended(id: string): void {
  const call = calls.get(id);
  // Only the first end counts, so `closed` is told once.
  if (!calls.delete(id)) return;
  // Ends the wait of a call that has no answer yet; after an answer it has no effect.
  call?.answered(null);
  call?.closed();
  endWithoutCalls();
}

/** Null when the browser's offer cannot be used. */
export async function openConnection(sdp: string, listener: ConnectionListener): Promise<Connection | null> {
  const call = randomUUID();
  const order = (what: Order) => {
    // The empty callback takes a failed send. Without it Node would emit `error` on the process,
    // and that ends every call.
    if (calls.has(call)) media?.send(what, () => {});
  };
  const answer = await new Promise<string | null>((answered) => {
    calls.set(call, { ...listener, answered });
    mediaProcess().send({ type: "open", call, sdp, wantsSound: listener.wantsSound } satisfies Order, () => {});
    setTimeout(() => answered(null), ANSWER_DEADLINE_MS).unref();
  });
  const close = () => {
    order({ type: "close", call });
  };
  if (answer === null) {
    close();
    return null;
  }
  return {
    answer,
    send: (text) => order({ type: "send", call, text }),
    play: (id, sound) => order({ type: "play", call, id, sound }),
    hush: () => order({ type: "hush", call }),
    appear: () => order({ type: "appear", call }),
    listen: (listening) => order({ type: "listen", call, listening }),
    close,
  };
}
