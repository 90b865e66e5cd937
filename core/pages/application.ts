import type { ResumeDoc } from "../contract/resume";
import { letterAlone, tlWithCoverLetter } from "../resume/cover-letter";
import { rtTemplateOf } from "./worn-design";

export interface LetterInFront {
  text: string;
  /** In place of the résumé's own photo. */
  portrait?: string | undefined;
}

/** A letter in its résumé's design, with the résumé behind it or alone. Preview and file are both made of this. */
export function withLetterInFront(doc: ResumeDoc, { text, portrait }: LetterInFront, isAlone = false) {
  const template = rtTemplateOf(doc);
  const put = isAlone ? letterAlone : tlWithCoverLetter;
  // The résumé that follows has its own.
  const photo = isAlone ? "" : doc.identity.photo;
  if (!portrait) return { doc: put({ ...doc, identity: { ...doc.identity, photo } }, text), template };
  return {
    doc: put({ ...doc, identity: { ...doc.identity, photo: portrait } }, text),
    // Who adds a photo to the letter wants it seen, also in a design without one.
    template:
      template.photo.shape === "none"
        ? { ...template, photo: { ...template.photo, shape: "rounded" as const } }
        : template,
  };
}
