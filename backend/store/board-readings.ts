import type { Database } from "./engine/database";
import { closeJobs, inFeedsTurn } from "./jobs";

/** How far the reading of a board's list has come. */
export interface BoardReading {
  board: string;
  /** When this list was begun; null before its first page. */
  begun_at: Date | null;
  next_page: string | null;
  pages: number;
  /** Something in it could not be read, so what seems to be missing may stand there all the same. */
  has_gaps: boolean;
  failures: number;
}

/** From now on these boards are read. What the others had leaves with them. */
export async function readBoards(database: Database, boards: readonly string[], now: Date): Promise<void> {
  await inFeedsTurn(database, async () => {
    await closePostings(database, "board in (select board from board_readings where board <> all($1))", [boards]);
    await database.query("delete from board_readings where board <> all($1)", [boards]);
    await database.query(
      "insert into board_readings (board, due_at) select unnest($1::text[]), $2 on conflict do nothing",
      [boards, now],
    );
  });
}

/** The board that has waited longest. Nobody else gets it before `until`, or before this reading is saved. */
export async function takeDueReading(database: Database, now: Date, until: Date): Promise<BoardReading | undefined> {
  const [taken] = await database.query<BoardReading>(
    `update board_readings set due_at = $2
     where board = (
       select board from board_readings where due_at <= $1 order by due_at, board limit 1 for update skip locked
     )
     returning board, begun_at, next_page, pages, has_gaps, failures`,
    [now, until],
  );
  return taken;
}

export async function saveReading(
  database: Database,
  { board, begun_at, next_page, pages, has_gaps, failures }: BoardReading,
  dueAt: Date,
): Promise<void> {
  await database.query(
    `update board_readings set due_at = $2, begun_at = $3, next_page = $4, pages = $5, has_gaps = $6, failures = $7
     where board = $1`,
    [board, dueAt, begun_at, next_page, pages, has_gaps, failures],
  );
}

export interface Sight {
  /** Of the job, as the feed names it. */
  id: string;
  /** The same as long as the posting is. */
  fingerprint: string;
  /** When it leaves the feed, unless it is seen again. */
  leavesAt: Date;
}

/**
 * For a transaction that only brings in what boards say. It does not wait for the disk, and neither does anybody behind
 * it: what a power cut takes is read again.
 */
export const needNotLast = (database: Database) => database.query("set local synchronous_commit = off");

/** Notes what stands on a board now, and gives back the ids of those that are new or have changed. */
export async function noteSeen(database: Database, seen: readonly Sight[], now: Date): Promise<Set<string>> {
  const known = await database.query<{ id: string }>(
    `update board_postings set seen_at = $2, leaves_at = "leavesAt"
     from jsonb_to_recordset($1) as seen (id text, fingerprint text, "leavesAt" timestamptz) join jobs using (id)
     where board_postings.number = jobs.number and board_postings.fingerprint = seen.fingerprint
     returning id`,
    [JSON.stringify(seen), now],
  );
  const unchanged = new Set(known.map(({ id }) => id));
  return new Set(seen.flatMap(({ id }) => (unchanged.has(id) ? [] : [id])));
}

/** The same for jobs that have just been added to the feed. */
export async function notePosted(database: Database, board: string, seen: readonly Sight[], now: Date): Promise<void> {
  await database.query(
    `insert into board_postings (number, board, fingerprint, seen_at, leaves_at)
     select number, $2, fingerprint, $3, "leavesAt"
     from jsonb_to_recordset($1) as seen (id text, fingerprint text, "leavesAt" timestamptz) join jobs using (id)`,
    [JSON.stringify(seen), board, now],
  );
}

/** For a list that was read to its end and names every open job: what was not in it is closed. */
export const closeUnseen = (database: Database, board: string, since: Date) =>
  closePostings(database, "board = $1 and seen_at < $2", [board, since]);

export const closeOutdated = (database: Database, now: Date) => closePostings(database, "leaves_at < $1", [now]);

async function closePostings(
  database: Database,
  which: string,
  parameters: Parameters<Database["query"]>[1],
): Promise<number> {
  const closed = await database.query<{ number: number }>(
    `select number from board_postings where ${which}`,
    parameters,
  );
  if (closed.length)
    await closeJobs(
      database,
      closed.map(({ number }) => number),
    );
  return closed.length;
}

const PACE = "interval '1 second'";

/**
 * The next moment at which a host may be asked, kept for the caller: one request a second, whichever process asks.
 * Nothing when that is later than `latest`.
 */
export async function nextTurnAt(database: Database, host: string, now: Date, latest: Date): Promise<Date | undefined> {
  const [turn] = await database.query<{ at: Date }>(
    `insert into board_hosts as known (host, free_at) values ($1, $2::timestamptz + ${PACE})
     on conflict (host) do update set free_at = greatest(known.free_at, $2) + ${PACE} where known.free_at <= $3
     returning free_at - ${PACE} as at`,
    [host, now, latest],
  );
  return turn?.at;
}

/** The host has asked for a pause. */
export async function leaveAlone(database: Database, host: string, until: Date): Promise<void> {
  await database.query("update board_hosts set free_at = greatest(free_at, $2) where host = $1", [host, until]);
}
