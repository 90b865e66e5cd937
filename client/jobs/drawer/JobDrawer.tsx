/*
 * Lays out one job in a side panel: its facts, salary, match, description and skills in the body,
 * the tailoring and applying buttons at the foot. The description is loaded once here and handed
 * both to the text section and to ApplyActions, which searches it for an email address. On a phone
 * the body also holds an empty element, into which the foot's components move their secondary
 * content through a portal. Without a match the score, the match card and the scored skill marks
 * fall away, and the profile's skills are compared instead.
 */
import { useId, useState } from "react";
import type { JobRecord } from "../../../core/contract/jobs";
import type { ScreenProps } from "../../common/screens";
import { dotted } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { Icon } from "../../kit/icons";
import { Row, Stack } from "../../kit/page/layout";
import { Spinner } from "../../kit/progress/Spinner";
import { SidePanel } from "../../kit/side-panel/SidePanel";
import { ago } from "../data";
import { askForPosting } from "../own/open-posting";
import { CompanyMark } from "../parts/CompanyMark";
import { JobIntel } from "../parts/JobIntel";
import { JobPlace } from "../parts/JobPlace";
import { Salary } from "../parts/Salary";
import { SourceBadge } from "../parts/SourceBadge";
import { ScoreChip } from "../parts/score";
import { useMedia } from "../parts/use-media";
import { ApplyActions } from "./ApplyActions";
import "./drawer.css";
import { JobDescription } from "./JobDescription";
import { JobTailorActions } from "./JobTailorActions";
import { MatchCard } from "./MatchCard";
import { useDescription } from "./use-description";

/** One job in full, at the right edge of whatever screen opened it. The host gives every job a drawer of its own. */
export function JobDrawer({ job, match, profile, ...props }: ScreenProps["JobDrawer"]) {
  const { onClose, saved, onSave, onImproveCv } = props;
  const titleId = useId();
  // Read once per mounted drawer: showing another job in the same instance would keep the first
  // job's text, hence the need for a drawer per job.
  const description = useDescription(job);
  const isPhone = useMedia("(max-width: 560px)");
  // State and not a ref object, because the foot must render again once the element exists. On a
  // phone the first render has null here and keeps everything at the foot; React then passes the
  // element to setOverflow and the extras move into it.
  const [overflow, setOverflow] = useState<HTMLElement | null>(null);
  // Tailoring appears only when the host passes onImproveCv, as its result has nowhere to open
  // otherwise.
  const actions = (
    <>
      {onImproveCv && <JobTailorActions {...{ job, overflow }} onReview={onImproveCv} />}
      <ApplyActions {...{ job, overflow, saved, onSave }} text={description.text} />
    </>
  );

  return (
    <SidePanel
      title="Job details"
      labelledBy={titleId}
      closeLabel="Close job details"
      onClose={onClose}
      isPlace
      actions={actions}
    >
      <Stack gap={5} className="drawer">
        <div className="drawer-hero">
          <CompanyMark name={job.company || job.title} size={56} logoUrl={job.logoUrl} />
          <div>
            <SourceBadge source={job.source} />
            <p translate="no">{job.company}</p>
            <h2 id={titleId} translate="no">
              {job.title}
            </h2>
          </div>
          {match && <ScoreChip score={match.score} />}
        </div>
        <Facts job={job} />
        {isPhone && <div ref={setOverflow} className="lay-stack drawer-overflow" />}
        <JobIntel job={job} />
        {job.salaryMin ? (
          <p className="card drawer-salary">
            <Icon.cash /> <Salary job={job} /> <span className="dim">as stated in the posting</span>
          </p>
        ) : null}
        {match && <MatchCard match={match} />}
        <section>
          <h3>
            <span>About the role</span> {description.loading && <Spinner />}
          </h3>
          <JobDescription {...description} />
          {job.sourceType === "USER_CAPTURED_JD" && (
            <Button variant="link" onClick={() => askForPosting(job)}>
              Correct or delete this posting
            </Button>
          )}
        </section>
        <Skills
          job={job}
          matched={match?.matchedSkills}
          near={[...(match?.relatedSkills ?? []), ...(match?.closeSkills ?? []).map(({ skill }) => skill)]}
          own={profile?.skills}
        />
      </Stack>
    </SidePanel>
  );
}

/**
 * Pills for place, remote work and kind of work are left out when the job has no value for them;
 * the age of the posting is always shown.
 */
function Facts({ job }: { job: JobRecord }) {
  // Job descriptions that people saved themselves may say little.
  const work = dotted(job.seniority, job.type);
  return (
    <Row gap={2}>
      {job.location && (
        <span className="pill drawer-place">
          <Icon.pin /> <JobPlace location={job.location} />
        </span>
      )}
      {job.remote && <span className="pill blue">Remote-friendly</span>}
      {work && (
        <span className="pill">
          <Icon.briefcase /> <span>{work}</span>
        </span>
      )}
      <span className="pill">
        <Icon.clock /> <span>{ago(job.posted)}</span>
      </span>
      {job.sample && <span className="pill amber">Sample posting</span>}
    </Row>
  );
}

interface SkillsProps {
  job: JobRecord;
  /**
   * Undefined means that there is no score, while an empty list means that a score found nothing.
   * Skills treats the two differently.
   */
  matched: readonly string[] | undefined;
  /** Found in other words, or something close to them. */
  near: readonly string[];
  /**
   * Consulted only while matched is undefined.
   */
  own: readonly string[] | undefined;
}

/** A score says which skills it found; without one the résumé must name a skill as the posting does. */
function Skills({ job, matched, near, own = [] }: SkillsProps) {
  // Blank entries are dropped first, so a job whose skills are all blank shows no section, not a
  // heading over nothing.
  const skills = (job.skills ?? []).filter((skill) => skill.trim());
  if (!skills.length) return null;
  const found = matched?.map((skill) => skill.toLowerCase());
  // Scored skills compare without regard to case: matched "React" marks the posting's "react". The
  // profile's own skills must agree to the letter, so there "React" leaves "react" unmarked. An
  // empty matched list still counts as a score and does not fall back to own.
  const isFound = (skill: string) => (found ? found.includes(skill.toLowerCase()) : own.includes(skill));
  return (
    <section>
      <h3>Skills</h3>
      <Row as="ul" gap={2} translate="no">
        {skills.map((skill) => {
          // Found is tested before near, so a skill in both lists gets the green tick. The near
          // test is case-sensitive.
          if (isFound(skill)) return <li key={skill} className="pill green">{`✓ ${skill}`}</li>;
          if (near.includes(skill)) return <li key={skill} className="pill blue">{`≈ ${skill}`}</li>;
          return (
            <li key={skill} className="pill">
              {skill}
            </li>
          );
        })}
      </Row>
    </section>
  );
}
