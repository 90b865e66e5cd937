import type { ResumeDeliverable } from "../../../core/contract/deliverable";
import type { ResumeDoc } from "../../../core/contract/resume";
import { writtenAt } from "../../../core/resume/doc-path";
import { type EditHistory, NO_HISTORY, recorded, travelled } from "../../common/edit-history";
import { createStore } from "../../common/store";
import { messageOf } from "../../common/texts";
import { saveDocument } from "../../documents/save-document";
import type { Change } from "./changes";

const SAME_STEP_MS = 900;

/** A résumé as the backend holds it. */
interface Stored {
  doc: ResumeDoc;
  revision: number;
}

/** Words that the backend has not got, and the résumé that they were typed into. */
export interface Unsaved {
  doc: ResumeDoc;
  base: Stored;
}

export interface EditingState {
  doc: ResumeDoc;
  history: EditHistory<ResumeDoc>;
  /** Holds changes that the backend has not confirmed. */
  dirty: boolean;
  /** Was changed at all since it was opened. */
  edited: boolean;
  saving: boolean;
  /** What another tab saved meanwhile, until the person has chosen between the two. */
  rival: ResumeDeliverable | null;
  status: string;
  /** Says where unsaved changes went or came from. */
  remark: string;
  error: string;
}

export const REPLACED = "This resume was changed in another place. Undo brings back your unsaved changes.";

export const storedOf = ({ content, revision }: ResumeDeliverable): Stored => ({ doc: content.doc, revision });

const workingCopy = (doc: ResumeDoc): ResumeDoc => ({ ...doc, theme: doc.theme ?? {} });
const textOf = (doc: ResumeDoc) => JSON.stringify(workingCopy(doc));

/** The private copy of one résumé with its undo and its saves. A draft's history and saving are its host's. */
export function createEditing(id: string, opened: Stored, { isDraft = false } = {}) {
  const store = createStore<EditingState>({
    doc: workingCopy(opened.doc),
    history: NO_HISTORY,
    dirty: false,
    edited: false,
    saving: false,
    rival: null,
    status: "",
    remark: "",
    error: "",
  });
  const set = (next: Partial<EditingState>) => store.update((state) => ({ ...state, ...next }));
  const changed = { dirty: true, edited: true, status: "", remark: "" };

  /** What the copy builds on. */
  let base = opened;
  /** Documents that went out without an answer: the backend may hold any of them. */
  const unanswered = new Set<string>();
  const isOwn = (doc: ResumeDoc) => unanswered.has(textOf(doc)) || textOf(doc) === textOf(base.doc);

  function change(apply: Change): void {
    const { doc, history } = store.get();
    set({ ...changed, doc: apply(doc), history: isDraft ? history : recorded(history, doc, Date.now(), SAME_STEP_MS) });
  }

  function travel(to: "past" | "future"): void {
    const step = travelled(store.get().history, store.get().doc, to);
    if (step) set({ ...changed, ...step });
  }

  /** Shows somebody else's version. Unsaved words are one Undo away, and the person is told. */
  function giveWayTo(stored: Stored): void {
    const { doc, dirty, history } = store.get();
    base = stored;
    if (textOf(stored.doc) === textOf(doc)) return;
    const kept = dirty && {
      history: { ...recorded({ ...history, at: 0 }, doc, Date.now(), SAME_STEP_MS), at: 0 },
      remark: REPLACED,
    };
    set({ doc: workingCopy(stored.doc), ...kept });
  }

  /** The saved deliverable; nothing when the save failed or another tab's version stands in its way. */
  async function save(): Promise<ResumeDeliverable | null> {
    const { doc } = store.get();
    set({ saving: true, error: "", rival: null });
    unanswered.add(textOf(doc));
    try {
      const { isSaved, deliverable } = await saveDocument(id, doc, base.revision);
      const stored = storedOf(deliverable);
      if (isSaved) {
        base = stored;
        unanswered.clear();
        set({ saving: false, dirty: textOf(store.get().doc) !== textOf(doc), status: "Saved", remark: "" });
        return deliverable;
      }
      if (isOwn(stored.doc) && stored.revision > base.revision) {
        base = stored;
        return await save();
      }
      set({ saving: false, rival: deliverable });
    } catch (failure) {
      set({ saving: false, error: messageOf(failure, "Your changes could not be saved.") });
    }
    return null;
  }

  return {
    get: store.get,
    subscribe: store.subscribe,
    change,
    save,
    undo: () => travel("past"),
    redo: () => travel("future"),
    unsaved: (): Unsaved => ({ doc: store.get().doc, base }),
    tell: (news: Partial<Pick<EditingState, "status" | "error" | "remark">>) => set(news),

    /** Begins with changes that are not saved yet, and are no step of the history. */
    beginWith: (apply: Change) => set({ doc: apply(store.get().doc), dirty: true }),

    /** Writes one value and gives what stood there. A path that has gone stale writes nothing. */
    updateAt(path: string, value: unknown): unknown {
      const written = writtenAt(store.get().doc, path, value);
      if (written) change(() => written.doc);
      return written ? written.before : null;
    },

    /** The host's document. An echo of what this editor opened or sent never replaces words typed since. */
    receive(stored: Stored): void {
      if (isDraft) {
        if (textOf(stored.doc) !== textOf(store.get().doc)) set({ doc: workingCopy(stored.doc) });
      } else if (stored.revision >= base.revision) {
        if (isOwn(stored.doc)) base = stored;
        else giveWayTo(stored);
      }
    },

    /** Settles which of two versions holds, and gives the deliverable that is then the saved one. */
    async settle(choice: "mine" | "theirs" | "later"): Promise<ResumeDeliverable | null> {
      const { rival } = store.get();
      set({ rival: null });
      if (!rival || choice === "later") return null;
      const theirs = storedOf(rival);
      if (choice === "mine") {
        base = theirs;
        return save();
      }
      giveWayTo(theirs);
      set({ dirty: false });
      return rival;
    },
  };
}

export type Editing = ReturnType<typeof createEditing>;
