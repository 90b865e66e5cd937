/*
 * Keeps what the assistant panel and its sheets show in one store, and runs the requests that fill
 * it. A request reads the current field text from the document, asks the backend and leaves its
 * answer in the state as a proposal, review rows or suggestions. The document changes when the
 * person accepts one of these, types replacement words or sets a theme value. Rewritten text goes
 * through `put`, which checks that the field is still there and records its path. `handOver`
 * passes those paths to a newly drawn page and then forgets them.
 */
import type { AssistOp, RewriteOption } from "../../../core/contract/assist";
import type { ResumeDoc } from "../../../core/contract/resume";
import type { MarkedPassage, PageRequest } from "../../../core/pages/page-data";
import type { PagePart } from "../../../core/resume/doc-path";
import { zmAssistFind } from "../../../core/resume/marked-words";
import { ceApi } from "../../access/ce-api";
import { postWorkspace } from "../../access/workspace-request";
import { createStore } from "../../common/store";
import { messageOf } from "../../common/texts";
import { fieldAt, pagePathOf, type TextField } from "./fields";
import {
  type AssistState,
  AT_REST,
  CLOSED,
  type Note,
  type ReviewRow,
  type SuggestionGroup,
  type Target,
} from "./state";
import { replaced } from "./words";

const NOT_EDITABLE = "That part of the page cannot be edited on its own.";
const NOT_FOUND = "Those words appear more than once in this line, or not as marked. Mark a shorter, unique phrase.";
const FIGURES_LEFT_OUT = "Figures your resume does not state were left out.";
const NOTHING_BETTER = "No better wording was found.";
const PUT_IN = "Put in. Undo (Ctrl+Z) takes it back.";

/** What the assistant works with. It changes the document only through `write`, so the editor's undo covers all. */
interface AssistHost {
  deliverableId: string;
  /**
   * A function rather than a value, because the document can change while a request waits; each
   * call reads the current one.
   */
  doc(): ResumeDoc;
  write(path: string, value: unknown): void;
  locate(part: PagePart): void;
  post(request: PageRequest): void;
}

/**
 * Backend wording is wrapped in an object so that `NoteLine` can exclude it from translation,
 * while plain strings are the panel's own words. Missing or empty wording becomes "", which shows
 * nothing.
 */
const noteOf = (said: string | undefined): Note => (said ? { said } : "");

function appliedNote(count: number): string {
  if (!count) return "Nothing was changed.";
  if (count === 1) return "1 passage changed. Undo (Ctrl+Z) takes it back together.";
  return `${count} passages changed. Undo (Ctrl+Z) takes them back together.`;
}

