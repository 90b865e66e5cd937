/*
 * Keeps the versions of an opportunity's cross-border review as rows numbered within that
 * opportunity, and reads the newest back. Both functions shape their row with `savedOf`, which
 * leaves the posting hash out; only the reading one returns the hash, beside the review.
 */
import type { CrossBorderReview, SavedCrossBorderReview } from "../../core/contract/cross-border";
import type { Database } from "./engine/database";

interface Row {
  payload: CrossBorderReview;
  revision: number;
  posting_hash: string;
  created_at: Date;
}

const savedOf = ({ payload, revision, created_at }: Row): SavedCrossBorderReview => ({
  payload,
  revision,
  created_at: created_at.toISOString(),
});

export async function latestCrossBorderReview(
  database: Database,
  caseId: string,
): Promise<{ saved: SavedCrossBorderReview; postingHash: string } | undefined> {
  const [row] = await database.query<Row>(
    `select payload, revision, posting_hash, created_at from opportunity_cross_border_reviews
     where opportunity_id = $1 order by revision desc limit 1`,
    [caseId],
  );
  // Without a review yet, `row` is undefined and is returned as such.
  return row && { saved: savedOf(row), postingHash: row.posting_hash };
}

/** Keeps a new version beside the earlier ones. Call it in its owner's turn. */
export async function addCrossBorderReview(
  database: Database,
  caseId: string,
  { payload, postingHash }: { payload: CrossBorderReview; postingHash: string },
  now: Date,
): Promise<SavedCrossBorderReview> {
  // The next revision is worked out inside the insert: after revision 3 comes 4, and the first is
  // 1. Two inserts at the same moment could both arrive at 4, which is why the owner's turn is
  // needed.
  const [row] = await database.query<Row>(
    `insert into opportunity_cross_border_reviews (opportunity_id, revision, payload, posting_hash, created_at)
     values ($1, (select coalesce(max(revision), 0) + 1 from opportunity_cross_border_reviews where opportunity_id = $1),
       $2, $3, $4)
     returning payload, revision, posting_hash, created_at`,
    [caseId, JSON.stringify(payload), postingHash, now],
  );
  if (!row) throw new Error("The review was not stored.");
  return savedOf(row);
}
