/*
 * Shows one pick at length, with the same mark, star and handlers as its card. The values come
 * from the panel on each render, so a switch turned here shows its new state without a copy being
 * kept. `Fit` explains the score from the match alone, while `Description` loads the posting's
 * text by itself, so the rest can be read before that text arrives. Tailoring and the way to the
 * Jobs screen both close the dialog.
 */
import type { ReactNode } from "react";
import type { JobMatch, JobRecord } from "../../../../core/contract/jobs";
import { filled } from "../../../../core/resume/cv-page";
import type { Go } from "../../../common/screens";
import { JobDescription } from "../../../jobs/drawer/JobDescription";
import { useDescription } from "../../../jobs/drawer/use-description";
import { CompanyMark } from "../../../jobs/parts/CompanyMark";
import { JobIntel } from "../../../jobs/parts/JobIntel";
import { JobPlace } from "../../../jobs/parts/JobPlace";
import { Button } from "../../../kit/buttons/Button";
import { ZmDialog } from "../../../kit/dialog/ZmDialog";
import { Switch } from "../../../kit/fields/Switch";
import { ZmExample } from "../../../kit/notes/ZmExample";
import { Columns, Row, Stack } from "../../../kit/page/layout";
import { Progress } from "../../../kit/progress/Progress";
import { PostingLink, Score, shortDay } from "../parts";
import type { PickProps } from "./PickCard";
import "./pick-dialog.css";

/**
 * Counted in characters of the decoded text, not of the text as it was loaded.
 */
const LONGEST_DESCRIPTION = 2_400;

interface Props extends PickProps {
  /** The role that the picks are for. */
  title: string;
  go: Go;
  onClose: () => void;
}

/** One pick in full: why it fits, what is missing, and the posting's own words. */
export function WzPickDialog({ pick: { job, match }, mark, fav, title, go, onClose, ...on }: Props) {
  // Opens the Jobs screen with a search for this job. A job without a title is searched by the
  // role that the picks are for.
  function seeInJobs() {
    // A copy of the present address, so its other parameters stay; `set` replaces a `q` that is
    // already there.
    const address = new URL(location.href);
    address.searchParams.set("q", job.title || title);
    // Done before `go`, so that the search is in the address by the time the screen changes.
    // Replacing adds no step to the history, and the state kept there is passed on.
    history.replaceState(history.state, "", address);
    onClose();
    go("jobs");
  }

  // `on` gathers the three handlers left over from the props. The pills need `appliedOn` only for
  // the date: a job marked as applied without one just reads "Applied".
  return (
    <ZmDialog
      wide
      art="tailor"
      className="wz-pick-dialog"
      title={job.title ? <span translate="no">{job.title}</span> : "Job details"}
      onClose={onClose}
      actions={
        <>
          <Button onClick={seeInJobs}>See it in Jobs</Button>
          <PostingLink job={job} className="btn">
            Open the posting
          </PostingLink>
          <Button variant="coral" icon="bolt" onClick={on.onTailor}>
            {mark.tailored ? "Open my tailored resume" : "Tailor my resume for this job"}
          </Button>
        </>
      }
    >
      <div className="wz-pick-company">
        <CompanyMark name={job.company} logoUrl={job.logoUrl} size={40} />
        <p className="wz-pick-facts">
          {job.company && <span translate="no">{job.company}</span>}
          {job.location && <JobPlace location={job.location} />}
          {job.seniority && <span>{job.seniority}</span>}
        </p>
      </div>
      <JobIntel job={job} />
      <Columns least={200} gap={2} className="wz-pick-switches">
        <Switch label={fav ? "In your favourites" : "Save to favourites"} checked={fav} onChange={on.onFav} />
        <Switch label={mark.applied ? "Applied" : "Mark as applied"} checked={mark.applied} onChange={on.onApplied} />
      </Columns>
      {(job.sample || mark.applied || mark.tailored) && (
        <Row gap={2}>
          {job.sample && <span className="pill amber">Sample posting</span>}
          {mark.applied && (
            <span className="pill green">{mark.appliedOn ? `Applied on ${shortDay(mark.appliedOn)}` : "Applied"}</span>
          )}
          {mark.tailored && <span className="pill coral">Resume tailored for this job</span>}
        </Row>
      )}
      <Fit match={match} />
      <Part heading="About the role">
        <Description key={job.id} job={job} />
      </Part>
    </ZmDialog>
  );
}

/**
 * A part with nothing to say is left out with its heading, so a match with a bare score shows the
 * score, its bar and the label, or "Match" when the label is empty.
 */
function Fit({ match }: { match: JobMatch }) {
  const reasons = filled(match.whyMatches);
  // Keeps the rows that have a value. If only `seniorityFit` is given, say "Good", the result is
  // the single pair "Level", "Good". `as const` keeps each a pair and not a loose list of strings.
  const scoredBy = [
    { label: "Skills", value: match.experienceAlignment },
    { label: "Level", value: match.seniorityFit },
    { label: "Location", value: match.locationFit },
  ].flatMap(({ label, value }) => (value ? [[label, value] as const] : []));
  return (
    <>
      <div className="wz-pick-fit">
        <Score score={match.score} />
        <Progress value={match.score} color="var(--green)" />
        <strong>{match.label || "Match"}</strong>
      </div>
      {reasons.length > 0 && (
        <Part heading="Why it fits">
          <ul className="wz-pick-reasons">
            {reasons.map((reason) => (
              <li key={reason}>{reason}</li>
            ))}
          </ul>
        </Part>
      )}
      {match.matchedSkills.length > 0 && <Skills skills={match.matchedSkills} tone="green" />}
      {match.missingSkills.length > 0 && (
        <Part heading="Not in your resume yet">
          <Skills skills={match.missingSkills} tone="amber" />
        </Part>
      )}
      {scoredBy.length > 0 && <ZmExample title="How it was scored" rows={scoredBy} />}
    </>
  );
}

function Part({ heading, children }: { heading: string; children: ReactNode }) {
  return (
    <Stack as="section" gap={2}>
      <h3>{heading}</h3>
      {children}
    </Stack>
  );
}

/**
 * The skill is its own key, so a list is expected to name each skill once. The tone picks the
 * pill's colour: green for matched, amber for missing.
 */
function Skills({ skills, tone }: { skills: readonly string[]; tone: "green" | "amber" }) {
  return (
    <Row as="ul" gap={2}>
      {skills.map((skill) => (
        <li key={skill} className={`pill ${tone}`}>
          {skill}
        </li>
      ))}
    </Row>
  );
}

/** Boards write "&amp;" into plain text. Markup stays text: no "<" reaches the parser. */
const decoded = (text: string) =>
  new DOMParser().parseFromString(text.replaceAll("<", "&lt;"), "text/html").body.textContent;

/**
 * The dialog gives it the job's id as key, so another job starts with fresh state and does not
 * show the last one's text.
 */
function Description({ job }: { job: JobRecord }) {
  const { text, loading } = useDescription(job);
  // Decoded before it is measured and cut. The other way round, the cut could fall inside an
  // "&amp;" and leave half of it in the text.
  const whole = decoded(text);
  // A text of exactly 2,400 characters stays whole; one of 2,500 shows its first 2,400 and an
  // ellipsis.
  const shown = whole.length > LONGEST_DESCRIPTION ? `${whole.slice(0, LONGEST_DESCRIPTION)}…` : whole;
  return <JobDescription text={shown} loading={loading} />;
}
