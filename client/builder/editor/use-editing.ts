import { useEffect, useEffectEvent, useState } from "react";
import { useStore } from "../../common/store";
import { withDesign } from "./changes";
import { createEditing, type Editing, storedOf } from "./editing";
import type { CeDocEditorProps } from "./props";

/** Editors that were taken off the screen with unsaved changes, by the browser's Back above all. */
const interrupted = new Map<string, Editing>();
const givenUp = new WeakSet<Editing>();

/** The person was asked, and leaves the unsaved changes behind. */
export const giveUp = (editing: Editing) => void givenUp.add(editing);

function open({ del, draftMode, initialTemplate }: CeDocEditorProps): Editing {
  const earlier = draftMode ? undefined : interrupted.get(del.id);
  const editing = earlier ?? createEditing(del.id, storedOf(del), { isDraft: draftMode });
  if (earlier?.get().dirty) editing.tell({ remark: "Your unsaved changes from before are still here." });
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
    const isAtRisk = () => editing.get().dirty && !givenUp.has(editing);
    const askFirst = (leaving: BeforeUnloadEvent) => {
      if (isAtRisk()) leaving.preventDefault();
    };
    interrupted.delete(del.id);
    window.addEventListener("beforeunload", askFirst);
    return () => {
      window.removeEventListener("beforeunload", askFirst);
      if (isAtRisk()) interrupted.set(del.id, editing);
    };
  }, [editing, draftMode, del.id]);

  return { editing, state };
}
