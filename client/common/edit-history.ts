// Undo of a whole document: a few earlier versions, and those that were taken back.
const MOST_STEPS = 3;

export interface EditHistory<Doc> {
  past: readonly Doc[];
  future: readonly Doc[];
  /** When the last change was made; 0 where the next one must begin a step. */
  at: number;
}

export const NO_HISTORY: EditHistory<never> = { past: [], future: [], at: 0 };

const keeping = <Doc>(steps: readonly Doc[], doc: Doc) => [...steps, doc].slice(-MOST_STEPS);

/**
 * The history after a change to `before`. Changes closer together than `sameStepMs` are one step: a burst of typing,
 * several passages put in at once.
 */
export function recorded<Doc>(
  { past, at }: EditHistory<Doc>,
  before: Doc,
  now: number,
  sameStepMs: number,
): EditHistory<Doc> {
  return { past: now - at > sameStepMs ? keeping(past, before) : past, future: [], at: now };
}

/** One step into the past or the future, with the document found there; nothing where there is none. */
export function travelled<Doc>(history: EditHistory<Doc>, shown: Doc, to: "past" | "future") {
  const doc = history[to].at(-1);
  if (doc === undefined) return null;
  const from = to === "past" ? "future" : "past";
  return { doc, history: { ...history, [to]: history[to].slice(0, -1), [from]: keeping(history[from], shown), at: 0 } };
}
