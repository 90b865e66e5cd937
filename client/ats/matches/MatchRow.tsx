/*
 * Draws one scored job as a list item: its score, facts, skill tags and actions, with the reasons
 * behind the score folded away. The open flag is the only state and belongs to the row, so rows
 * open independently. Saving, opening and tailoring are passed up through callbacks. Skill tags
 * and reasons are both drawn from the same match object, and parts without data are left out.
 */
import { memo, useId, useState } from "react";
import type { JobMatch, JobRecord } from "../../../core/contract/jobs";
import { postingHref } from "../../common/links";
import { JobPlace } from "../../jobs/parts/JobPlace";
import { Salary } from "../../jobs/parts/Salary";
import { ScoreParts } from "../../jobs/parts/ScoreParts";
import { jmColor, ScoreLabel } from "../../jobs/parts/score";
import { Button } from "../../kit/buttons/Button";
import { IconButton } from "../../kit/buttons/IconButton";
import { Icon } from "../../kit/icons";
import { Row } from "../../kit/page/layout";
import { reasonsOf } from "./matches";

interface MatchRowProps {
  job: JobRecord;
  match: JobMatch;
  onOpen: (job: JobRecord) => void;
  /**
   * A plain flag instead of the list of saved ids, so saving one job does not change this prop for
   * the other rows.
   */
  saved: boolean;
  onSave: (id: string) => void;
  onTailor: (job: JobRecord) => void;
}

/**
 * memo compares props by identity. A parent that passes new callbacks or new match objects on each
 * render makes every row draw again.
 */
export const MatchRow = memo(function MatchRow({ job, match, onOpen, saved, onSave, onTailor }: MatchRowProps) {
  const [open, setOpen] = useState(false);
  // Unique for each row, so the button's aria-controls points at the panel of its own row.
  const details = useId();
  // Without an address the link to the posting is not drawn.
  const posting = postingHref(job);
  // An empty experienceAlignment falls through to reasoning as well, because || skips empty
  // strings. If both are empty, there is no paragraph.
  const reasoning = match.experienceAlignment || match.reasoning;
  // The panel element stays in the page while closed, so aria-controls always has a target; its
  // content is built only when open. The match's own label comes before the one worked out from
  // the score.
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
            <h3 translate="no">{job.title}</h3>
            <p className="jm-facts">
              <strong translate="no">{job.company}</strong>
              {job.location && (
                <span>
                  <Icon.pin width="14" /> <JobPlace location={job.location} />
                </span>
              )}
              {job.remote && <span>Remote</span>}
              <Salary job={job} />
            </p>
          </div>
          <IconButton
            className="jm-save"
            icon={saved ? "bookmarkOn" : "bookmark"}
            label={saved ? "Saved" : "Save job"}
            aria-pressed={saved}
            onClick={() => onSave(job.id)}
          />
        </header>
        {reasoning && <p>{reasoning}</p>}
        <SkillTags match={match} />
        <div className="jm-actions">
          <Button small icon="sparkle" onClick={() => onTailor(job)}>
            Tailor your resume
          </Button>
          {posting && (
            <a className="btn btn-sm btn-ghost" href={posting} target="_blank" rel="noreferrer">
              <Icon.external />
              <span>Open the posting</span>
            </a>
          )}
          <Button small variant="ghost" onClick={() => onOpen(job)}>
            Open job
          </Button>
          <Button small variant="ghost" aria-expanded={open} aria-controls={details} onClick={() => setOpen(!open)}>
            <span>Why this score</span>
            <Icon.chevD className="jm-chev" />
          </Button>
        </div>
        <div id={details} hidden={!open}>
          {open && <Reasons match={match} />}
        </div>
      </div>
    </li>
  );
});

function SkillTags({ match }: { match: JobMatch }) {
  // The defaults cover only lists that are undefined, so a match without some of the lists can be
  // drawn.
  const { matchedSkills = [], relatedSkills = [], closeSkills = [], missingSkills = [] } = match;
  // Keeps an empty list element off the page when there are no skills of any kind.
  if (![matchedSkills, relatedSkills, closeSkills, missingSkills].some(({ length }) => length)) return null;
  // Each kind has its own limit, 6, 3, 3 and 5, so a card shows at most 17 tags and found skills
  // cannot crowd out the missing ones. The skill is the key, so a name should occur once within a
  // kind. The tooltip text is repeated for screen readers.
  return (
    <Row as="ul" gap={2} className="jm-skills">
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
      {closeSkills.slice(0, 3).map(({ skill, to }) => (
        <li className="pill blue" key={skill} data-tip={`Your resume has something close: ${to}`}>
          <span translate="no">{`≈ ${skill}`}</span>{" "}
          <span className="sr-only">{`Your resume has something close: ${to}`}</span>
        </li>
      ))}
      {missingSkills.slice(0, 5).map((skill) => (
        <li className="pill missing" key={skill} data-tip="Not found in your resume">
          <span translate="no">{skill}</span> <span className="sr-only">Not found in your resume</span>
        </li>
      ))}
    </Row>
  );
}

function Reasons({ match }: { match: JobMatch }) {
  // A match without components shows its reasons but no breakdown of the score.
  const { components, score, seniorityFit } = match;
  // A line may hold several sentences parted by line breaks: "A\nB" becomes two spans in one list
  // item, each followed by a space so that they do not run together. Titles, lines and sentences
  // serve as keys, so they should differ among their neighbours.
  return (
    <div className="jm-why">
      {components && <ScoreParts {...{ components, score }} />}
      {reasonsOf(match).map(({ title, lines }) => (
        <section key={title}>
          <h3>{title}</h3>
          <ul>
            {lines.map((line) => (
              <li key={line}>
                {line.split("\n").map((sentence) => (
                  <span key={sentence}>{sentence} </span>
                ))}
              </li>
            ))}
          </ul>
        </section>
      ))}
      {seniorityFit && <p className="dim">{seniorityFit}</p>}
    </div>
  );
}
