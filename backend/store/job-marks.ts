/*
 * Brings the search marks of open jobs and the search words of places up to date with the trade
 * tables and rules that the program now holds. A digest of those rules is compared with the one
 * kept in `job_marking`, and when they are equal nothing is written. Otherwise jobs, places and
 * digest are renewed in one transaction.
 */
import { hash } from "node:crypto";
import { type PostingText, statedMarks, WISHES } from "../../core/jobs/conditions";
import { wordsOfPlace } from "../../core/jobs/places";
import { knownWords } from "../../core/trades/known-words";
import { isLeading } from "../../core/trades/leading";
import { marksOf } from "../../core/trades/marks";
import { TRADES } from "../../core/trades/trades";
import type { Database } from "./engine/database";
import { wordsToFind } from "./jobs";

const READ_AT_ONCE = 1_000;

/** Marks the feed's jobs anew when titles were read by another table of trades, or by other rules, than today's. */
export async function renewMarks(database: Database): Promise<void> {
  const readings = Array.from(knownWords().phrases, ([text, { trade, work }]) => [
    text,
    trade?.name,
    work?.name,
    isLeading(text),
  ]);
  // A changed rule starts a renewal only if it alters one of these values; the one place name is a
  // sample of what `wordsOfPlace` gives.
  const trades = hash("sha256", JSON.stringify([readings, TRADES, WISHES, wordsOfPlace("Austin, TX")]));
  const [before] = await database.query<{ trades: string }>("select trades from job_marking");
  if (before?.trades === trades) return;
  await database.transaction(async () => {
    // Goes on from the last number instead of an offset: 2,500 jobs take three batches, and a
    // fourth, empty one ends the loop.
    for (let last = 0; ; ) {
      const jobs = await database.query<PostingText & { number: number }>(
        `select number, record ->> 'title' as title, record ->> 'type' as type, description,
           record -> 'skills' as skills, record ->> 'seniority' as seniority, (record -> 'remote')::boolean as remote
         from open_jobs join jobs using (number) where number > $1 order by number limit ${READ_AT_ONCE}`,
        [last],
      );
      if (!jobs.length) break;
      last = jobs.at(-1)?.number ?? last;
      const marked = jobs.map((job) => ({ number: job.number, marks: [...marksOf(job.title), ...statedMarks(job)] }));
      // Only words that begin with "@" are replaced, so a job's other words stay without being
      // worked out anew.
      await database.query(
        `update open_jobs
         set words = array_to_tsvector(
           array(select word from unnest(tsvector_to_array(words)) as word where word not like '@%') || marks
         )
         from jsonb_to_recordset($1) as marked (number int, marks text[])
         where marked.number = open_jobs.number`,
        [JSON.stringify(marked)],
      );
    }
    const places = await database.query<{ id: number; location: string; country: string }>(
      "select id, location, country from job_places",
    );
    await database.query(
      `update job_places set words = array_to_tsvector(renewed.words)
       from jsonb_to_recordset($1) as renewed (id int, words text[]) where renewed.id = job_places.id`,
      [JSON.stringify(places.map(({ id, ...place }) => ({ id, words: wordsToFind(place) })))],
    );
    // Leaves a single row, the one that the next call compares with.
    await database.query("delete from job_marking");
    await database.query("insert into job_marking (trades) values ($1)", [trades]);
  });
}
