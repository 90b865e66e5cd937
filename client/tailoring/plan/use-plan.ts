/*
 * Loads a job's plan together with the answers saved earlier, holds the person's choices and saves
 * them again. A second copy of the answers, as last loaded or saved, is what the current ones are
 * compared with to warn before leaving.
 */
import { useState } from "react";
import type { ChangePlan } from "../../../core/contract/tailoring";
import { whole } from "../../../core/contract/whole";
import { cvApi } from "../../access/cv-api";
import { useLeaveWarning } from "../../common/use-leave-warning";
import { useWork } from "../../workspace/parts/use-work";
import { tlPlan } from "../replies";
import { answerTo, choicesOf, itemsOf, NO_CHOICES } from "./choices";

/** A job's change plan with the person's choices, which outlive the dialog that shows them. */
export function usePlan(jobId: string) {
  const [plan, setPlan] = useState<ChangePlan>();
  const [choices, setChoices] = useState(NO_CHOICES);
  const [savedAnswers, setSavedAnswers] = useState(NO_CHOICES.answers);
  const [open, setOpen] = useState<readonly string[]>([]);
  const [error, setError] = useState("");
  const { busy, attempt } = useWork(setError, "The change plan could not be loaded.");

  async function loadPlan() {
    // Both replies are needed before any state is set, so if either request fails, the plan and
    // choices on the page stay as they were.
    const [proposed, saved] = await Promise.all([
      cvApi("tailor_plan", { jobId }),
      cvApi("get_context", { applicationId: jobId }),
    ]);
    const next = tlPlan(proposed.plan);
    if (!next) throw new Error("The job-specific change plan was empty. Try again.");
    const kept = choicesOf(next, whole(saved.improvements, [{ suggestion_text: "", answer: "" }]));
    setChoices(kept);
    setSavedAnswers(kept.answers);
    // Questions are put forward only while nothing has been saved for the job; one saved item is
    // enough to leave this empty.
    setOpen(saved.improvements.length ? [] : next.questions);
    setPlan(next);
  }

  async function saveAnswers() {
    const items = plan ? itemsOf(plan, choices) : [];
    // Without a plan, or with one that has neither questions nor changes, no request is sent.
    if (!items.length) return;
    const { ok } = await cvApi("save_improvements", { applicationId: jobId, items });
    if (!ok) throw new Error("Your answers could not be saved. Please try again.");
    // Reached only after a successful save, so a failed one leaves the answers marked as unsaved.
    setSavedAnswers(choices.answers);
  }

  // Compares trimmed answers, so a trailing space is no change. Ticks on changes and skipped
  // questions without an answer do not count either.
  const isUnsaved = Boolean(
    plan?.questions.some((question) => answerTo(choices, question) !== answerTo({ answers: savedAnswers }, question)),
  );
  useLeaveWarning(isUnsaved);

  return {
    plan,
    /** What the person is asked unbidden: once for each job, however many questions their answers lead to. */
    open,
    choices,
    setChoices,
    isUnsaved,
    error,
    isLoading: busy,
    // A failed load ends up in error through attempt, whereas save throws to its caller.
    load: () => attempt(loadPlan),
    save: saveAnswers,
  };
}

export type Planning = ReturnType<typeof usePlan>;
