/*
 * Shows how well the resume fits a job before tailoring: the chance, the share of the job's wishes
 * on the page, and the ATS score. Standing compares the resume as it stands with what confirmed
 * evidence would add, and hands the chance to TlChance for drawing. TlSkills is separate and takes
 * only the coverage, so it can sit in a card of its own.
 */
import type { SkillCoverage, TailoringStatus } from "../../../core/contract/tailoring";
import { Card, Stack } from "../../kit/page/layout";
import { Progress } from "../../kit/progress/Progress";
import { Figure } from "../Figure";
import { tlColor, tlLifted, tlPct } from "../measures";
import { SkillTags } from "../SkillTags";

/** Even a good match is far from 100, so the meter is full earlier. */
const METER_STRETCH = 1.6;

export function Standing({ status }: { status: TailoringStatus }) {
  // The chance may be absent and is compared with undefined, so a chance of 0 still gets its
  // figure. The type check on atsScore likewise lets a score of 0 appear as "ATS 0/100" and not as
  // a dash.
  const { chance, chanceHeld, coverage, atsScore, guidance } = status;
  const isLifted = tlLifted(status);
  // Either percentage can be undefined. The held one is mentioned only when it exceeds the shown
  // one, so equal values do not produce a sentence promising a gain.
  const [shown, held] = [tlPct(coverage), tlPct(status.coverageHeld)];
  return (
    <Card title="Where you stand">
      {chance !== undefined && (
        <TlChance before={chance} after={isLifted ? chanceHeld : undefined} label="job-fit signal" />
      )}
      {isLifted && (
        <p>
          <strong>{`${chance} from the resume as it stands`}</strong>
          {", "}
          <strong>{`${chanceHeld} counting what you have already confirmed`}</strong>
          {" — "}
          <span>tailoring works from the second, because it may use your evidence.</span>
        </p>
      )}
      {coverage.total > 0 && shown !== undefined && (
        <div className="tl-box">
          <strong>{`${shown}% tailored to this job`}</strong>
          <p>
            <span>{`${coverage.matched.length} of ${coverage.total} of what this job asks for is on the page.`}</span>{" "}
            {held !== undefined && held > shown && <span>{`With your confirmed evidence it reaches ${held}%.`}</span>}
          </p>
        </div>
      )}
      <div className="tl-box">
        <strong translate="no">{typeof atsScore === "number" ? `ATS ${atsScore}/100` : "ATS —"}</strong>
        {guidance ? (
          <p translate="no">{guidance.message}</p>
        ) : (
          <p>Whether a parser can read the page — separate from how well it answers this job.</p>
        )}
      </div>
    </Card>
  );
}

/**
 * Without an after value there is a single figure; with one, the before value is drawn beside it
 * and the meter follows the later value. Only the meter is stretched: a chance of 20 fills it to
 * 32, and 62.5 would fill it to 100, while number and colour keep the plain chance.
 */
function TlChance({ before, after, label }: { before: number; after: number | undefined; label: string }) {
  const chance = after ?? before;
  return (
    <Stack gap={2} className="tl-chance">
      <Figure before={after === undefined ? undefined : before} value={chance} colour={tlColor(chance)}>
        of 100
        <br />
        {label}
      </Figure>
      <Progress value={chance * METER_STRETCH} color={tlColor(chance)} />
      <p className="tl-note">
        An estimate, not a prediction: it follows how much of what this job requires your resume shows. Use it to see
        what a change does.
      </p>
    </Stack>
  );
}

export function TlSkills({ coverage: { matched, partial, missing, total } }: { coverage: SkillCoverage }) {
  // Leaves early for a total of 0, which would otherwise read "0 of 0 required skills found".
  if (!total) return <p>This posting names no specific skills, so the overall fit decides.</p>;
  // Related skills are counted apart from the found ones and never added to them.
  return (
    <>
      <p>
        {partial.length
          ? `${matched.length} of ${total} required skills found, ${partial.length} more in related wording.`
          : `${matched.length} of ${total} required skills found.`}
      </p>
      <SkillTags
        groups={[
          ["found", matched],
          ["related", partial],
          ["missing", missing],
        ]}
      />
    </>
  );
}
