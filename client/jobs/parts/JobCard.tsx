import type { JobMatch, JobRecord } from "../../../core/contract/jobs";
import { Icon } from "../../kit/icons";
import { ago } from "../data";
import { CompanyMark } from "./CompanyMark";
import { JobCardTailor } from "./JobCardTailor";
import { JobIntel } from "./JobIntel";
import { jobPreview } from "./preview";
import { Salary } from "./Salary";
import { SourceBadge } from "./SourceBadge";
import { ScoreChip } from "./score";
import "./card.css";

const SKILLS_SHOWN = 4;

interface JobCardInputs {
  job: JobRecord;
  onOpen: (job: JobRecord) => void;
  saved: boolean;
  onSave: (id: string) => void;
  match: JobMatch | undefined;
}

/** One job of a list. */
export function JobCard({ job, onOpen, saved, onSave, match }: JobCardInputs) {
  const { title, company } = job;
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: the whole card only widens the target of the title, which is a button
    <article className="card job-card" onClick={() => onOpen(job)}>
      <CompanyMark name={company} logoUrl={job.logoUrl} />
      <div className="job-main">
        <p className="job-from">
          <strong translate="no">{company}</strong>
          <SourceBadge source={job.source} />
        </p>
        <h3 translate="no">
          <button
            type="button"
            aria-label={`View ${title} at ${company}`}
            onClick={(event) => {
              event.stopPropagation();
              onOpen(job);
            }}
          >
            {title}
          </button>
        </h3>
        <p className="job-facts">
          <span translate="no">
            <Icon.pin width="14" /> {job.location}
          </span>
          {job.remote && <span className="pill blue">Remote OK</span>}
          <span>
            <Icon.clock width="14" /> <span>{ago(job.posted)}</span>
          </span>
        </p>
        <p className="job-preview" translate="no">
          {jobPreview(job.desc)}
        </p>
        <JobIntel job={job} />
        <div className="job-foot">
          {(job.skills ?? []).slice(0, SKILLS_SHOWN).map((skill) => (
            <span key={skill} className={`pill ${match?.matchedSkills?.includes(skill) ? "green" : ""}`} translate="no">
              {skill}
            </span>
          ))}
          <Salary job={job} />
          {match && <JobCardTailor job={job} />}
        </div>
      </div>
      {match ? (
        <ScoreChip score={match.score} />
      ) : (
        <button
          type="button"
          className={`job-save ${saved ? "on" : ""}`}
          data-tip={saved ? "Saved" : "Save job"}
          data-tip-side="end"
          aria-label={saved ? `Remove ${title} from saved jobs` : `Save ${title}`}
          onClick={(event) => {
            event.stopPropagation();
            onSave(job.id);
          }}
        >
          {saved ? <Icon.bookmarkOn width="18" /> : <Icon.bookmark width="18" />}
        </button>
      )}
    </article>
  );
}
