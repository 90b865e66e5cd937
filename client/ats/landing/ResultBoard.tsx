/*
 * Lays out a finished check as one card: score, partial scores, parsed fields, profile and fixes.
 * Two sources feed it at different times. The quick result is there from the start and fills the
 * score, the groups, the parse map and the fixes, while the profile and the matching jobs wait for
 * the state of the full analysis. Until that comes, the profile section and the job button show a
 * waiting view, or give way to a failure. Nothing is stored here: each action goes up through a
 * callback in the props.
 */
import type { ReactNode } from "react";
import { jobsAmong } from "../../../core/ats/years-worked";
import type { AtsProfile, AtsState } from "../../../core/contract/ats";
import type { JobRecord } from "../../../core/contract/jobs";
import { LEAST_MATCH } from "../../../core/jobs/match/weights";
import { useAuth } from "../../access/auth";
import { localNumber } from "../../common/lang";
import { oneOrMany, s } from "../../common/texts";
import { PostingLink } from "../../jobs/own/PostingLink";
import { Button } from "../../kit/buttons/Button";
import { Disclosure } from "../../kit/disclosure/Disclosure";
import { Icon } from "../../kit/icons";
import { Notice } from "../../kit/notice/Notice";
import { Row } from "../../kit/page/layout";
import { Skeleton } from "../../kit/progress/Skeleton";
import { Spinner } from "../../kit/progress/Spinner";
import { Joined } from "../parts/Joined";
import { ZmParseMap } from "../parts/ParseMap";
import { jobsThatFit } from "../pipeline/state";
import { JlBarFill, JlDial } from "./dial";
import { bestInReach, headlineOf, isScan, outlookOf, type QuickCheckSummary, verdictOf } from "./quick-check";

/**
 * Skills beyond this number are told as a count: 14 skills give ten pills and one that says “and 4
 * more”.
 */
const SKILLS_SHOWN = 10;
/**
 * Passed checks beyond these are left out without a count, unlike the skills.
 */
const GOOD_POINTS_SHOWN = 4;

/**
 * ResultBoard passes these props on whole to WayOn, so a new field reaches both. In failure and
 * unsaved the empty string means that nothing went wrong, and both are tested for truth.
 */
interface BoardProps {
  fileName: string;
  result: QuickCheckSummary;
  /** Made at an earlier visit. */
  restored: boolean;
  /** What the full analysis found out, once it has ended. */
  state: AtsState | null;
  /** Why there will be no profile. */
  failure: string;
  /** Why the check is not kept; "" while it is. */
  unsaved: string;
  /**
   * Placed as it is in the header, just before the button for another resume.
   */
  shelf: ReactNode;
  onAdd: () => void;
  /**
   * Called from two buttons, one beside the score and one at the foot. Both are gone while unsaved
   * holds a reason.
   */
  onFullResult: () => void;
  /**
   * Receives the job that bestInReach picked, so the button for it exists only when there is one.
   */
  onOpen: (job: JobRecord) => void;
}

/** What the check found, from the score down to what to do next. */
export function ResultBoard(props: BoardProps) {
  // The props are also kept whole, because WayOn needs all of them.
  const { fileName, result, restored, state, failure, unsaved, shelf, onAdd } = props;
  // The account decides only whether the note about working without one is shown; the rest of the
  // board is the same for everybody.
  const { account } = useAuth();
  // Null before the state arrives and also for a state that carries no profile. The section below
  // tests the profile first, then the failure, then falls back to waiting, so a profile wins even
  // when a failure is set.
  const profile = state?.profile ?? null;
  return (
    <div className="card jl-board">
      <header className="jl-head">
        <strong translate="no">{fileName}</strong>
        <span className="dim">{`${result.words} word${s(result.words)}`}</span>
        {restored && <span className="pill">Your last check, kept in this browser</span>}
        <span className="space" />
        {shelf}
        <Button small variant="ghost" icon="upload" onClick={onAdd}>
          Add another resume
        </Button>
      </header>
      {unsaved && (
        <Notice kind="warn">
          <span>This check is not saved.</span> <span>{unsaved}</span>
        </Notice>
      )}
      <Score result={result}>
        <WayOn {...props} />
      </Score>
      {/* Of a text that is not there, these would count what cannot fail. */}
      {!isScan(result) && (
        <div className="jl-parts">
          <Parts result={result} />
        </div>
      )}
      <ZmParseMap map={result.parseMap} />
      <div className="jl-two">
        <section>
          <h3>{isScan(result) ? "What stands in the picture" : "How a system reads you"}</h3>
          <p className="dim">
            {isScan(result)
              ? "We could read it. A system sees none of it"
              : "What it pulled out of the text, before any person looks"}
          </p>
          {profile ? (
            <Profile profile={asFiled(profile, result)} />
          ) : failure ? (
            <Failed message={failure} />
          ) : (
            <Waiting />
          )}
        </section>
        <Fixes result={result} />
      </div>
      {/* The guided steps would begin with another resume, the one that is in work. */}
      {!unsaved && (
        <div className="jl-next">
          <div>
            <h3>Turn this into a resume that gets read</h3>
            <p className="dim">
              Guided mode starts from this check: it fixes what is holding the score back, asks where proof is missing
              and writes an ATS and a recruiter resume from facts you confirm.
            </p>
            {!account && (
              <p className="dim">A resume and its letter need no account; more documents need a free one.</p>
            )}
          </div>
          <Button onClick={props.onFullResult}>Get the full result</Button>
        </div>
      )}
    </div>
  );
}

