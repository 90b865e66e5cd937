// How far the evidence has come, stage by stage.
import type { CareerWorkspace } from "../../../core/contract/workspace";
import { s } from "../../common/texts";
import { ZM_EVIDENCE_GUIDE } from "./guide";
import type { StageId } from "./stages";

export interface StageStanding {
  id: StageId;
  short: string;
  done: boolean;
  /** What to say while it is not done. */
  missing: string;
}

/**
 * `step` counts like the stages' own, from 0. Only the analysis stage depends on it; the other
 * rules follow from the data alone.
 */
export function stageStandings(
  { workspace, cards }: Pick<CareerWorkspace, "workspace" | "cards">,
  step: number,
): StageStanding[] {
  const isChecked = Boolean(workspace?.diagnosis);
  const hasConfirmed = cards.some(({ confidence }) => confidence === "confirmed");
  // Cards with these two values still wait for an answer. Two of them beside four confirmed ones
  // keep `verify` undone, with a 2 in its text.
  const open = cards.filter(
    ({ confidence }) => confidence === "needs_confirmation" || confidence === "inferred",
  ).length;

  return ZM_EVIDENCE_GUIDE.stages
    .filter(({ wizard }) => wizard)
    .map(({ id, short, step: ownStep }) => {
      // Once the check has run, analysis counts as gone through past its own page or with one fact
      // confirmed: step 3 is enough for its own 2, step 2 is not.
      const rules: Partial<Record<StageId, Pick<StageStanding, "done" | "missing">>> = {
        target: { done: Boolean(workspace?.target.roles), missing: "Add the job you are applying for" },
        material: { done: isChecked, missing: "Add your resume and run the check" },
        analysis: {
          done: isChecked && (step > ownStep || hasConfirmed),
          missing: isChecked ? "Go through what we found" : "Waiting for your resume check",
        },
        verify: {
          done: hasConfirmed && !open,
          missing: open ? `${open} item${s(open)} still to confirm` : "Confirm your evidence",
        },
      };
      // The rule comes last and overrides the defaults. For an id without one, spreading undefined
      // adds nothing.
      return { id, short, done: false, missing: "", ...rules[id] };
    });
}
