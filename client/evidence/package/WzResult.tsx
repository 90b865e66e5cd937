/*
 * Draws the package page and ties its parts together. The run and the stored documents are merged
 * into ordered rows, and nearly everything else follows from these: the title, whether the page is
 * busy, which résumé opens by itself and which ones get scored. Scoring, rewriting, editing and
 * deleting all end in the same refresh, whose new documents flow back in as props. Scoring and
 * rewriting keep out of each other's way: a rewrite pauses new checks, and running checks disable
 * the rewrite button.
 */
import { useEffect, useEffectEvent, useState } from "react";
import type { EvidenceCard } from "../../../core/contract/workspace";
import { messageOf, oneOrMany } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { Stack } from "../../kit/page/layout";
import { Progress } from "../../kit/progress/Progress";
import { ZMTailor } from "../../tailoring/background";
import { CePrivacyTab } from "../../workspace/data/CePrivacyTab";
import { isCurrent } from "../../workspace/parts/replaced";
import { DID_NOT_WORK } from "../../workspace/parts/use-work";
import { WordingProgress } from "../../workspace/parts/WordingProgress";
import { WzJobPicks } from "../picks/panel/WzJobPicks";
import { targetOf } from "../picks/rounds/target";
import { useSavedRounds } from "../picks/saved/use-saved-rounds";
import { WzMatchBadge } from "../picks/saved/WzMatchBadge";
import { WzMatchesReport } from "../picks/saved/WzMatchesReport";
import { wzPrepareChecks } from "../recheck/check";
import { documentTasks, type GenerationRun, hasStopped, isUnderWay } from "../run/tasks";
import { confirmedCards } from "../run/write";
import { STEP } from "../shell/steps";
import { AgentCard } from "../steps/parts/AgentCard";
import "../steps/parts/parts.css";
import { WzMore } from "../steps/parts/WzMore";
import type { AgentProps } from "../steps/props";
import { DeleteCaseStudy } from "./DeleteCaseStudy";
import { DocumentList } from "./DocumentList";
import type { RowContext } from "./DocumentRow";
import { DocumentViewer } from "./DocumentViewer";
import { NextSteps } from "./NextSteps";
import "./package.css";
import { OwnCorrections } from "./OwnCorrections";
import { PackageDownload } from "./PackageDownload";
import { RewriteBoth, useRewriteBoth } from "./RewriteBoth";
import { RunSummary } from "./RunSummary";
import { isScored, type Row, rowsOf, wzOrderRows } from "./rows";
import { useScoring } from "./use-scoring";
import { useViewer } from "./use-viewer";

/**
 * The three omitted members are made by the page itself and added again when it hands its props to
 * the document list.
 */
interface Props extends AgentProps, Omit<RowContext, "viewer" | "scoring" | "onDelete"> {
  run: GenerationRun | null;
  cards: readonly EvidenceCard[];
  onAdvanced: () => void;
  onDataDeleted: () => Promise<void>;
}

/**
 * Work under way outranks the rest: with one document being written and another stopped, the title
 * still says that the package is being built. The stopped one is counted in the title only when
 * nothing is being written any more.
 */
function wordsFor(rows: readonly Row[]): { title: string; lead: string } {
  if (rows.some(isUnderWay)) {
    return {
      title: "Building your application package",
      lead: "You can stay on this page while each document is written. Finished ones open straight away.",
    };
  }
  if (!rows.length) return { title: "No documents yet", lead: "Choose your documents on page 5 to create them." };
  const stopped = rows.filter(hasStopped).length;
  return {
    title: stopped
      ? `Your application package. ${stopped} ${oneOrMany(stopped, "document needs", "documents need")} attention.`
      : "Your application package",
    lead: "Open a document to preview, copy or download it.",
  };
}

