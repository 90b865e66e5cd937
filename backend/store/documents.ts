/*
 * Stores written documents and finds the current one of a place, which is the owner, evidence,
 * kind, language and subject together. A new document marks the one before it as superseded and
 * leaves its row in the table, while a revision overwrites the text within the same row and keeps
 * the first text in `as_written`. The column lists and the functions that supply their values are
 * separate, so their order has to agree. Rows become contract objects in `deliverableOf` or in the
 * list functions, where dates turn into ISO text.
 */
import { randomUUID } from "node:crypto";
import type {
  Deliverable,
  DeliverableKind,
  DeliverableSummary,
  ResumeDeliverable,
} from "../../core/contract/deliverable";
import type { ResumeDoc } from "../../core/contract/resume";
import type { KeptDocument } from "../../core/contract/workspace";
import type { LanguageCode } from "../../core/text/language";
import type { Wordings } from "../../core/writing/with-model/wording";
import type { Written } from "../../core/writing/written";
import type { Database } from "./engine/database";
import { inOwnersTurn } from "./owner-keys";

/** Of the documents in one place, only the newest is current. */
export interface Place {
  /** Null for a document outside any evidence: it supersedes none. */
  resumeId: string | null;
  kind: DeliverableKind;
  language: LanguageCode;
  /** The card of a case study, the job of a tailored résumé. */
  subject?: string | undefined;
}

/** What a list says of the job that a résumé was tailored to. */
export type DocumentJob = Pick<
  DeliverableSummary,
  "basedOn" | "jobId" | "jobTitle" | "jobCompany" | "jobIntel" | "logoUrl"
>;

/**
 * What a new document is filed with besides its text. Kind and language are missing here because
 * they are taken from the written document itself.
 */
interface Filing extends Pick<Place, "resumeId" | "subject"> {
  /** A digest of all that it was written from. */
  fingerprint?: string;
  job?: DocumentJob;
  /** What a model made of its texts. */
  wordings?: Wordings;
}

/**
 * Mapping over the kinds and then indexing gives a union with one member for each kind, so
 * checking `kind` also narrows the content. The three omitted fields return below under their
 * column names and types.
 */
type WholeRow = {
  [Kind in DeliverableKind]: Omit<Deliverable<Kind>, "created_at" | "html" | "coverLetter">;
}[DeliverableKind] & {
  created_at: Date;
  html: string | null;
  cover_letter: Deliverable["coverLetter"] | null;
};

const HEAD = "id, kind, title, language, created_at, revision, quality";
const WHOLE = `${HEAD}, content, evidence_ids, blocked, change_log, html, cover_letter`;
/**
 * In SQL, `resume_id = null` is never true. A document outside any evidence therefore matches
 * nothing here: it supersedes none and is not found as the current one of a place.
 */
const IN_PLACE = "owner_key = $1 and resume_id = $2 and kind = $3 and language = $4 and subject = $5";

/**
 * The values stand in the order of $1 to $5 in `IN_PLACE`. A missing subject gets a default
 * instead of null, because `subject = $5` would not match a null; storing and looking up share
 * that default.
 */
const placeValues = (ownerKey: string, { resumeId, kind, language, subject = "" }: Place) =>
  [ownerKey, resumeId, kind, language, subject] as const;

/**
 * Null columns become absent properties, since the contract has optional fields where the table
 * has nulls.
 */
function deliverableOf({ created_at, html, cover_letter, ...row }: WholeRow): Deliverable {
  return {
    ...row,
    created_at: created_at.toISOString(),
    ...(html && { html }),
    ...(cover_letter && { coverLetter: cover_letter }),
  };
}

/**
 * These nine columns are filled by `textValues` in the same order. A column added here needs its
 * value there and one more placeholder in both `addDocument` and `saveRevision`, where the numbers
 * are written out.
 */
const TEXT = "title, content, html, quality, evidence_ids, blocked, change_log, changes, changes_needing_you";

/**
 * The last two values are counts taken from the change log: five changes of which two need
 * approval are stored as 5 and 2. They are rewritten with every text, so they keep in step with
 * the log.
 */
const textValues = ({ title, content, html, quality, evidence_ids, blocked, change_log }: Written) => [
  title,
  JSON.stringify(content),
  html ?? null,
  ...[quality, evidence_ids, blocked, change_log].map((value) => JSON.stringify(value)),
  change_log.length,
  change_log.filter(({ approvalRequired }) => approvalRequired).length,
];

