import type { Dispatch, SetStateAction } from "react";
import type { ChangePlan } from "../../../core/contract/tailoring";
import type { Choices } from "./choices";

/** A number is the place of a question. */
export type Stage = "changes" | number | "review";

export interface StageProps {
  plan: ChangePlan;
  choices: Choices;
  setChoices: Dispatch<SetStateAction<Choices>>;
  goTo: (stage: Stage) => void;
}
