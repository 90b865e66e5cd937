import type { Change, Deliverable } from "../../contract/deliverable";
import type { ResumeDoc } from "../../contract/resume";
import type { WordedText } from "../../contract/tailoring";
import type { LanguageCode } from "../../text/language";
import { NOTES } from "../notes";

/** A text as the person has set it back or changed it: no model worded it any more. */
export const retoldByPerson = (change: Change, text: string, reader: LanguageCode): Change => ({
  ...change,
  new: text,
  approvalRequired: false,
  ...(change.plain !== undefined && { reason: NOTES[reader].own }),
});

/** Stories and reports put several texts into one paragraph: this one is replaced wherever it stands in them. */
export function withOwnText<Report extends Deliverable>(
  report: Report,
  worded: string,
  text: string,
  reader: LanguageCode,
): Report {
  const content = JSON.parse(JSON.stringify(report.content), (_, value) =>
    typeof value === "string" ? value.replaceAll(worded, () => text) : value,
  );
  const change_log = report.change_log.map((change) =>
    change.new === worded ? retoldByPerson(change, text, reader) : change,
  );
  return { ...report, content, change_log };
}

/** What a model worded, with its place in the log. A wording that the person has changed is theirs. */
export function wordedIn(changes: readonly Change[]): WordedText[] {
  const worded = changes.flatMap(({ new: text, plain, restsOn, approvalRequired }, index) =>
    plain !== undefined && plain !== text && approvalRequired ? { index, text, plain, facts: restsOn ?? [plain] } : [],
  );
  return [...new Map(worded.map((one) => [one.text, one])).values()];
}

/** The lines as a model worded them, each with the person's own. */
export const ownWordsFor = (changes: readonly Change[]): ReadonlyMap<string, string> =>
  new Map(wordedIn(changes).map(({ text, plain }) => [text, plain]));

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
