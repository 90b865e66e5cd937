import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { JobToTailor } from "../../core/contract/jobs";
import { isOwnPosting } from "../../core/jobs/own-posting";
import { useAuth } from "../access/auth";
import type { ScreenProps } from "../common/screens";
import { whenPublished } from "../common/surface";
import { mayLoseChanges } from "../common/use-leave-warning";
import { useMovingHome } from "../common/use-moving-home";
import { CompanyMark } from "../jobs/parts/CompanyMark";
import { JobIntel } from "../jobs/parts/JobIntel";
import { ZmDialog } from "../kit/dialog/ZmDialog";
import { Notice } from "../kit/notice/Notice";
import { useWorkspaceMount } from "../kit/viewer/use-workspace-mount";
import { nextToAnswer } from "./plan/choices";
import type { Stage } from "./plan/stage";
import { TlPrioritiesDialog } from "./plan/TlPrioritiesDialog";
import { ResultView } from "./result/ResultView";
import { Suggestions } from "./Suggestions";
import { PlanButton } from "./start/PlanPreview";
import { StartView } from "./start/StartView";
import TL_CSS from "./tailoring.css?inline";
import { useTailoring } from "./use-tailoring";
import { Loading, Working } from "./waiting";

export { TL_CSS };

type Props = ScreenProps["CvImproveDialog"];

/** Tailors the résumé to one job: where it stands, what could change, the run, and the copy with its letter. */
export function CvImproveDialog(props: Props) {
  const { account } = useAuth();
  return <JobTailoring key={`${account?.id} ${props.job.id}`} {...props} />;
}

function JobTailoring({ job, onClose, go, mediaPlayer }: Props) {
  const tailoring = useTailoring(job);
  const { phase, status, result, advice, error, planning } = tailoring;
  /** Where the plan's dialog has opened, while it is open. */
  const [planAt, setPlanAt] = useState<Stage>();
  const mount = useWorkspaceMount();
  const portalTarget = useMovingHome(mediaPlayer ? mount : undefined);
  const head = useRef<HTMLDivElement>(null);
  const hasUnsavedText = useRef(false);

  const mayClose = () => !(hasUnsavedText.current || planning.isUnsaved) || mayLoseChanges();
  const close = () => mayClose() && onClose();

  function apply(mode?: "stronger") {
    if (hasUnsavedText.current && !mayLoseChanges()) return;
    setPlanAt(undefined);
    void tailoring.tailor(mode);
  }

  const openPlan = (at: Stage = "changes") => (planning.plan ? setPlanAt(at) : void planning.load());

  function answer() {
    const { plan, choices } = planning;
    openPlan(plan?.questions.length ? nextToAnswer(plan, choices) : "changes");
  }

  async function makeMore() {
    const open = await whenPublished("zmOpenPackage");
    if (mayClose()) leave(() => open(go, { forMore: true }));
  }

  /** The dialog stays in the history, so that Back leads to it; the viewer's has no place there. */
  function leave(goOn: () => void) {
    if (mediaPlayer) onClose();
    goOn();
  }

  // The dialog hears Escape only while the focus is in it.
  const pressed = useEffectEvent(({ key }: KeyboardEvent) => key === "Escape" && planAt === undefined && close());
  useEffect(() => {
    const listener = (event: KeyboardEvent) => pressed(event);
    window.addEventListener("keydown", listener);
    return () => window.removeEventListener("keydown", listener);
  }, []);

  // Each phase takes away the button that led to it, and is read from its top.
  useEffect(() => {
    if (phase === "loading") return;
    head.current?.closest<HTMLElement>(".tl-shell")?.focus();
    head.current?.closest(".zmd-body")?.scrollTo?.({ top: 0 });
  }, [phase]);

  // "Nothing left to confirm" is only said when it is so.
  const isAllAnswered = advice.settled.length > 0 && planning.plan?.priorities.every(({ owner }) => owner === "we");
  const suggestions = (advice.suggestions.length > 0 || (phase === "start" && isAllAnswered)) && (
    <Suggestions advice={advice} isLoading={planning.isLoading} onAnswers={answer} />
  );
  // After a refusal the advice is the news; after a run it would push the copy and its download out of sight.
  const isCopyFirst = phase === "result" && !advice.isRefusal;

  return (
    <>
      <ZmDialog
        art="tailor"
        wide
        className="tl-shell"
        title="Tailor your resume"
        surface="job-tailoring"
        portalTarget={portalTarget}
        onClose={close}
        isPlace={!mediaPlayer}
        actions={phase === "start" && status?.base && <PlanButton planning={planning} onClick={() => openPlan()} />}
      >
        <style>{TL_CSS}</style>
        <Notice reveal>{error}</Notice>
        <div ref={head} className="tl-head">
          <CompanyMark name={job.company} logoUrl={job.logoUrl} size={40} />
          <JobName job={job} />
          {phase === "loading" && (
            <span className="pill" role="status">
              Loading your plan…
            </span>
          )}
        </div>
        {!isCopyFirst && <JobIntel job={job} />}
        {!isCopyFirst && suggestions}
        {phase === "loading" && <Loading />}
        {phase === "start" && (
          <StartView
            {...{ status, planning }}
            onRetry={tailoring.loadStatus}
            onOpenCheck={() => leave(() => go("upload"))}
          />
        )}
        {phase === "working" && <Working company={job.company} />}
        {/* Only hidden during a run: if that fails, a letter in the making is still there. */}
        {result && (
          <div hidden={phase !== "result"}>
            <ResultView
              key={result.generatedCvId}
              {...{ job, planning, hasUnsavedText }}
              run={result}
              onChange={tailoring.changeResult}
              onOpenPlan={() => openPlan()}
              onAnswer={answer}
              onMakeMore={makeMore}
              onRewrite={() => apply()}
              setError={tailoring.setError}
            />
          </div>
        )}
        {isCopyFirst && !planning.open.length && suggestions}
        {isCopyFirst && <JobIntel job={job} />}
      </ZmDialog>
      {planAt !== undefined && planning.plan && (
        <TlPrioritiesDialog
          {...{ portalTarget }}
          begin={planAt}
          plan={planning.plan}
          choices={planning.choices}
          setChoices={planning.setChoices}
          onClose={() => setPlanAt(undefined)}
          onSaveAnswers={planning.save}
          onApply={() => apply(result && "stronger")}
        />
      )}
    </>
  );
}

function JobName({ job: { id, title, company } }: { job: JobToTailor }) {
  return (
    <p>
      {title ? <strong translate="no">{title}</strong> : <strong>This role</strong>}
      {company && <span translate="no">{`\u00a0· ${company}`}</span>}
      {isOwnPosting(id) && (
        <>
          {" · "}
          <span>Own JD</span>
        </>
      )}
    </p>
  );
}
