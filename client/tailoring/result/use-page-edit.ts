import { useRef, useState } from "react";
import type { ActionReply } from "../../../core/contract/actions/all";
import { type TypedText, withTyped } from "../../../core/resume/typed-texts";
import { cvApi } from "../../access/cv-api";
import { mayLoseChanges } from "../../common/use-leave-warning";
import { useWork } from "../../workspace/parts/use-work";
import type { CopyProps } from "./props";
import { markupOf } from "./TlPaper";
import { takeCorrected } from "./take-corrected";
import type { Letter } from "./use-letter";

const NONE: readonly TypedText[] = [];

/** Editing the copy by hand: a line of it on the page as it prints, or the whole text in a frame. */
export function usePageEdit({ run, onChange, setError }: CopyProps, letter: Letter) {
  /** The text where somebody began. */
  const [startAt, setStartAt] = useState("");
  const frame = useRef<HTMLIFrameElement>(null);
  const [isEditing, setEditing] = useState(false);
  /** The texts that are being typed anew, and how they stood. */
  const [line, setLine] = useState({ typed: NONE, before: NONE });
  const { busy, attempt } = useWork(setError, "Your edits could not be saved.");

  const { generatedCvId, revision: baseRevision } = run;
  function take(saved: ActionReply<"save_generated_html">) {
    onChange(takeCorrected(saved));
    void letter.follow(run.doc, saved.doc);
  }

  async function saveEdits() {
    const page = frame.current?.contentDocument;
    if (!page) return;
    take(await cvApi("save_generated_html", { generatedCvId, html: markupOf(page), baseRevision }));
    setEditing(false);
  }

  async function saveLine() {
    take(await cvApi("save_texts", { generatedCvId, texts: [...line.typed], baseRevision }));
    leaveLine();
  }
  const leaveLine = () => setLine({ typed: NONE, before: NONE });
  const isLineChanged = line.typed.some(({ text }, at) => text !== line.before[at]?.text);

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
    line: line.typed,
    /** The copy with what is being typed. */
    doc: isLineChanged ? withTyped(run.doc, line.typed) : run.doc,
    isUnsaved: isEditing || isLineChanged,
    beginLine(texts: readonly TypedText[]) {
      if (!isLineChanged || mayLoseChanges()) setLine({ typed: texts, before: texts });
    },
    typeLine: (path: string, text: string) =>
      setLine(({ typed, before }) => ({
        typed: typed.map((one) => (one.path === path ? { path, text } : one)),
        before,
      })),
    saveLine: () => attempt(saveLine),
    leaveLine,
    begin(text = "") {
      leaveLine();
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
