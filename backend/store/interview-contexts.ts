/*
 * Stores what is handed over for an interview and tracks its sharing. A context is inserted
 * unshared, shareContext opens or closes it, and notePickUp records when it was last read.
 * Contexts hold no owner themselves: the reads of whole contexts find the owner through the
 * opportunity, whereas the list of a case and the updates go by id alone, so their callers must
 * know whose id it is.
 */
import type { ExportedContext, InterviewBrief, InterviewContext } from "../../core/contract/interview";
import type { Database } from "./engine/database";

type ContextRow = Pick<InterviewContext, "id" | "interview_stage" | "payload_hash" | "package_id" | "package_hash"> & {
  created_at: Date;
  shared_at: Date | null;
  picked_up_at: Date | null;
};

/** A context with what it says. */
export interface WholeContext extends ExportedContext {
  id: string;
  caseId: string;
}

/** The newest first. */
export async function contextsOfCase(database: Database, caseId: string): Promise<InterviewContext[]> {
  const rows = await database.query<ContextRow>(
    `select id, interview_stage, payload_hash, package_id, package_hash, created_at, shared_at, picked_up_at
     from interview_contexts where opportunity_id = $1 order by position desc`,
    [caseId],
  );
  // The share has three states: no murmuroShare when it is not shared, an empty object when it is
  // shared but unread, and one with the time once it was picked up.
  return rows.map(({ created_at, shared_at, picked_up_at, ...row }) => ({
    ...row,
    created_at: created_at.toISOString(),
    ...(shared_at && { murmuroShare: picked_up_at ? { last_picked_up_at: picked_up_at.toISOString() } : {} }),
  }));
}

/**
 * Ends inside its where clause, so that callers can add "and ..." to it. The owner key must be
 * their first parameter.
 */
const WHOLE = `select context.id, opportunity_id as "caseId", payload, payload_hash, context.created_at
  from interview_contexts as context join opportunities on opportunities.id = opportunity_id where owner_key = $1`;

/**
 * Turns the date into ISO text; the rest of the row passes unchanged.
 */
const wholeOf = ({ created_at, ...row }: Omit<WholeContext, "created_at"> & { created_at: Date }): WholeContext => ({
  ...row,
  created_at: created_at.toISOString(),
});

export async function findContext(database: Database, ownerKey: string, id: string): Promise<WholeContext | undefined> {
  // Another owner's context looks the same as one that does not exist: undefined. The id needs its
  // table's name, as the joined opportunities have an id too.
  const [found] = await database.query<Parameters<typeof wholeOf>[0]>(`${WHOLE} and context.id = $2`, [ownerKey, id]);
  return found && wholeOf(found);
}

export async function sharedContexts(database: Database, ownerKey: string): Promise<WholeContext[]> {
  const rows = await database.query<Parameters<typeof wholeOf>[0]>(
    `${WHOLE} and shared_at is not null order by context.position desc`,
    [ownerKey],
  );
  return rows.map(wholeOf);
}

interface NewContext {
  id: string;
  brief: InterviewBrief;
  /** The JSON text that the digest is made of. */
  payload: string;
  payloadHash: string;
}

/** False when there is one with this id already. */
export async function insertContext(
  database: Database,
  caseId: string,
  { id, brief, payload, payloadHash }: NewContext,
  now: Date,
): Promise<boolean> {
  // The payload goes in as the very text that was hashed; building it anew from the brief could
  // change its digest. A conflict returns no row, which makes the answer false and leaves the
  // stored context untouched.
  const stored = await database.query(
    `insert into interview_contexts (id, opportunity_id, interview_stage, package_id, package_hash, payload,
       payload_hash, created_at)
     values ($1, $2, $3, $4, $5, $6, $7, $8) on conflict do nothing returning 1`,
    [id, caseId, brief.stage, brief.package.id, brief.package.payloadHash, payload, payloadHash, now],
  );
  return stored.length > 0;
}

/** With null it is shared no more, and forgets when it was read. */
export async function shareContext(database: Database, id: string, sharedAt: Date | null): Promise<void> {
  // Sharing again also clears the last pick-up, so it counts as unread until the next one.
  await database.query("update interview_contexts set shared_at = $2, picked_up_at = null where id = $1", [
    id,
    sharedAt,
  ]);
}

export async function notePickUp(database: Database, ids: readonly string[], now: Date): Promise<void> {
  // Overwrites an earlier time, so only the latest pick-up is known. An empty list changes
  // nothing.
  await database.query("update interview_contexts set picked_up_at = $2 where id = any($1)", [ids, now]);
}
