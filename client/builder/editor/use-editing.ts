import { useEffect, useEffectEvent, useState } from "react";
import { isStorageSealed } from "../../common/storage";
import { useStore } from "../../common/store";
import { withDesign } from "./changes";
import { createEditing, type Editing, storedOf } from "./editing";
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

function open({ del, draftMode, initialTemplate }: CeDocEditorProps): Editing {
  const kept = guarded.get(del.id);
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
    return () => {
      if (!isAtRisk(editing)) guarded.delete(del.id);
      if (!guarded.size) window.removeEventListener("beforeunload", askFirst);
    };
  }, [editing, draftMode, del.id]);

  return { editing, state };
}
