// not translated: what is said here is read in a terminal

import { hash } from "node:crypto";
import { DAY_MS } from "../../../core/day";
import { giveWay, inTurns } from "../../http/give-way";
import type { Services } from "../../services";
import {
  type BoardReading,
  closeOutdated,
  closeUnseen,
  needNotLast,
  notePosted,
  noteSeen,
  type Sight,
  saveReading,
  takeDueReading,
} from "../../store/board-readings";
import { addJobs, contentOfFeed, emptyFeed, inFeedsTurn, type NewJob } from "../../store/jobs";
import { askBoard, NoAnswer } from "./ask";
import { postingsOn, TURN, UnreadableReply } from "./board";
import type { NamedBoard } from "./named-boards";
import { jobOfPosting, type Posting } from "./posting";

const HOUR_MS = 3_600_000;
const LOOK_EVERY_MS = 10_000;
/** Longer than a page takes. After that another process may read it. */
const READ_WITHIN_MS = 5 * 60_000;
/** Until the host may be asked: nobody waits for the answer. */
const PATIENCE_MS = 60_000;
const FIRST_RETRY_MS = 60_000;
const LONGEST_RETRY_MS = 2 * HOUR_MS;
/** By then most jobs are filled, whether or not their board still says so. */
const UNSEEN_FOR_MS = 30 * DAY_MS;
/** A list that never ends would keep the others waiting. */
const MOST_PAGES = 250;
/** Everybody else waits while these are written. */
const WRITTEN_AT_ONCE = 20;

type Log = (line: string) => void;

/** Reads the boards, page after page, whenever they are due. Gives back its end. */
export function gatherPostings(services: Services, boards: readonly NamedBoard[], log: Log): () => void {
  if (!boards.length) return () => {};
  const stopping = new AbortController();
  let timer: NodeJS.Timeout;
  const next = (wait: number) => {
    timer = setTimeout(() => {
      readNextPage(services, boards, log, stopping.signal)
        .catch((failure) => {
          if (!stopping.signal.aborted) console.error(failure);
          return false;
        })
        .then((hasRead) => {
          if (!stopping.signal.aborted) next(hasRead ? 0 : LOOK_EVERY_MS);
        });
    }, wait);
    timer.unref();
  };
  next(0);
  return () => {
    stopping.abort();
    clearTimeout(timer);
  };
}

/** Reads one page of the board that has waited longest; false when none is due. */
export function readNextPage(
  services: Services,
  boards: readonly NamedBoard[],
  log: Log,
  signal?: AbortSignal,
): Promise<boolean> {
  const { database, now } = services;
  return inTurns(TURN, database, async () => {
    await closeOutdated(database, now());
    const reading = await takeDueReading(database, now(), inMs(now(), READ_WITHIN_MS));
    const board = boards.find(({ name }) => name === reading?.board);
    if (!reading || !board) return false;
    try {
      await readPage(services, board, reading, signal);
    } catch (failure) {
      if (signal?.aborted) {
        // The next start goes on here at once.
        await saveReading(database, reading, now());
        return false;
      }
      if (!(failure instanceof NoAnswer || failure instanceof UnreadableReply)) throw failure;
      if (!reading.failures) log(`No postings from ${board.name} for now. ${failure.message}`);
      await saveReading(database, ...afterFailure(reading, failure, now()));
    }
    return true;
  });
}

const inMs = (now: Date, wait: number) => new Date(now.getTime() + wait);

/** What could not be read closes nothing. After an answer that makes no sense the list is begun anew, and not soon. */
function afterFailure(reading: BoardReading, failure: Error, now: Date): [BoardReading, Date] {
  const failures = reading.failures + 1;
  if (!(failure instanceof NoAnswer)) return [{ ...reading, ...BEGINNING, failures }, inMs(now, LONGEST_RETRY_MS)];
  return [{ ...reading, failures }, inMs(now, Math.min(FIRST_RETRY_MS * 2 ** reading.failures, LONGEST_RETRY_MS))];
}

const BEGINNING = { begun_at: null, next_page: null, pages: 0, has_gaps: false };

async function readPage(services: Services, board: NamedBoard, reading: BoardReading, signal?: AbortSignal) {
  const { database, now } = services;
  const { kind, employer, name } = board;
  const begunAt = reading.begun_at ?? now();
  const question = { host: kind.host(employer), path: kind.list(employer, reading.next_page ?? "") };
  const { status, body } = await askBoard(services, { ...question, patienceMs: PATIENCE_MS, signal });
  if (status === 404) throw new UnreadableReply(`${question.host} knows no board of this name.`);
  if (status !== 200) throw new UnreadableReply(`${question.host} answered with the status ${status}.`);
  const page = kind.read(body, employer);
  await giveWay(TURN);
  const { found, hasGaps } = await postingsOn(page);
  await takePostings(services, board, [...found.values()], signal);

  const pages = reading.pages + 1;
  const has_gaps = reading.has_gaps || hasGaps;
  if (page.next && pages < MOST_PAGES) {
    const place = { begun_at: begunAt, next_page: page.next, pages, has_gaps };
    return saveReading(database, { board: name, ...place, failures: 0 }, now());
  }
  const isWhole = kind.lists === "all" && !page.next && !has_gaps && (pages > 1 || found.size > 0);
  if (isWhole) await closeUnseen(database, name, begunAt);
  await saveReading(database, { board: name, ...BEGINNING, failures: 0 }, inMs(now(), kind.everyHours * HOUR_MS));
}

/** Brings a page into the feed, a few postings at a time. */
async function takePostings(
  { database, now }: Services,
  { name, kind }: NamedBoard,
  postings: readonly Posting[],
  signal?: AbortSignal,
) {
  const idOf = ({ id }: Posting) => `${name}:${id}`;
  const open = postings.filter(({ endsAt }) => !endsAt || endsAt > now());
  for (let at = 0; at < open.length; at += WRITTEN_AT_ONCE) {
    signal?.throwIfAborted();
    const some = open.slice(at, at + WRITTEN_AT_ONCE);
    const sights = some.map((posting) => ({ id: idOf(posting), ...sightOf(posting, now()) }));
    const changed = await noteSeen(database, sights, now());
    const jobs: NewJob[] = [];
    for (const posting of some.filter((one) => changed.has(idOf(one)))) {
      jobs.push(jobOfPosting(posting, kind.source, idOf(posting), now()));
      await giveWay(TURN);
    }
    if (!jobs.length) continue;
    const added = sights.filter(({ id }) => changed.has(id));
    await inFeedsTurn(database, async () => {
      await needNotLast(database);
      if ((await contentOfFeed(database)) === "samples") await emptyFeed(database);
      await addJobs(database, jobs, now());
      await notePosted(database, name, added, now());
    });
  }
}

function sightOf(posting: Posting, now: Date): Omit<Sight, "id"> {
  const leavesAt = inMs(now, UNSEEN_FOR_MS);
  const { endsAt } = posting;
  return {
    fingerprint: hash("sha256", JSON.stringify(posting), "base64url"),
    leavesAt: endsAt && endsAt < leavesAt ? endsAt : leavesAt,
  };
}
