import type { Change, Deliverable } from "../../contract/deliverable";
import type { ResumeDoc } from "../../contract/resume";
import type { WordedSentence } from "../../contract/tailoring";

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

/** The lines as a model worded them, each with the person's own. A wording that the person has changed is theirs. */
export const ownWordsFor = (changes: readonly Change[]): ReadonlyMap<string, string> =>
  new Map(
    changes.flatMap(({ new: text, plain, approvalRequired }) =>
      plain !== undefined && plain !== text && approvalRequired ? [[text, plain]] : [],
    ),
  );

/** The same as a list to read. */
export const wordedIn = (changes: readonly Change[]): WordedSentence[] =>
  [...ownWordsFor(changes)].map(([text, plain]) => ({ text, facts: [plain] }));

/** A document with other texts in the places of some. */
function retold(doc: ResumeDoc, texts: ReadonlyMap<string, string>): ResumeDoc {
  const sections = JSON.parse(JSON.stringify(doc.sections), (_, value) => texts.get(value) ?? value);
  return { ...doc, sections };
}

/** What a model writes next rests on the person's words, never on its own earlier ones. */
export const inOwnWords = (doc: ResumeDoc, changes: readonly Change[]): ResumeDoc => retold(doc, ownWordsFor(changes));

/** The way back from there. */
export const asWorded = (doc: ResumeDoc, changes: readonly Change[]): ResumeDoc =>
  retold(doc, new Map([...ownWordsFor(changes)].map(([text, plain]) => [plain, text])));
