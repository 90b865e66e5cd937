/*
 * Builds a résumé to be filled in by hand. The ordinary writer runs on an empty text to supply the
 * frame of the document, whose sections are then replaced by six fixed ones with headings in the
 * chosen language.
 */
import type { BuiltKind } from "../contract/builder";
import type { ResumeSection } from "../contract/resume";
import { factsOfReading } from "../evidence/gather";
import { readResume } from "../reading/read";
import { HEADINGS, type Part } from "../writing/resume/headings";
import { type ResumeOptions, writeResume } from "../writing/resume/resume";
import { withDoc } from "../writing/resume/texts";
import type { Written } from "../writing/written";
import { sectionHead } from "./mapper/normalize";

/** The sections of a résumé without a word in them, each with one place to write. */
export function emptyPage(options: ResumeOptions & { kind: BuiltKind }): Written {
  const { kind, language } = options;
  const head = (part: Part) => ({
    ...sectionHead(HEADINGS[part].role, HEADINGS[part][language], part),
    ...(kind === "ats_resume" && { column: "main" as const }),
  });
  // A function, so that experience and education each get an entry and a lines array of their own;
  // with a shared one, a change in place would show in both.
  const entry = () => ({ title: "", org: "", location: "", dates: "", lines: [""] });
  const sections: ResumeSection[] = [
    { ...head("contact"), type: "contact", items: [""] },
    { ...head("summary"), type: "text", items: [""] },
    { ...head("experience"), type: "entries", items: [entry()] },
    { ...head("education"), type: "entries", items: [entry()] },
    { ...head("skills"), type: "tags", items: [""] },
    { ...head("languages"), type: "tags", items: [""] },
  ];
  const frame = writeResume(factsOfReading(readResume("")), options);
  const content = { claims: [], answers: [], blank: true };
  // The order of the spreads matters: the new content must come after the frame to replace its
  // content, and the empty quality last, so that no check result of the empty text remains.
  return { ...frame, ...withDoc(content, { ...frame.content.doc, sections }), quality: {} };
}
