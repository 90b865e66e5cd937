import type { JobMatch } from "../../../core/contract/jobs";
import { Icon } from "../../kit/icons";
import { ScoreParts } from "../parts/ScoreParts";
import { ScoreLabel } from "../parts/score";

/** How well the résumé fits the job, and what the score is made of. */
export function MatchCard({ match: { score, label, reasoning, components } }: { match: JobMatch }) {
  return (
    <section className="card drawer-match">
      <h3>
        <Icon.sparkle /> <span>{`${label || ScoreLabel(score)} · match score`}</span>
      </h3>
      {reasoning && <p>{reasoning}</p>}
      {components && <ScoreParts {...{ components, score }} />}
    </section>
  );
}
