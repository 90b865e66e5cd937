import { useRef, useState } from "react";
import { cvApi } from "../../access/cv-api";
import { mayLoseChanges } from "../../common/use-leave-warning";
import { useWork } from "../../workspace/parts/use-work";
import type { CopyProps } from "./props";
import { markupOf } from "./TlPaper";
import { takeCorrected } from "./take-corrected";
import type { Letter } from "./use-letter";

/** Editing the tailored page by hand, in its frame. */
export function usePageEdit({ run, onChange, setError }: CopyProps, letter: Letter) {
  /** The text where somebody began. */
  const [startAt, setStartAt] = useState("");
  const frame = useRef<HTMLIFrameElement>(null);
  const [isEditing, setEditing] = useState(false);
  const { busy, attempt } = useWork(setError, "Your edits could not be saved.");

  async function saveEdits() {
    const page = frame.current?.contentDocument;
    if (!page) return;
    const { generatedCvId, revision } = run;
    const html = markupOf(page);
    const saved = await cvApi("save_generated_html", { generatedCvId, html, baseRevision: revision });
    onChange(takeCorrected(saved));
    setEditing(false);
    void letter.follow(run.doc, saved.doc);
  }

  /** The page as it was: its texts are compared, for typing leaves marks of its own. */
  function isChanged(): boolean {
    const textOf = (page: Document | null | undefined) => page?.querySelector(".page")?.textContent;
    const typed = frame.current?.contentDocument;
    return Boolean(typed) && textOf(typed) !== textOf(new DOMParser().parseFromString(run.html, "text/html"));
  }

  return {
    frame,
    isEditing,
    isSaving: busy,
    startAt,
    begin(text = "") {
      setStartAt(text);
      setEditing(true);
    },
    save: () => attempt(saveEdits),
    /** What has been typed is not thrown away unasked. */
    cancel() {
      if (!isChanged() || mayLoseChanges()) setEditing(false);
    },
  };
}

export type PageEdit = ReturnType<typeof usePageEdit>;
