/*
 * Shows the change plan on the start page and the button that leads on to reviewing it. Both
 * exported components read the same planning state: PlanPreview lays out loading, error and plan,
 * and PlanButton words its label by them. Nothing is changed here; loading again and opening the
 * review are left to callbacks.
 */
import type { ChangePlan } from "../../../core/contract/tailoring";
import { oneOrMany } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { Notice } from "../../kit/notice/Notice";
import { Card } from "../../kit/page/layout";
import { Skeleton } from "../../kit/progress/Skeleton";
import { chosenChanges } from "../plan/choices";
import { useLevels } from "../plan/levels";
import type { Planning } from "../plan/use-plan";

export function PlanPreview({ planning: { plan, isLoading, error, load } }: { planning: Planning }) {
  const retry = (
    <Button small onClick={load}>
      Retry plan
    </Button>
  );
  // The three parts do not exclude each other: a plan already held stays visible under the
  // skeleton while a new one loads.
  return (
    <Card title="What to change first">
      {isLoading && <Skeleton />}
      <Notice action={retry}>{error}</Notice>
      {plan && <Plan {...plan} />}
    </Card>
  );
}

/**
 * Titles serve as list keys, so they must be unique within a plan, and each level needs an entry
 * in what useLevels returns.
 */
function Plan({ summary, priorities, questions }: ChangePlan) {
  const levels = useLevels();
  return (
    <>
      {summary && <p translate="no">{summary}</p>}
      <ul className="tl-rows">
        {priorities.map(({ level, owner, title, change }) => (
          <li key={title}>
            <div className="tl-row-head">
              <strong translate="no">{title}</strong>
              <span className={`pill ${levels[level].tone}`}>{levels[level].label}</span>
            </div>
            <p translate="no">{change}</p>
            <p className="tl-note">{owner === "we" ? "The rewrite does this" : "Needs you to confirm"}</p>
          </li>
        ))}
      </ul>
      {questions.length > 0 && (
        <p className="tl-box">
          {oneOrMany(
            questions.length,
            "1 question needs your experience before the rewrite.",
            `${questions.length} questions need your experience before the rewrite.`,
          )}
        </p>
      )}
    </>
  );
}

/**
 * The count covers the changes chosen, not all that were proposed. With a plan the label stays the
 * same during a reload, and only busy shows it.
 */
export function PlanButton({ planning, onClick }: { planning: Planning; onClick: () => void }) {
  const { plan, choices, isLoading } = planning;
  const without = isLoading ? "Preparing your job-specific plan…" : "Retry the change plan";
  return (
    <Button variant="coral" busy={isLoading} onClick={onClick}>
      {plan ? `Review selected changes (${chosenChanges(plan, choices).length}) & answers` : without}
    </Button>
  );
}
