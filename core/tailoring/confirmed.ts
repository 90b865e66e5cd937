// What a "yes" brings into the résumé: the skill, and a line where the answer tells of work done with it.

import type { ResumeDoc, ResumeSection } from "../contract/resume";
import { YES } from "../evidence/affirms";
import { entryNamedIn } from "../evidence/entries";
import type { LanguageCode } from "../text/language";
import { sentencesIn, wordsIn } from "../text/words";
import { openingForm } from "../wording/english/verb-phrase";
import { capitalised } from "../wording/rule";
import { languageOf, tidyLine } from "../wording/tidy";
import { atEmployer } from "../writing/employers";
import { termsIn } from "../writing/lines";
import { asSentence, withoutStop } from "../writing/sentences";
import { skillIn } from "../writing/terms";
import { entriesIn, headOf, languageOfDoc, newSection, withLines, withSection, withSectionBehind } from "./document";
import { withSkills } from "./skill-list";

const FEWEST_WORDS = 5;
const LONGEST_LINE = 240;
/** What points at the question or the answer's other sentences means nothing in a résumé. */
const POINTS_BACK = /\b(?:it|this|there|damit|dort|das)\b/i;

/** "… bei Westfalia Wohnbau", in whichever form the answer names the employer. */
function withoutEmployerAtEnd(sentence: string, employer: string): string {
  const [end, name = ""] = / (?:at|bei(?: der|m)?) (\p{Lu}[^,]{1,60})$/u.exec(withoutStop(sentence)) ?? [];
  return end && employer.startsWith(name) ? withoutStop(sentence).slice(0, -end.length) : sentence;
}

/** `employer` stands above the line, so the line need not say it. */
function lineIn(answer: string, term: string, employer: string, language: LanguageCode): string | undefined {
  const sentence = sentencesIn(answer.replace(YES, "")).find((text) => termsIn(text, [term]).length);
  if (!sentence || sentence.length > LONGEST_LINE || languageOf(sentence, language) !== language) return undefined;
  const place = language === "en" && atEmployer(employer, language);
  const bare = place
    ? sentence.replace(new RegExp(`^at ${employer.split(" ")[0]?.replace(/\W/g, ".")}[^,]{0,40}?,? (?=I )`, "i"), "")
    : withoutEmployerAtEnd(sentence, employer);
  const line = tidyLine(capitalised(place ? bare.replace(` ${place}`, "") : bare), language).text;
  const isWork = language === "en" ? openingForm(line) !== null : !/^(?:bei|seit|im|in|ich|ที่)/i.test(line);
  return isWork && wordsIn(line).length >= FEWEST_WORDS && !POINTS_BACK.test(line) ? line : undefined;
}

function withFurther(doc: ResumeDoc, line: string): ResumeDoc {
  const section = doc.sections.find(({ id }) => id === "further");
  if (section?.type === "list") return withSection(doc, section, { ...section, items: [...section.items, line] });
  const added: ResumeSection = { ...newSection(doc, "further"), type: "list", items: [line] };
  return withSectionBehind(doc, ["contact", "summary", "experience"], added);
}

export function withConfirmed(start: ResumeDoc, confirmed: readonly { term: string; answer: string }[]) {
  const language = languageOfDoc(start);
  const names = confirmed.map(({ term }) => skillIn(term, language) ?? term);
  const lines: string[] = [];
  let doc = withSkills(start, names);
  for (const { term, answer } of confirmed) {
    const roles = entriesIn(doc, ["experience"]);
    const role = entryNamedIn(roles.map((entry) => ({ ...headOf(entry), entry })))(answer)?.entry;
    const told = lineIn(answer, term, role?.org ?? "", language);
    if (!told) continue;
    const line = roles.some((entry) => entry.lines[0]?.endsWith(".")) ? asSentence(told) : withoutStop(told);
    if (lines.includes(line)) continue;
    lines.push(line);
    doc = role
      ? withLines(doc, (entry) => (entry === role ? [...entry.lines, line] : entry.lines))
      : withFurther(doc, line);
  }
  return { doc, names, lines };
}
