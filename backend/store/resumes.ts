import type { Database } from "./engine/database";
import { dropUnusedMatches } from "./job-matches";
import { inOwnersTurn } from "./owner-keys";
import { dropUnusedReading } from "./readings";

/** What the client calls an owner's first résumé before it has heard of an id. */
const FIRST = "primary";

/** The id of the résumé in work, or null when the owner has none. */
export async function resumeInWork(database: Database, ownerKey: string): Promise<string | null> {
  const [found] = await database.query<{ id: string }>("select id from resumes where owner_key = $1 and in_work", [
    ownerKey,
  ]);
  return found?.id ?? null;
}

/** True when `named` is the résumé in work, also under the name that the first one has. */
export async function isInWork(database: Database, ownerKey: string, named: string): Promise<boolean> {
  const inWork = await resumeInWork(database, ownerKey);
  if (named !== FIRST) return named === inWork;
  if (inWork === null) return true;
  const [first] = await database.query<{ id: string }>(
    "select id from resumes where owner_key = $1 order by created_at, id limit 1",
    [ownerKey],
  );
  return first?.id === inWork;
}

/** A résumé with what the person brought for it. */
export interface ResumeRow {
  id: string;
  /** Holds nothing yet: not shown on the shelf, and taken again instead of another new one. */
  is_new: boolean;
  text: string;
  file_name: string;
  /** Null when the text came without a file. */
  file_sha256: string | null;
  updates: number;
}

const COLUMNS = "id, is_new, text, file_name, file_sha256, updates";

/** Changes of an owner's résumés, one after the other: which one is in work depends on all of them. */
export function changeResumes<Result>(
  database: Database,
  ownerKey: string,
  work: () => Promise<Result>,
): Promise<Result> {
  return inOwnersTurn(database, ownerKey, work);
}

export async function findInWork(database: Database, ownerKey: string): Promise<ResumeRow | undefined> {
  const [found] = await database.query<ResumeRow>(`select ${COLUMNS} from resumes where owner_key = $1 and in_work`, [
    ownerKey,
  ]);
  return found;
}

export async function findResume(database: Database, ownerKey: string, id: string): Promise<ResumeRow | undefined> {
  const [found] = await database.query<ResumeRow>(`select ${COLUMNS} from resumes where owner_key = $1 and id = $2`, [
    ownerKey,
    id,
  ]);
  return found;
}

export async function findNew(database: Database, ownerKey: string): Promise<ResumeRow | undefined> {
  const [found] = await database.query<ResumeRow>(
    `select ${COLUMNS} from resumes where owner_key = $1 and is_new limit 1`,
    [ownerKey],
  );
  return found;
}

export async function savedCount(database: Database, ownerKey: string): Promise<number> {
  const [counted] = await database.query<{ saved: number }>(
    "select count(*) as saved from resumes where owner_key = $1 and not is_new",
    [ownerKey],
  );
  return counted?.saved ?? 0;
}

/** Adds an empty résumé, which waits until it is put in work. */
export async function insertNew(database: Database, ownerKey: string, id: string, now: Date): Promise<void> {
  await database.query("insert into resumes (id, owner_key, is_new, created_at) values ($1, $2, true, $3)", [
    id,
    ownerKey,
    now,
  ]);
}

export async function putInWork(database: Database, ownerKey: string, id: string): Promise<void> {
  await database.query("update resumes set in_work = false where owner_key = $1 and in_work and id <> $2", [
    ownerKey,
    id,
  ]);
  await database.query("update resumes set in_work = true where owner_key = $1 and id = $2", [ownerKey, id]);
}

/** From the first thing that is kept for it on, a résumé stands on the shelf. */
export async function markUsed(database: Database, ownerKey: string): Promise<void> {
  await database.query("update resumes set is_new = false where owner_key = $1 and in_work and is_new", [ownerKey]);
}

interface BroughtText {
  text: string;
  fileName: string;
  fileSha256?: string | null | undefined;
}

