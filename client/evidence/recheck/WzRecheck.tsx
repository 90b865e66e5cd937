/*
 * Runs a résumé through a check, a plan, a dialog and a proven change, then shows the outcome. The
 * start step scores the document and asks for a plan; a plan with fixes or questions opens
 * PlanDialog, otherwise the clean result appears at once. Saving in the dialog leads to improve,
 * which stores the input first and only then lets wzProve change the document. Review and outcome
 * are separate state, and each opens its own dialog while it is set.
 */
import { useState } from "react";
import type { AtsCheck } from "../../../core/contract/ats";
import type { DeliverableSummary } from "../../../core/contract/deliverable";
import type { RecheckPlan } from "../../../core/contract/recheck";
import type { Workspace } from "../../../core/contract/workspace";
import { wzParseClar } from "../../../core/evidence/clarifications";
import { ceApi } from "../../access/ce-api";
import { IconButton } from "../../kit/buttons/IconButton";
import { Icon } from "../../kit/icons";
import { Spinner } from "../../kit/progress/Spinner";
import { dropDraft, readDraft, useKeptDraft } from "../../workspace/parts/draft";
import { type SetError, useWork } from "../../workspace/parts/use-work";
import {
  type Answers,
  type Decisions,
  decisionsIn,
  draftOf,
  type SetDecisions,
  typingOver,
  useWzDecisions,
  wzSaveAnswers,
  wzSaveFindings,
} from "../steps/answers";
import type { ReviewIssue } from "../steps/findings/IssuesSlide";
import { WzReviewDialog } from "../steps/findings/WzReviewDialog";
import { wzCheckGenerated } from "./check";
import { type RecheckStep, WZ_STEP_WORDS, wzProve } from "./prove";
import { type RecheckOutcome, WzRecheckResult } from "./WzRecheckResult";

interface Props {
  del: Pick<DeliverableSummary, "id" | "kind" | "title" | "revision">;
  ws: Workspace | undefined;
  /** Reads the workspace again. */
  onUpdated: () => Promise<unknown>;
  setError: SetError;
}

interface Review {
  check: AtsCheck;
  plan: RecheckPlan;
  passed: string[];
}

/** "Check again" in a résumé's row: the check, the person's decisions and answers, the change, and what came of it. */
export function WzRecheck({ del, ws, onUpdated, setError }: Props) {
  const { id, title } = del;
  // Holds the last step reached and is not cleared afterwards; the tooltip reads it only while
  // busy.
  const [lastStep, setStep] = useState<RecheckStep>("checking");
  const [review, setReview] = useState<Review>();
  const [saveError, setSaveError] = useState("");
  const [outcome, setOutcome] = useState<RecheckOutcome>();
  const { busy, attempt } = useWork(setError);
  // A second work state, so that a failed save is reported inside the open dialog through
  // saveError and not through the row's setError.
  const saving = useWork(setSaveError);

  async function start() {
    setStep("checking");
    // The score is stored under the revision in del, and the workspace is read again before
    // planning, so the row can show the new score even if the plan then fails.
    const { check } = await wzCheckGenerated(del, ws);
    await onUpdated();
    setStep("planning");
    const { plan, passed } = await ceApi("ce_doc_recheck_plan", { id, check });
    // Clears the message of an earlier failed save, which would otherwise greet the person in the
    // newly opened dialog.
    setSaveError("");
    if (plan.fixes.length || plan.questions.length) setReview({ check, plan, passed });
    else setOutcome({ clean: true, after: check.score });
  }

  async function improve({ check, plan }: Review, decisions: Decisions, answers: Answers) {
    // What was typed exists nowhere else: when it cannot be saved, its dialog stays.
    const isSaved = await saving.attempt(async () => {
      // Both saves come before the document is touched. If the first one fails, the second is not
      // sent and the dialog stays open with what was entered.
      await wzSaveFindings(plan.fixes, decisions);
      await wzSaveAnswers(plan.questions, answers, "recheck");
    });
    if (!isSaved) return;
    // The drafts go only after both saves succeeded; until then they are the copy that the next
    // check starts from.
    dropDraft("recheck-answers");
    dropDraft("recheck-decisions");
    setReview(undefined);
    await attempt(async () => {
      // Passed as a function, because wzProve announces the improving step before it calls it. The
      // check sent here is the one the plan was made from, and its score is also the one that the
      // result is measured against.
      const change = async () => ({ label: "After the edits", ...(await ceApi("ce_doc_improve", { id, check })) });
      setOutcome(await wzProve(del, check, change, setStep));
      await onUpdated();
    });
  }

  return (
    <>
      {/* Not `disabled`, which would drop the focus that its dialogs hand back. */}
      <IconButton
        label={title ? `Check ${title} again` : "Check this resume again"}
        title="Check this resume the way an application system reads it"
        data-tip={busy ? WZ_STEP_WORDS[lastStep] : "Check this again"}
        data-tip-side="end"
        aria-disabled={busy || undefined}
        aria-busy={busy || undefined}
        onClick={() => busy || attempt(start)}
      >
        {busy ? <Spinner /> : <Icon.refresh />}
      </IconButton>
      {review && (
        <PlanDialog
          review={review}
          clarifications={ws?.target.clarifications}
          busy={saving.busy}
          error={saveError}
          onClose={() => setReview(undefined)}
          onSave={(decisions, answers) => improve(review, decisions, answers)}
        />
      )}
      {outcome && <WzRecheckResult del={del} done={outcome} onClose={() => setOutcome(undefined)} />}
    </>
  );
}

