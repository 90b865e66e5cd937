// What a "yes" brings into the résumé: the skill, and a line where the answer tells of work done with it.

import type { ResumeDoc } from "../contract/resume";
import { isNoneOfThese, linesInAnswer, ownLineIn, paperIn, placeIn } from "../evidence/answer-lines";
import { roleIn, withoutEmployer } from "../evidence/answer-role";
import { placeNameOf } from "../evidence/place-work";
import { proofIn, skillsOfLine } from "../evidence/proof";
import { isSamePaper, saysAll } from "../evidence/told-already";
import type { ToldLanguage } from "../evidence/told-language";
import { sharedWords, tellingWordsOf } from "../jobs/match/tellers";
import { languagesIn } from "../reading/words/languages";
import { fold, stem, wordsIn } from "../trades/forms";
import { skillOf } from "../trades/skills/vocabulary";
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
  sectionFor,
  withLines,
  withSection,
  withSectionBehind,
} from "./document";
import { termsShownIn } from "./proofs";
import { withLanguages, withSkills } from "./skill-list";
import { isForLetter, topicOf } from "./skills";

const stemmed = (text: string) => ` ${wordsIn(fold(text)).map(stem).join(" ")} `;

/**
 * A résumé that is written from the facts has the lines already; one that the person has edited gets them here. `lines` are
 * all that the answers tell, `added` those that are new. `settled` are the terms that the application now answers: a line
 * that leaves out the program it was asked about settles nothing.
 */
export function withConfirmed(
  start: ResumeDoc,
  told: readonly { term: string; answer: string }[],
  { year, isEdited }: { year: number; isEdited: boolean },
) {
  const language = languageOfDoc(start);
  const confirmed = told.filter(({ term }) => !isForLetter(term));
  const text = plainTextOf(start);
  // What stands in somebody's own list of skills has no answer behind it.
  const proofs = confirmed.map(({ term, answer }) =>
    answer ? proofIn(answer, topicOf(term, language)) : { skills: [term], papers: [], languages: [] },
  );
  const languages = proofs.flatMap((proof) => proof.languages);
  const papers = proofs.flatMap((proof) => proof.papers);
  const skills = proofs.flatMap((proof) => proof.skills).map((name) => skillIn(name, language) ?? name);
  // "Wundexperte ICW" is what a "Wundexpertin ICW" has already.
  const isMissing = (name: string) => !termsShownIn(text, [name]).length && !stemmed(text).includes(stemmed(name));
  const known = text.split("\n").map((line) => line.replace(/^• /, ""));
  const isNews = (paper: string) =>
    !known.some((line) => isSamePaper(line, paper) || isSamePaper(paper, line) || saysAll(line, paper));
  const written = ({ text: name, level }: ToldLanguage) => (level ? `${name} (${level})` : name);
  const newLanguages = languages.filter(({ name }) => !languagesIn(text).includes(name)).map(written);
  const withPapers = withListed(withLanguages(start, newLanguages), "certificates", papers.filter(isNews));
  let doc = withSkills(withPapers, skills.filter(isMissing));
  const lines: string[] = [];
  const added: string[] = [];
  const withLine = new Set<string>();
  for (const [at, { term, answer }] of confirmed.entries()) {
    const proof = proofs[at];
    if (proof?.papers.length || proof?.languages.length || skillsOfLine(answer).length) continue;
    if (isNoneOfThese(placeIn(answer))) {
      withLine.add(term);
      const line = ownLineIn(answer) ?? "";
      lines.push(line);
      if (!isEdited || known.some((one) => covers(one, line))) continue;
      added.push(line);
      doc = withListed(doc, "further", [line]);
      continue;
    }
    const entries = entriesIn(doc, ["experience"]);
    const role = entryFor(answer, doc);
    if (!role) continue;
    const own = linesInAnswer(withoutEmployer(answer, role), "deed", { language, year }).lines.filter(
      (line) => !paperIn(line) && languageOf(line, language) === language,
    );
    lines.push(...own);
    if (own.length) withLine.add(term);
    if (!isEdited) continue;
    const isTold = (line: string) =>
      [...entries.flatMap((entry) => entry.lines), ...text.split("\n")].some((one) => covers(one, line));
    const isClosed = entries.some((entry) => entry.lines[0]?.endsWith("."));
    const news = own.filter((line) => !isTold(line)).map((line) => (isClosed ? asSentence(line) : line));
    added.push(...news);
    doc = withLines(doc, (entry) => (entry === role.entry ? [...entry.lines, ...news] : entry.lines));
  }
  const isTold = (term: string) =>
    lines.some((line) => sharedWords(tellingWordsOf(term), tellingWordsOf(line)).length > 0);
  const isSettled = (term: string, at: number) =>
    topicOf(term, language).kind === "skill"
      ? termsShownIn(plainTextOf(doc), [term]).length > 0 || (skillOf(term) === undefined && isTold(term))
      : withLine.has(term) || Object.values(proofs[at] ?? {}).some(({ length }) => length);
  const settled = [
    ...confirmed.flatMap(({ term }, at) => (isSettled(term, at) ? term : [])),
    ...told.flatMap(({ term }) => (isForLetter(term) ? term : [])),
  ];
  return { doc, names: [...skills, ...papers, ...languages.map(written)], lines, added, settled };
}

function entryFor(answer: string, doc: ResumeDoc) {
  const headed = (roles: readonly string[]) => entriesIn(doc, roles).map((entry) => ({ ...headOf(entry), entry }));
  const jobs = headed(["experience"]);
  const others = headed(doc.sections.flatMap(({ role }) => (role === "experience" ? [] : role)));
  const chosen = placeIn(answer);
  return [...jobs, ...others].find((one) => chosen && placeNameOf(one) === chosen) ?? roleIn(answer, jobs, others);
}

function withListed(doc: ResumeDoc, part: "certificates" | "further", items: readonly string[]): ResumeDoc {
  if (!items.length) return doc;
  // Several sections play the part of "other".
  const section = part === "further" ? doc.sections.find(({ id }) => id === part) : sectionFor(doc, part);
  if (section?.type === "list") return withSection(doc, section, { ...section, items: [...section.items, ...items] });
  const made = { ...newSection(doc, part), type: "list" as const, items: [...items] };
  if (part === "further") return withSectionBehind(doc, ["contact", "summary", "experience"], made);
  const behind = ["contact", "summary", "experience", "education", "skills"];
  return withSectionBehind(doc, behind, { ...made, id: "job-certificates" });
}
