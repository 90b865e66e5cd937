import type { Deliverable } from "../../contract/deliverable";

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