interface PlanProps {
  review: Review;
  clarifications: string | undefined;
  busy: boolean;
  error: string;
  onClose: () => void;
  onSave: (decisions: Decisions, answers: Answers) => void;
}

/**
 * Turns the plan into the shape that WzReviewDialog expects and keeps unsaved input as drafts.
 * Decisions and typed answers are held here and reach improve only through onSave.
 */
function PlanDialog({ review: { plan, passed }, clarifications, onSave, ...dialog }: PlanProps) {
  // What is entered and not saved is there again at the next check.
  const [begun] = useState(() => decisionsIn(readDraft("recheck-decisions")));
  const [decisions, setDecisions] = useWzDecisions(undefined, begun);
  // True from the start when a draft holds decisions. Otherwise it turns true at the first
  // decision, so that merely opening the dialog leaves an empty draft, not one made of the initial
  // decisions.
  const [hasDecided, setDecided] = useState(Object.keys(begun).length > 0);
  const decide: SetDecisions = (change) => {
    setDecisions(change);
    setDecided(true);
  };
  useKeptDraft("recheck-decisions", hasDecided ? draftOf(decisions) : {});

  const saved = wzParseClar(clarifications);
  const [typed, setTyped] = useState<Answers>(() => readDraft("recheck-answers"));
  useKeptDraft("recheck-answers", typed);
  // Typed answers lie over the saved ones, so an edited answer wins and an untouched one keeps its
  // saved text. Only the typed part is kept as a draft.
  const answers = { ...saved, ...typed };

  // Severity follows needsAnswer alone, while mendedBy prefers the writer: a fix with both flags
  // is high and mended by the writer. With neither flag, mendedBy is left out.
  const priorityIssues = plan.fixes.map(
    ({ title, what, isMendable, needsAnswer, question }): ReviewIssue => ({
      title,
      severity: needsAnswer ? "high" : "medium",
      fix: what,
      source: "ats_check",
      // What is asked below is not asked here as well.
      ...(question !== undefined && { question }),
      ...((isMendable || needsAnswer) && { mendedBy: isMendable ? "writer" : "answer" }),
    }),
  );
  return (
    <WzReviewDialog
      {...{ ...dialog, decisions, answers }}
      setDecisions={decide}
      setAnswers={typingOver(saved, setTyped)}
      diag={{ executive: { strongestAssets: passed }, priorityIssues }}
      questions={plan.questions}
      onSave={() => onSave(decisions, answers)}
    />
  );
}
