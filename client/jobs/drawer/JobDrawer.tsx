import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from "react";
import type { MatchPart } from "../../../core/contract/ats";
import type { JobApplication, JobMatch, JobRecord } from "../../../core/contract/jobs";
import { SOURCES } from "../../../core/jobs/sources";
import { cycleFocus, rememberFocus } from "../../common/focus";
import { safeHref } from "../../common/links";
import type { ScreenInputs } from "../../common/screens";
import { ceDate } from "../../kit/career/texts";
import { CeSpin } from "../../kit/career/widgets";
import { Icon } from "../../kit/icons";
import { ago } from "../data";
import { CompanyMark } from "../parts/CompanyMark";
import { JobIntel } from "../parts/JobIntel";
import { Salary } from "../parts/Salary";
import { SourceBadge } from "../parts/SourceBadge";
import { ScoreChip, ScoreLabel } from "../parts/score";
import { ApplyQuestion } from "./ApplyQuestion";
import { descriptionParts } from "./description";
import "./drawer.css";
import { JobTailorActions } from "./JobTailorActions";
import { useJobRecord } from "./use-job-record";

const QUESTION_AFTER_MS = 500;
const FOCUSABLE = 'button:enabled, a[href], input:enabled, summary, [tabindex]:not([tabindex="-1"])';

/** The page behind stands still, and the keyboard stays inside, while nothing lies above the drawer. */
function useDrawerKeys(onEscape: () => void) {
  const panel = useRef<HTMLDivElement>(null);
  const pressedEscape = useEffectEvent(onEscape);

  useEffect(() => {
    const restoreFocus = rememberFocus();
    const { overflow } = document.body.style;
    document.body.style.overflow = "hidden";
    panel.current?.querySelector<HTMLElement>(".drawer-close")?.focus();
    return () => {
      document.body.style.overflow = overflow;
      restoreFocus();
    };
  }, []);

  useEffect(() => {
    const pressed = (event: KeyboardEvent) => {
      const element = panel.current;
      const above = event.target instanceof Element && event.target.closest('[role="dialog"]');
      if (!element || (above && above !== element) || document.documentElement.classList.contains("zmm-on")) return;
      if (event.key === "Escape") pressedEscape();
      else cycleFocus(event, [...element.querySelectorAll<HTMLElement>(FOCUSABLE)]);
    };
    document.addEventListener("keydown", pressed);
    return () => document.removeEventListener("keydown", pressed);
  }, []);
  return panel;
}

/** One job in full, at the right edge of whatever screen opened it. The host gives every job a drawer of its own. */
export function JobDrawer(inputs: ScreenInputs["JobDrawer"]) {
  const { job, onClose, saved, onSave, match, profile, onImproveCv } = inputs;
  const { description, application, recordApply } = useJobRecord(job);
  const [asking, setAsking] = useState(false);
  const panel = useDrawerKeys(onClose);
  const posting = safeHref(job.url);

  return (
    <>
      {/* biome-ignore lint/a11y/noStaticElementInteractions: Escape and the close button do the same from the keyboard */}
      {/* biome-ignore lint/a11y/useKeyWithClickEvents: as above */}
      <div className="drawer-back" onClick={onClose} />
      <div ref={panel} className="drawer" role="dialog" aria-modal="true" aria-label={job.title}>
        <header className="drawer-head">
          <span className="upper dim">Job details</span>
          <button type="button" className="drawer-close" data-close aria-label="Close job details" onClick={onClose}>
            <Icon.x width="18" />
          </button>
        </header>
        <div className="drawer-body">
          <div className="drawer-hero">
            <CompanyMark name={job.company} size={56} logoUrl={job.logoUrl} />
            <div>
              <SourceBadge source={job.source} />
              <p translate="no">{job.company}</p>
              <h2 translate="no">{job.title}</h2>
            </div>
            {match && <ScoreChip score={match.score} />}
          </div>
          <Facts job={job} />
          <JobIntel job={job} />
          {job.salaryMin ? (
            <p className="card drawer-salary">
              <Icon.cash width="18" /> <Salary job={job} /> <span className="dim">estimated range</span>
            </p>
          ) : null}
          {match && <MatchCard match={match} />}
          <section>
            <h3>
              <span>About the role</span> {description.loading && <CeSpin />}
            </h3>
            <JobDescription text={description.text} loading={description.loading} />
          </section>
          <Skills job={job} match={match} own={profile?.skills ?? []} />
        </div>
        <footer className="drawer-foot">
          {onImproveCv && <JobTailorActions job={job} onReview={onImproveCv} />}
          {application && <ApplicationLine application={application} />}
          <div className="drawer-actions">
            <button type="button" className="btn" aria-pressed={saved} onClick={() => onSave(job.id)}>
              {saved ? <Icon.bookmarkOn /> : <Icon.bookmark />}
              <span>{saved ? "Saved" : "Save"}</span>
            </button>
            {posting ? (
              <a
                className="btn btn-coral"
                href={posting}
                target="_blank"
                rel="noreferrer"
                onClick={() => setTimeout(() => setAsking(true), QUESTION_AFTER_MS)}
              >
                <ApplyLabel job={job} application={application} />
              </a>
            ) : (
              <span className="btn btn-coral" aria-disabled="true">
                <ApplyLabel job={job} application={application} />
              </span>
            )}
          </div>
        </footer>
      </div>
      {asking && <ApplyQuestion job={job} onAnswer={recordApply} onClose={() => setAsking(false)} />}
    </>
  );
}

