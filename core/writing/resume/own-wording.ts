import type { ResumeDeliverable } from "../../contract/deliverable";
import type { ResumeSection } from "../../contract/resume";
import type { LanguageCode } from "../../text/language";
import { languageOf } from "../../wording/tidy";
import { NOTES } from "../notes";
import { retoldByPerson } from "../with-model/own-text";
import { textsOfSection, withDoc } from "./texts";

/** A line stands in a list, or as the value of a pair; a title or a date that reads the same is no line. */
const LINE_KEY = /^(?:\d+|value)$/;

/** The résumé with the person's own wording for a rewritten line, wherever that line still stands whole. */
export function withOwnWording(resume: ResumeDeliverable, line: string, text: string, reader: LanguageCode) {
  const { content, change_log } = resume;
  let places = 0;
  const sections: ResumeSection[] = JSON.parse(JSON.stringify(content.doc.sections), (key, value) => {
    if (value !== line || !LINE_KEY.test(key)) return value;
    places++;
    return text;
  });
  const foundInDocument = places > 0;
  const claims = content.claims.map((claim) => (claim.text === line ? { ...claim, text } : claim));
  const revised: ResumeDeliverable = {
    ...resume,
    ...(foundInDocument && withDoc({ ...content, claims }, { ...content.doc, sections })),
    change_log: change_log.map((change) => (change.new === line ? retoldByPerson(change, text, reader) : change)),
  };
  return { revised, foundInDocument };
}

/** The résumé with what its check of the language says today: a line that was not translated may have been since. */
export function languageLookedAt(resume: ResumeDeliverable, reader: LanguageCode): ResumeDeliverable {
  const { quality, language, content } = resume;
  if (quality.languageQuality?.status !== "fail") return resume;
  const lines = content.doc.sections.flatMap(textsOfSection);
  const { length: foreign } = lines.filter((line) => languageOf(line, language) !== language);
  const languageQuality = foreign
    ? { status: "fail" as const, note: NOTES[reader].untranslated(foreign) }
    : { status: "pass" as const, note: NOTES[reader].ownLanguage };
  return { ...resume, quality: { ...quality, languageQuality } };
}
