/*
 * Stores an owner's cases together with the job, résumé and evidence as they were when each case
 * was made. openCase either returns the open case with the same entry hash or inserts a new one
 * and logs its creation through recordEvent. After that, recordEvent is what changes the status
 * here: it works out the next status from the present one and the event, and logs the event in the
 * same transaction. Rows hold dates as Date objects, and callers get ISO strings.
 */
import { randomUUID } from "node:crypto";
import type { CaseEvent, CaseStatus, CaseSummary, OpportunityCase } from "../../core/contract/opportunity";
import type { EvidenceCard } from "../../core/contract/workspace";
import { type CaseEventType, isClosed, statusAfter } from "../../core/opportunity/status";
import type { Database } from "./engine/database";
import { inOwnersTurn } from "./owner-keys";

/** What is frozen when a case is made. */
export interface CaseEntry
  extends Pick<
    OpportunityCase,
    "artifact_id" | "generated_cv_id" | "job_id" | "role_title" | "company_name" | "entry_hash"
  > {
  job: OpportunityCase["job_snapshot"];
  resume: OpportunityCase["artifact_snapshot"];
  cards: EvidenceCard[];
}

/**
 * The shape that CASE selects, and that openCase also builds by hand, so that a new case and a
 * stored one go through the same caseOf.
 */
interface CaseRow extends CaseEntry {
  id: string;
  status: CaseStatus;
  created_at: Date;
}

/**
 * Ends inside its where clause: callers append "and ..." and must pass the owner key as $1, with
 * their own values from $2 on.
 */
const CASE = `select id, document_id as artifact_id, run_id as generated_cv_id, job_id, status, role_title, company_name,
    created_at, entry_hash, job, resume, cards
  from opportunities where owner_key = $1`;

/**
 * Renames the stored parts to their snapshot names. The columns that need no change pass through
 * in the rest of the row.
 */
function caseOf({ created_at, job, resume, cards, ...row }: CaseRow): OpportunityCase {
  // Only these three fields of a card leave the store; the stored column keeps the whole card.
  const evidence = cards.map(({ id, claim, source_excerpt }) => ({ id, claim, source_excerpt }));
  return {
    ...row,
    created_at: created_at.toISOString(),
    job_snapshot: job,
    artifact_snapshot: resume,
    evidence_snapshot: { evidence },
  };
}

export async function findCase(database: Database, ownerKey: string, id: string): Promise<OpportunityCase | undefined> {
  // Another owner's id finds nothing, just as an unknown id does, so the caller cannot tell the
  // two apart.
  const [found] = await database.query<CaseRow>(`${CASE} and id = $2`, [ownerKey, id]);
  return found && caseOf(found);
}

/** The newest first, without what they have saved. */
export async function listCases(database: Database, ownerKey: string): Promise<CaseSummary[]> {
  // The id breaks ties between cases made at the same moment, which keeps the order the same from
  // one call to the next.
  const rows = await database.query<Omit<CaseSummary, "created_at"> & { created_at: Date }>(
    `select id, document_id as artifact_id, job_id, status, role_title, company_name, created_at
     from opportunities where owner_key = $1 order by created_at desc, id`,
    [ownerKey],
  );
  return rows.map((row) => ({ ...row, created_at: row.created_at.toISOString() }));
}

/** The same entry is one case for as long as that is open. */
export function openCase(database: Database, ownerKey: string, entry: CaseEntry, now: Date): Promise<OpportunityCase> {
  // The search and the insert run in one turn of the owner. Apart, two requests with the same
  // entry could both find no open case and both insert one.
  return inOwnersTurn(database, ownerKey, async () => {
    // Can give several rows: closed cases keep their entry hash, and the same entry may be opened
    // anew after each of them.
    const same = await database.query<CaseRow>(`${CASE} and entry_hash = $2`, [ownerKey, entry.entry_hash]);
    const open = same.find(({ status }) => !isClosed(status));
    // The stored case comes back unchanged; no event is logged, and the new entry and time are not
    // used.
    if (open) return caseOf(open);

    const row: CaseRow = { ...entry, id: randomUUID(), status: "NEW", created_at: now };
    // The last three values fill $11 to $13 as JSON text, in the order job, resume, cards, which
    // must match the column list.
    await database.query(
      `insert into opportunities (id, owner_key, document_id, run_id, job_id, status, role_title, company_name,
         created_at, entry_hash, job, resume, cards)
       values ($1, $2, $3, $4, $5, $6, $7, $8, $9, $10, $11, $12, $13)`,
      [
        row.id,
        ownerKey,
        row.artifact_id,
        row.generated_cv_id,
        row.job_id,
        row.status,
        row.role_title,
        row.company_name,
        now,
        row.entry_hash,
        ...[row.job, row.resume, row.cards].map((part) => JSON.stringify(part)),
      ],
    );
    // Needs the row from the insert above, since recordEvent logs nothing for a case that it
    // cannot find.
    await recordEvent(database, ownerKey, row.id, "CASE_CREATED", now);
    return caseOf(row);
  });
}

/**
 * Writes into a case's record what happened, and moves the case where that leads. Call it in the transaction of what it
 * tells of. Gives the status, or nothing when the case has gone or is somebody else's.
 */
export function recordEvent(
  database: Database,
  ownerKey: string,
  id: string,
  event: CaseEventType,
  now: Date,
): Promise<CaseStatus | undefined> {
  return database.transaction(async () => {
    // "for update" holds the row until the transaction ends, so a second event at the same moment
    // waits and starts from the status that the first one left.
    const [found] = await database.query<{ status: CaseStatus }>(
      "select status from opportunities where owner_key = $1 and id = $2 for update",
      [ownerKey, id],
    );
    if (!found) return undefined;
    const status = statusAfter(found.status, event);
    if (status !== found.status)
      await database.query("update opportunities set status = $2 where id = $1", [id, status]);
    // Logged also when the status stays the same, so the record holds events that moved nothing.
    await database.query(
      "insert into opportunity_events (opportunity_id, event_type, created_at) values ($1, $2, $3)",
      [id, event, now],
    );
    return status;
  });
}

/** The oldest first. */
export async function eventsOfCase(database: Database, id: string): Promise<CaseEvent[]> {
  // Ordered by position, because events written with the same time would tie on created_at. It
  // filters by the case id alone, so whose case it is must be settled before the call.
  const rows = await database.query<{ event_type: string; created_at: Date }>(
    "select event_type, created_at from opportunity_events where opportunity_id = $1 order by position",
    [id],
  );
  return rows.map(({ event_type, created_at }) => ({ event_type, created_at: created_at.toISOString() }));
}
