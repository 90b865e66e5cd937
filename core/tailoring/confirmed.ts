// What a "yes" brings into the résumé: the skill, and a line where the answer tells of work done with it.

import type { ResumeDoc, ResumeSection } from "../contract/resume";
import { deedIn } from "../evidence/deed-in-answer";
import { languageOf } from "../wording/tidy";
import { covers } from "../writing/lines";
import { asSentence } from "../writing/sentences";
import { skillIn } from "../writing/terms";
import {
  entriesIn,
  headOf,
  languageOfDoc,
  newSection,
  plainTextOf,
  withLines,
  withSection,
  withSectionBehind,
} from "./document";
import { termsShownIn } from "./proofs";
import { withSkills } from "./skill-list";

function withFurther(doc: ResumeDoc, line: string): ResumeDoc {
  const section = doc.sections.find(({ id }) => id === "further");
  if (section?.type === "list") return withSection(doc, section, { ...section, items: [...section.items, line] });
  const added: ResumeSection = { ...newSection(doc, "further"), type: "list", items: [line] };
  return withSectionBehind(doc, ["contact", "summary", "experience"], added);
}

/** A résumé that was written since the answer has it already. */
export function withConfirmed(start: ResumeDoc, confirmed: readonly { term: string; answer: string }[]) {
  const language = languageOfDoc(start);
  const text = plainTextOf(start);
  const names = confirmed.map(({ term }) => skillIn(term, language) ?? term);
  const lines: string[] = [];
  let doc = withSkills(
    start,
    names.filter((name) => !termsShownIn(text, [name]).length),
  );
  for (const { answer } of confirmed) {
    const entries = entriesIn(doc, ["experience"]);
    const deed = deedIn(
      answer,
      entries.map((entry) => ({ ...headOf(entry), entry })),
      language,
    );
    const has = (line: string) => deed !== undefined && covers(line, deed.text);
    const isTold = [...entries.flatMap((entry) => entry.lines), ...lines, ...text.split("\n")].some(has);
    if (!deed || isTold || languageOf(deed.text, language) !== language) continue;
    const line = entries.some((entry) => entry.lines[0]?.endsWith(".")) ? asSentence(deed.text) : deed.text;
    lines.push(line);
    doc = deed.role
      ? withLines(doc, (entry) => (entry === deed.role?.entry ? [...entry.lines, line] : entry.lines))
      : withFurther(doc, line);
  }
  return { doc, names, lines };
}
