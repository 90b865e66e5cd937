/*
 * Stores what was read from a text under its owner and digest, so that the same text can be looked
 * up instead of read again. Saving a second time replaces the reading and renews its time. Both
 * ways of dropping spare a reading while a résumé of the same owner has that digest, so change or
 * delete the résumé first and drop afterwards, as `forgetText` and `deleteResume` do.
 */
import type { KeptReading } from "../../core/reading/tidy-text";
import type { Database } from "./engine/database";

/** What was read from a text of an owner. */
export async function findReading(
  database: Database,
  ownerKey: string,
  digest: string,
): Promise<KeptReading | undefined> {
  const [found] = await database.query<{ reading: KeptReading["reading"]; tidy_text: string | null }>(
    "select reading, tidy_text from readings where owner_key = $1 and digest = $2",
    [ownerKey, digest],
  );
  return found && { reading: found.reading, tidyText: found.tidy_text };
}

export async function saveReading(
  database: Database,
  ownerKey: string,
  digest: string,
  { reading, tidyText }: KeptReading,
  now: Date,
): Promise<void> {
  await database.query(
    `insert into readings (owner_key, digest, reading, tidy_text, read_at) values ($1, $2, $3, $4, $5)
     on conflict (owner_key, digest) do update set reading = $3, tidy_text = $4, read_at = $5`,
    [ownerKey, digest, JSON.stringify(reading), tidyText, now],
  );
}

/**
 * The owner is compared too: the same text in somebody else's résumé does not keep this reading.
 */
const OF_NO_RESUME = `not exists (
  select from resumes where resumes.owner_key = readings.owner_key and resumes.text_digest = readings.digest
)`;

/** Drops what was read from a text that no saved résumé holds any more. */
export async function dropUnusedReading(database: Database, ownerKey: string, digest: string): Promise<void> {
  await database.query(`delete from readings where owner_key = $1 and digest = $2 and ${OF_NO_RESUME}`, [
    ownerKey,
    digest,
  ]);
}

/**
 * Goes by `read_at`, which `saveReading` renews, so a text read again lately stays even if its
 * first reading is old.
 */
export async function dropUnusedReadingsBefore(database: Database, day: Date): Promise<void> {
  await database.query(`delete from readings where read_at < $1 and ${OF_NO_RESUME}`, [day]);
}

/** What a text without a reading came from: the PDF in the account, or the text of it that its check holds. */
export async function earlierSourceOf(
  database: Database,
  ownerKey: string,
  digest: string,
): Promise<{ file?: string | null; tidyText?: string | null }> {
  // The left joins keep the résumé's row when it has no PDF or no check, with null in that place.
  // A check made from a text that has since been replaced gives no `tidyText`, since its
  // `raw_text` differs from the résumé's.
  const [found] = await database.query<{ file: string | null; tidyText: string | null }>(
    `select files.id as file, case when raw_text = resumes.text then profile ->> 'tidyText' end as "tidyText"
     from resumes
       left join files on files.owner_key = resumes.owner_key and sha256 = file_sha256 and mime = 'application/pdf'
       left join resume_checks on resume_id = resumes.id
     where resumes.owner_key = $1 and text_digest = $2 limit 1`,
    [ownerKey, digest],
  );
  // Empty when no résumé of the owner has this digest.
  return found ?? {};
}