/** Keeps a new document, which supersedes the one in its place. */
export function addDocument(
  database: Database,
  ownerKey: string,
  written: Written,
  { resumeId, subject, fingerprint, job, wordings = new Map() }: Filing,
  now: Date,
): Promise<Deliverable> {
  const place = placeValues(ownerKey, { resumeId, subject, kind: written.kind, language: written.language });
  // A part that is absent stays undefined through the `&&`, and the defaults of the destructuring
  // then turn it into null for the database.
  const [jobJson = null, letterJson = null] = [job, written.coverLetter].map((part) => part && JSON.stringify(part));
  // Superseding and inserting share one turn, so that two documents written at once for the same
  // place do not both end up as current.
  return inOwnersTurn(database, ownerKey, async () => {
    // This has to run before the insert. Afterwards the new row would fit the condition too and be
    // superseded at once.
    await database.query(`update documents set superseded_at = $6 where ${IN_PLACE} and superseded_at is null`, [
      ...place,
      now,
    ]);
    // The place fills $1 to $5, the five values after it $6 to $10, the text $11 to $19, and the
    // wordings $20. A Map has no useful JSON form, so the wordings are stored as a list of pairs.
    const [row] = await database.query<WholeRow>(
      `insert into documents
         (owner_key, resume_id, kind, language, subject, id, created_at, fingerprint, job, cover_letter, ${TEXT},
          wordings)
       values ($1, $2, $3, $4, $5, $6, $7, $8, $9, $10, $11, $12, $13, $14, $15, $16, $17, $18, $19, $20)
       returning ${WHOLE}`,
      [
        ...place,
        randomUUID(),
        now,
        fingerprint ?? null,
        jobJson,
        letterJson,
        ...textValues(written),
        JSON.stringify([...wordings]),
      ],
    );
    if (!row) throw new Error("The document was not stored.");
    return deliverableOf(row);
  });
}

/** Replaces what a document says. Read it, change it and call this in one `inOwnersTurn`. */
export async function saveRevision<Document extends Deliverable>(
  database: Database,
  ownerKey: string,
  revised: Document,
  /** A change that leaves the pages as they are keeps the revision, and with it the score. */
  { keepRevision = false } = {},
): Promise<Document> {
  // Revision 3 becomes 4, or stays 3 with `keepRevision`, in which case a score saved for revision
  // 3 still counts as current.
  const revision = revised.revision + (keepRevision ? 0 : 1);
  // An update reads the old row on its right-hand sides, so `content` in the `coalesce` is the
  // text from before this change. The first revision thus copies the original into `as_written`,
  // and later ones leave it alone.
  await database.query(
    `update documents set (revision, ${TEXT}) = ($3, $4, $5, $6, $7, $8, $9, $10, $11, $12),
       as_written = coalesce(as_written, content)
     where owner_key = $1 and id = $2`,
    [ownerKey, revised.id, revision, ...textValues(revised)],
  );
  return { ...revised, revision };
}

export async function findDocument(database: Database, ownerKey: string, id: string): Promise<Deliverable | undefined> {
  const [found] = await database.query<WholeRow>(`select ${WHOLE} from documents where owner_key = $1 and id = $2`, [
    ownerKey,
    id,
  ]);
  return found && deliverableOf(found);
}

/** The same, for the three kinds of résumé only. */
export async function findResumeDocument(
  database: Database,
  ownerKey: string,
  id: string,
): Promise<ResumeDeliverable | undefined> {
  const found = await findDocument(database, ownerKey, id);
  // The kinds are compared one by one because that lets TypeScript narrow the union to
  // `ResumeDeliverable` without a cast.
  return found?.kind === "ats_resume" || found?.kind === "recruiter_resume" || found?.kind === "tailored_resume"
    ? found
    : undefined;
}

/** The evidence that a document belongs to. */
export async function resumeOfDocument(database: Database, ownerKey: string, id: string): Promise<string | null> {
  const [found] = await database.query<{ resume_id: string | null }>(
    "select resume_id from documents where owner_key = $1 and id = $2",
    [ownerKey, id],
  );
  // Null stands for two cases: the document belongs to no evidence, or this owner has no such
  // document.
  return found?.resume_id ?? null;
}

export async function currentDocument(
  database: Database,
  ownerKey: string,
  place: Place,
): Promise<{ deliverable: Deliverable; fingerprint: string | null } | undefined> {
  const [found] = await database.query<WholeRow & { fingerprint: string | null }>(
    `select ${WHOLE}, fingerprint from documents where ${IN_PLACE} and superseded_at is null`,
    placeValues(ownerKey, place),
  );
  if (!found) return undefined;
  // The fingerprint is taken out first, because `deliverableOf` passes on whatever other columns
  // it is given.
  const { fingerprint, ...row } = found;
  return { deliverable: deliverableOf(row), fingerprint };
}

/** An evidence's documents that nothing has superseded, the newest first; without `kinds` of every kind. */
export async function currentDocumentIds(
  database: Database,
  ownerKey: string,
  resumeId: string,
  kinds?: readonly DeliverableKind[],
): Promise<string[]> {
  // A null for $3 switches the filter off. An empty list of kinds is not null and so matches no
  // document.
  const rows = await database.query<{ id: string }>(
    `select id from documents
     where owner_key = $1 and resume_id = $2 and superseded_at is null and ($3::text[] is null or kind = any($3))
     order by position desc`,
    [ownerKey, resumeId, kinds ?? null],
  );
  return rows.map(({ id }) => id);
}

