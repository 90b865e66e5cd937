// The tabs that say what a run has done and what it could not do.
import type { CvRecord } from "../../../core/contract/resume";
import type { TailoringRun } from "../../../core/contract/tailoring";
import { filled } from "../../../core/resume/cv-page";
import { addedSkills } from "../../../core/tailoring/added-skills";
import { textsOfDoc } from "../../../core/writing/resume/texts";
import { Button } from "../../kit/buttons/Button";
import { Disclosure } from "../../kit/disclosure/Disclosure";
import { Notice } from "../../kit/notice/Notice";
import { Card } from "../../kit/page/layout";
import { Lines } from "../Lines";
import type { Planning } from "../plan/use-plan";
import { SkillTags } from "../SkillTags";
import { TextPane } from "./TextPane";

/**
 * Upper limit for the validation issues listed in ChangedTab. The slice leaves a shorter list
 * whole and keeps the first six of a longer one, in the order the validation gives them.
 */
const ISSUES_SHOWN = 6;

/** The parts of a résumé that tailoring words. */
function tailoredText({ headline = "", profile = "", experience = [] }: CvRecord): string {
  // One heading line per role, followed by its bullets. Title "Baker", company "Korn" and dates
  // "2020" give "Baker — Korn (2020)"; with empty dates the && yields an empty string, so no empty
  // brackets are printed.
  const roles = experience.flatMap(({ title, company, dates, bullets }) => [
    filled([title, company]).join(" — ") + (dates && ` (${dates})`),
    ...bullets.map((bullet) => `• ${bullet}`),
  ]);
  // Headline and profile come before the roles, one text per line. Nothing else of the record gets
  // into the "After" pane, so a section missing there has not necessarily been dropped from the
  // resume.
  return filled([headline, profile, ...roles]).join("\n");
}

/**
 * The letter comes in beside the run, so the skills told in it follow the text the caller holds.
 * The right card shows exactly one of three outcomes: a failed validation lists its issues whether
 * or not the career is confirmed, and only a passed one goes on to ask about the confirmation.
 */
export function ChangedTab({ run, letter }: { run: TailoringRun; letter: string }) {
  // A run may lack isCareerConfirmed; that counts as not confirmed and leads to the request to
  // compare, not to the good notice.
  const { report, validation, originalText, cv, isCareerConfirmed } = run;
  // The skills are looked up in the texts of run.doc, whereas the "After" pane below is built from
  // run.cv. A change to one of the two does not show in the other.
  const { inResume, inLetter } = addedSkills({ report, resume: textsOfDoc(run.doc).join("\n"), letter });
  return (
    <>
      <div className="tl-two">
        <Card title="Now in your resume">
          {inResume.length > 0 && <SkillTags groups={[["new", inResume]]} />}
          {inLetter.length > 0 && (
            <>
              <p>Told in your letter:</p>
              <SkillTags groups={[["new", inLetter]]} />
            </>
          )}
          {!inResume.length && !inLetter.length && (
            <p>
              No new required skills — the ones this job asks for that you have were already there, or need you to
              confirm them.
            </p>
          )}
          <Lines lines={report.improvementsMade.filter((line) => !/^ATS \d/.test(line))} />
        </Card>
        <Card title="Checked against your original">
          {validation.ok && isCareerConfirmed && (
            <Notice kind="good">Every employer, title and date matches your original resume.</Notice>
          )}
          {validation.ok && !isCareerConfirmed && (
            <Notice kind="info">
              Please compare every employer, title and date with your original resume. You have not confirmed yet that
              we read them right.
            </Notice>
          )}
          {!validation.ok && (
            <>
              <p>Please look at these before you send it:</p>
              <Lines lines={validation.issues.slice(0, ISSUES_SHOWN)} />
            </>
          )}
        </Card>
      </div>
      {originalText && (
        <Disclosure title="Compare with the resume we started from">
          <div className="tl-two">
            <TextPane title="Before" text={originalText} />
            <TextPane title="After" text={tailoredText(cv)} />
          </div>
        </Disclosure>
      )}
    </>
  );
}

interface OpenProps {
  run: TailoringRun;
  planning: Planning;
  onAnswer: () => void;
}

/**
 * Lists what is still open after a run and offers the way to another one. The button stays
 * disabled without a plan and shows as busy while one loads.
 */
export function OpenTab({ run, planning: { plan, isLoading }, onAnswer }: OpenProps) {
  const { missing } = run.report.coverageAfter;
  // Only the priorities owned by "you" belong here, since the others are done by the rewrite. A
  // plan with Summary and Order for "we" and Sourdough for "you" leaves one line, Sourdough with
  // its change. Without a plan the list is empty.
  const needsYou = plan?.priorities.filter(({ owner }) => owner === "you") ?? [];
  return (
    <div className="tl-two">
      <Card title="Skills the job asks for that we couldn't add">
        {missing.length ? (
          <>
            <p>
              We only add what your resume or your answers support. If you have used one of these, say so — then tailor
              again.
            </p>
            <SkillTags groups={[["missing", missing]]} />
          </>
        ) : (
          <p>Nothing — every required skill is in the tailored resume.</p>
        )}
      </Card>
      <Card title="Only you can confirm">
        <Lines lines={needsYou.map(({ title, change }) => `${title} — ${change}`)} />
        {!needsYou.length && <p>No open questions.</p>}
        <Button small busy={isLoading} disabled={!plan} onClick={onAnswer}>
          Answer and tailor again
        </Button>
      </Card>
    </div>
  );
}
