/*
 * Draws one step of the guided road at a time, with the rail, the notices and the guide around it.
 * Step, work and run come from useWizard; the screens get callbacks that change this state and
 * move on, so they need not know each other. A case study that waits for its subject is asked
 * about in a dialog above whichever step is open. Until the work has loaded, a spinner takes the
 * place of the screen.
 */
import { useLayoutEffect, useRef, useState } from "react";
import type { CareerTarget } from "../../../core/contract/workspace";
import { openLayers } from "../../common/focus";
import type { ScreenProps } from "../../common/screens";
import { useStore } from "../../common/store";
import { WzCaseReview } from "../../documents/case-study/WzCaseReview";
import { Notice } from "../../kit/notice/Notice";
import { Spinner } from "../../kit/progress/Spinner";
import { useOwnCheck } from "../../workspace/import/use-own-check";
import { GuideHost } from "../guide/GuideHost";
import { WzResult } from "../package/WzResult";
import { addDoc, dropRun, retry } from "../run/generation";
import { caseReview, confirmedCards } from "../run/write";
import { WzPackage } from "../steps/choose/WzPackage";
import { WzEvidence } from "../steps/confirm/WzEvidence";
import { WzFindings } from "../steps/findings/WzFindings";
import { wzResumeFacts } from "../steps/goal/prefill";
import { WzGoal } from "../steps/goal/WzGoal";
import { WzMaterial } from "../steps/material/WzMaterial";
import { Rail, StepBar } from "./Rail";
import "./shell.css";
import { STEP } from "./steps";
import { useWizard } from "./use-wizard";

type Props = ScreenProps["EvidenceRoute"] & {
  /** Switches to all tools. */
  onAdvanced: () => void;
};

/** The guided road: five steps, one at a time, and the package that comes of them. */
export function CareerWizard({ atsState: lastCheck, onAdvanced, onDataDeleted, ...agent }: Props) {
  const { step, goStep, error, setError, work, loading, reload, change, setCards, run, createPackage } = useWizard();
  const { workspace: ws, cards, deliverables: dels } = work;
  // The goal, the material and the package choice all take this one and not lastCheck, since a
  // check may belong to another résumé than the one in the workspace.
  const atsState = useOwnCheck(lastCheck, ws);
  // Set while runCase in write.ts waits for an answer. Calling review.answer empties the store,
  // which closes the dialog, and lets the run go on; null gives the case study up. The dialog also
  // waits for loading to end, because its cards come from the work.
  const review = useStore(caseReview);
  const page = useRef<HTMLElement>(null);
  const [isEmptied, setEmptied] = useState(false);

  // Before the effects of the step, so that a dialog which opens with it takes the focus and hands it back here.
  // One that is open already keeps it.
  // biome-ignore lint/correctness/useExhaustiveDependencies: every step has a heading of its own
  useLayoutEffect(() => {
    if (openLayers().length) return;
    // While the spinner shows there is no heading and nothing happens; the change of loading runs
    // this again. Scrolling is left to goStep, which goes to the top itself.
    page.current?.querySelector<HTMLElement>(".wz-h")?.focus({ preventScroll: true });
  }, [step, loading]);

  const to = (next: number) => () => goStep(next);
  // The target is put into the work held here before the step changes, so that the next screen and
  // the rail do not show the earlier one.
  const saveAndGo = (next: number) => (target: CareerTarget) => {
    change({ target });
    goStep(next);
  };

  // The order matters. A deletion that fails throws before anything here is dropped. The run goes
  // before the reload, because a run that is still held would keep hasPackage true with no
  // documents left. The notice about the empty package is shown only at the goal.
  async function startOver() {
    await onDataDeleted();
    dropRun();
    await reload();
    goStep(STEP.goal);
    setEmptied(true);
  }

  function screen() {
    switch (step) {
      case STEP.goal:
        return <WzGoal {...{ ws, atsState, setError }} onSaved={saveAndGo(STEP.material)} />;
      // After a check the work is loaded again before the findings open, as they are read from it.
      // Skipping goes there directly.
      case STEP.material:
        return (
          <WzMaterial
            {...{ ws, atsState, setError }}
            onBack={to(STEP.goal)}
            onLinkedIn={change}
            onSkip={to(STEP.findings)}
            onChecked={() => reload().then(to(STEP.findings))}
          />
        );
      // Two ways to hand back a target: onKept stores it and stays on the step, onSaved stores it
      // and goes on to confirming.
      case STEP.findings:
        return (
          <WzFindings
            {...{ ws, setError, ...agent }}
            onBack={to(STEP.material)}
            goMaterial={to(STEP.material)}
            onKept={(target) => change({ target })}
            onSaved={saveAndGo(STEP.confirm)}
          />
        );
      case STEP.confirm:
        return (
          <WzEvidence
            {...{ ws, cards, setCards, setError, ...agent }}
            onBack={to(STEP.findings)}
            onNext={to(STEP.choose)}
          />
        );
      // No step is set here: createPackage starts the run and opens the package page itself.
      case STEP.choose:
        return (
          <WzPackage
            {...{ ws, cards, setError, ...agent }}
            home={wzResumeFacts(atsState).location}
            onBack={to(STEP.confirm)}
            onCreate={createPackage}
          />
        );
      // The package, step 5. Both retry and addDoc are given the current work and are not awaited;
      // their progress arrives through run.
      default:
        return (
          <WzResult
            {...{ run, dels, cards, ws, reload, goStep, onAdvanced, setError, ...agent }}
            onRetry={(task) => void retry(task, work)}
            onAddDoc={(kind) => void addDoc(kind, work)}
            onDataDeleted={startOver}
          />
        );
    }
  }

  // A run counts before its first document exists, so the package can be opened while it is being
  // written. During loading it is false even with a run.
  const road = { step, work, loading, goStep, hasPackage: !loading && (run !== null || dels.length > 0) };
  return (
    <div className="wrap wz-wrap">
      {/* The rail shows it, but narrow screens have no rail. */}
      <h1 className="sr-only">Build your application package</h1>
      <Rail {...road} />
      <section className="wz-page" ref={page}>
        <StepBar {...road} />
        <Notice reveal>{error}</Notice>
        <Notice kind="good">{isEmptied && step === STEP.goal && "Your application package is empty again."}</Notice>
        {loading ? (
          <div className="wz-loading" role="status" aria-label="Loading…">
            <Spinner size={24} />
          </div>
        ) : (
          <GuideHost {...{ step, work, goStep, isEmptied }}>{screen()}</GuideHost>
        )}
      </section>
      {review && !loading && (
        <WzCaseReview
          cards={confirmedCards(cards)}
          initial={review.initial}
          onSaved={(saved) => setCards((all) => all.map((card) => (card.id === saved.id ? saved : card)))}
          onDone={review.answer}
        />
      )}
    </div>
  );
}