interface EditedCopy {
  language: LanguageCode;
  written: ResumeDoc["sections"];
  edited: ResumeDoc["sections"];
}

/** Tailored copies whose text was changed by hand, the oldest first, each also as it was written; superseded ones too. */
export const editedCopies = (database: Database, ownerKey: string, resumeId: string) =>
  database.query<EditedCopy>(
    `select language, as_written #> '{doc,sections}' as written, content #> '{doc,sections}' as edited from documents
     where owner_key = $1 and resume_id = $2 and kind = 'tailored_resume' and as_written is not null
       and (as_written #> '{doc,sections}')::jsonb <> (content #> '{doc,sections}')::jsonb
     order by position`,
    [ownerKey, resumeId],
  );

/** The superseded ones too. */
export async function countDocuments(database: Database, resumeId: string): Promise<number> {
  const [counted] = await database.query<{ count: number }>("select count(*) from documents where resume_id = $1", [
    resumeId,
  ]);
  return counted?.count ?? 0;
}

interface ListRow extends Pick<DeliverableSummary, "id" | "kind" | "title" | "language" | "revision" | "quality"> {
  created_at: Date;
  superseded_at: Date | null;
  changes: number;
  changes_needing_you: number;
  ats_score: number | null;
  ats_revision: number | null;
  prev_score: number | null;
  job: DocumentJob | null;
  has_letter: boolean;
  /**
   * Null when the content has no `doc.sections` to compare, which the list treats as no text of
   * one's own.
   */
  has_own_text: boolean | null;
  worded: number;
}

/** An evidence's documents as the workspace lists them, the newest first; with null, those outside any evidence. */
export async function listDocuments(
  database: Database,
  ownerKey: string,
  resumeId: string | null,
): Promise<DeliverableSummary[]> {
  // `is not distinct from` treats two nulls as equal, which is how a null `resumeId` finds the
  // documents outside any evidence. `worded` adds the changes whose plain text differs from the
  // new one to the length of the letter's own list: two and three give 5. A change without a plain
  // text compares as null and is not counted.
  const rows = await database.query<ListRow>(
    `select ${HEAD}, superseded_at, changes, changes_needing_you, ats_score, ats_revision, prev_score, job,
       cover_letter is not null as has_letter,
       (select count(*)::int from json_array_elements(change_log) as change where change ->> 'plain' <> change ->> 'new')
         + coalesce(json_array_length(cover_letter -> 'worded'), 0) as worded,
       superseded_at is not null and as_written is not null
         and (as_written #> '{doc,sections}')::jsonb <> (content #> '{doc,sections}')::jsonb as has_own_text
     from documents where owner_key = $1 and resume_id is not distinct from $2 order by position desc`,
    [ownerKey, resumeId],
  );
  // Properties with nothing to say are left out. The scores are compared with null, so a score of
  // 0 is kept, whereas a `worded` of 0 is dropped. Whether there is a letter is told only for
  // documents that have a job.
  return rows.map(({ superseded_at, changes_needing_you, ats_score, ats_revision, prev_score, job, ...row }) => {
    const { has_letter, has_own_text, worded, ...head } = row;
    return {
      ...head,
      created_at: head.created_at.toISOString(),
      changesNeedingYou: changes_needing_you,
      ...(superseded_at && { superseded_at: superseded_at.toISOString() }),
      ...(has_own_text && { hasOwnText: true }),
      ...(worded && { worded }),
      ...(ats_score !== null && ats_revision !== null && { atsScore: ats_score, atsRevision: ats_revision }),
      ...(prev_score !== null && { prevScore: prev_score }),
      ...(job && { ...job, hasCoverLetter: has_letter }),
    };
  });
}

/** Of all résumés, without the superseded ones. */
export async function keptDocuments(database: Database, ownerKey: string): Promise<KeptDocument[]> {
  // The left join keeps documents that belong to no résumé; they have no file name to show.
  const rows = await database.query<Omit<KeptDocument, "created_at"> & { created_at: Date }>(
    `select documents.id, kind, title, documents.created_at, coalesce(file_name, '') as resume
     from documents left join resumes on resumes.id = resume_id
     where documents.owner_key = $1 and superseded_at is null order by position desc`,
    [ownerKey],
  );
  return rows.map((row) => ({ ...row, created_at: row.created_at.toISOString() }));
}

export async function deleteDocument(database: Database, ownerKey: string, id: string): Promise<void> {
  // Deleting the current document does not bring an earlier one back, as that keeps its
  // `superseded_at`.
  await database.query("delete from documents where owner_key = $1 and id = $2", [ownerKey, id]);
}
