/*
 * Keeps a log of what was seen of a case's posting: looks are added as rows, and nothing here
 * changes or removes one. The log is read in several ways, as a timeline in pages, as the latest
 * look, as the last known hash and as a summary of dates. "Latest" goes by `position`, while the
 * summary compares `checked_at`.
 */
import { randomUUID } from "node:crypto";
import type { VacancyObservation, VacancyStatus, VacancyTimelineEntry } from "../../core/contract/opportunity";
import type { Database } from "./engine/database";

/** What a look at the employer's board found. */
export interface Sighting {
  status: VacancyStatus;
  reason: string;
  sourceUrl?: string | undefined;
  /** Of the posting that was found. */
  contentHash?: string | undefined;
  /** That posting, where it differs from the case's copy. */
  description?: string | undefined;
}

export async function addSighting(database: Database, caseId: string, found: Sighting, now: Date): Promise<void> {
  // What the sighting leaves out is stored as null, and the readers depend on that: a null
  // description means an unchanged posting to `latestSighting`, and `latestPostingHash` passes
  // over null hashes.
  await database.query(
    `insert into opportunity_observations
       (id, opportunity_id, status, reason, source_url, content_hash, description, checked_at)
     values ($1, $2, $3, $4, $5, $6, $7, $8)`,
    [
      randomUUID(),
      caseId,
      found.status,
      found.reason,
      found.sourceUrl ?? null,
      found.contentHash ?? null,
      found.description ?? null,
      now,
    ],
  );
}

interface Row {
  id: string;
  status: VacancyStatus;
  reason: string;
  source_url: string | null;
  content_hash: string | null;
  checked_at: Date;
}

/**
 * A null or empty address or hash leaves its key out altogether, as spreading null or "" adds
 * nothing. Only one time is stored, so `checkedAt` and `recordedAt` are the same.
 */
function entryOf({ id, status, reason, source_url, content_hash, checked_at }: Row): VacancyTimelineEntry {
  const checkedAt = checked_at.toISOString();
  return {
    id,
    status,
    reason,
    checkedAt,
    recordedAt: checkedAt,
    ...(source_url && { sourceUrl: source_url }),
    ...(content_hash && { contentHash: content_hash }),
  };
}

/** The newest first; with `beforeId` only those before that one. */
export async function checksOfCase(
  database: Database,
  caseId: string,
  { beforeId, limit }: { beforeId?: string; limit: number },
): Promise<VacancyTimelineEntry[]> {
  // Pages go by position and not by offset, so newer rows do not shift them. With positions 1 to 5
  // and a limit of 2, the first page holds 5 and 4, and `beforeId` of row 4 then gives 3 and 2. An
  // id that is not in this case makes the subquery null, and the page comes back empty.
  const rows = await database.query<Row>(
    `select id, status, reason, source_url, content_hash, checked_at from opportunity_observations
     where opportunity_id = $1 and ($2::text is null or position < (
       select position from opportunity_observations where opportunity_id = $1 and id = $2
     ))
     order by position desc limit $3`,
    [caseId, beforeId ?? null, limit],
  );
  return rows.map(entryOf);
}

export async function latestSighting(database: Database, caseId: string): Promise<VacancyObservation | undefined> {
  const [row] = await database.query<Row & { description: string | null }>(
    `select id, status, reason, source_url, content_hash, checked_at, description from opportunity_observations
     where opportunity_id = $1 order by position desc limit 1`,
    [caseId],
  );
  if (!row) return undefined;
  const { id, status, reason, sourceUrl } = entryOf(row);
  const { description } = row;
  // `changed` is derived from the description and not stored. The test is against null, so even an
  // empty description counts as a change.
  return {
    id,
    observation: {
      status,
      reason,
      checkedAt: row.checked_at.toISOString(),
      changed: description !== null,
      ...(sourceUrl && { sourceUrl }),
      ...(description !== null && { description }),
    },
  };
}

/** Of the posting as it was last seen. */
export async function latestPostingHash(database: Database, caseId: string): Promise<string | undefined> {
  // A later look without a hash does not hide an earlier one: after a row with hash "a" and then
  // one with null, the answer is "a".
  const [found] = await database.query<{ content_hash: string }>(
    `select content_hash from opportunity_observations
     where opportunity_id = $1 and content_hash is not null order by position desc limit 1`,
    [caseId],
  );
  return found?.content_hash;
}

interface Publication {
  first: Date | null;
  last: Date | null;
  checked: Date | null;
}

/** When the posting was first and last seen on its board, and when somebody last looked. */
export async function publicationOf(database: Database, caseId: string): Promise<Publication> {
  // Open on days 1 and 3 and in another state on day 5 gives first 1, last 3 and checked 5. An
  // aggregate without `group by` returns a row even for a case with no looks, with all three null.
  const [found] = await database.query<Publication>(
    `select min(checked_at) filter (where status = 'OPEN_OBSERVED') as first,
       max(checked_at) filter (where status = 'OPEN_OBSERVED') as last, max(checked_at) as checked
     from opportunity_observations where opportunity_id = $1`,
    [caseId],
  );
  return found ?? { first: null, last: null, checked: null };
}