/** The short road: from the score to the best job, where the resume is tailored. */
function WayOn({ state, failure, unsaved, onFullResult, onOpen }: BoardProps) {
  // Three outcomes follow from this. A job in reach gives the button. Without one, the spinner
  // shows only while there is neither a profile nor a failure. A profile with no job in reach
  // leaves the place empty, as the search is then over.
  const best = bestInReach(state);
  // Read only in the branch where a best job exists, so the 0 used for a missing state is not
  // shown.
  const fitting = state ? jobsThatFit(state) : 0;
  return (
    <div className="jl-way">
      {best ? (
        <button type="button" className="btn btn-coral jl-best" onClick={() => onOpen(best.job)}>
          <span>
            <strong>{`${fitting} ${oneOrMany(fitting, "job fits", "jobs fit")}`}</strong>{" "}
            <span className="jl-from">{`${LEAST_MATCH}% or more`}</span>
            {/* Its score would stand beside the resume's, which is another one. */}
            <small>{`Begin with ${best.job.title}`}</small>
            {best.job.sample && <small>Sample jobs: the companies are invented</small>}
          </span>
          <Icon.arrowR />
        </button>
      ) : (
        !state?.profile &&
        !failure && (
          <p className="jl-looking dim" role="status">
            <Spinner /> <span>Looking for jobs that fit</span>
          </p>
        )
      )}
      <PostingLink />
      {!unsaved && (
        <Button variant="ghost" onClick={onFullResult}>
          Get the full result
        </Button>
      )}
    </div>
  );
}

/**
 * Takes the next steps as children, so it depends on nothing but the quick result. It passes the
 * final score to the dial, which does the counting up itself; the verdict and the outlook stand
 * there at once.
 */
function Score({ result, children }: { result: QuickCheckSummary; children: ReactNode }) {
  return (
    <div className="jl-score">
      <JlDial score={result.score} />
      <div>
        <h2>{verdictOf(result)}</h2>
        <p className="dim">{outlookOf(result)}</p>
        {children}
      </div>
    </div>
  );
}

/**
 * Shows percentages and counts as the check delivers them and works out none itself. Groups are
 * keyed by id, but facts and passed checks by their label, so a label must not occur twice within
 * its list.
 */
function Parts({ result }: { result: QuickCheckSummary }) {
  // Shown from the front in the order given. With nothing passed the whole line goes, so “Already
  // good” does not stand alone.
  const { passed } = result;
  return (
    <>
      <div className="jl-groups">
        {result.groups.map(({ id, label, hint, pct, pass, total }) => (
          <div key={id}>
            <div className="line">
              <strong>{label}</strong>
              <span className="num">{`${pct}%`}</span>
            </div>
            <div role="img" aria-label={`${label}: ${pct} percent, ${pass} of ${total} checks passed`}>
              <JlBarFill pct={pct} />
            </div>
            <p className="dim">
              {`${pass} of ${total} passed:`} <span className="jl-low">{hint}</span>
            </p>
          </div>
        ))}
      </div>
      <dl className="jl-figures">
        {result.facts.map(({ label, value }) => (
          <div key={label}>
            <dt>{label}</dt>
            <dd className="num">{value}</dd>
          </div>
        ))}
      </dl>
      {passed.length > 0 && (
        <p className="jl-good dim">
          <span>Already good:</span>{" "}
          <Joined by=" · ">
            {passed.slice(0, GOOD_POINTS_SHOWN).map((label) => (
              <span className="jl-low" key={label}>
                {label}
              </span>
            ))}
          </Joined>
        </p>
      )}
    </>
  );
}

