/*
 * Decides from the newest review and the vacancy dossier whether a package may be made: the
 * vacancy must be fresh or the person's own, the review or the person must favour applying, and no
 * document may wait for a look.
 */
import type { OpportunityCaseDetail } from "../contract/opportunity";
import { isOwnPosting } from "../jobs/own-posting";

/** What stands between a case and a package. The checklist shows it, and the backend holds to it. */
export function readinessOf({
  opportunity,
  reviews,
  vacancyDossier,
}: Pick<OpportunityCaseDetail, "opportunity" | "reviews" | "vacancyDossier">) {
  const [review] = reviews;
  const { sourceFresh, olderPolicy, newerObservation } = vacancyDossier?.reviewContext ?? {};
  // A review under an older policy or before a newer check supports nothing, and cannot be
  // overruled either.
  const result = review?.status === "SUCCEEDED" && !olderPolicy && !newerObservation ? review.result : undefined;
  const isVacancyFresh = sourceFresh === true || isOwnPosting(opportunity.job_id);
  const isOverruled = result !== undefined && review?.status === "SUCCEEDED" && review.isOverruled === true;
  const isSupported = result?.decision === "PREPARE" || isOverruled;
  // Reads the review itself, so this holds even when result was dropped.
  const needsReview = review?.status === "SUCCEEDED" && review.result.documentNeedsReview === true;
  return {
    isVacancyFresh,
    isSupported,
    isOverruled,
    needsReview,
    isReady: isVacancyFresh && isSupported && !needsReview,
  };
}
