// A résumé's score, what the writer last made of it, and the version to go back to.
import type { ResumeDeliverable } from "../../core/contract/deliverable";
import type { Version } from "../../core/writing/improve/merge";
import type { Wording, Wordings } from "../../core/writing/with-model/wording";
import { saveRevision } from "./documents";
import type { Database } from "./engine/database";

/** What a next writing starts from. */
interface Draft {
  /** The résumé as the writer left it. */
  base: Version;
  wordings: Wordings;
}

interface DraftColumns {
  as_written: Version;
  wordings: [string, Wording][];
}

interface Baseline extends DraftColumns {
  resume: ResumeDeliverable;
  /** The revision that our change made of it. Any later one is the person's own. */
  changedTo: number;
}

const ONE = "owner_key = $1 and id = $2";

async function columnsOf(database: Database, ownerKey: string, id: string) {
  const [row] = await database.query<DraftColumns & { baseline: Baseline | null }>(
    `select coalesce(as_written, content) as as_written, wordings, baseline from documents where ${ONE}`,
    [ownerKey, id],
  );
  return row;
}

export async function draftOf(database: Database, ownerKey: string, id: string): Promise<Draft | undefined> {
  const row = await columnsOf(database, ownerKey, id);
  return row && { base: row.as_written, wordings: new Map(row.wordings) };
}

/** Only while the scored revision is the current one. The score of an earlier one becomes the score before. */
export async function saveScore(
  database: Database,
  ownerKey: string,
  { id, revision }: Pick<ResumeDeliverable, "id" | "revision">,
  score: number,
): Promise<void> {
  await database.query(
    `update documents set ats_score = $3, ats_revision = revision,
       prev_score = case when ats_revision = revision then prev_score else ats_score end
     where ${ONE} and revision = $4`,
    [ownerKey, id, score, revision],
  );
}

async function saveColumns(database: Database, ownerKey: string, id: string, draft: DraftColumns, baseline?: Baseline) {
  await database.query(`update documents set as_written = $3, wordings = $4, baseline = $5 where ${ONE}`, [
    ownerKey,
    id,
    JSON.stringify(draft.as_written),
    JSON.stringify(draft.wordings),
    baseline ? JSON.stringify(baseline) : null,
  ]);
}

/**
 * Saves our change of `before`. `wayBack` says what a restore gives from now on: this version, the one before our last
 * change, or none. Call it in the owner's turn.
 */
export async function saveChange(
  database: Database,
  ownerKey: string,
  before: ResumeDeliverable,
  { resume, base, wordings }: Draft & { resume: ResumeDeliverable },
  wayBack: "this" | "earlier" | "none",
): Promise<void> {
  const row = await columnsOf(database, ownerKey, before.id);
  if (!row) return;
  const { baseline, ...draft } = row;
  const { revision } = await saveRevision(database, ownerKey, resume);
  const back =
    wayBack === "earlier" && baseline?.changedTo === before.revision ? baseline : { ...draft, resume: before };
  const next = { as_written: base, wordings: [...wordings] };
  await saveColumns(
    database,
    ownerKey,
    before.id,
    next,
    wayBack === "none" ? undefined : { ...back, changedTo: revision },
  );
}

/** Takes our last change back, as a new revision. False when the person has edited since. Call it in the owner's turn. */
export async function restoreBaseline(database: Database, ownerKey: string, { id, revision }: ResumeDeliverable) {
  const baseline = (await columnsOf(database, ownerKey, id))?.baseline;
  if (!baseline) return true;
  if (baseline.changedTo !== revision) return false;
  await saveRevision(database, ownerKey, { ...baseline.resume, revision });
  await saveColumns(database, ownerKey, id, baseline);
  // The pages are those that were scored.
  await database.query(`update documents set ats_revision = revision where ${ONE} and ats_revision = $3`, [
    ownerKey,
    id,
    baseline.resume.revision,
  ]);
  return true;
}
