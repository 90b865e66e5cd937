/*
 * Keeps one row for each voice call, from its start to its end, and adds up the time somebody has
 * used. A call is inserted first, its seconds and answers are counted while it runs, and closing
 * it fills in the reason and the transcript. Reports may come late, twice or out of order, so the
 * seconds never go down and the first reason is kept.
 */
import type { CallMode, CallTurn } from "../../core/contract/voice";
import type { Database } from "./engine/database";

export interface CallRow {
  id: string;
  owner_key: string;
  mode: CallMode | "meeting";
  voice: string;
  started_at: Date;
  seconds: number;
  /** "" while it runs. */
  close_reason: string;
  /** The questions that were open or answered when it began. */
  agenda_total: number;
  answers_saved: number;
}

const COLUMNS = "id, owner_key, mode, voice, started_at, seconds, close_reason, agenda_total, answers_saved";

/**
 * The columns missing here, such as `seconds` and `close_reason`, start from the table's defaults.
 */
export type NewCall = Pick<CallRow, "id" | "owner_key" | "mode" | "voice" | "started_at" | "agenda_total">;

export async function insertCall(database: Database, call: NewCall): Promise<void> {
  await database.query(
    `insert into voice_calls (id, owner_key, mode, voice, started_at, agenda_total) values ($1, $2, $3, $4, $5, $6)`,
    [call.id, call.owner_key, call.mode, call.voice, call.started_at, call.agenda_total],
  );
}

export async function callOf(database: Database, ownerKey: string, id: string): Promise<CallRow | undefined> {
  const [found] = await database.query<CallRow>(`select ${COLUMNS} from voice_calls where owner_key = $1 and id = $2`, [
    ownerKey,
    id,
  ]);
  return found;
}

/** What a running call has used so far. */
export async function countCallSeconds(database: Database, id: string, seconds: number): Promise<void> {
  // `seconds` is the total so far and not an addition. Reports of 30, 60 and then a late 45 leave
  // 60.
  await database.query("update voice_calls set seconds = greatest(seconds, $2) where id = $1", [id, seconds]);
}

export async function countCallAnswer(
  database: Database,
  { id, owner_key }: Pick<CallRow, "id" | "owner_key">,
): Promise<void> {
  // The sum is done in the database, so two answers saved at the same moment both count.
  await database.query("update voice_calls set answers_saved = answers_saved + 1 where owner_key = $1 and id = $2", [
    owner_key,
    id,
  ]);
}

/** The first reason stays: the service and the page may both report the end. */
export async function closeCall(
  database: Database,
  { id, owner_key }: Pick<CallRow, "id" | "owner_key">,
  end: { seconds: number; reason: string; answersSaved?: number; transcript?: readonly CallTurn[] },
): Promise<void> {
  // Can run more than once for a call. With 3 answers counted, an end that reports 2, or none,
  // leaves 3. A transcript left out keeps the stored one, while a later one replaces it. The
  // reason must not be "", or the call still reads as running.
  await database.query(
    `update voice_calls set
       seconds = greatest(seconds, $3), close_reason = case when close_reason = '' then $4 else close_reason end,
       answers_saved = greatest(answers_saved, $5), transcript = coalesce($6, transcript)
     where owner_key = $1 and id = $2`,
    [
      owner_key,
      id,
      end.seconds,
      end.reason,
      end.answersSaved ?? 0,
      end.transcript ? JSON.stringify(end.transcript) : null,
    ],
  );
}

export async function callSecondsSince(database: Database, ownerKey: string, since: Date): Promise<number> {
  // A call belongs wholly to the time it started: one begun before `since` adds nothing, even if
  // it ran on past it. Running calls add what has been counted so far. `sum` over no rows is null,
  // hence the `coalesce`, and the cast keeps the total a plain integer where `sum` would widen it.
  const [used] = await database.query<{ seconds: number }>(
    "select coalesce(sum(seconds), 0)::integer as seconds from voice_calls where owner_key = $1 and started_at >= $2",
    [ownerKey, since],
  );
  return used?.seconds ?? 0;
}

/** Everybody's, the newest first. */
export function latestCalls(database: Database, most: number): Promise<CallRow[]> {
  return database.query(`select ${COLUMNS} from voice_calls order by started_at desc limit $1`, [most]);
}
