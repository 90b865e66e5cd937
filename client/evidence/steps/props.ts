// What the guided workflow's shell hands to each of its five steps.
import type { Dispatch, SetStateAction } from "react";
import type { AtsState } from "../../../core/contract/ats";
import type { CareerTarget, EvidenceCard, Workspace } from "../../../core/contract/workspace";
import type { Go } from "../../common/screens";
import type { SetError } from "../../workspace/parts/use-work";
import type { PackageChoice } from "./choose/choice";

/** Passed on to the agent's card. */
export interface AgentProps {
  go: Go;
  odalieDetached: boolean;
  onOdalieDetach: (detached: boolean) => void;
}

export interface GoalProps {
  ws: Workspace | undefined;
  atsState: AtsState | null;
  onSaved: (target: CareerTarget) => void;
  setError: SetError;
}

export interface MaterialProps {
  ws: Workspace | undefined;
  atsState: AtsState | null;
  /** A diagnosis has finished; the loader stays until this has. */
  onChecked: () => Promise<unknown>;
  /** A LinkedIn import was confirmed, and is stored. */
  onLinkedIn?: (imported: Pick<Workspace, "linkedin_text" | "linkedin_profile">) => void;
  /** The person keeps the last check. */
  onSkip: () => void;
  onBack: () => void;
  setError: SetError;
}

export interface FindingsProps extends AgentProps {
  ws: Workspace | undefined;
  /** Answers were saved, which the target carries as its `clarifications`; the person stays. */
  onKept: (target: CareerTarget) => void;
  /** The same, and the person goes on. */
  onSaved: (target: CareerTarget) => void;
  onBack: () => void;
  goMaterial: () => void;
  setError: SetError;
}

export interface EvidenceProps extends AgentProps {
  ws: Workspace | undefined;
  cards: readonly EvidenceCard[];
  setCards: Dispatch<SetStateAction<EvidenceCard[]>>;
  onBack: () => void;
  onNext: () => void;
  setError: SetError;
}

export interface PackageProps extends AgentProps {
  ws: Workspace | undefined;
  /** Where the résumé says that the person lives. */
  home: string;
  cards: readonly EvidenceCard[];
  onBack: () => void;
  onCreate: (choice: PackageChoice) => void;
  setError: SetError;
}
