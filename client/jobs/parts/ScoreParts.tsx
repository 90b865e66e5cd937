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

/** What a match score is made of. */
export function ScoreParts({ components }: { components: NonNullable<JobMatch["components"]> }) {
  return (
    <div className="score-parts">
      {PARTS.map(([part, label]) => {
        const points = Number(components[part]) || 0;
        const most = MATCH_WEIGHTS[part];
        return <Progress key={part} label={label} value={points} max={most} figure={`${points}/${most}`} />;
      })}
    </div>
  );
}