/**
 * Replaces the profile only. The score comes from the quick check, which was finished before the
 * full analysis began, so a failure there does not touch it.
 */
function Failed({ message }: { message: string }) {
  return (
    <Notice kind="warn">
      <span>{message}</span> <span>The score above still stands.</span>
    </Notice>
  );
}

/**
 * Has no timer or end of its own: it goes when the parent receives a profile or a failure message.
 */
function Waiting() {
  return (
    <div className="jl-wait">
      <strong>
        <Spinner />
        <span>Reading your profile</span>
      </strong>
      <Skeleton />
    </div>
  );
}

/** Without what a system does not find in the file, as the list above has said. */
function asFiled(profile: AtsProfile, { parseMap }: QuickCheckSummary): AtsProfile {
  // Without a parse map this gives undefined, which counts as not lost, so the profile keeps its
  // values. A field that was partly read is not lost either; only “missing” is.
  const isLost = (field: string) => parseMap?.fields.some(({ id, status }) => id === field && status === "missing");
  // Builds a copy, so the profile held in the state stays as it is. The empty values are ones that
  // Profile handles: an empty location is left out, and an empty list of certificates shows as a
  // dash.
  return {
    ...profile,
    location: isLost("location") ? "" : profile.location,
    certifications: isLost("certifications") ? [] : profile.certifications,
  };
}

/**
 * Expects a profile that has been through asFiled. Given the raw one, it could show a location
 * that the parse map on the same board reports as not found.
 */
function Profile({ profile }: { profile: AtsProfile }) {
  const { skills, certifications, workHistory, years, seniority, location } = profile;
  // What counts as a role is left to jobsAmong, not to the length of workHistory. The callback
  // maps each entry to the names it wants, and an empty start date marks the entry as undated.
  const { length: roles } = jobsAmong(workHistory, ({ title, company, startDate }) => ({
    title,
    employer: company,
    isDated: startDate !== "",
  }));
  // May be empty. Then a sentence of our own takes its place, and that one may be translated,
  // while a title from the resume may not.
  const headline = headlineOf(profile);
  // A null in years means unknown and shows a dash, but 0 is a value and is shown. With years null
  // and three roles, both figures are dashes, though the second label still follows the count and
  // says “roles”. No skills show as 0, no certificates as a dash.
  const figures = [
    { label: oneOrMany(years ?? 0, "year of work", "years of work"), value: years === null ? "–" : localNumber(years) },
    // Where a job may have been missed, neither is counted.
    { label: oneOrMany(roles, "role", "roles"), value: years === null ? "–" : roles },
    { label: oneOrMany(skills.length, "skill", "skills"), value: skills.length },
    { label: oneOrMany(certifications.length, "certificate", "certificates"), value: certifications.length || "–" },
  ];
  return (
    <>
      <strong className="jl-headline" translate={headline ? "no" : undefined}>
        {headline || "No clear job title found"}
      </strong>
      <p className="dim">
        <Joined>
          {seniority && <span>{seniority}</span>}
          {location && <span translate="no">{location}</span>}
        </Joined>
      </p>
      <dl className="jl-figures">
        {figures.map(({ label, value }) => (
          <div key={label}>
            <dt>{label}</dt>
            <dd className="num">{value}</dd>
          </div>
        ))}
      </dl>
      {skills.length ? (
        <Row as="ul" gap={2} className="jl-skills">
          {skills.slice(0, SKILLS_SHOWN).map((skill) => (
            <li className="pill" key={skill} translate="no">
              {skill}
            </li>
          ))}
          {skills.length > SKILLS_SHOWN && <li className="pill">{`and ${skills.length - SKILLS_SHOWN} more`}</li>}
        </Row>
      ) : (
        <p>No skills list found. That is the first thing a system searches.</p>
      )}
    </>
  );
}

/**
 * Does not sort: the line about cost holds only if the issues arrive with the costliest first. The
 * numbers come from the position, so the first issue is 1, and they are hidden from screen
 * readers. An empty list means that no check left an issue.
 */
function Fixes({ result }: { result: QuickCheckSummary }) {
  const { issues } = result;
  return (
    <section>
      <h3>Fix these first</h3>
      <p className="dim">Ordered by how much they cost you</p>
      {issues.length ? (
        <ol className="jl-fixes">
          {issues.map(({ id, title, status, fix }, at) => (
            <li key={id} className={status}>
              <em aria-hidden="true">{at + 1}</em>
              <Disclosure look="inline" title={title}>
                <p className="dim">{fix}</p>
              </Disclosure>
            </li>
          ))}
        </ol>
      ) : (
        <p>Every check passed.</p>
      )}
    </section>
  );
}
