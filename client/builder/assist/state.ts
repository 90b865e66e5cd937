import type { AssistedPassages, AssistOp } from "../../../core/contract/assist";
import type { MarkedPassage, PageReport } from "../../../core/pages/page-data";
import type { PagePart } from "../../../core/resume/doc-path";
import { type Spot, type Surroundings, spotOf } from "./place-panel";

/** The place and subject of the open panel. */
export interface Target extends Spot {
  kind: "line" | "select" | "gap" | "menu" | "multi";
  part: PagePart;
  /** What the page read there. */
  text: string;
}

/** A sentence of the app, or one that the backend said in the person's language; "" for none. */
export type Note = string | { said: string };

/** One rewrite that waits for the person's decision. */
export interface Proposal {
  path: string;
  before: string;
  after: string;
  note: Note;
  /** To ask again. */
  op: AssistOp;
  instruction: string;
}

export interface ReviewRow {
  path: string;
  before: string;
  /** Empty when no rewrite came back. */
  after: string;
  on: boolean;
  note: Note;
}

/** `done` is the text of the option that was last put in. */
export type SuggestionGroup = AssistedPassages["groups"][number] & { done?: string };

export interface Suggestions {
  groups: SuggestionGroup[];
  note: Note;
}

export interface AssistState {
  at: Target | null;
  /** The field from which the keyboard called the panel, and to which it goes back. */
  caller: PagePart | null;
  busy: "field" | "marks" | "suggestions" | null;
  proposal: Proposal | null;
  review: ReviewRow[] | null;
  suggestions: Suggestions | null;
  picked: readonly MarkedPassage[];
  note: Note;
  error: string;
  /** Whether any request can be followed, or only the simple ones; null until somebody has asked. */
  takesAnyWish: boolean | null;
  /** Ctrl or Cmd is held, to mark lines that lie under the panel. */
  ghost: boolean;
}

export const AT_REST: AssistState = {
  at: null,
  caller: null,
  busy: null,
  proposal: null,
  review: null,
  suggestions: null,
  picked: [],
  note: "",
  error: "",
  takesAnyWish: null,
  ghost: false,
};

export const CLOSED = { at: null, proposal: null, suggestions: null };

/** Something is running or waits for an answer, so a stray movement must not take the panel away. */
export const isSticky = ({ busy, proposal, review, suggestions }: AssistState) =>
  Boolean(busy || proposal || review || suggestions);

const KINDS = {
  "assist-hover": "line",
  "assist-gap": "gap",
  "assist-select": "select",
  "assist-menu": "menu",
  "assist-multi": "multi",
} as const;

/** The state after a report of the page. `isHeld`: the person is at the panel, with pointer or keyboard. */
export function afterReport(
  state: AssistState,
  report: PageReport,
  around: Surroundings,
  isHeld: boolean,
): AssistState {
  const isKept = isHeld || isSticky(state);
  switch (report.type) {
    case "assist-ctrl":
      return { ...state, ghost: report.on };
    case "assist-picked":
      return { ...state, picked: report.items };
    case "assist-hide":
      return isKept ? state : { ...state, ...CLOSED };
    case "assist-multi":
      if (!report.items.length) return { ...state, ...CLOSED, picked: [] };
      return opened({ ...state, picked: report.items }, report, around);
    case "assist-hover":
    case "assist-gap":
      return isKept || !spotOf(report, false, around).isInView ? state : opened(state, report, around);
    case "assist-select":
    case "assist-menu":
      return opened(state, report, around);
    default:
      return state;
  }
}

type Opening = { type: keyof typeof KINDS; px: number; py: number; text?: string } & Partial<PagePart>;

function opened(state: AssistState, report: Opening, around: Surroundings): AssistState {
  const { type, text = "", f = null, s = null, i = null, l = null, k = null } = report;
  const kind = KINDS[type];
  const isListing = kind === "menu" || kind === "multi";
  const { left, py } = spotOf(report, isListing, around);
  const at = { kind, left, py, text, part: { f, s, i, l, k } };
  // Every other panel comes from the pointer.
  return { ...state, ...CLOSED, note: "", error: "", at, caller: isListing ? state.caller : null };
}
