import type { JobMatch, MatchPart } from "../../../core/contract/jobs";
import { Icon } from "../../kit/icons";
import { ScoreLabel } from "../parts/score";

const PART_NAMES: Readonly<Record<MatchPart, string>> = {
  hardSkills: "Hard skills",
  roleTitle: "Role title",
  yearsSeniority: "Years seniority",
  industryDomain: "Industry domain",
  locationWorkMode: "Location work mode",
  language: "Language",
  educationCerts: "Education certs",
  recency: "Recency",
};
const PARTS = Object.keys(PART_NAMES) as MatchPart[];

/** How well the résumé fits the job, and what the score is made of. */
export function MatchCard({ match: { score, label, reasoning, components } }: { match: JobMatch }) {
  return (
    <section className="card drawer-match">
      <h3>
        <Icon.sparkle /> <span>{`${label || ScoreLabel(score)} · match score`}</span>
      </h3>
      {reasoning && <p>{reasoning}</p>}
      {components && (
        <dl>
          {PARTS.filter((part) => components[part] !== undefined).map((part) => (
            <div key={part}>
              <dt>{PART_NAMES[part]}</dt>
              <dd className="num">{components[part]}</dd>
            </div>
          ))}
        </dl>
      )}
    </section>
  );
}
