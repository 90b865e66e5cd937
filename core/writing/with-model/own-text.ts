import type { Change, Deliverable } from "../../contract/deliverable";
import type { ResumeDoc } from "../../contract/resume";

/** Stories and reports put several texts into one paragraph: this one is replaced wherever it stands in them. */
export function withOwnText<Report extends Deliverable>(report: Report, worded: string, text: string): Report {
  const content = JSON.parse(JSON.stringify(report.content), (_, value) =>
    typeof value === "string" ? value.replaceAll(worded, () => text) : value,
  );
  const change_log = report.change_log.map((change) =>
    change.new === worded ? { ...change, new: text, approvalRequired: false } : change,
  );
  return { ...report, content, change_log };
}

/** What a model writes next rests on the person's words, never on its own earlier ones. */
export function inOwnWords(doc: ResumeDoc, changes: readonly Change[]): ResumeDoc {
  // A wording that the person has changed is theirs.
  const byModel = changes.filter(({ plain, approvalRequired }) => plain !== undefined && approvalRequired);
  const own = new Map(byModel.map((change) => [change.new, change.plain]));
  const sections = JSON.parse(JSON.stringify(doc.sections), (_, value) => own.get(value) ?? value);
  return { ...doc, sections };
}
