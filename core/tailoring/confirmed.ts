// What a "yes" brings into the résumé: the skill, and a line where the answer tells of work done with it.

import type { ResumeDoc } from "../contract/resume";
import { linesInAnswer, paperIn } from "../evidence/answer-lines";
import { roleIn, withoutEmployer } from "../evidence/answer-role";
import { skillOf } from "../trades/skills/vocabulary";
import { languageOf } from "../wording/tidy";
import { covers } from "../writing/lines";
import { asSentence } from "../writing/sentences";
import { skillIn } from "../writing/terms";
import { entriesIn, headOf, languageOfDoc, plainTextOf, withLines } from "./document";
import { termsShownIn } from "./proofs";
import { withSkills } from "./skill-list";
import { skillsConfirmedBy } from "./skills";

/** A résumé that was written since the answer has it already. */
export function withConfirmed(start: ResumeDoc, confirmed: readonly { term: string; answer: string }[], year: number) {
  const language = languageOfDoc(start);
  const text = plainTextOf(start);
  const names = confirmed.flatMap(skillsConfirmedBy).map((name) => skillIn(name, language) ?? name);
  const lines: string[] = [];
  let doc = withSkills(
    start,
    names.filter((name) => !termsShownIn(text, [name]).length),
  );
  for (const { term, answer } of confirmed) {
    if (skillOf(term)?.isPaper) continue;
    const entries = entriesIn(doc, ["experience"]);
    const role = roleIn(
      answer,
      entries.map((entry) => ({ ...headOf(entry), entry })),
    );
    if (!role) continue;
    const told = linesInAnswer(withoutEmployer(answer, role), "deed", { language, year }).lines;
    const isTold = (line: string) =>
      [...entries.flatMap((entry) => entry.lines), ...lines, ...text.split("\n")].some((one) => covers(one, line));
    const isClosed = entries.some((entry) => entry.lines[0]?.endsWith("."));
    const added = told
      .filter((line) => !paperIn(line) && !isTold(line) && languageOf(line, language) === language)
      .map((line) => (isClosed ? asSentence(line) : line));
    lines.push(...added);
    doc = withLines(doc, (entry) => (entry === role.entry ? [...entry.lines, ...added] : entry.lines));
  }
  return { doc, names, lines };
}
