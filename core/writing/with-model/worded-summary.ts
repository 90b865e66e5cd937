/*
 * Puts a model's summary in the place of a résumé's text summary and carries the change through
 * sections, claims and change log. The old text, its items joined by spaces, is the key by which
 * claims and log entries are matched.
 */
import type { ResumeKind } from "../../contract/deliverable";
import type { WordedSentence } from "../../contract/tailoring";
import type { LanguageCode } from "../../text/language";
import { NOTES } from "../notes";
import { withDoc } from "../resume/texts";
import type { Written } from "../written";

/** A résumé with a summary that a model wrote, and the one before as the way back. */
export function withWordedSummary<Resume extends Written<ResumeKind>>(
  resume: Resume,
  { text, facts }: WordedSentence,
  reader: LanguageCode,
): Resume {
  const { doc } = resume.content;
  const section = doc.sections.find(({ role, type }) => role === "summary" && type === "text");
  if (section?.type !== "text") return resume;
  const plain = section.items.join(" ");
  const sections = doc.sections.map((one) => (one === section ? { ...section, items: [text] } : one));
  const logged = resume.change_log.find((change) => change.new === plain);
  // An earlier entry for the old text hands on its original and is dropped below, so one entry
  // spans both steps. With no such entry, the old text is the original.
  const change = {
    original: logged?.original ?? plain,
    new: text,
    reason: NOTES[reader].worded,
    source: "Your evidence",
    approvalRequired: true,
    plain,
    restsOn: [...new Set(facts)],
  };
  const claims = resume.content.claims.map((claim) => (claim.text === plain ? { ...claim, text } : claim));
  return {
    ...resume,
    ...withDoc({ ...resume.content, claims }, { ...doc, sections }),
    change_log: [change, ...resume.change_log.filter((one) => one !== logged)],
  };
}