function ApplyLabel({ job, application }: { job: JobRecord; application: JobApplication | null }) {
  const board = SOURCES[job.source]?.label;
  return (
    <>
      <span>
        <span>{application?.application_status === "applied" ? "Apply again" : "Apply"}</span>
        {board && (
          <>
            {" "}
            <span>on</span> <span translate="no">{board}</span>
          </>
        )}
      </span>
      <Icon.external />
    </>
  );
}

function Facts({ job }: { job: JobRecord }) {
  return (
    <p className="drawer-facts">
      <span className="pill" translate="no">
        <Icon.pin /> {job.location}
      </span>
      {job.remote && <span className="pill blue">Remote-friendly</span>}
      <span className="pill">
        <Icon.briefcase /> <span>{job.seniority}</span> · <span>{job.type}</span>
      </span>
      <span className="pill">
        <Icon.clock /> <span>{ago(job.posted)}</span>
      </span>
    </p>
  );
}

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

function MatchCard({ match }: { match: JobMatch }) {
  return (
    <section className="card drawer-match">
      <h3>
        <Icon.sparkle width="17" /> <span>{match.label || ScoreLabel(match.score)}</span> · <span>ATS score</span>
      </h3>
      {match.reasoning && <p>{match.reasoning}</p>}
      {match.components && (
        <dl>
          {Object.entries(match.components).map(([key, points]) => (
            <div key={key}>
              <dt>{PART_NAMES[key as MatchPart]}</dt>
              <dd className="num">{points}</dd>
            </div>
          ))}
        </dl>
      )}
    </section>
  );
}

function JobDescription({ text, loading }: { text: string; loading: boolean }) {
  const parts = descriptionParts(text ?? "");
  if (!parts.length) {
    return (
      <p className="dim">
        {loading
          ? "Loading the full description…"
          : "No description provided. Open the original posting for more details."}
      </p>
    );
  }
  const drawn: Record<(typeof parts)[number]["kind"], (text: string) => ReactNode> = {
    heading: (line) => <h4>{line}</h4>,
    bullet: (line) => <p className="bullet">{line}</p>,
    text: (line) => <p>{line}</p>,
  };
  return (
    <div className="drawer-text" translate="no">
      {parts.map((part, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: lines of one text can repeat and never move
        <div key={at}>{drawn[part.kind](part.text)}</div>
      ))}
    </div>
  );
}

function Skills({ job, match, own }: { job: JobRecord; match: JobMatch | undefined; own: readonly string[] }) {
  const skills = (job.skills ?? []).filter((skill) => typeof skill === "string" && skill.trim());
  if (!skills.length) return null;
  const found = match?.matchedSkills?.map((skill) => skill.toLowerCase());
  const isMatched = (skill: string) => (found ? found.includes(skill.toLowerCase()) : own.includes(skill));
  return (
    <section>
      <h3>Skills</h3>
      <ul className="drawer-skills" translate="no">
        {skills.map((skill) => (
          <li key={skill} className={isMatched(skill) ? "pill green" : "pill"}>
            {isMatched(skill) ? `✓ ${skill}` : skill}
          </li>
        ))}
      </ul>
    </section>
  );
}

function ApplicationLine({ application }: { application: JobApplication }) {
  if (application.application_status !== "applied") {
    return (
      <p className="drawer-applied dim">
        <Icon.clock width="15" /> <span>Not applied yet</span>
      </p>
    );
  }
  return (
    <p className="drawer-applied good">
      <Icon.check width="15" /> <span>Applied</span>
      {application.applied_on && (
        <>
          <span>on</span> <time translate="no">{ceDate(application.applied_on)}</time>
        </>
      )}
      {application.user_confirmation_sent_resume_cv !== false && <span>· CV sent</span>}
    </p>
  );
}
