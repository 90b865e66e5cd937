import { memo, useId, useState } from "react";
import type { JobMatch, JobRecord } from "../../../core/contract/jobs";
import { safeHref } from "../../common/links";
import { JobPlace } from "../../jobs/parts/JobPlace";
import { Salary } from "../../jobs/parts/Salary";
import { ScoreLabel } from "../../jobs/parts/score";
import { Icon } from "../../kit/icons";
import { JM_PARTS, jmColor, reasonsOf } from "./matches";

interface MatchRowProps {
  job: JobRecord;
  match: JobMatch;
  onOpen: (job: JobRecord) => void;
  saved: boolean;
  onSave: (id: string) => void;
  onTailor: ((job: JobRecord) => void) | undefined;
}

export const MatchRow = memo(function MatchRow({ job, match, onOpen, saved, onSave, onTailor }: MatchRowProps) {
  const [open, setOpen] = useState(false);
  const details = useId();
  const posting = safeHref(job.url);
  const reasoning = match.experienceAlignment || match.reasoning;
  return (
    <li className="card jm-row">
      <div className="jm-score">
        <strong className="num" style={{ color: jmColor(match.score) }}>
          {match.score}
        </strong>
        <span>{match.label || ScoreLabel(match.score)}</span>
      </div>
      <div className="jm-job">
        <header>
          <div>
            <h2 translate="no">{job.title}</h2>
            <p className="jm-facts">
              <strong translate="no">{job.company}</strong>
              <span>
                <Icon.pin width="14" /> <JobPlace location={job.location} />
              </span>
              {job.remote && <span>Remote</span>}
              <Salary job={job} />
            </p>
          </div>
          <button
            type="button"
            className={`jm-save ${saved ? "on" : ""}`}
            aria-label={saved ? "Saved" : "Save job"}
            aria-pressed={saved}
            onClick={() => onSave(job.id)}
          >
            <Icon.bookmark width="18" fill={saved ? "currentColor" : "none"} />
          </button>
        </header>
        {reasoning && <p>{reasoning}</p>}
        <SkillTags match={match} />
        <div className="jm-actions">
          {onTailor && (
            <button type="button" className="btn btn-sm" onClick={() => onTailor(job)}>
              <Icon.sparkle />
              <span>Tailor your resume</span>
            </button>
          )}
          {posting && (
            <a className="btn btn-sm btn-ghost" href={posting} target="_blank" rel="noreferrer">
              <Icon.external />
              <span>Open the posting</span>
            </a>
          )}
          <button type="button" className="btn btn-sm btn-ghost" onClick={() => onOpen(job)}>
            Open job
          </button>
          <button
            type="button"
            className="btn btn-sm btn-ghost"
            aria-expanded={open}
            aria-controls={details}
            onClick={() => setOpen(!open)}
          >
            <span>Why this score</span>
            <Icon.chevD className="jm-chev" />
          </button>
        </div>
        <div id={details} hidden={!open}>
          {open && <Reasons match={match} />}
        </div>
      </div>
    </li>
  );
});

function SkillTags({ match: { matchedSkills = [], relatedSkills = [], missingSkills = [] } }: { match: JobMatch }) {
  if (!matchedSkills.length && !relatedSkills.length && !missingSkills.length) return null;
  return (
    <ul className="jm-skills">
      {matchedSkills.slice(0, 6).map((skill) => (
        <li className="pill green" key={skill}>
          <Icon.check /> <span translate="no">{skill}</span>
        </li>
      ))}
      {relatedSkills.slice(0, 3).map((skill) => (
        <li className="pill blue" key={skill} data-tip="Found in other words">
          <span translate="no">{`≈ ${skill}`}</span> <span className="sr-only">Found in other words</span>
        </li>
      ))}
      {missingSkills.slice(0, 5).map((skill) => (
        <li className="pill missing" key={skill} data-tip="Not found in your resume">
          <span translate="no">{skill}</span> <span className="sr-only">Not found in your resume</span>
        </li>
      ))}
    </ul>
  );
}

function Reasons({ match }: { match: JobMatch }) {
  const { components, seniorityFit } = match;
  return (
    <div className="jm-why">
      {components && (
        <ul className="jm-parts">
          {JM_PARTS.map(({ key, label, most }) => {
            const points = Number(components[key]) || 0;
            return (
              <li key={key}>
                <span>{label}</span>
                <span className="num">{`${points}/${most}`}</span>
                <div className="bar" aria-hidden="true">
                  <span style={{ width: `${(100 * points) / most}%` }} />
                </div>
              </li>
            );
          })}
        </ul>
      )}
      {reasonsOf(match).map(({ title, lines }) => (
        <section key={title}>
          <h3>{title}</h3>
          <ul>
            {lines.map((line) => (
              <li key={line}>{line}</li>
            ))}
          </ul>
        </section>
      ))}
      {seniorityFit && <p className="dim">{seniorityFit}</p>}
    </div>
  );
}
