// not translated: what is said here is read in a terminal

import { setTimeout as pause } from "node:timers/promises";
import { deadlineIn, replyBytes } from "../../http/others-reply";
import type { Services } from "../../services";
import { leaveAlone, nextTurnAt } from "../../store/board-readings";
import type { Reply } from "./board";

const LONGEST_ANSWER_MS = 60_000;
/** A large employer's whole list has some ten megabytes. */
const MOST_REPLY_BYTES = 32 * 1_024 * 1_024;
const USUAL_PAUSE_MS = 60_000;
const LONGEST_PAUSE_MS = 86_400_000;
const TOO_MANY = 429;
const OVERLOADED = 503;

/** No answer that says anything. */
export class NoAnswer extends Error {}

export interface Question {
  host: string;
  path: string;
  /** How long to wait until the host may be asked. */
  patienceMs: number;
  signal?: AbortSignal | undefined;
}

/** Asks a public board, never faster than one request a second and never while it wants to be left alone. */
export async function askBoard(
  { settings, database, now }: Services,
  { host, path, patienceMs, signal }: Question,
): Promise<Reply> {
  const asked = now();
  const turn = await nextTurnAt(database, host, asked, new Date(asked.getTime() + patienceMs));
  if (!turn) throw new NoAnswer(`${host} wants to be left alone for a while.`);
  await pause(turn.getTime() - asked.getTime(), undefined, { signal });

  const origin = settings.jobBoardsStandIn ? `${settings.jobBoardsStandIn}/${host}` : `https://${host}`;
  const deadline = deadlineIn(LONGEST_ANSWER_MS);
  const isOver = signal ? AbortSignal.any([signal, deadline]) : deadline;
  const response = await fetch(origin + path, {
    headers: { "user-agent": "Zelmora (gathers job postings)", accept: "application/json, application/xml" },
    // An address that a board names is not fixed here.
    redirect: "error",
    signal: isOver,
  }).catch(() => {
    throw new NoAnswer(`${host} cannot be reached.`);
  });
  const { status } = response;
  if (status === TOO_MANY || status === OVERLOADED) {
    await response.body?.cancel();
    await leaveAlone(database, host, new Date(now().getTime() + pauseAskedFor(response, now())));
    throw new NoAnswer(`${host} is asked too often (${status}).`);
  }
  return { status, body: await bodyOf(response, host, isOver) };
}

/** In seconds, or as a date. */
function pauseAskedFor({ headers }: Response, now: Date): number {
  const asked = headers.get("retry-after") ?? "";
  const ms = /^\d+$/.test(asked) ? Number(asked) * 1_000 : Date.parse(asked) - now.getTime();
  return ms > 0 ? Math.min(ms, LONGEST_PAUSE_MS) : USUAL_PAUSE_MS;
}

async function bodyOf(response: Response, host: string, isOver: AbortSignal): Promise<string> {
  const body = await replyBytes(response, MOST_REPLY_BYTES, isOver).catch(() => {
    throw new NoAnswer(`${host} stopped in the middle of its answer.`);
  });
  if (body === undefined) throw new NoAnswer(`${host} answers with more than can be read.`);
  return body.toString();
}
