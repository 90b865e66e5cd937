import type { ResumeDeliverable } from "../../contract/deliverable";
import type { ResumeSection } from "../../contract/resume";
import { withDoc } from "./texts";

/** A line stands in a list, or as the value of a pair; a title or a date that reads the same is no line. */
const LINE_KEY = /^(?:\d+|value)$/;

/** The résumé with the person's own wording for a rewritten line, wherever that line still stands whole. */
export function withOwnWording(resume: ResumeDeliverable, line: string, text: string) {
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
    change_log: change_log.map((change) =>
      change.new === line ? { ...change, new: text, approvalRequired: false } : change,
    ),
  };
  return { revised, foundInDocument };
}
