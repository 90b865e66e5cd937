import { useEffect, useEffectEvent, useState } from "react";
import { isRecord, isStorageSealed, session } from "../../common/storage";
import { useStore } from "../../common/store";
import { withDesign } from "./changes";
import { createEditing, type Editing, storedOf, type Unsaved } from "./editing";
import type { CeDocEditorProps } from "./props";

/** The editors on the screen, and those taken off it with unsaved changes, by the browser's Back above all. */
const guarded = new Map<string, Editing>();
const givenUp = new WeakSet<Editing>();

const isAtRisk = (editing: Editing) => editing.get().dirty && !givenUp.has(editing);

/** The person was asked, and leaves the unsaved changes behind. */
export const giveUp = (editing: Editing) => void givenUp.add(editing);

/** Not once the account was left: "Stay" would keep its résumé on the screen for whoever comes next. */
function askFirst(leaving: BeforeUnloadEvent): void {
  if (!isStorageSealed() && [...guarded.values()].some(isAtRisk)) leaving.preventDefault();
}

const keyOf = (id: string) => `zm_unsaved_${id}`;
const isUnsaved = (value: unknown): value is Unsaved => isRecord(value) && isRecord(value.doc) && isRecord(value.base);

/** The page may be gone in a moment: a reload finds the words in the tab. */
function keepUnsaved(): void {
  for (const [id, editing] of guarded)
    session.keep(keyOf(id), isAtRisk(editing) ? JSON.stringify(editing.unsaved()) : null);
}

const GOING = ["pagehide", "visibilitychange"] as const;

function reopened(id: string): Editing | undefined {
  const unsaved = session.readJson(keyOf(id), isUnsaved);
  if (!unsaved) return undefined;
  const editing = createEditing(id, unsaved.base);
  editing.change(() => unsaved.doc);
  return editing;
}

function open({ del, draftMode, initialTemplate }: CeDocEditorProps): Editing {
  const kept = guarded.get(del.id) ?? reopened(del.id);
  const earlier = kept && !draftMode && isAtRisk(kept) ? kept : undefined;
  const editing = earlier ?? createEditing(del.id, storedOf(del), { isDraft: draftMode });
  if (earlier) editing.tell({ error: "", remark: "Your unsaved changes from before are still here." });
  if (initialTemplate) editing.beginWith((doc) => withDesign(doc, initialTemplate.spec, initialTemplate.original));
  return editing;
}

/** The editor's copy, kept in step with its host and guarded against being lost. */
export function useEditing(props: CeDocEditorProps) {
  const { del, draftMode, onDraftChange } = props;
  const [editing] = useState(() => open(props));
  const state = useStore(editing);
  const { doc, revision } = storedOf(del);

  useEffect(() => editing.receive({ doc, revision }), [editing, doc, revision]);

  const handOver = useEffectEvent((draft: typeof doc) => {
    if (draftMode) onDraftChange?.({ ...del, content: { ...del.content, doc: draft } });
  });
  useEffect(() => handOver(state.doc), [state.doc]);

  useEffect(() => {
    if (draftMode) return;
    guarded.set(del.id, editing);
    window.addEventListener("beforeunload", askFirst);
    for (const type of GOING) window.addEventListener(type, keepUnsaved);
    return () => {
      if (!isAtRisk(editing)) {
        guarded.delete(del.id);
        session.remove(keyOf(del.id));
      }
      if (guarded.size) return;
      window.removeEventListener("beforeunload", askFirst);
      for (const type of GOING) window.removeEventListener(type, keepUnsaved);
    };
  }, [editing, draftMode, del.id]);

  return { editing, state };
}
