import { useRef, useState } from "react";
import type { ResumeDoc } from "../../../core/contract/resume";
import { letterFollowing } from "../../../core/tailoring/following";
import { cvApi } from "../../access/cv-api";
import { sayNow } from "../../common/lang";
import { resizeImageFile } from "../../intake/pictures";
import { useWork } from "../../workspace/parts/use-work";
import type { CopyProps } from "./props";

/** The cover letter of a copy, as it stands in its field, and the photo that goes with it. */
export function useLetter({ job, run, onChange, setError }: CopyProps) {
  const { generatedCvId, portrait, coverLetter: kept = "", letterWorded = [] } = run;
  const [text, setText] = useState(kept);
  const writing = useWork(setError);
  const saving = useWork(setError);
  const reading = useWork(setError);
  const hasText = Boolean(text.trim());

  const lastWritten = useRef(run.hasOwnLetter ? "" : kept);

  async function write(byRules = false) {
    const mayBeTheirs = hasText && text !== lastWritten.current;
    if (mayBeTheirs && !confirm(sayNow("Replace this letter with a new one? Your changes to it will be lost.", {})))
      return;
    const { coverLetter = "", worded = [] } = await cvApi("cover_letter", {
      jobId: job.id,
      generatedCvId,
      portrait,
      force: hasText,
      byRules,
    });
    lastWritten.current = coverLetter;
    setText(coverLetter);
    onChange({ generatedCvId, coverLetter, letterWorded: worded });
  }

  /** What was set right in the résumé is so here too: ours is written anew, theirs keeps every other word. */
  async function follow(before: ResumeDoc, after: ResumeDoc) {
    if (!hasText) return;
    if (text === lastWritten.current) return write();
    const coverLetter = letterFollowing(text, before, after);
    if (coverLetter === text) return;
    setText(coverLetter);
    await keep(coverLetter);
  }

  async function keep(coverLetter: string) {
    const letter = { coverLetterEditEnabled: true, coverLetterCustomContent: coverLetter };
    await cvApi("save_download_prefs", { generatedCvId, ...letter });
    onChange({ generatedCvId, coverLetter });
  }

  async function takePhoto(file: File) {
    const photo = { generatedCvId, portrait: await resizeImageFile(file) };
    onChange(photo);
    // Downloads take it from this page, and the next letter sends it again.
    cvApi("set_portrait", photo).catch(() => {});
  }

  return {
    text,
    setText,
    hasText,
    isUnsaved: hasText && text !== kept,
    isWriting: writing.busy,
    isSaving: saving.busy,
    /** What a language model wrote and nobody has changed since. */
    worded: letterWorded.filter((sentence) => text.includes(sentence.text)),
    write: () => writing.attempt(write),
    follow: (before: ResumeDoc, after: ResumeDoc) => writing.attempt(() => follow(before, after)),
    writeByRules: () => writing.attempt(() => write(true)),
    save: () => saving.attempt(() => keep(text)),
    takePhoto: (file: File) => reading.attempt(() => takePhoto(file)),
  };
}

export type Letter = ReturnType<typeof useLetter>;
