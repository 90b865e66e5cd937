/*
 * Shows a match score as one bar per part, each measured against that part's weight. When the
 * parts add up to more than the score, a last line names the difference, so that the bars and the
 * total can be reconciled.
 */
import type { JobMatch, MatchPart } from "../../../core/contract/jobs";
import { MATCH_WEIGHTS } from "../../../core/jobs/match/weights";
import { Progress } from "../../kit/progress/Progress";
import "./score-parts.css";

/** In the order in which people care about them. */
const PARTS: readonly (readonly [part: MatchPart, label: string])[] = [
  ["hardSkills", "Required skills"],
  ["roleTitle", "Job title"],
  ["yearsSeniority", "Years and level"],
  ["industryDomain", "Field"],
  ["locationWorkMode", "Location and work mode"],
  ["language", "Languages"],
  ["educationCerts", "Education"],
  ["recency", "Recent experience"],
];

interface Props {
  components: NonNullable<JobMatch["components"]>;
  score: number;
}

/** What a match score is made of, and what something that the job demands takes off it. */
export function ScoreParts({ components, score }: Props) {
  // Parts that sum to 82 with a score of 70 give 12, shown as −12. With zero or less the line is
  // left out.
  const taken = PARTS.reduce((sum, [part]) => sum + (Number(components[part]) || 0), 0) - score;
  return (
    <div className="score-parts">
      {PARTS.map(([part, label]) => {
        // A missing or non-numeric part counts as 0, the same as in the sum above, so its bar
        // stays empty.
        const points = Number(components[part]) || 0;
        const most = MATCH_WEIGHTS[part];
        return <Progress key={part} label={label} value={points} max={most} figure={`${points}/${most}`} />;
      })}
      {taken > 0 && (
        <p className="score-taken">
          <span>Less, for what stands in the way</span> <b className="num">{`−${taken}`}</b>
        </p>
      )}
    </div>
  );
}
