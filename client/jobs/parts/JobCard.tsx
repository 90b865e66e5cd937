/*
 * Shows one job as a card that opens as a whole, with smaller controls inside that act on their
 * own. Whether a match is passed decides its form: with one, the card shows the score, marks the
 * matched skills and offers tailoring; without one, it has a save button in the score's place.
 * Opening and saving are handed to the parent, so the card keeps no state itself.
 */
import { memo } from "react";
import type { JobMatch, JobRecord } from "../../../core/contract/jobs";
import { IconButton } from "../../kit/buttons/IconButton";
import { Icon } from "../../kit/icons";
import { ago } from "../data";
import { CompanyMark } from "./CompanyMark";
import { JobCardTailor } from "./JobCardTailor";
import { JobIntel } from "./JobIntel";
import { JobPlace } from "./JobPlace";
import { jobPreview } from "./preview";
import { Salary } from "./Salary";
import { SourceBadge } from "./SourceBadge";
import { ScoreChip } from "./score";
import "./card.css";

const SKILLS_SHOWN = 4;

interface JobCardProps {
  job: JobRecord;
  /**
   * The card is memoized with the default shallow comparison, so onOpen and onSave need a stable
   * identity between the parent's renders. A new function each time would render every card of a
   * list again.
   */
  onOpen: (job: JobRecord) => void;
  saved: boolean;
  onSave: (id: string) => void;
  match?: JobMatch | undefined;
}

/** One job of a list. */
export const JobCard = memo(function JobCard({ job, onOpen, saved, onSave, match }: JobCardProps) {
  const { title, company, location } = job;
  // Only the first four in the job's own order are shown, so a matched skill in fifth place stays
  // unseen here. A job without skills gives an empty list, and the paragraph for them is left out.
  const skills = (job.skills ?? []).slice(0, SKILLS_SHOWN);
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: the whole card only widens the target of the title, which is a button
    <article className="card job-card" onClick={() => onOpen(job)}>
      <CompanyMark name={company || title} logoUrl={job.logoUrl} />
      <div className="job-head">
        <p className="job-from">
          {company && <strong translate="no">{company}</strong>}
          <SourceBadge source={job.source} />
        </p>
        <h2 translate="no">
          <button
            type="button"
            aria-label={company ? `View ${title} at ${company}` : `View ${title}`}
            onClick={(event) => {
              // The click would otherwise bubble to the article and call onOpen a second time.
              event.stopPropagation();
              onOpen(job);
            }}
          >
            {title}
          </button>
        </h2>
        <p className="job-facts">
          {location && (
            <span>
              <Icon.pin /> <JobPlace location={location} />
            </span>
          )}
          {job.remote && <span className="pill blue">Remote OK</span>}
          <span>
            <Icon.clock /> <span>{ago(job.posted)}</span>
          </span>
        </p>
      </div>
      {match ? (
        <ScoreChip score={match.score} />
      ) : (
        <IconButton
          icon={saved ? "bookmarkOn" : "bookmark"}
          data-tip={saved ? "Saved" : "Save job"}
          data-tip-side="end"
          label={saved ? `Remove ${title} from saved jobs` : `Save ${title}`}
          onClick={(event) => {
            // Without this, saving or removing the job would also open it.
            event.stopPropagation();
            onSave(job.id);
          }}
        />
      )}
      <div className="job-body">
        <p className="job-preview" translate="no">
          {jobPreview(job.desc)}
        </p>
        <JobIntel job={job} />
        <div className="job-foot">
          {skills.length > 0 && (
            <p translate="no">
              {skills.map((skill) => (
                <span key={skill} className={match?.matchedSkills?.includes(skill) ? "pill green" : "pill"}>
                  {skill}
                </span>
              ))}
            </p>
          )}
          <Salary job={job} />
          {match && <JobCardTailor job={job} />}
        </div>
      </div>
    </article>
  );
});
