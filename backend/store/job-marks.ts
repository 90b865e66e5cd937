import { hash } from "node:crypto";
import { knownWords } from "../../core/trades/known-words";
import { isLeading } from "../../core/trades/leading";
import { marksOf } from "../../core/trades/marks";
import { TRADES } from "../../core/trades/trades";
import type { Database } from "./engine/database";

/** Marks the feed's jobs anew when titles were read by another table of trades, or by other rules, than today's. */
export async function renewMarks(database: Database): Promise<void> {
  const readings = Array.from(knownWords().phrases, ([text, { trade, work }]) => [
    text,
    trade?.name,
    work?.name,
    isLeading(text),
  ]);
  const trades = hash("sha256", JSON.stringify([readings, TRADES]));
  const [before] = await database.query<{ trades: string }>("select trades from job_marking");
  if (before?.trades === trades) return;
  await database.transaction(async () => {
    const titles = await database.query<{ title: string; type: string }>(
      "select distinct record ->> 'title' as title, record ->> 'type' as type from open_jobs join jobs using (number)",
    );
    const marked = titles.map((job) => ({ ...job, marks: marksOf(job) }));
    await database.query(
      `update open_jobs
       set words = array_to_tsvector(
         array(select word from unnest(tsvector_to_array(words)) as word where word not like '@%') || marks
       )
       from jobs join jsonb_to_recordset($1) as marked (title text, type text, marks text[])
         on title = record ->> 'title' and type = record ->> 'type'
       where jobs.number = open_jobs.number`,
      [JSON.stringify(marked)],
    );
    await database.query("delete from job_marking");
    await database.query("insert into job_marking (trades) values ($1)", [trades]);
  });
}
