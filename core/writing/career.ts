// Which part of a career may be called experience.

import { isJob, newestFirst } from "../evidence/career";
import type { FactEntry, Facts, Statement } from "../evidence/facts";
import type { LanguageCode } from "../text/language";
import { sharedStems, stemsOf } from "../text/words";
import { KINSHIP, kinship, occupationOf } from "../trades/occupations";

const LONGEST_PAUSE_YEARS = 3;
const LEARNING =
  /\b(?:intern(?:ship)?|apprentice(?:ship)?|trainee|student|volunteer)\b|praktik|werkstudent|studentische|azubi|auszubildende|lehrling|^lehre(?: |$)|^ausbildung|^umschulung|^ferial|volontär|ฝึกงาน|นักศึกษา/i;
const RANK = /\b(?:senior|junior|lead|head|chief|assistant|associate|manager|director|staff)\b/gi;

export const isLearning = ({ title }: FactEntry) => LEARNING.test(title);

const startOf = ({ period }: FactEntry) => period?.start.y ?? 0;
const endOf = ({ period }: FactEntry) => (period ? (period.end.y ?? Number.POSITIVE_INFINITY) : 0);
const yearsOf = (role: FactEntry) => endOf(role) - startOf(role);
/** A side job interrupts nothing. */
const liesWithin = (job: FactEntry, roles: readonly FactEntry[]) =>
  roles.some((role) => startOf(role) <= startOf(job) && endOf(role) > startOf(job) + 1);

/** The roles whose time counts as experience in the work of `role`: a nurse's years as a waiter do not. */
export function kindredRoles(role: FactEntry, roles: readonly FactEntry[]): FactEntry[] {
  const [occupation, words] = [occupationOf(role.title), stemsOf(role.title.replace(RANK, ""))];
  const isKindred = ({ title }: FactEntry) => {
    const other = occupationOf(title);
    const own = stemsOf(title.replace(RANK, ""));
    const shared = sharedStems(words, own);
    // A "Junior Analyst" before a "Data Analyst" did the same work, whatever a list of occupations makes of it.
    const isLessExact = shared > 0 && shared === own.size;
    return occupation && other ? isLessExact || kinship(other, occupation) >= KINSHIP.close : shared > 0;
  };
  const jobs = newestFirst(roles.filter((other) => isJob(other) && !isLearning(other)));
  const kindred = jobs.filter((other) => other === role || isKindred(other));
  // What lies before years of other work is another career: a manager's time on the forklift is no time as a manager.
  const pause = jobs.findIndex(
    (job, at) =>
      at > jobs.indexOf(role) &&
      !kindred.includes(job) &&
      yearsOf(job) >= LONGEST_PAUSE_YEARS &&
      !liesWithin(job, kindred),
  );
  return pause < 0 ? kindred : kindred.filter((job) => jobs.indexOf(job) < pause);
}

const usableFacts = new WeakMap<Facts, Map<LanguageCode, Facts>>();

/** The facts that a document in a language may use, newest first. Always the same ones, so the guard reads them once. */
export function factsIn(facts: Facts, language: LanguageCode): Facts {
  const found = usableFacts.get(facts) ?? new Map<LanguageCode, Facts>();
  const usable = found.get(language) ?? usableIn(facts, language);
  usableFacts.set(facts, found.set(language, usable));
  return usable;
}

function usableIn(facts: Facts, language: LanguageCode): Facts {
  const usable = (statements: Statement[]) => statements.filter(({ languages }) => languages.includes(language));
  const ordered = (entries: FactEntry[]) =>
    newestFirst(entries).map((entry) => ({ ...entry, statements: usable(entry.statements) }));
  // An answer about a statement goes where the statement goes.
  const barred = [facts.summary, facts.further, ...facts.roles.map(({ statements }) => statements)]
    .flat()
    .flatMap(({ languages, answers }) => (languages.includes(language) ? [] : answers));
  return {
    ...facts,
    roles: ordered(facts.roles),
    education: ordered(facts.education),
    sections: facts.sections.map((section) => ({ ...section, entries: ordered(section.entries) })),
    summary: usable(facts.summary),
    further: usable(facts.further),
    answers: facts.answers.filter((answer) => !barred.includes(answer)),
  };
}
