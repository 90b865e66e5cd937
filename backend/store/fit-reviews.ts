import { randomUUID } from "node:crypto";
import type { FitResult, FitReview, VacancyStatus } from "../../core/contract/opportunity";
import type { LanguageCode } from "../../core/text/language";
import type { Database } from "./engine/database";

/** Begins a review of the vacancy as it was last seen. */
export async function beginReview(database: Database, caseId: string, policy: number, now: Date): Promise<string> {
  const id = randomUUID();
  await database.query(
    `insert into opportunity_reviews (id, opportunity_id, status, policy, created_at, observation_id)
     values ($1, $2, 'RUNNING', $3, $4, (
       select id from opportunity_observations where opportunity_id = $2 order by position desc limit 1
     ))`,
    [id, caseId, policy, now],
  );
  return id;
}

/** One result in the words of each language. */
export type WordedResults = Record<LanguageCode, FitResult>;

/** Without results it has failed. */
export async function endReview(database: Database, id: string, results: WordedResults | undefined): Promise<void> {
  await database.query("update opportunity_reviews set status = $2, result = $3 where id = $1", [
    id,
    results ? "SUCCEEDED" : "FAILED",
    results ? JSON.stringify(results) : null,
  ]);
}

/** False when it is not the latest one of the case, or has no result. */
export async function overruleReview(database: Database, caseId: string, id: string, now: Date): Promise<boolean> {
  const found = await database.query(
    `update opportunity_reviews set overruled_at = $3 where id = $2 and status = 'SUCCEEDED' and position = (
       select max(position) from opportunity_reviews where opportunity_id = $1
     ) returning 1`,
    [caseId, id, now],
  );
  return found.length > 0;
}

interface Row {
  id: string;
  status: FitReview["status"];
  observation_id: string | null;
  result: FitResult | null;
  policy: number;
  overruled_at: Date | null;
  /** When the vacancy check behind it was made, and what that saw. */
  checked_at: Date | null;
  vacancy: VacancyStatus | null;
}

/** What the latest review says to this reader, and what it went by. */
export async function latestReview(
  database: Database,
  caseId: string,
  reader: LanguageCode,
): Promise<{ review: FitReview; policy: number; checkedAt: Date | null; vacancy: VacancyStatus | null } | undefined> {
  const [row] = await database.query<Row>(
    `select review.id, review.status, observation_id, result -> $2 as result, policy, overruled_at, checked_at, seen.status as vacancy
     from opportunity_reviews as review left join opportunity_observations as seen on seen.id = observation_id
     where review.opportunity_id = $1 order by review.position desc limit 1`,
    [caseId, reader],
  );
  if (!row) return undefined;
  const { id, status, observation_id, result, policy, checked_at: checkedAt, vacancy } = row;
  const head = { id, ...(observation_id && { observation_id }) };
  const review: FitReview =
    status === "SUCCEEDED" && result
      ? { ...head, status, result, ...(row.overruled_at && { isOverruled: true }) }
      : { ...head, status: status === "RUNNING" ? status : "FAILED" };
  return { review, policy, checkedAt, vacancy };
}
