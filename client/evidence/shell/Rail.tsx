/*
 * Shows how far the person has come, as a rail beside the page or as a narrow bar in its place.
 * Both are drawn from the step and the work alone and hold no state; a press goes back through
 * goStep. The rail joins two measures: reachableStep decides what can be opened, and the summaries
 * decide what is ticked and which note stands under a title.
 */
import type { ReactNode } from "react";
import type { CareerWorkspace } from "../../../core/contract/workspace";
import { usePublished } from "../../common/surface";
import { Button } from "../../kit/buttons/Button";
import { ZmInfo } from "../../kit/notes/ZmInfo";
import { Progress } from "../../kit/progress/Progress";
import { type Step, Stepper } from "../../kit/stepper/Stepper";
import { wzHasLinkedIn } from "../steps/target";
import { reachableStep, STEP, stepSummaries, WZ_STEPS } from "./steps";

/**
 * The step is an index into WZ_STEPS, from 0 to 4, or 5 for the package page, which has no entry
 * there.
 */
interface Props {
  step: number;
  work: CareerWorkspace;
  loading: boolean;
  /** There are documents, or some are being written. */
  hasPackage: boolean;
  goStep: (step: number) => void;
}

/** The whole road beside the page: what is done, where the person is, and what is to come. */
export function Rail({ step, work, loading, hasPackage, goStep }: Props) {
  const OdalieMeetingBadge = usePublished("OdalieMeetingBadge");
  const summaries = stepSummaries(work);
  const reachable = reachableStep(work);
  // A country alone gives the goal a summary, which is then shown as its note, but without a role
  // the step gets no tick.
  const isSkipped = (at: number) => at === STEP.goal && !work.workspace?.target.roles;
  // The guide leads to any step, also past those that have not been taken.
  const hasResult = (at: number) => (at === STEP.choose ? hasPackage : Boolean(summaries[at]) && !isSkipped(at));

  // The order of the tests decides. The current step says so even during loading, and steps ahead
  // keep their hint even if they have a result. Only steps behind the person show what came of
  // them. The goal's summary is not to be translated, as it holds the role that was entered.
  function noteOf({ hint, time }: (typeof WZ_STEPS)[number], at: number): ReactNode {
    if (at === step) return `Now, about ${time}`;
    if (at > step || loading) return hint;
    const summary = summaries[at];
    if (!summary) return isSkipped(at) ? "Optional for this check" : hint;
    return (
      <span className="wz-rail-summary" title={summary} translate={at === STEP.goal ? "no" : undefined}>
        {summary}
      </span>
    );
  }

  // Being passed is not enough for a tick; there must be a result too. At the package with only a
  // role stored, the goal alone is ticked, and steps 2 to 4 stay disabled because the work reaches
  // no further than 1.
  const steps = WZ_STEPS.map((item, at) => ({
    id: String(at),
    label: item.title,
    note: noteOf(item, at),
    done: at < step && hasResult(at),
    disabled: loading || at > reachable,
  }));
  // Opened by hasPackage and not by reachableStep: a diagnosis makes step 5 reachable, but without
  // a document or a run there is nothing to show.
  const outcome: Step<string> = {
    id: String(STEP.package),
    label: "Your package",
    note: "Preview and download",
    icon: "file",
    disabled: !hasPackage,
  };
  // Shared by both steppers. The ids are the step numbers as text, so at step 5 the current mark
  // falls on the outcome and on none of the five.
  const road = { vertical: true, current: String(step), onOpen: (id: string) => goStep(Number(id)) };

  return (
    <div className="wz-rail">
      {OdalieMeetingBadge && <OdalieMeetingBadge variant="rail" />}
      <header>
        <b aria-hidden="true">Build your application package</b>
        <p>Five short steps, about ten minutes. We only use what you confirm, and we never invent a fact.</p>
      </header>
      <Stepper label="Progress" steps={steps} {...road} />
      {/* No step of the road: what it leads to. */}
      <Stepper label="Your package" steps={[outcome]} {...road} />
      <ZmInfo icon="file" title="What you get">
        {wzHasLinkedIn(work.workspace)
          ? "An ATS resume, a recruiter resume, LinkedIn text and interview cards, in the languages you pick."
          : "An ATS resume, a recruiter resume and interview cards, in the languages you pick."}
      </ZmInfo>
    </div>
  );
}

/** Stands in for the rail where that has no room. */
export function StepBar({ step, hasPackage, goStep }: Props) {
  // Undefined at step 5, which selects the package label and hides the button that leads there.
  // Step 2 reads "Step 3 of 5: What we found"; at the package, the bar's value is held at min(6,
  // 5) = 5.
  const current = WZ_STEPS[step];
  const label = current ? `Step ${step + 1} of 5: ${current.title}` : "Your package";
  return (
    <div className="wz-stepbar">
      <Progress label={label} value={Math.min(step + 1, WZ_STEPS.length)} max={WZ_STEPS.length} />
      {current && hasPackage && (
        <Button small icon="file" onClick={() => goStep(STEP.package)}>
          Your package
        </Button>
      )}
    </div>
  );
}
