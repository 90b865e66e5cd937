/*
 * Keeps one row per résumé with what its owner has said and what was diagnosed from it. The
 * writers are upserts, so whichever of them runs first creates the row and the others fill in
 * their own columns. evidenceOf and ownersWordOf answer with a shared empty value when there is no
 * row, while lastDiagnosis answers undefined. A diagnosis is stored with its time and the profile
 * text it compared, and evidenceOf uses that time to tell whether the text still counts.
 */
import type { CareerTarget, Diagnosis, PositioningBrief } from "../../core/contract/workspace";
import { type Corrections, NOTHING_SAID, type OwnersWord } from "../../core/evidence/corrections";
import type { KeptAnswer, Topics } from "../../core/evidence/topics";
import type { Database } from "./engine/database";

/** One résumé of one owner. */
export interface EvidenceId {
  ownerKey: string;
  resumeId: string;
}

export interface EvidenceRow {
  target: CareerTarget;
  answers: KeptAnswer[];
  diagnosis: Diagnosis | null;
  topics: Topics;
  /** "" when there was none, or when the owner has confirmed a profile since. */
  linkedin_text: string;
  brief: PositioningBrief | null;
}

/**
 * One object shared by every caller that finds no row, so it must not be changed in place.
 */
const NOTHING_YET: EvidenceRow = {
  target: {},
  answers: [],
  diagnosis: null,
  topics: {},
  linkedin_text: "",
  brief: null,
};

/**
 * A null id equals nothing in SQL, so it finds no row and gives NOTHING_YET.
 */
export async function evidenceOf(database: Database, resumeId: string | null): Promise<EvidenceRow> {
  // A profile confirmed on Tuesday blanks the text of Monday's diagnosis, but not that of
  // Wednesday's. Without a confirmed profile the comparison is null, which falls to the else
  // branch and keeps the text.
  const [found] = await database.query<EvidenceRow>(
    `select target, answers, diagnosis, topics, brief,
       case when confirmed_at > diagnosed_at then '' else linkedin_text end as linkedin_text
     from evidences left join linkedin_profiles using (owner_key) where resume_id = $1`,
    [resumeId],
  );
  return found ?? NOTHING_YET;
}

interface Saved extends Pick<EvidenceRow, "target" | "answers" | "brief" | "topics"> {
  corrections: Corrections;
}

/**
 * A column name cannot be a query parameter, so it becomes part of the SQL text. The type is what
 * limits it to the keys of Saved and ties the value to the chosen column; never pass a name that
 * comes from a request.
 */
export async function saveInEvidence<Column extends keyof Saved>(
  database: Database,
  { ownerKey, resumeId }: EvidenceId,
  column: Column,
  value: Saved[Column],
): Promise<void> {
  await database.query(
    `insert into evidences (resume_id, owner_key, ${column}) values ($1, $2, $3)
     on conflict (resume_id) do update set ${column} = excluded.${column}`,
    [resumeId, ownerKey, JSON.stringify(value)],
  );
}

export async function ownersWordOf(database: Database, resumeId: string): Promise<OwnersWord> {
  const [found] = await database.query<OwnersWord>("select corrections, answers from evidences where resume_id = $1", [
    resumeId,
  ]);
  return found ?? NOTHING_SAID;
}

/** The last diagnosis, with the profile that it compared even if its owner has confirmed another one since. */
export async function lastDiagnosis(
  database: Database,
  resumeId: string,
): Promise<{ diagnosis: Diagnosis; linkedin_text: string } | undefined> {
  // A row can exist before any diagnosis, because saving an answer or a target creates it too.
  const [found] = await database.query<{ diagnosis: Diagnosis; linkedin_text: string }>(
    "select diagnosis, linkedin_text from evidences where resume_id = $1 and diagnosis is not null",
    [resumeId],
  );
  return found;
}

interface Diagnosed {
  diagnosis: Diagnosis;
  topics: Topics;
  linkedinText: string;
}

export async function saveDiagnosis(
  database: Database,
  { ownerKey, resumeId }: EvidenceId,
  made: Diagnosed,
): Promise<void> {
  const { diagnosis, topics, linkedinText } = made;
  // The time is that of the diagnosis, not of storing it, so a profile confirmed between the two
  // counts as the newer one. Answers, target, brief and corrections of an existing row are left
  // alone.
  await database.query(
    `insert into evidences (resume_id, owner_key, diagnosis, diagnosed_at, topics, linkedin_text)
     values ($1, $2, $3, $4, $5, $6)
     on conflict (resume_id) do update set diagnosis = $3, diagnosed_at = $4, topics = $5, linkedin_text = $6`,
    [
      resumeId,
      ownerKey,
      JSON.stringify(diagnosis),
      new Date(diagnosis.createdAt),
      JSON.stringify(topics),
      linkedinText,
    ],
  );
}

export async function deleteEvidence(database: Database, resumeId: string): Promise<void> {
  await database.query("delete from evidences where resume_id = $1", [resumeId]);
}

export async function countEvidenceEvent(
  database: Database,
  now: Date,
  event: string,
  hasEvidence: boolean,
): Promise<void> {
  // The day is the UTC one, the first ten characters of the ISO text. The database does the
  // adding, so two events at once both count.
  await database.query(
    `insert into evidence_events (day, event, has_evidence, count) values ($1, $2, $3, 1)
     on conflict (day, event, has_evidence) do update set count = evidence_events.count + 1`,
    [now.toISOString().slice(0, "2026-01-31".length), event, hasEvidence],
  );
}
