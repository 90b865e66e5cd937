export const ASSIST_OPS = ["rewrite", "shorter", "stronger", "plainer", "fix", "custom"] as const;

export type AssistOp = (typeof ASSIST_OPS)[number];

/** What could not be done, in a sentence, is a refusal like any other. */
export type AssistedText = { ok: true; note?: string } & (
  | { unchanged: true }
  | {
      unchanged: false;
      /** The whole new field, also when only some words were selected. */
      fieldText: string;
      /** Figures that were left out because the résumé does not state them. */
      removedFigures: number;
    }
);

export interface RewriteOption {
  /** The passage, and the whole field with it. */
  text: string;
  fieldText: string;
  why: string;
  /** The confirmed cards that it draws on; none when only the wording differs. */
  evidence: { id: string; claim: string }[];
  removedFigures: number;
}

export interface AssistedPassages {
  ok: true;
  /** One a passage, in their order. */
  groups: { path: string; before: string; options: RewriteOption[] }[];
  note?: string;
  /** Some options were withheld by the guard. */
  dropped: boolean;
}