/** The same text once more, without a digest, still comes from the same file. */
export async function saveText(database: Database, id: string, brought: BroughtText): Promise<void> {
  await database.query(
    `update resumes set is_new = false, text = $2, file_name = $3,
       file_sha256 = coalesce($4, case when text = $2 then file_sha256 end)
     where id = $1`,
    [id, brought.text, brought.fileName, brought.fileSha256 ?? null],
  );
}

/** Comparing takes time for each. Only who signs in again and again with other devices' work has more. */
const MOST_COMPARED = 50;

/** What the person brought for each saved résumé, the latest one first. */
export function savedTexts(database: Database, ownerKey: string): Promise<Pick<ResumeRow, "id" | "text">[]> {
  return database.query(
    "select id, text from resumes where owner_key = $1 and not is_new and text <> '' order by created_at desc, id limit $2",
    [ownerKey, MOST_COMPARED],
  );
}

export async function forgetText(database: Database, id: string): Promise<void> {
  const before = await database.query<{ owner_key: string; text_digest: string }>(
    "select owner_key, text_digest from resumes where id = $1",
    [id],
  );
  await database.query(
    "update resumes set text = '', file_name = '', file_sha256 = null, own_skills = '[]' where id = $1",
    [id],
  );
  for (const { owner_key, text_digest } of before) await dropUnusedReading(database, owner_key, text_digest);
}

export async function countUpdate(database: Database, id: string): Promise<void> {
  await database.query("update resumes set updates = updates + 1 where id = $1", [id]);
}

/** Whether a résumé was checked once, and nothing else was done with it. */
export async function wasOnlyChecked(database: Database, id: string): Promise<boolean> {
  const rows = await database.query(
    `select 1 from resume_checks where resume_id = $1 and jsonb_array_length(history) = 1
       and not exists (select 1 from evidences where resume_id = $1 and (diagnosed_at is not null or answers::text <> '[]'))
       and not exists (select 1 from cards where resume_id = $1)
       and not exists (select 1 from documents where resume_id = $1)
       and not exists (select 1 from tailoring_answers where resume_id = $1)`,
    [id],
  );
  return rows.length > 0;
}

/** Deletes a résumé with everything kept for it. */
export async function deleteResume(database: Database, ownerKey: string, id: string): Promise<void> {
  const gone = await database.query<{ text_digest: string }>(
    "delete from resumes where owner_key = $1 and id = $2 returning text_digest",
    [ownerKey, id],
  );
  for (const { text_digest } of gone) await dropUnusedReading(database, ownerKey, text_digest);
  await dropUnusedMatches(database, ownerKey);
}

export interface ShelfRow extends Pick<ResumeRow, "id" | "file_name"> {
  in_work: boolean;
  created_at: Date;
  score: number | null;
  checked_at: string | null;
  headline: string | null;
}

/** The saved résumés, the one checked last first. The end of the history is the check that stands. */
export async function shelfRows(database: Database, ownerKey: string): Promise<ShelfRow[]> {
  const rows = await database.query<ShelfRow>(
    `select resumes.id, file_name, in_work, created_at,
       (history -> -1 ->> 'score')::int as score, history -> -1 ->> 'at' as checked_at,
       profile ->> 'headline' as headline
     from resumes left join resume_checks on resume_id = resumes.id
     where owner_key = $1 and not is_new order by resumes.id`,
    [ownerKey],
  );
  // The time of a check is the device's word, and may be one that the database cannot read, such as in the year 0.
  const timeOf = ({ checked_at, created_at }: ShelfRow) => new Date(checked_at ?? created_at).getTime();
  return rows.sort((one, other) => timeOf(other) - timeOf(one));
}

/** Makes room for somebody's work to move in: what comes along with it will be in work. */
export async function releaseInWork(database: Database, ownerKey: string): Promise<void> {
  await database.query("update resumes set in_work = false where owner_key = $1 and in_work", [ownerKey]);
}

export async function deleteNew(database: Database, ownerKey: string): Promise<void> {
  await database.query("delete from resumes where owner_key = $1 and is_new", [ownerKey]);
}