/** The writing assistant's state and everything that can be asked of it. */
export function createAssistant(host: AssistHost) {
  const { deliverableId } = host;
  const store = createStore(AT_REST);
  // The merge is shallow: a nested object such as `at` is replaced whole, so callers spread the
  // old one to keep its other parts.
  const set = (next: Partial<AssistState>) => store.update((state) => ({ ...state, ...next }));
  /** Fields written since the page was last drawn. */
  const written = new Set<string>();

  const close = () => set(CLOSED);
  const selectedIn = ({ kind, text }: Target) => (kind === "select" ? text : "");
  // Worked out anew on each call, since the path depends on the type its section has in the
  // current document.
  const targetPath = () => {
    const { at } = store.get();
    return at && pagePathOf(host.doc(), at.part);
  };

  /** The field may have gone, or a record have moved to its place, while its rewrite waited. */
  function put(path: string, text: string): boolean {
    // `fieldAt` also tries neighbouring paths, so finding some text is not enough. If a plain
    // skill has become a record with a label, the lookup for its old path answers with `.label`
    // added, and the write is refused.
    if (fieldAt(host.doc(), path)?.path !== path) return false;
    const { at } = store.get();
    // The panel is now about the new text: words that were selected in the old one may be gone.
    if (at && fieldAt(host.doc(), targetPath())?.path === path)
      set({ at: { ...at, text, kind: at.kind === "select" ? "line" : at.kind } });
    // Comes after the comparison above because `fieldAt` skips empty text: once "" was written,
    // the open target would no longer resolve to this path.
    host.write(path, text);
    written.add(path);
    return true;
  }

  /** Shows the progress of a request, then what it came to or why it failed. */
  async function during(busy: AssistState["busy"], otherwise: string, work: () => Promise<Partial<AssistState>>) {
    // Clears the earlier answer before `work` runs. The marks in `picked` stay, since `rewriteAll`
    // reads them from the store inside `work`.
    set({ busy, note: "", error: "", proposal: null, suggestions: null });
    // A rejection becomes an ordinary `error` outcome, so the line below also ends the busy state
    // after a failure.
    const outcome = await work().catch((failure) => ({ error: messageOf(failure, otherwise) }));
    set({ ...outcome, busy: null });
  }

  // The whole field goes out even when a few words are selected, and `after` is again the whole
  // field, ready to be written over the old one.
  async function rewritten({ path, text }: TextField, op: AssistOp, selectedText = "", instruction = "") {
    const reply = await ceApi("ce_assist_text", {
      deliverableId,
      path,
      op,
      selectedText,
      instruction,
      fieldText: text,
    });
    const note = !reply.unchanged && reply.removedFigures ? FIGURES_LEFT_OUT : noteOf(reply.note);
    // An empty `after` means that there is no rewrite to offer. An unchanged reply with the note
    // "Fine" gives `after: ""` and `note: { said: "Fine" }`, and callers test `after` to tell the
    // cases apart.
    return { path, before: text, after: reply.unchanged ? "" : reply.fieldText, note };
  }

  async function runOp(op: AssistOp, instruction = "") {
    const { at } = store.get();
    const field = fieldAt(host.doc(), targetPath());
    if (!at || !field) return set({ error: NOT_EDITABLE });
    await during("field", "That edit could not be written.", async () => {
      const rewrite = await rewritten(field, op, selectedIn(at), instruction);
      // The operation and instruction are kept with the proposal so that "Try again" can repeat
      // the same request.
      if (rewrite.after) return { proposal: { ...rewrite, op, instruction } };
      return { note: rewrite.note || "Nothing was changed." };
    });
  }

  // Failures are caught per row and returned as data. A rejection here would make `Promise.all` in
  // `rewriteAll` discard the other passages' rewrites.
  async function reviewRow({ path, text }: MarkedPassage): Promise<ReviewRow & { error?: string }> {
    const field = fieldAt(host.doc(), path);
    try {
      if (!field) throw new Error(NOT_EDITABLE);
      const row = await rewritten(field, "rewrite");
      return { ...row, on: Boolean(row.after), note: row.note || (row.after ? "" : NOTHING_BETTER) };
    } catch (failure) {
      const note = messageOf(failure, "No rewrite came back.");
      return { path, before: field?.text ?? text, after: "", on: false, note, error: note };
    }
  }

  const rewriteAll = () =>
    during("marks", "No rewrite came back.", async () => {
      // The requests run side by side, but the rows come back in the order of the marks.
      const review = await Promise.all(store.get().picked.map(reviewRow));
      if (review.some(({ after }) => after)) return { review };
      // Reached when no row has new text. With one unchanged passage and one failed, the failure
      // is reported; without failures, a single passage shows its own note and several share a
      // general one.
      const error = review.find((row) => row.error)?.error;
      if (error) return { error };
      const [only, another] = review;
      return { note: only && !another ? only.note : "No better wording was found for the marked passages." };
    });

  async function suggest() {
    const { at, picked } = store.get();
    const selectedText = at && !picked.length ? selectedIn(at) : "";
    // Marked passages take precedence over the open target. Paths without a field drop out: three
    // marks, one of whose fields has gone, send two passages.
    const passages = (picked.length ? picked.map(({ path }) => path) : [targetPath()])
      .flatMap((path) => fieldAt(host.doc(), path) ?? [])
      .map(({ path, text }) => ({ path, selectedText, fieldText: text }));
    if (!passages.length) return set({ error: "That part of the page cannot be rewritten on its own." });
    await during("suggestions", "No suggestions came back.", async () => {
      const { groups, note, dropped } = await ceApi("ce_assist_rewrite", { deliverableId, passages });
      // One group with options is enough to show them all, so the sheet must cope with groups that
      // have none.
      if (groups.some(({ options }) => options.length)) return { suggestions: { groups, note: noteOf(note) } };
      return {
        note: dropped
          ? "Everything it came up with claimed something your evidence does not, so none of it is shown."
          : noteOf(note) || NOTHING_BETTER,
      };
    });
  }

  /** Asked once, when the panel first opens. Where it cannot be had, a request says what came of it. */
  async function learnScope() {
    if (store.get().takesAnyWish !== null) return;
    // Set before the request so that a second call returns at the check above. If the request
    // fails, `true` stays and the panel shows no hint about limited wishes.
    set({ takesAnyWish: true });
    await postWorkspace("ce_assist_scope")
      .then(({ takesAnyWish }) => set({ takesAnyWish }))
      .catch(() => {});
  }

  const putAndTell = (path: string, text: string) => (put(path, text) ? { note: PUT_IN } : { error: NOT_EDITABLE });

  return {
    get: store.get,
    subscribe: store.subscribe,
    update: store.update,
    set,
    close,
    targetPath,
    runOp,
    rewriteAll,
    suggest,
    learnScope,
    // Bypasses `put`, so theme changes are not among the paths that the page is told to flash.
    setTheme: (key: string, value: number | string) => host.write(`theme.${key}`, value),

    acceptProposal() {
      const { proposal } = store.get();
      if (proposal) set({ ...putAndTell(proposal.path, proposal.after), proposal: null });
    },

    replaceWords(words: string) {
      const field = fieldAt(host.doc(), targetPath());
      const span = field && zmAssistFind(field.text, store.get().at?.text ?? "");
      if (!span) return set({ error: field ? NOT_FOUND : NOT_EDITABLE });
      // The lookup above just found text at this path, so `put` accepts it. Empty `words` take the
      // span out.
      put(field.path, replaced(field.text, span, words));
      close();
    },

    /** All in one moment, which makes them one step of the undo. */
    applyReview() {
      // The filter does the writing as well as the counting. With three rows ticked and one field
      // gone, two are written and the note says 2.
      const applied = (store.get().review ?? []).filter(({ on, path, after }) => on && put(path, after));
      set({ review: null, note: appliedNote(applied.length) });
    },

    putOption(group: SuggestionGroup, { text, fieldText }: RewriteOption) {
      const { suggestions } = store.get();
      if (!suggestions) return;
      const news = putAndTell(group.path, fieldText);
      // The group is matched by identity, so callers must pass the object held in the current
      // state. `done` is set after a successful write and marks the option as put in.
      const groups = suggestions.groups.map((each) => (each === group && news.note ? { ...each, done: text } : each));
      set({ ...news, suggestions: { ...suggestions, groups } });
    },

    /** Another panel for the same place. */
    turnInto(kind: Target["kind"]) {
      const { at } = store.get();
      if (at) set({ at: { ...at, kind } });
    },

    /** Opens the toolbox for a field of the form. Says whether the page shows that field. */
    summon(caller: PagePart): boolean {
      const path = pagePathOf(host.doc(), caller);
      if (!path || !fieldAt(host.doc(), path)) return false;
      set({ caller });
      host.post({ type: "assist-open", path });
      return true;
    },

    editByHand() {
      const { at } = store.get();
      if (at) host.locate(at.part);
      close();
    },

    markHere() {
      // The same message serves marking and unmarking; `picked` is not changed here.
      const path = targetPath();
      if (path) host.post({ type: "assist-mark", path });
    },

    clearPicked() {
      set({ ...CLOSED, picked: [] });
      host.post({ type: "assist-clear" });
    },

    /** A page was drawn anew: it takes over the marks whose text is still there, and blinks what was written. */
    handOver() {
      const picked = store.get().picked.filter(({ path }) => fieldAt(host.doc(), path));
      // The spread copies the paths, so clearing the set on the next line does not empty the list
      // just posted.
      host.post({ type: "assist-restore", paths: picked.map(({ path }) => path), flash: [...written] });
      written.clear();
      const isEmptyList = store.get().at?.kind === "multi" && !picked.length;
      set({ picked, ...(isEmptyList && CLOSED) });
    },

    /** One Escape takes back one thing. Says whether there was one. */
    stepBack(): boolean {
      // While a request runs, Escape is left unused. Otherwise a review goes first, then a
      // proposal, then the panel: with a proposal open, the first press drops it and the second
      // calls `close`.
      const { at, busy, review, proposal } = store.get();
      if (busy || !(at || review)) return false;
      if (review) set({ review: null });
      else if (proposal) set({ proposal: null });
      else close();
      return true;
    },
  };
}

export type Assistant = ReturnType<typeof createAssistant>;
