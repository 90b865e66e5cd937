/*
 * Puts the state of one document row into words. The tests go from the most urgent to the
 * plainest: stopped, not finished, a scored résumé, anything else that is ready. A résumé goes on
 * to Score, which has an order of its own: a check under way hides the old score, and a missing or
 * outdated score hides the comparison.
 */
import type { DeliverableSummary } from "../../../core/contract/deliverable";
import { useLang } from "../../common/lang";
import { s } from "../../common/texts";
import { Spinner } from "../../kit/progress/Spinner";
import { WzScoreLine } from "../recheck/WzScoreLine";
import { hasStopped } from "../run/tasks";
import { isScored, isUntranslated, type Row } from "./rows";
import { isStale, type Scoring } from "./use-scoring";

interface Props {
  row: Row;
  /**
   * Without it, a finished row still gets the plain words for ready, even if it is a résumé.
   */
  del: DeliverableSummary | undefined;
  scoring: Scoring;
  uploadScore: number | undefined;
}

/** How far a document is; of a résumé, how it scores. */
export function RowStatus({ row, del, scoring, uploadScore }: Props) {
  const language = useLang();
  if (hasStopped(row)) return <span className="wz-res-error">{row.error}</span>;
  // "Writing" also names a group of tools, for which other languages have another word.
  const underWay = language === "en" ? "Writing" : "Writing it";
  if (row.status !== "done") return <span>{row.status === "waiting" ? "Waiting" : underWay}</span>;
  if (del && isScored(del)) {
    return (
      <>
        {isUntranslated(del) && (
          // No score makes up for that.
          <span className="wz-res-error" translate="no">
            {del.quality.languageQuality?.note}
          </span>
        )}
        <Score {...{ del, scoring, uploadScore }} />
      </>
    );
  }
  if (row.reused) return <span>Ready. Nothing changed, so your last version was reused at no cost.</span>;
  return <span>{row.warns ? `Ready. ${row.warns} check${s(row.warns)} to review.` : "Ready"}</span>;
}

function Score({ del, scoring, uploadScore }: Omit<Props, "row"> & { del: DeliverableSummary }) {
  // The upload stands in when no earlier score is known: an upload of 74 and a first score of 82
  // read as a step from 74 to 82.
  const { atsScore, prevScore = uploadScore } = del;
  if (scoring.checkingIds.includes(del.id)) {
    return (
      <span className="wz-res-checking">
        <Spinner size={12} />
        <span>Checking this version the way a system reads it</span>
      </span>
    );
  }
  // A score of revision 2 says nothing about revision 3, so it counts as missing.
  if (atsScore === undefined || isStale(del)) {
    const failure = scoring.failureOf(del);
    // Undefined means not tried and "" means the check went through; both read as pending until
    // the new score is loaded.
    if (!failure) return <span>PDF check pending</span>;
    return (
      <span className="wz-res-error" title={failure}>
        PDF check unavailable. Use Check again to retry.
      </span>
    );
  }
  return (
    <>
      <WzScoreLine before={prevScore} now={atsScore} />
      {uploadScore !== undefined && atsScore < uploadScore && (
        <span>{`Your source upload scored ${uploadScore}. Use Check again to review possible improvements.`}</span>
      )}
    </>
  );
}
