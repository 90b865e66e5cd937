// Which part of a career a document may use, and which of it was learning.

import { newestFirst } from "../evidence/career";
import type { FactEntry, Facts, Statement } from "../evidence/facts";
import { monthsOf } from "../text/dates";
import type { LanguageCode } from "../text/language";
import { skillListsIn, skillsListedBy } from "./listed-skills";

const LEARNING =
  /\b(?:intern(?:ship)?|apprentice(?:ship)?|trainee|student|volunteer)\b|praktik|werkstudent|studentische|azubi|auszubildende|lehrling|^lehre(?: |$)|^ausbildung|^umschulung|^ferial|volontär|ฝึกงาน|นักศึกษา/i;

export const isLearning = ({ title }: FactEntry) => LEARNING.test(title);

const usableFacts = new WeakMap<Facts, Map<LanguageCode, Facts>>();

/** Their owner's order, with a break or a side job at its own place, where the newest stands first and most go back in time. */
export function inOrder(entries: readonly FactEntry[]): readonly FactEntry[] {
  const sorted = newestFirst(entries);
  const starts = entries.flatMap(({ period }) => (period ? monthsOf(period.start, 1) : []));
  const later = starts.slice(1).filter((start, at) => start > (starts[at] ?? 0));
  return sorted[0] === entries[0] && later.length < starts.length / 2 ? entries : sorted;
}

/** The facts that a document in a language may use, the jobs newest first and the rest as listed. Always the same ones, so the guard reads them once. */
export function factsIn(facts: Facts, language: LanguageCode): Facts {
  const found = usableFacts.get(facts) ?? new Map<LanguageCode, Facts>();
  const usable = found.get(language) ?? usableIn(facts, language);
  usableFacts.set(facts, found.set(language, usable));
  return usable;
}

function usableIn(facts: Facts, language: LanguageCode): Facts {
  const usable = (statements: Statement[]) => statements.filter(({ languages }) => languages.includes(language));
  const asListed = (entries: readonly FactEntry[]) =>
    entries.map((entry) => ({ ...entry, statements: usable(entry.statements) }));
  // An answer about a statement goes where the statement goes.
  const barred = [facts.summary, facts.further, ...facts.roles.map(({ statements }) => statements)]
    .flat()
    .flatMap(({ languages, answers }) => (languages.includes(language) ? [] : answers));
  const summary = usable(facts.summary);
  const lists = skillListsIn(summary);
  return {
    ...facts,
    skills: [...facts.skills, ...lists.flatMap(({ claim }) => skillsListedBy(claim))],
    roles: asListed(inOrder(facts.roles)),
    education: asListed(facts.education),
    sections: facts.sections.map((section) => ({ ...section, entries: asListed(section.entries) })),
    summary: summary.filter((statement) => !lists.includes(statement)),
    further: usable(facts.further).filter(({ isJotted }) => !isJotted),
    answers: facts.answers.filter((answer) => !barred.includes(answer)),
  };
}