/** The package page: every document with its state, while it is being written and afterwards. */
export function WzResult(props: Props) {
  const { run, dels, cards, ws, go, goStep, reload, setError } = props;
  // The order matters beyond the display, since the first finished row is the one that the run
  // summary opens.
  const rows = wzOrderRows(rowsOf(run, dels));
  const done = rows.filter(({ status }) => status === "done");
  const isBusy = rows.some(isUnderWay);
  const { title, lead } = wordsFor(rows);
  const target = targetOf(ws);
  const saved = useSavedRounds(target);

  // Catches its own failure and reports it, so those who await it, such as the rewrite and the
  // scoring, always get to their last steps.
  const refresh = () => reload().catch((failure) => setError(messageOf(failure, DID_NOT_WORK)));
  // Nothing is offered while a run goes on. Afterwards it is the first finished résumé in page
  // order, so the choice does not jump as documents arrive one by one.
  const viewer = useViewer(setError, isBusy ? undefined : done.find(isScored)?.delId);
  const rewrite = useRewriteBoth(dels, { language: ws?.target.language, setError, refresh });
  // One that is just being written anew need not be checked any more.
  const ready = dels.filter(({ id }) => done.some(({ delId }) => delId === id));
  // Awaits refresh before it marks a check as finished, so the row does not fall back to the old
  // state in between. The pause keeps it from checking revisions that a rewrite may still replace.
  const scoring = useScoring(ready, { ws, isPaused: rewrite.isRunning, onScored: refresh });
  // Joined into a string so that the effect runs when the kinds change and not at each render. One
  // kind in two languages comes twice, as in "ats_resume,ats_resume".
  const comingKinds = rows.flatMap((row) => (isUnderWay(row) && isScored(row) ? row.kind : [])).join();
  useEffect(() => {
    if (comingKinds) wzPrepareChecks(comingKinds.split(","));
  }, [comingKinds]);
  // A résumé that is tailored for one of the picks gets its row at once.
  const afterTailoring = useEffectEvent(() => ZMTailor.running() || refresh());
  // Subscribes once, while the effect event still sees the latest refresh. News that comes during
  // a tailoring is passed over; the list is loaded at news that finds none running.
  useEffect(() => ZMTailor.subscribe(() => void afterTailoring()), []);
  // The row whose deletion waits for a yes. Setting it opens the dialog and clearing it closes the
  // dialog, so the setter itself serves as the rows' delete action.
  const [toDelete, onDelete] = useState<Row>();

  function afterDeletion() {
    // Compared before toDelete is cleared. Another open document stays open.
    if (viewer.shown?.del.id === toDelete?.delId) viewer.close();
    onDelete(undefined);
    void refresh();
  }

  // The list, the viewer and the data box are there during a run too, while the download, the next
  // steps, the job picks and the two résumé boxes wait for its end. OwnCorrections is thus mounted
  // anew after a run and asks afresh.
  return (
    <div className="wz-result">
      <Stack gap={5}>
        <header className="wz-step-head">
          <h2 className="wz-h" tabIndex={-1}>
            {title}
          </h2>
          {!isBusy && done.length > 0 && <PackageDownload setError={setError} />}
          <p className="wz-lead">{lead}</p>
          {/* It comes late, and moves nothing that is pressed. */}
          <div className="wz-result-jobs">
            <WzMatchBadge round={saved.latest} title={target.title} go={go} />
          </div>
        </header>
        {isBusy && <RunProgress run={run} />}
        {isBusy && <WordingProgress />}
        {rows.length > 0 && <DocumentList rows={rows} isBusy={isBusy} page={{ ...props, viewer, scoring, onDelete }} />}
        <RunSummary run={run} dels={dels} onOpenFirst={() => done[0]?.delId && viewer.openDoc(done[0].delId)} />
        {!isBusy && done.length > 0 && (
          <NextSteps
            hasLinkedIn={done.some(({ kind }) => kind === "linkedin_pack")}
            hasTailored={dels.some(({ kind }) => kind === "tailored_resume")}
            worded={dels.filter(isCurrent).reduce((sum, { worded = 0 }) => sum + worded, 0)}
            go={go}
          />
        )}
        <AgentCard {...props} />
        {!isBusy && saved.hasFound && <WzMatchesReport onOpen={viewer.show} setError={setError} />}
        {!isBusy && <WzJobPicks ws={ws} go={go} />}
      </Stack>
      <DocumentViewer {...{ viewer, dels, cards }} onEdited={refresh} />
      <Stack>
        {!isBusy && <OwnCorrections dels={dels} onTaken={refresh} />}
        {!isBusy && <RewriteBoth rewrite={rewrite} disabled={scoring.checkingIds.length > 0} />}
        <WzMore title="Your data" tag="Export or delete">
          <Stack>
            <CePrivacyTab setError={setError} onDeleted={props.onDataDeleted} />
          </Stack>
        </WzMore>
        <footer className="wz-result-foot">
          <div>
            <Button variant="link" onClick={() => goStep(STEP.goal)}>
              Change answers
            </Button>
            <Button variant="link" onClick={() => goStep(STEP.confirm)}>
              Review evidence
            </Button>
            <Button variant="link" onClick={props.onAdvanced}>
              All tools
            </Button>
          </div>
          <Button
            icon="plus"
            disabled={isBusy}
            onClick={() => goStep(confirmedCards(props.cards).length ? STEP.choose : STEP.confirm)}
            {...(!rows.length && { variant: "coral" })}
          >
            Create more documents
          </Button>
        </footer>
      </Stack>
      {toDelete?.delId && (
        <DeleteCaseStudy
          row={toDelete}
          id={toDelete.delId}
          onDeleted={afterDeletion}
          onCancel={() => onDelete(undefined)}
        />
      )}
    </div>
  );
}

/**
 * Counts the run's own documents and not the rows, which may include older ones: a run of three
 * with one finished reads "1 of 3 ready", however long the list is. A stopped document stays in
 * the total but never counts as ready.
 */
function RunProgress({ run }: Pick<Props, "run">) {
  const tasks = documentTasks(run);
  const ready = tasks.filter(({ status }) => status === "done").length;
  return (
    <div role="status">
      <Progress label={`${ready} of ${tasks.length} ready`} value={ready} max={tasks.length} />
    </div>
  );
}
