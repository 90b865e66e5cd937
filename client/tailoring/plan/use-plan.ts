import { useState } from "react";
import type { ChangePlan } from "../../../core/contract/tailoring";
import { cvApi } from "../../access/cv-api";
import { useWork } from "../../workspace/parts/use-work";
import { choicesOf, itemsOf, NO_CHOICES } from "./choices";

/** A job's change plan with the person's choices, which outlive the dialog that shows them. */
export function usePlan(jobId: string) {
  const [plan, setPlan] = useState<ChangePlan>();
  const [choices, setChoices] = useState(NO_CHOICES);
  const [error, setError] = useState("");
  const { busy, attempt } = useWork(setError);

  async function loadPlan() {
    const [proposed, saved] = await Promise.all([
      cvApi("tailor_plan", { jobId }),
      cvApi("get_context", { applicationId: jobId }),
    ]);
    setChoices(choicesOf(proposed.plan, saved.improvements));
    setPlan(proposed.plan);
  }

  async function saveAnswers() {
    const items = plan ? itemsOf(plan, choices) : [];
    if (!items.length) return;
    const { ok } = await cvApi("save_improvements", { applicationId: jobId, items });
    if (!ok) throw new Error("Your answers could not be saved. Please try again.");
  }

  return { plan, choices, setChoices, error, isLoading: busy, load: () => attempt(loadPlan), save: saveAnswers };
}

export type Planning = ReturnType<typeof usePlan>;
